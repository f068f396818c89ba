using System.Collections;

namespace Engine;

/// <summary>Something a routine can yield to wait for.</summary>
public abstract class Wait
{
    public abstract bool IsOver { get; }
}

/// <summary>Waits seconds of game time. One instance can be yielded again and again.</summary>
public sealed class WaitSeconds(float seconds)
{
    public float Seconds { get; } = seconds;
}

/// <summary>Waits seconds of real time, whatever the time scale.</summary>
public sealed class WaitRealSeconds(float seconds)
{
    public float Seconds { get; } = seconds;
}

/// <summary>Resumes after this frame's picture is drawn.</summary>
public sealed class WaitEndOfFrame;

public sealed class WaitUntil(Func<bool> condition) : Wait
{
    public override bool IsOver => condition();
}

/// <summary>A function running in steps on the main thread: what it yields says when it goes on (null: next frame).</summary>
public sealed class Routine : Wait
{
    internal readonly Behaviour Host;
    internal readonly IEnumerator Steps;
    internal double ResumeAt;
    internal bool IsRealTime;
    internal bool AfterDraw;
    internal int NotBefore;
    private Wait? waitingFor;

    internal Routine(Behaviour host, IEnumerator steps)
    {
        Host = host;
        Steps = steps;
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>True only after the last step; a stopped or failed routine never ends, nor does what waits for it.</summary>
    public override bool IsOver => IsCompleted;

    internal bool IsCompleted { get; private set; }

    public void Stop()
    {
        if (!IsRunning)
        {
            return;
        }
        Finish();
        (waitingFor as Routine)?.StopIfNested(this);
    }

    internal Routine? Parent { get; set; }

    internal bool IsDue(bool afterDraw)
    {
        if (!IsRunning || AfterDraw != afterDraw || FrameClock.FrameCount < NotBefore)
        {
            return false;
        }
        if (waitingFor is not null)
        {
            return waitingFor.IsOver;
        }
        return (IsRealTime ? FrameClock.PreciseUnscaledTime : FrameClock.PreciseTime) >= ResumeAt;
    }

    internal void Step()
    {
        waitingFor = null;
        ResumeAt = 0;
        AfterDraw = false;
        NotBefore = FrameClock.FrameCount + 1;
        try
        {
            if (!Steps.MoveNext())
            {
                IsCompleted = true;
                Finish();
                return;
            }
        }
        catch (Exception e)
        {
            Log.Exception(e, Host);
            Finish();
            return;
        }
        if (IsRunning)
        {
            WaitFor(Steps.Current);
        }
    }

    private void WaitFor(object? yielded)
    {
        switch (yielded)
        {
            case null:
                break;
            case WaitSeconds wait:
                IsRealTime = false;
                ResumeAt = FrameClock.PreciseTime + wait.Seconds;
                break;
            case WaitRealSeconds wait:
                IsRealTime = true;
                ResumeAt = FrameClock.PreciseUnscaledTime + wait.Seconds;
                break;
            case WaitEndOfFrame:
                AfterDraw = true;
                NotBefore = FrameClock.FrameCount;
                break;
            case Wait wait:
                waitingFor = wait;
                break;
            case IEnumerator nested:
                var child = World.Current.Routines.Start(Host, nested);
                child.Parent = this;
                waitingFor = child;
                break;
        }
    }

    private void Finish()
    {
        IsRunning = false;
        Host.Routines?.Remove(this);
    }

    private void StopIfNested(Routine parent)
    {
        if (Parent == parent)
        {
            Stop();
        }
    }
}

/// <summary>All running routines, stepped once a frame in the order of their start.</summary>
internal sealed class RoutineRunner
{
    private readonly List<Routine> routines = [];

    public Routine Start(Behaviour host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        (host.Routines ??= []).Add(routine);
        routine.Step();
        if (routine.IsRunning)
        {
            routines.Add(routine);
        }
        return routine;
    }

    public void Step(bool afterDraw)
    {
        for (var i = 0; i < routines.Count; i++)
        {
            if (routines[i].IsDue(afterDraw))
            {
                routines[i].Step();
            }
        }
        if (afterDraw)
        {
            routines.RemoveAll(static r => !r.IsRunning);
        }
    }
}
