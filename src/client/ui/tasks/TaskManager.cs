/*
 * Lets code on other threads hand work to the main one. A public call first asks IsMainThread: on
 * the main thread the work is done at once, otherwise Post puts it into the pending list of its
 * kind. Update empties these lists through Run. The lists are static and share the one lock
 * syncRoot, while the scene object that ConfirmInit makes supplies the frames and hosts the
 * routines. ConfirmInit has to come first, on the main thread, since Awake records the thread it
 * runs on as the main one.
 */
using System.Collections;

namespace Foundation;

public readonly record struct TaskLog(LogKind Type, object Message);

/// <param name="OnComplete">runs a frame after the routine's end; may be null</param>
public readonly record struct CoroutineInfo(IEnumerator Coroutine, Action OnComplete);

/// <summary>Runs routines, actions and log lines on the main thread: at once when called there, else in its next frame.</summary>
public class TaskManager : Behaviour
{
    private static readonly Lock syncRoot = new();
    private static readonly List<CoroutineInfo> PendingCoroutineInfo = [];
    private static readonly List<IEnumerator> PendingAdd = [];
    private static readonly List<IEnumerator> PendingRemove = [];
    private static readonly List<Action> PendingActions = [];
    private static readonly List<TaskLog> PendingLogs = [];

    /// <summary>
    /// Set by Awake; ConfirmInit only makes the scene object.
    /// </summary>
    private static TaskManager _instance;

    private Thread mainThread;

    public static TaskManager Instance
    {
        get
        {
            ConfirmInit();
            return _instance;
        }
    }

    /// <summary>
    /// Going through Instance, this check makes the manager when there is none yet.
    /// </summary>
    public static bool IsMainThread => Instance.mainThread == Thread.CurrentThread;

    /// <summary>Makes the manager; for the main thread.</summary>
    public static void ConfirmInit()
    {
        if (_instance == null)
        {
            KeepOnLoad(new SceneObject("_TaskManager", typeof(TaskManager)));
        }
    }

    /// <returns>null when it starts only in the next frame</returns>
    public static new Routine? StartRoutine(IEnumerator routine)
    {
        if (IsMainThread)
        {
            return Host.StartRoutine(routine);
        }
        Post(PendingAdd, routine);
        return null;
    }

    public static void StartRoutine(CoroutineInfo info)
    {
        if (IsMainThread)
        {
            Host.StartRoutine(Complete(info));
        }
        else
        {
            Post(PendingCoroutineInfo, info);
        }
    }

    public static new void StopRoutine(IEnumerator routine)
    {
        if (IsMainThread)
        {
            Host.StopRoutine(routine);
        }
        else
        {
            Post(PendingRemove, routine);
        }
    }

    /// <summary>
    /// An exception from the action reaches a caller on the main thread, but for a posted action
    /// Run catches and logs it.
    /// </summary>
    public static void RunOnMainThread(Action action)
    {
        if (IsMainThread)
        {
            action();
        }
        else
        {
            Post(PendingActions, action);
        }
    }

    public static void Log(TaskLog m)
    {
        if (IsMainThread)
        {
            Write(m);
        }
        else
        {
            Post(PendingLogs, m);
        }
    }

    public static void Write(TaskLog m)
    {
        switch (m.Type)
        {
            case LogKind.Error or LogKind.Exception:
                Engine.Log.Error(m.Message);
                break;
            case LogKind.Assert or LogKind.Info:
                Engine.Log.Info(m.Message);
                break;
            case LogKind.Warning:
                Engine.Log.Warning(m.Message);
                break;
        }
    }

    protected override void Awake()
    {
        _instance = this;
        mainThread = Thread.CurrentThread;
    }

    protected override void Update()
    {
        Run(PendingLogs, Write);
        // Starts come before stops, so a routine that another thread starts and then stops within
        // one frame is really stopped, instead of being stopped too early and running on. The
        // lambda drops the returned Routine, which an Action can't take.
        Run(PendingAdd, static routine => StartRoutine(routine));
        Run(PendingRemove, StopRoutine);
        Run(PendingCoroutineInfo, StartRoutine);
        Run(PendingActions, static action => action());
    }

    /// <summary>The component's own way to run routines, which the static calls hide.</summary>
    private static Behaviour Host => _instance;

    private static void Post<T>(List<T> pending, T item)
    {
        lock (syncRoot)
        {
            pending.Add(item);
        }
    }

    /// <summary>Outside the lock, so that what runs may wait for threads that post. One that fails is logged.</summary>
    private static void Run<T>(List<T> pending, Action<T> run)
    {
        if (pending.Count == 0)
        {
            return;
        }
        T[] due;
        lock (syncRoot)
        {
            // Copying and clearing under one lock loses no item: what is posted while the copy is
            // worked through stays in the list for the next Update.
            due = [.. pending];
            pending.Clear();
        }
        foreach (var item in due)
        {
            // The try is inside the loop, so the items after a failed one still run.
            try
            {
                run(item);
            }
            catch (Exception e)
            {
                Engine.Log.Exception(e);
            }
        }
    }

    private static IEnumerator Complete(CoroutineInfo info)
    {
        yield return info.Coroutine;
        info.OnComplete?.Invoke();
    }
}
