/*
 * Holds what TimerHeap queues: a due time, an interval and a callback with its arguments. The heap
 * knows only the base type, orders timers by UnNextTick and calls DoAction outside its lock, while
 * the subclasses keep up to three arguments typed. A repeating timer is the same object queued
 * again with UnNextTick raised by NInterval, so its runs share one set of arguments.
 */
namespace Game;

/// <summary>A pending timer with its callback and the arguments it was given.</summary>
public abstract class AbsTimerData
{
    /// <summary>
    /// Key of the timer in its queue. Game and real timers draw it from one counter, so DelTimer
    /// can try both queues with it.
    /// </summary>
    public uint NTimerId { get; set; }

    /// <summary>Milliseconds between runs; below 1 the timer runs once.</summary>
    public int NInterval { get; set; }

    /// <summary>When it is due, in milliseconds of game time.</summary>
    public ulong UnNextTick { get; set; }

    /// <summary>
    /// Each setter casts to its own delegate type; another type throws InvalidCastException at
    /// assignment, not when the timer fires.
    /// </summary>
    public abstract Delegate Action { get; set; }

    public abstract void DoAction();
}

public class TimerData : AbsTimerData
{
    private Action m_action;

    public override Delegate Action
    {
        get => m_action;
        set => m_action = (Action)value;
    }

    public override void DoAction() => m_action();
}

public class TimerData<T> : AbsTimerData
{
    private Action<T> m_action;

    public T Arg1 { get; set; }

    public override Delegate Action
    {
        get => m_action;
        set => m_action = (Action<T>)value;
    }

    public override void DoAction() => m_action(Arg1);
}

public class TimerData<T, U> : AbsTimerData
{
    private Action<T, U> m_action;

    public T Arg1 { get; set; }
    public U Arg2 { get; set; }

    public override Delegate Action
    {
        get => m_action;
        set => m_action = (Action<T, U>)value;
    }

    public override void DoAction() => m_action(Arg1, Arg2);
}

public class TimerData<T, U, V> : AbsTimerData
{
    private Action<T, U, V> m_action;

    public T Arg1 { get; set; }
    public U Arg2 { get; set; }
    public V Arg3 { get; set; }

    public override Delegate Action
    {
        get => m_action;
        set => m_action = (Action<T, U, V>)value;
    }

    public override void DoAction() => m_action(Arg1, Arg2, Arg3);
}
