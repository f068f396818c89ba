namespace Game;

/// <summary>The guild's boss, as the server told last.</summary>
public sealed class GuildBossActivityInfo
{
    /// <summary>A second of the server from which on the guild may call again; below 1 at once.</summary>
    public int NextCanCallCD { get; set; }

    /// <summary>It is there.</summary>
    public bool IsChallenging { get; set; }

    /// <summary>A monster, and its row among the guilds' bosses.</summary>
    public int GuildBossID { get; set; }

    public long GuildBossCurrentBlood { get; set; }

    public long GuildBossTotalBlood { get; set; } = 1;

    public int GuildBossToEndCd { get; set; }

    public int GuildBossOpenCD { get; set; }

    /// <summary>How often the player has paid instead of resting.</summary>
    public int CleanCDTimes { get; set; }

    /// <summary>Seconds that he still rests.</summary>
    public int CanKillBossCD { get; set; }

    /// <summary>The number of his next fight.</summary>
    public int WillChallengeBossTimes { get; set; }

    /// <summary>Calls that the guild has left this week.</summary>
    public int RemainCallBossTimes { get; set; }

    /// <summary>Who has done most comes first.</summary>
    public List<GuildBossClientHurtRankingInfo> HurtRankingList { get; } = [];

    /// <summary>Whose blow was its last.</summary>
    public GuildBossClientHurtRankingInfo? FinalHurtInfo { get; set; }
}

/// <param name="HurtValue">0 where only the last blow counts</param>
public sealed record GuildBossClientHurtRankingInfo(long RoleID, int RoleCarrer, string RoleName, long HurtValue);
