namespace Practice;

/// <summary>How somebody does in a match of the guilds.</summary>
public sealed class GuildWarFighter(Role role, Guild guild)
{
    public Role Role => role;

    public Guild Guild => guild;

    /// <summary>In the city or at a mine.</summary>
    public bool IsThere { get; set; }

    /// <summary>0 in the city.</summary>
    public int Mine { get; set; }

    /// <summary>What he has left of it; wounds go along from mine to mine.</summary>
    public double Health { get; set; } = 1;

    /// <summary>He lies until this second, and as long as he is in a mine; 0 when he stands.</summary>
    public int UpAt { get; set; }

    public bool IsUp => UpAt == 0;

    public int Falls { get; set; }

    public int Kills { get; set; }

    /// <summary>Others beaten since he last fell.</summary>
    public int Streak { get; set; }

    public int Resources { get; set; }

    /// <summary>Gathered at the present mine.</summary>
    public int ResourcesHere { get; set; }

    /// <summary>Of practice people: the mine that they walk to, and the second at which they are there.</summary>
    public (int Mine, int At) Way { get; set; }
}
