namespace Game;

public static partial class XUtility
{
    public static bool StartsWith(string s1, string s2) => s1.StartsWith(s2, StringComparison.Ordinal);

    public static bool EndsWith(string s1, string s2) => s1.EndsWith(s2, StringComparison.Ordinal);

    public static string Pack<T>(IEnumerable<T> list, string seperator = " ") => string.Join(seperator, list);

    public static string PackDictionary<T, U>(IEnumerable<KeyValuePair<T, U>> dict, string seperator = " ") =>
        string.Join(seperator, dict.Select(pair => $"({pair.Key} , {pair.Value})"));

    public static void PrintList<T>(IEnumerable<T> list) => Debuger.Info("PrintList   " + string.Concat(list));

    /// <summary>Swaps two elements. A negative index counts as 0.</summary>
    public static void ListExchange<T>(IList<T> list, int index1, int index2)
    {
        index1 = Math.Max(0, index1);
        index2 = Math.Max(0, index2);
        (list[index1], list[index2]) = (list[index2], list[index1]);
    }

    public static string Md5Sum(string strToEncrypt) => MD5Util.Encrypt(strToEncrypt);

    /// <summary>From six hexadecimal digits, red first. Anything else is white, with an error in the log.</summary>
    public static Color ReturnColorFromString(string color, int alpha = 255)
    {
        if (color is not { Length: >= 6 } || !Color.TryParse(color.AsSpan(0, 6), out var parsed))
        {
            Log.Error($"'{color}' is no colour");
            parsed = Color.White;
        }
        return parsed with { A = alpha / 255f };
    }
}
