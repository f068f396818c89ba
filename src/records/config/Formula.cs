#nullable enable

using System.Globalization;

namespace Records;

/// <summary>
/// Arithmetic over named numbers: + - * / % ^, parentheses, min(a,b), max(a,b), floor(a) and pick(n, first, second, …).
/// </summary>
public sealed class Formula
{
    private static readonly string[] Operators = ["+-", "*/%", "^"]; // the later, the tighter

    private readonly string text;
    private readonly IReadOnlyDictionary<string, double> names;
    private int at;

    private Formula(string text, IReadOnlyDictionary<string, double> names) => (this.text, this.names) = (text, names);

    /// <exception cref="FormatException">Says what is wrong with the text.</exception>
    public static double Value(string text, IReadOnlyDictionary<string, double> names)
    {
        var formula = new Formula(text, names);
        var value = formula.ReadSum(0);
        return formula.Next == '\0' ? value : throw new FormatException($"'{text[formula.at..]}' is left over in '{text}'");
    }

    private char Next
    {
        get
        {
            while (at < text.Length && text[at] == ' ')
            {
                at++;
            }
            return at < text.Length ? text[at] : '\0';
        }
    }

    private double ReadSum(int level)
    {
        if (level == Operators.Length)
        {
            return ReadTerm();
        }
        var value = ReadSum(level + 1);
        while (Next != '\0' && Operators[level].Contains(Next))
        {
            var sign = text[at++];
            var other = ReadSum(level + 1);
            value = sign switch
            {
                '+' => value + other,
                '-' => value - other,
                '*' => value * other,
                '/' => value / other,
                '%' => value % other,
                _ => Math.Pow(value, other),
            };
        }
        return value;
    }

    private double ReadTerm()
    {
        if (Take('-'))
        {
            return -ReadTerm();
        }
        if (Take('('))
        {
            var value = ReadSum(0);
            Expect(')');
            return value;
        }
        var word = ReadWord();
        if (double.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
        {
            return number;
        }
        return Take('(') ? Call(word) : names.TryGetValue(word, out var named) ? named : throw new FormatException($"'{word}' in '{text}' is neither a number nor a name");
    }

    private double Call(string function)
    {
        List<double> values = [ReadSum(0)];
        while (Take(','))
        {
            values.Add(ReadSum(0));
        }
        Expect(')');
        return function switch
        {
            "min" => values.Min(),
            "max" => values.Max(),
            "floor" => Math.Floor(values[0]),
            "pick" => values[0] >= 1 && values[0] < values.Count ? values[(int)values[0]] : throw new FormatException($"pick has no number {values[0]} in '{text}'"),
            _ => throw new FormatException($"there is no function {function}"),
        };
    }

    private string ReadWord()
    {
        _ = Next;
        var start = at;
        while (at < text.Length && (char.IsLetterOrDigit(text[at]) || text[at] is '.' or '_'))
        {
            at++;
        }
        return text[start..at];
    }

    private bool Take(char sign)
    {
        if (Next != sign)
        {
            return false;
        }
        at++;
        return true;
    }

    private void Expect(char sign)
    {
        if (!Take(sign))
        {
            throw new FormatException($"'{sign}' is missing in '{text}'");
        }
    }
}
