#nullable enable

using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Rules;

/// <summary>What a skill has for the moment in which it strikes.</summary>
public static class SkillGrowth
{
    /// <summary>A row of attributes for an effect or a buff. What the skill's level and others add changes only what the row has.</summary>
    public static IEnumerable<(AttrType Type, long Value)> Of(Attrs? row, Func<AttrType, BattleSkillAttrAdd?> changeOf)
    {
        foreach (var (number, value) in row == null ? [] : row.attrs.Zip(row.values))
        {
            var type = (AttrType)number;
            yield return (type, changeOf(type) is { } change ? (long)((change.multiAdd * 0.001 + 1) * (value + change.addiAdd)) : value);
        }
    }
}
