using Raylib_cs;

namespace Engine;

/// <summary>The native window: its events become input, its back buffer takes the picture.</summary>
internal sealed class Window : IDisposable
{
    private readonly List<Key> held = [];
    private readonly InputMethod inputMethod = new();

    public Window(HostOptions options)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Without the second the library stops the game while the window is minimised, and its links die.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow);
        Raylib.InitWindow(options.Width, options.Height, options.Title);
        if (!Raylib.IsWindowReady())
        {
            throw new InvalidOperationException("no window can be opened here");
        }
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetWindowMinSize(640, 360);
        Screen.SetSize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        Gpu.Open();
    }

    public void Poll()
    {
        Raylib.PollInputEvents();
        Application.IsFocused = Raylib.IsWindowFocused();
        Screen.SetSize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        TakeEvents();
    }

    public void Resize(int width, int height, bool fullScreen)
    {
        if (Raylib.IsWindowFullscreen() != fullScreen)
        {
            Raylib.ToggleFullscreen();
        }
        Raylib.SetWindowSize(width, height);
    }

    /// <summary>
    /// Collects what happens between two frames. A button that goes down and up between two looks was never pressed, as
    /// far as the library knows: the more looks, the fewer quick clicks are lost.
    /// </summary>
    public void Look()
    {
        Raylib.PollInputEvents();
        TakeEvents();
    }

    public void Draw()
    {
        Look();
        Picture.DrawFrame();
        Look();
        Raylib.EndDrawing();
        TakeEvents();
    }

    /// <summary>Draws the frame again, for what was shown is gone from the back buffer.</summary>
    public void SavePicture(string path)
    {
        Picture.DrawFrame();
        var picture = Raylib.LoadImageFromScreen();
        Raylib.ExportImage(picture, path);
        Raylib.UnloadImage(picture);
    }

    public void Dispose()
    {
        AudioDevice.Close();
        Raylib.CloseWindow();
    }

    /// <summary>After every poll, for the next one forgets them, the press of the close button too.</summary>
    private void TakeEvents()
    {
        if (Raylib.WindowShouldClose())
        {
            Application.Quit();
        }
        TakeMouse();
        TakeKeys();
    }

    private static void TakeMouse()
    {
        var position = Raylib.GetMousePosition();
        var fromBelow = new Vector2(position.X, Screen.Height - position.Y);
        if (fromBelow != Input.MousePosition && Raylib.GetMouseDelta() != Vector2.Zero)
        {
            Input.MovePointer(fromBelow);
        }
        for (var button = 0; button < 3; button++)
        {
            if (Raylib.IsMouseButtonPressed((MouseButton)button))
            {
                Input.PressPointer(button);
            }
            if (Raylib.IsMouseButtonReleased((MouseButton)button))
            {
                Input.ReleasePointer(button);
            }
        }
        var wheel = Raylib.GetMouseWheelMoveV();
        if (wheel != Vector2.Zero)
        {
            Input.Scroll(wheel);
        }
    }

    private void TakeKeys()
    {
        var typed = "";
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
        {
            typed += char.ConvertFromUtf32(letter);
        }
        var isTyping = typed.Length > 0;
        if (isTyping || !Application.IsFocused)
        {
            inputMethod.Finish();
        }
        for (var key = (Key)Raylib.GetKeyPressed(); key != Key.None; key = (Key)Raylib.GetKeyPressed())
        {
            held.Add(key);
            Press(key, isTyping);
        }
        for (var i = held.Count - 1; i >= 0; i--)
        {
            var code = (KeyboardKey)held[i];
            if (Raylib.IsKeyUp(code))
            {
                Input.ReleaseKey(held[i]);
                held.RemoveAt(i);
            }
            else if (Raylib.IsKeyPressedRepeat(code) && held[i] is not (Key.Escape or Key.Enter or Key.KeypadEnter))
            {
                Press(held[i], isTyping);
            }
        }
        if (isTyping)
        {
            Input.Type(typed);
        }
    }

    private void Press(Key key, bool isTyping)
    {
        var isCommand = held.Exists(static k => k is Key.LeftControl or Key.RightControl or Key.LeftAlt or Key.RightAlt);
        if (isTyping || !inputMethod.Takes(key, isCommand) || InputField.Focused is null)
        {
            Input.PressKey(key);
        }
    }
}
