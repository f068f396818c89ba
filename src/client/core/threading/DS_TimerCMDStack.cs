namespace Game;

/// <summary>
/// Timed overrides of a default action: the newest rules until its end time, then the next one still live, then the default.
/// The times are real ones, for an override may slow the game itself.
/// </summary>
public class DS_TimerCMDStack(Action defaultFunc)
{
    private readonly Action m_defaultFunc = defaultFunc;
    private readonly Stack<FuncWithEndTime> commands = new();
    private uint m_checkPointTimer;

    public void Push(FuncWithEndTime timer)
    {
        commands.Push(timer);
        execute(timer);
    }

    /// <summary>Ends the ruling override.</summary>
    public void Pop()
    {
        commands.TryPop(out _);
        while (commands.TryPop(out var next))
        {
            if (next.endTime > SteadyClock.Now)
            {
                Push(next);
                return;
            }
        }
        m_defaultFunc();
    }

    private void execute(FuncWithEndTime timer)
    {
        TimerHeap.DelTimer(m_checkPointTimer);
        timer.doFunc();
        var left = Math.Clamp((timer.endTime - SteadyClock.Now).TotalMilliseconds, 0, int.MaxValue);
        m_checkPointTimer = TimerHeap.AddRealTimer((uint)left, Pop);
    }
}

/// <param name="endTime">On the <see cref="SteadyClock"/>.</param>
public readonly record struct FuncWithEndTime(DateTime endTime, Action doFunc);
