/*
 * Describes the land as functions of a place: height, colour and distance to the roads, worked out
 * anew at each call from the values read in the constructor. HeightAt is the one source of height,
 * so the mesh from Shape, the numbers from Heights and the places from OnGround agree. Paint
 * colours a point of that mesh by its height and by the roads near it. The land is a square
 * centred on the origin.
 */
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
        // At the upper limit the mesh has 201 * 201 = 40,401 points.
        cells = Math.Clamp(ground.Whole("cells", 80), 4, 200);
        // Without a level the land is level throughout: even a corner is only about 0.71 of the
        // size from the middle, so HeightAt finds nothing beyond.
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

    /// <summary>
    /// The same order as the points of Shape, z outside and x inside; the ground collider is
    /// written from it.
    /// </summary>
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
                // Points lie in rows of cells + 1. With 80 cells, x = 2 and z = 1 give a = 83 and
                // b = 164, the point one row on. Both triangles share the diagonal from a to b + 1
                // and turn the same way.
                var a = z * (cells + 1) + x;
                var b = a + cells + 1;
                solid.Triangles.Add((a, b, b + 1));
                solid.Triangles.Add((a, b + 1, a + 1));
            }
        }
        return solid;
    }

    /// <summary>Roads have ragged edges and a dark rim of trodden grass.</summary>
    public Color Paint(Vector3 point)
    {
        var place = new Vector2(point.X, point.Z);
        // The top colour is reached at 1/1.6 of the hills' height: 8.75 for hills of 14. The lower
        // bound keeps flat land from dividing by zero.
        var colour = Color.Lerp(low, high, Math.Clamp(point.Y / MathF.Max(hills, 0.01f) * 1.6f, 0, 1));
        var fray = Noise.At(place * 0.55f) * 0.9f;
        // The rim is darkest about 0.9 metres outside the edge and fades within 1.5 metres to both
        // sides. Without roads the huge distance leaves no rim.
        var nearest = roads.Count == 0 ? float.MaxValue : MathF.Abs(DistanceToRoad(place) + fray - 0.9f);
        colour = Color.Lerp(colour, new Color(low.R * 0.72f, low.G * 0.8f, low.B * 0.72f), 0.55f * (1 - Math.Clamp(nearest / 1.5f, 0, 1)));
        foreach (var (line, width, paint) in roads)
        {
            // Full colour up to the edge, then gone within half a metre. For a road 4 wide,
            // leaving out the fray: all of it at 2 metres from the line, half at 2.25, none at
            // 2.5. Where roads cross, the later one lies on top.
            colour = Color.Lerp(colour, paint, 1 - Math.Clamp((DistanceTo(line, place) - width / 2 + fray) / 0.5f, 0, 1));
        }
        var shade = 1 + (Noise.At(place * 0.13f) + Noise.At(place * 0.5f) * 0.5f) * 0.13f;
        return new Color(colour.R * shade, colour.G * shade, colour.B * shade);
    }

    /// <summary>Metres to the edge of the nearest road; less than 0 on it.</summary>
    public float DistanceToRoad(Vector2 place) =>
        roads.Count == 0 ? float.MaxValue : roads.Min(road => DistanceTo(road.Line, place) - road.Width / 2);

    public Vector3 OnGround(Vector2 place) => new(place.X, HeightAt(place), place.Y);

    private static float DistanceTo(Vector2[] line, Vector2 point)
    {
        var nearest = float.MaxValue;
        for (var i = 0; i < line.Length - 1; i++)
        {
            var along = line[i + 1] - line[i];
            // How far along the piece the nearest spot lies, held between its ends, so that a road
            // ends in a round cap.
            var t = Math.Clamp(Vector2.Dot(point - line[i], along) / along.LengthSquared(), 0, 1);
            nearest = MathF.Min(nearest, Vector2.Distance(point, line[i] + along * t));
        }
        return nearest;
    }

    private Vector2 PlaceOf(int x, int z) => new Vector2(x, z) * (size / cells) - new Vector2(size / 2);

    private float HeightAt(Vector2 place)
    {
        // 0 within a circle of radius level, 1 at half the size. With size 160 and level 48, a
        // place 64 from the middle gives 16 / 32 = 0.5. Corners lie farther out and are held at 1
        // below. The divisor stays at least 1 when the level reaches the edge.
        var beyond = Math.Clamp((place.Length() - level) / MathF.Max(size / 2 - level, 1), 0, 1.4f);
        return hills * Noise.Soft(MathF.Min(beyond, 1)) * (0.75f + 0.45f * Noise.At(place * 0.07f));
    }
}
