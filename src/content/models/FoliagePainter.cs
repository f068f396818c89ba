/*
 * Draws small grey pictures of plants side by side on one square bitmap and hands it on as a
 * texture with a material that shows it. A table gives each kind its cell and the method that
 * paints it; Write walks the table, moves the canvas to the middle of each cell and lets a fresh
 * painter draw there. Painting methods therefore work in pixels around 0,0 with y growing
 * downwards. Find answers from the same table, as a fraction of the whole, so a kind that moves in
 * the table moves in both.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Paints bunches of leaves, blossoms and tufts of grass, in grey: what grows from them brings its colour.</summary>
public sealed class FoliagePainter
{
    public const string Material = AssetPaths.Materials + "foliage";

    private const int Side = 1024;
    /// <summary>
    /// Some painting methods measure in parts of this, others in plain pixels; a change of it
    /// scales only the former.
    /// </summary>
    private const int Cell = Side / Foliage.Pictures;

    /// <summary>Column and row, from below. The lower two rows grow upright.</summary>
    private static readonly Dictionary<string, (int Column, int Row, Action<FoliagePainter> Paint)> Known = new()
    {
        ["grass"] = (0, 0, static p => p.PaintGrass(34, 0.95f, 3.2f)),
        ["meadow"] = (1, 0, static p => p.PaintGrass(46, 0.6f, 4)),
        ["reed"] = (2, 0, static p => p.PaintGrass(16, 1, 6)),
        ["flower"] = (3, 0, static p => p.PaintFlowers()),
        ["leaf"] = (0, 2, static p => p.PaintLeaves(110, 34, 0.48f)),
        ["needle"] = (1, 2, static p => p.PaintNeedles()),
        ["blossom"] = (2, 2, static p => p.PaintBlossoms()),
        ["bamboo"] = (3, 2, static p => p.PaintLeaves(70, 62, 0.2f)),
    };

    /// <summary>
    /// The fixed seed gives the same picture at each build. Each painter has its own, so more draws
    /// in one picture leave the others as they were, but reordering draws within a method changes
    /// its picture.
    /// </summary>
    private readonly Random random = new(11);
    private readonly SKCanvas canvas;

    private FoliagePainter(SKCanvas canvas) => this.canvas = canvas;

    /// <summary>The lower left corner of a picture in the painting.</summary>
    public static Vector2 Find(string kind, Element at) => Known.TryGetValue(kind, out var cell)
        ? new Vector2(cell.Column, cell.Row) / Foliage.Pictures
        : throw at.Wrong($"nothing grows as '{kind}'; there are {string.Join(", ", Known.Keys)}");

    public static void Write(BundleOutput output)
    {
        using var bitmap = new SKBitmap(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        foreach (var (column, row, paint) in Known.Values)
        {
            canvas.Save();
            // Rows count from below while the canvas counts from above: row 0 has its middle half
            // a cell above the lower edge.
            canvas.Translate((column + 0.5f) * Cell, Side - (row + 0.5f) * Cell);
            // Two pixels along each edge stay empty, so that smoothing doesn't mix a picture with
            // its neighbour.
            canvas.ClipRect(SKRect.Create(-Cell / 2 + 2, -Cell / 2 + 2, Cell - 4, Cell - 4));
            paint(new FoliagePainter(canvas));
            canvas.Restore();
        }
        canvas.Flush();
        var texture = Textures.MakeSmall(Material + "_painting", bitmap);
        texture.Filter = TextureFilter.Trilinear;
        output.Add(texture.Name, AssetFormats.Texture, texture.Write, false);
        var material = new Material(Shader.FindBuiltIn("Foliage")) { Name = Material, MainTexture = texture };
        output.Add(material.Name, AssetFormats.Material, material.Write);
    }

    /// <summary>From the dark ones behind to the light ones in front, pointing outwards.</summary>
    private void PaintLeaves(int count, float length, float width)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < count; i++)
        {
            // The root spreads leaves evenly over the disc; without it they would crowd in the
            // middle. A leaf reaches at most 0.6 of the length beyond its centre, so holding back
            // 0.8 keeps its tip inside the cell.
            var (turn, away) = (Between(0, 360), MathF.Sqrt(random.NextSingle()) * (Cell * 0.5f - length * 0.8f));
            var size = length * Between(0.75f, 1.2f);
            canvas.Save();
            canvas.RotateDegrees(turn);
            // Moving after the turn goes along the turned axis, which makes the leaf point away
            // from the middle before it is tilted.
            canvas.Translate(away, 0);
            canvas.RotateDegrees(Between(-55, 55));
            using var outline = new SKPathBuilder();
            outline.MoveTo(-size / 2, 0);
            // A curve reaches only half as far as its control point, so the leaf is as wide as
            // size times width: 0.48 makes it about half as wide as long.
            outline.QuadTo(0, -size * width, size / 2, 0);
            outline.QuadTo(0, size * width, -size / 2, 0);
            using var leaf = outline.Detach();
            paint.Color = Grey(0.5f + 0.5f * i / count + Between(-0.08f, 0.08f));
            canvas.DrawPath(leaf, paint);
            canvas.Restore();
        }
    }

    private void PaintNeedles()
    {
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 4.5f, StrokeCap = SKStrokeCap.Round };
        for (var bunch = 0; bunch < 30; bunch++)
        {
            var (turn, away) = (Between(0, MathF.Tau), MathF.Sqrt(random.NextSingle()) * 84);
            var (x, y) = (MathF.Cos(turn) * away, MathF.Sin(turn) * away);
            for (var needle = 0; needle < 16; needle++)
            {
                // Up is minus a quarter turn here; 1.5 radians to either side is just short of
                // level, so no needle hangs down.
                var angle = -MathF.PI / 2 + Between(-1.5f, 1.5f);
                paint.Color = Grey(0.45f + 0.5f * bunch / 30 + Between(-0.1f, 0.1f));
                canvas.DrawLine(x, y, x + MathF.Cos(angle) * Between(18, 38), y + MathF.Sin(angle) * Between(18, 38), paint);
            }
        }
    }

    private void PaintBlossoms()
    {
        using var petal = new SKPaint { IsAntialias = true };
        using var heart = new SKPaint { IsAntialias = true, Color = new SKColor(200, 90, 110) };
        for (var i = 0; i < 120; i++)
        {
            var (turn, away) = (Between(0, MathF.Tau), MathF.Sqrt(random.NextSingle()) * 104);
            var size = Between(9, 15);
            petal.Color = Grey(0.62f + 0.38f * i / 120 + Between(-0.06f, 0.06f));
            canvas.Save();
            canvas.Translate(MathF.Cos(turn) * away, MathF.Sin(turn) * away);
            // Five petals look the same again after 72 degrees, so a wider range would add
            // nothing.
            canvas.RotateDegrees(Between(0, 72));
            for (var leaf = 0; leaf < 5; leaf++)
            {
                canvas.DrawOval(0, -size * 0.62f, size * 0.46f, size * 0.56f, petal);
                canvas.RotateDegrees(72);
            }
            canvas.DrawCircle(0, 0, size * 0.2f, heart);
            canvas.Restore();
        }
    }

    private void PaintGrass(int blades, float height, float width)
    {
        using var paint = new SKPaint { IsAntialias = true };
        for (var i = 0; i < blades; i++)
        {
            // A foot lies up to 0.3 cells from the middle and its tip up to 0.17 further: 0.47
            // stays within the cell's half.
            var foot = Between(-0.3f, 0.3f) * Cell;
            var tip = new SKPoint(foot + Between(-0.17f, 0.17f) * Cell, Cell / 2 - height * Cell * Between(0.5f, 0.96f));
            // Straight above the foot at half the height, so a blade leaves the ground upright and
            // leans only towards its tip.
            var bend = new SKPoint(foot, (Cell / 2 + tip.Y) / 2);
            using var outline = new SKPathBuilder();
            outline.MoveTo(foot - width, Cell / 2);
            outline.QuadTo(bend.X - width * 0.6f, bend.Y, tip.X, tip.Y);
            outline.QuadTo(bend.X + width * 0.9f, bend.Y, foot + width, Cell / 2);
            using var blade = outline.Detach();
            // Darker at the foot than at the tip, and later blades end lighter, which sets them
            // off from those behind.
            using var shade = SKShader.CreateLinearGradient(new SKPoint(0, Cell / 2), tip, [Grey(0.72f), Grey(0.86f + 0.14f * i / blades)], SKShaderTileMode.Clamp);
            paint.Shader = shade;
            canvas.DrawPath(blade, paint);
        }
    }

    private void PaintFlowers()
    {
        using var petal = new SKPaint { IsAntialias = true };
        using var heart = new SKPaint { IsAntialias = true, Color = new SKColor(240, 190, 60) };
        for (var i = 0; i < 9; i++)
        {
            var (x, y, size) = (Between(-0.36f, 0.36f) * Cell, Between(-0.36f, 0.2f) * Cell, Between(13, 20));
            petal.Color = Grey(0.88f + Between(-0.1f, 0.12f));
            for (var turn = 0f; turn < MathF.Tau; turn += MathF.Tau / 6)
            {
                // Petals lie on a flattened ring, 0.6 across but 0.4 high, as if seen from the
                // side at a slant.
                canvas.DrawOval(x + MathF.Cos(turn) * size * 0.6f, y + MathF.Sin(turn) * size * 0.4f, size * 0.42f, size * 0.32f, petal);
            }
            canvas.DrawOval(x, y, size * 0.28f, size * 0.2f, heart);
        }
    }

    private float Between(float least, float most) => float.Lerp(least, most, random.NextSingle());

    private static SKColor Grey(float light)
    {
        // Callers add chance to the light and may pass 1: the last leaf can come to about 1.07, or
        // 272, which no byte holds.
        var value = (byte)(Math.Clamp(light, 0, 1) * 255);
        return new SKColor(value, value, value);
    }
}
