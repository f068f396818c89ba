/*
 * Draws the parts of a repeating texture straight onto the given canvas, so later calls cover or
 * tint earlier ones. Blots and Strokes scatter shapes through Everywhere, which repeats each one a
 * side further in all directions, so that it goes on beyond the opposite edge. Tiles, Slabs and
 * Boards divide the side into equal parts instead. All chance comes from one generator, so the
 * order of the calls decides the picture as well.
 */
using SkiaSharp;

namespace ContentBuilder;

/// <summary>Paints a square grey pattern without a seam: what runs over one edge comes in at the other.</summary>
public sealed class Brush(SKCanvas canvas, int side)
{
    /// <summary>
    /// The fixed seed gives the same picture for the same calls. One more draw shifts everything
    /// random that follows.
    /// </summary>
    private readonly Random random = new(7);

    /// <summary>Soft patches of a size in pixels, half of them light.</summary>
    public void Blots(int count, float size, float strength)
    {
        for (var i = 0; i < count; i++)
        {
            var radius = size * Between(0.5f, 1.5f);
            // One axis is multiplied and the other divided by this, so the oval changes its shape
            // but not its area.
            var wide = Between(0.6f, 1.4f);
            using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, radius * 0.25f);
            using var paint = new SKPaint { IsAntialias = true, Color = Tone(strength), MaskFilter = blur };
            // The random values are picked before this call. Picked inside the action, they would
            // differ between the copies and show a seam.
            Everywhere(() => canvas.DrawOval(0, 0, radius * wide, radius / wide, paint));
        }
    }

    /// <summary>Strokes around an angle in degrees, half of them light.</summary>
    public void Strokes(int count, float shortest, float longest, float width, float strength, float angle, float spread)
    {
        for (var i = 0; i < count; i++)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Color = Tone(strength),
                Style = SKPaintStyle.Stroke,
                StrokeWidth = width * Between(0.5f, 1.5f),
                StrokeCap = SKStrokeCap.Round,
            };
            var length = Between(shortest, longest);
            // 0 degrees points right and 90 down, as y grows downwards. The spread goes to either
            // side of the angle.
            var (sin, cos) = MathF.SinCos((angle + Between(-spread, spread)) * MathF.PI / 180);
            Everywhere(() => canvas.DrawLine(0, 0, cos * length, sin * length, paint));
        }
    }

    /// <summary>Rows of half-round roof tiles.</summary>
    public void Tiles(int columns, int rows)
    {
        var (wide, high) = ((float)side / columns, (float)side / rows);
        for (var x = 0; x < side; x++)
        {
            // From -1 at the left edge of a tile to almost 1 at its right: with tiles 64 pixels
            // wide, pixel 32 gives 0.
            var across = x % wide / wide * 2 - 1;
            // A half circle makes the roundness, and the last term lights it from the left: 0.68
            // at the left edge, 1 in the middle, about 0.52 at the right. Max keeps the root from
            // a negative number.
            var light = 0.6f + 0.4f * MathF.Sqrt(MathF.Max(0, 1 - across * across)) - 0.08f * across;
            using var paint = new SKPaint { Color = Grey(light) };
            canvas.DrawRect(x, 0, 1, side, paint);
        }
        using var gap = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha(95), Style = SKPaintStyle.Stroke, StrokeWidth = 6 };
        using var edge = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(75), Style = SKPaintStyle.Stroke, StrokeWidth = 5 };
        // One round more than there are rows: its arcs lie on the bottom edge and draw there what
        // those of row 0 lose above the top.
        for (var row = 0; row <= rows; row++)
        {
            for (var column = 0; column < columns; column++)
            {
                var box = new SKRect(column * wide, (row - 0.16f) * high, (column + 1) * wide, (row + 0.16f) * high);
                // Angles run clockwise from the right, so this is the lower half of the oval.
                canvas.DrawArc(box, 0, 180, false, gap);
                box.Offset(0, -5);
                canvas.DrawArc(box, 0, 180, false, edge);
            }
        }
    }

    /// <summary>Flagstones, every other row shifted by half a stone, each of its own tone.</summary>
    /// <param name="count">Along each side.</param>
    /// <param name="contrast">1 shows every joint; less is calmer.</param>
    public void Slabs(int count, float contrast)
    {
        var size = (float)side / count;
        // This wipes what was painted before and lays the colour of the joints. It is 0.65 at
        // contrast 1, and at 0 it equals the stones' 0.93, so the joints vanish.
        canvas.Clear(Grey(0.93f - 0.28f * contrast));
        for (var row = 0; row < count; row++)
        {
            for (var column = 0; column < count; column++)
            {
                using var stone = new SKPaint { IsAntialias = true, Color = Grey(0.93f + Between(-0.055f, 0.055f) * contrast) };
                using var light = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha((byte)(70 * contrast)), Style = SKPaintStyle.Stroke, StrokeWidth = 2 };
                var left = (column + row % 2 * 0.5f) * size;
                // The last stone of a shifted row sticks out on the right, and its copy a side
                // further left fills the gap there. With side 512 and count 4 it starts at 448,
                // the copy at -64. Across the top and bottom edges the shift alternates only if
                // count is even.
                foreach (var shift in (ReadOnlySpan<int>)[0, -side])
                {
                    // 1.5 pixels off each side leave a joint of 3 between neighbours.
                    var place = SKRect.Create(left + shift + 1.5f, row * size + 1.5f, size - 3, size - 3);
                    canvas.DrawRoundRect(place, 3, 3, stone);
                    canvas.DrawLine(place.Left + 3, place.Top + 1, place.Right - 3, place.Top + 1, light);
                }
            }
        }
    }

    /// <summary>Boards side by side, the gaps between them dark.</summary>
    public void Boards(int count)
    {
        using var gap = new SKPaint { Color = new SKColor(40, 30, 50, 110) };
        for (var i = 0; i < count; i++)
        {
            using var board = new SKPaint { Color = Tone(0.05f) };
            // The paint is mostly transparent, so the ground below shows through. These are
            // whole-number divisions, and the boards are equally spaced when count divides the
            // side.
            canvas.DrawRect(i * side / count, 0, side / count, side, board);
            canvas.DrawRect(i * side / count, 0, 4, side, gap);
        }
    }

    /// <summary>
    /// White gets more alpha than the dark tone: a strength of 0.1 gives 56 and 33. Min keeps a
    /// large strength from overflowing the byte.
    /// </summary>
    private SKColor Tone(float strength) => random.Next(2) == 0
        ? SKColors.White.WithAlpha((byte)MathF.Min(255 * strength * 2.2f, 255))
        : new SKColor(60, 55, 80, (byte)MathF.Min(255 * strength * 1.3f, 255));

    private static SKColor Grey(float light)
    {
        var value = (byte)(Math.Clamp(light, 0, 1) * 255);
        return new SKColor(value, value, value);
    }

    private float Between(float least, float most) => float.Lerp(least, most, random.NextSingle());

    /// <summary>
    /// The action draws around the origin, and nine copies are placed around one random spot. With
    /// side 512, a blot at x 500 is drawn at -12 too, where the part cut off on the right comes in.
    /// This holds for shapes that reach no further than one side from their origin.
    /// </summary>
    private void Everywhere(Action draw)
    {
        var (x, y) = (Between(0, side), Between(0, side));
        for (var dx = -side; dx <= side; dx += side)
        {
            for (var dy = -side; dy <= side; dy += side)
            {
                // Without Save and Restore the shifts would add up from copy to copy.
                canvas.Save();
                canvas.Translate(x + dx, y + dy);
                draw();
                canvas.Restore();
            }
        }
    }
}
