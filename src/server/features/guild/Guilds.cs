namespace Practice;

/// <summary>Who is in which guild, and what he may do there. All that is done for a guild begins with `Of` or `Demand`.</summary>
public sealed partial class Guilds(PracticeServer server) : IFeature
{
    /// <summary>Items that stand for money of a guild or a member.</summary>
    public const int FundItem = 13;
    public const int ContributionItem = 14;
    public const int EssenceItem = 15;

    private const int GuildChanged = 2; // type of a RoleInfoBroadcastNty
    private const int LongestLog = 100;

    /// <summary>Seconds for which a ranking holds: the power of so many takes a while to reckon.</summary>
    private const int RankingHolds = 10;

    private List<(Guild Guild, long Power)> ranking = [];
    private int rankedAt;

    public void Register(Answers on)
    {
        server.Things.Add(new Purse(FundItem, role => Of(role)?.Fund ?? 0, AddFund, Status.GUILD_FUND_NOT_ENOUGH));
        server.Things.Add(new Purse(EssenceItem, role => Of(role)?.Essence ?? 0, AddEssence, Status.GUILD_ESSENCE_NOT_ENOUGH));
        server.Things.Add(new Purse(ContributionItem, role => role.Own<GuildLife>().Contribution, AddContribution, Status.GUILD_CONTRIBUTION_NOT_ENOUGH));
        on.Entered += player => TellGuild(player.Role);
        on.NewDay += (player, _) => TellGuild(player.Role); // its donations count from 0 again
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.BecameActive && Of(player.Role) is { } guild)
            {
                Tell(guild, GuildAttrNty.AttrType.activity, ActivityOf(guild));
            }
        };
        RegisterJoining(on);
        RegisterOffices(on);
        RegisterBuilding(on);
    }

    public IReadOnlyList<Guild> All => Roster;

    /// <summary>Null for who is in none.</summary>
    public Guild? Of(Role role) => Roster.Find(guild => guild.Find(role.Id) != null);

    /// <summary>The guild of a player who asks for something that only some may do. Throws the `Refusal`.</summary>
    public Guild Demand(Role role, GuildPrivilegeState privilege)
    {
        var guild = Demand(role);
        return May(guild.Find(role.Id)!, privilege) ? guild : throw new Refusal(Status.GUILD_POWER_NOT_ENOUGH);
    }

    /// <summary>The same for what every member may do.</summary>
    public Guild Demand(Role role) => Of(role) ?? throw new Refusal(Status.NOT_JOIN_IN_AGUILD);

    /// <summary>Its members, also those who are away.</summary>
    public IEnumerable<Role> People(Guild guild) => guild.Members.Select(member => server.World.Find(member.Role)).OfType<Role>();

    /// <summary>Those of them who are in the game with a client.</summary>
    public IEnumerable<Player> Players(Guild guild) => server.Players.Where(player => guild.Find(player.Role.Id) != null);

    /// <summary>How busy its members have been this week. Practice people are busier in guilds that have come further.</summary>
    public long ActivityOf(Guild guild) => People(guild).Sum(role => role.IsPlayed ? role.Own<Activity>().Week : role.Level * guild.Level);

    public long PowerOf(Guild guild) => Ranking.Find(place => place.Guild == guild).Power;

    /// <summary>Writes a line into its diary.</summary>
    public void Note(Guild guild, GuildLogType.GDLT type, Role? role = null, int value = 0, int item = 0) => Note(guild.Log, type, role, value, item);

    /// <summary>The same for a diary beside it.</summary>
    internal void Note(List<GuildLogTrace> diary, GuildLogType.GDLT type, Role? role, int value = 0, int item = 0)
    {
        var line = new GuildLogTrace { logType = type, roleName = role?.Name ?? "", value = value, logTimeUtc = server.Time.Second };
        if (item > 0)
        {
            line.items.Add(new GuildLogTrace.ItemInfo { itemId = item, itemCount = 1 });
        }
        diary.Add(line);
        diary.RemoveRange(0, Math.Max(0, diary.Count - LongestLog));
    }

    /// <summary>What others read over somebody's head; null where nothing stands.</summary>
    public GuildInfo? Shown(Role role) =>
        Of(role) is { } guild && !role.Own<GuildLife>().IsHidden ? new GuildInfo { guildName = guild.Name, titles = { (int)guild.Find(role.Id)!.Title } } : null;

    /// <summary>A setting of all guilds: a number.</summary>
    public int Setting(string key, int otherwise = 0) => int.TryParse(server.Content.Row<GongHuiXinXi>(key)?.value, out var number) ? number : otherwise;

    private List<Guild> Roster => server.World.Own<GuildRoster>().All;

    private GongHuiDengJi? LevelOf(Guild guild) => server.Content.Row<GongHuiDengJi>(guild.Level);

    internal bool IsFull(Guild guild) => guild.Members.Count >= LevelOf(guild)?.member;

    private bool May(GuildMember member, GuildPrivilegeState privilege) =>
        GuildTitles.Allows(member.Title, privilege, key => server.Content.Row<GongHuiXinXi>(key));

    private long PowerOf(Role role) => Keenness.PowerOf(server, role);

    private void AddFund(Role role, long amount)
    {
        if (Of(role) is { } guild)
        {
            guild.Find(role.Id)!.Fund += Math.Max(0, amount);
            AddFund(guild, amount);
        }
    }

    /// <summary>What no member has brought.</summary>
    internal void AddFund(Guild guild, long amount)
    {
        guild.Fund += amount;
        Tell(guild, GuildAttrNty.AttrType.guildFund, guild.Fund);
    }

    private void AddEssence(Role role, long amount)
    {
        if (Of(role) is { } guild)
        {
            guild.Essence += amount;
            Tell(guild, GuildAttrNty.AttrType.equipEssence, guild.Essence);
        }
    }

    private void AddContribution(Role role, long amount)
    {
        long now = role.Own<GuildLife>().Contribution += amount;
        server.Playing(role.Id)?.Tell(new GuildAttrNty { attrType = GuildAttrNty.AttrType.contribute, value = now });
    }

    private void Tell(Guild guild, GuildAttrNty.AttrType type, long value) => Tell(guild, new GuildAttrNty { attrType = type, value = value });

    internal void Tell(Guild guild, object news, Role? except = null)
    {
        foreach (var player in Players(guild).Where(player => player.Role != except))
        {
            player.Tell(news);
        }
    }

    /// <summary>Somebody has come or gone.</summary>
    /// <param name="except">hears it by the answer</param>
    private void TellGuild(Guild guild, Role? except = null) => People(guild).Where(role => role != except).ToList().ForEach(TellGuild);

    /// <summary>Tells a member of his guild, as a whole.</summary>
    private void TellGuild(Role role)
    {
        if (Of(role) is { } guild && server.Playing(role.Id) is { } player)
        {
            player.Tell(new GuildInfoNty
            {
                baseInfo = Describe(guild, player),
                memberInfo = Describe(guild.Find(role.Id)!, role),
                hidden = role.Own<GuildLife>().IsHidden,
            });
            if (May(guild.Find(role.Id)!, GuildPrivilegeState.AcceptOrRefuseMember) && guild.Applicants.Count > 0)
            {
                player.Tell(new GuildDataChangeNty { changeType = GuildDataChangeNty.ChangeType.ApplicantList });
            }
        }
    }

    /// <summary>Those around read it over his head.</summary>
    private void ShowAround(Role role)
    {
        var change = new RoleInfoBroadcastNty { type = GuildChanged, roleId = role.Id, oldValue = "", newValue = "", guildInfo = Shown(role) };
        foreach (var other in server.PlayersAt(role.Place).Where(other => other.Role != role))
        {
            other.Tell(change);
        }
        server.Feature<ScoreRankings>().Refresh(role);
    }

    private GuildBaseInfo Describe(Guild guild, Player player) => new()
    {
        guildId = guild.Id,
        name = guild.Name,
        lv = guild.Level,
        rank = RankOf(guild),
        notice = guild.Notice,
        memberSize = guild.Members.Count,
        chairmanId = guild.Chairman.Role,
        verify = guild.Verifies,
        isMaxLv = server.Content.Row<GongHuiDengJi>(guild.Level + 1) == null,
        guildFund = Shorten(guild.Fund),
        totalFighting = Shorten(PowerOf(guild)),
        builtedCount = Daily.Of(player, Donations).Used,
        taskedCount = Daily.Of(player, Tasks).Used,
        activity = ActivityOf(guild),
        equipEssence = guild.Essence,
        lastWarRank = guild.WarRank,
    };

    internal MemberInfo Describe(GuildMember member, Role role) => new()
    {
        roleId = role.Id,
        name = role.Name,
        lv = role.Level,
        modelId = role.Career,
        career = role.Career,
        vipLv = role.VipLevel,
        fighting = PowerOf(role),
        title = { member.Title },
        offlineSec = server.IsReachable(role) ? -1 : Math.Max(0, server.Time.Second - role.LastLogout),
        lastOnlineDate = role.LastLogout,
        joinGuildUtc = member.Joined,
        contribution = Shorten(role.Own<GuildLife>().Contribution),
        fund = Shorten(member.Fund),
    };

    private int RankOf(Guild guild) => 1 + Ranking.FindIndex(place => place.Guild == guild);

    private IEnumerable<Guild> Ranked => Ranking.Select(static place => place.Guild);

    /// <summary>The strongest first.</summary>
    private List<(Guild Guild, long Power)> Ranking
    {
        get
        {
            if (ranking.Count != Roster.Count || server.Time.Second - rankedAt >= RankingHolds || !Roster.TrueForAll(guild => ranking.Exists(place => place.Guild == guild)))
            {
                ranking = [.. Roster.Select(guild => (guild, People(guild).Sum(PowerOf))).OrderByDescending(static place => place.Item2).ThenBy(static place => place.guild.Id)];
                rankedAt = server.Time.Second;
            }
            return ranking;
        }
    }

    private static int Shorten(long number) => (int)Math.Min(int.MaxValue, number);
}
