namespace Game;

/// <summary>What a guild holds in the war.</summary>
public class GuildResourceInfo
{
    public long GuildID { get; set; }

    public string GuildName { get; set; } = "";

    /// <summary>Below 0 when it isn't told.</summary>
    public int GuildMemberNum { get; set; } = -1;

    public int TotalResourceNum { get; set; }

    /// <summary>With so many it has won.</summary>
    public int MaxResourceNum { get; set; }

    /// <summary>It stands on the left.</summary>
    public bool IsLeft { get; set; }
}
