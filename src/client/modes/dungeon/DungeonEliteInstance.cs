using Package;

namespace Game;

/// <summary>A fight against an elite. The server runs and judges it.</summary>
public sealed class DungeonEliteInstance : EliteInstance<EliteBattleResultNty>
{
    private const int NoPrizeText = 505047;
    private const int ExitTime = 5; // seconds

    private DungeonEliteInstance() => Type = InstanceType.DungeonElite;

    public static DungeonEliteInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    public override void GiveUpRelive() => Leave();

    public override void GetInstanceResult(EliteBattleResultNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        (result.result?.winnerId == EntityWorld.Instance.EntSelf?.ID ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        if (OpenPassUI(InstanceResultType.Win, Leave, ExitTime) is not { } view || InstanceResult is not { } result)
        {
            return;
        }
        view.UpdateDungeonRewards(result.normalPrize);
        if (result.remainTimes < 1)
        {
            view.NoRewardTipText = Words.Of(NoPrizeText);
        }
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        OpenLoseUI(Leave);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowDamageRankingUI(true);
        view.ShowGlobalRank(true);
    }

    private static void Leave() => EliteDungeonManager.Instance.SendEliteExitReq();
}
