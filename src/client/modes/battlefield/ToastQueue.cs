namespace Game;

/// <summary>Short news of a fight, one after another, so that each can be read. Outside of fights nobody wants them.</summary>
public sealed class ToastQueue(Action<string> show)
{
    /// <summary>Milliseconds from one to the next.</summary>
    private const uint Gap = 3000;

    private readonly Queue<string> waiting = [];
    private bool isRunning;
    private uint timer;

    public void Add(string text)
    {
        if (EntityWorld.Instance.EntSelf is not { IsInBattle: true })
        {
            return;
        }
        waiting.Enqueue(text);
        if (!isRunning)
        {
            isRunning = true;
            ShowNext(0);
        }
    }

    public void Clear()
    {
        waiting.Clear();
        TimerHeap.DelTimer(timer);
        isRunning = false;
    }

    private void ShowNext(uint delay)
    {
        if (waiting.Count == 0)
        {
            Clear();
            return;
        }
        timer = TimerHeap.AddTimer(delay, 0, () =>
        {
            var text = waiting.Dequeue();
            ShowNext(Gap); // first: the others come also if this one can't be shown
            if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
            {
                show(text);
            }
        });
    }
}
