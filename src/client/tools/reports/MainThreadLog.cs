/*
 * Passes log lines to OnLine, directly if they were written on the main thread and through Loom's
 * queue otherwise, so that subclasses may touch the UI there.
 */
namespace Game;

/// <summary>Hears every line of the log on the main thread, whoever wrote it.</summary>
public abstract class MainThreadLog : Behaviour
{
    private int mainThread;

    protected abstract void OnLine(string logString, string stackTrace, LogKind type);

    protected override void Awake()
    {
        // Taken before subscribing, because OnLog compares with it. It relies on Awake being run
        // by the main thread.
        mainThread = Environment.CurrentManagedThreadId;
        Log.Received += OnLog;
    }

    protected override void OnDestroy() => Log.Received -= OnLog;

    private void OnLog(LogKind kind, string message, string stack)
    {
        if (Environment.CurrentManagedThreadId == mainThread)
        {
            OnLine(message, stack, kind);
        }
        else
        {
            // Such a line arrives later, perhaps after lines that were written after it.
            Loom.QueueOnMainThread(() => OnLine(message, stack, kind));
        }
    }
}
