using System.Numerics;

namespace ContentBuilder;

/// <summary>A sheet that hangs around a body from its first ring to its last: skirts, mantles, coat tails.</summary>
public sealed class Cloth(IReadOnlyList<Ring> rings)
{
    public int Sides { get; init; } = 24;

    /// <summary>The turns, in radians, between which it hangs.</summary>
    public (float From, float To) Arc { get; init; } = (0, MathF.Tau);

    public float Thickness { get; init; } = 0.012f;

    /// <summary>How many folds it has, and how deep they are at the hem as a part of the radius.</summary>
    public Vector2 Folds { get; init; }

    /// <summary>Metres along the hem and the open sides that count to the trim.</summary>
    public float TrimWidth { get; init; }

    private bool IsOpen => Arc.To - Arc.From < MathF.Tau - 1e-3f;

    /// <summary>A line across the sheet. The value is a ring's place in the list or a turn; the way to it counts in metres.</summary>
    private readonly record struct Seam(float Value, float Way, bool IsTrim);

    public Solid Sew()
    {
        var solid = new Solid();
        var rows = CutTrim(FindRows(), false);
        var columns = IsOpen ? CutTrim(FindColumns(), true) : FindColumns();
        foreach (var inwards in (ReadOnlySpan<float>)[0, Thickness])
        {
            foreach (var row in rows)
            {
                var ring = RingAt(row.Value);
                var depth = Folds.Y * row.Way / rows[^1].Way;
                foreach (var column in columns)
                {
                    if (row.IsTrim || column.IsTrim)
                    {
                        solid.Trim.Add(solid.Points.Count);
                    }
                    solid.Points.Add(ring.At(column.Value, 1 + depth * MathF.Cos(Folds.X * column.Value), inwards));
                }
            }
        }
        Close(solid, rows.Count, columns.Count);
        return solid;
    }

    private Ring RingAt(float place)
    {
        var i = Math.Min((int)place, rings.Count - 2);
        return Ring.Between(rings[i], rings[i + 1], place - i);
    }

    private List<Seam> FindRows()
    {
        const float Side = MathF.PI * 0.75f;
        return Measure(
            [.. Enumerable.Range(0, rings.Count).Select(i => (float)i)],
            (from, to) => Vector3.Distance(rings[(int)from].At(Side), rings[(int)to].At(Side)));
    }

    private List<Seam> FindColumns()
    {
        var radius = rings.Average(r => (r.Across + r.Back) / 2);
        return Measure(
            [.. Enumerable.Range(0, Sides + 1).Select(i => float.Lerp(Arc.From, Arc.To, i / (float)Sides))],
            (from, to) => (to - from) * radius);
    }

    private static List<Seam> Measure(float[] values, Func<float, float, float> distance)
    {
        var seams = new List<Seam> { new(values[0], 0, false) };
        foreach (var value in values.Skip(1))
        {
            seams.Add(new Seam(value, seams[^1].Way + distance(seams[^1].Value, value), false));
        }
        return seams;
    }

    /// <summary>Marks the strip at the end, or at both; where it begins two seams lie on each other, one of each colour.</summary>
    private List<Seam> CutTrim(List<Seam> seams, bool isAtBothEnds)
    {
        var length = seams[^1].Way;
        if (TrimWidth <= 0 || TrimWidth * 2 > length)
        {
            return seams;
        }
        var last = length - TrimWidth;
        var first = isAtBothEnds ? TrimWidth : -1;
        var result = seams.ConvertAll(s => s with { IsTrim = s.Way > last || s.Way < first });
        InsertCut(result, last, false);
        if (isAtBothEnds)
        {
            InsertCut(result, first, true);
        }
        return result;
    }

    private static void InsertCut(List<Seam> seams, float way, bool isTrimBefore)
    {
        var next = seams.FindIndex(s => s.Way >= way);
        var (a, b) = (seams[next - 1], seams[next]);
        var value = float.Lerp(a.Value, b.Value, (way - a.Way) / (b.Way - a.Way));
        seams.InsertRange(next, [new Seam(value, way, isTrimBefore), new Seam(value, way, !isTrimBefore)]);
    }

    /// <summary>Joins the outer and the inner side, whose points stand in rows, and closes the rims.</summary>
    private void Close(Solid solid, int rows, int columns)
    {
        int Outer(int row, int column) => row * columns + column;
        int Inner(int row, int column) => (rows + row) * columns + column;
        void Quad(int a, int b, int c, int d) => solid.Triangles.AddRange([(a, b, c), (a, c, d)]);
        for (var row = 0; row < rows - 1; row++)
        {
            for (var column = 0; column < columns - 1; column++)
            {
                Quad(Outer(row, column), Outer(row, column + 1), Outer(row + 1, column + 1), Outer(row + 1, column));
                Quad(Inner(row, column), Inner(row + 1, column), Inner(row + 1, column + 1), Inner(row, column + 1));
            }
            if (IsOpen)
            {
                Quad(Outer(row, 0), Outer(row + 1, 0), Inner(row + 1, 0), Inner(row, 0));
                Quad(Outer(row + 1, columns - 1), Outer(row, columns - 1), Inner(row, columns - 1), Inner(row + 1, columns - 1));
            }
        }
        for (var column = 0; column < columns - 1; column++)
        {
            Quad(Outer(0, column + 1), Outer(0, column), Inner(0, column), Inner(0, column + 1));
            Quad(Outer(rows - 1, column), Outer(rows - 1, column + 1), Inner(rows - 1, column + 1), Inner(rows - 1, column));
        }
    }
}
