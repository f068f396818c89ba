namespace Game;

/// <summary>Somebody gives the role another shape. Targets: the fourth is who, the lines begin with the eighth.</summary>
public class ChangeTask : TriggerTask
{
    /// <summary>With whom the role talks; 0 for nobody.</summary>
    private int mEnterNpcId;

    /// <summary>All is said, until the server says more.</summary>
    private bool mIsTalked;

    public ChangeTask(Package.Task task) : base(task) => TargetNpc = Targets is [_, _, _, var npc, _, _, _, _, ..] ? npc : 0;

    public override void SetTask(Package.Task task, bool isRecycle)
    {
        base.SetTask(task, isRecycle);
        mIsTalked = false;
    }

    public override void SendFinish()
    {
        if (IsActive)
        {
            mIsTalked = true;
            Manager.SendFinishTaskReq(Task.taskId, mEnterNpcId);
        }
        mEnterNpcId = 0;
    }

    protected override void StartExecute(bool isFastNav)
    {
        if (TargetNpc == 0)
        {
            LogMistake("变身任务");
            return;
        }
        GoTo(TargetNpc, isFastNav);
    }

    protected override void EnterNPC(int npcId)
    {
        if (mEnterNpcId == 0 && !mIsTalked && MainTaskManager.IsSameNpc(npcId, TargetNpc))
        {
            mEnterNpcId = npcId;
            Manager.OpenTalkUI(Targets![7..], SendFinish, true, 0);
            SoundManager.Instance.PlayNPC(npcId, -1);
        }
    }
}
