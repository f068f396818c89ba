namespace Game;

/// <summary>Something has to be guarded or brought through. The server runs and judges the fight.</summary>
public abstract class GuardInstance<TResult> : BattleInstanceParent<TResult> where TResult : class
{
    private const int QuitTitle = 510109;
    private const int QuitText = 510110;

    /// <summary>Milliseconds.</summary>
    private const int ResultDelay = 1000;

    protected sealed override Action QuitAction => Leave;

    protected sealed override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    /// <summary>Seconds until the result leads out by itself; 0 for never.</summary>
    protected virtual int ExitTime => 0;

    public override void GetInstanceResult(TResult result)
    {
        if (InstanceManager.CurrentInstance != this)
        {
            return;
        }
        BattleUI.Instance?.BtnQuitAction = null;
        base.GetInstanceResult(result);
        InstanceManager.StopAllClientAI(true);
        if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
        {
            (IsWon(result) ? (Action)InstanceManager.InstanceWin : InstanceManager.InstanceLose)();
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
        InstanceManager.After(ResultDelay, () =>
        {
            if (OpenPassUI(InstanceResultType.Win, Leave, ExitTime) is { } view)
            {
                ShowReward(view, InstanceResult);
            }
        });
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        InstanceManager.StopAllClientAI(true);
        OpenLoseUI(Leave, ExitTime);
    }

    protected abstract bool IsWon(TResult result);

    protected abstract void ShowReward(CommonBattlePassUI view, TResult? result);

    protected abstract void Leave();
}
