namespace Game;

/// <summary>What scripts say for their developers only. Nobody listens in this build.</summary>
public static class LuaDebug
{
    public static void LogInfo(string strmsg)
    {
    }

    public static void LogError(string strmsg)
    {
    }
}
