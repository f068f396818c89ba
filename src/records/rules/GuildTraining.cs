using GameData;

namespace Rules;

/// <summary>How far the members of a guild can train.</summary>
public static class GuildTraining
{
    /// <summary>The skill waits for the guild's next level.</summary>
    /// <param name="limits">levels of guilds, each with the highest of a skill; null or a level without one for no limit</param>
    public static bool IsCapped(GongHuiXinXi limits, int guildLevel, int skillLevel) =>
        (limits?.value ?? "").Split(';').Select(static limit => limit.Split(':')).Any(limit =>
            limit is [var guild, var skill] && int.TryParse(guild, out int level) && int.TryParse(skill, out int highest)
            && level == guildLevel && highest <= skillLevel);

    /// <summary>Null before the first level and beyond the last.</summary>
    public static LegionSkill Row(IEnumerable<LegionSkill> rows, int skill, int level) =>
        rows.FirstOrDefault(row => row.id == skill && row.level == level);
}
