using System.Globalization;
using GameData;

namespace Game;

/// <summary>The rows of the calendar, and its days and hours as players read them.</summary>
public partial class ActivityCenterManager
{
    private const int KuaFuVariant = 20000;
    private const int LocalVariant = 10000;

    private const int EveryDay = 88880007;

    /// <summary>The text before those of the days of the week.</summary>
    private const int BeforeMonday = 513518;

    private const int UntilText = 530027;

    /// <summary>Some have other hours where several servers meet.</summary>
    public static int GetFixActivityTypeID(int typeID) => (ActivityType)typeID is not (ActivityType.GuildWar or ActivityType.MultiPVP or ActivityType.PyramidGangFight)
        ? typeID
        : KuaFuActivityManager.Instance.IsInKuaFu ? typeID + KuaFuVariant
        : KuaFuActivityManager.Instance.IsOpenActivity ? typeID + LocalVariant
        : typeID;

    /// <summary>The server names an activity alike, whichever row has its hours.</summary>
    private static int GetServerActivityID(int rowID) => rowID % LocalVariant + LocalVariant;

    public static HuoDongZhongXin? GetActivityCfgData(int type) => GameTables.Instance.Row<HuoDongZhongXin>(GetFixActivityTypeID(type));

    public static bool CheckCanShowTownTip(int typeID) => GetActivityCfgData(typeID) is { show: not HasNoTip };

    public static bool IsOpenAllDay(int type) => GetActivityCfgData(type) is { starttime: ["00:00"], endtime: ["23:59" or "24:00"] };

    /// <summary>Today's hours: the running ones, otherwise the first.</summary>
    public string GetActivityOpenTimeByActivityType(int type) => GetActivityCfgData(type) is { } row ? GetFormatOpenTime(row, false, false, "") : "";

    /// <param name="showAll">all hours in place of those that count now</param>
    /// <param name="showWeek">the days as well, with the gap behind them</param>
    public string GetFormatOpenTime(HuoDongZhongXin activityInfo, bool showAll, bool showWeek, string weekdayGap)
    {
        switch ((ActivityType)activityInfo.activityid)
        {
            case ActivityType.GuildWar or ActivityType.LocalGuildWar or ActivityType.KuaFuGuildWar:
                return GuildWarManager.Instance.GetGuildWarCurrentShowTime();
            case ActivityType.GuildField:
                return GuildManager.Instance.GetGuildFieldOpenTime();
        }
        var hours = Unite(activityInfo.starttime.Zip(activityInfo.endtime));
        var shown = showAll || hours.Count == 0 ? hours : [hours[Math.Max(0, FindRunning(activityInfo, hours))]];
        return (showWeek ? GetDays(activityInfo.date) : "") + weekdayGap + string.Join("、", shown.Select(static hour => $"{hour.First}-{hour.Second}"));
    }

    /// <summary>Hours that follow each other are one time to players.</summary>
    private static List<(string First, string Second)> Unite(IEnumerable<(string First, string Second)> hours)
    {
        var united = new List<(string First, string Second)>();
        foreach (var hour in hours)
        {
            if (united is [.., var last] && last.Second == hour.First)
            {
                united[^1] = (last.First, hour.Second);
            }
            else
            {
                united.Add(hour);
            }
        }
        return united;
    }

    /// <summary>When it is open today, as the table has it.</summary>
    public static List<OpenHours> GetHoursOfToday(HuoDongZhongXin activityInfo) => [.. activityInfo.starttime.Zip(activityInfo.endtime, Today)];

    /// <summary>The same as players read it.</summary>
    public static List<OpenHours> GetTimesOfToday(HuoDongZhongXin activityInfo) =>
        [.. Unite(activityInfo.starttime.Zip(activityInfo.endtime)).Select(static time => Today(time.First, time.Second))];

    private static OpenHours Today(string start, string end)
    {
        var today = TimeManager.Instance.PreciseServerTime.Date;
        return new OpenHours(today + ToTime(start), today + ToTime(end));
    }

    private int FindRunning(HuoDongZhongXin activityInfo, List<(string Start, string End)> hours)
    {
        var now = TimeManager.Instance.PreciseServerTime;
        return CheckActivityIsOpen(GetServerActivityID(activityInfo.activityid)) ? hours.FindLastIndex(hour => Today(hour.Start, hour.End).IsRunning(now)) : -1;
    }

    private static TimeSpan ToTime(string hour) => hour.Split(':') is [var hours, var minutes, ..]
        ? new TimeSpan(int.Parse(hours, CultureInfo.InvariantCulture), int.Parse(minutes, CultureInfo.InvariantCulture), 0)
        : default;

    /// <summary>The first and the last.</summary>
    private static string GetDays(List<int> days) => days switch
    {
        { Count: >= 7 } => Words.Of(EveryDay),
        [var first, .., var last] => GetDay(first) + Words.Of(UntilText) + GetDay(last),
        [var only] => GetDay(only),
        _ => "",
    };

    private static string GetDay(int day) => Words.Of(BeforeMonday + day);
}

/// <summary>From one moment to another.</summary>
public sealed record OpenHours(DateTime Start, DateTime End)
{
    /// <summary>For what the server calls open.</summary>
    public bool IsRunning(DateTime now) => Start <= now + TimeManager.Lag && now <= End;

    public bool IsOver(DateTime now) => End <= now + TimeManager.Lag;

    /// <summary>As tables write it: a day ends at 24:00.</summary>
    public override string ToString() => $"{Start:HH:mm}-{(End.Date > Start.Date ? "24:00" : $"{End:HH:mm}")}";
}
