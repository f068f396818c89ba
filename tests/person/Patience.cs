#nullable enable
global using Patience = Play.Patience;

namespace Play;

/// <summary>How long anybody waits for what takes its own time, as a server or another thread. While all is well it costs nothing, however busy the machine.</summary>
public static class Patience
{
    public static readonly TimeSpan Span = TimeSpan.FromMinutes(3);

    /// <returns>whether it has come to hold</returns>
    public static bool Until(Func<bool> holds) => SpinWait.SpinUntil(holds, Span);
}
