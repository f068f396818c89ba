/*
 * Tests the static TimerHeap with a clock moved by hand: Pass steps the engine host and then lets
 * the heap run what is due. The heap is reset around each test, which also makes the timer numbers
 * start at 1 again. Callbacks write into runs, and the assertions read from it what ran and how
 * often.
 */
namespace Game.Tests;

public class TimerHeapTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> runs = new();

    public TimerHeapTests() => TimerHeap.Reset();

    public void Dispose()
    {
        // The pause is static as well and would hold back the timers of the next test.
        TimerHeap.Pause(false);
        TimerHeap.Reset();
        host.Dispose();
    }

    [Fact]
    public void TimersRunWhenDueInDueOrder()
    {
        Assert.Equal(1u, TimerHeap.AddTimer(200, 0, () => runs.Add("late")));
        // An interval of 0 or -1 makes a timer run once.
        Assert.Equal(2u, TimerHeap.AddTimer(100, -1, runs.Add, "early"));
        TimerHeap.AddTimer(100, 100, (a, b) => runs.Add(a + b), "re", "peat");

        Pass(100);
        // A timer due at 100 doesn't run at exactly 100; the clock must have gone past it.
        Assert.Empty(runs);
        Pass(2);
        // Two timers share one due time and their order is left open, so the lists are sorted
        // before comparing.
        Assert.Equal(["early", "repeat"], runs.Order());
        Pass(100);
        Assert.Equal(["late", "repeat"], runs.Skip(2).Order());
    }

    [Fact]
    public void ALateRepeatingTimerCatchesUp()
    {
        TimerHeap.AddTimer(99, 100, () => runs.Add("x"));

        Pass(300, tick: false);
        Pass(300, tick: false);
        Pass(300, tick: false);
        Pass(200);
        // At 1100 the due times 99, 199 and so on up to 1099 have passed, which makes 11 runs in a
        // single tick.
        Assert.Equal(11, runs.Count);
        Pass(99);
        Assert.Equal(11, runs.Count);
    }

    [Fact]
    public void CallbacksMayChangeTheTimers()
    {
        uint id = 0;
        id = TimerHeap.AddTimer(0, 10, () =>
        {
            runs.Add("self");
            TimerHeap.DelTimer(id);
            // Even with no delay, a timer added by a callback waits for the next tick.
            TimerHeap.AddTimer(0, 0, () => runs.Add("next"));
        });

        Pass(100);
        Assert.Equal(["self"], runs);
        Pass(100);
        Pass(100);
        Assert.Equal(["self", "next"], runs);
    }

    [Fact]
    public void AFailingCallbackLeavesTheOthersForTheNextTick()
    {
        TimerHeap.AddTimer(0, 0, () => throw new InvalidOperationException());
        TimerHeap.AddTimer(5, 0, () => runs.Add("x"));

        Assert.Throws<InvalidOperationException>(() => Pass(10));
        // The failed timer is already off the heap, so this tick doesn't throw again and reaches
        // the other one.
        Pass(0);
        Assert.Equal(["x"], runs);
    }

    [Fact]
    public void APauseHoldsWhatIsDue()
    {
        TimerHeap.AddTimer(10, 0, () => runs.Add("x"));
        TimerHeap.Pause(true);
        Pass(100);
        Assert.Empty(runs);

        TimerHeap.Pause(false);
        // Time went on during the pause, so the timer is due without another step.
        Pass(0);
        Assert.Equal(["x"], runs);
    }

    [Fact]
    public void ATimerCanRunAtOnce()
    {
        var id = TimerHeap.AddTimer(10, 10, () => runs.Add("x"));
        TimerHeap.ExecuteImmediately(id);
        // The first call took the timer off the heap although it repeats, so this one finds
        // nothing.
        TimerHeap.ExecuteImmediately(id);
        Pass(100);

        Assert.Equal(["x"], runs);
    }

    private void Pass(int milliseconds, bool tick = true)
    {
        host.Step(milliseconds / 1000f);
        if (tick)
        {
            TimerHeap.Tick();
        }
    }
}
