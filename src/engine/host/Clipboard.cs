using Raylib_cs;

namespace Engine;

/// <summary>The text that was cut or copied last; without a window it stays in the program.</summary>
public static class Clipboard
{
    private static string own = "";

    public static unsafe string Text
    {
        get => EngineHost.HasWindow ? Raylib.GetClipboardText_() : own;
        set
        {
            own = value;
            if (EngineHost.HasWindow)
            {
                Raylib.SetClipboardText(value);
            }
        }
    }
}
