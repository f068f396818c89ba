namespace Game;

/// <summary>
/// Gains in short rows: they rise into a column, one after another, stay for a moment and fade together. New ones replace
/// what is still there.
/// </summary>
public class GainColumn
{
    private const int TickTime = 300; // ms from row to row
    private const int RestTime = 1000;
    private const float Speed = 500; // a second

    private readonly string name;
    private readonly Vector3 place;
    private readonly float top;
    private readonly float step;
    private readonly Queue<(string Text, SpriteRenderer? Icon)> waiting = [];
    private readonly List<GainRow> shown = [];

    private Transform? root;
    private UIPool pool;
    private uint ticks;
    private uint rest;
    private int next;

    /// <param name="name">of the column; its rows are of the template GainRow</param>
    /// <param name="place">where rows begin, from the middle of the screen</param>
    /// <param name="top">how far the first row rises</param>
    /// <param name="step">how far the next one stays below</param>
    public GainColumn(string name, Vector3 place, float top, float step) => (this.name, this.place, this.top, this.step) = (name, place, top, step);

    /// <summary>Asked with every row, which waits while it says so.</summary>
    public Func<bool>? IsCovered { get; init; }

    public void Show(IEnumerable<(string Text, SpriteRenderer? Icon)> gains)
    {
        Clear();
        foreach (var gain in gains)
        {
            waiting.Enqueue(gain);
        }
        if (waiting.Count > 0)
        {
            ticks = TimerHeap.AddTimer(TickTime, TickTime, ShowNext);
        }
    }

    /// <summary>Not over a chapter's card or a congratulation: the next tick asks again.</summary>
    private void ShowNext()
    {
        if (UIQueueManager.Instance.Islocked || IsCovered?.Invoke() == true)
        {
            GiveWay();
            return;
        }
        TakeRoot();
        if (pool.Get() is { } made && made.GetComponent<GainRow>() is { } row)
        {
            var (text, icon) = waiting.Dequeue();
            var isLast = waiting.Count == 0;
            var height = top - step * next++;
            shown.Add(row);
            row.Show(text, icon);
            row.MoveTo(height, height / Speed, () => Rest(isLast));
        }
        if (waiting.Count == 0)
        {
            TimerHeap.DelTimer(ticks);
        }
    }

    /// <summary>What has risen already would stand still on what covers the town until the rest may follow.</summary>
    private void GiveWay()
    {
        foreach (var row in shown.Where(static row => row))
        {
            row.FadeOut(() => PutAway(row));
        }
        shown.Clear();
        next = 0;
    }

    private void Rest(bool isLast)
    {
        if (isLast)
        {
            rest = TimerHeap.AddTimer(RestTime, 0, () => shown.ForEach(row => row.FadeOut(() => pool.ReUse(row.SceneObject))));
        }
    }

    private void Clear()
    {
        TimerHeap.DelTimer(ticks);
        TimerHeap.DelTimer(rest);
        waiting.Clear();
        next = 0;
        foreach (var row in shown)
        {
            if (row)
            {
                PutAway(row);
            }
        }
        shown.Clear();
    }

    private void PutAway(GainRow row)
    {
        row.Reset();
        pool.ReUse(row.SceneObject);
    }

    /// <summary>Made anew when the interface is.</summary>
    private void TakeRoot()
    {
        if (root is { } old && old)
        {
            return;
        }
        root = new SceneObject(name, typeof(RectTransform)).Transform;
        ViewTools.ResetTransform(root.SceneObject, UINodesManager.TopUIRoot);
        root.SetAsFirstSibling(); // over windows, below what congratulates
        root.LocalPosition = place;
        pool = new UIPool(nameof(GainRow), root, false);
    }
}
