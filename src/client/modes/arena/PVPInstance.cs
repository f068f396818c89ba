using Package;

namespace Game;

/// <summary>A fight in the arena.</summary>
public sealed class PVPInstance : DuelInstance<ArenaChallengeBattleResult>
{
    public const int PVPInstanceDataID = 80001;

    private PVPInstance() : base(PVPInstanceDataID) => Type = InstanceType.Arena;

    public static PVPInstance Instance { get; } = new();

    protected override Action QuitAction => static () => NetworkManager.VitalSend(new ExitAreaBattleReq(), ServerType.Depend);

    public void CloseWinUI() => UIManagerControl.Instance.UnLoadUIPrefab("PVPFinallyWinUI");

    public void CloseLoseUI() => UIManagerControl.Instance.UnLoadUIPrefab("PVPFinallyLoseUI");

    /// <summary>An even fight counts as lost.</summary>
    protected override bool IsWon(ArenaChallengeBattleResult result) => result.status == ArenaChallengeBattleResult.BattleResult.Win;

    protected override void ShowResult(bool isWon) => ShowInPassUI(isWon, Fill, PVPManager.Instance.SendArenaRoomDestoryReq);

    private void Fill(CommonBattlePassUI view)
    {
        var score = InstanceResult is { } result ? result.oldScore + result.gainScore : 0;
        view.UpdatePvpInstanceUI(InstanceResult, PVPManager.Instance.GetIntegralByScore(score, true));
    }
}
