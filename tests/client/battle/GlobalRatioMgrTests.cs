namespace Game.Tests;

public sealed class GlobalRatioMgrTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public GlobalRatioMgrTests() => TimerHeap.Reset();

    public void Dispose()
    {
        TimerHeap.Reset();
        host.Dispose();
    }

    [Fact]
    public void SlowMotionLastsAsLongAsThePlayerWasPromised()
    {
        GlobalRatioMgr.Instance.SetGlobalTimeRatio(0.5f, 60_000);
        GlobalRatioMgr.Instance.SetGlobalTimeRatio(0.25f, 100);
        Assert.Equal(0.25f, FrameClock.TimeScale);

        var steps = 0;
        for (; FrameClock.TimeScale == 0.25f && steps < 100; steps++)
        {
            Thread.Sleep(5);
            host.Step(0.005f);
            TimerHeap.Tick();
        }

        Assert.Equal(0.5f, FrameClock.TimeScale);
        Assert.InRange(steps, 1, 30);
    }
}
