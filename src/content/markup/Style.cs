/*
 * Turns the lines of the style file into two tables, one of colours and one of letter sizes, and
 * answers lookups in them. Read goes through the elements in order and hands each name and value
 * to Add, which resolves the value with the same Colour or LetterSize that later callers use. So
 * an entry can refer to one read before it, but not to one read after it. Errors are raised
 * through the element that asked, and list the names known at that moment.
 */
using System.Globalization;
using Engine;

namespace ContentBuilder;

/// <summary>The look that all content shares: colours and sizes of letters by name.</summary>
public sealed class Style
{
    public const string File = "style.txt";

    private readonly Dictionary<string, Color> colours = [];
    private readonly Dictionary<string, int> letters = [];

    public static Style Read(SourceFolder folder)
    {
        var style = new Style();
        foreach (var element in MarkupReader.Read(folder, File))
        {
            foreach (var (name, value) in element.Values)
            {
                style.Add(element, name, value);
            }
        }
        return style;
    }

    /// <summary>A colour by its name, as #rrggbb or #rrggbbaa; "name/50" is half transparent.</summary>
    public Color Colour(string value, Element at)
    {
        var slash = value.IndexOf('/');
        var name = slash < 0 ? value : value[..slash];
        // A name in the table wins; only a text that starts with # is then tried as a literal
        // colour.
        if (!colours.TryGetValue(name, out var colour) && !(name.StartsWith('#') && Color.TryParse(name, out colour)))
        {
            throw at.Wrong($"there is no colour '{name}'; {File} has {string.Join(", ", colours.Keys)}");
        }
        if (slash < 0)
        {
            return colour;
        }
        // The percentage scales the alpha that the colour already has: 0.8 with "/50" becomes 0.4.
        // NumberStyles.None lets no sign or space through, so the range is 0 to 100.
        return int.TryParse(value.AsSpan(slash + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var percent) && percent <= 100
            ? colour with { A = colour.A * percent / 100 }
            : throw at.Wrong($"behind the slash stands the colour's opacity in percent, not '{value[(slash + 1)..]}'");
    }

    public int LetterSize(string value, Element at) =>
        letters.TryGetValue(value, out var size) || int.TryParse(value, NumberStyles.None, CultureInfo.InvariantCulture, out size)
            ? size
            : throw at.Wrong($"there is no letter size '{value}'; {File} has {string.Join(", ", letters.Keys)}");

    /// <summary>
    /// The lowest byte comes first: 0x40332211 is written as #11223340.
    /// </summary>
    public static string Hex(Color colour) => $"#{colour.ToRgba32() & 0xff:x2}{colour.ToRgba32() >> 8 & 0xff:x2}{colour.ToRgba32() >> 16 & 0xff:x2}{colour.ToRgba32() >> 24:x2}";

    private void Add(Element element, string name, string value)
    {
        switch (element.Kind)
        {
            case "colour":
                // A name given twice keeps its last value.
                colours[name] = Colour(value, element);
                break;
            case "letters":
                letters[name] = LetterSize(value, element);
                break;
            default:
                throw element.Wrong($"a line of {File} starts with colour or letters, not '{element.Kind}'");
        }
    }
}
