using System.Diagnostics;

namespace Engine;

public sealed record HostOptions
{
    /// <summary>No window, no graphics library: time passes when a test steps it.</summary>
    public static HostOptions Headless => new() { HasWindow = false };

    public bool HasWindow { get; init; } = true;

    public int Width { get; init; } = 1280;

    public int Height { get; init; } = 720;

    public string Title { get; init; } = "";

    /// <summary>Where <see cref="LocalStorage"/> keeps its values; none keeps them in memory.</summary>
    public string? StorageFile { get; init; }
}

/// <summary>Runs the engine: one frame a <see cref="Step"/>, in a window or without.</summary>
public sealed class EngineHost : IDisposable
{
    private readonly World world = new();
    private bool wasFocused = true;

    public EngineHost(HostOptions options)
    {
        Current?.Dispose();
        Reset();
        World.Replace(world);
        Current = this;
        LocalStorage.Open(options.StorageFile);
        Screen.SetSize(options.Width, options.Height);
        Window = options.HasWindow ? new Window(options) : null;
    }

    public static EngineHost? Current { get; private set; }

    /// <summary>False where pictures and sounds have nowhere to go.</summary>
    public static bool HasWindow => Current?.Window is not null;

    /// <summary>Off, frames pass without a picture: most of their time goes there where the processor draws.</summary>
    public bool Draws { get; set; } = true;

    internal Window? Window { get; }

    /// <summary>Frames in real time until the program quits.</summary>
    public void Run()
    {
        var last = Stopwatch.GetTimestamp();
        while (!Application.IsQuitting)
        {
            var now = Stopwatch.GetTimestamp();
            Step((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            last = now;
            KeepPace(now);
        }
    }

    /// <summary>One frame that counts as this many seconds.</summary>
    public void Step(float seconds)
    {
        FrameClock.BeginFrame(seconds);
        Window?.Poll();
        Input.BeginFrame();
        TellFocus();
        Canvases.Fit();
        EventSystem.Step();

        world.Calls.Start();
        while (FrameClock.NextFixedStep())
        {
            world.Calls.FixedUpdate();
            Triggers.Step();
        }
        world.Calls.Start();
        world.Calls.Update();
        world.Routines.Step(afterDraw: false);
        AdvanceScenes();
        world.Calls.Start();
        Window?.Look();
        Animator.StepAll(FrameClock.DeltaTime);
        world.Calls.LateUpdate();
        world.DestroyDue();
        Navigation.Settle();
        Canvases.Fit();
        Layout.Process();
        AudioSource.StepAll(seconds);
        MoviePlayer.Step(seconds);
        if (Draws)
        {
            Window?.Draw();
        }
        world.Routines.Step(afterDraw: true);
    }

    /// <summary>Frames of a sixtieth of a second until the time is over.</summary>
    public void StepSeconds(float seconds)
    {
        const float Frame = 1f / 60;
        for (var left = seconds; left > 1e-5f; left -= Frame)
        {
            Step(MathF.Min(Frame, left));
        }
    }

    /// <summary>Steps until the condition holds; false when it didn't within the given game seconds.</summary>
    public bool StepUntil(Func<bool> condition, float seconds = 10)
    {
        const float Frame = 1f / 60;
        for (var left = seconds; left > 0 && !condition(); left -= Frame)
        {
            Step(Frame);
        }
        return condition();
    }

    /// <summary>Writes the last frame's picture as PNG.</summary>
    public void SavePicture(string path)
    {
        if (Window is null)
        {
            throw new InvalidOperationException("without a window there is no picture");
        }
        Window.SavePicture(path);
    }

    public void Dispose()
    {
        if (Current != this)
        {
            return;
        }
        foreach (var behaviour in AllBehaviours())
        {
            behaviour.CallQuit();
        }
        world.Close();
        LocalStorage.Save();
        Window?.Dispose();
        Current = null;
        World.Replace(null);
    }

    private static void Reset()
    {
        Application.Reset();
        Log.ShowsInfo = true;
        FrameClock.Reset();
        Input.Reset();
        Screen.Reset();
        Scenes.Reset();
        Physics.Reset();
        Triggers.Reset();
        Canvases.Reset();
        Layout.Reset();
        EventSystem.Reset();
        AssetBundle.Reset();
        LivingTextures.Reset();
        Resources.Reset();
    }

    private void AdvanceScenes()
    {
        for (var i = 0; i < world.Operations.Count; i++)
        {
            var operation = world.Operations[i];
            try
            {
                operation.Advance();
            }
            catch (Exception e)
            {
                Log.Exception(e);
                world.Operations.RemoveAt(i--);
            }
        }
        world.Operations.RemoveAll(static o => o.IsOver);
    }

    private void TellFocus()
    {
        if (Application.IsFocused == wasFocused)
        {
            return;
        }
        wasFocused = Application.IsFocused;
        if (Application.RunInBackground)
        {
            return;
        }
        foreach (var behaviour in AllBehaviours())
        {
            behaviour.CallPause(!wasFocused);
        }
    }

    private List<Behaviour> AllBehaviours() => world.FindAll<Behaviour>();

    /// <summary>Sleeps in short pieces, for a touchpad's tap is over after a few milliseconds.</summary>
    private void KeepPace(long frameStart)
    {
        var rate = Application.TargetFrameRate > 0 ? Application.TargetFrameRate : 60;
        var frame = TimeSpan.FromSeconds(1.0 / rate);
        while (frame - Stopwatch.GetElapsedTime(frameStart) > TimeSpan.FromMilliseconds(1))
        {
            Thread.Sleep(1);
            Window?.Look();
        }
    }
}
