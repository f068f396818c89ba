/*
 * Reads the client's C# sources as text and fails when a source whose path begins with "core"
 * mentions a type that only the other sources declare. ReadClient strips comments and strings,
 * TypesOf collects the declared names on both sides, and the test then looks for the foreign names
 * among the capitalised words of the core. Only bare names are compared, so namespaces play no
 * part.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>The core serves all and knows none of them. What does know others is a part of its subject, and lies there.</summary>
public partial class CoreLayerTests
{
    [Fact]
    public void TheCoreUsesNothingThatLiesAboveIt()
    {
        var sources = ReadClient();
        var aliases = Alias().Matches(sources["GlobalUsings.cs"]).Select(match => match.Groups[1].Value);
        var (core, above) = (sources.Where(IsCore).ToList(), sources.Where(source => !IsCore(source)));
        // A name that the core declares too, that is an alias, or that belongs to the assembly of
        // Application is taken out, since the bare word may mean the permitted type.
        var foreign = above.SelectMany(source => TypesOf(source.Value)).Except(core.SelectMany(source => TypesOf(source.Value)))
            .Except(aliases).Except(typeof(Application).Assembly.GetTypes().Select(type => type.Name)).ToHashSet();
        Assert.Empty(core.Select(source => (source.Key, Word().Matches(source.Value).Select(word => word.Value).Where(foreign.Contains).Distinct().ToList()))
            .Where(found => found.Item2.Count > 0)
            .Select(found => $"{found.Key} uses {string.Join(", ", found.Item2)}"));
    }

    private static bool IsCore(KeyValuePair<string, string> source) => source.Key.StartsWith("core");

    private static IEnumerable<string> TypesOf(string code) => Declaration().Matches(code).Select(match => match.Groups[1].Value);

    /// <summary>By their paths, without comments and texts.</summary>
    private static Dictionary<string, string> ReadClient()
    {
        var root = AppContext.BaseDirectory;
        // Climbs from the output folder of the tests to the one that holds Game.slnx. Past the
        // root GetDirectoryName gives null and Path.Combine throws, so the loop can't run forever.
        while (!File.Exists(Path.Combine(root, "Game.slnx")))
        {
            root = Path.GetDirectoryName(root);
        }
        root = Path.Combine(root, "src", "client");
        return Directory.EnumerateFiles(root, "*.cs", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(root, path))
            .Where(path => !path.StartsWith("obj") && !path.StartsWith("bin"))
            .ToDictionary(path => path, path => Noise().Replace(File.ReadAllText(Path.Combine(root, path)), ""));
    }

    /// <summary>
    /// The leftmost match wins, so "a//b" goes as one string and its slashes don't start a comment.
    /// </summary>
    [GeneratedRegex("""//.*|"(\\.|[^"\\])*""")]
    private static partial Regex Noise();

    [GeneratedRegex(@"\b[A-Z]\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Anchored to the start of a line, so indented, nested types are not collected.
    /// </summary>
    [GeneratedRegex(@"^(?:\w+ )*(?:class|struct|enum|interface|record) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"global using (\w+) =")]
    private static partial Regex Alias();
}
