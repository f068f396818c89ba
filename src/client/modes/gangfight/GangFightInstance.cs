using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>One of the gang fights, against another player or one of the practice people.</summary>
public sealed class GangFightInstance : BattleInstanceParent<GangFightBattleResult>
{
    private const int GangFightInstanceDataID = 90001;

    private const int QuitTitle = 510109;
    private const int QuitText = 510110;

    private GangFightInstance() => Type = InstanceType.GangFight;

    public static GangFightInstance Instance { get; } = new();

    public override int InstanceDataID
    {
        get => GangFightInstanceDataID;
        set
        {
        }
    }

    protected override Action QuitAction => GangFightManager.Instance.SendExitFromGangFightFieldReq;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void LoadSceneEnd(int sceneID)
    {
        UIManagerControl.Instance.HideUI("GangFightUI");
        base.LoadSceneEnd(sceneID);
    }

    public override void OpeningCountDown(int millisecond)
    {
        UIManagerControl.Instance.UnLoadUIPrefab("GangFightMatchingFinishUI");
        (UIManagerControl.Instance.OpenUI("TimeCountBackUI", UINodesManager.TopUIRoot, true) as TimeCountBackUI)?.StartTimeCountBack(millisecond / 1000);
    }

    public override void OpeningCountDownTimesUp() => UIManagerControl.Instance.UnLoadUIPrefab("TimeCountBackUI");

    // The opponent is no mate, and there is no boss.

    public override void PlayerInitEnd(EntityPlayer player)
    {
    }

    public override void PlayerHpChange(EntityPlayer player)
    {
    }

    public override void PlayerHpLmtChange(EntityPlayer player)
    {
    }

    public override void BossInitEnd(EntityMonster boss)
    {
    }

    public override void BossHpChange(EntityMonster boss)
    {
    }

    public override void BossHpLmtChange(EntityMonster boss)
    {
    }

    public override bool IsShowPlayerAimMark(bool isSameCamp) => !isSameCamp;

    public override bool IsShowPetAimMark(bool isSameCamp) => !isSameCamp;

    /// <summary>The blow that decides is over by then.</summary>
    public override void PlayerDie(EntityPlayer player)
    {
        var delay = float.Parse(DataReader<GlobalParams>.Get("instanceEndCameraTime")?.value ?? "0", CultureInfo.InvariantCulture);
        InstanceManager.After((int)delay, static () => FXSpineManager.Instance.PVPSuccess());
    }

    public override void GetInstanceResult(GangFightBattleResult result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        var isWon = result.winnerId == EntityWorld.Instance.EntSelf?.ID;
        GangFightManager.Instance.IsWinLastFight = isWon;
        InstanceManager.StopAllClientAI(!isWon);
        if (isWon)
        {
            InstanceManager.InstanceWin();
        }
        else
        {
            InstanceManager.InstanceLose();
        }
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult(true);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        ShowResult(false);
    }

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    private void ShowResult(bool isWon)
    {
        UIManagerControl.Instance.HideUI("BattleUI");
        if (LinkNavigationManager.OpenInFrontOfTown("GangFightSettleUI") is GangFightSettle view)
        {
            view.ShowAnimate(isWon);
            view.RefreshUI(InstanceResult);
        }
        else if (isWon)
        {
            GangFightManager.Instance.SendExitFromGangFightFieldReq();
        }
    }
}
