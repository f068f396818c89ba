using Raylib_cs;

namespace Engine;

/// <summary>The native window: its events become input, its back buffer takes the picture.</summary>
internal sealed class Window : IDisposable
{
    private static readonly Key[] Keys = Enum.GetValues<Key>();

    public Window(HostOptions options)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow);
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
        if (Raylib.WindowShouldClose())
        {
            Application.Quit();
        }
        Application.IsFocused = Raylib.IsWindowFocused();
        Screen.SetSize(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        PollMouse();
        PollKeys();
    }

    public void Resize(int width, int height, bool fullScreen)
    {
        if (Raylib.IsWindowFullscreen() != fullScreen)
        {
            Raylib.ToggleFullscreen();
        }
        Raylib.SetWindowSize(width, height);
    }

    public void Draw()
    {
        Picture.DrawFrame();
        Raylib.EndDrawing();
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

    private static void PollMouse()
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

    private static void PollKeys()
    {
        foreach (var key in Keys)
        {
            var code = (KeyboardKey)key;
            if (Raylib.IsKeyPressed(code) || Raylib.IsKeyPressedRepeat(code))
            {
                Input.PressKey(key);
            }
            if (Raylib.IsKeyReleased(code))
            {
                Input.ReleaseKey(key);
            }
        }
        for (var letter = Raylib.GetCharPressed(); letter > 0; letter = Raylib.GetCharPressed())
        {
            Input.Type(char.ConvertFromUtf32(letter));
        }
    }
}
