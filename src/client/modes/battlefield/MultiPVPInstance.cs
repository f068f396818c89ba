using Package;

namespace Game;

/// <summary>A fight of two camps. Who leaves it undecided has lost it.</summary>
public sealed class MultiPVPInstance : CrowdInstance<MultiPvpSettleNty>
{
    private const int QuitTitle = 100;
    private const int QuitText = 510110;
    private const int ExitTime = 10; // seconds

    private MultiPVPInstance() => Type = InstanceType.MultiPVP;

    public static MultiPVPInstance Instance { get; } = new();

    protected override Action QuitAction => MultiPVPManager.Instance.SendLeaveMultiPvpReq;

    protected override (string Title, string Text) QuitQuestion => (GameDataUtils.GetNoticeText(QuitTitle), Words.Of(QuitText));

    public override void ReleaseData()
    {
        base.ReleaseData();
        MultiPVPManager.Instance.ForgetScore();
    }

    public override void GiveUpRelive() => MultiPVPManager.Instance.SendLeaveMultiPvpReq();

    public override void GetInstanceResult(MultiPvpSettleNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        (result.isWin ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
    }

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        ShowResult(true);
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        UIManagerControl.Instance.HideUI("DialogBoxUI");
        ShowResult(false);
    }

    /// <summary>Who comes back into the fight finds its score.</summary>
    protected override void ShowPanels(BattleUI view)
    {
        var score = MultiPVPManager.Instance;
        view.ShowPeakBattleSlot(true);
        view.ShowBattleTimeUI(true);
        view.SetPeakBattleKillAndDeathNumText(score.MyTotalKillNum, score.MyTotalDeathNum);
        view.SetPeakBattleVSText(score.MyTeamTotalKillNum, score.EnemyTeamTotalKillNum);
    }

    private void ShowResult(bool isWin)
    {
        UIManagerControl.Instance.HideUI("BattleUI");
        if (LinkNavigationManager.OpenMultiPVPPassUI() is not MultiPVPPassUI view)
        {
            DoLeaveMultiPvp(isWin);
            return;
        }
        view.PlayAnimation(isWin ? InstanceResultType.Win : InstanceResultType.Lose);
        view.RefreshResultUI(InstanceResult);
        view.ExitCallBack = () => DoLeaveMultiPvp(isWin);
        view.OnCountDownToExit(ExitTime, () => DoLeaveMultiPvp(isWin));
    }

    private static void DoLeaveMultiPvp(bool isWin)
    {
        SetWinAndLose(isWin);
        MultiPVPManager.Instance.SendLeaveMultiPvpReq();
    }
}
