using System.Numerics;

namespace ContentBuilder;

/// <summary>A closed shape of triangles, in metres. All are made with their centre or foot at the origin.</summary>
public sealed class Solid
{
    public List<Vector3> Points { get; private init; } = [];

    public List<(int A, int B, int C)> Triangles { get; } = [];

    /// <summary>The side to which each point belongs, where a surface runs on over the bends of a side; else none.</summary>
    public List<int> Sides { get; } = [];

    /// <summary>The points that have the colour of the trim.</summary>
    public HashSet<int> Trim { get; } = [];

    /// <summary>Facets instead of a round surface.</summary>
    public bool IsFacetted { get; init; }

    public static Solid Ball(Vector3 size, int sides)
    {
        var rows = Math.Max(3, sides * 2 / 3);
        var profile = new List<Vector2>();
        for (var i = 0; i <= rows; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / rows);
            profile.Add(new Vector2(sin / 2, -cos / 2));
        }
        return Lathe(profile, sides).Change(p => p * size);
    }

    /// <summary>A profile of (radius, height) pairs turned around the y axis; open ends are closed flat.</summary>
    public static Solid Lathe(IReadOnlyList<Vector2> profile, int sides, bool isFacetted = false)
    {
        var solid = new Solid { IsFacetted = isFacetted };
        foreach (var point in profile)
        {
            solid.AddRing(sides, turn => new Vector3(MathF.Sin(turn) * point.X, point.Y, MathF.Cos(turn) * point.X));
        }
        solid.Close(profile.Count, sides);
        return solid;
    }

    /// <summary>Rings of the given radii (across, deep) along a path, rounded off at both ends.</summary>
    public static Solid Tube(IReadOnlyList<Vector3> path, IReadOnlyList<Vector2> radii, int sides, bool isPlain = false)
    {
        var solid = new Solid();
        var rings = Round(path, radii, isPlain);
        for (var i = 0; i < rings.Count; i++)
        {
            var along = Vector3.Normalize(rings[Math.Min(i + 1, rings.Count - 1)].Centre - rings[Math.Max(i - 1, 0)].Centre);
            var reference = MathF.Abs(along.Z) > 0.9f ? Vector3.UnitY : Vector3.UnitZ;
            var across = Vector3.Normalize(Vector3.Cross(reference, along));
            var deep = Vector3.Cross(along, across);
            var (centre, radius) = rings[i];
            solid.AddRing(sides, turn => centre + across * (MathF.Sin(turn) * radius.X) + deep * (MathF.Cos(turn) * radius.Y));
        }
        solid.Close(rings.Count, sides);
        return solid;
    }

    /// <summary>A body through rings, closed at both ends.</summary>
    public static Solid Loft(IReadOnlyList<Ring> rings, int sides)
    {
        var solid = new Solid();
        foreach (var ring in rings)
        {
            solid.AddRing(sides, turn => ring.At(turn));
        }
        solid.Close(rings.Count, sides);
        return solid;
    }

    /// <param name="top">How much of its width and depth the upper face has.</param>
    public static Solid Box(Vector3 size, Vector2 top)
    {
        var half = size / 2;
        var solid = new Solid { IsFacetted = true };
        foreach (var (y, scale) in new[] { (-half.Y, Vector2.One), (half.Y, top) })
        {
            solid.Points.Add(new Vector3(-half.X * scale.X, y, -half.Z * scale.Y));
            solid.Points.Add(new Vector3(half.X * scale.X, y, -half.Z * scale.Y));
            solid.Points.Add(new Vector3(half.X * scale.X, y, half.Z * scale.Y));
            solid.Points.Add(new Vector3(-half.X * scale.X, y, half.Z * scale.Y));
        }
        solid.Close(2, 4);
        return solid;
    }

    /// <summary>An outline in the xy plane made thick; with an edge its rim is thin, like a blade's.</summary>
    public static Solid Plate(IReadOnlyList<Vector2> outline, float thickness, bool hasEdge)
    {
        var solid = new Solid { IsFacetted = true };
        var centre = new Vector2(outline.Average(p => p.X), outline.Average(p => p.Y));
        var count = outline.Count;
        var rim = hasEdge ? 0 : thickness / 2;
        solid.Points.AddRange(outline.Select(p => new Vector3(p, -rim)));
        solid.Points.AddRange(outline.Select(p => new Vector3(p, rim)));
        solid.Points.Add(new Vector3(centre, -thickness / 2));
        solid.Points.Add(new Vector3(centre, thickness / 2));
        for (var i = 0; i < count; i++)
        {
            var next = (i + 1) % count;
            solid.Triangles.Add((next, i, count * 2));
            solid.Triangles.Add((count + i, count + next, count * 2 + 1));
            if (!hasEdge)
            {
                solid.Triangles.Add((i, next, count + next));
                solid.Triangles.Add((i, count + next, count + i));
            }
        }
        return solid;
    }

    public Solid Change(Func<Vector3, Vector3> change)
    {
        for (var i = 0; i < Points.Count; i++)
        {
            Points[i] = change(Points[i]);
        }
        return this;
    }

    /// <summary>Turns all triangles outwards: a closed shape that is inside out has a volume below 0.</summary>
    public void FaceOutwards()
    {
        var volume = 0f;
        foreach (var (a, b, c) in Triangles)
        {
            volume += Vector3.Dot(Points[a], Vector3.Cross(Points[b], Points[c]));
        }
        if (volume >= 0)
        {
            return;
        }
        for (var i = 0; i < Triangles.Count; i++)
        {
            var (a, b, c) = Triangles[i];
            Triangles[i] = (a, c, b);
        }
    }

    /// <summary>Where each side faces as a whole.</summary>
    public Vector3[] FindSideNormals()
    {
        var normals = new Vector3[Sides.Max() + 1];
        foreach (var (a, b, c) in Triangles)
        {
            normals[Sides[a]] += Vector3.Cross(Points[b] - Points[a], Points[c] - Points[a]);
        }
        return Array.ConvertAll(normals, Vector3.Normalize);
    }

    private static List<(Vector3 Centre, Vector2 Radius)> Round(IReadOnlyList<Vector3> path, IReadOnlyList<Vector2> radii, bool isPlain)
    {
        var rings = path.Zip(radii).Select(p => (p.First, p.Second)).ToList();
        var start = Vector3.Normalize(path[0] - path[1]) * MathF.Min(radii[0].X, radii[0].Y);
        var end = Vector3.Normalize(path[^1] - path[^2]) * MathF.Min(radii[^1].X, radii[^1].Y);
        if (!isPlain)
        {
            rings.Insert(0, (path[0] + start * 0.6f, radii[0] * 0.75f));
            rings.Add((path[^1] + end * 0.6f, radii[^1] * 0.75f));
        }
        rings.Insert(0, (path[0] + start * 0.95f, radii[0] * 0.3f));
        rings.Add((path[^1] + end * 0.95f, radii[^1] * 0.3f));
        return rings;
    }

    private void AddRing(int sides, Func<float, Vector3> place)
    {
        for (var i = 0; i < sides; i++)
        {
            Points.Add(place(MathF.Tau * i / sides));
        }
    }

    /// <summary>Joins rings of points into a surface and closes both ends.</summary>
    private void Close(int rings, int sides)
    {
        for (var ring = 0; ring < rings - 1; ring++)
        {
            for (var i = 0; i < sides; i++)
            {
                var (a, b) = (ring * sides + i, ring * sides + (i + 1) % sides);
                Triangles.Add((a, b, b + sides));
                Triangles.Add((a, b + sides, a + sides));
            }
        }
        var last = (rings - 1) * sides;
        for (var i = 1; i < sides - 1; i++)
        {
            Triangles.Add((0, i + 1, i));
            Triangles.Add((last, last + i, last + i + 1));
        }
    }
}
