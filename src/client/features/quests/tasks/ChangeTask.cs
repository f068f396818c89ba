namespace Game;

/// <summary>Somebody gives the role another shape. Targets: the fourth is who, the lines begin with the eighth.</summary>
public class ChangeTask(Package.Task task) : TriggerTask(task)
{
    /// <summary>With whom the role talks; 0 for nobody.</summary>
    private int mEnterNpcId;

    private List<int> mTalkIds = [];

    /// <summary>All is said, until the server says more.</summary>
    private bool mIsTalked;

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
        if (Targets is not [_, _, _, var npc, _, _, _, _, ..])
        {
            LogMistake("变身任务");
            return;
        }
        TargetNpc = npc;
        mTalkIds = Targets[7..];
        GoTo(npc, isFastNav);
    }

    protected override void EnterNPC(int npcId)
    {
        if (mEnterNpcId == 0 && !mIsTalked && MainTaskManager.IsSameNpc(npcId, TargetNpc))
        {
            mEnterNpcId = npcId;
            Manager.OpenTalkUI(mTalkIds, SendFinish, true, 0);
            SoundManager.Instance.PlayNPC(npcId, -1);
        }
    }
}
