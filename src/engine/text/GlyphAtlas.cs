using SkiaSharp;

namespace Engine;

/// <summary>A letter in a texture. Left and bottom are pixels from the pen's place on the baseline.</summary>
internal sealed record Glyph(Texture Page, Rect Area, int Left, int Bottom, int Width, int Height);

/// <summary>How a letter looks. Sizes are pixels of the screen.</summary>
internal readonly record struct GlyphStyle(Font Font, float Size, bool IsBold, bool IsItalic, float Stroke);

/// <summary>
/// Draws letters into textures, each once for every size, weight and outline. When the textures are full, everything
/// is forgotten and the texts on the screen ask again.
/// </summary>
internal static class GlyphAtlas
{
    private const int PageSide = 1024;
    private const int MostPages = 8;
    private const int Gap = 1;
    private const float LargestSize = 200;

    /// <summary>Narrow letters keep their distances by quarters of a pixel; wide ones would only get blurred.</summary>
    private const int Shifts = 4;
    private const int FirstWideCode = 0x2e80;

    private static readonly Dictionary<(int Font, ulong Look), Glyph?> Known = [];
    private static readonly List<Texture> Pages = [];
    private static readonly List<Texture> Retired = [];
    private static readonly SKFont Drawing = new() { Hinting = SKFontHinting.Slight, Edging = SKFontEdging.Antialias, Subpixel = true };
    private static readonly SKPaint Paint = new() { Color = SKColors.White, IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    private static SKBitmap? board;
    private static SKCanvas? canvas;
    private static byte[] pixels = [];
    private static int shelfX;
    private static int shelfY;
    private static int shelfHeight;

    /// <summary>Changes when all letters have moved.</summary>
    public static int Version { get; private set; }

    /// <summary>The pixel column where a letter starts; the rest of its place is drawn into the letter.</summary>
    public static int Split(int code, float x, out int shift)
    {
        if (code >= FirstWideCode)
        {
            shift = 0;
            return (int)MathF.Round(x);
        }
        var quarters = (int)MathF.Round(x * Shifts);
        shift = quarters & (Shifts - 1);
        return quarters >> 2;
    }

    /// <summary>Null for what leaves no mark, such as a space.</summary>
    public static Glyph? Get(int code, in GlyphStyle style, int shift)
    {
        var size = (ulong)MathF.Round(MathF.Min(style.Size, LargestSize) * 4);
        var stroke = (ulong)Math.Clamp(MathF.Round(style.Stroke * 4), 0, 255);
        var look = (uint)code | size << 21 | stroke << 33 | (ulong)shift << 41 | (style.IsBold ? 1ul << 43 : 0) | (style.IsItalic ? 1ul << 44 : 0);
        var key = (style.Font.InstanceId, look);
        if (!Known.TryGetValue(key, out var glyph))
        {
            glyph = Draw(code, style, size / 4f, stroke / 4f, shift / (float)Shifts);
            Known[key] = glyph;
        }
        return glyph;
    }

    private static Glyph? Draw(int code, in GlyphStyle style, float size, float stroke, float shift)
    {
        style.Font.Apply(Drawing, style.IsBold);
        Drawing.Size = size;
        Drawing.SkewX = style.IsItalic ? -0.22f : 0;
        Paint.Style = stroke > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        Paint.StrokeWidth = stroke * 2;
        using var blob = SKTextBlob.Create(char.ConvertFromUtf32(code), Drawing);
        if (blob is null || code == ' ')
        {
            return null;
        }
        var margin = (int)MathF.Ceiling(size * 0.5f + stroke) + 2;
        var side = (int)MathF.Ceiling(size * 2) + 2 * margin;
        var baseline = margin + (int)MathF.Ceiling(size * 1.2f);
        Clear(side);
        canvas!.DrawText(blob, margin + shift, baseline, Paint);
        return FindInk(side) is { } ink ? Store(ink, margin, baseline) : null;
    }

    private static void Clear(int side)
    {
        if (board is null || board.Width < side)
        {
            board?.Dispose();
            canvas?.Dispose();
            board = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
            canvas = new SKCanvas(board);
        }
        canvas!.Clear();
    }

    private static SKRectI? FindInk(int side)
    {
        var all = board!.GetPixelSpan();
        var ink = new SKRectI(int.MaxValue, int.MaxValue, 0, 0);
        for (var y = 0; y < side; y++)
        {
            var row = all.Slice(y * board.RowBytes, side * 4);
            var first = row.IndexOfAnyExcept((byte)0);
            if (first >= 0)
            {
                ink = new SKRectI(
                    Math.Min(ink.Left, first / 4),
                    Math.Min(ink.Top, y),
                    Math.Max(ink.Right, row.LastIndexOfAnyExcept((byte)0) / 4 + 1),
                    y + 1);
            }
        }
        return ink.Right == 0 ? null : ink;
    }

    private static Glyph Store(SKRectI ink, int penX, int baseline)
    {
        var (page, x, y) = FindPlace(ink.Width, ink.Height);
        var length = ink.Width * ink.Height * 4;
        if (pixels.Length < length)
        {
            pixels = new byte[length * 2];
        }
        var all = board!.GetPixelSpan();
        for (var row = 0; row < ink.Height; row++)
        {
            all.Slice((ink.Bottom - 1 - row) * board.RowBytes + ink.Left * 4, ink.Width * 4).CopyTo(pixels.AsSpan(row * ink.Width * 4));
        }
        page.SetPixels(x, y, ink.Width, ink.Height, pixels.AsSpan(0, length));
        const float Unit = 1f / PageSide;
        var area = new Rect(x * Unit, y * Unit, ink.Width * Unit, ink.Height * Unit);
        return new Glyph(page, area, ink.Left - penX, baseline - ink.Bottom, ink.Width, ink.Height);
    }

    /// <summary>Letters stand in rows; a row is as high as its highest letter.</summary>
    private static (Texture Page, int X, int Y) FindPlace(int width, int height)
    {
        if (shelfX + width + Gap > PageSide)
        {
            (shelfX, shelfY, shelfHeight) = (0, shelfY + shelfHeight, 0);
        }
        if (Pages.Count == 0 || shelfY + height + Gap > PageSide)
        {
            AddPage();
        }
        var place = (Pages[^1], shelfX, shelfY);
        shelfX += width + Gap;
        shelfHeight = Math.Max(shelfHeight, height + Gap);
        return place;
    }

    private static void AddPage()
    {
        if (Pages.Count >= MostPages)
        {
            Retired.ForEach(EngineObject.DestroyNow);
            Retired.Clear();
            Retired.AddRange(Pages);
            Pages.Clear();
            Known.Clear();
            Version++;
        }
        Pages.Add(new Texture(PageSide, PageSide) { Name = "Letters" });
        (shelfX, shelfY, shelfHeight) = (0, 0, 0);
    }
}
