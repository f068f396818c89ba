using Package;

namespace Game;

/// <summary>Behind the doors where a cart has to come through.</summary>
public sealed class SlaySpireTramcarInstance : GuardInstance<KillingTowerPushCarOverPush>
{
    private SlaySpireTramcarInstance() => Type = InstanceType.SlaySpireTramCar;

    public static SlaySpireTramcarInstance Instance { get; } = new();

    protected override bool IsWon(KillingTowerPushCarOverPush result) => result.isWin;

    protected override void ShowReward(CommonBattlePassUI view, KillingTowerPushCarOverPush? result) => view.UpdateEliteUI(result?.item ?? []);

    protected override void Leave() => SlaySpireManager.Instance.SendExitSSTramCarChallengeReq();
}
