using System.Diagnostics;
using System.Globalization;

namespace Practice;

/// <summary>A clock and what is due on it. It runs by itself, or stands still between its steps.</summary>
/// <param name="start">its first moment, UTC</param>
public sealed class Timeline(DateTime start, bool isStepped)
{
    private const int SecondsOfDay = 86400;

    private readonly PriorityQueue<Action, (DateTime Due, long Order)> waiting = new();
    private readonly Stopwatch? watch = isStepped ? null : Stopwatch.StartNew();
    private DateTime start = start;
    private long order;

    public bool IsStepped => isStepped;

    /// <summary>UTC.</summary>
    public DateTime Now => start + (watch?.Elapsed ?? TimeSpan.Zero);

    /// <summary>Seconds since 1970, as the client counts them.</summary>
    public int Second => (int)(Now - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>What the players' calendar is ahead of UTC.</summary>
    public int ZoneSeconds => isStepped ? 0 : (int)TimeZoneInfo.Local.GetUtcOffset(Now).TotalSeconds;

    /// <summary>Days of the players' calendar since 1970.</summary>
    public int Day => DayOf(Second);

    public int DayOf(int second) => (second + ZoneSeconds) / SecondsOfDay;

    /// <summary>The second at which the players' clocks last showed one of these hours ("HH:mm").</summary>
    public int Last(IEnumerable<string> hours) => hours.Max(hour => Today(hour) is var at && at <= Second ? at : at - SecondsOfDay);

    /// <summary>The second at which they next will.</summary>
    public int Next(IEnumerable<string> hours) => hours.Min(hour => Today(hour) is var at && at > Second ? at : at + SecondsOfDay);

    public TimeSpan UntilMidnight => DateTime.UnixEpoch.AddDays(Day + 1).AddSeconds(-ZoneSeconds) - Now;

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

    private int Today(string hour) => (Day * SecondsOfDay) - ZoneSeconds + (int)TimeSpan.Parse(hour, CultureInfo.InvariantCulture).TotalSeconds;

    private void MoveTo(DateTime moment)
    {
        var ahead = moment - Now;
        if (ahead > TimeSpan.Zero)
        {
            start += ahead;
        }
    }
}
