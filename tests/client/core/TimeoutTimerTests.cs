/*
 * Tests two ways of measuring time: TimeoutTimer, which reports from the real clock, and
 * TimerInterval, which is asked once per frame of a headless host.
 */
namespace Game.Tests;

public class TimeoutTimerTests
{
    [Fact]
    public void SilenceEndsInATimeOutAndAStopInNone()
    {
        using var over = new ManualResetEventSlim();
        var told = new List<object>();
        var stopped = Watch("stopped");
        stopped.Stop();
        var watch = Watch("silent");
        // Added after told.Add, so the name is already in the list when the waiting test wakes up.
        watch.TimeOver += _ => over.Set();

        Assert.True(over.Wait(Patience.Span));
        Assert.Equal(["silent"], told);
        Assert.False(watch.HasStarted);

        TimeoutTimer Watch(string name)
        {
            var timer = new TimeoutTimer(name) { Timeout = 1 };
            timer.Timeout = 0;
            timer.TimeOver += told.Add;
            timer.Start();
            return timer;
        }
    }

    [Fact]
    public void IntervalsAreOverWhenTheirTimeHasPassed()
    {
        using var host = new EngineHost(HostOptions.Headless);
        var interval = new SceneObject("interval").AddComponent<TimerInterval>();
        interval.Circle1 = 0.5f;
        var over = new List<bool>();
        for (var i = 0; i < 4; i++)
        {
            host.Step(0.25f);
            // A true answer also begins the next interval, so with steps of 0.25 every second
            // question is answered with true.
            over.Add(interval.IsTime1Over());
        }

        Assert.Equal([false, true, false, true], over);
        // The fourth answer has just begun a new interval; the reset makes it count as over
        // without any time passing.
        interval.ResetTime1();
        Assert.True(interval.IsTime1Over());
    }
}
