namespace Game;

/// <summary>Slow motion for the moments of a fight. The newest rules, and an older one that still lasts takes over again.</summary>
public class GlobalRatioMgr
{
    private readonly DS_TimerCMDStack timerStack = new(() => SetSpeed(AppConst.GlobalTimeScale));

    public static GlobalRatioMgr Instance { get; } = new();

    /// <param name="ratio">1 is the normal speed</param>
    /// <param name="millisecondSeconds">of the player's time, not of the game's</param>
    public void SetGlobalTimeRatio(float ratio, int millisecondSeconds) =>
        timerStack.Push(new FuncWithEndTime(SteadyClock.Now.AddMilliseconds(millisecondSeconds), () => SetSpeed(ratio)));

    /// <summary>A paused game stays paused; it goes on at its usual speed.</summary>
    private static void SetSpeed(float speed)
    {
        if (!TimerHeap.IsPaused)
        {
            FrameClock.TimeScale = speed;
        }
    }
}
