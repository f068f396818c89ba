using System.Collections;

namespace Foundation;

public partial class Task
{
    public static Task Run(Action action) => Begin(new Task(action));

    public static Task RunOnMain(Action action) => Begin(new Task(action, TaskStrategy.MainThread));

    public static Task RunOnCurrent(Action action) => Begin(new Task(action, TaskStrategy.CurrentThread));

    /// <summary>On the calling thread, unlike the form without a parameter.</summary>
    public static Task Run<TP>(Action<TP> action, TP param) => RunOnCurrent(action, param);

    public static Task RunOnMain<TP>(Action<TP> action, TP param) => Begin(new Task(action, param, TaskStrategy.MainThread));

    public static Task RunOnCurrent<TP>(Action<TP> action, TP param) => Begin(new Task(action, param, TaskStrategy.CurrentThread));

    public static Task RunCoroutine(IEnumerator function) => Begin(new Task(function));

    public static Task RunCoroutine(Func<IEnumerator> function) => RunCoroutine(function());

    public static Task RunCoroutine(Func<Task, IEnumerator> function)
    {
        var task = new Task(TaskStrategy.Coroutine);
        task._routine = function(task);
        return Begin(task);
    }

    public static Task<TResult> Run<TResult>(Func<TResult> function) => Begin(new Task<TResult>(function));

    public static Task<TResult> Run<TParam, TResult>(Func<TParam, TResult> function, TParam param) => Begin(new Task<TResult>(function, param));

    public static Task<TResult> RunOnMain<TResult>(Func<TResult> function) => Begin(new Task<TResult>(function, TaskStrategy.MainThread));

    public static Task<TResult> RunOnMain<TParam, TResult>(Func<TParam, TResult> function, TParam param) =>
        Begin(new Task<TResult>(function, param, TaskStrategy.MainThread));

    public static Task<TResult> RunOnCurrent<TResult>(Func<TResult> function) => Begin(new Task<TResult>(function, TaskStrategy.CurrentThread));

    public static Task<TResult> RunOnCurrent<TParam, TResult>(Func<TParam, TResult> function, TParam param) =>
        Begin(new Task<TResult>(function, param, TaskStrategy.CurrentThread));

    public static Task<TResult> RunCoroutine<TResult>(IEnumerator function) => Begin(new Task<TResult>(function));

    public static Task<TResult> RunCoroutine<TResult>(Func<IEnumerator> function) => RunCoroutine<TResult>(function());

    /// <summary>The routine sets the result of the task that it gets.</summary>
    public static Task<TResult> RunCoroutine<TResult>(Func<Task<TResult>, IEnumerator> function)
    {
        var task = new Task<TResult>(TaskStrategy.Coroutine);
        task.Paramater = task;
        task._routine = function(task);
        return Begin(task);
    }

    private static T Begin<T>(T task) where T : Task
    {
        task.Start();
        return task;
    }
}
