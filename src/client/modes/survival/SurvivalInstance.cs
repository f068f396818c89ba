using Package;

namespace Game;

/// <summary>Batch after batch, until the player falls or has had enough.</summary>
public sealed class SurvivalInstance : BattleInstanceParent<SecretAreaChallengeResultNty>
{
    private const int Title = 512048;
    private const int QuitText = 512049;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    private SurvivalInstance() => Type = InstanceType.SurvivalChallenge;

    public static SurvivalInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(Title), Words.Of(QuitText));

    public override void AddInstanceListeners() => Listen(EventNames.SetProgress, ShowStage);

    /// <summary>Who has passed no stage and brings nothing home has lost.</summary>
    public override void GetInstanceResult(SecretAreaChallengeResultNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        if (result.endStage == Math.Max(1, result.startStage - 1) && result.copyRewards.Count == 0)
        {
            InstanceManager.InstanceLose();
        }
        else
        {
            InstanceManager.InstanceWin();
        }
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, () => OpenPassUI(InstanceResultType.Result, Leave)?.UpdateScResultUI(InstanceResult));
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        OpenLoseUI(Leave);
    }

    public override void ExitBattleField()
    {
        base.ExitBattleField();
        BattleDmgCollectManager.Instance.ClearData();
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowCallBoss(true);
        ShowStage();
    }

    private static void ShowStage() => BattleUI.Instance?.SetBattleStage(SurvivalManager.Instance.BattleCurrentStage);

    private static void Leave() => SurvivalManager.Instance.SendExitSecretAreaChallengeReq();
}
