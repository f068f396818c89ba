#nullable enable

using GameData;

namespace Rules;

/// <summary>One line of a drop: an item by itself, or the choices of a group, one of which is given.</summary>
public readonly record struct DropLine(DiaoLuo Row, IReadOnlyList<Zu> Choices)
{
    public bool IsItem => Row.dropType == 1;
}

/// <summary>What a drop can give to whom. The client previews by it, the server rolls by it.</summary>
public static class DropRules
{
    private const int OfGroup = 2;

    /// <summary>A bound below 1 is open.</summary>
    public static bool Fits(int minLevel, int maxLevel, int level) => level >= minLevel && (maxLevel < 1 || level <= maxLevel);

    public static List<DropLine> LinesFor(ITables tables, int rule, int level, int career)
    {
        var lines = new List<DropLine>();
        foreach (var row in tables.All<DiaoLuo>())
        {
            if (row.ruleId == rule && Fits(row.minLv, row.maxLv, level))
            {
                lines.Add(new DropLine(row, row.dropType == OfGroup ? ChoicesFor(tables, row.goodsId, level, career) : []));
            }
        }
        return lines;
    }

    private static List<Zu> ChoicesFor(ITables tables, int group, int level, int career)
    {
        var choices = new List<Zu>();
        foreach (var row in tables.All<Zu>())
        {
            if (row.groupId == group && (row.profession == 0 || row.profession == career) && Fits(row.minLv, row.maxLv, level))
            {
                choices.Add(row);
            }
        }
        return choices;
    }
}
