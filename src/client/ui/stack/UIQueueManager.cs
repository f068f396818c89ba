namespace Game;

public enum PopPriority
{
    Normal = 0,
    JustPop = 100,
}

/// <summary>
/// Openings that wait for their moment, one at a time. The view that an action opens clears <see cref="Islocked"/>
/// when it closes. What comes by itself and may not be covered holds the queue for as long (<see cref="Hold"/>).
/// </summary>
public class UIQueueManager
{
    private static UIQueueManager instance;

    /// <summary>Highest priority first, equals in the order of their arrival.</summary>
    private readonly List<QueueUnit> m_actionlist = new();

    private readonly HashSet<IDisposable> holds = [];
    private bool isShowing;

    public static UIQueueManager Instance => instance ??= new UIQueueManager();

    /// <summary>Nothing can come. Clearing it ends the turn of the last action only: what others hold stays held.</summary>
    public bool Islocked { get => isShowing || holds.Count > 0; set => isShowing = value; }

    /// <summary>Each tells whether a view of his stands in the town that may not be covered. The view asks the queue again when it closes.</summary>
    public List<Func<bool>> TownTakers { get; } = [];

    /// <summary>The player looks at one of them, or another is about to come.</summary>
    public bool IsBusy => Islocked || m_actionlist.Exists(static unit => unit.condition == PopCondition.None);

    /// <summary>Called with the other managers; the queue needs no preparation.</summary>
    public void Init()
    {
    }

    /// <summary>What waits is for the role that leaves.</summary>
    public void Release()
    {
        m_actionlist.Clear();
        holds.Clear();
        Islocked = false;
    }

    /// <summary>Nothing comes until the owner disposes of this, whoever else closes meanwhile.</summary>
    public IDisposable Hold()
    {
        var hold = new QueueHold(holds);
        holds.Add(hold);
        return hold;
    }

    public void Push(Action action, PopPriority priority, PopCondition condition)
    {
        var index = m_actionlist.FindIndex(unit => unit.priority < (uint)priority);
        var added = new QueueUnit { action = action, priority = (uint)priority, condition = condition };
        m_actionlist.Insert(index < 0 ? m_actionlist.Count : index, added);
    }

    public bool CheckQueue(PopCondition condition)
    {
        var next = Islocked ? null : m_actionlist.Find(unit => unit.condition == condition);
        if (next == null)
        {
            return false;
        }
        m_actionlist.Remove(next);
        Islocked = true;
        next.JustCall();
        return true;
    }

    /// <summary>At once, or when the player has seen what is before it. The action may open nothing.</summary>
    public void WhenFree(Action action)
    {
        if (!IsBusy)
        {
            action();
            return;
        }
        Push(Open, PopPriority.Normal, PopCondition.None);

        void Open()
        {
            Islocked = false;
            action();
            CheckQueue(PopCondition.None);
        }
    }

    /// <summary>What covers the town: next, or behind a fight once the town is there again. The action leaves the queue locked for as long as it shows something.</summary>
    public void WhenInTown(bool isAway, Action action)
    {
        if (isAway)
        {
            Push(Wait, PopPriority.Normal, PopCondition.BackToCity);
            return;
        }
        Push(Open, PopPriority.Normal, PopCondition.None);
        CheckQueue(PopCondition.None);

        void Open()
        {
            if (EntityWorld.Instance.EntSelf is { IsInBattle: true })
            {
                WhenInTown(true, action);
                GoOn();
                return;
            }
            if (TownTakers.Exists(static isTaken => isTaken()))
            {
                Islocked = false;
                Push(Open, PopPriority.Normal, PopCondition.None);
                return;
            }
            action();
        }

        // The loading view closes last, and asks for what waits then. The way can also lead into the next fight.
        void Wait()
        {
            Islocked = false;
            Push(Open, PopPriority.Normal, PopCondition.None);
            CheckQueue(PopCondition.BackToCity);
        }
    }

    /// <summary>For an action that finds nothing left to show.</summary>
    public void GoOn()
    {
        Islocked = false;
        CheckQueue(PopCondition.None);
    }

    public void PrintDebug() => Log.Error("=>m_actionlist count = " + m_actionlist.Count);

    private sealed class QueueHold(HashSet<IDisposable> holds) : IDisposable
    {
        public void Dispose() => holds.Remove(this);
    }
}
