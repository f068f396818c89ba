/*
 * Turns attribute kinds and their numbers into texts for the player. Names come from a text table
 * through GetNameTextID and GetAttrName, values are written as ModeOf decides, and GetDesc joins
 * both with a hyphen and a colour for each side. The standard descriptions choose that hyphen and
 * its side, then call GetDesc. Overloads with an int cast it to AttrType and go the same way, and
 * nothing is kept between calls.
 */
using System.Globalization;
using GameData;

namespace Game;

/// <summary>Attributes in words. Tables name them by number, so everything takes those too.</summary>
public static class AttrUtility
{
    public const string Display1Language = "{0}%";

    /// <summary>Texts for values in ten thousands, hundred millions and million millions.</summary>
    public const int Display2Level1LanguageID = 14;
    public const int Display2Level2LanguageID = 15;
    public const int Display2Level3LanguageID = 16;

    /// <summary>
    /// GetAttrValueDisplayMode hands these out as plain ints, so a new mode belongs at the end.
    /// </summary>
    private enum DisplayMode
    {
        Plain,
        Percent,
        Large,
    }

    public static string GetAttrName(AttrType type)
    {
        // By default the text number is the attribute's own number. A few kinds differ, such as
        // Exp with 1004, while the real limits and speeds and numbers that AttrType doesn't define
        // get 0.
        var textID = GetNameTextID(type);
        if (GameTables.Instance.Row<ChineseData>(textID) is { } row)
        {
            return row.content;
        }
        // A missing text is logged, and the caller still gets something to show: the text number,
        // so "1004" for Exp.
        Log.Error($"Could not found lang config, langId: {textID}, AttrType: {type}");
        return textID.ToString();
    }

    public static string GetAttrName(int type) => GetAttrName((AttrType)type);

    /// <summary>0 as it is, 1 per mille shown in percent, 2 shortened when it is large.</summary>
    public static int GetAttrValueDisplayMode(AttrType type) => (int)ModeOf(type);

    /// <summary>
    /// Per mille times 0.1 is percent: 125 gives "12.5%" and 120 gives "12%", as Number leaves
    /// decimals off whole results.
    /// </summary>
    public static string GetPercent(long perMille) => string.Format(Display1Language, Number(perMille * 0.1, 1));

    /// <summary>Large numbers end in K, M and B.</summary>
    public static string GetAttrValueDisplay(AttrType type, long value) => ModeOf(type) switch
    {
        DisplayMode.Percent => GetPercent(value),
        DisplayMode.Large => value switch
        {
            >= 1_000_000_000 => Number(value / BaseAttrConst.B_Billion, 2) + " B",
            >= 1_000_000 => Number(value / BaseAttrConst.M_Million, 1) + " M",
            >= 1_000 => Number(value / BaseAttrConst.T_Thousand, 1) + " K",
            _ => value.ToString(),
        },
        _ => value.ToString(),
    };

    /// <summary>
    /// The cast isn't checked: a number that ModeOf doesn't list counts as plain and keeps its
    /// digits.
    /// </summary>
    public static string GetAttrValueDisplay(int type, long value) => GetAttrValueDisplay((AttrType)type, value);

    public static string GetAddAttrValueDisplay(int type, long value) => "+" + GetAttrValueDisplay(type, value);

    public static string GetColonAttrValueDisplay(int type, long value) => ":" + GetAttrValueDisplay(type, value);

    public static string GetAttrValueStr(int type, long value, string valueColor) => Colour(GetAttrValueDisplay(type, value), valueColor);

    public static string GetAttrTypeDesc(int type, string typeColor) => Colour(GetAttrName(type), typeColor);

    /// <summary>Large numbers end in the units of the player's language.</summary>
    public static string GetAttrValueInUnits(AttrType type, long value)
    {
        if (ModeOf(type) != DisplayMode.Large)
        {
            return GetAttrValueDisplay(type, value);
        }
        // Ten thousands are used from 100,000 on, not from 10,000, so 99,999 keeps its digits.
        // Negative numbers end here as well.
        if (value < BaseAttrConst.Hundred_Thousand)
        {
            return value.ToString();
        }
        // The highest step comes first, since its numbers would pass the lower tests too.
        // 250,000,000 gives text 15 with "2.50", 123,456 gives text 14 with "12.3".
        var (textID, number) = value switch
        {
            >= 1_000_000_000_000 => (Display2Level3LanguageID, Number(value / BaseAttrConst.Thousand_Billion, 2)),
            >= 100_000_000 => (Display2Level2LanguageID, Number(value / BaseAttrConst.Hundred_Million, 2)),
            _ => (Display2Level1LanguageID, Number(value / BaseAttrConst.Ten_Thousand, 1)),
        };
        return Words.Of(textID, number);
    }

    public static string GetExpValueStr(long value) => GetAttrValueDisplay(AttrType.Exp, value);

    public static string GetGoldValueStr(long value) => GetAttrValueDisplay(AttrType.Gold, value);

    /// <summary>"Attack: 12". With a number of blanks, those stand between colon and value.</summary>
    public static string GetStandardDesc(AttrType type, long value, string valueColor = "", int? blankNum = null) =>
        GetStandardDesc(type, value, "", valueColor, blankNum);

    /// <summary>
    /// The colon and its blanks go with the name, hence the true, and take typeColor. A single
    /// colour in the shorter overload is the value's; with two, the name's comes first.
    /// </summary>
    public static string GetStandardDesc(AttrType type, long value, string typeColor, string valueColor, int? blankNum = null) =>
        GetDesc(type, value, ":" + Blanks(blankNum), typeColor, valueColor, true);

    public static string GetStandardDesc(int type, long value, string valueColor = "", int? blankNum = null) =>
        GetStandardDesc((AttrType)type, value, valueColor, blankNum);

    public static string GetStandardDesc(int type, long value, string typeColor, string valueColor, int? blankNum = null) =>
        GetStandardDesc((AttrType)type, value, typeColor, valueColor, blankNum);

    /// <summary>"Attack +12". With a number of blanks, those stand before the plus.</summary>
    public static string GetStandardAddDesc(AttrType type, long value, string valueColor = "", int? blankNum = null) =>
        GetStandardAddDesc(type, value, "", valueColor, blankNum);

    /// <summary>
    /// Here the blanks and the plus go with the value, so they take valueColor.
    /// </summary>
    public static string GetStandardAddDesc(AttrType type, long value, string typeColor, string valueColor, int? blankNum = null) =>
        GetDesc(type, value, Blanks(blankNum) + "+", typeColor, valueColor, false);

    public static string GetStandardAddDesc(int type, long value, string valueColor = "", int? blankNum = null) =>
        GetStandardAddDesc((AttrType)type, value, valueColor, blankNum);

    public static string GetStandardAddDesc(int type, long value, string typeColor, string valueColor, int? blankNum = null) =>
        GetStandardAddDesc((AttrType)type, value, typeColor, valueColor, blankNum);

    /// <summary>A description for each attribute of a row of <see cref="Attrs"/>.</summary>
    public static List<string> GetAllStandardDesc(int dataID) => OfRow(dataID, (type, value) => GetStandardDesc(type, value));

    public static List<string> GetAllStandardAddDesc(int dataID) => OfRow(dataID, (type, value) => GetStandardAddDesc(type, value));

    /// <param name="isHyphenAccordWithType">the hyphen has the name's colour, not the value's</param>
    public static string GetDesc(AttrType type, long value, string hyphen, string typeColor, string valueColor, bool isHyphenAccordWithType)
    {
        var name = GetAttrName(type);
        var number = GetAttrValueDisplay(type, value);
        // The hyphen becomes part of one coloured piece: true gives "Attack: " and "12", false
        // gives "Attack" and " +12".
        return isHyphenAccordWithType
            ? Colour(name + hyphen, typeColor) + Colour(number, valueColor)
            : Colour(name, typeColor) + Colour(hyphen + number, valueColor);
    }

    /// <summary>What a row of <see cref="Attrs"/> gives of an attribute.</summary>
    public static float GetAttValue(int attId, int attTypeId) =>
        GameTables.Instance.Row<Attrs>(attId) is { } row ? GetAttValue(row, attTypeId) : 0;

    /// <summary>
    /// For an attribute that the row lacks, IndexOf returns -1 and ElementAtOrDefault then gives 0,
    /// as it does past the end of values. If a kind is listed twice, the first counts.
    /// </summary>
    public static float GetAttValue(Attrs dataAtt, int attTypeId) => dataAtt.values.ElementAtOrDefault(dataAtt.attrs.IndexOf(attTypeId));

    /// <summary>
    /// Kinds and values are matched by position, and Zip stops at the shorter list. A row that
    /// isn't there gives an empty list, not null.
    /// </summary>
    private static List<string> OfRow(int dataID, Func<int, int, string> describe) =>
        GameTables.Instance.Row<Attrs>(dataID) is { } row ? [.. row.attrs.Zip(row.values, describe)] : [];

    private static string Colour(string text, string color) => TextColorMgr.GetColor(text, color, "");

    /// <summary>
    /// Null means one blank, 0 means none. Negative numbers are raised to 0, as the string
    /// constructor throws on them.
    /// </summary>
    private static string Blanks(int? number) => new(' ', Math.Max(number ?? 1, 0));

    /// <summary>Whole numbers without decimals, others with just so many.</summary>
    private static string Number(double number, int decimals)
    {
        // "12" parses as a long and is returned whole, "12.5" doesn't and goes on to the rounding.
        // The test comes before the rounding, so 2,000,000 becomes "2 M" but 1,999,999 becomes
        // "2.0 M".
        if (long.TryParse(number.ToString("G15", CultureInfo.InvariantCulture), CultureInfo.InvariantCulture, out var whole))
        {
            return whole.ToString();
        }
        var scale = Math.Pow(10, decimals);
        // Math.Round takes halves to the even neighbour: 1,250 is 1.25 thousand, scaled 12.5,
        // rounded 12, and reads "1.2 K". The invariant culture keeps a point as the decimal mark
        // in every language.
        return (Math.Round(number * scale) / scale).ToString("F" + decimals, CultureInfo.InvariantCulture);
    }

    /// <summary>The texts of some neighbours are exchanged.</summary>
    private static int GetNameTextID(AttrType type) => type switch
    {
        AttrType.SkillHolyDmgScaleBOMaxHp => 512,
        AttrType.SkillHolyDmgScaleBOCurHp => 511,
        AttrType.Exp => 1004,
        AttrType.ExpLmt => 1005,
        AttrType.Energy => 1002,
        AttrType.EnergyLmt => 1003,
        AttrType.RealHpLmt or AttrType.RealVpLmt or AttrType.RealMoveSpeed or AttrType.RealActionSpeed => 0,
        _ => Enum.IsDefined(type) ? (int)type : 0,
    };

    /// <summary>
    /// The two ranges go by the numbers of AttrType, so a new kind numbered between their ends is
    /// shown in percent without being named here. What no arm lists is plain.
    /// </summary>
    private static DisplayMode ModeOf(AttrType type) => type switch
    {
        AttrType.Exp or AttrType.ExpLmt or AttrType.Hp or AttrType.Fighting or AttrType.Gold => DisplayMode.Large,
        AttrType.ActPointRecoverSpeedAmend or AttrType.AtkMulAmend or AttrType.SkillNmlDmgScale
            or AttrType.SkillHolyDmgScaleBOMaxHp or AttrType.SkillHolyDmgScaleBOCurHp or AttrType.SuckBloodScale
            or AttrType.SkillTreatScaleBOAtk or AttrType.SkillTreatScaleBOHpLmt or AttrType.SkillIgnoreDefenceHurt
            or (>= AttrType.HitRatio and <= AttrType.PvpHurtDeRatio)
            or (>= AttrType.DefMulAmend and <= AttrType.PvpAtkMulAmend)
            or AttrType.VpLmtMulAmend or AttrType.VpAtkMulAmend or AttrType.HealIncreasePercent or AttrType.ExpAddRate => DisplayMode.Percent,
        _ => DisplayMode.Plain,
    };
}
