using Package;

namespace Game;

/// <summary>The lamp, the cart and the drums. Whoever wins, the fight ends on its result: what was reached pays.</summary>
public sealed class TowerInstance : BattleInstanceParent<DefendFightBtlResultNty>
{
    private const int Title = 501002;
    private const int QuitText = 513529;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    private TowerInstance() => Type = InstanceType.Defence;

    public static TowerInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(Title), Words.Of(QuitText));

    public override void GetInstanceResult(DefendFightBtlResultNty result)
    {
        if (InstanceManager.CurrentInstance != this)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        InstanceManager.InstanceWin();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, ShowResult);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowSpecialInstanceBattleUI(true);
        view.InitSpecialInstanceBattleUI();
        view.ShowRewardPreviewUI(true, (RewardPreviewUI.CopyType)((int)DefendFightManager.RunningMode + 1), 0, 0);
    }

    private void ShowResult()
    {
        if (InstanceResult is { } result && OpenPassUI(result.result.winnerId != 0 ? InstanceResultType.Result : InstanceResultType.Lose, Leave) is { } view)
        {
            view.BtnTipTextVisibility = view.PassTimeVisibility = true;
            view.UpdateTowerCopyUI(result);
        }
    }

    private static void Leave() => DefendFightManager.Instance.ExitDefendFightReq(false);
}
