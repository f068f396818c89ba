using Package;

namespace Game;

/// <summary>The elite who guards a whole floor, against a team.</summary>
public sealed class SlaySpireEliteInstance : EliteInstance<KillBigBossOverPush>
{
    private const int NoPrizeText = 505047;
    private const int ExitTime = 5; // seconds

    private SlaySpireEliteInstance() => Type = InstanceType.SlaySpireElite;

    public static SlaySpireEliteInstance Instance { get; } = new();

    protected override Action QuitAction => Leave;

    /// <summary>The others may still win.</summary>
    public override void GiveUpRelive()
    {
    }

    /// <summary>Who brings nothing home has lost.</summary>
    public override void GetInstanceResult(KillBigBossOverPush result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        (result.normalPrize.Count > 0 ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        if (OpenPassUI(InstanceResultType.Win, Leave, ExitTime) is not { } view)
        {
            return;
        }
        view.UpdateDungeonRewards(InstanceResult?.normalPrize);
        if (InstanceResult is { normalPrize.Count: 0 })
        {
            view.NoRewardTipText = Words.Of(NoPrizeText);
        }
    }

    /// <summary>Who has given up isn't shown a defeat.</summary>
    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        OpenLoseUI(Leave);
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowDamageRankingUI(true);
    }

    private static void Leave() => SlaySpireManager.Instance.SendExitSSEliteReq();
}
