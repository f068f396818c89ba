namespace Game;

/// <summary>Counts seconds down to 0, or up to a target, on the server clock's seconds. Its owner disposes it.</summary>
public class TimeCountDown : IDisposable
{
    private readonly bool m_isMinus;
    private readonly int m_maxOfAdd;
    private readonly TimeFormat m_timeFormat;
    private readonly Action m_actionSecondPast;
    private readonly Action m_actionEnd;
    private int m_seconds;

    /// <param name="isMinus">True counts down from the seconds, false up to them.</param>
    public TimeCountDown(int seconds, TimeFormat format, Action actionSecondPast, Action actionEnd, bool isMinus)
    {
        m_isMinus = isMinus;
        m_maxOfAdd = seconds;
        m_timeFormat = format;
        m_actionSecondPast = actionSecondPast;
        m_actionEnd = actionEnd;
        Seconds = isMinus ? seconds : 0;
        EventDispatcher.AddListener(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);
        EventDispatcher.AddListener<int>(TimeManagerEvent.SecondsMissed, CatchUp);
    }

    public int Seconds
    {
        get => m_seconds;
        set => m_seconds = Math.Max(0, value);
    }

    public bool IsStop { get; private set; }

    public bool IsDispose { get; private set; }

    public string GetTime() => TimeConverter.GetTime(m_seconds, m_timeFormat);

    public int GetSeconds() => m_seconds;

    public void StopTimer() => IsStop = true;

    /// <summary>Goes on from another value; the direction and the target stay.</summary>
    public void ResetSeconds(int seconds)
    {
        Seconds = seconds;
        IsStop = false;
    }

    public virtual void Dispose()
    {
        if (IsDispose)
        {
            return;
        }
        IsDispose = true;
        EventDispatcher.RemoveListener(TimeManagerEvent.UnscaleSecondPast, OnSecondPast);
        EventDispatcher.RemoveListener<int>(TimeManagerEvent.SecondsMissed, CatchUp);
    }

    /// <summary>What ends by it ends with the next second.</summary>
    private void CatchUp(int missed)
    {
        if (!IsStop)
        {
            Seconds += m_isMinus ? -missed : missed;
        }
    }

    private void OnSecondPast()
    {
        // Disposed earlier in this very broadcast, it is still called.
        if (IsStop || IsDispose)
        {
            return;
        }
        Seconds += m_isMinus ? -1 : 1;
        if (m_isMinus ? Seconds > 0 : Seconds < m_maxOfAdd)
        {
            m_actionSecondPast?.Invoke();
            return;
        }
        IsStop = true;
        m_actionEnd?.Invoke();
    }
}
