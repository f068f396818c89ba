/*
 * Checks what hangs on passing time: the events for each whole second, the fade after the film,
 * and the lower frame rate of an idle game. An EngineHost without a window supplies the frames, so
 * a test decides how long each one is. StartApp gives the first two tests a ClientApp whose own
 * routines are stopped; the idle test broadcasts the seconds itself. Dispose takes back the static
 * frame rate settings before the host goes.
 */
namespace Game.Tests;

public sealed class GameClockTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly LogRecorder log = new();

    public void Dispose()
    {
        SystemConfig.IsTargetFrameRateOn = false;
        FPSManager.Instance.Release();
        host.Dispose();
        log.Dispose();
    }

    [Fact]
    public void EveryWholeSecondIsToldAlsoInALongFrame()
    {
        var (real, game) = (0, 0);
        Callback countReal = () => real++, countGame = () => game++;
        EventDispatcher.AddListener(TimeManagerProtectedEvent.UnscaleSecondUpdate, countReal);
        EventDispatcher.AddListener(TimeManagerProtectedEvent.ScaleSecondUpdate, countGame);
        var app = StartApp();
        host.Step(0.5f);
        Assert.Equal(0, real);
        // The time now stands at 0.5 + 1.6 = 2.1 seconds, so this one frame has to tell two whole
        // seconds.
        host.Step(1.6f);
        Assert.Equal(2, real);
        FrameClock.TimeScale = 0;
        // Only the unscaled count runs on: 2.1 + 2 = 4.1 seconds makes 4, while the scaled one
        // stays at the 0 set here.
        game = 0;
        host.StepSeconds(2);
        Assert.Equal((4, 0), (real, game));
        EventDispatcher.RemoveListener(TimeManagerProtectedEvent.UnscaleSecondUpdate, countReal);
        EventDispatcher.RemoveListener(TimeManagerProtectedEvent.ScaleSecondUpdate, countGame);
        Assert.NotNull(app);
    }

    [Fact]
    public void TheGameComesOutOfTheDarkAfterItsFilm()
    {
        var over = false;
        var app = StartApp();
        app.StartRoutine(app.PlayCGMovie(() => over = true));
        host.StepSeconds(0.5f);
        // The darkness takes about a second to fade, so half way its alpha is near 0.5. After 1.1
        // seconds the object is gone and the callback has run.
        Assert.InRange(SceneObject.Find("Darkness").GetComponent<Image>().Color.A, 0.4f, 0.6f);
        host.StepSeconds(0.6f);
        Assert.True(over && SceneObject.Find("Darkness") == null);
    }

    [Fact]
    public void AnIdleGameDrawsFewerFramesUntilTheNextTouch()
    {
        SystemConfig.IsTargetFrameRateOn = true;
        FPSManager.Instance.Init();
        UIStateSystem.IsEventSystemLock(false);
        Pass(299);
        Assert.Equal(AppConst.GameFrameRate, Application.TargetFrameRate);
        // The 300th idle second lowers the rate to 20; 299 aren't enough.
        Pass(1);
        Assert.Equal(20, Application.TargetFrameRate);
        // This call counts as a touch. It restores the rate and also starts the count anew, as the
        // next 299 seconds show.
        UIStateSystem.IsEventSystemLock(false);
        Assert.Equal(AppConst.GameFrameRate, Application.TargetFrameRate);
        Pass(299);
        Assert.Equal(AppConst.GameFrameRate, Application.TargetFrameRate);
        Pass(1);
        Input.PressKey(Key.W);
        host.Step(0.02f);
        // No ClientApp runs in this test, so the input is polled by hand while the key is still
        // down.
        InputManager.UpdateInputManager();
        Input.ReleaseKey(Key.W);
        Assert.Equal(AppConst.GameFrameRate, Application.TargetFrameRate);

        static void Pass(int seconds)
        {
            for (; seconds > 0; seconds--)
            {
                EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
            }
        }
    }

    /// <summary>Without the way to the login.</summary>
    private ClientApp StartApp()
    {
        var app = new SceneObject("ClientApp").AddComponent<ClientApp>();
        // A frame of zero length lets the component start without time passing. Only then are
        // there routines to stop.
        host.Step(0);
        app.StopAllRoutines();
        return app;
    }
}
