namespace Game;

/// <summary>The opening: a cut-scene, a count-down, everything that fights, the interface, a hint. Each step starts the next.</summary>
public static partial class InstanceManager
{
    /// <summary>Milliseconds, as all delays here.</summary>
    private const int HintTime = 3000;

    /// <summary>Shorter ones aren't worth a number on the screen.</summary>
    private const int ShortestShownCountDown = 1000;

    /// <summary>The fight is shown; who comes now makes an entrance.</summary>
    public static bool IsDebut { get; internal set; }

    private static void CheckOpeningCG()
    {
        if (CurrentInstanceData is not { timeLine: > 0 and var timeline })
        {
            CheckOpeningCountDown();
            return;
        }
        CurrentInstance.PlayOpeningCG(timeline, () =>
        {
            CGCompleteAnnouncer.Announce(timeline);
            CheckOpeningCountDown();
        });
    }

    private static void CheckOpeningCountDown()
    {
        var shown = CurrentInstanceData?.countdown ?? 0;
        var countDown = IsClientCreate ? shown : GetTimeToStart();
        if (countDown < 1)
        {
            SetInstance();
            return;
        }
        if (shown > 0 && countDown > ShortestShownCountDown)
        {
            CurrentInstance.OpeningCountDown(countDown);
        }
        After(countDown, () =>
        {
            CurrentInstance.OpeningCountDownTimesUp();
            SetInstance();
        });
    }

    private static int GetTimeToStart() =>
        (int)Math.Clamp((BattleTimeManager.Instance.StartTime - TimeManager.Instance.PreciseServerTime).TotalMilliseconds, 0, int.MaxValue);

    private static void SetInstance()
    {
        CurrentInstance.SetAI(CurrentInstanceData is not { startProcessAi: not 0 });
        CurrentInstance.SetCommonLogic();
        CurrentInstance.SetTime();
        if (CurrentInstanceData is { uiDelay: > 0 and var delay })
        {
            After(delay, ShowBattleUI);
        }
        else
        {
            ShowBattleUI();
        }
    }

    private static void ShowBattleUI()
    {
        Log.Info("================ShowBattleUI===================");
        FXSpineManager.Instance.ShowBattleStart2(() =>
        {
            CurrentInstance.SetDebutCD();
            IsDebut = true;
            CurrentInstance.ShowBattleUI();
            CheckOpeningHint();
        });
    }

    private static void CheckOpeningHint()
    {
        if (CurrentInstanceData is { startMessage: > 0 and var text })
        {
            CurrentInstance.ShowOpeningHint(text);
            After(HintTime, () => CurrentInstance.ShowOpeningHintTimesUp());
        }
    }
}
