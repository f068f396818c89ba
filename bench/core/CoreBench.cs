/*
 * Measures the event dispatcher and the timer heap as ratios: each time is set against a simpler
 * or smaller case from the same run, so the result depends less on the machine. Nanoseconds warms
 * an action up and returns its best round, and Print shows the ratio with both times. The timer
 * heap is shared by the whole process, so the timer measurements reset it before they fill it.
 */
using System.Diagnostics;
using Game;

/// <summary>Events and timers against the least that could do the same, in one run.</summary>
public static class CoreBench
{
    private const int Timers = 10_000;

    /// <summary>
    /// Changed by the listeners, so that their calls have an effect.
    /// </summary>
    private static int heard;

    public static void Run()
    {
        Broadcast();
        TickOverPending();
        AddAndDelete();
    }

    private static void Broadcast()
    {
        const string Name = "CoreBench.TenListeners";
        var listeners = new Callback<int>[10];
        for (var i = 0; i < listeners.Length; i++)
        {
            var listener = new Listener();
            listeners[i] = listener.Hear;
            EventDispatcher.AddListener(Name, listeners[i]);
        }
        // The same ten delegates from a plain loop, the least that a broadcast has to do.
        var direct = Nanoseconds(100_000, () =>
        {
            foreach (var listener in listeners)
            {
                listener(1);
            }
        });
        Print("broadcast to ten listeners / ten direct calls", Nanoseconds(100_000, () => EventDispatcher.Broadcast(Name, 1)), direct);

        // Read after the timed rounds, when what the first calls allocate once is already past.
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 1000; i++)
        {
            EventDispatcher.Broadcast(Name, 1);
        }
        Console.WriteLine($"  allocated by 1000 of them: {GC.GetAllocatedBytesForCurrentThread() - allocated} bytes");
    }

    private static void TickOverPending()
    {
        TimerHeap.Reset();
        // One timer far ahead gives the tick something to look at but nothing to run.
        TimerHeap.AddTimer(uint.MaxValue / 2, 0, () => heard++);
        var one = Nanoseconds(100_000, TimerHeap.Tick);
        Fill(Timers);
        // The 10,000 join the one already pending. A ratio near 1 means that a tick's cost doesn't
        // grow with their number.
        Print($"tick over {Timers} pending timers / over one", Nanoseconds(100_000, TimerHeap.Tick), one);
    }

    private static void AddAndDelete()
    {
        var small = PerTimer(Timers / 10);
        var large = PerTimer(Timers);
        Print($"one of {Timers} timers added and deleted / one of {Timers / 10}", large, small);
        // For one timer, log 10,000 / log 1,000 is 4 / 3, or 1.33; a scan grows with the count
        // itself, 10,000 / 1,000.
        Console.WriteLine($"  n log n would be {Math.Log(Timers) / Math.Log(Timers / 10):0.00}, a scan for the key 10");

        // One call handles the whole batch, so its time is divided by the count. Filling and
        // shuffling are included for both sizes.
        static double PerTimer(int count) => Nanoseconds(20, () =>
        {
            TimerHeap.Reset();
            foreach (var id in Fill(count))
            {
                TimerHeap.DelTimer(id);
            }
        }) / count;
    }

    /// <summary>Timers far ahead in no order; their ids come back in another.</summary>
    private static uint[] Fill(int count)
    {
        // The fixed seed gives the same times and the same order of deletion in every run.
        var random = new Random(1);
        var ids = new uint[count];
        for (var i = 0; i < count; i++)
        {
            ids[i] = TimerHeap.AddTimer((uint)random.Next(1_000_000, 2_000_000), 0, Nothing);
        }
        random.Shuffle(ids);
        return ids;
    }

    private static void Nothing()
    {
    }

    /// <summary>Of one call, in the best of many rounds.</summary>
    private static double Nanoseconds(int calls, Action action)
    {
        // At least 300 ms of running lets the runtime compile the hot code before anything is
        // timed.
        for (var warmUp = Stopwatch.StartNew(); warmUp.ElapsedMilliseconds < 300;)
        {
            action();
        }
        var best = double.MaxValue;
        for (var round = 0; round < 30; round++)
        {
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < calls; i++)
            {
                action();
            }
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalNanoseconds / calls);
        }
        return best;
    }

    private static void Print(string what, double value, double by) =>
        Console.WriteLine($"{what}: {value / by:0.00} ({value:0.0} ns / {by:0.0} ns)");

    private sealed class Listener
    {
        public void Hear(int number) => heard += number;
    }
}
