using Package;

namespace Game;

/// <summary>Behind the doors where something has to be guarded.</summary>
public sealed class SlaySpireDefendZeroInstance : BattleInstanceParent<KillingTowerDefendOverPush>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const int ExitTime = 5; // seconds

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    private SlaySpireDefendZeroInstance() => Type = InstanceType.SlaySpireDZ;

    public static SlaySpireDefendZeroInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    /// <summary>Who brings nothing home has lost.</summary>
    public override void GetInstanceResult(KillingTowerDefendOverPush result)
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
            (result.copyRewards.Count > 0 ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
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
        InstanceManager.After(ResultDelay, () => OpenPassUI(InstanceResultType.Win, Leave, ExitTime)?.UpdateDungeonRewards(InstanceResult?.copyRewards));
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave, ExitTime);
    }

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    private static void Leave() => SlaySpireManager.Instance.SendExitSSDZChallengeReq();
}
