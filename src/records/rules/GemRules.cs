#nullable enable

using GameData;

namespace Rules;

/// <summary>Greater gems of smaller ones of their kind.</summary>
public static class GemRules
{
    /// <summary>Gems that are worth just so much, the greatest first; null when there are too few.</summary>
    /// <param name="gem">what shall be made; all are smaller</param>
    /// <param name="isOfAnyLevel">not only those of the level below</param>
    public static List<(int Item, long Count)>? Collect(ITables tables, BaoShiShengJi gem, long worth, bool isOfAnyLevel, Func<int, long> countOf)
    {
        var found = new List<(int, long)>();
        for (var lower = tables.Row<BaoShiShengJi>(gem.needId); lower != null && worth > 0; lower = isOfAnyLevel ? tables.Row<BaoShiShengJi>(lower.needId) : null)
        {
            var count = Math.Min(worth / lower.value, countOf(lower.id));
            if (count > 0)
            {
                found.Add((lower.id, count));
                worth -= count * lower.value;
            }
        }
        return worth == 0 ? found : null;
    }
}
