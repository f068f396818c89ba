using Package;

namespace Game;

/// <summary>The fight about a cart: one's own, a friend's or another's.</summary>
public sealed class TramcarInstance : GuardInstance<ResultProtectFightNty>
{
    private const int RobbersHint = 12311; // KaiShiXinXi

    private TramcarInstance() => Type = InstanceType.Tramcar;

    public static TramcarInstance Instance { get; } = new();

    /// <summary>Who robs somebody in his own fight is told what robbers are told.</summary>
    public override void ShowOpeningHint(int textID) => base.ShowOpeningHint(TramcarManager.Instance.CurLootQulity > 0 ? RobbersHint : textID);

    protected override void ShowPanels(BattleUI view) => view.ShowTramcarRewardUI(true);

    protected override bool IsWon(ResultProtectFightNty result) => result.isWin;

    protected override void ShowReward(CommonBattlePassUI view, ResultProtectFightNty? result) => view.UpdateEliteUI(result?.item ?? []);

    protected override void Leave() => TramcarManager.Instance.SendExitProtectFightReq();
}
