using System.Globalization;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Game;

/// <summary>When each stage begins and ends. They follow each other from the beginning of the hours that run.</summary>
public sealed partial class PyramidGangFightManager
{
    private const int Activity = (int)ActivityType.PyramidGangFight;

    private const int StageText = 503201;
    private const int UntilEndText = 786515;
    private const int UntilBeginText = 786516;

    private static DateTime Now => TimeManager.Instance.PreciseServerTime;

    /// <summary>The stage that runs, or comes next.</summary>
    public int GetActivityStepByServerStep(STEP step) => step switch
    {
        STEP.FirstEnd or STEP.SecondBegin => 2,
        STEP.SecondEnd or STEP.ThirdBegin => 3,
        _ => 1,
    };

    /// <summary>Of the hours that run, or else of those that come next.</summary>
    public DateTime GetActivityOpenDateTime()
    {
        if (ActivityCenterManager.GetActivityCfgData(Activity) is not { } row)
        {
            return Now;
        }
        var (now, hours) = (Now, ActivityCenterManager.GetHoursOfToday(row));
        var isOpen = CurrentStep != STEP.ThirdEnd && (IsKuaFu || ActivityCenterManager.Instance.CheckActivityIsOpen(Activity));
        return (hours.FindLast(one => isOpen && one.IsRunning(now)) ?? hours.Find(one => one.Start > now) ?? hours.FirstOrDefault())?.Start ?? now;
    }

    public DateTime GetStepActivityOpenTime(int step) => FindStage(step) == null
        ? Now
        : GetActivityOpenDateTime().AddSeconds(Enumerable.Range(1, step - 1).Select(FindStage).Sum(static row => row == null ? 0 : row.stageTime + row.waitTime));

    public DateTime GetStepActivityCloseTime(int step) => FindStage(step) is { stageTime: >= 0 and var seconds } ? GetStepActivityOpenTime(step).AddSeconds(seconds) : Now;

    public string GetActivityDurationTimeByStep(int step) => FindStage(step) == null
        ? ""
        : string.Create(CultureInfo.InvariantCulture, $"{GetStepActivityOpenTime(step):HH:mm}~{GetStepActivityCloseTime(step):HH:mm}");

    /// <summary>Seconds until the stage begins or ends, whichever comes first; less than 0 when there is none today.</summary>
    public int GetStepRemainCDTime()
    {
        var stage = GetActivityStepByServerStep(CurrentStep);
        return (int)((IsWait(CurrentStep) ? GetStepActivityOpenTime(stage) : GetStepActivityCloseTime(stage)) - Now).TotalSeconds;
    }

    /// <summary>A stage is under way, so one can go in.</summary>
    public bool IsRunning => !IsWait(CurrentStep);

    /// <summary>What stands before these seconds.</summary>
    public string GetActivityStepTimeStr() =>
        Words.Of(StageText, GetActivityStepByServerStep(CurrentStep)) + Words.Of(IsWait(CurrentStep) ? UntilBeginText : UntilEndText);

    private static bool IsWait(STEP step) => step is STEP.NotOpen or STEP.FirstEnd or STEP.SecondEnd or STEP.ThirdEnd;
}
