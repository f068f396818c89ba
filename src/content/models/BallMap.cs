using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// The ball on which one explores, cut into 72 blocks: twelve have five sides, all others six. The tiles of its model and
/// the table of which blocks touch come from here.
/// </summary>
public sealed class BallMap
{
    public const string TableFile = "tables/ballblocks.txt";

    private const int Rounds = 40;
    private const int Mines = 8;

    private readonly List<Vector3> middles = [];

    private BallMap()
    {
        // Each of the 20 faces between the twelve has three more blocks, turned a little: none lies on an edge.
        var corners = Corners();
        middles.AddRange(corners);
        foreach (var (a, b, c) in Faces(corners))
        {
            middles.AddRange([Between(a, b, c), Between(b, c, a), Between(c, a, b)]);
        }
        for (var round = 0; round < Rounds; round++)
        {
            Spread();
        }
        Blocks = MakeBlocks();
    }

    public static BallMap Instance => field ??= new BallMap();

    /// <summary>Those with five sides come first.</summary>
    public IReadOnlyList<BallBlock> Blocks { get; }

    /// <summary>Rows of YBanKuaiSuoYin. Each block counts among those around it, so that one can fight where one stands.</summary>
    public IEnumerable<string> WriteTable()
    {
        yield return "# Written by \"dotnet run --project src/content -- ball\": change src/content/models/BallMap.cs instead";
        yield return "YBanKuaiSuoYin";
        yield return "ballId | num | pentagon | mine | around";
        var mines = ChooseMines();
        foreach (var (index, block) in Blocks.Index())
        {
            var around = string.Join(',', block.Around.Prepend(index).Select(other => Blocks[other].Name));
            yield return string.Create(CultureInfo.InvariantCulture, $"{block.Name}    | {index + 1,-3} | {(block.Around.Length == 5 ? 1 : 0)}        | {(mines.Contains(index) ? 1 : 0)}    | {around}");
        }
    }

    /// <summary>Blocks with six sides that lie far from each other and from the first block.</summary>
    private HashSet<int> ChooseMines()
    {
        var chosen = new HashSet<int> { 0 };
        while (chosen.Count <= Mines)
        {
            chosen.Add(Enumerable.Range(0, Blocks.Count)
                .Where(index => Blocks[index].Around.Length > 5)
                .MaxBy(index => chosen.Min(other => Vector3.Distance(Blocks[other].Middle, Blocks[index].Middle))));
        }
        chosen.Remove(0);
        return chosen;
    }

    private static List<Vector3> Corners()
    {
        var golden = (1 + MathF.Sqrt(5)) / 2;
        return [.. from turn in Enumerable.Range(0, 3) from x in (float[])[-1, 1] from y in (float[])[-golden, golden] select Vector3.Normalize(turn switch
        {
            0 => new Vector3(0, x, y),
            1 => new Vector3(x, y, 0),
            _ => new Vector3(y, 0, x),
        })];
    }

    /// <summary>Threes that lie as near as can be, all wound the same way.</summary>
    private static IEnumerable<(Vector3 A, Vector3 B, Vector3 C)> Faces(List<Vector3> points)
    {
        for (var i = 0; i < points.Count; i++)
        {
            for (var j = i + 1; j < points.Count; j++)
            {
                for (var k = j + 1; k < points.Count; k++)
                {
                    var normal = Vector3.Cross(points[j] - points[i], points[k] - points[i]);
                    if (normal.LengthSquared() < 1e-8f)
                    {
                        continue;
                    }
                    normal = Vector3.Normalize(normal);
                    var height = Vector3.Dot(normal, points[i]);
                    if (points.TrueForAll(other => Vector3.Dot(normal, other) < height + 1e-4f))
                    {
                        yield return (points[i], points[j], points[k]);
                    }
                    else if (points.TrueForAll(other => Vector3.Dot(normal, other) > height - 1e-4f))
                    {
                        yield return (points[i], points[k], points[j]);
                    }
                }
            }
        }
    }

    private static Vector3 Between(Vector3 near, Vector3 a, Vector3 b) => Vector3.Normalize((near * 4 + a + b * 2) / 7);

    /// <summary>Each moves to the middle of its own block, which makes them more alike in size.</summary>
    private void Spread()
    {
        var blocks = MakeBlocks();
        for (var i = 0; i < middles.Count; i++)
        {
            middles[i] = Vector3.Normalize(blocks[i].Corners.Aggregate(Vector3.Zero, static (sum, corner) => sum + corner));
        }
    }

    private List<BallBlock> MakeBlocks()
    {
        var touching = middles.ConvertAll(static _ => new HashSet<int>());
        var corners = middles.ConvertAll(static _ => new List<Vector3>());
        foreach (var (a, b, c) in Faces(middles))
        {
            var corner = Vector3.Normalize(Vector3.Cross(b - a, c - a));
            int[] three = [middles.IndexOf(a), middles.IndexOf(b), middles.IndexOf(c)];
            foreach (var one in three)
            {
                corners[one].Add(corner);
                touching[one].UnionWith(three);
            }
        }
        return [.. middles.Select((middle, index) =>
        {
            touching[index].Remove(index);
            var turn = Rotations.Look(middle, corners[index][0]);
            var (right, up) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn));
            var ordered = corners[index].OrderBy(corner => MathF.Atan2(Vector3.Dot(corner, up), Vector3.Dot(corner, right)));
            return new BallBlock(index < 12 ? $"p{index + 1:00}" : $"h{index - 11:00}", middle, turn, [.. ordered], [.. touching[index].Order()]);
        })];
    }
}

/// <param name="Middle">on a ball of radius 1, as the corners</param>
/// <param name="Turn">its own z axis leads out of the ball</param>
/// <param name="Corners">in the order around it</param>
/// <param name="Around">the places of its neighbours in the list</param>
public sealed record BallBlock(string Name, Vector3 Middle, Quaternion Turn, Vector3[] Corners, int[] Around);
