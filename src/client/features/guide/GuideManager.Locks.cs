namespace Game;

// How the guide and the rest of the game hold each other back.
public partial class GuideManager
{
    /// <summary>A guide runs: what would lead the player elsewhere by itself waits.</summary>
    public bool guide_lock
    {
        get;
        set
        {
            field = value;
            if (!value)
            {
                CheckQueue(true, false);
            }
        }
    }

    /// <summary>Somebody else has the screen: no guide may begin.</summary>
    public bool out_system_lock { get; set; }

    /// <summary>While a step is young.</summary>
    public bool mintime_lock
    {
        get => GuideLocks.IsStepYoung;
        set => GuideLocks.IsStepYoung = value;
    }

    /// <summary>While the pointing finger moves.</summary>
    public bool finger_move_lock
    {
        get => GuideLocks.IsFingerMoving;
        set
        {
            GuideLocks.IsFingerMoving = value;
            SlowDownIfNeeded();
        }
    }

    /// <summary>The current step forbids dragging lists.</summary>
    public bool uidrag_lock
    {
        get => GuideLocks.ForbidsDragging;
        set => GuideLocks.ForbidsDragging = value;
    }

    /// <summary>Task details open only by a click.</summary>
    public bool talk_desc_ui_lock
    {
        get => guide_lock && GuideLocks.HoldsTaskDetails;
        set => GuideLocks.HoldsTaskDetails = value;
    }

    /// <summary>A step has been tried and not yet begun.</summary>
    public bool step_attempt_lock { get; private set; }

    /// <summary>The fight stands still.</summary>
    public bool instance_time_lock
    {
        get;
        private set
        {
            if (field != value)
            {
                field = value;
                InstanceManager.IsPauseTimeEscape = value;
            }
        }
    }

    /// <summary>A step has the whole screen and waits for the player: nobody talks to him meanwhile.</summary>
    public bool IsNPCEnterLock => guide_lock && LockMode.IsLockScreen(CurrentStep);

    /// <summary>The player wants no guides any more, not even the one that runs.</summary>
    public void ReleaseAllLocks()
    {
        StopAlone();
        out_system_lock = false;
    }
}
