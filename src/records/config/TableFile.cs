#nullable enable

using System.Globalization;
using System.Text.RegularExpressions;

namespace Records;

/// <summary>A line as it stands in a file; a recipe makes many of one.</summary>
public readonly record struct TableLine(string File, int Number, string Text);

/// <summary>
/// What people write below tables/. The file's name says which table it holds, A+B.txt two with the same rows; a line with
/// nothing but a table's name turns to that one, or to several that are joined by a plus. "for part=1..10 step=1,2" repeats the lines below it for every combination,
/// with formulas in braces: {part*100+step}. "let level = step*10" gives a formula a name. [lv=1..3 {lv}:{lv*10}] is a list.
/// </summary>
public sealed partial class TableFile
{
    /// <summary>More rows of one line than this come from a slip of the pen.</summary>
    private const int MostRounds = 100_000;

    private readonly string file;
    private readonly Action<TableLine, string> mistake;
    private readonly Dictionary<string, List<TableLine>> tables = [];
    private List<string> current;
    private List<Dictionary<string, double>> rounds = [];
    private bool isRecipeWrong;

    private TableFile(string file, Action<TableLine, string> mistake)
    {
        this.file = file;
        this.mistake = mistake;
        current = [.. NamesIn(file)];
    }

    /// <summary>The lines of each table. Formulas are worked out already.</summary>
    public static Dictionary<string, List<TableLine>> Read(string file, IEnumerable<string> text, Action<TableLine, string> mistake)
    {
        var reader = new TableFile(file, mistake);
        var number = 0;
        foreach (var line in text)
        {
            reader.Take(new TableLine(file, ++number, line));
        }
        return reader.tables;
    }

    /// <summary>What can be read of one table; its mistakes are reported where the table itself is built.</summary>
    public static List<T> RowsOf<T>(string file, IEnumerable<string> text) =>
        [.. TableText.Read(new TableShape(typeof(T).Name), Read(file, text, static (_, _) => { }).GetValueOrDefault(typeof(T).Name, []), static (_, _) => { }).Cast<T>()];

    /// <summary>Without working anything out.</summary>
    public static IEnumerable<string> TablesIn(string file, IEnumerable<string> text) =>
        text.SelectMany(line => NamedBy(line.Trim())).Concat(NamesIn(file)).Distinct();

    private static IEnumerable<string> NamesIn(string file) => Path.GetFileNameWithoutExtension(file).Split('+').Where(TableShape.Exists);

    /// <summary>None for a line that says anything else.</summary>
    private static string[] NamedBy(string line) => line.Split('+') is var names && names.All(TableShape.Exists) ? names : [];

    private void Take(TableLine line)
    {
        var text = line.Text.Trim();
        if (text.Length == 0 || text[0] == '#')
        {
            return;
        }
        try
        {
            if (NamedBy(text) is { Length: > 0 } names)
            {
                current = [.. names];
            }
            else if (text.StartsWith("for ", StringComparison.Ordinal))
            {
                isRecipeWrong = true;
                rounds = ReadRounds(text[4..]);
                isRecipeWrong = false;
            }
            else if (isRecipeWrong && (text.Contains('{') || text.StartsWith("let ", StringComparison.Ordinal)))
            {
                return;
            }
            else if (text.StartsWith("let ", StringComparison.Ordinal))
            {
                isRecipeWrong = true;
                Name(text[4..]);
                isRecipeWrong = false;
            }
            else if (OneWord().IsMatch(text) && !current.Exists(table => new TableShape(table).Key.Name == text))
            {
                current = [text]; // what follows isn't for the table before
                throw new FormatException($"there is no table {text}");
            }
            else
            {
                Add(line with { Text = text });
            }
        }
        catch (FormatException e)
        {
            mistake(line, e.Message);
        }
    }

    private void Add(TableLine line)
    {
        if (current.Count == 0)
        {
            throw new FormatException($"{Path.GetFileNameWithoutExtension(file)} is no table: a line with the name of one comes first");
        }
        List<TableLine> lines = rounds.Count > 0 && Lists().Replace(line.Text, "").Contains('{')
            ? [.. rounds.Select(names => line with { Text = Fill(MakeLists(line.Text, names), names) })]
            : [line with { Text = MakeLists(line.Text, []) }];
        foreach (var table in current)
        {
            if (!tables.TryGetValue(table, out var known))
            {
                tables.Add(table, known = []);
            }
            known.AddRange(lines);
        }
    }

    private void Name(string definition)
    {
        var parts = definition.Split('=', 2, StringSplitOptions.TrimEntries);
        if (parts.Length < 2)
        {
            throw new FormatException($"'{definition}' is no name = formula");
        }
        rounds.ForEach(names => names[parts[0]] = Formula.Value(parts[1], names));
    }

    /// <summary>"a=1..3 b=4,7": every combination, the last one changing fastest.</summary>
    private static List<Dictionary<string, double>> ReadRounds(string text)
    {
        List<Dictionary<string, double>> rounds = [[]];
        foreach (var part in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var (name, values) = part.Split('=') is [var before, var behind] ? (before, ReadValues(behind)) : throw new FormatException($"'{part}' is no name=values");
            if ((long)rounds.Count * values.Count > MostRounds)
            {
                throw new FormatException($"'{text}' makes more than {MostRounds} rows of one line");
            }
            rounds = [.. rounds.SelectMany(names => values.Select(value => new Dictionary<string, double>(names) { [name] = value }))];
        }
        return rounds;
    }

    private static List<double> ReadValues(string text)
    {
        var values = new List<double>();
        foreach (var part in text.Split(','))
        {
            var ends = part.Split("..");
            var (first, last) = (ReadValue(ends[0]), ReadValue(ends[^1]));
            if (last < first)
            {
                throw new FormatException($"'{part}' ends before it begins");
            }
            if (last - first >= MostRounds)
            {
                throw new FormatException($"'{part}' has more than {MostRounds} values");
            }
            for (var value = first; value <= last; value++)
            {
                values.Add(value);
            }
        }
        return values;
    }

    /// <summary>A day, like 2026-12-31, counts from 1970.</summary>
    private static double ReadValue(string text) =>
        DateTime.TryParseExact(text, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? (day - DateTime.UnixEpoch).TotalDays
        : double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number
        : throw new FormatException($"'{text}' is neither a number nor a day");

    private static string MakeLists(string text, Dictionary<string, double> names) => Lists().Replace(text, found => string.Join(
        ',', ReadRounds(found.Groups[1].Value).Select(round => Fill(found.Groups[2].Value, new Dictionary<string, double>(names.Concat(round))))));

    /// <summary>{formula} is rounded to a whole number, {formula:0.00} keeps decimals, {day:yyyyMMdd} writes a date.</summary>
    private static string Fill(string text, Dictionary<string, double> names) => InBraces().Replace(text, found =>
    {
        var value = Formula.Value(found.Groups[1].Value, names);
        var format = found.Groups[2].Value;
        return format.Length == 0 ? Math.Round(value, MidpointRounding.AwayFromZero).ToString(CultureInfo.InvariantCulture)
            : format.Contains('d') ? DateTime.UnixEpoch.AddDays(value).ToString(format, CultureInfo.InvariantCulture)
            : value.ToString(format, CultureInfo.InvariantCulture);
    });

    /// <summary>A table's name, or several.</summary>
    [GeneratedRegex(@"^[A-Za-z_]\w*(\+\w+)*$")]
    private static partial Regex OneWord();

    [GeneratedRegex(@"\[(\w+=[\d.,]+) ([^\]]+)\]")]
    private static partial Regex Lists();

    [GeneratedRegex(@"\{([^:}]+):?([^}]*)\}")]
    private static partial Regex InBraces();
}
