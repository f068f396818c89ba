using System.Collections;
using System.Reflection;
using System.Runtime.ExceptionServices;

namespace Foundation;

public enum TaskStatus
{
    Created = 0,
    Running = 1,
    Faulted = 2,
    Success = 3,
    Disposed = 4,
}

public enum TaskStrategy
{
    BackgroundThread = 0,
    MainThread = 1,
    CurrentThread = 2,

    /// <summary>A routine that the engine resumes once a frame.</summary>
    Coroutine = 3,

    /// <summary>Whoever made the task completes it.</summary>
    Custom = 4,
}

/// <summary>
/// Work on a pool thread, on the main thread or over several frames, with what follows it.
/// The first task is made on the main thread.
/// </summary>
public partial class Task : IDisposable
{
    public static bool DisableMultiThread;

    /// <summary>Failures stay in <see cref="Exception"/> unless this is set.</summary>
    public static bool LogErrors;

    public object? Paramater;
    public TaskStrategy Strategy;
    public List<Action<Task>>? OnComplete;

    protected IEnumerator? _routine;

    private readonly Lock completion = new();
    private Action? _action;
    private Delegate? _action2;
    private TaskStatus _status;

    static Task() => TaskManager.ConfirmInit();

    public Task()
    {
    }

    public Task(TaskStrategy mode) => Strategy = mode;

    public Task(Exception failure)
    {
        Exception = failure;
        Strategy = TaskStrategy.Custom;
        _status = TaskStatus.Faulted;
    }

    public Task(Action action) : this(action, TaskStrategy.BackgroundThread)
    {
    }

    public Task(Action action, TaskStrategy mode)
    {
        Refuse(mode, "Action tasks may not be coroutines");
        _action = action;
        Strategy = mode;
    }

    public Task(IEnumerator action)
    {
        ArgumentNullException.ThrowIfNull(action);
        _routine = action;
        Strategy = TaskStrategy.Coroutine;
    }

    public Task(IEnumerator action, object param) : this(action) => Paramater = param;

    /// <param name="action">anything that can be called with the parameter</param>
    public Task(Delegate action, object? paramater) : this(action, paramater, TaskStrategy.BackgroundThread)
    {
    }

    public Task(Delegate action, object? paramater, TaskStrategy mode)
    {
        Refuse(mode, "Action tasks may not be coroutines");
        _action2 = action;
        Paramater = paramater;
        Strategy = mode;
    }

    public Exception? Exception { get; private set; }

    public TaskStatus Status
    {
        get => _status;
        set
        {
            lock (completion)
            {
                if (_status == value)
                {
                    return;
                }
                _status = value;
            }
            if (IsCompleted)
            {
                OnTaskComplete();
            }
        }
    }

    public bool IsCompleted => IsFaulted || IsSuccess;

    public bool IsRunning => !IsCompleted;

    public bool IsFaulted => _status == TaskStatus.Faulted;

    public bool IsSuccess => _status == TaskStatus.Success;

    /// <summary>Blocks the calling thread.</summary>
    public static void Delay(int millisecondTimeout) => Thread.Sleep(millisecondTimeout);

    /// <summary>Runs the work, also again while it runs; not once it is completed.</summary>
    public void Start()
    {
        if (IsCompleted || Strategy == TaskStrategy.Custom)
        {
            return;
        }
        Status = TaskStatus.Running;
        switch (Strategy)
        {
            case TaskStrategy.BackgroundThread when !DisableMultiThread:
                ThreadPool.QueueUserWorkItem(static task => task.Run(), this, false);
                break;
            case TaskStrategy.MainThread:
                TaskManager.RunOnMainThread(Run);
                break;
            case TaskStrategy.Coroutine:
                TaskManager.StartRoutine(new CoroutineInfo(_routine!, () => Status = TaskStatus.Success));
                break;
            default:
                Run();
                break;
        }
    }

    /// <summary>At once when the task is completed already.</summary>
    public Task ContinueWith(Action<Task> action)
    {
        if (!TryAdd(OnComplete ??= new(2), action))
        {
            action(this);
        }
        return this;
    }

    public Task ThrowIfFaulted()
    {
        if (IsFaulted)
        {
            ExceptionDispatchInfo.Throw(Exception!);
        }
        return this;
    }

    /// <summary>For routines: goes on when the task is completed.</summary>
    public IEnumerator WaitRoutine()
    {
        do
        {
            yield return null;
        }
        while (!IsCompleted);
    }

    /// <summary>Blocks the calling thread; on the main thread forever if the task needs that thread itself.</summary>
    public Task Wait()
    {
        if (TaskManager.IsMainThread && !DisableMultiThread)
        {
            Log.Warning("Use WaitRoutine in coroutine to wait in main thread");
        }
        do
        {
            Delay(10);
        }
        while (!IsCompleted);
        return this;
    }

    /// <summary>Back to an empty new task; tells nobody.</summary>
    public virtual void Dispose()
    {
        _status = TaskStatus.Created;
        Paramater = null;
        Exception = null;
        _action = null;
        _action2 = null;
        _routine = null;
        OnComplete = null;
    }

    /// <summary>False when the task is completed and nobody would call it any more.</summary>
    protected bool TryAdd<T>(List<Action<T>> continuations, Action<T> continuation)
    {
        lock (completion)
        {
            if (!IsCompleted)
            {
                continuations.Add(continuation);
            }
            return !IsCompleted;
        }
    }

    protected static void Refuse(TaskStrategy mode, string reason)
    {
        if (mode == TaskStrategy.Coroutine)
        {
            throw new ArgumentException(reason);
        }
    }

    protected static object? Call(Delegate work, object? paramater)
    {
        try
        {
            return work.DynamicInvoke(paramater);
        }
        catch (TargetInvocationException e)
        {
            ExceptionDispatchInfo.Throw(e.InnerException!);
            throw;
        }
    }

    /// <summary>The work itself, on the thread that the strategy names.</summary>
    protected virtual void Execute()
    {
        if (_action2 != null)
        {
            Call(_action2, Paramater);
        }
        else
        {
            _action?.Invoke();
        }
    }

    protected virtual void OnTaskComplete() => Notify(OnComplete, this);

    /// <summary>A failing continuation neither fails the task nor keeps the others from running.</summary>
    protected static void Notify<T>(List<Action<T>>? continuations, T task)
    {
        for (var i = 0; i < continuations?.Count; i++)
        {
            try
            {
                continuations[i](task);
            }
            catch (Exception e)
            {
                Log.Exception(e);
            }
        }
    }

    private void Run()
    {
        try
        {
            Execute();
        }
        catch (Exception e)
        {
            if (LogErrors)
            {
                Logger.LogException(e);
            }
            Exception = e;
            Status = TaskStatus.Faulted;
            return;
        }
        Status = TaskStatus.Success;
    }
}
