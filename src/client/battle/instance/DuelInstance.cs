using System.Globalization;
using GameData;

namespace Game;

/// <summary>A fight of one role against another, which the server settles. It has no mates and no boss.</summary>
/// <param name="row">its instance, whichever the server names</param>
public abstract class DuelInstance<TResult>(int row) : BattleInstanceParent<TResult> where TResult : class
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;
    private const int ExitButton = 505114;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    public override int InstanceDataID
    {
        get => row;
        set
        {
        }
    }

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void OpeningCountDown(int millisecond) =>
        (UIManagerControl.Instance.OpenUI("TimeCountBackUI", UINodesManager.TopUIRoot, true) as TimeCountBackUI)?.StartTimeCountBack(millisecond / 1000);

    public override void OpeningCountDownTimesUp() => UIManagerControl.Instance.UnLoadUIPrefab("TimeCountBackUI");

    /// <summary>The loading screen of the next fight has its own picture again.</summary>
    public override void SetCommonLogic() => PVPManager.Instance.isEnterPVP = false;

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

    public override void GetInstanceResult(TResult result)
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
        if (IsWon(result))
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

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        ShowResult(true);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        ShowResult(false);
    }

    protected abstract bool IsWon(TResult result);

    protected abstract void ShowResult(bool isWon);

    /// <summary>Shows the result in the window that most modes have for it.</summary>
    /// <param name="fill">shows there what the fight has brought</param>
    /// <param name="leave">the player has seen it</param>
    protected static void ShowInPassUI(bool isWon, Action<CommonBattlePassUI> fill, Action leave) => InstanceManager.After(ResultDelay, () =>
    {
        if (OpenPassUI(isWon ? InstanceResultType.Win : InstanceResultType.Lose, leave) is { } view)
        {
            fill(view);
            view.BtnExitContent = Words.Of(ExitButton);
        }
    });

    protected override void ShowPanels(BattleUI view) => view.ShowBattleTimeUI(true);
}
