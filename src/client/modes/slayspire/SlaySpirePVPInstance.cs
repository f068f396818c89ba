using System.Globalization;
using GameData;
using Package;

namespace Game;

/// <summary>A duel with whoever holds an ore point.</summary>
public sealed class SlaySpirePVPInstance : BattleInstanceParent<KillingTowerPeepDungeonOverPush>
{
    /// <summary>Duels share the row of the arena, whichever the server names.</summary>
    private const int PVPInstanceDataID = 80001;

    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const int ExitButton = 505114;

    // Milliseconds.
    private const int PoseDelay = 3000;
    private const int ResultDelay = 1000;

    private SlaySpirePVPInstance() => Type = InstanceType.SlaySpirePVP;

    public static SlaySpirePVPInstance Instance { get; } = new();

    public override int InstanceDataID
    {
        get => PVPInstanceDataID;
        set
        {
        }
    }

    protected override Action QuitAction => static () => SlaySpireManager.Instance.SendLeavePlunderDungeonReq();

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void OpeningCountDown(int millisecond) =>
        (UIManagerControl.Instance.OpenUI("TimeCountBackUI", UINodesManager.TopUIRoot, true) as TimeCountBackUI)?.StartTimeCountBack(millisecond / 1000);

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

    public override void GetInstanceResult(KillingTowerPeepDungeonOverPush result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        UIManagerControl.Instance.HideUI("DialogBoxUI");
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true })
        {
            return;
        }
        if (result.isWin)
        {
            InstanceManager.InstanceWin();
        }
        else if (!HasQuit)
        {
            InstanceManager.InstanceLose();
        }
        else
        {
            InstanceManager.IsAIThinking = false;
            ShowLoseUI();
        }
    }

    public override void ShowWinPose() => InstanceManager.After(PoseDelay, base.ShowWinPose);

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult(InstanceResultType.Win);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        ShowResult(InstanceResultType.Lose);
    }

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);

    private void ShowResult(InstanceResultType type)
    {
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, () =>
        {
            if (OpenPassUI(type, static () => SlaySpireManager.Instance.SendDestroyPlunderDungeonReq()) is { } view)
            {
                view.UpdateSSPVPResultUI(InstanceResult);
                view.BtnExitContent = Words.Of(ExitButton);
            }
        });
    }
}
