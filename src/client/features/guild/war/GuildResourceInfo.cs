namespace Game;

/// <summary>What a guild holds in the war.</summary>
/// <param name="guildMemberNum">below 0 when it isn't told</param>
/// <param name="maxResourceNum">with so many it has won</param>
/// <param name="isLeft">it stands on the left</param>
public class GuildResourceInfo(long guildID, string guildName, int guildMemberNum, int totalResourceNum, int maxResourceNum, bool isLeft)
{
    public long GuildID { get; set; } = guildID;

    public string GuildName { get; set; } = guildName;

    public int GuildMemberNum { get; set; } = guildMemberNum;

    public int TotalResourceNum { get; set; } = totalResourceNum;

    public int MaxResourceNum { get; set; } = maxResourceNum;

    public bool IsLeft { get; set; } = isLeft;
}
