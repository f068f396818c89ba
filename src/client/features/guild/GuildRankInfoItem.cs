using Package;

namespace Game;

/// <summary>A guild among all, by its power.</summary>
public class GuildRankInfoItem : BaseUIBehaviour
{
    private const int NoRank = 530308;

    public void UpdateItem(GuildBriefInfo guild)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        FindComponent<RankingRow>("Row").Show(guild.rank);
        SetText("TextGuildName", guild.name);
        SetText("TextLV", $"Lv.{guild.lv}");
        SetText("TextGuildLeaderName", guild.chairman.name);
        SetText("TextGuildMemberSize", $"{guild.size}");
        SetText("TextPower", $"{guild.fighting}");
        SetText("TextGuildWarRank", guild.lastWarRank < 1 ? Words.Of(NoRank) : $"{guild.lastWarRank}");
    }
}
