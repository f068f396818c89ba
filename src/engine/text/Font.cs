using SkiaSharp;

namespace Engine;

/// <summary>
/// A typeface with its bold cut. Widths are measured without a graphics device and grow evenly with the size, so a
/// text breaks the same way on every screen.
/// </summary>
public sealed class Font : EngineObject
{
    /// <summary>From the baseline up to the top of a line and down to its end, for size 1.</summary>
    public const float Ascent = 0.96f;
    public const float Descent = 0.21f;

    private const int MeasuredSize = 1000;

    private static Font? standard;
    private static Font? brush;

    private readonly SKTypeface regular;
    private readonly SKTypeface? bold;
    private readonly Dictionary<int, float> widths = [];
    private readonly SKFont measuring;

    private Font(SKTypeface regular, SKTypeface? bold)
    {
        (this.regular, this.bold) = (regular, bold);
        measuring = new SKFont(regular, MeasuredSize) { Hinting = SKFontHinting.None, Subpixel = true };
        Name = regular.FamilyName;
    }

    /// <summary>The font of every text that names no other.</summary>
    public static Font Default
    {
        get => standard ??= FontFiles.FindDefault();
        set => standard = value;
    }

    /// <summary>The heavy one for titles and names, as in the pictures with letters.</summary>
    public static Font Brush => brush ??= FontFiles.FindBrush() ?? Default;

    /// <summary>Null when the file can't be read; the log says so.</summary>
    /// <param name="face">The number of the face in a collection.</param>
    public static Font? Load(string file, int face = 0, string? boldFile = null)
    {
        if (!File.Exists(file) || SKTypeface.FromFile(file, face) is not { } regular)
        {
            Log.Error($"the font '{file}' can't be read");
            return null;
        }
        return new Font(regular, boldFile is not null && File.Exists(boldFile) ? SKTypeface.FromFile(boldFile, face) : null);
    }

    /// <summary>The font of last resort: it measures, but may have no letters.</summary>
    internal static Font CreateStandIn() => new(SKTypeface.Default, null);

    /// <summary>The width of a character at size 1.</summary>
    internal float GetWidth(int code, bool isBold = false)
    {
        var key = isBold ? ~code : code;
        if (!widths.TryGetValue(key, out var width))
        {
            Apply(measuring, isBold);
            width = measuring.GetGlyphWidths([measuring.GetGlyph(code)])[0] / MeasuredSize;
            widths[key] = width;
        }
        return width;
    }

    /// <summary>Sets the typeface, thickened where the font has no bold cut.</summary>
    internal void Apply(SKFont font, bool isBold)
    {
        font.Typeface = isBold && bold is not null ? bold : regular;
        font.Embolden = isBold && bold is null;
    }
}
