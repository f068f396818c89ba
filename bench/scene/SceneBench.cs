/*
 * Compares the cost of stepping a headless engine full of small behaviours with calling their
 * methods in a loop. Both sides run the same body, since `Counter.Count` forwards to `Update`, so
 * the ratio shows what the engine adds. The median of seven rounds is printed, and then the bytes
 * that further steps allocate on this thread.
 */
using System.Diagnostics;
using Engine;

/// <summary>5,000 objects with one callback a frame, against the same methods called from a plain array.</summary>
public static class SceneBench
{
    private const int Objects = 5_000;
    private const int Frames = 2_000;

    public static void Run()
    {
        using var host = new EngineHost(HostOptions.Headless);
        var counters = new Counter[Objects];
        for (var i = 0; i < Objects; i++)
        {
            counters[i] = new SceneObject("counter").AddComponent<Counter>();
        }
        // Runs before any timing, so that start-up work of the new objects doesn't count.
        host.StepSeconds(2);

        var ratios = new List<double>();
        for (var round = 0; round < 7; round++)
        {
            // Both sides run the same number of frames, so the totals can be divided directly.
            // Each round forms its own ratio from two neighbouring runs.
            var direct = Time(() => CallAll(counters));
            ratios.Add(Time(() => host.Step(0.001f)) / direct);
        }
        ratios.Sort();
        Console.WriteLine($"a frame of {Objects} callbacks / the calls alone: {ratios[ratios.Count / 2]:0.00} (limit 3)");

        var allocated = GC.GetAllocatedBytesForCurrentThread();
        host.StepSeconds(5);
        Console.WriteLine($"allocated by 300 steady frames: {GC.GetAllocatedBytesForCurrentThread() - allocated} bytes");
    }

    private static void CallAll(Counter[] counters)
    {
        foreach (var counter in counters)
        {
            counter.Count();
        }
    }

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
        {
            frame();
        }
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    private sealed class Counter : Behaviour
    {
        private long total;

        /// <summary>
        /// `Update` is protected, so the plain loop needs this public way in.
        /// </summary>
        public void Count() => Update();

        protected override void Update() => total += FrameClock.FrameCount;
    }
}
