using System.Diagnostics;

namespace Practice;

/// <summary>The server's clock and what is due on it. A stepped clock stands still between its steps.</summary>
public sealed class Timeline
{
    private readonly PriorityQueue<Action, (DateTime Due, long Order)> waiting = new();
    private readonly DateTime start;
    private readonly Stopwatch? watch;
    private DateTime now;
    private long order;

    /// <param name="steppedFrom">the first moment of a stepped clock; none for one that runs by itself</param>
    public Timeline(DateTime? steppedFrom)
    {
        now = start = steppedFrom ?? DateTime.UtcNow;
        watch = steppedFrom == null ? Stopwatch.StartNew() : null;
    }

    /// <summary>UTC.</summary>
    public DateTime Now => watch == null ? now : start + watch.Elapsed;

    /// <summary>Seconds since 1970, as the client counts them.</summary>
    public int Second => (int)(Now - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>What the players' calendar is ahead of UTC.</summary>
    public int ZoneSeconds => watch == null ? 0 : (int)TimeZoneInfo.Local.GetUtcOffset(Now).TotalSeconds;

    /// <summary>Days of the players' calendar since 1970.</summary>
    public int Day => (Second + ZoneSeconds) / 86400;

    public TimeSpan? UntilNext =>
        waiting.TryPeek(out _, out var next) ? TimeSpan.FromTicks(Math.Max(0, (next.Due - Now).Ticks)) : null;

    public void After(TimeSpan delay, Action action) => waiting.Enqueue(action, (Now + delay, order++));

    /// <summary>Runs what is due by now and, on a stepped clock, within the given seconds from now.</summary>
    public void Pass(double seconds = 0)
    {
        var end = Now + TimeSpan.FromSeconds(seconds);
        while (waiting.TryPeek(out _, out var next) && next.Due <= end)
        {
            if (next.Due > now)
            {
                now = next.Due;
            }

            waiting.Dequeue()();
        }
        now = end;
    }
}
