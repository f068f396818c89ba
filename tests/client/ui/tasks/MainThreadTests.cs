/*
 * Checks that tasks, routines and posted actions move between threads as they should. The host
 * stands for the main loop: what is meant for the main thread waits until Step is called, so each
 * test looks at the results before and after a step. Lines added to runs record what ran and in
 * which order.
 */
using System.Collections;
using Game.Tests;

namespace Foundation.Tests;

public sealed class MainThreadTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<string> runs = [];

    /// <summary>
    /// Field initializers run before this body, so the host exists by the time the task manager is
    /// set up.
    /// </summary>
    public MainThreadTests() => TaskManager.ConfirmInit();

    public void Dispose() => host.Dispose();

    [Fact]
    public void WorkOnAnotherThreadComesBackWithItsResult()
    {
        var main = Environment.CurrentManagedThreadId;
        // Holds the work back until all listeners are added; otherwise it could finish first and
        // they would run on the test's own thread.
        using var start = new ManualResetEventSlim();
        using var end = new ManualResetEventSlim();
        var task = Task.Run(() =>
        {
            start.Wait();
            return Environment.CurrentManagedThreadId;
        });
        ((Task)task).ContinueWith(_ => runs.Add("plain"));
        // A listener that throws must not keep those after it from running; if it did, end would
        // not be set.
        task.ContinueWith(_ => throw new InvalidOperationException("a listener's own trouble"));
        task.ContinueWith(_ => Task.RunOnMain(() => runs.Add($"main {Environment.CurrentManagedThreadId == main}")));
        // Listeners run in the order they were added, so once this one has run, "plain" is in the
        // list and the main thread action is queued.
        task.ContinueWith(_ => end.Set());
        start.Set();
        end.Wait();
        Assert.Equal(["plain"], runs);
        Assert.NotEqual(main, task.Result);
        host.Step(0.1f);
        // The task is already done, so this listener runs within the call and needs no step.
        task.ContinueWith(_ => runs.Add("late"));
        Assert.Equal(["plain", "main True", "late"], runs);
        Assert.True(task.IsSuccess);
    }

    [Fact]
    public void AFailureStaysInItsTask()
    {
        var task = Task.RunOnCurrent<string>(_ => throw new InvalidOperationException("no luck"), "");
        Assert.True(task.IsFaulted);
        Assert.Equal("no luck", Assert.Throws<InvalidOperationException>(() => task.ThrowIfFaulted()).Message);
        // The function throws whenever it runs, so success after Start shows that a disposed task
        // no longer carries its old work or failure.
        task.Dispose();
        task.Start();
        Assert.True(task.IsSuccess);
    }

    [Fact]
    public void ARoutineCompletesItsTask()
    {
        var task = Task.RunCoroutine<int>(Count);
        Assert.True(task.IsRunning);
        host.Step(0.1f);
        host.Step(0.1f);
        host.Step(0.1f);
        Assert.Equal((true, 7), (task.IsSuccess, task.Result));

        // The routine gets its own task and sets the result itself; the task counts as successful
        // after the routine has ended.
        static IEnumerator Count(Task<int> task)
        {
            yield return null;
            task.Result = 7;
        }
    }

    [Fact]
    public void WhatOtherThreadsPostRunsInOrder()
    {
        using var log = new LogRecorder();
        var worker = new Thread(() =>
        {
            TaskManager.RunOnMainThread(() => runs.Add("action"));
            TaskManager.RunOnMainThread(() => throw new InvalidOperationException("no luck"));
            TaskManager.RunOnMainThread(() => runs.Add("next action"));
            TaskManager.StartRoutine(Steps());
            Logger.LogError("trouble");
        });
        worker.Start();
        // Everything is posted before the step, so the order below does not depend on thread
        // timing.
        worker.Join();
        Assert.Empty(runs);
        host.Step(0.1f);
        // The routine was posted after the actions but runs before them, while the actions keep
        // their order. The one that throws is logged and the next still runs, which puts its error
        // behind "trouble".
        Assert.Equal(["routine", "action", "next action"], runs);
        Assert.Equal(["trouble", "InvalidOperationException: no luck"], log.Errors);

        IEnumerator Steps()
        {
            runs.Add("routine");
            yield return null;
        }
    }
}
