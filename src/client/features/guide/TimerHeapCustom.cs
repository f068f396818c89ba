namespace Game;

/// <summary>Delays on the clock of a fight, which stands still with it. The end of the scene ends them all.</summary>
public sealed class TimerHeapCustom
{
    private const int Tick = 1000; // milliseconds

    private readonly List<TimerData> m_list = [];

    public TimerHeapCustom()
    {
        EventDispatcher.AddListener<int>(GuideManager.EventNames.InstanceOfTime, OnInstanceOfTime);
        EventDispatcher.AddListener<int, int>(SceneManagerEvent.UnloadScene, (_, _) => m_list.Clear());
    }

    /// <param name="start">milliseconds</param>
    public void AddTimer(int start, Action handler) => m_list.Add(new TimerData { start = start, hander = handler });

    private void OnInstanceOfTime(int CurrentEscapeTime)
    {
        for (var i = 0; i < m_list.Count; i++)
        {
            var timer = m_list[i];
            timer.start -= Tick;
            if (timer.start < 1 && timer.hander is { } due)
            {
                timer.hander = null; // before it runs: it may end the scene
                due();
            }
        }
        m_list.RemoveAll(static timer => timer.hander == null);
    }

    private sealed class TimerData
    {
        public int start;
        public Action? hander;
    }
}
