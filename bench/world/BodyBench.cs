/*
 * Measures what walking bodies and path searches cost per frame on a ground of 120 by 120 with 200
 * walls. Run builds the scene once and passes it through a series of Measure calls, each of which
 * runs an action and one host step per frame and prints the spread of times. The order matters:
 * the first frame is taken apart, an idle run gives the base to compare with, and later runs use
 * the same walls, walkers and gate. All placing and turning draws on one seeded Dice, so an added
 * draw shifts everything after it.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;

/// <summary>
/// 100 people who walk among 200 walls and drop to the ground as the game lets them, and 20 who ask for a way every half
/// second while a gate opens and closes. Both as shares of a frame of 33 ms.
/// </summary>
public static class BodyBench
{
    private const float Frame = 1f / 30;
    private const int Frames = 600;
    private const float Size = 120;

    private static readonly Random Dice = new(7);

    public static void Run()
    {
        using var host = new EngineHost(HostOptions.Headless);
        var ground = new SceneObject("ground") { Layer = 8 };
        ground.AddComponent<GroundCollider>().Size = new Vector2(Size);
        var heights = ground.GetComponent<GroundCollider>()!.Heights;
        // A grid of 101 by 101 heights that wave between -1 and 1, so walkers really have to be
        // set to the ground.
        heights.AddRange(Enumerable.Range(0, 101 * 101).Select(i => MathF.Sin(i * 0.01f)));
        ground.AddComponent<WalkableArea>().Outline = [new(-Size / 2, -Size / 2), new(Size / 2, -Size / 2), new(Size / 2, Size / 2), new(-Size / 2, Size / 2)];
        for (var i = 0; i < 200; i++)
        {
            AddWall(i);
        }
        var walkers = Enumerable.Range(0, 100).Select(i => AddWalker(i)).ToArray();
        var gate = new SceneObject("gate").AddComponent<WalkableHole>();
        gate.Outline = [new(-6, -1), new(6, -1), new(6, 1), new(-6, 1)];

        Measure("first frame", 1, host, static () => { });
        Measure("nothing", Frames, host, static () => { });
        Measure("100 walk", Frames, host, () => Array.ForEach(walkers, static walker => walker.Step()));

        // An even number of switches leaves the gate as it was before.
        Measure("a gate opens or shuts", 100, host, () => gate.Enabled = !gate.Enabled);
        var corners = new List<Vector3>();
        var frame = 0;
        Measure("20 ask", Frames, host, () =>
        {
            frame++;
            // Every 60 frames of 1/30 second, so the gate switches each two seconds, ten times in
            // the run.
            if (frame % 60 == 0)
            {
                gate.Enabled = !gate.Enabled;
            }
            // Spreads 20 askers over 15 frames, half a second: frame 3 serves numbers 3 and 18,
            // frame 7 only number 7. So a frame has one or two searches, not 20 at once.
            for (var i = frame % 15; i < 20; i += 15)
            {
                Navigation.CalculatePath(Place(), Place(), corners);
            }
        });
    }

    private static void AddWall(int number)
    {
        var wall = new SceneObject("wall" + number);
        wall.Transform.Position = Place();
        wall.Transform.LocalEulerAngles = new Vector3(0, Dice.Next(360), 0);
        var size = new Vector3(1 + Dice.NextSingle() * 3, 4, 1 + Dice.NextSingle() * 3);
        wall.AddComponent<BoxCollider>().Size = size;
        // Every second wall also cuts a hole into the walkable area, 0.4 wider on each side, a
        // little more than a walker's radius of 0.35. The others stop bodies but don't change the
        // paths.
        if (number % 2 == 0)
        {
            var (x, z) = (size.X / 2 + 0.4f, size.Z / 2 + 0.4f);
            wall.AddComponent<WalkableHole>().Outline = [new(-x, -z), new(x, -z), new(x, z), new(-x, z)];
        }
    }

    private static Walker AddWalker(int number)
    {
        var person = new SceneObject("walker" + number);
        person.Transform.Position = Place();
        // The centre lies at half the height, so the position of the person is at the feet and can
        // be set to the ground directly.
        var body = person.AddComponent<CharacterController>();
        (body.Center, body.Radius, body.Height) = (new Vector3(0, 0.9f, 0), 0.35f, 1.8f);
        return new Walker(body);
    }

    /// <summary>
    /// From -57 to 57 on both axes, which keeps a margin of 3 to the edge of the ground.
    /// </summary>
    private static Vector3 Place() => new((Dice.NextSingle() - 0.5f) * Size * 0.95f, 0, (Dice.NextSingle() - 0.5f) * Size * 0.95f);

    private static void Measure(string what, int frames, EngineHost host, Action act)
    {
        var times = new double[frames];
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            act();
            host.Step(Frame);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        Array.Sort(times);
        // Dividing by 0.33 gives percent of 33 ms: 3.3 ms print as 10.0 %. A single frame puts
        // each index at 0, and with 100 frames the one in a hundred is the longest itself.
        Console.WriteLine($"{what}: {times.Average():0.000} ms a frame ({times.Average() / 0.33:0.0} %), median {times[frames / 2]:0.000}, "
            + $"one in a hundred {times[frames * 99 / 100]:0.000}, longest {times[^1]:0.000}, {garbage / frames} bytes");
    }

    private sealed class Walker(CharacterController body)
    {
        /// <summary>
        /// One list for all walkers, who step one after another, so a cast needs no list of its
        /// own.
        /// </summary>
        private static readonly List<RaycastHit> Hits = [];
        private Vector3 speed;
        private int left;

        public void Step()
        {
            // Zero at the start, so the first step picks a direction. A draw of 20 lasts 21 steps,
            // the one that draws included.
            if (left-- <= 0)
            {
                left = Dice.Next(20, 90);
                var (sin, cos) = MathF.SinCos(Dice.NextSingle() * MathF.Tau);
                speed = new Vector3(sin, 0, cos) * 5;
            }
            body.Move(speed * Frame);
            var place = body.Transform.Position;
            // Looks from 30 above the walker to 15 below it, and only at layer 8, which Run gives
            // to the ground; walls are not hit. Without a hit the height stays.
            Physics.RaycastAll(place + Vector3.UnitY * 30, -Vector3.UnitY, 45, 1 << 8, Hits);
            if (Hits.Count > 0)
            {
                body.Transform.Position = Hits[0].Point;
            }
        }
    }
}
