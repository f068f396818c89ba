using System.Globalization;
using GameData;

namespace Game;

/// <summary>What the player sees for an id of the tables. A missing row never fails: there is a fallback to show.</summary>
public static partial class GameDataUtils
{
    public const string DEFAULT_CHINESE = "NO LANGUAGE DATA!!!";
    public const string Suffix_Dot0 = ".0";

    /// <summary>Line breaks and tabs stand in the table as \n and \t.</summary>
    public static string GetChineseContent(int _id, bool canNull = false)
    {
        if (GameTables.Instance.Row<ChineseData>(_id) is { } row)
        {
            return Unescape(row.content);
        }
        Log.Error("GameData.ChineseData no exist, id:" + _id);
        return canNull ? "" : DEFAULT_CHINESE;
    }

    public static string GetChineseContent(int _id, string defaultStr) =>
        GameTables.Instance.Row<ChineseData>(_id) is { } row ? Unescape(row.content) : defaultStr;

    public static string GetNoticeText(int _id) =>
        GameTables.Instance.Row<Noticetext>(_id)?.content ?? DEFAULT_CHINESE;

    public static bool IsDefaultChinese(string text) => text == DEFAULT_CHINESE;

    /// <summary>Sheets that were exported as numbers leave ".0" behind names.</summary>
    public static string SplitString4Dot0(string name) =>
        name is null ? "" : name.EndsWith(Suffix_Dot0, StringComparison.Ordinal) ? name[..^Suffix_Dot0.Length] : name;

    /// <summary>A setting, which may be written as "3.0"; 0 for what is no number.</summary>
    public static int ToNumber(string? text) => double.TryParse(text, CultureInfo.InvariantCulture, out var number) ? (int)number : 0;

    private static string Unescape(string text) => text.Contains('\\') ? text.Replace("\\n", "\n").Replace("\\t", "\t") : text;
}
