namespace Game;

/// <summary>The trace log of development. Its entries write nothing in this build; what must be seen goes to the engine's log.</summary>
public static class Debuger
{
    public const string EnableLogTag = "EnableLog";

    public static bool EnableLog { get; set; } = true;

    public static void Log(LogKind type, object? message)
    {
    }

    public static void Info(object? message)
    {
    }

    public static void Info(string format, params object?[] arg)
    {
    }

    public static void Warning(object? message)
    {
    }

    public static void Warning(string format, params object?[] arg)
    {
    }

    public static void Error(object? message)
    {
    }

    public static void Error(string format, params object?[] arg)
    {
    }
}
