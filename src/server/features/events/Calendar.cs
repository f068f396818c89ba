using System.Globalization;

namespace Practice;

/// <summary>
/// Days and hours of the players' clocks. What opens and closes asks `IsOn` and has `Watch` push each change at its second:
/// clients never work out by themselves whether something is open.
/// </summary>
public sealed partial class Calendar(PracticeServer server) : IFeature
{
    private const int Week = 7;

    public DateTime Now => server.Time.Clock;

    /// <summary>Of the server: 1 on the day when it opened.</summary>
    public int Day => server.Time.Day - FirstDay + 1;

    private int FirstDay => server.Time.DayOf(server.World.Opened);

    /// <summary>Of a role: 1 on the day when it came into the world.</summary>
    public int DayOf(Role role) => server.Time.Day - server.Time.DayOf(role.Created) + 1;

    /// <summary>From one hour to another: "20:00", "20:30"; "24:00" is midnight.</summary>
    /// <param name="weekdays">1 is Monday, 7 Sunday; none for every day</param>
    public OpenTimes Hours(string begin, string end, params IReadOnlyCollection<int> weekdays) => new(moment =>
        Enumerable.Range(0, Week + 1)
            .Select(days => moment.Date.AddDays(days))
            .Where(day => IsOneOf(weekdays, day))
            .Select(day => (day + ReadHour(begin), End: day + ReadHour(end)))
            .Where(time => time.End > moment));

    /// <summary>Days of the server, both included.</summary>
    public OpenTimes Days(int first, int last) => new(moment =>
    {
        var opened = DateTime.UnixEpoch.AddDays(FirstDay - 1);
        return Once(opened.AddDays(first), opened.AddDays(last + 1), moment);
    });

    /// <summary>From one moment to another: "2026-12-24", "2027-01-02 20:00".</summary>
    public OpenTimes Dates(string begin, string end) => new(moment =>
        Once(DateTime.Parse(begin, CultureInfo.InvariantCulture), DateTime.Parse(end, CultureInfo.InvariantCulture), moment));

    public bool IsOn(OpenTimes times) => times.Contains(Now);

    /// <summary>Seconds until it ends, or begins; 0 when it never will again.</summary>
    public int Left(OpenTimes times) => times.NextChange(Now) is { } change ? (int)Math.Ceiling(server.Time.Until(change).TotalSeconds) : 0;

    /// <summary>Where it begins and ends, in seconds since 1970, for what is on for whole days: those that follow each other count as one time. Zeros when it is off.</summary>
    public (int Begin, int End) Stretch(OpenTimes times)
    {
        if (!IsOn(times))
        {
            return (0, 0);
        }
        int before = Enumerable.Range(1, Week).TakeWhile(days => times.Contains(Now.Date.AddDays(-days))).Count();
        int after = Enumerable.Range(1, Week).TakeWhile(days => times.Contains(Now.Date.AddDays(days))).Count();
        return (server.Time.SecondOf(Now.Date.AddDays(-before)), server.Time.SecondOf(Now.Date.AddDays(after + 1)));
    }

    /// <summary>Tells of each beginning and end from now on.</summary>
    public void Watch(OpenTimes times, Action<bool> changed)
    {
        if (times.NextChange(Now) is { } change)
        {
            server.Time.After(server.Time.Until(change), () =>
            {
                Watch(times, changed);
                changed(IsOn(times));
            });
        }
    }

    /// <summary>Runs at this hour, every day or on some: "20:00".</summary>
    public void At(string hour, Action then, params IReadOnlyCollection<int> weekdays)
    {
        var next = Enumerable.Range(0, Week + 1)
            .Select(days => Now.Date.AddDays(days) + ReadHour(hour))
            .First(moment => moment > Now && IsOneOf(weekdays, moment));
        server.Time.After(server.Time.Until(next), () =>
        {
            At(hour, then, weekdays);
            then();
        });
    }

    private static IEnumerable<(DateTime, DateTime)> Once(DateTime begin, DateTime end, DateTime moment) => end > moment ? [(begin, end)] : [];

    private static bool IsOneOf(IReadOnlyCollection<int> weekdays, DateTime day) => weekdays.Count == 0 || weekdays.Contains(WeekdayOf(day));

    private static int WeekdayOf(DateTime day) => day.DayOfWeek == DayOfWeek.Sunday ? Week : (int)day.DayOfWeek;

    private static TimeSpan ReadHour(string hour) => hour == "24:00" ? TimeSpan.FromDays(1) : TimeSpan.Parse(hour, CultureInfo.InvariantCulture);
}
