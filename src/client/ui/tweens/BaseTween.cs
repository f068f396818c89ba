namespace Game;

/// <summary>Moves one property of its object to a target in a straight line, in game time.</summary>
public abstract class BaseTween : Behaviour
{
    protected float durationTime;
    protected float delayTime;
    protected float timePass;

    /// <summary>Stays after the end: a later start without a callback runs it again.</summary>
    protected Action? finishCallBack;

    public bool IsAnimating { get; set; }

    protected override void Update()
    {
        if (!IsAnimating)
        {
            return;
        }
        timePass += FrameClock.DeltaTime;
        if (timePass < delayTime)
        {
            return;
        }
        if (durationTime > 0 && timePass - delayTime <= durationTime)
        {
            Step(FrameClock.DeltaTime);
            return;
        }
        Arrive();
        IsAnimating = false;
        Finish();
    }

    protected void Restart(bool animOn = true)
    {
        timePass = 0;
        IsAnimating = animOn;
    }

    protected void Begin(float duration, float delay = 0)
    {
        durationTime = duration;
        delayTime = delay;
        Restart();
    }

    protected virtual void Finish() => finishCallBack?.Invoke();

    protected abstract void Step(float seconds);

    protected abstract void Arrive();
}
