#nullable enable

using System.Globalization;
using System.Text.RegularExpressions;

namespace Rules;

/// <summary>Comparisons with a number, as rows write them.</summary>
public static partial class Comparison
{
    /// <param name="comparisons">such as "&gt;=20 and &lt;50", or with "or"; empty ones always hold</param>
    public static bool Holds(string comparisons, double value) =>
        Array.Exists(comparisons.Replace(" ", "").Split("or"), part => Array.TrueForAll(part.Split("and"), one => CompareFilter(one, value)));

    /// <param name="comparison">a single one; without a comparison everything passes</param>
    public static bool CompareFilter(string? comparison, double attr)
    {
        var match = Pattern().Match(comparison ?? "");
        if (!match.Success)
        {
            return true;
        }
        var limit = float.Parse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture);
        return match.Groups[1].Value switch
        {
            "==" => attr == limit,
            "<=" => attr <= limit,
            ">=" => attr >= limit,
            "<" => attr < limit,
            _ => attr > limit,
        };
    }

    [GeneratedRegex(@"(==|<=|>=|<|>)(-?[0-9]+(?:\.[0-9]+)?)")]
    private static partial Regex Pattern();
}
