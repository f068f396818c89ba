using Package;

namespace Game;

/// <summary>Behind the doors where something has to be guarded.</summary>
public sealed class SlaySpireDefendZeroInstance : GuardInstance<KillingTowerDefendOverPush>
{
    private SlaySpireDefendZeroInstance() => Type = InstanceType.SlaySpireDZ;

    public static SlaySpireDefendZeroInstance Instance { get; } = new();

    protected override int ExitTime => 5;

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    /// <summary>Who brings nothing home has lost.</summary>
    protected override bool IsWon(KillingTowerDefendOverPush result) => result.copyRewards.Count > 0;

    protected override void ShowReward(CommonBattlePassUI view, KillingTowerDefendOverPush? result) => view.UpdateDungeonRewards(result?.copyRewards);

    protected override void Leave() => SlaySpireManager.Instance.SendExitSSDZChallengeReq();
}
