using Package;

namespace Game;

/// <summary>The hunt for a bounty: the player and somebody else are after the same one, and who has done more has won.</summary>
public sealed class BountyInstance : BattleInstanceParent<BountyTaskResultNty>
{
    private const int QuitTitle = 501002;
    private const int QuitDailyText = 513657;
    private const int QuitUrgentText = 513658;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 3000;

    /// <summary>Whoever asks for the type takes it for a special fight.</summary>
    private BountyInstance() => Type = InstanceType.Defence;

    public static BountyInstance Instance { get; } = new();

    protected override Action QuitAction => BountyManager.Instance.SendExitBattle;

    protected override (string Title, string Text) QuitQuestion =>
        (Words.Of(QuitTitle), Words.Of(BountyManager.Instance.isSelectDaily ? QuitDailyText : QuitUrgentText));

    public override void OpeningCountDown(int millisecond)
    {
        UIManagerControl.Instance.UnLoadUIPrefab("GangFightMatchingFinishUI");
        (UIManagerControl.Instance.OpenUI("TimeCountBackUI", UINodesManager.TopUIRoot, true) as TimeCountBackUI)?.StartTimeCountBack(millisecond / 1000);
    }

    public override void OpeningCountDownTimesUp() => UIManagerControl.Instance.UnLoadUIPrefab("TimeCountBackUI");

    public override void ShowEndingHint(int textID)
    {
    }

    /// <summary>A draw is played as a win. Who waits to get up again goes on waiting.</summary>
    public override void GetInstanceResult(BountyTaskResultNty result)
    {
        if (InstanceManager.CurrentInstance != this || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        (result.win < 0 ? (Action)InstanceManager.InstanceLose : InstanceManager.InstanceWin)();
    }

    public override void OnGetInstanceResultHideUI()
    {
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        InstanceManager.After(ResultDelay, ShowResult);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        ShowResult();
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowBountyBattleUI(true);
    }

    private void ShowResult()
    {
        if (InstanceResult is not { } result)
        {
            return;
        }
        LinkNavigationManager.BattleFinishSetting();
        if (UIManagerControl.Instance.OpenUI("BountyWinUI", null, true) is BountyResultUI view)
        {
            view.UpdateData(result);
        }
        else
        {
            BountyManager.Instance.SendExitBattle();
        }
    }
}
