using System.Text.RegularExpressions;
using Records;

namespace Game.Tests.Content;

/// <summary>Finds in the sources which rows of tables with names for keys the code asks for by a fixed name, itself or through a method that takes the name.</summary>
public sealed partial class SettingReads
{
    /// <summary>Methods may hand a name on to another of theirs that is called alike.</summary>
    private const int Deepest = 4;

    /// <summary>A class's files together, by its name.</summary>
    private readonly Dictionary<string, string> classes;

    public SettingReads(string sources) => classes = Directory.EnumerateFiles(sources, "*.cs", SearchOption.AllDirectories)
        .Where(file => !file.Contains("/obj/"))
        .GroupBy(file => Path.GetFileName(file).Split('.')[0])
        .ToDictionary(files => files.Key, files => string.Concat(files.Order().Select(File.ReadAllText)));

    public IEnumerable<(string Table, string Key)> Find() => classes.SelectMany(one => Find(one.Key, one.Value)).Distinct();

    private IEnumerable<(string Table, string Key)> Find(string owner, string text)
    {
        foreach (Match read in Read().Matches(text))
        {
            var (table, argument) = (read.Groups[1].Value, read.Groups[2].Value);
            if (!TableShape.Exists(table) || new TableShape(table).Key.PropertyType != typeof(string))
            {
                continue;
            }
            foreach (var name in NamesOf(owner, text[..read.Index], argument))
            {
                yield return (table, name);
            }
        }
    }

    /// <summary>The name itself or, for a parameter, the names that the method before it is called with.</summary>
    private IEnumerable<string> NamesOf(string owner, string before, string argument, int depth = 0)
    {
        if (ValueOf(owner, argument) is { } name)
        {
            return [name];
        }
        if (depth == Deepest || Regex.Matches(before, $@"(\w+)\(([^()]*, )?string {argument}[,)]") is not [.., var method])
        {
            return [];
        }
        var place = method.Groups[2].Value.Count(static letter => letter == ',');
        var call = $@"{method.Groups[1].Value}\((?:[^,()]*, ){{{place}}}({Argument})[,)]";
        return from one in classes
               from Match found in Regex.Matches(one.Value, one.Key == owner ? $@"(?<![\w.]){call}" : $@"(?<!\w){(owner == "GameContent" ? "Content" : owner)}\.(?:Instance\.)?{call}")
               from given in NamesOf(one.Key, one.Value[..found.Index], found.Groups[1].Value, depth + 1)
               select given;
    }

    private string ValueOf(string owner, string argument) =>
        argument[0] == '"' ? argument[1..^1]
        : argument.Split('.') is [var other, var constant] ? ValueOf(other, constant)
        : classes.TryGetValue(owner, out var text) && Regex.Match(text, $@"const string {argument} = ""(\w+)""") is { Success: true } found ? found.Groups[1].Value
        : null;

    private const string Argument = @"""\w+""|(?:\w+\.)?\w+";

    [GeneratedRegex($@"(?:Row|DataReader)<(\w+)>(?:\.Get)?\(({Argument})\)")]
    private static partial Regex Read();
}
