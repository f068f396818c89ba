/*
 * Tests what spreads work over time: coroutine tasks, queued frame calls, timed overrides and tick
 * engines. Nothing runs by itself here; Frames and Tick step the headless host, and the callbacks
 * write into runs, whose order the assertions compare. TimerHeap is static, so it is cleared
 * before and after each test.
 */
using System.Collections;

namespace Game.Tests;

public class TaskTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> runs = new();

    public TaskTests() => TimerHeap.Clear();

    public void Dispose()
    {
        TimerHeap.Clear();
        host.Dispose();
    }

    [Fact]
    public void ATaskTellsThatItRanToItsEnd()
    {
        var task = XTaskManager.instance.StartTask(Steps(2), end => runs.Add("end " + end));
        Assert.True(task.isRunning);
        // Starting a task runs none of its steps; the first comes with the next frame.
        Assert.Empty(runs);

        Frames(2);
        task.Pause();
        Frames(3);
        Assert.Equal(["0", "1"], runs);

        task.Continue();
        // Both steps are done, so the next move of the enumerator finds its end and reports True.
        Frames(2);
        Assert.Equal(["0", "1", "end True"], runs);
        Assert.False(task.isRunning);
    }

    [Fact]
    public void AStoppedTaskEndsAlsoWhilePaused()
    {
        var task = XTaskManager.instance.StartTask(Steps(9), end => runs.Add("end " + end));
        // Paused before its first frame, the task has written no step, so the end notice stands
        // alone in the list.
        task.Pause();
        Frames(2);
        task.Stop();
        Frames(2);

        Assert.Equal(["end False"], runs);
    }

    [Fact]
    public void FrameCallsRunOneAFrame()
    {
        var calls = new FrameCall<int>(() => runs.Add("final"));
        calls.EnqueCommand(Add, 1, () => runs.Add("callback"));
        // A command without an action is dropped together with its callback.
        calls.EnqueCommand(null, 2, () => runs.Add("never"));
        calls.EnqueCommand(Add, 3, null);
        // Without a ClientApp in the scene nothing runs, but the commands stay queued for the next
        // Run.
        calls.Run(0);
        Assert.Empty(runs);

        new SceneObject("app").AddComponent<ClientApp>();
        calls.Run(0);
        Assert.Equal(["1", "callback"], runs);
        Frames(2);
        Assert.Equal(["1", "callback", "3"], runs);
        Frames(1);
        Assert.Equal(["1", "callback", "3", "final"], runs);

        void Add(int number) => runs.Add(number.ToString());
    }

    [Fact]
    public void TheNewestOverrideRulesUntilItsEnd()
    {
        // Overrides slow the game, also to a standstill, and end all the same.
        FrameClock.TimeScale = 0;
        var stack = new DS_TimerCMDStack(() => runs.Add("default"));
        stack.Push(new FuncWithEndTime(DateTime.MaxValue, () => runs.Add("long")));
        stack.Push(new FuncWithEndTime(DateTime.Now, () => runs.Add("over")));
        stack.Push(new FuncWithEndTime(DateTime.Now, () => runs.Add("short")));
        Tick();
        // The two overrides that end at once give way to the long one, which runs a second time.
        // The expired one in the middle gets no second turn.
        Assert.Equal(["long", "over", "short", "long"], runs);

        Tick();
        Assert.Equal(4, runs.Count);
        // Popping the last override brings back the default action.
        stack.Pop();
        Assert.Equal("default", runs[4]);
    }

    [Fact]
    public void TickedObjectsHearTheFramesLength()
    {
        var probe = new Probe();
        new TickEngine().Add(probe);
        // Two engines hold the same probe, so one frame reaches it twice.
        new TickEngine().Add(probe);
        host.Step(0.25f);

        Assert.Equal([0.25f, 0.25f], probe.Deltas);
    }

    private IEnumerator Steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            runs.Add(i.ToString());
            yield return null;
        }
    }

    private void Frames(int count)
    {
        for (var i = 0; i < count; i++)
        {
            host.Step(0.01f);
        }
    }

    private void Tick()
    {
        host.Step(0.1f);
        // With a time scale of 0 the game's clock stands still, so the heap is given real time by
        // hand.
        TimerHeap.TickReal(0.1f);
    }

    private class Probe : ITickable
    {
        public readonly List<float> Deltas = new();

        public void Tick(float delta) => Deltas.Add(delta);
    }
}
