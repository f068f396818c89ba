namespace Game;

/// <summary>The role rises in rank before somebody, the second of the targets. The server sees it.</summary>
public class UpgradeTask : TriggerTask
{
    private const int NextRank = 3;
    private const int LastRank = 4;

    public UpgradeTask(Package.Task task) : base(task) => TargetNpc = Targets is [_, var npc, ..] ? npc : 0;

    protected override void StartExecute(bool isFastNav)
    {
        if (TargetNpc == 0)
        {
            LogMistake("进阶任务");
            return;
        }
        if (Manager.HasNpcId(TargetNpc))
        {
            OpenRankUp();
            return;
        }
        IsTrigger = true;
        GoTo(TargetNpc, isFastNav);
    }

    protected override void EnterNPC(int npcId)
    {
        if (IsTrigger || Manager.IsAutoGoingToNPC)
        {
            IsTrigger = false;
            OpenRankUp();
        }
    }

    protected override void CommitBefore()
    {
        if (!UIManagerControl.Instance.IsOpen("RankUpUI"))
        {
            base.CommitBefore();
        }
    }

    private void OpenRankUp() =>
        RankUpManager.Instance.OpenRankUpUI(!hasNextTask && Task.status == Package.Task.TaskStatus.TaskReceived ? LastRank : NextRank);
}
