namespace Foundation;

/// <summary>Log lines from any thread, written on the main thread.</summary>
public static class Logger
{
    public static void Log(object message) => TaskManager.Log(new TaskLog(LogKind.Info, message));

    public static void LogError(object message) => TaskManager.Log(new TaskLog(LogKind.Error, message));

    public static void LogWarning(object message) => TaskManager.Log(new TaskLog(LogKind.Warning, message));

    public static void LogException(Exception exception) => TaskManager.Log(new TaskLog(LogKind.Exception, exception));
}
