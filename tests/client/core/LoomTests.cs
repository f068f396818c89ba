/*
 * Tests Loom, which runs queued actions on the main thread and others in the background. The
 * test's own thread plays the main thread: nothing queued runs until host.Step makes a frame, and
 * runs records the order. Every test has a headless host of its own.
 */
using System.Net.NetworkInformation;

namespace Game.Tests;

public class LoomTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> runs = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void PostedActionsRunInTheNextFrame()
    {
        Assert.NotNull(Loom.Current);
        // The thread is joined so that "a" is surely queued before "b". What an action queues
        // while it runs waits for the next frame, as "c" does.
        OnAnotherThread(() => Loom.QueueOnMainThread(() =>
        {
            runs.Add("a");
            Loom.QueueOnMainThread(() => runs.Add("c"));
        })).Join();
        Loom.QueueOnMainThread(() => runs.Add("b"));
        Assert.Empty(runs);

        host.Step(0.1f);
        Assert.Equal(["a", "b"], runs);
        host.Step(0.1f);
        Assert.Equal(["a", "b", "c"], runs);
    }

    [Fact]
    public void DelayedActionsFollowGameTimeInPostingOrder()
    {
        Loom.QueueOnMainThread(() => runs.Add("late"), 0.25f);
        Loom.QueueOnMainThread(() => runs.Add("early"), 0.15f);
        Loom.QueueOnMainThread(() => runs.Add("past"), -1);
        Loom.QueueOnMainThread(() => runs.Add("now"));

        // Delays count in game time, which stands still at scale 0. Only the action without a
        // delay and the one already due run then.
        FrameClock.TimeScale = 0;
        host.Step(0.3f);
        Assert.Equal(["now", "past"], runs);
        FrameClock.TimeScale = 1;
        host.Step(0.3f);
        // Both are due after 0.3 seconds and run as posted, although "early" had the shorter
        // delay.
        Assert.Equal(["late", "early"], runs.Skip(2));
    }

    [Fact]
    public void AFailingActionLosesNoOther()
    {
        using var log = new LogRecorder();
        Loom.QueueOnMainThread(() => throw new InvalidOperationException());
        Loom.QueueOnMainThread(() => runs.Add("a"));
        host.Step(0.1f);
        host.Step(0.1f);

        Assert.Equal(["a"], runs);
    }

    [Fact]
    public void AtMostEightBackgroundActionsRunAtOnce()
    {
        using var gate = new ManualResetEventSlim();
        using var log = new LogRecorder();
        var running = 0;
        for (var i = 0; i < 8; i++)
        {
            Assert.Null(Loom.RunAsync(Work));
        }
        // Eight actions wait at the gate and fill every place. RunAsync blocks its caller until
        // one is free, so the ninth call needs a thread of its own.
        var ninth = OnAnotherThread(() => Loom.RunAsync(Work));
        Assert.False(ninth.Join(50));

        gate.Set();
        // All nine end in a logged error, so the ninth got its place from an action that had
        // thrown.
        Assert.True(ninth.Join(Patience.Span) && Patience.Until(() => log.Errors.Count == 9));

        void Work()
        {
            // Counted with Interlocked, since up to eight threads change it at once.
            Assert.True(Interlocked.Increment(ref running) <= 8);
            gate.Wait();
            Interlocked.Decrement(ref running);
            throw new InvalidOperationException("a failure gives its place back as well");
        }
    }

    [Fact]
    public void ANewDispatcherFollowsADestroyedOne()
    {
        var first = Loom.Current;
        Loom.QueueOnMainThread(() => runs.Add("lost"));
        // The actions still queued go down with their dispatcher, so "lost" never runs, and
        // Current provides a new one.
        EngineObject.DestroyNow(first.SceneObject);

        Assert.True(Loom.Current);
        Assert.NotSame(first, Loom.Current);
        host.Step(0.1f);
        Assert.Empty(runs);
    }

    [Fact]
    public void TheFirstPingToAnswerIsTold()
    {
        // The test decides when this ping answers, and the other one never does. Each task leads
        // to the arguments its callback gets.
        var answer = new TaskCompletionSource<PingReply>();
        var pings = new XDict<Task<PingReply>, object[]>
        {
            [new TaskCompletionSource<PingReply>().Task] = ["slow"],
            [answer.Task] = ["fast"],
        };
        Action<object[]> callback = who => runs.Add((string)who[0]);
        Loom.Current.StartRoutine(Loom.Current.CheckPingComplete(new object[] { callback, pings }));
        host.StepSeconds(1);
        Assert.Empty(runs);

        // The reply is null, so what counts is that the task is complete, not what it carries.
        answer.SetResult(null);
        host.StepSeconds(1);
        Assert.Equal(["fast"], runs);
    }

    private static Thread OnAnotherThread(Action work)
    {
        var thread = new Thread(() => work());
        thread.Start();
        return thread;
    }
}
