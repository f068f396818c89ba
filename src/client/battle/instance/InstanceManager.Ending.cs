namespace Game;

/// <summary>
/// The ending. A win has a slow last moment, a count-down, a hint, a cut-scene and its result, each step starting the next; a
/// loss has the moment and its result.
/// </summary>
public static partial class InstanceManager
{
    public static void InstanceWin()
    {
        SoundManager.Instance?.StopBGM();
        BattleTimeManager.Instance.Stop();
        var slow = (int)GlobalNumbers.Get("instanceEndCameraTime");
        var wait = Math.Max(slow, CurrentInstanceData?.completeDelayTime ?? 0);
        SlowDown(slow);
        AfterOrNow(wait, CountDownEnding);
    }

    public static void InstanceLose()
    {
        GuideManager.Instance.RestAfterDefeat();
        SoundManager.Instance?.StopBGM();
        BattleTimeManager.Instance.Stop();
        var slow = (int)GlobalNumbers.Get("instanceEndCameraTime");
        if (slow > 0 && !CurrentInstance.ShouldSetEndingCamera())
        {
            slow = 0;
        }
        SlowDown(slow);
        AfterOrNow(slow, () =>
        {
            CurrentInstance.HideBattleUIs();
            CurrentInstance.ShowLoseUI();
        });
    }

    private static void SlowDown(int millisecond)
    {
        if (millisecond > 0)
        {
            GlobalRatioMgr.Instance.SetGlobalTimeRatio(GlobalNumbers.Get("instanceEndCameraSpeed"), millisecond);
        }
    }

    private static void AfterOrNow(int delay, Action action)
    {
        if (delay > 0)
        {
            After(delay, action);
        }
        else
        {
            action();
        }
    }

    private static void CountDownEnding() => CurrentInstance.EndingCountdown(() =>
    {
        CurrentInstance.EndingCountdownTimesUp();
        CheckEndingHint();
    });

    private static void CheckEndingHint()
    {
        if (CurrentInstanceData is not { completeMessege: > 0 and var text })
        {
            CheckPlayEndingCG();
            return;
        }
        CurrentInstance.ShowEndingHint(text);
        After(HintTime, () =>
        {
            CurrentInstance.ShowEndingHintTimesUp();
            CheckPlayEndingCG();
        });
    }

    private static void CheckPlayEndingCG()
    {
        if (CurrentInstanceData is not { timeLine: > 0 and var timeline })
        {
            ShowWinUI();
            return;
        }
        CurrentInstance.PlayEndingCG(timeline, () =>
        {
            CGCompleteAnnouncer.Announce(timeline);
            ShowWinUI();
        });
    }

    private static void ShowWinUI()
    {
        CurrentInstance.HideBattleUIs();
        CurrentInstance.ShowWinUI();
    }
}
