using GameData;

namespace Rules;

/// <summary>How good the pieces are that a guild's stove makes, and what one costs.</summary>
public static class GuildForge
{
    /// <summary>What stands behind a number in a list such as "1:2;2:3".</summary>
    /// <param name="list">null for none</param>
    /// <param name="otherwise">where the number isn't in it</param>
    public static int Find(GongHuiXinXi list, int number, int otherwise)
    {
        foreach (var entry in (list?.value ?? "").Split(';'))
        {
            if (entry.Split(':') is [var key, var value, ..] && int.TryParse(key, out int known) && known == number && int.TryParse(value, out int found))
            {
                return found;
            }
        }
        return otherwise;
    }

    /// <summary>The highest step that somebody of this level gets.</summary>
    public static int StepFor(IEnumerable<equipSmith> rows, int level) =>
        rows.FirstOrDefault(row => row.minLevel <= level && level <= row.maxLevel)?.maxEquipStep ?? 1;

    /// <param name="costs">the first piece's, what each further one of the day takes more, and the most</param>
    /// <param name="built">pieces of today</param>
    public static int Contribution(GongHuiXinXi costs, int built) =>
        (costs?.value ?? "").Split(';') is [var first, var more, var most, ..]
        && int.TryParse(first, out int price) && int.TryParse(more, out int rise) && int.TryParse(most, out int limit)
            ? (int)Math.Min(price + ((long)rise * built), limit)
            : 0;
}
