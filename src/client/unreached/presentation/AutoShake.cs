/*
 * Swings the element around its Z axis by a repeating timer. SelfRotate moves the angle, reverses
 * it at either end of the range and counts the turn through SetTotalTimes, which may run the
 * callback. Each start, by SetShake or OnEnable, begins upright with the count at zero.
 */
namespace Game;

/// <summary>Swings an element to and fro.</summary>
public class AutoShake : Behaviour
{
    private const int DEFAULT_LOOP_TIMES = -1;

    /// <summary>Milliseconds.</summary>
    private const int Tick = 20;

    public bool IsShake;

    /// <summary>Degrees at which it turns back.</summary>
    public Vector2 range = new(-30, 30);

    /// <summary>Degrees a tick.</summary>
    public float angle = 5;

    /// <summary>How often it turns back until the callback runs, and from then on at every turn; -1 for never.</summary>
    public int playTimes = DEFAULT_LOOP_TIMES;

    private Action? callback;
    private uint fxUid;
    private bool isAdd = true;
    private float totalOffset;
    private int totalTimes;

    public bool IsLoop() => playTimes == DEFAULT_LOOP_TIMES;

    public void SetShake(bool shake, Action? action)
    {
        // Stopping keeps the earlier callback; starting replaces it, even with null.
        callback = shake ? action : callback;
        IsShake = shake;
        DoShake(shake);
    }

    public void SetTotalTimes(int times)
    {
        totalTimes = times;
        if (!IsLoop() && times >= playTimes)
        {
            callback?.Invoke();
        }
    }

    protected override void OnEnable() => DoShake(IsShake);

    protected override void OnDisable() => TimerHeap.DelTimer(fxUid);

    private void DoShake(bool shake)
    {
        TimerHeap.DelTimer(fxUid);
        // Restarts from no rotation at all, so a rotation the element had before is lost.
        Transform.LocalRotation = Quaternion.Identity;
        (isAdd, totalOffset, totalTimes) = (true, 0, 0);
        if (shake)
        {
            fxUid = TimerHeap.AddTimer(0, Tick, SelfRotate);
        }
    }

    private void SelfRotate()
    {
        totalOffset += isAdd ? angle : -angle;
        Transform.LocalRotation = Rotations.FromEuler(0, 0, totalOffset);
        // With the defaults, six ticks lead from 0 to 30, and twelve more to -30. A step that
        // doesn't divide the range overshoots: with an angle of 7 it turns at 35.
        if (isAdd ? totalOffset >= range.Y : totalOffset <= range.X)
        {
            isAdd = !isAdd;
            // Comes last, so that a callback which calls SetShake finds its fresh state left
            // alone.
            SetTotalTimes(totalTimes + 1);
        }
    }
}
