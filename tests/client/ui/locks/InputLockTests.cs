/*
 * Checks when UIStateSystem holds back input: for a pause after a click, and while views play
 * their opening motion. Time moves only through host.StepSeconds, so the constructor sets up a
 * GameManager and takes a first step before any lock is made.
 */
namespace Game.Tests;

public sealed class InputLockTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public InputLockTests()
    {
        new SceneObject("GameManager").AddComponent<GameManager>();
        host.StepSeconds(0.05f); // the timers take up this host's clock
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ANewClickPauseReplacesTheRestOfTheOld()
    {
        UIStateSystem.LockOfClickInterval(500);
        host.StepSeconds(0.1f);
        // The new pause ends 0.3 seconds after the start, though the first would have lasted until
        // 0.5. Input is thus still locked at 0.25 and free at 0.4.
        UIStateSystem.LockOfClickInterval(200);
        host.StepSeconds(0.15f);
        Assert.True(UIStateSystem.IsEventSystemLock(false));
        host.StepSeconds(0.15f);
        Assert.False(UIStateSystem.IsEventSystemLock(false));
    }

    [Fact]
    public void ViewsLockTheInputUntilTheLastHasMovedIn()
    {
        var arrived = "";
        Assert.True(Add("first", new ClipEvent(0.2f, "OnMotionEnd")).MotionOpen(() => arrived += "first "));
        // Without an OnMotionEnd event the view doesn't count as arrived when its 0.3 second clip
        // is over; it does so later, within the long step below.
        Assert.True(Add("endless").MotionOpen(() => arrived += "endless "));
        var cutOff = Add("cut off");
        cutOff.MotionOpen(null);
        // A view switched off in mid-motion must not hold the lock for good.
        cutOff.SceneObject.SetActive(false);

        host.StepSeconds(0.5f);
        Assert.Equal(("first ", true), (arrived, UIStateSystem.IsEventSystemLock(false)));
        host.StepSeconds(10);
        Assert.Equal(("first endless ", false), (arrived, UIStateSystem.IsEventSystemLock(false)));
    }

    [Fact]
    public void AViewWithoutAMotionIsThereAtOnce()
    {
        var arrived = false;
        // Add knows only "uiopen", so closing has no motion: the callback runs within the call,
        // the result is false and no lock is taken.
        Assert.False(Add("view").MotionClose(() => arrived = true));
        Assert.True(arrived);
        Assert.False(UIStateSystem.IsEventSystemLock(false));
    }

    private static UIMotion Add(string name, params ClipEvent[] events)
    {
        var view = new SceneObject(name, typeof(Animator));
        var clip = new AnimationClip { Name = "uiopen", Length = 0.3f, Events = events };
        view.GetComponent<Animator>().Controller = new AnimationController(new AnimationState("uiopen", clip));
        return view.AddComponent<UIMotion>();
    }
}
