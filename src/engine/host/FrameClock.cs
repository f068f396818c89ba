using System.Diagnostics;

namespace Engine;

/// <summary>The clocks of a frame, in seconds. Game time runs with the time scale, unscaled time doesn't.</summary>
public static class FrameClock
{
    /// <summary>A frame never counts for more game time than this, however long it took.</summary>
    public const float LongestFrame = 0.333f;

    private static readonly long ProcessStart = Stopwatch.GetTimestamp();

    private static float timeScale = 1;

    public static float Time => (float)PreciseTime;

    public static float UnscaledTime => (float)PreciseUnscaledTime;

    /// <summary>Inside a fixed step this is the step's length.</summary>
    public static float DeltaTime { get; private set; }

    public static float UnscaledDeltaTime { get; private set; }

    /// <summary>
    /// Real seconds for those who wait for an answer: a long frame counts for no more than it does in game time, or it would
    /// use up their patience.
    /// </summary>
    public static float PatientDeltaTime => Math.Min(UnscaledDeltaTime, LongestFrame);

    public static float FixedDeltaTime { get; set; } = 0.02f;

    public static int FrameCount { get; private set; }

    public static float TimeScale
    {
        get => timeScale;
        set => timeScale = Math.Max(0, value);
    }

    public static double PreciseTime { get; private set; }

    public static double PreciseUnscaledTime { get; private set; }

    /// <summary>Of the machine, not of the frame: it goes on while a frame runs, also under a test's clock.</summary>
    public static float RealtimeSinceStartup => (float)Stopwatch.GetElapsedTime(ProcessStart).TotalSeconds;

    private static double fixedTime;
    private static float frameDelta;

    internal static void BeginFrame(float seconds)
    {
        FrameCount++;
        UnscaledDeltaTime = seconds;
        PreciseUnscaledTime += seconds;
        frameDelta = Math.Min(seconds, LongestFrame) * timeScale;
        PreciseTime += frameDelta;
        DeltaTime = frameDelta;
    }

    /// <summary>True while game time is ahead of the fixed steps by at least one.</summary>
    internal static bool NextFixedStep()
    {
        if (fixedTime + FixedDeltaTime > PreciseTime)
        {
            DeltaTime = frameDelta;
            return false;
        }
        fixedTime += FixedDeltaTime;
        DeltaTime = FixedDeltaTime;
        return true;
    }

    internal static void Reset()
    {
        (PreciseTime, PreciseUnscaledTime, fixedTime) = (0, 0, 0);
        (DeltaTime, UnscaledDeltaTime, FrameCount) = (0, 0, 0);
        (timeScale, FixedDeltaTime) = (1, 0.02f);
    }
}
