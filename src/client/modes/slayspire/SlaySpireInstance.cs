using Package;

namespace Game;

/// <summary>Behind the doors of bosses and of their minions.</summary>
public sealed class SlaySpireInstance : BattleInstanceParent<KillingTowerKillBossOverPush>
{
    private const int QuitTitle = 512048;
    private const int QuitText = 512049;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    /// <summary>That the door belongs to: who has won is on the next one already.</summary>
    private int floor;

    private SlaySpireInstance() => Type = InstanceType.SlaySpire;

    public static SlaySpireInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void LoadSceneEnd(int sceneID)
    {
        base.LoadSceneEnd(sceneID);
        floor = SlaySpireManager.Instance.CurrentLevel;
    }

    public override void BossInitEnd(EntityMonster boss)
    {
        base.BossInitEnd(boss);
        if (BattleUI.Instance is { } view)
        {
            ShowBoss(view);
        }
    }

    /// <summary>Who brings nothing home has lost.</summary>
    public override void GetInstanceResult(KillingTowerKillBossOverPush result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        (result.copyRewards.Count > 0 ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, ShowResult);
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
        ShowBoss(view);
    }

    private static void ShowBoss(BattleUI view)
    {
        view.ShowCallBoss(true);
        view.SetBattleStage(SlaySpireManager.Instance.CurrentLevel);
    }

    private void ShowResult()
    {
        if (InstanceResult is not { copyRewards.Count: > 0 } result)
        {
            Leave();
        }
        else if (OpenPassUI(InstanceResultType.Result, Leave) is { } view)
        {
            view.PassTimeVisibility = false;
            view.UpdateSSResultUI(result, floor);
        }
    }

    private static void Leave() => SlaySpireManager.Instance.SendExitSSChallengeReq();
}
