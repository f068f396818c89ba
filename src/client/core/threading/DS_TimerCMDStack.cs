namespace Game;

/// <summary>Timed overrides of a default action: the newest rules until its end time, then the next one still live, then the default.</summary>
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
            if (next.endTime > DateTime.Now)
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
        WaitForEnd(timer);
    }

    /// <summary>Timers count game time, and an override may just have changed its speed.</summary>
    private void WaitForEnd(FuncWithEndTime timer)
    {
        var left = Math.Clamp((timer.endTime - DateTime.Now).TotalMilliseconds * FrameClock.TimeScale, 0, int.MaxValue);
        m_checkPointTimer = TimerHeap.AddTimer((uint)left, 0, CheckEnd, timer);
    }

    private void CheckEnd(FuncWithEndTime timer)
    {
        if (timer.endTime > DateTime.Now)
        {
            WaitForEnd(timer);
            return;
        }
        Pop();
    }
}

/// <param name="endTime">On the device's local clock.</param>
public readonly record struct FuncWithEndTime(DateTime endTime, Action doFunc);
