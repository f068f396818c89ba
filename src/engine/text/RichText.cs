namespace Engine;

/// <summary>A character of a text as its markup wants it.</summary>
internal struct Letter
{
    public int Code;

    /// <summary>Where the character stands in the text with its markup.</summary>
    public int Index;
    public float Size;
    public float Width;
    public float X;
    public bool IsBold;
    public bool IsItalic;

    /// <summary>None takes the colour of the text.</summary>
    public Color? Color;
}

/// <summary>
/// Takes the markup out of a text: color, size, b and i, closed by the same name. What is no complete pair of tags
/// is ordinary text.
/// </summary>
internal static class RichText
{
    private const int TabWidth = 4;
    private const int HalfCharacter = 0xfffd;

    private static readonly Dictionary<string, Color> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = Hex(0xff0000),
        ["green"] = Hex(0x00c800),
        ["blue"] = Hex(0x0000ff),
        ["white"] = Hex(0xffffff),
        ["black"] = Hex(0x000000),
        ["yellow"] = Hex(0xffff00),
        ["orange"] = Hex(0xffa500),
        ["purple"] = Hex(0x800080),
        ["cyan"] = Hex(0x00ffff),
        ["magenta"] = Hex(0xff00ff),
        ["grey"] = Hex(0x808080),
        ["gray"] = Hex(0x808080),
        ["brown"] = Hex(0xa52a2a),
        ["lightblue"] = Hex(0xadd8e6),
        ["darkblue"] = Hex(0x0000a0),
        ["lime"] = Hex(0x00ff00),
        ["olive"] = Hex(0x808000),
        ["navy"] = Hex(0x000080),
        ["maroon"] = Hex(0x800000),
        ["teal"] = Hex(0x008080),
        ["silver"] = Hex(0xc0c0c0),
    };

    private static readonly Stack<Style> Open = [];

    private readonly record struct Style(Tag Tag, float Size, bool IsBold, bool IsItalic, Color? Color);

    private enum Tag
    {
        None,
        Color,
        Size,
        Bold,
        Italic,
    }

    /// <summary>Appends the characters with their widths. Line ends are the code 10.</summary>
    public static void Parse(string text, bool hasMarkup, Font font, float size, FontStyle fontStyle, List<Letter> letters)
    {
        var style = new Style(Tag.None, size, (fontStyle & FontStyle.Bold) != 0, (fontStyle & FontStyle.Italic) != 0, null);
        Open.Clear();
        for (var i = 0; i < text.Length; i++)
        {
            if (hasMarkup && text[i] == '<' && ReadTag(text, i, ref style) is var end and > 0)
            {
                i = end - 1;
                continue;
            }
            var index = i;
            int code = text[i];
            if (char.IsHighSurrogate(text[i]) && i + 1 < text.Length && char.IsLowSurrogate(text[i + 1]))
            {
                code = char.ConvertToUtf32(text[i], text[++i]);
            }
            else if (char.IsSurrogate(text[i]))
            {
                code = HalfCharacter;
            }
            if (IsInvisible(code))
            {
                continue;
            }
            var width = code switch
            {
                '\n' => 0,
                '\t' => font.GetWidth(' ', style.IsBold) * TabWidth,
                _ => font.GetWidth(code, style.IsBold),
            };
            letters.Add(new Letter
            {
                Code = code == '\t' ? ' ' : code,
                Index = index,
                Size = style.Size,
                Width = width * style.Size,
                IsBold = style.IsBold,
                IsItalic = style.IsItalic,
                Color = style.Color,
            });
        }
    }

    /// <summary>The place behind a tag that counts, with the style changed; 0 for ordinary text.</summary>
    private static int ReadTag(string text, int start, ref Style style)
    {
        var length = text.AsSpan(start).IndexOf('>');
        if (length < 2)
        {
            return 0;
        }
        var inner = text.AsSpan(start + 1, length - 1);
        if (inner[0] == '/')
        {
            if (Open.Count == 0 || KindOf(inner[1..]) != style.Tag)
            {
                return 0;
            }
            style = Open.Pop();
            return start + length + 1;
        }
        var equals = inner.IndexOf('=');
        var name = equals < 0 ? inner : inner[..equals];
        var value = equals < 0 ? default : inner[(equals + 1)..].Trim().Trim('"');
        var tag = KindOf(name);
        if (tag == Tag.None || !IsClosed(text, start + length + 1, name))
        {
            return 0;
        }
        Open.Push(style);
        style = tag switch
        {
            Tag.Color => style with { Tag = tag, Color = ReadColor(value) ?? style.Color },
            Tag.Size => style with { Tag = tag, Size = float.TryParse(value, out var size) && size is > 0 and < 500 ? size : style.Size },
            Tag.Bold => style with { Tag = tag, IsBold = true },
            _ => style with { Tag = tag, IsItalic = true },
        };
        return start + length + 1;
    }

    private static bool IsClosed(string text, int from, ReadOnlySpan<char> name)
    {
        for (var rest = text.AsSpan(from); rest.IndexOf("</") is var at and >= 0; rest = rest[(at + 2)..])
        {
            if (rest[(at + 2)..].StartsWith(name, StringComparison.OrdinalIgnoreCase))
            {
                return true;
            }
        }
        return false;
    }

    private static Tag KindOf(ReadOnlySpan<char> name)
    {
        bool Is(ReadOnlySpan<char> other, ReadOnlySpan<char> value) => value.Equals(other, StringComparison.OrdinalIgnoreCase);
        return Is("color", name) ? Tag.Color : Is("size", name) ? Tag.Size : Is("b", name) ? Tag.Bold : Is("i", name) ? Tag.Italic : Tag.None;
    }

    private static Color? ReadColor(ReadOnlySpan<char> value)
    {
        if (Names.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(value, out var named))
        {
            return named;
        }
        return Color.TryParse(value, out var color) ? color : null;
    }

    private static bool IsInvisible(int code) => (code < ' ' && code is not ('\n' or '\t')) || code is >= 0x200b and <= 0x200f or >= 0xfe00 and <= 0xfe0f or 0xfeff;

    private static Color Hex(int rgb) => Color.FromBytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);
}
