using Package;

namespace Game;

/// <summary>Names over those who stand in the world.</summary>
public partial class HeadInfoManager
{
    /// <summary>The name of the first rank in a guild.</summary>
    private const int GuildTitleText = 515100;

    public static string GetGuildTitle(int titleId) => GameDataUtils.GetChineseContent(GuildTitleText + titleId);

    public static string GetGuildTitle(string guildName, int titleId) => $"[{guildName}]{GetGuildTitle(titleId)}";

    public static string GetGuildTitle(GuildInfo? guild) => guild is { titles: [var first, ..] } ? GetGuildTitle(guild.guildName, first) : "";
}
