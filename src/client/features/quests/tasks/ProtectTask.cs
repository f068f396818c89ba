using GameData;

namespace Game;

/// <summary>Somebody follows the role to somebody else. Targets: both.</summary>
public class ProtectTask : TriggerTask
{
    /// <summary>He follows the role, who has not come to the other one yet.</summary>
    private bool mIsEnd;

    private bool mIsStart;

    public ProtectTask(Package.Task task) : base(task)
    {
        if (Targets is [var begin, var end, ..])
        {
            (BeginNpc, TargetNpc) = (begin, end);
        }
        else
        {
            LogMistake("护送任务");
        }
    }

    /// <summary>Who is led.</summary>
    public int BeginNpc { get; }

    protected override void AddListeners()
    {
        base.AddListeners();
        Listen<Package.Task?>(EventNames.UpdateTaskData, OnRefreshNpc);
    }

    /// <summary>He stands beside the role already.</summary>
    protected override void StartExecute(bool isFastNav)
    {
        if (BeginNpc > 0 && TargetNpc > 0)
        {
            mIsStart = true;
            OnEnterNPC(BeginNpc);
        }
    }

    protected override void EnterNPC(int npcId)
    {
        if (mIsStart && MainTaskManager.IsSameNpc(npcId, BeginNpc))
        {
            (mIsStart, mIsEnd) = (false, true);
            GoTo(TargetNpc, false);
        }
        else if (MainTaskManager.IsSameNpc(npcId, TargetNpc))
        {
            mIsEnd = false;
            SendFinish();
        }
    }

    /// <summary>At the end of the way he goes to the other one.</summary>
    protected override void OnStopExecuteTask()
    {
        base.OnStopExecuteTask();
        if (!IsActive || mIsStart || !mIsEnd
            || GameTables.Instance.Row<NPC>(TargetNpc) is not { } goal
            || EntityWorld.Instance.EntSelf?.Actor is not { } self)
        {
            return;
        }
        var point = Manager.GetNpcPosition(goal, TalkDistance);
        if (goal.scene == MySceneManager.Instance.CurSceneID && XUtility.DistanceNoY(self.FixTransform.Position, point) <= TalkDistance)
        {
            var place = goal.position is [var x, var y, var z] ? new Vector3(x, y, z) : Vector3.Zero;
            Send(place, NPCStatus.NAV_TO_POINT);
        }
    }

    private void OnRefreshNpc(Package.Task? record)
    {
        if (IsActive && record is { taskType: Package.Task.TaskType.MainTask, status: Package.Task.TaskStatus.TaskReceived } && record.taskId == Task.taskId)
        {
            Send(Vector3.Zero, NPCStatus.FOLLOW);
        }
    }

    private void Send(Vector3 place, NPCStatus status) => TaskNPCManager.Instance.UpdateNPC(BeginNpc, new NPCInformation(BeginNpc, place, status));
}
