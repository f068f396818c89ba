using Package;

namespace Game;

/// <summary>The fight about a cart: one's own, a friend's or another's. The server runs and judges it.</summary>
public sealed class TramcarInstance : BattleInstanceParent<ResultProtectFightNty>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const int RobbersHint = 12311; // KaiShiXinXi

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    private TramcarInstance() => Type = InstanceType.Tramcar;

    public static TramcarInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void GetInstanceResult(ResultProtectFightNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        BattleUI.Instance?.BtnQuitAction = null;
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            (result.isWin ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
        }
    }

    public override void ShowWinPose()
    {
        InstanceManager.StopAllClientAI(true);
        base.ShowWinPose();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        InstanceManager.StopAllClientAI(true);
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, () => OpenPassUI(InstanceResultType.Win, Leave)?.UpdateEliteUI(InstanceResult?.item ?? []));
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave);
    }

    /// <summary>Who robs somebody in his own fight is told what robbers are told.</summary>
    public override void ShowOpeningHint(int textID) => base.ShowOpeningHint(TramcarManager.Instance.CurLootQulity > 0 ? RobbersHint : textID);

    protected override void ShowPanels(BattleUI view) => view.ShowTramcarRewardUI(true);

    private static void Leave() => TramcarManager.Instance.SendExitProtectFightReq();
}
