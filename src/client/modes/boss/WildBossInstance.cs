using Package;

namespace Game;

/// <summary>A fight against a boss of the fields, alone or together. The server runs and judges it.</summary>
public abstract class WildBossInstance : BattleInstanceParent<ResultWildBossNty>
{
    private const int QuitTitle = 510109;
    private const int QuitText = 505191;
    private const int ExitTime = 5; // seconds

    // Milliseconds
    private const int PoseDelay = 2000;
    private const int ResultDelay = 5500;
    private const int ShortestCountDown = 1000;

    private TimeCountDown? timeCountDown;

    protected override Action QuitAction => WildBossManager.Instance.InitiativeQuit;

    protected override (string Title, string Text) QuitQuestion => (Words.Of(QuitTitle), Words.Of(QuitText));

    public override void EnterBattleField()
    {
        base.EnterBattleField();
        InstanceManager.IsShowInstanceDrop = true;
    }

    public override void GetInstanceResult(ResultWildBossNty result)
    {
        if (InstanceManager.CurrentInstanceType != Type || InstanceResult != null)
        {
            return;
        }
        base.GetInstanceResult(result);
        InstanceManager.SetInstanceDrop(result.item.ConvertAll(static item => KeyValuePair.Create(item.cfgId, item.count)));
        if (result.isWin)
        {
            InstanceManager.InstanceWin();
        }
        else
        {
            TellLoss(result);
            InstanceManager.InstanceLose();
        }
    }

    /// <summary>Seconds to gather what lies about, where the instance's row gives time for it.</summary>
    public override void EndingCountdown(Action onCountdownEnd)
    {
        var time = InstanceData?.endTime ?? 0;
        if (time <= ShortestCountDown || !(InstanceManager.IsShowInstanceDrop || InstanceManager.IsShowMonsterDrop))
        {
            onCountdownEnd();
            return;
        }
        var camera = (int)GlobalNumbers.Get("instanceEndCameraTime");
        InstanceManager.After(camera, () =>
        {
            if (time - camera <= ShortestCountDown)
            {
                onCountdownEnd();
                return;
            }
            var view = DungeonCountDownUI.OpenView();
            var seconds = (time - camera) / 1000;
            view?.UpdateNum(seconds);
            timeCountDown = new TimeCountDown(seconds, TimeFormat.SECOND, () => view?.UpdateNum(timeCountDown!.GetSeconds()), () =>
            {
                EndCountDown();
                onCountdownEnd();
            }, true);
        });
    }

    public override void ShowWinPose() => InstanceManager.After(PoseDelay, base.ShowWinPose);

    public override void ShowWinUI()
    {
        base.ShowWinUI();
        UIManagerControl.Instance.HideUI("BattleUI");
        InstanceManager.After(ResultDelay, () => OpenPassUI(InstanceResultType.Win, Leave, ExitTime)?.UpdateDungeonRewards(InstanceResult?.item));
    }

    public override void ShowLoseUI()
    {
        base.ShowLoseUI();
        OpenLoseUI(Leave, ExitTime);
    }

    public override void ExitBattleField()
    {
        EndCountDown();
        base.ExitBattleField();
    }

    protected static void Leave() => WildBossManager.Instance.ExitWildBoss();

    protected virtual void TellLoss(ResultWildBossNty result)
    {
    }

    private void EndCountDown()
    {
        timeCountDown?.Dispose();
        timeCountDown = null;
        UIManagerControl.Instance.UnLoadUIPrefab("DungeonCountDownUI");
    }
}
