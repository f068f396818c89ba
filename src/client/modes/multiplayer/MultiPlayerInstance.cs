using Package;

namespace Game;

/// <summary>A fight of several players against monsters. The server runs and judges it.</summary>
public sealed class MultiPlayerInstance : BattleInstanceParent<PveBattleResultNty>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const int ExitTime = 5; // seconds

    // Milliseconds.
    private const int PoseDelay = 2000;
    private const int ResultDelay = 1000;

    // Items that aren't things.
    private const int Experience = 16;
    private const int Money = 15;

    private MultiPlayerInstance() => Type = InstanceType.DungeonMutiPeople;

    public static MultiPlayerInstance Instance { get; } = new();

    /// <summary>From the server's word that the fight is entered until the player wants to leave it.</summary>
    public bool isMulti { get; set; }

    protected override Action QuitAction => Leave;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void OpeningCountDown(int millisecond) =>
        (UIManagerControl.Instance.OpenUI("TimeCountBackUI", UINodesManager.TopUIRoot, true) as TimeCountBackUI)?.StartTimeCountBack(millisecond / 1000);

    public override void OpeningCountDownTimesUp() => UIManagerControl.Instance.UnLoadUIPrefab("TimeCountBackUI");

    public override void GetInstanceResult(PveBattleResultNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        BattleDmgCollectManager.Instance.SetDmgCalByChallengeResult(result.result?.settleInfos ?? []);
        (result.result?.winnerId == EntityWorld.Instance.EntSelf?.ID ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinPose() => InstanceManager.After(PoseDelay, base.ShowWinPose);

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, () =>
        {
            if (OpenPassUI(InstanceResultType.Win, Leave, ExitTime) is { } view)
            {
                view.BtnStatictisVisibity = true;
                view.UpdateDungeonRewards(InstanceResult?.normalPrize);
            }
        });
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        OpenLoseUI(Leave, ExitTime, true);
    }

    /// <summary>The reward, sorted as result windows show it.</summary>
    public PassUICommonDrop FixInstanceDrop()
    {
        var drop = new PassUICommonDrop();
        foreach (var prize in InstanceResult?.normalPrize ?? [])
        {
            switch (BackpackManager.Instance.GetItem(prize.cfgId))
            {
                case null:
                    break;
                case { secondType: Experience }:
                    drop.exp += prize.count;
                    break;
                case { secondType: Money }:
                    drop.gold += prize.count;
                    break;
                default:
                    drop.item.Add(KeyValuePair.Create(prize.cfgId, prize.count));
                    break;
            }
        }
        return drop;
    }

    protected override void ShowPanels(BattleUI view)
    {
        view.ShowBattleTimeUI(true);
        view.ShowDamageRankingUI(true);
    }

    private static void Leave() => MultiPlayerManager.Instance.SendPveExitBattleReq();
}
