using Package;

namespace Game;

/// <summary>A fight on the ball: for a block with monsters, or for a mine.</summary>
public sealed class ElementInstance : BattleInstanceParent<ElementCopyBattleResultNty>
{
    private const int QuitTitle = 100; // a notice
    private const int QuitText = 502269;

    /// <summary>Milliseconds.</summary>
    private const int PoseDelay = 1000;

    private ElementInstance() => Type = InstanceType.Element;

    public static ElementInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (GameDataUtils.GetNoticeText(QuitTitle), Words.Of(QuitText));

    public override void GetInstanceResult(ElementCopyBattleResultNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        (result.result ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinPose() => InstanceManager.After(PoseDelay, base.ShowWinPose);

    /// <summary>Its window has the way out.</summary>
    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        LinkNavigationManager.BattleFinishSetting();
        if (ElementInstanceSettleUI.OpenView() is { } view)
        {
            view.RefreshUI(InstanceResult?.copyRewards ?? []);
        }
        else
        {
            Leave();
        }
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave);
    }

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    private static void Leave() => ElementInstanceManager.Instance.SendExitElementCopyReq(static () => { });
}
