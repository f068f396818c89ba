using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Numerics;
using Engine;

namespace ContentBuilder;

/// <summary>
/// A line of markup and the lines indented below it: a kind, words, name=value pairs and a text in quotes.
/// Values are asked for by name and type; a mistake names the line and what was expected. Several builds may read
/// one element at a time.
/// </summary>
public sealed class Element(string file, int line, string kind)
{
    private readonly HashSet<string> asked = [];

    public string File { get; } = file;

    public int Line { get; } = line;

    public string Kind { get; } = kind;

    public List<string> Words { get; init; } = [];

    public Dictionary<string, string> Values { get; init; } = [];

    public string? Text { get; init; }

    public List<Element> Children { get; } = [];

    public string Name => Words.Count > 0 ? Words[0] : "";

    /// <summary>The pairs that nothing asked for: misspelt, or meant for another kind.</summary>
    public IEnumerable<string> Unasked => Values.Keys.Where(name => !asked.Contains(name));

    /// <summary>The same of the words behind the name.</summary>
    public IEnumerable<string> UnaskedFlags => Words.Skip(1).Where(flag => !asked.Contains(flag));

    public MistakeException Wrong(string text) => new(File, Line, text);

    public bool Has(string name) => TryGet(name, out _);

    /// <summary>The word stands there without a value, as a flag.</summary>
    public bool Is(string flag)
    {
        Ask(flag);
        return Words.Contains(flag);
    }

    public bool TryGet(string name, [MaybeNullWhen(false)] out string value)
    {
        Ask(name);
        return Values.TryGetValue(name, out value);
    }

    public string Get(string name, string otherwise) => TryGet(name, out var value) ? value : otherwise;

    public string Require(string name) =>
        TryGet(name, out var value) ? value : throw Wrong($"{Kind} needs {name}=…");

    public float Number(string name, float otherwise) => TryGet(name, out var value) ? ParseNumber(name, value) : otherwise;

    public int Whole(string name, int otherwise)
    {
        if (!TryGet(name, out var value))
        {
            return otherwise;
        }
        return int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Wrong($"{name} is a whole number, not '{value}'");
    }

    /// <summary>Numbers between commas; a single one may stand for all when <paramref name="spread"/>.</summary>
    public float[] Numbers(string name, int count, bool spread = false)
    {
        var value = Require(name);
        var parts = value.Split(',', 'x');
        if (spread && parts.Length == 1)
        {
            return [.. Enumerable.Repeat(ParseNumber(name, parts[0]), count)];
        }
        return parts.Length == count
            ? Array.ConvertAll(parts, part => ParseNumber(name, part))
            : throw Wrong($"{name} takes {count} numbers with commas, not '{value}'");
    }

    public Vector2 Pair(string name, Vector2 otherwise)
    {
        if (!Has(name))
        {
            return otherwise;
        }
        var n = Numbers(name, 2, true);
        return new Vector2(n[0], n[1]);
    }

    public Vector3 Triple(string name, Vector3 otherwise)
    {
        if (!Has(name))
        {
            return otherwise;
        }
        var n = Numbers(name, 3, true);
        return new Vector3(n[0], n[1], n[2]);
    }

    public T Choice<T>(string name, T otherwise) where T : struct, Enum
    {
        if (!TryGet(name, out var value))
        {
            return otherwise;
        }
        return Enum.TryParse<T>(value, true, out var choice) && !char.IsDigit(value[0])
            ? choice
            : throw Wrong($"{name} is one of {string.Join(", ", Enum.GetNames<T>()).ToLowerInvariant()}, not '{value}'");
    }

    public Color Colour(string name, Style style, Color otherwise) =>
        TryGet(name, out var value) ? style.Colour(value, this) : otherwise;

    private void Ask(string name)
    {
        lock (asked)
        {
            asked.Add(name);
        }
    }

    private float ParseNumber(string name, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw Wrong($"{name} takes numbers, not '{text}'");
}
