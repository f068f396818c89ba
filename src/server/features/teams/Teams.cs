namespace Practice;

/// <summary>Who fights together. What a team can do stands in the other parts: finding members, and going into a fight.</summary>
public sealed partial class Teams(PracticeServer server) : IFeature
{
    private readonly List<Team> teams = [];
    private int lastId;

    public void Register(Answers on)
    {
        on.Left += player => Leave(player.Role);
        on.Entered += player =>
        {
            if (!player.IsPlayedOn)
            {
                Leave(player.Role); // it has helped a friend while its player was away
            }
            else if (Of(player.Role) is { } team)
            {
                team.ForgetWish(player.Role);
                player.Tell(Introduce(team, player));
                Refresh(player.Role);
            }
        };
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.CareerChanged)
            {
                Refresh(player.Role); // it has another face
            }
        };
        on.Missed += player => Refresh(player.Role);
        on.CameBack += player => Refresh(player.Role);
        on.WentAbroad += player =>
        {
            if (Of(player.Role) is { } team)
            {
                player.TellAbroad(Introduce(team, player));
            }
        };
        on.Request<OrganizeTeamReq, OrganizeTeamRes>(Found);
        on.Request<TeamSettingReq, TeamSettingRes>(Set);
        on.Request<AutoAgreedSettingReq, AutoAgreedSettingRes>((player, ask) =>
        {
            Led(player).IsOpen = ask.autoAgreed;
            return new AutoAgreedSettingRes { autoAgreed = ask.autoAgreed };
        });
        on.Request<TeamChangeLeaderReq, TeamChangeLeaderRes>(HandOver);
        on.Request<KickoffMemberReq, KickoffMemberRes>(Dismiss);
        on.Request<PartnerLeaveTeamReq, PartnerLeaveTeamRes>(Leave);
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
            TellOf(team, role, TeamRefreshType.ENUM.Update);
        }
    }

    /// <summary>Clients keep their team on the shared server apart from the one at home, which is the same.</summary>
    private static bool IsAskingAbroad(Player player) => player.Asking?.Kind == PortKind.Cross;

    private TeamChangeLeaderRes HandOver(Player player, TeamChangeLeaderReq ask)
    {
        var team = Led(player);
        var leader = Member(team, ask.roleId);
        Lead(team, leader, IsAskingAbroad(player) ? null : player);
        server.LinkTime.After(Moment, () =>
        {
            if (server.Playing(leader.Id) == null && team.Leader == leader && team.Members.Contains(player.Role))
            {
                Lead(team, player.Role); // nobody would lead it anywhere
            }
        });
        return new TeamChangeLeaderRes { roleId = ask.roleId };
    }

    private KickoffMemberRes Dismiss(Player player, KickoffMemberReq ask)
    {
        var team = Led(player);
        var member = Member(team, ask.roleId);
        if (member == player.Role)
        {
            throw new Refusal(Status.TEAM_INVALID_REQ);
        }

        if (server.Playing(member.Id) is { } dismissed)
        {
            Tell(dismissed, new KickoffNty { teamId = team.Id });
        }
        Drop(team, member);
        return new KickoffMemberRes { roleId = member.Id };
    }

    private PartnerLeaveTeamRes Leave(Player player, PartnerLeaveTeamReq ask)
    {
        var team = Of(player.Role);
        if (IsAskingAbroad(player))
        {
            return new PartnerLeaveTeamRes { teamId = team?.Id ?? 0 }; // who is abroad says it at home, too, and that may come first
        }
        if (team == null)
        {
            throw new Refusal(Status.TEAM_NOT_FOUND);
        }

        Drop(team, player.Role);
        TellAbroad(player, new PartnerLeaveTeamRes { teamId = team.Id });
        return new PartnerLeaveTeamRes { teamId = team.Id };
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
        musters.Remove(team, out var muster);
        teams.Remove(team);
        Tell(team, new KickoffNty { teamId = team.Id });
        muster?.Stay?.Invoke();
    }

    private OrganizeTeamRes Found(Player player, OrganizeTeamReq ask)
    {
        var team = Found(player, ask.dungeonInfo);
        if (IsAskingAbroad(player))
        {
            player.Tell(Introduce(team, player));
        }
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
        TellOf(team, role, TeamRefreshType.ENUM.Enter);
        team.Members.Add(role);
        team.ForgetWish(role);
        team.Asking.Remove(role.Id);
        team.Invited.Remove(role.Id);
        if (server.Playing(role.Id) is { } player)
        {
            Tell(player, Introduce(team, player));
        }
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
        var players = team.Members.FindAll(member => server.Playing(member.Id) != null);
        if ((players.Find(server.IsReachable) ?? players.FirstOrDefault()) is not { } heir)
        {
            teams.Remove(team);
            return;
        }

        TellOf(team, role, TeamRefreshType.ENUM.Leave);
        if (team.Leader == role)
        {
            Lead(team, heir);
        }
    }

    private JoinTeamNty Introduce(Team team, Player player) => new() { teamInfo = Describe(team, player.Role), dungeonInfo = team.Target };

    private TeamBaseInfo Describe(Team team, Role viewer)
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
        info.memberResume.AddRange(team.Members.Select(member => Describe(member, viewer)));
        return info;
    }

    private MemberResume Describe(Role role, Role viewer)
    {
        var player = server.Playing(role.Id);
        return new MemberResume
        {
            roleId = role.Id,
            name = role.Name,
            level = role.Level,
            career = (CareerType.CT)role.Career,
            vipLv = role.VipLevel,
            fighting = Keenness.PowerOf(server, role),
            hp = Keenness.HealthOf(server, role),
            inFighting = player is { Role.IsAway: true },
            friendshipValue = FriendshipOf(viewer, role),
            isOffline = role.IsPlayed && player?.Data?.Link == null ? 1 : 0,
        };
    }

    /// <summary>Each member sees another one as he knows him.</summary>
    private void TellOf(Team team, Role role, TeamRefreshType.ENUM change) =>
        Tell(team, member => new TeamPartnerRefreshNty { refreshType = change, memberResume = Describe(role, member) });

    private void Tell(Team team, object record, Player? except = null) => Tell(team, _ => record, except);

    private void Tell(Team team, Func<Role, object> describe, Player? except = null)
    {
        foreach (var member in team.Members)
        {
            if (server.Playing(member.Id) is { } player && player != except)
            {
                Tell(player, describe(member));
            }
        }
    }

    private static void Tell(Player player, object record)
    {
        player.Tell(record);
        object? abroad = record switch
        {
            JoinTeamNty or TeamSettingNty or TeamPartnerRefreshNty => record,
            TeamChangeLeaderNty news => new TeamChangeLeaderRes { roleId = news.roleId },
            KickoffNty news => new PartnerLeaveTeamRes { teamId = news.teamId },
            _ => null,
        };
        if (abroad != null)
        {
            TellAbroad(player, abroad);
        }
    }

    private static void TellAbroad(Player player, object record)
    {
        if (player.IsAbroad)
        {
            player.TellAbroad(record);
        }
    }
}
