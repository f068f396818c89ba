using System.Globalization;
using System.Text.RegularExpressions;

namespace Game;

public static partial class Utils
{
    /// <summary>The numerals from zero to ten.</summary>
    public static readonly string[] ChineseNumber = ["零", "一", "二", "三", "四", "五", "六", "七", "八", "九", "十"];

    /// <summary>A short amount: from a thousand on in K, M or B.</summary>
    public static string SwitchChineseValue(long number, int type = 0) => number switch
    {
        < 1_000 => number.ToString(CultureInfo.InvariantCulture),
        < 1_000_000 => $"{Shorten(number, 1_000, 1)} K",
        < 1_000_000_000 => $"{Shorten(number, 1_000_000, 1)} M",
        _ => $"{Shorten(number, 1_000_000_000, 2)} B",
    };

    public static string SwitchChineseValue(long number, bool isoversease) => SwitchChineseValue(number);

    public static string GetGoldValueStr(long value) => SwitchChineseValue(value);

    public static string GetExpValueStr(long value) => SwitchChineseValue(value);

    /// <summary>Cuts the last digits of a number, but for one as a decimal: with 4 digits, "123456" becomes 12.3.</summary>
    public static string FloorValue(string strNum, int figure, string postfix)
    {
        var cut = strNum.Length - figure;
        return strNum[cut] == '0' ? strNum[..cut] + postfix : $"{strNum[..cut]}.{strNum[cut]}{postfix}";
    }

    /// <summary>The number in Chinese numerals, at most ninety-nine.</summary>
    public static string SwitchChineseNumber(int num)
    {
        num = Math.Min(num, 99);
        if (num <= 10)
        {
            return ChineseNumber[num];
        }
        var tens = num < 20 ? "" : ChineseNumber[num / 10];
        var units = num % 10 == 0 ? "" : ChineseNumber[num % 10];
        return tens + "十" + units;
    }

    /// <summary>Replaces the first occurrence at or after an index.</summary>
    public static string ReplaceFirst(string input, string oldValue, string newValue, int startAt = 0)
    {
        var index = input.IndexOf(oldValue, startAt, StringComparison.Ordinal);
        return index < 0 ? input : input.Remove(index, oldValue.Length).Insert(index, newValue);
    }

    /// <summary>Whether the text holds a Chinese character.</summary>
    public static bool HasCHZN(string inputData) => ChineseCharacter().IsMatch(inputData);

    private static string Shorten(long number, long unit, int decimals)
    {
        var amount = (decimal)number / unit;
        return amount == decimal.Truncate(amount)
            ? amount.ToString("F0", CultureInfo.InvariantCulture)
            : Math.Round(amount, decimals, MidpointRounding.ToEven).ToString("F" + decimals, CultureInfo.InvariantCulture);
    }

    [GeneratedRegex("[一-龥]")]
    private static partial Regex ChineseCharacter();
}
