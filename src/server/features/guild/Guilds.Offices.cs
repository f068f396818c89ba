using static Package.MemberTitleType;

namespace Practice;

/// <summary>What is done within a guild: titles, settings, and the ways out.</summary>
public sealed partial class Guilds
{
    /// <summary>Seconds before another guild takes whoever has left one.</summary>
    private const int Pause = 600;

    // Rows of the table of letters: members may be away, and clients say nothing of a guild that has ended.
    private const uint EndLetter = 788431;
    private const uint DismissalLetter = 788432;

    private void RegisterOffices(Answers on)
    {
        on.Request<GetGuildInfoReq, GetGuildInfoRes>(Open);
        on.Request<InviteSettingReq, InviteSettingRes>(ChangeSettings);
        on.Request<AppointMemberReq, AppointMemberRes>(Appoint);
        on.Request<KickOffGuildMemberReq, KickOffGuildMemberRes>(KickOff);
        on.Request<GuildExitReq, GuildExitRes>(Exit);
        on.Request<DissolveGuildReq, DissolveGuildRes>(Dissolve);
        on.Request<UpgradeGuildReq, UpgradeGuildRes>(Upgrade);
        on.Request<GuildTitleSetReq, GuildTitleSetRes>((player, ask) =>
        {
            player.Role.Own<GuildLife>().IsHidden = ask.hidden;
            ShowAround(player.Role);
            return new GuildTitleSetRes { hidden = ask.hidden };
        });
    }

    private GetGuildInfoRes Open(Player player, GetGuildInfoReq ask)
    {
        var guild = Demand(player.Role);
        return new GetGuildInfoRes
        {
            baseInfo = Describe(guild, player),
            setting = new InviteSetting { roleMinLv = guild.LowestLevel, available = true, verify = guild.Verifies },
            members = { People(guild).Select(role => Describe(guild.Find(role.Id)!, role)) },
        };
    }

    /// <summary>Clients leave out what stays as it is: the level as 0, the notice as nothing. A blank takes the notice away.</summary>
    private InviteSettingRes ChangeSettings(Player player, InviteSettingReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.NoticeSetting);
        CheckNotice(ask.notice);
        guild.Verifies = ask.verify;
        guild.LowestLevel = ask.roleMinLv > 0 ? ask.roleMinLv : guild.LowestLevel;
        guild.Notice = ask.notice != "" ? ask.notice.Trim() : guild.Notice;
        TellGuild(guild, except: player.Role);
        return new InviteSettingRes { roleMinLv = guild.LowestLevel, verify = guild.Verifies, notice = guild.Notice, available = true };
    }

    /// <summary>The member of a guild whom somebody above him wants to do something to.</summary>
    private (GuildMember Member, Role Role) FindBelow(Guild guild, Role actor, long id)
    {
        var member = guild.Find(id) ?? throw new Refusal(Status.MEMBER_NOT_IN_THIS_GUILD);
        return GuildTitles.IsAbove(guild.Find(actor.Id)!.Title, member.Title)
            ? (member, server.World.Find(id)!)
            : throw new Refusal(Status.GUILD_POWER_NOT_ENOUGH);
    }

    private AppointMemberRes Appoint(Player player, AppointMemberReq ask)
    {
        var guild = Demand(player.Role, GuildTitles.ToAppoint(ask.title));
        var (own, (member, role)) = (guild.Find(player.Role.Id)!, FindBelow(guild, player.Role, ask.roleId));
        if (ask.title is not (MTT.Chairman or MTT.ViceChairman or MTT.Manager or MTT.Normal))
        {
            throw new Refusal(Status.GUILD_NOT_FOUND_TITLE);
        }
        if (ask.title != MTT.Chairman && ask.title != member.Title && guild.Members.Count(other => other.Title == ask.title) >= PlacesFor(guild, ask.title))
        {
            throw new Refusal(Status.GUILD_TITLE_HAS_FULL);
        }

        member.Title = ask.title;
        if (ask.title == MTT.Chairman)
        {
            own.Title = MTT.Normal; // there is one at a time
            ShowAround(player.Role);
            Tell(guild, new AppointMemberNty { roleId = player.Role.Id, roleName = player.Role.Name, titles = { own.Title } }, player.Role);
        }
        Note(guild, GuildLogType.GDLT.GuildAppoint, role, (int)ask.title);
        ShowAround(role);
        Tell(guild, new AppointMemberNty { roleId = role.Id, roleName = role.Name, titles = { ask.title } }, player.Role);
        return new AppointMemberRes { roleId = role.Id, titles = { ask.title }, myTitles = { own.Title } };
    }

    private int PlacesFor(Guild guild, MTT title) => title switch
    {
        MTT.ViceChairman => LevelOf(guild)?.vicechairman ?? 1,
        MTT.Manager => LevelOf(guild)?.director ?? 1,
        _ => int.MaxValue,
    };

    private KickOffGuildMemberRes KickOff(Player player, KickOffGuildMemberReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.AcceptOrRefuseMember);
        var (_, role) = FindBelow(guild, player.Role, ask.roleId);
        CheckPeace(guild);
        Part(guild, role, Status.GUILD_KICK_OFF_CD);
        TellGuild(guild, player.Role);
        Write(role, DismissalLetter, guild, player.Role);
        server.Playing(role.Id)?.Tell(new KickedOffGuildNty { roleId = role.Id });
        return new KickOffGuildMemberRes { roleId = role.Id };
    }

    private GuildExitRes Exit(Player player, GuildExitReq ask)
    {
        var guild = Demand(player.Role);
        if (guild.Find(player.Role.Id)!.Title == MTT.Chairman) // first somebody else must lead it, or it ends
        {
            throw new Refusal(Status.GUILD_POWER_NOT_ENOUGH);
        }

        CheckPeace(guild);
        Part(guild, player.Role, Status.GUILD_EXIT_GUILD_CD);
        TellGuild(guild);
        return new GuildExitRes { contribution = Shorten(player.Role.Own<GuildLife>().Contribution) };
    }

    /// <summary>Nobody goes in the middle of a match.</summary>
    private void CheckPeace(Guild guild)
    {
        if (server.Feature<GuildWar>().MatchOf(guild) != null)
        {
            throw new Refusal(Status.GUILD_WAR_TIME);
        }
    }

    /// <param name="reason">the refusal by which other guilds say that it is too early</param>
    private void Part(Guild guild, Role role, int reason)
    {
        guild.Members.RemoveAll(member => member.Role == role.Id);
        ranking = []; // its power is another one
        var life = role.Own<GuildLife>();
        (life.BarredUntil, life.BarredFor) = (server.Time.Second + Pause, reason);
        Note(guild, GuildLogType.GDLT.GuildQuit, role);
        server.Feature<GuildTasks>().Stop(role);
        if (server.Playing(role.Id) is { } player)
        {
            server.Feature<GuildBosses>().Tell(player);
        }
        server.Feature<GuildField>().SendHome(role);
        ShowAround(role);
    }

    private DissolveGuildRes Dissolve(Player player, DissolveGuildReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.DissolveGuild);
        if (guild.Id != ask.guildId)
        {
            throw new Refusal(Status.GUILD_CLIENT_PARAM_INVALIDITY);
        }

        CheckPeace(guild);
        foreach (var role in People(guild).ToList())
        {
            if (role != player.Role)
            {
                server.Playing(role.Id)?.Tell(new DissolveGuildNty { reason = LeaveGuildReason.LGDR.Chairman, contribution = Shorten(role.Own<GuildLife>().Contribution) });
                Write(role, EndLetter, guild, player.Role);
            }
            Part(guild, role, Status.GUILD_DISSOLVE_GUILD_CD);
        }
        Roster.Remove(guild);
        return new DissolveGuildRes();
    }

    private void Write(Role member, uint letter, Guild guild, Role actor)
    {
        if (member.IsPlayed)
        {
            server.Feature<Mails>().Send(member, letter, guild.Name, actor.Name);
        }
    }

    private UpgradeGuildRes Upgrade(Player player, UpgradeGuildReq ask)
    {
        var guild = Demand(player.Role, GuildPrivilegeState.LevelUpGuild);
        Raise(guild, player.Role);
        return new UpgradeGuildRes { guildLv = guild.Level, fund = Shorten(guild.Fund) };
    }

    /// <summary>Null at the highest.</summary>
    internal GongHuiDengJi? NextLevelOf(Guild guild) => server.Content.Row<GongHuiDengJi>(guild.Level + 1);

    /// <summary>To its next level, which its leader pays from the fund.</summary>
    internal void Raise(Guild guild, Role leader)
    {
        var next = NextLevelOf(guild) ?? throw new Refusal(Status.GUILD_REACH_MAX_LV);
        server.Things.Pay(leader, (next.gold, next.num));
        guild.Level++;
        Note(guild, GuildLogType.GDLT.GuildLevelUp, value: guild.Level);
        Tell(guild, GuildAttrNty.AttrType.guildLv, guild.Level);
    }
}
