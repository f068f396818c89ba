using System.Diagnostics;

namespace Game;

/// <summary>The device's local time for what lasts moments. Nobody sets it: neither a player, nor the night in which summer time ends.</summary>
public static class SteadyClock
{
    private static readonly DateTime Start = DateTime.Now;
    private static readonly long StartOfWatch = Stopwatch.GetTimestamp();

    public static DateTime Now => Start + Stopwatch.GetElapsedTime(StartOfWatch);
}
