using System.Diagnostics;

namespace Game;

public delegate void TimeoutCaller(object userdata);

/// <summary>
/// Tells on a background thread when no <see cref="Reset"/> came for a number of seconds. It looks once a second.
/// A stopped watch stays silent.
/// </summary>
public class TimeoutTimer
{
    private readonly object _userdata;
    private long _startTime;
    private volatile int _timeout = 10;
    private volatile int lastStart;

    public event TimeoutCaller TimeOver;

    public TimeoutTimer(object userdata)
    {
        _userdata = userdata;
        TimeOver += OnTimeOver;
    }

    /// <summary>In seconds; a value below 1 is ignored.</summary>
    public int Timeout
    {
        get => _timeout;
        set => _timeout = value < 1 ? _timeout : value;
    }

    public bool HasStarted { get; private set; }

    public void Start()
    {
        Reset();
        HasStarted = true;
        var start = Interlocked.Increment(ref lastStart);
        new Thread(() => Wait(start)) { IsBackground = true, Name = nameof(TimeoutTimer) }.Start();
    }

    public void Stop()
    {
        Interlocked.Increment(ref lastStart);
        HasStarted = false;
    }

    public void Reset() => Volatile.Write(ref _startTime, Stopwatch.GetTimestamp());

    protected virtual void OnTimeOver(object userdata) => HasStarted = false;

    private void Wait(int start)
    {
        while (start == lastStart && Stopwatch.GetElapsedTime(Volatile.Read(ref _startTime)).TotalSeconds < _timeout)
        {
            Thread.Sleep(1000);
        }
        if (start != lastStart)
        {
            return;
        }
        try
        {
            TimeOver?.Invoke(_userdata);
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }
}
