namespace Game;

/// <summary>Keeps the player from asking twice. It opens by itself when no answer comes.</summary>
internal sealed class SelfReleasingLock(Func<uint> time)
{
    private uint timer;

    /// <param name="time">milliseconds</param>
    public SelfReleasingLock(uint time) : this(() => time)
    {
    }

    public bool IsSet
    {
        get;
        set
        {
            field = value;
            TimerHeap.DelTimer(timer);
            timer = value ? TimerHeap.AddTimer(time(), 0, () => IsSet = false) : 0;
        }
    }
}
