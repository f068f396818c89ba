using Package;

namespace Game;

/// <summary>Behind the doors where a cart has to come through.</summary>
public sealed class SlaySpireTramcarInstance : BattleInstanceParent<KillingTowerPushCarOverPush>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    private SlaySpireTramcarInstance() => Type = InstanceType.SlaySpireTramCar;

    public static SlaySpireTramcarInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void GetInstanceResult(KillingTowerPushCarOverPush result)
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
        InstanceManager.After(ResultDelay, () => OpenPassUI(InstanceResultType.Win, Leave)?.UpdateEliteUI(InstanceResult?.item));
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave);
    }

    private static void Leave() => SlaySpireManager.Instance.SendExitSSTramCarChallengeReq();
}
