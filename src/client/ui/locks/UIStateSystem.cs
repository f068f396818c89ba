/*
 * Answers whether input is refused now, by joining four locks: views in motion, a young tutorial
 * step, a moving finger and a timed pause. The first three are read afresh from UIMotionSystem and
 * GuideLocks at each question; only the pause is kept here, as a flag that a timer clears. The two
 * waiting locks keep nothing here either: they open "WaitingUI" and hand the lock to that view.
 */
namespace Game;

/// <summary>Whether the interface takes clicks now. Every control asks before it acts.</summary>
public static class UIStateSystem
{
    private static uint click_interval_lock_timerId;
    private static bool m_is_click_interval_lock;

    public static bool is_click_interval_lock
    {
        get => m_is_click_interval_lock;
        set => m_is_click_interval_lock = value;
    }

    /// <summary>Also tells that somebody is at the screen.</summary>
    public static bool IsEventSystemLock(bool lockOfInterval)
    {
        // Sent before the locks are read, so a refused press counts too.
        EventDispatcher.Broadcast(EventNames.ResetFPSSleep);
        return IsEventSystemLockOfMotionSystem() || IsEventSystemLockOfMintime() || IsEventSystemLockOfMoveFinger() || is_click_interval_lock;
    }

    public static bool IsEventSystemLockOfMotionSystem() => UIMotionSystem.IsLock;

    public static bool IsEventSystemLockOfMintime() => GuideLocks.IsStepYoung;

    public static bool IsEventSystemLockOfMoveFinger() => GuideLocks.IsFingerMoving;

    /// <summary>Milliseconds; 0 locks nothing, a new time replaces what is left of the old one.</summary>
    public static void LockOfClickInterval(uint lock_time)
    {
        if (lock_time == 0)
        {
            return;
        }
        is_click_interval_lock = true;
        // The old timer must go, or it would end the new pause early: 500 ms, renewed with 300 at
        // 400, would end at 500 instead of 700.
        TimerHeap.DelTimer(click_interval_lock_timerId);
        click_interval_lock_timerId = TimerHeap.AddTimer(lock_time, 0, () => is_click_interval_lock = false);
    }

    public static void LockOfWaitOpenUI(string uiNameOfWaiting) =>
        OpenWaitingView()?.LockOnOfWaitOpenUI(uiNameOfWaiting);

    public static void LockOfWaitNextGuide() => OpenWaitingView()?.LockOnOfWaitNextGuide();

    public static string PrintMessage() =>
        $"IsEventSystemLockOfMotionSystem = {IsEventSystemLockOfMotionSystem()}\nIsEventSystemLockOfMintime = {IsEventSystemLockOfMintime()}"
        + $"\nIsEventSystemLockOfMoveFinger = {IsEventSystemLockOfMoveFinger()}\nis_click_interval_lock = {is_click_interval_lock}";

    /// <summary>
    /// UIManagerControl treats "WaitingUI" as special and takes no waiting lock for it; otherwise
    /// opening it would call back here endlessly.
    /// </summary>
    private static WaitingUIView? OpenWaitingView() => UINodesManager.T2RootOfSpecial == null
        ? null
        : UIManagerControl.Instance.OpenUI("WaitingUI", UINodesManager.T2RootOfSpecial) as WaitingUIView;

    public static class EventNames
    {
        public const string ResetFPSSleep = "UIStateSystem.ResetFPSSleep";
    }
}
