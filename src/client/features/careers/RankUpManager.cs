namespace Game;

/// <summary>The steps of a role from rank to rank.</summary>
public partial class RankUpManager
{
    public static RankUpManager Instance { get; } = new();

    /// <summary>What the view is open for.</summary>
    public int curState { get; private set; }

    public void OpenRankUpUI(int state)
    {
        curState = state;
        LinkNavigationManager.Open(0, "RankUpUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }
}
