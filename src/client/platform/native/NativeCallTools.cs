namespace Game;

/// <summary>The way to the phone's native layer.</summary>
public static class NativeCallTools
{
    /// <summary>The application's activity. None off the phones: its methods then do nothing and answer nothing.</summary>
    public static INativeObject? Activity { get; set; }

    /// <summary>The class that shows messages while the game is closed.</summary>
    public static INativeObject? Notifications { get; set; }

    public static void Call(string method, params object?[] args) => Activity?.Call(method, args);

    public static T? Call<T>(string method, params object?[] args) => Activity?.Call(method, args) is T answer ? answer : default;

    public static void InstallAPK(string path) => Call("installApk", path);
}
