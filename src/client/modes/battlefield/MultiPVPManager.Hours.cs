namespace Game;

/// <summary>When the battlefield is open.</summary>
public sealed partial class MultiPVPManager
{
    private const int Activity = (int)ActivityType.MultiPVP;

    private const int RunningText = 310016;
    private const int ClosedText = 530107;
    private const string RunningColor = "fffae6";
    private const string ClosedColor = "a8b0c8";

    /// <summary>The shared server doesn't tell: there only the hours count.</summary>
    private bool MayBeOpen => IsKuaFu || ActivityCenterManager.Instance.CheckActivityIsOpen(Activity);

    /// <summary>Seconds until the hours that run are over; 0 outside of them.</summary>
    public int GetActivityRemainTime()
    {
        var now = TimeManager.Instance.PreciseServerTime;
        return MayBeOpen && ActivityCenterManager.GetActivityCfgData(Activity) is { } row
            ? (int)ActivityCenterManager.GetHoursOfToday(row).Where(hours => hours.IsRunning(now)).Select(hours => (hours.End - now).TotalSeconds).LastOrDefault()
            : 0;
    }

    /// <param name="index">of the hours; those that run stand out</param>
    public string GetMultiPvpOpenTimeText(int index)
    {
        if (ActivityCenterManager.GetActivityCfgData(Activity) is not { } row || ActivityCenterManager.GetHoursOfToday(row).ElementAtOrDefault(index) is not { } hours)
        {
            return "";
        }
        var isRunning = MayBeOpen && hours.IsRunning(TimeManager.Instance.PreciseServerTime);
        return TextColorMgr.GetColor(
            $"{row.starttime[index]}-{row.endtime[index]}{Words.Of(isRunning ? RunningText : ClosedText)}", isRunning ? RunningColor : ClosedColor, "");
    }
}
