using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>
/// A task of the role. Told to go on, it takes the step that its state asks for: to who gives it, to its own work, to who
/// takes it back.
/// </summary>
public partial class BaseTask : IDisposable
{
    /// <summary>Milliseconds between two steps.</summary>
    protected const uint DEALY_EXECUTE_1 = 600;

    /// <summary>Metres before somebody where the role stops.</summary>
    protected const float TalkDistance = 1;

    private const int FinishedText = 310009;
    private const int NotOpenText = 310008;

    private readonly Subscriptions subscriptions = new();
    private uint mDelayExecuteId;

    public BaseTask(Package.Task task)
    {
        SetData(task);
        SetTask(task, true);
        AddListeners();
    }

    public Package.Task Task { get; private set; } = null!;

    /// <summary>Null for a task that the tables don't know.</summary>
    public RenWuPeiZhi? Data { get; private set; }

    /// <summary>The numbers that its kind works with; null when there are none.</summary>
    public List<int>? Targets { get; private set; }

    /// <summary>It can be worked at.</summary>
    public bool IsActive { get; set; }

    public bool hasNextTask => Data?.nextTask > 0;

    public bool hasPrevTask => Data?.frontTask > 0;

    protected static MainTaskManager Manager => MainTaskManager.Instance;

    private int ZeroId => Task is { taskType: Package.Task.TaskType.ZeroCity, extParams: [var group, ..] } ? group : 0;

    public virtual void Dispose()
    {
        subscriptions.End();
        KillTask();
        CancelDelay();
        GC.SuppressFinalize(this);
    }

    /// <param name="isRecycle">it comes back to life with it</param>
    public virtual void SetTask(Package.Task task, bool isRecycle)
    {
        IsActive |= isRecycle;
        Task = task;
    }

    public virtual void KillTask()
    {
        Task.status = TaskFinished;
        IsActive = false;
        mAlreadyRefresh = false;
    }

    /// <returns>true when it took a step</returns>
    public bool Execute(bool isFastNav, bool isFromClick)
    {
        if (!IsActive)
        {
            Explain(isFromClick);
            return false;
        }
        switch (Task.status)
        {
            case TaskCanAccept:
                GoToAccept(isFastNav, isFromClick);
                return true;
            case TaskReceived:
                TaskProgressUI.OpenByTaskId = Task.taskId;
                StartExecute(isFastNav);
                return true;
            case WaitingToClaimPrize:
                GoToCommit(isFastNav, isFromClick);
                return true;
            default:
                return false;
        }
    }

    /// <summary>What the client alone can see is done.</summary>
    public virtual void SendFinish() => Manager.SendFinishTaskReq(Task.taskId, 0);

    /// <summary>The server has heard it.</summary>
    public virtual void FinishAfter() => Execute(false, false);

    public void Accept() => Manager.SendAcceptTaskReq(Task.taskId, ZeroId);

    /// <summary>Words, and on it goes.</summary>
    public void AcceptAfter()
    {
        if (Data is { quickReceive: not 1 })
        {
            GuideManager.Instance.StepBackFor("TalkUI"); // nobody says these words again
        }
        if (IsBarred("接取任务后操作") || Data is not { } row)
        {
            return;
        }
        if (row.quickReceive == 1)
        {
            DelayExecute();
            return;
        }
        Talk(row.linkNpc1, row.dialogue1, DelayExecute);
    }

    public void Commit(bool isUseDiamond) => Manager.SendCommitTaskReq(Task.taskId, isUseDiamond, ZeroId);

    /// <summary>A next task that takes itself goes on by itself, too.</summary>
    public void CommitAfter()
    {
        Task.status = TaskFinished;
        if (!IsBarred("提交任务后操作") && GameTables.Instance.Row<RenWuPeiZhi>(Data?.nextTask ?? 0) is not { quickReceive: 1 })
        {
            DelayExecute();
        }
    }

    /// <summary>The role has come to somebody whom the task needs now.</summary>
    public virtual void OnEnterNPC(int npcId)
    {
        Meet(npcId);
        CityManager.Instance.NeedDelayEnterNPC = false; // the work itself asks whether the role has flown here
    }

    public void OnExitNPC(int npcId)
    {
        if (npcId == Manager.ShowTalkUINpc)
        {
            UIManagerControl.Instance.HideUI("TalkUI");
        }
    }

    protected virtual void SetData(Package.Task task)
    {
        Data = GameTables.Instance.Row<RenWuPeiZhi>(task.taskId);
        Targets = Data?.target is { Count: > 0 } targets ? targets : null;
        if (Targets == null)
        {
            Log.Error($"任务[{task.taskId}]目标配表有误!!!");
        }
    }

    /// <summary>The place for <see cref="Listen(string, Callback)"/>.</summary>
    protected virtual void AddListeners() => Listen(EventNames.EndNav, OnStopExecuteTask);

    protected void Listen(string eventType, Callback handler) => subscriptions.Add(eventType, handler);

    protected void Listen<T>(string eventType, Callback<T> handler) => subscriptions.Add(eventType, handler);

    /// <summary>The work itself, while the task is under way.</summary>
    protected virtual void StartExecute(bool isFastNav)
    {
    }

    /// <summary>The role stands before somebody whom the work needs.</summary>
    protected virtual void EnterNPC(int npcId)
    {
    }

    protected virtual void AcceptBefore() => LinkNavigationManager.OpenTaskDescUI(Task.taskId, false, false);

    protected virtual void CommitBefore()
    {
        if (Data is { } row)
        {
            Talk(row.linkNpc2, row.dialogue2, CommitTalk);
        }
    }

    /// <summary>The role doesn't walk any more.</summary>
    protected virtual void OnStopExecuteTask() => CancelDelay();

    /// <param name="lines">rows of the dialogues</param>
    protected static void Talk(int npcId, List<int> lines, Action after)
    {
        Manager.ShowTalkUINpc = npcId;
        Manager.OpenTalkUI(lines, after, true, 0);
        SoundManager.Instance.PlayNPC(npcId, -1);
    }

    /// <summary>Goes there, unless the role stands there already.</summary>
    protected void GoTo(int npcId, bool isFastNav, float offset = TalkDistance)
    {
        if (Manager.GoToNPC(npcId, Task.taskId, isFastNav, offset))
        {
            OnEnterNPC(npcId);
        }
    }

    protected void LogMistake(string kind) => Log.Error($"{kind}[{Data?.id}]配置参数[{string.Join(",", Data?.target ?? [])}]有误！");

    private static bool IsBarred(string what)
    {
        var barrier = GuideManager.Instance.guide_lock ? "指引" : GodWeaponManager.Instance.WeaponLock ? "神器" : "";
        if (barrier.Length > 0)
        {
            Log.Info($"{what}被{barrier}打断!!!");
        }
        return barrier.Length > 0;
    }

    private void Meet(int npcId)
    {
        if (!IsActive)
        {
            Log.Info($"任务[{Task.taskId}]已失活!!! by OnEnterNPC");
            return;
        }
        var isCareerFirst = Manager.CareerTaskId > 0 && EntityWorld.Instance.EntSelf?.Lv >= Manager.CareerMaxLevel;
        if (isCareerFirst && Task.taskType != Package.Task.TaskType.ChangeCareer)
        {
            return;
        }
        switch (Task.status)
        {
            case WaitingToClaimPrize:
                Manager.StopToNPC(false);
                TaskDescUI.OpenByNpc = npcId;
                CommitBefore();
                break;
            case TaskReceived:
                EnterNPC(npcId);
                break;
            case TaskCanAccept:
                Manager.StopToNPC(false);
                TaskDescUI.OpenByNpc = npcId;
                AcceptBefore();
                break;
        }
    }

    private void GoToAccept(bool isFastNav, bool isFromClick)
    {
        if (Data is not { } row)
        {
            return;
        }
        if (row.linkNpc1 > 0 && !Manager.HasNpcId(row.linkNpc1))
        {
            GoTo(row.linkNpc1, isFastNav);
        }
        else if (row.quickReceive != 1)
        {
            TaskDescUI.OpenByNpc = row.linkNpc1;
            AcceptBefore();
        }
        else if (isFromClick)
        {
            Log.Error("快速接取任务失败，手动请求接取!");
            Accept();
        }
    }

    private void GoToCommit(bool isFastNav, bool isFromClick)
    {
        if (Data is not { } row)
        {
            return;
        }
        if (row.quickComplete == 1 && row.quickAchieve != 1)
        {
            LinkNavigationManager.OpenTaskDescUI(Task.taskId, isFromClick, false);
        }
        else if (row.quickComplete == 1)
        {
            if (isFromClick)
            {
                Log.Error("快速提交任务失败，手动请求提交!");
                Commit(false);
            }
        }
        else if (Manager.HasNpcId(row.linkNpc2))
        {
            TaskDescUI.OpenByNpc = row.linkNpc2;
            CommitBefore();
        }
        else
        {
            GoTo(row.linkNpc2, isFastNav);
        }
    }

    /// <summary>Why a task of the story can't go on.</summary>
    private void Explain(bool isFromClick)
    {
        if (!isFromClick || Task.taskType != Package.Task.TaskType.MainTask)
        {
            Log.Info($"任务[{Task.taskId}]已失活!!! by Execute");
            return;
        }
        var text = Task.status switch { TaskFinished => FinishedText, TaskNotOpen => NotOpenText, _ => 0 };
        if (Manager.HasUpgradeTips(Task))
        {
            Manager.ShowUpgradeTips();
        }
        else if (text != 0 && Manager.DelayExecuteTaskId == 0)
        {
            Toast.Show(text);
        }
    }

    /// <summary>The reward is shown, and taken by a press.</summary>
    private void CommitTalk()
    {
        if (TaskDescUI.OpenByNpc > 0)
        {
            LinkNavigationManager.OpenTaskDescUI(Task.taskId, false, false);
        }
    }

    private void DelayExecute()
    {
        if (Manager.AutoTaskId == -1)
        {
            Manager.AutoTaskId = 0;
        }
        else if (Data?.pathfinding is [1, ..])
        {
            Manager.DelayExecuteTaskId = Task.taskId;
            TimerHeap.DelTimer(mDelayExecuteId);
            mDelayExecuteId = TimerHeap.AddTimer(DEALY_EXECUTE_1, 0, () => UIQueueManager.Instance.WhenFree(OnDelayExecuteTask));
        }
    }

    private void OnDelayExecuteTask()
    {
        if (mDelayExecuteId == 0 || IsBarred("任务延迟后操作"))
        {
            return;
        }
        if (Manager.WaitForPlayer())
        {
            return;
        }
        var (id, type, status) = (Task.taskId, Task.taskType, Task.status);
        Manager.DelayExecuteTaskId = 0;
        CancelDelay();
        if (status is TaskReceived or WaitingToClaimPrize)
        {
            Manager.ExecuteTask(id, false);
        }
        else if (status == TaskFinished && Manager.GetTask(Manager.CurTaskId)?.Task.taskType == type)
        {
            Manager.ExecuteTask(0, false);
        }
    }

    private void CancelDelay()
    {
        TimerHeap.DelTimer(mDelayExecuteId);
        mDelayExecuteId = 0;
    }
}
