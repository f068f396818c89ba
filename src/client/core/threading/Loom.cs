using System.Collections;
using System.Net.NetworkInformation;

namespace Game;

/// <summary>
/// The way back to the main thread: any thread posts, the main thread runs it in its next frame or after a delay.
/// Start-up creates it on the main thread before anything posts.
/// </summary>
public class Loom : Behaviour
{
    /// <summary>The most background actions that run at once.</summary>
    private const int maxThreads = 8;

    private static volatile Loom? current;
    private static volatile bool initialized;
    private static EngineHost? host;
    private static readonly SemaphoreSlim freeThreads = new(maxThreads);

    // Each list is also the lock that guards it.
    private readonly List<Action> actions = new();
    private readonly List<DelayedQueueItem> delayed = new();
    private readonly Queue<Action> currentActions = new();
    private readonly Queue<Action> currentDelayed = new();

    public static Loom? Current
    {
        get
        {
            Initialize();
            return current;
        }
    }

    public static void Initialize()
    {
        // One that a late answer made while the last world closed doesn't count.
        if ((initialized && host == EngineHost.Current) || EngineHost.Current is null)
        {
            return;
        }
        initialized = true;
        host = EngineHost.Current;
        current = new SceneObject("Loom").AddComponent<Loom>();
    }

    /// <summary>Forgets everything posted so far. For start-up, before any other thread posts.</summary>
    public void Init()
    {
        actions.Clear();
        delayed.Clear();
        currentDelayed.Clear();
    }

    /// <param name="time">Seconds of game time to wait; with 0 it runs in the next frame even while the game stands still.</param>
    public static void QueueOnMainThread(Action action, float time = 0)
    {
        var loom = Current;
        if (loom is null)
        {
            Log.Warning("nothing runs on the main thread any more: a posted action is dropped");
            return;
        }
        if (time != 0)
        {
            lock (loom.delayed)
            {
                loom.delayed.Add(new DelayedQueueItem(FrameClock.Time + time, action));
            }
            return;
        }
        lock (loom.actions)
        {
            loom.actions.Add(action);
        }
    }

    /// <summary>Runs blocking work on a worker thread. Waits while the most allowed are running; there is never a thread to return.</summary>
    public static Thread? RunAsync(Action a)
    {
        Initialize();
        freeThreads.Wait();
        ThreadPool.UnsafeQueueUserWorkItem(RunAction, a, preferLocal: false);
        return null;
    }

    /// <summary>
    /// Waits for the first of several pings. <paramref name="sender"/> holds the callback and the pings,
    /// an <see cref="XDict{TKey,TValue}"/> from each to what the callback gets when it answers first.
    /// </summary>
    public IEnumerator CheckPingComplete(object sender)
    {
        if (sender is not object[] { Length: >= 2 } parts
            || parts[0] is not Action<object?[]> callback
            || parts[1] is not XDict<Task<PingReply>, object?[]> pings)
        {
            yield break;
        }
        var factor = 2;
        while (true)
        {
            var answered = pings.Keys.FindIndex(ping => ping.IsCompleted);
            if (answered >= 0)
            {
                callback(pings.ElementValueAt(answered)!);
                yield return null;
                yield break;
            }
            if (factor > 98)
            {
                yield return null;
                continue;
            }
            yield return new WaitSeconds(factor * 0.1f);
            factor *= 2;
        }
    }

    protected override void Awake() => KeepOnLoad(SceneObject);

    protected override void OnEnable()
    {
        current = this;
        host = EngineHost.Current;
        initialized = true;
    }

    protected override void OnDisable()
    {
        if (ReferenceEquals(current, this))
        {
            current = null;
        }
    }

    protected override void OnDestroy()
    {
        if (current is null)
        {
            initialized = false;
        }
    }

    /// <summary>An action that throws ends the pass; those behind it run in the next frame.</summary>
    protected override void Update()
    {
        TakeActions();
        RunAll(currentActions);
        TakeDelayed();
        RunAll(currentDelayed);
    }

    private void TakeActions()
    {
        lock (actions)
        {
            foreach (var action in actions)
            {
                currentActions.Enqueue(action);
            }
            actions.Clear();
        }
    }

    private void TakeDelayed()
    {
        lock (delayed)
        {
            foreach (var item in delayed)
            {
                if (IsDue(item))
                {
                    currentDelayed.Enqueue(item.action);
                }
            }
            delayed.RemoveAll(IsDue);
        }
    }

    private static bool IsDue(DelayedQueueItem item) => item.time <= FrameClock.Time;

    private static void RunAll(Queue<Action> due)
    {
        while (due.TryDequeue(out var action))
        {
            action();
        }
    }

    private static void RunAction(Action action)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
        finally
        {
            freeThreads.Release();
        }
    }
}

public record struct DelayedQueueItem(float time, Action action);
