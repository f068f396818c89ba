#nullable enable

using GameData;

namespace Rules;

/// <summary>How experience turns into levels. A bar that is just full is no new level yet.</summary>
public static class Levels
{
    /// <summary>Experience that leads from this level to the next.</summary>
    public static long Limit(ITables tables, int level) => tables.Row<GenericAttribute>(level)?.personExp ?? 0;

    /// <summary>Where somebody is with so much experience since the level began. At the highest level the bar fills and stays.</summary>
    public static (int Level, long Exp) After(ITables tables, int level, long exp)
    {
        while (exp > Limit(tables, level) && tables.Row<GenericAttribute>(level + 1) != null)
        {
            exp -= Limit(tables, level++);
        }
        return (level, Math.Min(exp, Limit(tables, level)));
    }
}
