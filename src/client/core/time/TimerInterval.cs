namespace Game;

/// <summary>Two repeating intervals that a component asks for once a frame.</summary>
public class TimerInterval : Behaviour
{
    private float m_fCurrentTime1;
    private float m_fCurrentTime2;

    /// <summary>Seconds of game time.</summary>
    [field: Saved] public float Circle1 { get; set; } = 5;

    public float Circle2 { get; set; } = 5;

    public bool IsTime1Over() => IsOver(ref m_fCurrentTime1, Circle1);

    public bool IsTime2Over() => IsOver(ref m_fCurrentTime2, Circle2);

    /// <summary>From now on it is always over, until it gets a new length.</summary>
    public void ResetTime1() => Circle1 = m_fCurrentTime1 = 0;

    public void ResetTime2() => Circle2 = m_fCurrentTime2 = 0;

    private static bool IsOver(ref float passed, float circle)
    {
        passed += FrameClock.DeltaTime;
        if (passed < circle)
        {
            return false;
        }
        passed = 0;
        return true;
    }
}
