/*
 * Paints a wide strip from back to front: clouds, then four mountain ranges from far to near, with
 * a band of mist after each. A range starts as a list of random peaks; HeightAt turns them into
 * one ridge height per column, and outline, rock strokes and woods all follow that ridge. Columns
 * are treated as a ring through Wrap and Ripple, so that the ridge at the right end runs on into
 * the left. Random numbers come from one shared generator, so the order of the calls shapes the
 * picture.
 */
using Engine;
using SkiaSharp;

namespace ContentBuilder;

/// <summary>
/// Paints what lies beyond a scene: steep peaks one behind the other, each standing in mist, and clouds above them. Half a
/// turn of it has no seam.
/// </summary>
public sealed class PanoramaPainter(Color peaks, Color mist, int seed)
{
    private const int Width = 3072;
    private const int Height = 640;

    /// <summary>Rows above this one lie above the horizon.</summary>
    private const float Horizon = Height * 14f / 15;
    private const int Ranges = 4;

    /// <summary>
    /// The same seed gives the same picture. One more or one fewer call changes all that is drawn
    /// after it, and a second Paint continues the sequence instead of repeating it.
    /// </summary>
    private readonly Random random = new(seed);

    private readonly record struct Peak(float Middle, float HalfWidth, float Height, float Lean);

    public SKBitmap Paint()
    {
        var bitmap = new SKBitmap(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        PaintClouds(canvas, 8, 40, 330);
        for (var range = 0; range < Ranges; range++)
        {
            // 0 for the farthest range, then 1/3, 2/3 and 1 for the nearest; the other methods
            // blend sizes and colours by it.
            var near = range / (Ranges - 1f);
            PaintRange(canvas, near);
            // Painted after its range and before the next, so it veils this range's foot but not
            // the nearer one. The band sinks from 190 rows above the horizon to 30.
            PaintMist(canvas, 60, Horizon - float.Lerp(190, 30, near));
        }
        return bitmap;
    }

    /// <summary>Near ranges are lower and have more colour.</summary>
    private void PaintRange(SKCanvas canvas, float near)
    {
        var highest = float.Lerp(400, 190, near);
        var list = new List<Peak>();
        // Gaps grow with nearness, from 80 to 330 pixels in the farthest range to twice that in
        // the nearest.
        for (var x = Between(0, 200); x < Width; x += Between(80, 330) * (1 + near))
        {
            // The power favours low peaks: the smallest factor, 0.35, becomes about 0.23, while 1
            // stays 1.
            var height = highest * MathF.Pow(Between(0.35f, 1), 1.4f);
            list.Add(new Peak(x, Between(0.24f, 0.42f) * height + 30, height, Between(-0.35f, 0.35f)));
        }
        // The row of the ridge in each column; rows count downwards, so a greater height is a
        // smaller number. The 8 rows sink the feet slightly below the horizon line.
        var ridge = Array.ConvertAll([.. Enumerable.Range(0, Width)], x => Horizon + 8 - HeightAt(list, x));
        using var outline = Outline(ridge);
        var top = Color.Lerp(mist, peaks, 0.38f + 0.42f * near);
        using var shading = SKShader.CreateLinearGradient(
            new SKPoint(0, Horizon - highest),
            new SKPoint(0, Horizon - 6),
            [ToSkia(top), ToSkia(Color.Lerp(top, mist, 0.35f)), ToSkia(mist)],
            [0, 0.5f, 1],
            SKShaderTileMode.Clamp);
        using var fill = new SKPaint { IsAntialias = true, Shader = shading };
        canvas.DrawPath(outline, fill);
        canvas.Save();
        // Blurred strokes and dabs would otherwise spill into the sky; Restore lifts the clip
        // before the mist is painted.
        canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        PaintRock(canvas, list, ridge, near);
        PaintWoods(canvas, ridge, highest, near);
        canvas.Restore();
    }

    private static SKPath Outline(float[] ridge)
    {
        using var line = new SKPathBuilder();
        line.MoveTo(0, Height);
        for (var x = 0; x < Width; x += 2)
        {
            line.LineTo(x, ridge[x]);
        }
        // The column after the last is the first again, so the outline ends at the height where it
        // began.
        line.LineTo(Width, ridge[0]);
        line.LineTo(Width, Height);
        return line.Detach();
    }

    /// <summary>Soft strokes down the slopes: light on the side of the sun, dark on the other.</summary>
    private void PaintRock(SKCanvas canvas, List<Peak> list, float[] ridge, float near)
    {
        var dark = ToSkia(Color.Lerp(peaks, new Color(0.1f, 0.15f, 0.35f), 0.6f));
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3);
        using var stroke = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, MaskFilter = soft };
        foreach (var peak in list)
        {
            for (var i = 0; i < 40; i++)
            {
                var side = Between(-1, 1);
                var x = peak.Middle + side * peak.HalfWidth * 0.9f;
                // A peak near an edge can put x outside the strip, so the column is wrapped before
                // it serves as an index. Strokes start from slightly above the ridge to 0.3 of the
                // peak's height below it.
                var from = ridge[(int)Wrap(x)] + Between(-0.05f, 0.3f) * peak.Height;
                var length = Between(0.1f, 0.3f) * peak.Height;
                var high = Math.Clamp((Horizon - from) / peak.Height, 0, 1);
                // Left of the middle is mostly white, right mostly dark, and the random part blurs
                // the border between them. The square of the height lets strokes fade towards the
                // foot; the strongest, in the nearest range, has an alpha of about 53.
                stroke.Color = (side + Between(-0.4f, 0.4f) > 0.1f ? dark : SKColors.White).WithAlpha((byte)(255 * high * high * (0.09f + 0.12f * near)));
                stroke.StrokeWidth = Between(4, 14);
                // Drawn three times, one width apart, so that a stroke cut off at one edge comes
                // in at the other.
                foreach (var shift in (ReadOnlySpan<int>)[-Width, 0, Width])
                {
                    canvas.DrawLine(x + shift, from, x + shift + side * length * 0.35f, from + length, stroke);
                }
            }
        }
    }

    /// <summary>Dabs of a brush, thick along the ridges and thinner below them.</summary>
    private void PaintWoods(SKCanvas canvas, float[] ridge, float highest, float near)
    {
        using var dab = new SKPaint { IsAntialias = true };
        var colour = Color.Lerp(Color.Lerp(mist, peaks, 0.5f + 0.5f * near), Color.Black, 0.12f + 0.1f * near);
        // The farthest range gets no woods, the nearest 9000 tries.
        for (var i = 0; i < 9000 * near; i++)
        {
            var x = Between(0, Width);
            // The cube crowds the dabs near the ridge: a random 0.5 gives 0.125 × 0.4, only 5 % of
            // the highest peak, and the limit is 40 %.
            var below = MathF.Pow(random.NextSingle(), 3) * highest * 0.4f;
            var y = ridge[(int)x] + below;
            // The two ripples leave bare patches between the woods, and the second moves with the
            // depth so that the patches run aslant. The lowest quarter stays free for the mist.
            if (Ripple(x, 17) + Ripple(x + below * 3, 41) < 0 || y > Horizon - highest * 0.25f)
            {
                continue;
            }
            var size = Between(2, 4.2f) * (0.6f + near * 0.6f);
            // Alpha falls from 200 at the ridge to 40 at the greatest depth, where below / highest
            // is 0.4.
            dab.Color = ToSkia(colour).WithAlpha((byte)(200 * (1 - below / highest * 2)));
            canvas.DrawOval(x, y, size, size * 0.75f, dab);
        }
    }

    private void PaintMist(SKCanvas canvas, int count, float middle)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16);
        using var paint = new SKPaint { IsAntialias = true, MaskFilter = soft, Color = ToSkia(Color.Lerp(mist, Color.White, 0.5f)).WithAlpha(60) };
        for (var i = 0; i < count; i++)
        {
            var (x, y, width) = (Between(0, Width), middle + Between(-40, 60), Between(60, 260));
            foreach (var shift in (ReadOnlySpan<int>)[-Width, 0, Width])
            {
                canvas.DrawOval(x + shift, y, width, Between(8, 22), paint);
            }
        }
    }

    private void PaintClouds(SKCanvas canvas, int count, float highest, float lowest)
    {
        for (var i = 0; i < count; i++)
        {
            // Each cloud has its own slot, 384 pixels wide for 8 clouds, and starts within the
            // first 0.8 of it, so clouds spread over the strip without looking regular.
            var (x, y, width) = ((i + Between(0, 0.8f)) * Width / count, Between(highest, lowest), Between(110, 300));
            var puffs = new List<SKRect>();
            for (var t = -1f; t <= 1; t += Between(0.1f, 0.2f))
            {
                // Puffs are largest in the middle and shrink to a fifth at the ends: for a width
                // of 200, 60 against 12, before the random factor.
                var size = width * 0.3f * (1 - 0.8f * t * t) * Between(0.6f, 1.25f);
                puffs.Add(SKRect.Create(x + t * width - size, y - size * 1.2f, size * 2, size * 1.6f));
            }
            foreach (var shift in (ReadOnlySpan<int>)[-Width, 0, Width])
            {
                // A layer of its own, because the fade in PaintPuffs erases whatever is below it;
                // without the layer it would also wipe out clouds painted earlier. Restore merges
                // the layer and undoes the shift.
                canvas.SaveLayer();
                canvas.Translate(shift, 0);
                PaintPuffs(canvas, puffs, y, width);
                canvas.Restore();
            }
        }
    }

    /// <summary>White towards the sun, the colour of the shade behind; the foot dissolves.</summary>
    private void PaintPuffs(SKCanvas canvas, List<SKRect> puffs, float y, float width)
    {
        var shade = Color.Lerp(mist, new Color(0.62f, 0.7f, 0.92f), 0.55f);
        // Three coats over the same puffs, each lighter, smaller and moved further to the upper
        // left, so the darker coat remains visible at the lower right.
        foreach (var (colour, smaller, up) in new[] { (shade, 0f, 0f), (Color.Lerp(shade, Color.White, 0.6f), 0.07f, 0.1f), (Color.White, 0.2f, 0.2f) })
        {
            using var paint = new SKPaint { IsAntialias = true, Color = ToSkia(colour) };
            foreach (var puff in puffs)
            {
                var lit = puff;
                lit.Inflate(-puff.Width * smaller, -puff.Height * smaller);
                lit.Offset(-puff.Width * up * 0.6f, -puff.Height * up);
                canvas.DrawOval(lit, paint);
            }
        }
        using var fade = SKShader.CreateLinearGradient(
            new SKPoint(0, y - width * 0.1f), new SKPoint(0, y + width * 0.16f), [SKColors.White, SKColors.Transparent], SKShaderTileMode.Clamp);
        // DstIn multiplies what the layer holds by the shader's alpha: full above the gradient,
        // nothing below it. For a width of 200 the foot dissolves from 20 rows above y to 32
        // below.
        using var foot = new SKPaint { Shader = fade, BlendMode = SKBlendMode.DstIn };
        // The canvas may be shifted by a whole width either way, so the rectangle spans three to
        // cover the strip in each case.
        canvas.DrawRect(-Width, 0, Width * 3, Height, foot);
    }

    private static float HeightAt(List<Peak> list, int x)
    {
        // Low hills of 4 to 24 rows fill the gaps between peaks, so the ridge never drops to
        // nothing.
        var height = 14 + 10 * Ripple(x, 5);
        foreach (var peak in list)
        {
            // The signed distance by the shorter way round: column 10 is 22 to the right of a peak
            // at 3060, not 3050 to the left.
            var away = Wrap(x - peak.Middle + Width / 2f) - Width / 2f;
            var t = away / peak.HalfWidth;
            t += peak.Lean * (1 - t * t);
            if (MathF.Abs(t) < 1)
            {
                // 1 at the top, about 0.87 at t = 0.5 and 0 at 1, so a peak is broad above and
                // steep at its sides.
                var shape = MathF.Pow(1 - MathF.Pow(MathF.Abs(t), 2.6f), 0.8f);
                // The higher of two overlapping peaks counts, not their sum. The ripples roughen
                // the line by up to 7.5 %.
                height = MathF.Max(height, peak.Height * shape * (1 + 0.05f * Ripple(x, 37) + 0.025f * Ripple(x, 131)));
            }
        }
        return height;
    }

    /// <summary>
    /// The remainder in C# keeps the sign, so a width is added first: -10 becomes 3062.
    /// </summary>
    private static float Wrap(float x) => (x % Width + Width) % Width;

    /// <summary>From -1 to 1, with so many waves along the whole width that its ends meet.</summary>
    private static float Ripple(float x, int waves)
    {
        var turn = x * MathF.Tau / Width;
        // Both wave counts must be whole numbers for the ends to meet. Dividing by 1.6, the sum of
        // the two strengths, keeps the result within -1 and 1.
        return (MathF.Sin(turn * waves + waves) + MathF.Sin(turn * (waves * 2 + 3)) * 0.6f) / 1.6f;
    }

    private float Between(float least, float most) => float.Lerp(least, most, random.NextSingle());

    /// <summary>
    /// Clamped first, since a channel above 1 would not fit into a byte.
    /// </summary>
    private static SKColor ToSkia(Color colour) =>
        new((byte)(Math.Clamp(colour.R, 0, 1) * 255), (byte)(Math.Clamp(colour.G, 0, 1) * 255), (byte)(Math.Clamp(colour.B, 0, 1) * 255));
}
