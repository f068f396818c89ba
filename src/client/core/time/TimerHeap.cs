namespace Game;

/// <summary>
/// Delayed and repeating work, in milliseconds of scaled game time, or of real time for what a slow or paused game must
/// not hold up. Timers may be added and deleted on any thread; they fire on the main thread, outside the lock.
/// </summary>
public static class TimerHeap
{
    private static uint m_nNextTimerId;
    private static uint m_unTick;
    private static readonly KeyedPriorityQueue<uint, AbsTimerData, ulong> m_queue = new();
    private static readonly KeyedPriorityQueue<uint, AbsTimerData, ulong> realQueue = new();
    private static double realTime;
    private static readonly Lock m_queueLock = new();

    /// <summary>Real timers go on.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>Runs the handler after <paramref name="start"/> and then every <paramref name="interval"/>; an interval below 1 means once.</summary>
    public static uint AddTimer(uint start, int interval, Action handler) =>
        AddTimer(new TimerData { Action = handler }, start, interval);

    public static uint AddTimer<T>(uint start, int interval, Action<T> handler, T arg1) =>
        AddTimer(new TimerData<T> { Action = handler, Arg1 = arg1 }, start, interval);

    public static uint AddTimer<T, U>(uint start, int interval, Action<T, U> handler, T arg1, U arg2) =>
        AddTimer(new TimerData<T, U> { Action = handler, Arg1 = arg1, Arg2 = arg2 }, start, interval);

    public static uint AddTimer<T, U, V>(uint start, int interval, Action<T, U, V> handler, T arg1, U arg2, V arg3) =>
        AddTimer(new TimerData<T, U, V> { Action = handler, Arg1 = arg1, Arg2 = arg2, Arg3 = arg3 }, start, interval);

    /// <summary>Runs the handler once, after so much real time.</summary>
    public static uint AddRealTimer(uint start, Action handler)
    {
        lock (m_queueLock)
        {
            var timer = new TimerData { Action = handler, NTimerId = ++m_nNextTimerId, UnNextTick = (ulong)realTime + start + 1 };
            realQueue.Enqueue(timer.NTimerId, timer, timer.UnNextTick);
            return timer.NTimerId;
        }
    }

    public static uint AddTimer(AbsTimerData p)
    {
        lock (m_queueLock)
        {
            m_queue.Enqueue(p.NTimerId, p, p.UnNextTick);
        }
        return p.NTimerId;
    }

    /// <summary>Gives a timer its interval, the next id and its due time.</summary>
    public static T GetTimerData<T>(T p, uint start, int interval) where T : AbsTimerData
    {
        lock (m_queueLock)
        {
            p.NInterval = interval;
            p.NTimerId = ++m_nNextTimerId;
            // One more, so that it never comes due in the tick that is running.
            p.UnNextTick = m_unTick + start + 1;
        }
        return p;
    }

    public static void DelTimer(uint timerId)
    {
        lock (m_queueLock)
        {
            m_queue.Remove(timerId);
            realQueue.Remove(timerId);
        }
    }

    /// <summary>Runs the timer once now, and then no more.</summary>
    public static void ExecuteImmediately(uint timerId)
    {
        AbsTimerData? timer;
        lock (m_queueLock)
        {
            timer = m_queue.Get(timerId) ?? realQueue.Get(timerId);
        }
        if (timer is null)
        {
            return;
        }

        timer.DoAction();
        DelTimer(timerId);
    }

    public static void Pause(bool isPause) => IsPaused = isPause;

    /// <summary>Fires what is due, in due order; a repeating timer that is late runs once for every interval missed.</summary>
    public static void Tick()
    {
        if (IsPaused)
        {
            return;
        }

        m_unTick = (uint)(FrameClock.PreciseTime * 1000);
        while (TakeDueTimer(m_queue, m_unTick) is { } timer)
        {
            timer.DoAction();
        }
    }

    /// <summary>The same for the real timers, every frame, with its seconds.</summary>
    public static void TickReal(float seconds)
    {
        lock (m_queueLock)
        {
            realTime += seconds * 1000.0;
        }
        while (TakeDueTimer(realQueue, (ulong)realTime) is { } timer)
        {
            timer.DoAction();
        }
    }

    /// <summary>Drops every timer. Whoever still holds the id of one can't delete a new one by it.</summary>
    public static void Clear()
    {
        lock (m_queueLock)
        {
            m_unTick = 0;
            m_queue.Clear();
            realQueue.Clear();
        }
    }

    /// <summary>Drops every timer; ids start again at 1.</summary>
    public static void Reset()
    {
        lock (m_queueLock)
        {
            Clear();
            m_nNextTimerId = 0;
        }
    }

    private static uint AddTimer(AbsTimerData timer, uint start, int interval)
    {
        lock (m_queueLock)
        {
            return AddTimer(GetTimerData(timer, start, interval));
        }
    }

    private static AbsTimerData? TakeDueTimer(KeyedPriorityQueue<uint, AbsTimerData, ulong> queue, ulong now)
    {
        lock (m_queueLock)
        {
            var timer = queue.Peek();
            if (timer is null || timer.UnNextTick > now)
            {
                return null;
            }

            queue.Dequeue();
            if (timer.NInterval >= 1)
            {
                timer.UnNextTick += (ulong)timer.NInterval;
                queue.Enqueue(timer.NTimerId, timer, timer.UnNextTick);
            }
            return timer;
        }
    }
}
