namespace Game;

public enum TimeFormat
{
    DHHMM_Chinese = 0,
    HHMMSS = 1,
    MMSS = 2,
    MMSS_Chinese = 3,
    SECOND = 4,
    MDHHMM = 5,
    HHMM_Chinese = 6,
    HHMM_Chinese_MNoZero = 7,
    OO_MD_HH_MM = 8,
}

/// <summary>Durations and dates as the player reads them.</summary>
public static class TimeConverter
{
    private const string HHMMSS_SIGN = ":";

    // Ids of localised texts.
    private const int ID2SHOW_SECOND = 506056;
    private const int ID2SHOW_MINUTE = 506057;
    private const int ID2SHOW_HOUR = 506058;
    private const int ID2SHOW_DAY = 506059;
    private const int ID_DAY = 509000;
    private const int ID_HOUR = 509001;
    private const int ID_MINUTE = 509002;
    private const int ID_SECOND = 509003;
    private const int ID_DATE = 530590;

    /// <summary>A number of seconds; empty for the formats of dates.</summary>
    public static string GetTime(int totalSeconds, TimeFormat timeFormat) => timeFormat switch
    {
        TimeFormat.DHHMM_Chinese => GetDHHMM_Chinese(totalSeconds),
        TimeFormat.HHMMSS => GetHHMMSS(totalSeconds),
        TimeFormat.MMSS => GetMMSS(totalSeconds),
        TimeFormat.MMSS_Chinese => GetMMSS_Chinese(totalSeconds),
        TimeFormat.SECOND => GetSECOND(totalSeconds),
        TimeFormat.HHMM_Chinese => GetHHMM_Chinese(totalSeconds, false),
        TimeFormat.HHMM_Chinese_MNoZero => GetHHMM_Chinese(totalSeconds, true),
        _ => "",
    };

    /// <summary>A date; empty for the formats of durations.</summary>
    public static string GetTime(DateTime dateTime, TimeFormat timeFormat) => timeFormat switch
    {
        TimeFormat.MDHHMM => GetMDHHMM(dateTime),
        TimeFormat.OO_MD_HH_MM => GetOOMDHHMM(dateTime),
        _ => "",
    };

    /// <summary>Days and hours where there are any, then minutes, each with a space after it.</summary>
    public static string GetDHHMM_Chinese(int totalSeconds)
    {
        var (days, hours, minutes, _) = Split(totalSeconds);
        if (days > 0)
        {
            return $"{days}{Words.Of(ID_DAY)} {hours:00}{Words.Of(ID_HOUR)} {minutes:00}{Words.Of(ID_MINUTE)} ";
        }
        return hours > 0 ? $"{hours}{Words.Of(ID_HOUR)} {minutes:00}{Words.Of(ID_MINUTE)} " : $"{minutes}{Words.Of(ID_MINUTE)} ";
    }

    /// <summary>How long something still lasts, in the two largest units.</summary>
    public static string GetLeft(int totalSeconds) => Split(totalSeconds) is { Days: > 0 } left
        ? $"{left.Days}{Words.Of(ID_DAY)}{left.Hours}{Words.Of(ID_HOUR)}"
        : GetHHMM_Chinese(totalSeconds, true);

    public static string GetHHMMSS(int totalSeconds)
    {
        var (_, _, minutes, seconds) = Split(totalSeconds);
        return $"{totalSeconds / ToSeconds.HOUR_2_SECOND:00}{HHMMSS_SIGN}{minutes:00}{HHMMSS_SIGN}{seconds:00}";
    }

    public static string GetMMSS(int totalSeconds) =>
        $"{totalSeconds / ToSeconds.MINUTE_2_SECOND:00}{HHMMSS_SIGN}{totalSeconds % ToSeconds.MINUTE_2_SECOND:00}";

    public static string GetMMSS_Chinese(int totalSeconds) =>
        $"{totalSeconds / ToSeconds.MINUTE_2_SECOND:00}{Words.Of(ID_MINUTE)}{totalSeconds % ToSeconds.MINUTE_2_SECOND:00}{Words.Of(ID_SECOND)}";

    public static string GetSECOND(int totalSeconds) => totalSeconds.ToString();

    /// <summary>Hours and minutes without the whole days.</summary>
    /// <param name="isMNoZero">Leaves out minutes that are 0 behind hours.</param>
    public static string GetHHMM_Chinese(int totalSeconds, bool isMNoZero)
    {
        var (_, hours, minutes, _) = Split(totalSeconds);
        if (hours == 0)
        {
            return minutes + Words.Of(ID_MINUTE);
        }
        return hours + Words.Of(ID_HOUR) + (isMNoZero && minutes == 0 ? "" : $"{minutes:00}{Words.Of(ID_MINUTE)}");
    }

    public static string GetMDHHMM(DateTime dateTime) => Date(Words.Of(ID_DATE), dateTime);

    public static string GetOOMDHHMM(DateTime dateTime) => Date("{0}/{1} {2}:{3}", dateTime);

    /// <summary>The time in its largest whole unit.</summary>
    public static string ShowTime4Second(int second) => second switch
    {
        < ToSeconds.MINUTE_2_SECOND => Words.Of(ID2SHOW_SECOND),
        < ToSeconds.HOUR_2_SECOND => Words.Of(ID2SHOW_MINUTE, second / ToSeconds.MINUTE_2_SECOND),
        < ToSeconds.DAY_2_SECOND => Words.Of(ID2SHOW_HOUR, second / ToSeconds.HOUR_2_SECOND),
        _ => Words.Of(ID2SHOW_DAY, second / ToSeconds.DAY_2_SECOND),
    };

    public static string ChangeSecsToString(int secs) => $"{secs / ToSeconds.MINUTE_2_SECOND:00} : {secs % ToSeconds.MINUTE_2_SECOND:00}";

    private static string Date(string format, DateTime date) =>
        string.Format(format, date.Month, date.Day, date.Hour.ToString("00"), date.Minute.ToString("00"));

    private static (int Days, int Hours, int Minutes, int Seconds) Split(int seconds) => (
        seconds / ToSeconds.DAY_2_SECOND,
        seconds % ToSeconds.DAY_2_SECOND / ToSeconds.HOUR_2_SECOND,
        seconds % ToSeconds.HOUR_2_SECOND / ToSeconds.MINUTE_2_SECOND,
        seconds % ToSeconds.MINUTE_2_SECOND);
}
