namespace Game;

/// <summary>Leads to another feature. The server sees what the player does there.</summary>
public class LinkTask : BaseTask
{
    private readonly int mSysIndex = -1;
    private readonly Action? mExecuteAction;

    /// <param name="systemId">the feature; 0 for the one that the targets name</param>
    /// <param name="sysIndex">its place among the targets; -1 for none</param>
    public LinkTask(Package.Task task, int systemId, int sysIndex) : base(task) => (SystemId, mSysIndex) = (systemId, sysIndex);

    public LinkTask(Package.Task task, Action action) : base(task) => mExecuteAction = action;

    /// <summary>0 for none.</summary>
    public int SystemId { get; private set; }

    protected override void StartExecute(bool isFastNav)
    {
        if (mExecuteAction != null)
        {
            mExecuteAction();
        }
        else if (SystemId > 0)
        {
            LinkSystemById(SystemId);
        }
        else if (mSysIndex >= 0)
        {
            LinkSystemByIndex(mSysIndex);
        }
    }

    protected virtual void LinkSystemById(int id) => LinkNavigationManager.SystemLink(id, true, null);

    protected virtual void LinkSystemByIndex(int index)
    {
        if (index >= (Targets?.Count ?? 0))
        {
            LogMistake("任务");
            return;
        }
        SystemId = Targets![index];
        LinkSystemById(SystemId);
    }
}
