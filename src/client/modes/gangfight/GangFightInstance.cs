using Package;

namespace Game;

/// <summary>One of the gang fights, against another player or one of the practice people.</summary>
public sealed class GangFightInstance : DuelInstance<GangFightBattleResult>
{
    public const int GangFightInstanceDataID = 90001;

    private GangFightInstance() : base(GangFightInstanceDataID) => Type = InstanceType.GangFight;

    public static GangFightInstance Instance { get; } = new();

    protected override Action QuitAction => GangFightManager.Instance.SendExitFromGangFightFieldReq;

    public override void LoadSceneEnd(int sceneID)
    {
        UIManagerControl.Instance.HideUI("GangFightUI");
        base.LoadSceneEnd(sceneID);
    }

    public override void OpeningCountDown(int millisecond)
    {
        UIManagerControl.Instance.UnLoadUIPrefab("GangFightMatchingFinishUI");
        base.OpeningCountDown(millisecond);
    }

    public override void GetInstanceResult(GangFightBattleResult result)
    {
        if (InstanceManager.CurrentInstanceType == Type)
        {
            GangFightManager.Instance.IsWinLastFight = IsWon(result);
        }
        base.GetInstanceResult(result);
    }

    protected override bool IsWon(GangFightBattleResult result) => result.winnerId == EntityWorld.Instance.EntSelf?.ID;

    /// <summary>A winner may meet the next one in the same place: that fight has no result yet.</summary>
    protected override void ShowResult(bool isWon)
    {
        LinkNavigationManager.BattleFinishSetting();
        if (LinkNavigationManager.OpenInFrontOfTown("GangFightSettleUI") is GangFightSettle view)
        {
            view.ShowAnimate(isWon);
            view.RefreshUI(InstanceResult);
        }
        else if (isWon)
        {
            GangFightManager.Instance.SendExitFromGangFightFieldReq();
        }
        if (isWon)
        {
            ReleaseData();
        }
    }
}
