/*
 * Reads the client's C# files as plain text and searches them with regular expressions for
 * mistakes that still compile. Both tests go through Find, which yields the file name and the
 * matched text of each hit, so a failing assertion shows where to look. One test compares
 * six-digit numbers with the content's text files, the other wants no hit at all.
 */
using System.Text.RegularExpressions;

namespace Game.Tests;

/// <summary>What no compiler checks, held against the client's own source.</summary>
public partial class SourceRulesTests
{
    private static readonly string Content = Checkout.Content;

    private static IEnumerable<(string File, string Text)> Sources =>
        from file in Directory.EnumerateFiles(Path.Combine(Content, "../src/client"), "*.cs", SearchOption.AllDirectories)
        where !file.Contains("/obj/")
        select (Path.GetFileName(file), File.ReadAllText(file));

    [Fact]
    public void EveryTextThatTheCodeNamesIsThere()
    {
        // A line's number is what stands before its first space or dot. Lines without one count as
        // 0, which the six-digit pattern can't match.
        var texts = Directory.EnumerateFiles(Path.Combine(Content, "texts")).SelectMany(File.ReadLines)
            .Select(line => int.TryParse(line.Split(' ', '.')[0], out var number) ? number : 0).ToHashSet();
        // Some are the number before a series.
        Assert.DoesNotContain(Find(TextNumber()), found => !texts.Contains(int.Parse(found.Value)) && !texts.Contains(int.Parse(found.Value) + 1));
    }

    /// <summary>A name written twice is soon written in two ways.</summary>
    [Fact]
    public void EventsAreNamedByTheirConstants() => Assert.Empty(Find(EventByText()));

    private static IEnumerable<(string File, string Value)> Find(Regex what) =>
        from source in Sources
        from Match match in what.Matches(source.Text)
        select (source.File, match.Value);

    [GeneratedRegex(@"(?<![\w.])(33|5[0-3]|62)\d{4}(?![\w.])")]
    private static partial Regex TextNumber();

    [GeneratedRegex("""(Broadcast(Async)?|Listen|AddListener|RemoveListener)(<[\w, ]*>)?\(\s*"[^"]*""")]
    private static partial Regex EventByText();
}
