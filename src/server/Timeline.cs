using System.Diagnostics;
using System.Globalization;

namespace Practice;

/// <summary>A clock and what is due on it. It runs by itself, or stands still between its steps.</summary>
/// <param name="start">its first moment, UTC</param>
/// <param name="zone">that of the players' clocks</param>
public sealed class Timeline(DateTime start, bool isStepped, TimeZoneInfo zone)
{
    private readonly PriorityQueue<Action, (DateTime Due, long Order)> waiting = new();
    private readonly Stopwatch? watch = isStepped ? null : Stopwatch.StartNew();
    private DateTime start = start;
    private long order;

    public bool IsStepped => isStepped;

    /// <summary>UTC.</summary>
    public DateTime Now => start + (watch?.Elapsed ?? TimeSpan.Zero);

    /// <summary>Seconds since 1970, as the client counts them.</summary>
    public int Second => (int)(Now - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The end of a wait, which its owner keeps. One that began while the clock was ahead begins now.</summary>
    /// <param name="longest">seconds</param>
    public int EndOf(int end, int longest) => Math.Min(end, Second + longest);

    /// <summary>What the players' clocks are ahead of UTC now. In summer it can be another hour: for any other moment ask `ClockAt` and `SecondOf`.</summary>
    public int ZoneSeconds => (int)zone.GetUtcOffset(Now).TotalSeconds;

    /// <summary>What the players' clocks show.</summary>
    public DateTime Clock => ClockAt(Now);

    /// <summary>Days of the players' calendar since 1970.</summary>
    public int Day => DayOf(Second);

    public int DayOf(int second) => (ClockAt(second) - DateTime.UnixEpoch).Days;

    /// <summary>The first second of such a day.</summary>
    public int BeginOf(int day) => SecondOf(DateTime.UnixEpoch.AddDays(day));

    public DateTime ClockAt(int second) => ClockAt(DateTime.UnixEpoch.AddSeconds(second));

    /// <summary>The second at which the players' clocks show it.</summary>
    public int SecondOf(DateTime clock) => (int)(MomentOf(clock) - DateTime.UnixEpoch).TotalSeconds;

    public TimeSpan Until(DateTime clock) => MomentOf(clock) - Now;

    public TimeSpan UntilMidnight => Until(Clock.Date.AddDays(1));

    /// <summary>The second at which the players' clocks last showed one of these hours ("HH:mm").</summary>
    public int Last(IEnumerable<string> hours) => hours.Max(hour => On(0, hour) is var at && at <= Second ? at : On(-1, hour));

    /// <summary>The second at which they next will.</summary>
    public int Next(IEnumerable<string> hours) => hours.Min(hour => On(0, hour) is var at && at > Second ? at : On(1, hour));

    internal TimeSpan? UntilNext =>
        waiting.TryPeek(out _, out var next) ? TimeSpan.FromTicks(Math.Max(0, (next.Due - Now).Ticks)) : null;

    public void After(TimeSpan delay, Action action) => waiting.Enqueue(action, (Now + delay, order++));

    /// <summary>Runs what is due by now, then lets so much time pass at once: each thing that falls due sees its own moment.</summary>
    internal void Pass(TimeSpan span = default)
    {
        var end = Now + span;
        while (waiting.TryPeek(out _, out var next) && next.Due <= end)
        {
            MoveTo(next.Due);
            waiting.Dequeue()();
        }
        MoveTo(end);
    }

    private int On(int daysFromToday, string hour) => SecondOf(Clock.Date.AddDays(daysFromToday) + TimeSpan.Parse(hour, CultureInfo.InvariantCulture));

    private DateTime ClockAt(DateTime moment) => moment + zone.GetUtcOffset(moment);

    /// <summary>The later one of an hour that comes twice; of one that is left out, an hour later.</summary>
    private DateTime MomentOf(DateTime clock) => DateTime.SpecifyKind(clock - zone.GetUtcOffset(DateTime.SpecifyKind(clock, DateTimeKind.Unspecified)), DateTimeKind.Utc);

    private void MoveTo(DateTime moment)
    {
        var ahead = moment - Now;
        if (ahead > TimeSpan.Zero)
        {
            start += ahead;
        }
    }
}
