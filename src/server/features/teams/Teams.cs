using Game;
using Package;

namespace Practice;

/// <summary>Who fights together. What a team can do stands in the other parts: finding members, and going into a fight.</summary>
public sealed partial class Teams(PracticeServer server) : IFeature
{
    private readonly List<Team> teams = [];
    private int lastId;

    public void Register(Answers on)
    {
        on.Left += player => Leave(player.Role);
        on.Entered += player => Leave(player.Role); // it has helped a friend while its player was away
        on.Missed += player => Refresh(player.Role);
        on.CameBack += player => Refresh(player.Role);
        on.Request<OrganizeTeamReq, OrganizeTeamRes>(Found);
        on.Request<TeamSettingReq, TeamSettingRes>(Set);
        on.Request<AutoAgreedSettingReq, AutoAgreedSettingRes>((player, ask) =>
        {
            Led(player).IsOpen = ask.autoAgreed;
            return new AutoAgreedSettingRes { autoAgreed = ask.autoAgreed };
        });
        on.Request<TeamChangeLeaderReq, TeamChangeLeaderRes>((player, ask) =>
        {
            var team = Led(player);
            var leader = Member(team, ask.roleId);
            Lead(team, leader, player);
            server.LinkTime.After(Moment, () =>
            {
                if (server.Playing(leader.Id) == null && team.Leader == leader && team.Members.Contains(player.Role))
                {
                    Lead(team, player.Role); // nobody would lead it anywhere
                }
            });
            return new TeamChangeLeaderRes { roleId = ask.roleId };
        });
        on.Request<KickoffMemberReq, KickoffMemberRes>((player, ask) =>
        {
            var team = Led(player);
            var member = Member(team, ask.roleId);
            if (member == player.Role)
            {
                throw new Refusal(Status.TEAM_INVALID_REQ);
            }

            server.Playing(member.Id)?.Tell(new KickoffNty { teamId = team.Id });
            Drop(team, member);
            return new KickoffMemberRes { roleId = member.Id };
        });
        on.Request<PartnerLeaveTeamReq, PartnerLeaveTeamRes>((player, _) =>
        {
            var team = Of(player.Role) ?? throw new Refusal(Status.TEAM_NOT_FOUND);
            if (player.Asking!.Kind != PortKind.Cross) // who leaves on both servers says it at home, too
            {
                Leave(player.Role);
            }
            return new PartnerLeaveTeamRes { teamId = team.Id };
        });
        RegisterJoining(on);
        RegisterMatching(on);
        on.Request<TeamStartFightAnswerReq, TeamStartFightAnswerRes>((player, ask) =>
        {
            Answer(player.Role, ask.agree);
            return new TeamStartFightAnswerRes();
        });
    }

    public Team? Of(Role role) => teams.Find(team => team.Members.Contains(role));

    /// <summary>The others see how a member fares now.</summary>
    public void Refresh(Role role)
    {
        if (Of(role) is { } team)
        {
            Tell(team, new TeamPartnerRefreshNty { refreshType = TeamRefreshType.ENUM.Update, memberResume = Describe(role) });
        }
    }

    private Team Led(Player player)
    {
        var team = Of(player.Role) ?? throw new Refusal(Status.TEAM_NOT_FOUND);
        return team.Leader == player.Role ? team : throw new Refusal(Status.TEAM_ROLE_NOT_LEADER);
    }

    private static Role Member(Team team, long id) => team.Members.Find(member => member.Id == id) ?? throw new Refusal(Status.TEAM_NOT_MEMBER);

    /// <summary>For who is in none.</summary>
    public Team Found(Player leader, TeamDungeonInfo? target)
    {
        if (Of(leader.Role) != null)
        {
            throw new Refusal(Status.TEAM_HAS_EXIST);
        }

        var team = Make(leader.Role, target);
        teams.Add(team);
        return team;
    }

    /// <summary>All go their own ways.</summary>
    public void Dissolve(Team team)
    {
        musters.Remove(team);
        teams.Remove(team);
        Tell(team, new KickoffNty { teamId = team.Id });
    }

    private OrganizeTeamRes Found(Player player, OrganizeTeamReq ask)
    {
        var team = Found(player, ask.dungeonInfo);
        return new OrganizeTeamRes { teamId = team.Id, teamName = team.Name, minLv = team.MinLevel, maxLv = team.MaxLevel, dungeonInfo = team.Target };
    }

    private Team Make(Role leader, TeamDungeonInfo? target = null) =>
        new(++lastId, leader) { Target = target ?? new TeamDungeonInfo { dungeonType = DungeonType.ENUM.MultiPvp } };

    private TeamSettingRes Set(Player player, TeamSettingReq ask)
    {
        var team = Led(player);
        if (ask.minLv < 1 || ask.maxLv < ask.minLv)
        {
            throw new Refusal(Status.TEAM_INVALID_REQ);
        }

        (team.MinLevel, team.MaxLevel, team.Target) = (ask.minLv, ask.maxLv, ask.dungeonInfo ?? team.Target);
        Tell(team, new TeamSettingNty
        {
            teamId = team.Id,
            teamName = team.Name,
            leaderId = team.Leader.Id,
            minLv = team.MinLevel,
            maxLv = team.MaxLevel,
            dungeonInfo = team.Target,
            autoAgreed = team.IsOpen,
        });
        return new TeamSettingRes();
    }

    /// <param name="except">who gets it as an answer</param>
    private void Lead(Team team, Role leader, Player? except = null)
    {
        team.Leader = leader;
        team.Asking.Clear();
        Tell(team, new TeamChangeLeaderNty { teamId = team.Id, roleId = leader.Id }, except);
    }

    private void Join(Team team, Role role)
    {
        Tell(team, new TeamPartnerRefreshNty { refreshType = TeamRefreshType.ENUM.Enter, memberResume = Describe(role) });
        team.Members.Add(role);
        team.Asking.Remove(role.Id);
        server.Playing(role.Id)?.Tell(new JoinTeamNty { teamInfo = Describe(team), dungeonInfo = team.Target });
    }

    private void Leave(Role role)
    {
        if (Of(role) is { } team)
        {
            Drop(team, role);
        }
    }

    private void Drop(Team team, Role role)
    {
        if (musters.GetValueOrDefault(team) is { } muster)
        {
            Refuse(team, muster, role);
        }
        team.Members.Remove(role);
        if (team.Members.Find(member => server.Playing(member.Id) != null) is not { } heir)
        {
            teams.Remove(team);
            return;
        }

        Tell(team, new TeamPartnerRefreshNty { refreshType = TeamRefreshType.ENUM.Leave, memberResume = Describe(role) });
        if (team.Leader == role)
        {
            Lead(team, heir);
        }
    }

    private TeamBaseInfo Describe(Team team)
    {
        var info = new TeamBaseInfo
        {
            teamId = team.Id,
            teamName = team.Name,
            leaderId = (ulong)team.Leader.Id,
            minLv = team.MinLevel,
            maxLv = team.MaxLevel,
            autoAgreed = team.IsOpen,
        };
        info.memberResume.AddRange(team.Members.Select(Describe));
        return info;
    }

    private MemberResume Describe(Role role)
    {
        var strength = server.Growth.Of(role);
        var player = server.Playing(role.Id);
        return new MemberResume
        {
            roleId = role.Id,
            name = role.Name,
            level = role.Level,
            career = (CareerType.CT)role.Career,
            vipLv = role.VipLevel,
            fighting = strength[AttrType.Fighting],
            hp = strength.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend),
            inFighting = player is { Role.IsAway: true },
            isOffline = role.IsPlayed && player?.Data?.Link == null ? 1 : 0,
        };
    }

    private void Tell(Team team, object record, Player? except = null)
    {
        foreach (var member in team.Members)
        {
            if (server.Playing(member.Id) is { } player && player != except)
            {
                player.Tell(record);
            }
        }
    }
}
