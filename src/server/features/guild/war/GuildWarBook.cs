using GWTS = Package.GuildWarTimeStep.GWTS;

namespace Practice;

/// <summary>What the world keeps of the guilds' war. The brackets are as clients read them.</summary>
public sealed class GuildWarBook
{
    /// <summary>Its number, as `DayChange` counts; 0 before the first.</summary>
    public int Week { get; set; }
    public GWTS Step { get; set; }
    public WeekVsInfosRes ThisWeek { get; set; } = new();
    public WeekVsInfosRes LastWeek { get; set; } = new() { week = 1 };

    /// <summary>0 before the first champions.</summary>
    public long ChampionId { get; set; }
    public GetGuildWarChampionRes Champion { get; set; } = new();

    /// <summary>When the final began that they won, in seconds since 1970. Whoever has joined them later has no part in their prizes.</summary>
    public int Crowned { get; set; }
}

/// <summary>What a role has had for its guild's victories.</summary>
public sealed class GuildWarHonours
{
    /// <summary>The last victory whose title and finery it has.</summary>
    public int Crowned { get; set; }
}
