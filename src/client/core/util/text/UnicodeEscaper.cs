using System.Globalization;
using System.Text;

namespace Game;

/// <summary>Writes every UTF-16 code unit as a backslash, a "u" and four hexadecimal digits.</summary>
public static class UnicodeEscaper
{
    private const int Group = 6;

    public static string Escape(string s)
    {
        var escaped = new StringBuilder(s.Length * Group);
        foreach (var unit in s)
        {
            escaped.Append($"\\u{(int)unit:X4}");
        }
        return escaped.ToString();
    }

    /// <summary>A text that can't be an escaped one, by its length, comes back unchanged.</summary>
    public static string UnEscape(string s)
    {
        if (string.IsNullOrEmpty(s) || s.Length % Group != 0)
        {
            return s;
        }
        return string.Create(s.Length / Group, s, static (units, source) =>
        {
            for (var i = 0; i < units.Length; i++)
            {
                units[i] = (char)ushort.Parse(source.AsSpan(i * Group + 2, 4), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
            }
        });
    }

    public static string UnEscape2(string s) => UnEscape(s);
}
