using System.Text.RegularExpressions;

namespace ContentBuilder;

/// <summary>
/// repeat=7 stands for seven elements: tab Day_ repeat=7 makes Day_1 to Day_7, repeat=0-4 counts from 0. {n} in the line
/// and below it is the number; a name without it gets the number at its end.
/// </summary>
public static partial class Repetition
{
    public const string Number = "n";

    private const string Place = "{n}";

    public static IEnumerable<Element> Unfold(Element element)
    {
        if (!element.TryGet("repeat", out var range))
        {
            return [element];
        }
        if (Range().Match(range) is not { Success: true } match)
        {
            throw element.Wrong($"repeat is a number or a range like 0-4, not '{range}'");
        }
        var first = match.Groups["first"].Success ? int.Parse(match.Groups["first"].Value) : 1;
        var count = int.Parse(match.Groups["last"].Value) - first + 1;
        return Enumerable.Range(first, Math.Max(0, count)).Select(number => Copy(element, number, true));
    }

    [GeneratedRegex(@"^((?<first>\d{1,3})-)?(?<last>\d{1,3})$")]
    private static partial Regex Range();

    private static Element Copy(Element source, int number, bool isRepeated)
    {
        string Fill(string text) => text.Replace(Place, number.ToString());
        var copy = new Element(source.File, source.Line, source.Kind)
        {
            Words = source.Words.ConvertAll(Fill),
            Values = source.Values.Where(value => !isRepeated || value.Key != "repeat").ToDictionary(value => value.Key, value => Fill(value.Value)),
            Text = source.Text is null ? null : Fill(source.Text),
        };
        if (isRepeated && source.Words.Count > 0 && !source.Name.Contains(Place))
        {
            copy.Words[0] += number;
        }
        copy.Children.AddRange(source.Children.Select(child => Copy(child, number, false)));
        return copy;
    }
}
