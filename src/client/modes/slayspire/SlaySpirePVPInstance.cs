using Package;

namespace Game;

/// <summary>A duel with whoever holds an ore point.</summary>
public sealed class SlaySpirePVPInstance : DuelInstance<KillingTowerPeepDungeonOverPush>
{
    private SlaySpirePVPInstance() : base(PVPInstance.PVPInstanceDataID) => Type = InstanceType.SlaySpirePVP;

    public static SlaySpirePVPInstance Instance { get; } = new();

    protected override Action QuitAction => static () => SlaySpireManager.Instance.SendLeavePlunderDungeonReq();

    protected override bool IsWon(KillingTowerPeepDungeonOverPush result) => result.isWin;

    protected override void Fill(CommonBattlePassUI view) => view.UpdateSSPVPResultUI(InstanceResult);

    protected override void Leave() => SlaySpireManager.Instance.SendDestroyPlunderDungeonReq();
}
