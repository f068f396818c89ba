/*
 * Paints the brushwork of scenery surfaces and works out where it lies on a solid. Known ties each
 * painted surface to its size in metres and its brush strokes: Write makes a repeating texture and
 * a material from each entry, and Lay divides positions by the same metres. MaterialOf gives the
 * name under which Write stores a material, so meshes have to ask for it there too. Water is
 * accepted by Lay but has no entry, so Write makes nothing for it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>What scenery is made of: "surface=stone". Brushwork lies over the colours, painted once for all places.</summary>
public static class Surfaces
{
    /// <summary>
    /// Pixels along each edge of a painting, whatever metres it covers: a larger figure in Known
    /// means coarser brushwork.
    /// </summary>
    private const int Side = 512;

    /// <summary>The metres that a painting covers, and how it is painted.</summary>
    private static readonly Dictionary<string, (float Metres, Action<Brush> Paint)> Known = new()
    {
        [Ground] = (5, static brush =>
        {
            brush.Blots(60, 70, 0.05f);
            brush.Strokes(1600, 9, 26, 2.2f, 0.085f, 90, 28);
        }
        ),
        ["stone"] = (3.1f, static brush =>
        {
            brush.Blots(60, 60, 0.024f);
            brush.Strokes(200, 10, 50, 1.8f, 0.06f, 20, 60);
            brush.Blots(300, 3, 0.06f);
        }
        ),
        ["slabs"] = (4, static brush =>
        {
            brush.Slabs(5, 1);
            brush.Blots(50, 50, 0.02f);
            brush.Strokes(160, 10, 60, 1.8f, 0.05f, 20, 60);
            brush.Blots(260, 3, 0.05f);
        }
        ),
        ["court"] = (7, static brush =>
        {
            brush.Slabs(4, 0.4f);
            brush.Blots(70, 34, 0.016f);
            brush.Strokes(180, 8, 40, 1.4f, 0.04f, 20, 60);
        }
        ),
        ["plaster"] = (4, static brush =>
        {
            brush.Blots(50, 70, 0.022f);
            brush.Strokes(220, 20, 80, 7, 0.028f, 90, 14);
        }
        ),
        ["wood"] = (2.4f, static brush =>
        {
            brush.Boards(8);
            brush.Strokes(420, 50, 240, 2.6f, 0.09f, 90, 1.5f);
        }
        ),
        ["tiles"] = (2.4f, static brush => brush.Tiles(8, 6)),
    };

    public const string Ground = "ground";

    /// <summary>Moves by itself and has no painting.</summary>
    private const string Water = "water";

    /// <summary>The material of a part of a mesh; "" is the plain one.</summary>
    public static string MaterialOf(string surface) => AssetPaths.Materials + (surface.Length == 0 ? "model" : "model_" + surface);

    /// <summary>Where the painting lies on a solid that stands in its place.</summary>
    public static Func<int, Vector3, Vector2> Lay(string surface, Solid solid, Element at)
    {
        // This has to come before the lookup, which would refuse water as unknown.
        if (surface == Water)
        {
            return static (_, _) => Vector2.Zero;
        }
        if (!Known.TryGetValue(surface, out var known))
        {
            throw at.Wrong($"there is no surface '{surface}'; there are {string.Join(", ", Known.Keys.Append(Water))}");
        }
        // Dividing by metres makes 1 the width of a painting: on stone, a point 6.2 m along lies
        // at 2, two repeats on. The list of points is shared and not copied, so the functions
        // returned below read places as they are when called.
        var (points, metres) = (solid.Points, known.Metres);
        if (solid.Sides.Count > 0)
        {
            // One direction for the whole side keeps the painting running on over its bends, where
            // the normals of single corners would turn it. It is worked out now, so the solid must
            // already stand in its place.
            var facing = solid.FindSideNormals();
            return (corner, _) => LayFlat(points[corner], facing[solid.Sides[corner]]) / metres;
        }
        return solid.IsFacetted
            ? (corner, normal) => LayFlat(points[corner], normal) / metres
            : (corner, normal) => LayRound(points[corner], normal) / metres;
    }

    public static void Write(BundleOutput output)
    {
        // A new entry in Known is enough to get a texture and a material written.
        foreach (var surface in Known.Keys)
        {
            var texture = Paint(surface);
            output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
            var material = new Material(Shader.FindBuiltIn("Lit")) { Name = MaterialOf(surface), MainTexture = texture };
            if (surface == Ground)
            {
                material.Queue = Shader.OpaqueQueue + 100; // much of it lies below something else: that hides it for free
            }
            output.Add(material.Name, AssetFormats.Material, material.Write);
        }
    }

    /// <summary>
    /// Takes only surfaces in Known. The pale grey goes down first, as the strokes are laid over
    /// it, and the canvas is flushed before the bitmap is read.
    /// </summary>
    private static Texture Paint(string surface)
    {
        using var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(new SKColor(238, 238, 238));
        Known[surface].Paint(new Brush(canvas, Side));
        canvas.Flush();
        // Lay gives coordinates far outside 0 to 1, so the texture has to repeat.
        var texture = Textures.Make(MaterialOf(surface) + "_painting", bitmap);
        (texture.Wrap, texture.Filter) = (TextureWrap.Repeat, TextureFilter.Trilinear);
        return texture;
    }

    /// <summary>As seen from straight before the face: across runs level, up runs up the slope.</summary>
    private static Vector2 LayFlat(Vector3 point, Vector3 normal)
    {
        // On a nearly level face, within about 14 degrees, the cross product below shrinks towards
        // zero and gives no dependable direction; x and z serve instead.
        if (MathF.Abs(normal.Y) > 0.97f)
        {
            return new Vector2(point.X, point.Z);
        }
        // Level and within the face. For a wall that faces z this is the x axis, and the second
        // direction comes out as y, so the painting stands upright.
        var across = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, normal));
        return new Vector2(Vector3.Dot(point, across), Vector3.Dot(point, Vector3.Cross(normal, across)));
    }

    /// <summary>
    /// Corners that face clearly up or down are painted from above, the others from the side. There
    /// x + z is used so that the painting moves along on faces towards x as well as towards z.
    /// </summary>
    private static Vector2 LayRound(Vector3 point, Vector3 normal) =>
        MathF.Abs(normal.Y) > 0.45f ? new Vector2(point.X, point.Z) : new Vector2(point.X + point.Z, point.Y);
}
