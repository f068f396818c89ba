#nullable enable

using GameData;
using Package;

namespace Rules;

/// <summary>Which pieces can be forged for which suit, and what of a suit counts.</summary>
public static class SuitRules
{
    private const int SkillEffect = 2;

    /// <summary>The suit that a piece has been forged for, or could be: of its step, its colour and the number of its top attributes.</summary>
    public static TaoZhuangDuanZhu? SuitOf(ITables tables, EquipSimpleInfo piece)
    {
        var color = tables.Row<Items>(piece.cfgId)?.color ?? 0;
        var step = tables.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)?.step ?? 0;
        return tables.All<TaoZhuangDuanZhu>().FirstOrDefault(row => row.suitStep == step && row.suitQuality == color && row.suitmagaNum.Contains(CountBest(piece)));
    }

    public static bool CanForge(ITables tables, EquipSimpleInfo piece)
    {
        return (tables.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId)?.step ?? 0) >= Limit("stepLimit")
            && (tables.Row<Items>(piece.cfgId)?.color ?? 0) >= Limit("QualityLimit")
            && CountBest(piece) >= Limit("magaNumLimit");

        int Limit(string key) => tables.Row<TaoZhuangXiangGuanXiShu>(key)?.value ?? 0;
    }

    /// <summary>What is reached with these pieces. Of the same tier of two suits of a step the greater one counts.</summary>
    public static IEnumerable<TaoZhuangDuanZhu> Active(ITables tables, IReadOnlyCollection<EquipSimpleInfo> worn) =>
        tables.All<TaoZhuangDuanZhu>()
            .Where(row => worn.Count(piece => piece.suitId == row.suitId) >= row.suitNeedNum)
            .GroupBy(row => (row.suitStep, row.suitNeedNum))
            .Select(same => same.MaxBy(row => row.suitQuality)!);

    /// <summary>It changes skills, not attributes.</summary>
    public static bool GivesSkills(TaoZhuangDuanZhu row) => row.effectType == SkillEffect;

    /// <summary>Rows of skillExtend. Only the first that gives any counts.</summary>
    public static List<int> SkillsOf(IEnumerable<TaoZhuangDuanZhu> active) => active.FirstOrDefault(GivesSkills)?.skillId ?? [];

    /// <summary>Its attributes that are as good as they can be.</summary>
    public static int CountBest(EquipSimpleInfo piece) => piece.excellentAttrs.Count(attr => attr.color >= 1);
}
