using System.Globalization;
using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <param name="Step">half tones above the key; none in a rest</param>
public sealed record Note(Element Part, int? Step, float Start, float Beats, bool IsLoud);

/// <summary>
/// Music in numbered notation: 1 to 7, ' an octave higher, , one lower, ! louder, - held on, 0 silent. Each sign is a beat,
/// those in (brackets) share one. A line is one instrument's part and begins anew until the others are over, too.
/// </summary>
public sealed partial class Score
{
    public const string Section = "section";

    private const float Tiny = 0.01f;

    private static readonly int[] Scale = [0, 2, 4, 5, 7, 9, 11];

    private readonly List<Note> notes = [];

    /// <summary>The sections in their order, and the parts beside them from the first to the last beat.</summary>
    public Score(Element music)
    {
        var order = music.Get("order", "").Split(',', StringSplitOptions.RemoveEmptyEntries);
        foreach (var name in order)
        {
            var section = music.Children.Find(part => part.Kind == Section && part.Name == name) ?? throw music.Wrong($"order names '{name}', which is no section");
            Add(section.Children, Beats, Beats);
        }
        if (music.Children.Find(part => part.Kind == Section && !order.Contains(part.Name)) is { } forgotten)
        {
            throw forgotten.Wrong("the music's order leaves it out");
        }
        Add(music.Children.FindAll(static part => part.Kind != Section), 0, Beats);
        if (Beats == 0)
        {
            throw music.Wrong("music has parts, like 'pluck \"1 2 3 5\"', or the order of its sections");
        }
    }

    public IReadOnlyList<Note> Notes => notes;

    public float Beats { get; private set; }

    private void Add(List<Element> parts, float start, float end)
    {
        var lines = parts.ConvertAll(ReadLine);
        end = lines.Select(line => start + line.Sum(static note => note.Beats)).Append(end).Max();
        foreach (var line in lines)
        {
            for (var (at, i) = (start, 0); at < end - Tiny; i = (i + 1) % line.Count)
            {
                notes.Add(line[i] with { Start = at });
                at += line[i].Beats;
            }
        }
        Beats = end;
    }

    private static List<Note> ReadLine(Element part)
    {
        var line = new List<Note>();
        foreach (var beat in Beat().Matches(part.Text ?? "").Select(static match => match.Groups["signs"].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
        {
            foreach (var sign in beat)
            {
                var length = 1f / beat.Length;
                if (sign == "-" && line.Count > 0)
                {
                    line[^1] = line[^1] with { Beats = line[^1].Beats + length };
                }
                else
                {
                    line.Add(new Note(part, sign == "0" ? null : ReadStep(sign, part), 0, length, sign.EndsWith('!')));
                }
            }
        }
        return line.Count > 0 ? line : throw part.Wrong("a part has notes, like \"5 6 1' - (2' 1') 6 5 -\"");
    }

    private static int ReadStep(string sign, Element part)
    {
        if (sign[0] is < '1' or > '7' || sign[1..].TrimEnd('!').Trim('\'', ',').Length > 0)
        {
            throw part.Wrong($"'{sign}' is no note: 1 to 7, perhaps with ' or , and ! behind it");
        }
        return Scale[int.Parse(sign[..1], CultureInfo.InvariantCulture) - 1] + 12 * (sign.Count(static c => c == '\'') - sign.Count(static c => c == ','));
    }

    [GeneratedRegex(@"\((?<signs>[^()|]+)\)|(?<signs>[^\s|]+)")]
    private static partial Regex Beat();
}
