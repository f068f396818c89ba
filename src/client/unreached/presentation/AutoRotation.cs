/*
 * Turns the element by a repeating timer that runs between OnEnable and OnDisable while IsRotate
 * is set. SetRotation changes the settings and restarts the timer at once.
 */
namespace Game;

/// <summary>Turns an element steadily.</summary>
public class AutoRotation : Behaviour
{
    /// <summary>Milliseconds.</summary>
    private const int Tick = 40;

    public bool IsRotate;

    /// <summary>Degrees a tick, to the right.</summary>
    public float fAngleRotate;

    private uint fxUid;

    public void SetRotation(bool rotate, float angleRotate)
    {
        (IsRotate, fAngleRotate) = (rotate, angleRotate);
        DoRotation(rotate);
    }

    protected override void OnEnable() => DoRotation(IsRotate);

    protected override void OnDisable() => DoRotation(false);

    private void DoRotation(bool rotate)
    {
        // Removes the earlier timer first, as two running together would double the speed.
        TimerHeap.DelTimer(fxUid);
        if (rotate)
        {
            // Reads the angle at each tick, so a change works without a restart. At 25 ticks a
            // second, an angle of 2 gives 50 degrees a second.
            fxUid = TimerHeap.AddTimer(0, Tick, () => Transform.LocalRotation *= Rotations.FromEuler(0, 0, -fAngleRotate));
        }
    }
}
