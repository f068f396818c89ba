using Package;

namespace Game;

/// <summary>A duel with whoever holds an ore point.</summary>
public sealed class SlaySpirePVPInstance : DuelInstance<KillingTowerPeepDungeonOverPush>
{
    private SlaySpirePVPInstance() : base(PVPInstance.PVPInstanceDataID) => Type = InstanceType.SlaySpirePVP;

    public static SlaySpirePVPInstance Instance { get; } = new();

    protected override Action QuitAction => static () => SlaySpireManager.Instance.SendLeavePlunderDungeonReq();

    protected override bool IsWon(KillingTowerPeepDungeonOverPush result) => result.isWin;

    protected override void ShowResult(bool isWon) =>
        ShowInPassUI(isWon, view => view.UpdateSSPVPResultUI(InstanceResult), SlaySpireManager.Instance.SendDestroyPlunderDungeonReq);
}
