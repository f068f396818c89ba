namespace Engine;

public enum LogKind
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Info = 3,
    Exception = 4,
}

/// <summary>The engine's log. Every line goes to the listeners and to the console; any thread may write.</summary>
public static class Log
{
    private static readonly Lock Gate = new();

    /// <summary>Kind, text and, for failures, the stack. Listeners run on the thread that logs.</summary>
    public static event Action<LogKind, string, string>? Received;

    public static bool WritesToConsole { get; set; } = true;

    /// <summary>Off: information and warnings go nowhere, failures still do.</summary>
    public static bool ShowsInfo { get; set; } = true;

    public static void Info(object? message) => Write(LogKind.Info, message?.ToString() ?? "null", "");

    public static void Warning(object? message) => Write(LogKind.Warning, message?.ToString() ?? "null", "");

    public static void Error(object? message) => Write(LogKind.Error, message?.ToString() ?? "null", "");

    public static void Exception(Exception exception, EngineObject? source = null)
    {
        var place = source is null ? "" : $" in {source.GetType().Name} of '{source.Name}'";
        Write(LogKind.Exception, $"{exception.GetType().Name}{place}: {exception.Message}", exception.ToString());
    }

    public static void Write(LogKind kind, string message, string stack)
    {
        if (!ShowsInfo && kind is (LogKind.Info or LogKind.Warning))
        {
            return;
        }
        if (WritesToConsole)
        {
            WriteLine(kind, message, stack);
        }
        Received?.Invoke(kind, message, stack);
    }

    private static void WriteLine(LogKind kind, string message, string stack)
    {
        var output = kind is LogKind.Info ? Console.Out : Console.Error;
        lock (Gate)
        {
            try
            {
                output.WriteLine($"[{kind}] {message}");
                if (stack.Length > 0)
                {
                    output.WriteLine(stack);
                }
            }
            catch (IOException)
            {
                // The console is a file on a full disk. The game goes on without it.
            }
        }
    }
}
