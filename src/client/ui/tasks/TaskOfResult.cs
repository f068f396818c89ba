/*
 * Adds a typed result to Task. The work is a function, a delegate with a parameter or a routine,
 * depending on the constructor; Execute runs either of the first two and stores what it returns in
 * Result, while a routine has to set Result itself. Callbacks from ContinueWith wait in OnComplete
 * until OnTaskComplete hands them this task.
 */
using System.Collections;

namespace Foundation;

/// <summary>A task with a result.</summary>
public class Task<TResult> : Task
{
    private Func<TResult>? _function;
    private Delegate? _function2;

    public Task()
    {
    }

    public Task(TaskStrategy mode) : base(mode)
    {
    }

    public Task(Exception failure) : base(failure)
    {
    }

    public Task(TResult result) : base(TaskStrategy.Custom)
    {
        // Set before Status, so that the result is already there when the task counts as a
        // success.
        Result = result;
        Status = TaskStatus.Success;
    }

    public Task(Func<TResult> function) : this(function, TaskStrategy.BackgroundThread)
    {
    }

    public Task(Func<TResult> function, TaskStrategy mode) : base(mode)
    {
        ArgumentNullException.ThrowIfNull(function);
        Refuse(mode, "Mode can not be coroutine");
        _function = function;
    }

    public Task(Delegate function, object? paramater) : this(function, paramater, TaskStrategy.BackgroundThread)
    {
    }

    public Task(Delegate function, object? paramater, TaskStrategy mode) : base(mode)
    {
        ArgumentNullException.ThrowIfNull(function);
        Refuse(mode, "Mode can not be coroutine");
        _function2 = function;
        Paramater = paramater;
    }

    public Task(IEnumerator routine) : base(TaskStrategy.Coroutine)
    {
        ArgumentNullException.ThrowIfNull(routine);
        _routine = routine;
    }

    public new List<Action<Task<TResult>>>? OnComplete { get; private set; }

    /// <summary>A routine that was made for its task sets it.</summary>
    public TResult Result { get; set; }

    public Task<TResult> ContinueWith(Action<Task<TResult>> action)
    {
        // When TryAdd doesn't take the callback, it runs at once on the caller's thread.
        if (!TryAdd(OnComplete ??= new(2), action))
        {
            action(this);
        }
        return this;
    }

    public override void Dispose()
    {
        base.Dispose();
        _function = null;
        _function2 = null;
        OnComplete = null;
        // The result goes too, so read it before disposing.
        Result = default!;
    }

    protected override void Execute()
    {
        if (_function2 != null)
        {
            // A null or a value of another type becomes the default: a task of int whose delegate
            // returns the string "5" gets 0.
            Result = Call(_function2, Paramater) is TResult result ? result : default!;
        }
        else if (_function != null)
        {
            Result = _function();
        }
    }

    protected override void OnTaskComplete()
    {
        base.OnTaskComplete();
        Notify(OnComplete, this);
    }
}
