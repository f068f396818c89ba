using Package;

namespace Game;

/// <summary>Honours for the ranks that the role has reached: one for each, in their order, given by somebody in town.</summary>
public partial class RankUpManager : BaseSubSystemManager
{

    public static RankUpManager Instance { get; } = new();

    /// <summary>Honours that the role has.</summary>
    public int Rank { get; private set; }

    /// <summary>The server hasn't answered yet.</summary>
    public static bool IsWaitingRankUpResult => IsUnderWay<AdvancedOccupationReq>();

    /// <summary>What the view is open for.</summary>
    public int curState { get; private set; }

    public override void Release() => Rank = 0;

    public void OpenRankUpUI(int state)
    {
        curState = state;
        LinkNavigationManager.Open(0, "RankUpUI", UINodesManager.MiddleUIRoot, false, UIType.NonPush);
    }

    /// <summary>Asks for the next one.</summary>
    public void RankUpReq() => VitalSend(new AdvancedOccupationReq { advancedStep = Rank + 1 });

    protected override void AddListener()
    {
        Answer<AdvancedOccupationLoginPush>(down => Rank = down.advancedTimes);
        Answer<AdvancedOccupationNty>(OnRankChangedNty);
        Answer<AdvancedOccupationRes>(static _ => { });
    }

    /// <summary>Comes before the answer to what was asked.</summary>
    private void OnRankChangedNty(AdvancedOccupationNty down)
    {
        Rank = down.advancedTimes;
        if (RankUpUI.Instance is { isVisible: true } view)
        {
            if (IsWaitingRankUpResult)
            {
                view.RankUp();
            }
            else
            {
                view.Refresh();
            }
        }
    }
}
