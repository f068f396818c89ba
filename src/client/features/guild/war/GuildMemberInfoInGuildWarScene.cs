namespace Game;

/// <summary>One of the own guild in the city of the war.</summary>
public class GuildMemberInfoInGuildWarScene(long roleID)
{
    public long RoleID { get; set; } = roleID;

    public int Rank { get; set; }

    public string RoleName { get; set; } = "";

    public int RoleLv { get; set; }

    public long RoleFighting { get; set; }

    /// <summary>What he has gathered.</summary>
    public int ResourceNum { get; set; }

    /// <summary>0 in the city, -1 for who has fallen, or the mine.</summary>
    public int Status { get; set; }
}
