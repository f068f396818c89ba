using static Package.MemberTitleType;

namespace Practice;

/// <summary>Ways into a guild: founding one, and asking to be let in.</summary>
public sealed partial class Guilds
{
    private const int PageSize = 10;
    private const int LongestName = 12;
    private const int MostApplicants = 30;

    /// <summary>Seconds until one may ask the same guild again.</summary>
    private const int AskPause = 30;

    private void RegisterJoining(Answers on)
    {
        on.Request<SetUpGuildReq, SetUpGuildRes>(SetUp);
        on.Request<QueryGuildInfoReq, QueryGuildInfoRes>(List);
        on.Request<SearchGuildInfoReq, SearchGuildInfoRes>(Search);
        on.Request<MakeAnApplicationForAGuildReq, MakeAnApplicationForAGuildRes>(Apply);
        on.Request<JoinGuildByRoleReq, JoinGuildByRoleRes>(ApplyByMember);
        on.Request<CancelApplicationForAGuildReq, CancelApplicationForAGuildRes>((player, ask) =>
        {
            Roster.Find(guild => guild.Id == ask.guildId)?.Applicants.RemoveAll(applicant => applicant.Role == player.Role.Id);
            return new CancelApplicationForAGuildRes { guildId = ask.guildId };
        });
        on.Request<QueryApplicantInfoReq, QueryApplicantInfoRes>((player, _) => new QueryApplicantInfoRes
        {
            applicants = { Applicants(Demand(player.Role, GuildPrivilegeState.AcceptOrRefuseMember)) },
        });
        on.Request<AcceptGuildApplicantReq, AcceptGuildApplicantRes>(Accept);
        on.Request<RefuseGuildApplicantReq, RefuseGuildApplicantRes>(Refuse);
    }

    /// <summary>A new guild with its first member.</summary>
    public Guild Found(Role founder, string name, string notice = "", int lowestLevel = 0, bool verifies = false)
    {
        var guild = new Guild { Id = server.World.NextThingId++, Name = name, Notice = notice, LowestLevel = lowestLevel, Verifies = verifies };
        Roster.Add(guild);
        Note(guild, GuildLogType.GDLT.GuildCreate, founder);
        Enrol(guild, founder, MTT.Chairman);
        return guild;
    }

    /// <summary>Takes somebody in, whoever has decided it.</summary>
    public void Enrol(Guild guild, Role role, MTT title = MTT.Normal)
    {
        Roster.FindAll(other => other.Applicants.RemoveAll(applicant => applicant.Role == role.Id) > 0).ForEach(other => TellDeciders(other)); // he is to be had no more
        guild.Members.Add(new GuildMember { Role = role.Id, Title = title, Joined = server.Time.Second });
        ranking = []; // its power is another one
        if (title != MTT.Chairman)
        {
            Note(guild, GuildLogType.GDLT.GuildJoin, role);
            server.Playing(role.Id)?.Tell(new GuildJoinTipsNty { type = GuildJoinTipsNty.TipsType.JoinIn, guildName = guild.Name });
        }
        TellGuild(guild);
        ShowAround(role);
        server.Playing(role.Id)?.Did(DeedKind.GuildJoined);
    }

    private SetUpGuildRes SetUp(Player player, SetUpGuildReq ask)
    {
        var (role, name, notice) = (player.Role, ask.name.Trim(), ask.notice.Trim());
        CheckFree(role, wait => new SetUpGuildRes { coolDown = wait });
        if (name.Length is 0 or > LongestName || name.Any(char.IsControl) || server.Content.ForbiddenWords.AreIn(name))
        {
            throw new Refusal(Status.GUILD_NAME_INVALIDATE);
        }

        CheckNotice(notice);
        if (Roster.Exists(guild => guild.Name == name))
        {
            throw new Refusal(Status.GUILD_NAME_ALREADY_EXIST);
        }

        if (server.Content.Row<GongHuiDengJi>(1) is { } price)
        {
            player.Pay(price.gold, price.num);
        }
        return new SetUpGuildRes { guildId = Found(role, name, notice, Math.Max(0, ask.roleMinLv), ask.verify).Id };
    }

    /// <param name="answer">says how many seconds are left</param>
    private void CheckFree(Role role, Func<int, object> answer)
    {
        if (!server.IsOpen(role, SystemID.Guild))
        {
            throw new Refusal(Status.ROLE_LV_LIMIT);
        }
        if (Of(role) != null)
        {
            throw new Refusal(Status.ALREADY_IN_GUILD);
        }
        if (BarOf(role) is > 0 and var wait)
        {
            throw new Refusal(role.Own<GuildLife>().BarredFor, answer(wait));
        }
    }

    private void CheckNotice(string notice)
    {
        if (notice.Length > Setting("manifesto", 60) || server.Content.ForbiddenWords.AreIn(notice))
        {
            throw new Refusal(Status.GUILD_NOTICE_INVALIDATE);
        }
    }

    private QueryGuildInfoRes List(Player player, QueryGuildInfoReq ask)
    {
        var page = new QueryGuildInfoRes();
        int first = Math.Max(0, ask.fromIndex);
        page.guildInfos.AddRange(Ranked
            .Where(guild => !ask.canJoin || StatusFor(guild, player.Role) == GuildBriefInfo.ApplyStatus.Available)
            .Skip(first)
            .Take((int)Math.Clamp((long)ask.toIndex - first + 1, 0, PageSize))
            .Select(guild => Brief(guild, player.Role)));
        return page;
    }

    private SearchGuildInfoRes Search(Player player, SearchGuildInfoReq ask)
    {
        var page = new SearchGuildInfoRes { nPage = Math.Max(1, ask.nPage) };
        if (ask.name.Trim() is { Length: > 0 } part)
        {
            page.guildInfos.AddRange(Ranked
                .Where(guild => guild.Name.Contains(part, StringComparison.OrdinalIgnoreCase))
                .Where(guild => !ask.canJoin || StatusFor(guild, player.Role) == GuildBriefInfo.ApplyStatus.Available)
                .Skip((int)Math.Min(int.MaxValue, (page.nPage - 1L) * PageSize))
                .Take(PageSize)
                .Select(guild => Brief(guild, player.Role)));
        }
        return page;
    }

    private GuildBriefInfo Brief(Guild guild, Role reader) => new()
    {
        guildId = guild.Id,
        name = guild.Name,
        lv = guild.Level,
        chairman = server.World.Find(guild.Chairman.Role) is { } chairman ? Describe(guild.Chairman, chairman) : new MemberInfo { name = "" },
        fighting = PowerOf(guild),
        status = StatusFor(guild, reader),
        size = guild.Members.Count,
        rank = RankOf(guild),
        roleMinLv = guild.LowestLevel,
        notice = guild.Notice,
        applicantCd = PauseOf(reader, guild),
        lastWarRank = guild.WarRank,
    };

    /// <summary>In how many seconds a guild may take him.</summary>
    internal int BarOf(Role role)
    {
        var life = role.Own<GuildLife>();
        life.BarredUntil = server.Time.EndOf(life.BarredUntil, Pause);
        return Math.Max(0, life.BarredUntil - server.Time.Second);
    }

    /// <summary>In how many seconds he may ask this guild again.</summary>
    internal int PauseOf(Role role, Guild guild, int longest = AskPause)
    {
        var pauses = role.Own<GuildLife>().AskAgain;
        if (!pauses.TryGetValue(guild.Id, out int end))
        {
            return 0;
        }

        end = pauses[guild.Id] = server.Time.EndOf(end, longest);
        return Math.Max(0, end - server.Time.Second);
    }

    private GuildBriefInfo.ApplyStatus StatusFor(Guild guild, Role role) =>
        guild.Applicants.Exists(applicant => applicant.Role == role.Id) ? GuildBriefInfo.ApplyStatus.Applying
        : IsFull(guild) || role.Level < guild.LowestLevel ? GuildBriefInfo.ApplyStatus.Unavailable
        : GuildBriefInfo.ApplyStatus.Available;

    private MakeAnApplicationForAGuildRes Apply(Player player, MakeAnApplicationForAGuildReq ask)
    {
        var guild = Roster.Find(guild => guild.Id == ask.guildId) ?? throw new Refusal(Status.GUILD_NOT_EXIST);
        CheckFree(player.Role, wait => new MakeAnApplicationForAGuildRes { guildId = ask.guildId, coolDown = wait });
        Apply(guild, player.Role, new MakeAnApplicationForAGuildRes { guildId = guild.Id, coolDown = AskPause });
        return new MakeAnApplicationForAGuildRes { guildId = guild.Id, coolDown = Of(player.Role) == null ? AskPause : 0 };
    }

    private JoinGuildByRoleRes ApplyByMember(Player player, JoinGuildByRoleReq ask)
    {
        var guild = (server.World.Find(ask.roleId) is { } member ? Of(member) : null) ?? throw new Refusal(Status.ROLE_NOT_GUILD);
        CheckFree(player.Role, static _ => new JoinGuildByRoleRes());
        Apply(guild, player.Role);
        return new JoinGuildByRoleRes();
    }

    /// <summary>Comes in at once where nobody decides about it.</summary>
    /// <param name="waiting">answers who has applied already</param>
    internal void Apply(Guild guild, Role role, MakeAnApplicationForAGuildRes? waiting = null)
    {
        if (IsFull(guild))
        {
            throw new Refusal(Status.GUILD_IS_FULL);
        }
        if (role.Level < guild.LowestLevel)
        {
            throw new Refusal(Status.GUILD_IS_UNAVAILABLE);
        }
        if (guild.Applicants.Exists(applicant => applicant.Role == role.Id))
        {
            throw new Refusal(Status.ALREADY_APPLIED_FOR_THIS_GUILD, waiting);
        }
        if (!guild.Verifies)
        {
            Enrol(guild, role);
            return;
        }
        if (guild.Applicants.Count >= MostApplicants)
        {
            throw new Refusal(Status.GUILD_IS_UNAVAILABLE);
        }

        guild.Applicants.Add(new GuildApplicant(role.Id, server.Time.Second));
        var pauses = role.Own<GuildLife>().AskAgain;
        pauses.Where(pause => pause.Value <= server.Time.Second).ToList().ForEach(pause => pauses.Remove(pause.Key));
        pauses[guild.Id] = server.Time.Second + AskPause;
        TellDeciders(guild);
        server.Feature<GuildPeople>().Consider(guild, role);
    }

    private void TellDeciders(Guild guild, Role? except = null)
    {
        foreach (var player in Players(guild).Where(player => player.Role != except && May(guild.Find(player.Role.Id)!, GuildPrivilegeState.AcceptOrRefuseMember)))
        {
            player.Tell(new GuildDataChangeNty { changeType = GuildDataChangeNty.ChangeType.ApplicantList });
        }
    }

    private IEnumerable<ApplicantInfo> Applicants(Guild guild) =>
        from applicant in guild.Applicants
        let role = server.World.Find(applicant.Role)
        where role != null
        select new ApplicantInfo
        {
            roleId = role.Id,
            name = role.Name,
            modelId = role.Career,
            career = role.Career,
            lv = role.Level,
            vipLv = role.VipLevel,
            fighting = PowerOf(role),
            date = applicant.Since,
        };

    private AcceptGuildApplicantRes Accept(Player player, AcceptGuildApplicantReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.AcceptOrRefuseMember);
        var accepted = Decide(guild, ask.roleId);
        if (guild.Members.Count + accepted.Count > LevelOf(guild)?.member)
        {
            throw new Refusal(Status.GUILD_IS_FULL);
        }

        accepted.ForEach(role => Enrol(guild, role));
        return new AcceptGuildApplicantRes { applicants = { Applicants(guild) } };
    }

    private RefuseGuildApplicantRes Refuse(Player player, RefuseGuildApplicantReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.AcceptOrRefuseMember);
        foreach (var role in Decide(guild, ask.roleId))
        {
            guild.Applicants.RemoveAll(applicant => applicant.Role == role.Id);
            server.Playing(role.Id)?.Tell(new GuildJoinTipsNty { type = GuildJoinTipsNty.TipsType.Reject, guildName = guild.Name });
        }
        TellDeciders(guild, player.Role);
        return new RefuseGuildApplicantRes { applicants = { Applicants(guild) } };
    }

    /// <summary>Those of them who still wait; another may have decided already.</summary>
    private List<Role> Decide(Guild guild, List<long> ids) =>
        ids.Distinct().Where(id => guild.Applicants.Exists(applicant => applicant.Role == id)).Select(server.World.Find).OfType<Role>().ToList() is { Count: > 0 } roles
            ? roles
            : throw new Refusal(Status.GUILD_OTHER_MANAGER_DONE);
}
