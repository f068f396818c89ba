/*
 * Turns an SVG text with open values into a bitmap with a stretch border. The constructor collects
 * the defaults once; each Draw then fills the openings, parses the result and paints it, without
 * changing the drawing, so one instance can serve many uses. Fill chooses between icon, label,
 * number, path and colour, in that order. Mistakes in a value are reported at the element that
 * uses the drawing, broken XML at the drawing's own file.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;
using Engine;
using SkiaSharp;
using Svg.Skia;

namespace ContentBuilder;

/// <summary>
/// A vector drawing with values left open: {tone} is a value, a path or a colour of the style, {tone+20} the colour
/// 20 % lighter, {w-4} a number less 4. Values that a use doesn't give stand as data-name in the root element.
/// </summary>
public sealed partial class Drawing
{
    private readonly string file;
    private readonly string text;
    private readonly Dictionary<string, string> defaults = [];

    public Drawing(string file, string text)
    {
        (this.file, this.text) = (file, text);
        // Only the text up to the first '>' is searched, so defaults must stand in the first tag;
        // data- attributes further down are ignored.
        foreach (Match match in DataAttribute().Matches(text[..(text.IndexOf('>') + 1)]))
        {
            defaults[match.Groups[1].Value] = match.Groups[2].Value;
        }
    }

    public Picture Draw(string name, string? label, Element use, Style style, IconLibrary icons)
    {
        var source = Opening().Replace(text, match => Fill(match, label, use, style, icons));
        var svg = new SKSvg { Settings = { TypefaceProviders = [new Fonts()] } };
        using var drawn = Parse(svg, source, use);
        var size = drawn.CullRect;
        // Rounding up keeps the last partly covered pixel: a drawing 10.2 wide gets 11 pixels.
        var bitmap = new SKBitmap((int)MathF.Ceiling(size.Width), (int)MathF.Ceiling(size.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        // The drawn area need not begin at zero, so it is moved to the bitmap's corner; without
        // this a drawing that starts at 5,5 would lose its far edge.
        canvas.DrawPicture(drawn, -size.Left, -size.Top);
        return new Picture(name, bitmap, ReadBorder(use.Get("border", defaults.GetValueOrDefault("border", "")), use));
    }

    [GeneratedRegex(@"\{([\w.]+)([+-]\d+)?\}")]
    private static partial Regex Opening();

    [GeneratedRegex("data-([\\w.]+)=\"([^\"]*)\"")]
    private static partial Regex DataAttribute();

    private string Fill(Match match, string? label, Element use, Style style, IconLibrary icons)
    {
        var key = match.Groups[1].Value;
        // The use wins over the default, and without either the key stands for itself, so that
        // {red} can name a colour directly.
        var value = use.Get(key, defaults.GetValueOrDefault(key, key));
        if (key == "art")
        {
            return icons.Find(value, use);
        }
        if (key == "text")
        {
            // XText escapes signs such as & and <, which would otherwise break the XML.
            return new XText(label ?? defaults.GetValueOrDefault(key, "")).ToString();
        }
        var change = match.Groups[2].Success ? int.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture) : 0;
        if (float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
        {
            // With w = 20, {w-4} becomes 16. The invariant culture keeps a point, not a comma, in
            // fractions.
            return (number + change).ToString(CultureInfo.InvariantCulture);
        }
        if (value.StartsWith('M'))
        {
            return value; // a path; colours have small letters
        }
        var colour = style.Colour(value, use);
        // The change is a share of the way to white or black: +20 goes 0.2 towards white, -20 as
        // far towards black. Seven characters hold # and six digits.
        return Style.Hex(Color.Lerp(colour, change < 0 ? Color.Black : Color.White, Math.Abs(change) / 100f))[..7];
    }

    private SKPicture Parse(SKSvg svg, string source, Element use)
    {
        try
        {
            return svg.FromSvg(source) ?? throw use.Wrong($"{file} draws nothing");
        }
        catch (XmlException e)
        {
            throw new MistakeException(file, e.LineNumber, e.Message);
        }
    }

    private static Vector4 ReadBorder(string value, Element use)
    {
        if (value.Length == 0)
        {
            return default;
        }
        // What isn't a number becomes -1 and so falls through to the mistake below, as negative
        // widths do. "8,4" gives left 8, bottom 4, right 8, top 4.
        var sides = value.Split(',').Select(s => float.TryParse(s, CultureInfo.InvariantCulture, out var n) ? n : -1).ToArray();
        return sides switch
        {
            [>= 0 and var all] => new Vector4(all),
            [>= 0 and var x, >= 0 and var y] => new Vector4(x, y, x, y),
            [>= 0 and var l, >= 0 and var b, >= 0 and var r, >= 0 and var t] => new Vector4(l, b, r, t),
            _ => throw use.Wrong($"border is one width, or across,along, or left,bottom,right,top, not '{value}'"),
        };
    }
}

/// <summary>A finished drawing; the border (left, bottom, right, top) keeps its size when the picture is stretched.</summary>
public sealed record Picture(string Name, SKBitmap Bitmap, Vector4 Border) : IDisposable
{
    public void Dispose() => Bitmap.Dispose();
}
