namespace Engine;

/// <summary>The picture's size in pixels, also without a window.</summary>
public static class Screen
{
    public static int Width { get; internal set; } = 1280;

    public static int Height { get; internal set; } = 720;

    public static bool IsFullScreen { get; internal set; }

    /// <summary>Raised after the size has changed.</summary>
    public static event Action? Resized;

    /// <summary>Keeps the display on while the player only watches.</summary>
    public static bool KeepsAwake { get; set; }

    public static void SetResolution(int width, int height, bool fullScreen)
    {
        IsFullScreen = fullScreen;
        EngineHost.Current?.Window?.Resize(width, height, fullScreen);
        SetSize(width, height);
    }

    internal static void SetSize(int width, int height)
    {
        if (width <= 0 || height <= 0 || (width == Width && height == Height))
        {
            return;
        }
        (Width, Height) = (width, height);
        Resized?.Invoke();
    }

    internal static void Reset()
    {
        (Width, Height, IsFullScreen) = (1280, 720, false);
        Resized = null;
    }
}
