namespace Game;

/// <summary>Plays a view's way in and out: the states "uiopen" and "uiclose" of the animator beside it.</summary>
public class UIMotion : Behaviour
{
    private const string MOTION_OPEN = "uiopen";
    private const string MOTION_CLOSE = "uiclose";

    /// <summary>A clip without an end event ends here, in milliseconds.</summary>
    private const uint LongestMotion = 10000;

    public bool MOTION_OPEN_ON = true;
    public bool MOTION_CLOSE_ON = true;

    private Animator m_animator;
    private Action actionCallback;
    private string transform_name = "";
    private uint TimerId;

    /// <summary>True when a motion started; the action runs at its end, otherwise it has run already.</summary>
    public bool MotionOpen(Action action) => Begin(MOTION_OPEN_ON, MOTION_OPEN, action);

    /// <summary>The same for the way out. A hidden view has none: its clip would stand still and keep the interface locked.</summary>
    public bool MotionClose(Action action) => Begin(MOTION_CLOSE_ON && IsActiveAndEnabled, MOTION_CLOSE, action);

    /// <summary>Called by the event at the end of the clips.</summary>
    public void OnMotionEnd()
    {
        UIMotionsCounter.Instance.End(transform_name);
        TimerHeap.DelTimer(TimerId);
        actionCallback?.Invoke();
    }

    public Animator? GetAnimator()
    {
        if (m_animator == null)
        {
            m_animator = GetComponent<Animator>()!;
        }
        return m_animator;
    }

    public void SafeSure()
    {
        TimerHeap.DelTimer(TimerId);
        TimerId = TimerHeap.AddTimer(LongestMotion, 0, OnMotionEnd);
    }

    protected override void Awake() => transform_name = Name;

    /// <summary>A view cut off in its motion must not leave the interface locked.</summary>
    protected override void OnDisable()
    {
        TimerHeap.DelTimer(TimerId);
        UIMotionsCounter.Instance.End(transform_name);
        if (GetAnimator() is { } animator && animator)
        {
            animator.Enabled = false;
        }
    }

    private bool Begin(bool isOn, string state, Action action)
    {
        actionCallback = action;
        if (!isOn || GetAnimator() is not { } animator || !animator.HasState(state))
        {
            action?.Invoke();
            return false;
        }
        UIMotionsCounter.Instance.Begin(transform_name);
        animator.Enabled = true;
        animator.Play(state, 0);
        SafeSure();
        return true;
    }
}
