namespace Game.Tests;

public sealed class GlobalRatioMgrTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public GlobalRatioMgrTests() => TimerHeap.Clear();

    public void Dispose()
    {
        TimerHeap.Clear();
        host.Dispose();
    }

    [Fact]
    public void SlowMotionLastsAsLongAsThePlayerWasPromised()
    {
        GlobalRatioMgr.Instance.SetGlobalTimeRatio(0.5f, 60_000);
        GlobalRatioMgr.Instance.SetGlobalTimeRatio(0.25f, 100);
        Assert.Equal(0.25f, FrameClock.TimeScale);

        TimerHeap.TickReal(0.09f);
        Assert.Equal(0.25f, FrameClock.TimeScale);
        TimerHeap.TickReal(0.02f);
        Assert.Equal(0.5f, FrameClock.TimeScale);
    }

    [Fact]
    public void ThePauseOutlastsTheSlowMotion()
    {
        GlobalRatioMgr.Instance.SetGlobalTimeRatio(0.25f, 100);
        Utils.PauseGame(true);
        TimerHeap.TickReal(0.11f);
        Assert.Equal(0, FrameClock.TimeScale);

        Utils.PauseGame(false);
        Assert.Equal(AppConst.GlobalTimeScale, FrameClock.TimeScale);
    }
}
