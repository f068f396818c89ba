namespace Game;

/// <summary>The role rises in rank before somebody, the second of the targets. The server sees it.</summary>
public class UpgradeTask(Package.Task task) : TriggerTask(task)
{
    private const int NextRank = 3;
    private const int LastRank = 4;

    protected override void StartExecute(bool isFastNav)
    {
        if (Targets is not [_, var npc, ..])
        {
            LogMistake("进阶任务");
            return;
        }
        TargetNpc = npc;
        if (Manager.HasNpcId(npc))
        {
            OpenRankUp();
            return;
        }
        IsTrigger = true;
        GoTo(npc, isFastNav);
    }

    protected override void EnterNPC(int npcId)
    {
        if (IsTrigger)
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
