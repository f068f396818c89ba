using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// The land of a scene: level where people walk, hills around it. Its colour follows the height and the roads:
/// ground size=160 cells=80 level=48 hills=14 color=leaf top=stone.
/// </summary>
public sealed class Terrain
{
    private readonly float size;
    private readonly int cells;
    private readonly float level;
    private readonly float hills;
    private readonly Color low;
    private readonly Color high;
    private readonly List<(Vector2[] Line, float Width, Color Colour)> roads = [];

    public Terrain(Element ground, IEnumerable<Element> roads, Style style)
    {
        size = ground.Number("size", 160);
        cells = Math.Clamp(ground.Whole("cells", 80), 4, 200);
        level = ground.Number("level", size);
        hills = ground.Number("hills", 0);
        low = ground.Colour("color", style, Color.Gray);
        high = ground.Colour("top", style, low);
        foreach (var road in roads)
        {
            this.roads.Add(([.. ShapeReader.ReadLine(road)], road.Number("wide", 4), road.Colour("color", style, Color.Gray)));
        }
    }

    public float Size => size;

    public IEnumerable<float> Heights =>
        from z in Enumerable.Range(0, cells + 1)
        from x in Enumerable.Range(0, cells + 1)
        select HeightAt(PlaceOf(x, z));

    public Solid Shape()
    {
        var solid = new Solid();
        for (var z = 0; z <= cells; z++)
        {
            for (var x = 0; x <= cells; x++)
            {
                var place = PlaceOf(x, z);
                solid.Points.Add(new Vector3(place.X, HeightAt(place), place.Y));
            }
        }
        for (var z = 0; z < cells; z++)
        {
            for (var x = 0; x < cells; x++)
            {
                var a = z * (cells + 1) + x;
                var b = a + cells + 1;
                solid.Triangles.Add((a, b, b + 1));
                solid.Triangles.Add((a, b + 1, a + 1));
            }
        }
        return solid;
    }

    public Color Paint(Vector3 point)
    {
        var place = new Vector2(point.X, point.Z);
        var shade = (Noise(place * 0.21f) + Noise(place * 0.9f) * 0.5f) * 0.09f;
        var colour = Color.Lerp(low, high, Math.Clamp(point.Y / MathF.Max(hills, 0.01f) * 1.6f, 0, 1));
        foreach (var (line, width, paint) in roads)
        {
            var near = 1 - Math.Clamp((DistanceTo(line, place) - width / 2 + 0.7f) / 1.4f, 0, 1);
            colour = Color.Lerp(colour, paint, near);
        }
        return new Color(colour.R * (1 + shade), colour.G * (1 + shade), colour.B * (1 + shade));
    }

    private static float DistanceTo(Vector2[] line, Vector2 point)
    {
        var nearest = float.MaxValue;
        for (var i = 0; i < line.Length - 1; i++)
        {
            var along = line[i + 1] - line[i];
            var t = Math.Clamp(Vector2.Dot(point - line[i], along) / along.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, Vector2.Distance(point, line[i] + along * t));
        }
        return nearest;
    }

    /// <summary>From -1 to 1, soft, the same in every build.</summary>
    private static float Noise(Vector2 p)
    {
        var (x, y) = (MathF.Floor(p.X), MathF.Floor(p.Y));
        var (u, v) = (Soft(p.X - x), Soft(p.Y - y));
        return float.Lerp(float.Lerp(Grain(x, y), Grain(x + 1, y), u), float.Lerp(Grain(x, y + 1), Grain(x + 1, y + 1), u), v);
    }

    private static float Soft(float t) => t * t * (3 - 2 * t);

    private static float Grain(float x, float y)
    {
        var hash = (uint)((int)x * 374761393 + (int)y * 668265263);
        hash = (hash ^ hash >> 13) * 1274126177;
        return (hash >> 8 & 0xffff) / 32767.5f - 1;
    }

    private Vector2 PlaceOf(int x, int z) => new Vector2(x, z) * (size / cells) - new Vector2(size / 2);

    private float HeightAt(Vector2 place)
    {
        var beyond = Math.Clamp((place.Length() - level) / MathF.Max(size / 2 - level, 1), 0, 1.4f);
        return hills * Soft(MathF.Min(beyond, 1)) * (0.75f + 0.45f * Noise(place * 0.07f));
    }
}
