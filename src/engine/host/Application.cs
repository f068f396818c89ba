using System.Diagnostics;

namespace Engine;

/// <summary>The kinds of player that features tell apart; every desktop system counts as one.</summary>
public enum Platform
{
    Desktop,
    Android,
    IPhone,
}

/// <summary>The running program: where its files lie, how fast it draws, how it ends.</summary>
public static class Application
{
    public static Platform Platform { get; set; }

    public static string Version { get; set; } = "1.0.0";

    /// <summary>The package's name in reverse domain order.</summary>
    public static string Identifier { get; set; } = "";

    /// <summary>Writable, kept from run to run.</summary>
    public static string PersistentDataPath { get; set; } = DefaultDataPath();

    /// <summary>The built content beside the program: bundles, and the packaged files below it.</summary>
    public static string DataPath { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>Read-only files that ship with the program as they are.</summary>
    public static string PackagedDataPath => DataPath + "/StreamingAssets";

    /// <summary>Switches on what serves content makers only.</summary>
    public static bool IsEditor { get; set; }

    public static bool RunInBackground { get; set; } = true;

    /// <summary>Frames a second; -1 lets the display decide.</summary>
    public static int TargetFrameRate { get; set; } = -1;

    public static bool IsQuitting { get; private set; }

    public static bool IsFocused { get; internal set; } = true;

    public static void Quit() => IsQuitting = true;

    /// <summary>Opens a web address in the user's browser; anything but http and https is refused.</summary>
    public static void OpenUrl(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https"))
        {
            Log.Warning($"'{url}' is no web address");
            return;
        }
        try
        {
            Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception e)
        {
            Log.Warning($"no browser opens '{url}': {e.Message}");
        }
    }

    internal static void Reset() => IsQuitting = false;

    private static string DefaultDataPath() =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "arpg-client");
}
