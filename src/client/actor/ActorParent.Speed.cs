namespace Game;

// How fast its animations play: by the speed of its entity, the moment of the animation, and hits.
public partial class ActorParent
{
    /// <summary>Such a speed can only be a mistake.</summary>
    private const float TooFast = 10;

    private readonly List<uint> freezeTimer = [];
    private readonly List<uint> thawTimer = [];
    private float logicDefaultActionSpeed = 1;
    private float logicRunActionSpeed = 1;
    private float realActionSpeed;
    private float frameActionSpeed = 1;
    private float frozenActionSpeed = 1;
    private float straightActionSpeed = 1;
    private float tempActionSpeed = 1;
    private uint straightTime;
    private uint straightTimerID;

    /// <summary>What the animator has: 1 is as it was made.</summary>
    public float RealActionSpeed
    {
        get => realActionSpeed;
        set
        {
            realActionSpeed = value;
            ChangeAnimationSpeed();
        }
    }

    /// <summary>Without what holds it up for a moment.</summary>
    public float PureActionSpeed { get; set; } = 1;

    /// <summary>Set in thousandths, as the attributes have it; so is the next.</summary>
    public float LogicDefaultActionSpeed
    {
        get => logicDefaultActionSpeed;
        set
        {
            logicDefaultActionSpeed = value * 0.001f;
            UpdateActionSpeed();
        }
    }

    public float LogicRunActionSpeed
    {
        get => logicRunActionSpeed;
        set
        {
            logicRunActionSpeed = value * 0.001f;
            UpdateActionSpeed();
        }
    }

    /// <summary>Set by moments of the animation.</summary>
    public float FrameActionSpeed
    {
        get => frameActionSpeed;
        set
        {
            if (frameActionSpeed != value)
            {
                frameActionSpeed = value;
                UpdateActionSpeed();
            }
        }
    }

    /// <summary>Below 1 while a hit holds the picture.</summary>
    public float FrozenActionSpeed
    {
        get => frozenActionSpeed;
        set
        {
            frozenActionSpeed = value;
            UpdateActionSpeed();
        }
    }

    /// <summary>Given with the action.</summary>
    public float TempActionSpeed
    {
        get => tempActionSpeed;
        set
        {
            tempActionSpeed = value;
            UpdateActionSpeed();
        }
    }

    /// <summary>It was hit and can't do anything for a moment.</summary>
    public bool IsStraight { get; private set; }

    private float LogicActionSpeed => IsRunning ? logicRunActionSpeed : logicDefaultActionSpeed;

    private float StateActionFactor => GetEntity() is { IsStatic: false } ? 1 : 0;

    public virtual void UpdateActionSpeed()
    {
        realActionSpeed = LogicActionSpeed * StateActionFactor * frameActionSpeed * frozenActionSpeed * straightActionSpeed * tempActionSpeed;
        ChangeAnimationSpeed();
        PureActionSpeed = logicDefaultActionSpeed * frameActionSpeed * tempActionSpeed;
    }

    public void ClearStraight()
    {
        TimerHeap.DelTimer(straightTimerID);
        straightTime = 0;
        EndStraight();
    }

    public override void OnActionStraight(ActionStraightCmd cmd)
    {
        if (straightTime == 0 || IsStraight || GetEntity() == null)
        {
            return;
        }
        IsStraight = true;
        straightActionSpeed = cmd.rate * (AvatarRow?.hitstraight ?? 0);
        UpdateActionSpeed();
        TimerHeap.DelTimer(straightTimerID);
        straightTimerID = TimerHeap.AddTimer(straightTime, 0, EndStraight);
    }

    public override void OnFrozeFrame(FrozeFrameCmd cmd) =>
        FreezeFrame(cmd.count, cmd.rate, cmd.time, cmd.timeRateList, cmd.interval, cmd.callback);

    public override void OnSingleTimer(SingleTimerCmd cmd) => animatorSpeedSystem.DoSingleFroze(cmd);

    /// <summary>Holds the animation once for each hit, the longest time first. A second call waits for nothing: it is dropped.</summary>
    /// <param name="defaultFreezeTime">milliseconds, as the interval; the rates are shares of it</param>
    /// <param name="freezeInterval">0 for a single hold</param>
    public void FreezeFrame(
        int count, float freezeRate, int defaultFreezeTime, List<float> freezeTimeRateList, int freezeInterval, Action? callback)
    {
        if (defaultFreezeTime == 0 || freezeTimer.Count > 0 || thawTimer.Count > 0)
        {
            return;
        }
        count = Math.Min(count, Math.Min((int)MathF.Ceiling(GlobalNumbers.Get("frame_times_i")), freezeTimeRateList.Count));
        var begin = 0;
        for (var i = freezeInterval == 0 ? Math.Min(count, 1) - 1 : count - 1; i >= 0; i--)
        {
            var time = (int)(freezeTimeRateList[i] * defaultFreezeTime);
            Freeze(begin, time, freezeRate, i == 0, callback);
            begin += freezeInterval + time;
        }
    }

    public void ClearFreezeFrame()
    {
        FrozenActionSpeed = 1;
        DeleteFreezeTimers();
    }

    private void Freeze(int begin, int time, float rate, bool isLast, Action? callback) =>
        freezeTimer.Add(TimerHeap.AddTimer((uint)begin, 0, () =>
        {
            FrozenActionSpeed = rate;
            thawTimer.Add(TimerHeap.AddTimer((uint)time, 0, () =>
            {
                FrozenActionSpeed = 1;
                if (isLast)
                {
                    freezeTimer.Clear();
                    thawTimer.Clear();
                    callback?.Invoke();
                }
            }));
        }));

    private void DeleteFreezeTimers()
    {
        freezeTimer.ForEach(TimerHeap.DelTimer);
        thawTimer.ForEach(TimerHeap.DelTimer);
        freezeTimer.Clear();
        thawTimer.Clear();
    }

    private void EndStraight()
    {
        IsStraight = false;
        straightActionSpeed = 1;
        UpdateActionSpeed();
    }

    private void ResetAnimationSpeeds()
    {
        (frameActionSpeed, tempActionSpeed) = (1, 1);
        ClearStraight();
    }

    private void ChangeAnimationSpeed()
    {
        if (!(realActionSpeed < TooFast))
        {
            Log.Error($"{GetEntity()?.ID} 变速值异常: {realActionSpeed}: "
                + $"{LogicActionSpeed} {StateActionFactor} {frameActionSpeed} {frozenActionSpeed} {straightActionSpeed}");
            return;
        }
        if (FixAnimator is { } animator && animator)
        {
            animator.Speed = realActionSpeed;
        }
        CommandCenter.ExecuteCommand(FixTransform, new ChangeSpeedActionFXCmd { actionID = GetCurrentActionHash(), rate = realActionSpeed });
    }
}
