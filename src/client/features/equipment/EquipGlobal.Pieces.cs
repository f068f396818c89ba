using GameData;
using Package;

namespace Game;

/// <summary>How a piece of equipment looks, and how good what was rolled for it is.</summary>
public static partial class EquipGlobal
{
    public const string IconFrameName = nameof(IconFrameName);
    public const string IconQualityName = nameof(IconQualityName);
    public const string IconName = nameof(IconName);
    public const string QualityLv = nameof(QualityLv);
    public const string ItemName = nameof(ItemName);
    public const string EquipStep = nameof(EquipStep);

    private const int EquipmentTab = 2;
    private const int StepText = 505023;

    /// <summary>Some pieces have more great attributes than there are effects.</summary>
    private const int BrightestGlow = 3;

    private static readonly string[] QualityIcons =
    [
        "", "point_green_D", "point_blue_C_minus", "point_blue_C", "point_blue_C_plus", "point_purple_B_minus", "point_purple_B", "point_purple_B_plus",
        "point_orange_A_minus", "point_orange_A", "point_orange_A_plus", "point_yellow_S_minus", "point_yellow_S", "point_yellow_S_plus",
    ];

    /// <summary>Null for a piece that the player doesn't own.</summary>
    public static EquipSimpleInfo? GetEquipSimpleInfoByEquipID(long equipId) => EquipmentManager.Instance.dicEquips.GetValueOrDefault(equipId);

    /// <summary>The colour of a grade.</summary>
    /// <param name="quality">1 to 13</param>
    public static int GetQualityLevel(int quality) => quality switch
    {
        >= 2 and <= 4 => 3,
        >= 5 and <= 7 => 4,
        >= 8 and <= 10 => 5,
        >= 11 and <= 13 => 6,
        _ => 2,
    };

    public static int GetQualityLevelByEquipId(int cfgId) => Row<zZhuangBeiPeiZhiBiao>(cfgId) is { } row ? GetQualityLevel(row.quality) : 1;

    public static string GetQualityIconName(int quality) => QualityIcons.ElementAtOrDefault(quality) ?? "";

    /// <summary>What views show of a piece, by the names above; null when a table lacks it.</summary>
    public static Dictionary<string, string>? GetEquipIconNamesByEquipDataID(int cfgId, bool showItemColor = true)
    {
        if (Row<zZhuangBeiPeiZhiBiao>(cfgId) is not { } row)
        {
            Log.Error($"data == null  equipID = {cfgId}");
            return null;
        }
        if (Row<Items>(cfgId) is not { } item)
        {
            Log.Error($"item == null  itemID = {cfgId}");
            return null;
        }
        return new()
        {
            [IconQualityName] = GetQualityIconName(row.quality),
            [IconFrameName] = GameDataUtils.GetItemFrameName(item.color),
            [IconName] = GameDataUtils.GetTexture(item.icon),
            [QualityLv] = item.color.ToString(),
            [ItemName] = GameDataUtils.GetItemName(item, showItemColor),
            [EquipStep] = Words.Of(StepText, item.step),
        };
    }

    /// <summary>The careers that can wear it, red for all others.</summary>
    public static string GetEquipOccupationName(int cfgId)
    {
        if (Row<zZhuangBeiPeiZhiBiao>(cfgId) is not { } row)
        {
            return "";
        }
        var names = string.Join("、", row.jobName.Select(id => Words.Of(id)));
        return EntityWorld.Instance.EntSelf?.TypeID == row.occupation ? names : TextColorMgr.GetColorByID(names, TextColorMgr.RGB.Red);
    }

    /// <summary>How many of the rolled attributes are so good. 1 is the best there is.</summary>
    public static int GetExcellentAttrsCountByColor(long equipId, float minColor) =>
        GetEquipSimpleInfoByEquipID(equipId)?.excellentAttrs.Count(attr => attr.color >= minColor) ?? 0;

    public static string GetExcellentTypeColor(float color) => color switch
    {
        0.5f => "28c800",
        0.6f or 0.7f => "5ab9ff",
        0.8f or 0.9f => "ff73ff",
        _ => "ff7d4b",
    };

    /// <summary>What can be rolled for an attribute on such a piece, for the player's career.</summary>
    public static string GetExcellentRangeText(int cfgId, int attrId)
    {
        if (Row<XXiLianShuXingKu>(attrId) is not { normalRange.Count: > 1 } range)
        {
            return "";
        }
        var piece = Row<zZhuangBeiPeiZhiBiao>(cfgId);
        var quality = Row<XPinZhiXiShu>(piece?.quality ?? 0)?.qualityValue ?? 0;
        var step = Row<XXiLianDengJiXiShu>(piece?.step ?? 0)?.levelValue ?? 0;
        var career = GetExcellentCarrerValue(attrId);
        return $"（{Bound(range.normalRange[0])}-{Bound(range.normalRange[1])}）";

        string Bound(float share) => AttrUtility.GetAttrValueDisplay(attrId, (long)(share * range.maxValue * quality * career * step));
    }

    /// <summary>What washing can bring to such a piece, for the player's career.</summary>
    public static List<int> GetExcellentCheckList(int cfgId) => Row<zZhuangBeiPeiZhiBiao>(cfgId) is { } row && EntityWorld.Instance.EntSelf is { } self
        ? Rules.ExcellentAttributes.Pool(GameTables.Instance, row, self.TypeID)
        : [];

    /// <summary>What the attribute is worth to the player's career.</summary>
    public static float GetExcellentCarrerValue(int attrId) =>
        Rules.ExcellentAttributes.OfCareer(GameTables.Instance, attrId, EntityWorld.Instance.EntSelf?.TypeID ?? 0);

    /// <summary>Lets the icon of a great piece glow, until its owner ends the effect. 0 when nothing does.</summary>
    /// <param name="gogokNum">how many of its attributes are as good as they can be</param>
    public static int GetEquipIconFX(int itemId, int gogokNum, Transform? parent, string uiName, int depth, bool stencilMask = false, float scale = 1)
    {
        if (parent == null || gogokNum < 1 || Row<Items>(itemId) is not { tab: EquipmentTab } item)
        {
            return 0;
        }
        var template = item.color switch
        {
            4 => 158,
            5 => 158 + Math.Min(gogokNum, BrightestGlow),
            6 => 160 + Math.Min(gogokNum, BrightestGlow),
            _ => 0,
        };
        return template == 0 ? 0 : FXSpineManager.Instance.PlaySpine(template, parent, uiName, depth, xScale: scale, yScale: scale, stencilMask: stencilMask);
    }

    /// <summary>The suit that a piece has been forged for, or could be; null for plain ones.</summary>
    public static TaoZhuangDuanZhu? GetEquipForgeCfgData(long equipId) =>
        GetEquipSimpleInfoByEquipID(equipId) is { } piece ? Rules.SuitRules.SuitOf(GameTables.Instance, piece) : null;

    public static string GetEquipSuitMarkName(int suitId) =>
        DataReader<TaoZhuangDuanZhu>.DataList.Find(row => row.suitId == suitId) is { } suit ? $"[{Words.Of(suit.suitMark)}]" : "";

    private static T? Row<T>(int key) where T : class => GameTables.Instance.Row<T>(key);
}
