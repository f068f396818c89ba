using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>A light that stands in a scene by day and night.</summary>
/// <param name="Reach">Metres.</param>
public sealed record Lamp(Vector3 Place, Color Colour, float Reach);

/// <summary>
/// Paints how much of the sky each place on the ground sees, and the glow of the lamps around it. What stands on the ground
/// hides the sky beside it; what only hangs above, such as a roof's edge, dims the place below.
/// </summary>
public sealed class LightPainter(Terrain terrain, float halfSize)
{
    private const int Size = 512;
    private const int Directions = 12;

    /// <summary>Metres: how high something is before it counts, and how far its shade reaches.</summary>
    private const float Flat = 0.3f;
    private const float Reach = 5;

    /// <summary>The deepest shade keeps its colour and turns to lilac.</summary>
    private static readonly Vector3 Shade = new(0.5f, 0.47f, 0.58f);

    private readonly float[] lowest = [.. Enumerable.Repeat(float.MaxValue, Size * Size)];
    private readonly float[] highest = new float[Size * Size];

    /// <summary>Metres that a point of the map is wide.</summary>
    private float Step => halfSize * 2 / Size;

    /// <summary>From x and z in the world to the map.</summary>
    public Vector4 Area => new(0.5f / halfSize, 0.5f / halfSize, 0.5f, 0.5f);

    public void Add(Mesh mesh)
    {
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            AddTriangle(mesh.Positions[mesh.Indices[i]], mesh.Positions[mesh.Indices[i + 1]], mesh.Positions[mesh.Indices[i + 2]]);
        }
    }

    public SKBitmap Finish(IReadOnlyList<Lamp> lamps)
    {
        var light = new Vector3[Size * Size];
        Parallel.For(0, Size, y =>
        {
            for (var x = 0; x < Size; x++)
            {
                light[y * Size + x] = Vector3.Lerp(Shade, Vector3.One, IsRim(x, y) ? 1 : FindSky(x, y));
            }
        });
        Soften(light);
        foreach (var lamp in lamps)
        {
            AddLamp(light, lamp);
        }
        return ToBitmap(light);
    }

    private static bool IsRim(int x, int y) => Math.Min(x, y) < 2 || Math.Max(x, y) > Size - 3;

    /// <summary>Walls are thin from above, so that triangles are sown with points.</summary>
    private void AddTriangle(Vector3 a, Vector3 b, Vector3 c)
    {
        var steps = Math.Clamp((int)(MathF.Max(Vector3.Distance(a, b), Vector3.Distance(a, c)) / Step * 1.5f) + 1, 1, 400);
        for (var i = 0; i <= steps; i++)
        {
            var (from, to) = (Vector3.Lerp(a, b, (float)i / steps), Vector3.Lerp(a, c, (float)i / steps));
            var across = Math.Clamp((int)(Vector3.Distance(from, to) / Step * 1.5f) + 1, 1, 400);
            for (var j = 0; j <= across; j++)
            {
                AddPoint(Vector3.Lerp(from, to, (float)j / across));
            }
        }
    }

    private void AddPoint(Vector3 point)
    {
        var (x, y) = ((int)((point.X + halfSize) / Step), (int)((point.Z + halfSize) / Step));
        if (x is < 0 or >= Size || y is < 0 or >= Size)
        {
            return;
        }
        var height = point.Y - terrain.OnGround(new Vector2(point.X, point.Z)).Y;
        if (height > Flat)
        {
            var at = y * Size + x;
            lowest[at] = MathF.Min(lowest[at], height);
            highest[at] = MathF.Max(highest[at], height);
        }
    }

    /// <summary>From 0 to 1. What begins above a person's head hides nothing to the side.</summary>
    private float FindSky(int x, int y)
    {
        const float Head = 1.8f;
        var open = 0f;
        for (var way = 0; way < Directions; way++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * way / Directions);
            var steepest = 0f;
            for (var far = Step; far < Reach; far += Step)
            {
                var (px, py) = (x + (int)MathF.Round(cos * far / Step), y + (int)MathF.Round(sin * far / Step));
                if (px is < 0 or >= Size || py is < 0 or >= Size || lowest[py * Size + px] > Head)
                {
                    continue;
                }
                steepest = MathF.Max(steepest, highest[py * Size + px] / far * (1 - far / Reach));
            }
            open += 1 / MathF.Sqrt(1 + steepest * steepest);
        }
        var cover = lowest[y * Size + x] is > Head and < 6 ? 0.6f : 1;
        open /= Directions;
        return open * open * cover;
    }

    private static void Soften(Vector3[] light)
    {
        for (var round = 0; round < 2; round++)
        {
            var before = (Vector3[])light.Clone();
            Parallel.For(1, Size - 1, y =>
            {
                for (var x = 1; x < Size - 1; x++)
                {
                    var at = y * Size + x;
                    light[at] = (before[at] * 2 + before[at - 1] + before[at + 1] + before[at - Size] + before[at + Size]) / 6;
                }
            });
        }
    }

    private void AddLamp(Vector3[] light, Lamp lamp)
    {
        var colour = new Vector3(lamp.Colour.R, lamp.Colour.G, lamp.Colour.B);
        var (left, top, wide) = ((lamp.Place.X + halfSize - lamp.Reach) / Step, (lamp.Place.Z + halfSize - lamp.Reach) / Step, lamp.Reach * 2 / Step);
        for (var y = Math.Max((int)top, 2); y <= Math.Min(top + wide, Size - 3); y++)
        {
            for (var x = Math.Max((int)left, 2); x <= Math.Min(left + wide, Size - 3); x++)
            {
                var place = new Vector2(x + 0.5f, y + 0.5f) * Step - new Vector2(halfSize);
                var near = 1 - Vector2.Distance(place, new Vector2(lamp.Place.X, lamp.Place.Z)) / lamp.Reach;
                light[y * Size + x] += colour * (near > 0 ? near * near : 0);
            }
        }
    }

    private static SKBitmap ToBitmap(Vector3[] light)
    {
        var bitmap = new SKBitmap(Size, Size, SKColorType.Rgba8888, SKAlphaType.Opaque);
        for (var y = 0; y < Size; y++)
        {
            for (var x = 0; x < Size; x++)
            {
                var value = Vector3.Clamp(light[y * Size + x] * 128, Vector3.Zero, new Vector3(255));
                bitmap.SetPixel(x, Size - 1 - y, new SKColor((byte)value.X, (byte)value.Y, (byte)value.Z));
            }
        }
        return bitmap;
    }
}
