namespace Practice;

/// <summary>How roles come together. Practice people say yes after a moment, and answer a call to the whole world.</summary>
public sealed partial class Teams
{
    private const int TeamsOfPage = 10;

    /// <summary>Seconds before somebody, or everybody, can be asked again.</summary>
    private const int AskedAgainAfter = 30;

    /// <summary>Levels that practice people may be away from who calls them.</summary>
    private const int FarthestLevel = 12;

    private const int CallText = 741133;
    private const int LinkText = 741132;

    /// <summary>A row of `GuangBoLianJie`.</summary>
    private const int LinkToTeam = 5;

    /// <summary>So often the role of a friend who is away comes along.</summary>
    private const int HelpsADay = 3;

    private static readonly TimeSpan Moment = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan OfferTime = TimeSpan.FromMinutes(1);

    private void RegisterJoining(Answers on)
    {
        on.Request<GetRoleResumeListReq, GetRoleResumeListRes>((player, ask) =>
        {
            var answer = new GetRoleResumeListRes { isOffline = ask.isOffline };
            if (ask.isOffline != 0)
            {
                answer.buddyRoleList.AddRange(Helpers(player).Select(role =>
                {
                    var helper = Describe(role, player.Role);
                    helper.assistableCount = HelpOf(player, role).Left(HelpsADay);
                    return helper;
                }));
            }
            else
            {
                var others = server.Players.Select(other => other.Role)
                    .Where(other => other != player.Role && !other.IsAway && Of(other) == null && server.IsReachable(other) && !Friends.IsBlocked(player.Role, other)).Concat(Free(player.Role)).ToList();
                var friends = others.FindAll(other => player.Role.Own<Acquaintances>().IsFriend(other.Id));
                answer.buddyRoleList.AddRange((friends.Count > 0 ? friends : others).Select(role => Describe(role, player.Role))); // without friends, all who would come
                answer.guildRoleList.AddRange(FreeInGuild(player.Role).Select(role => Describe(role, player.Role)));
            }
            return answer;
        });
        on.Request<InvitePartnerReq, InvitePartnerRes>(Invite);
        on.Request<InvitingAssistReq, InvitingAssistRes>(CallHelper);
        on.Request<PartnerAnswerReq, PartnerAnswerRes>(AnswerInvitation);
        on.Request<FindTeamInfoReq, FindTeamInfoRes>((player, ask) =>
        {
            OfferTeams(player.Role, ask.dungeonInfo);
            return new FindTeamInfoRes
            {
                nPage = ask.nPage,
                dungeonInfo = ask.dungeonInfo,
                teamInfo = { WithTarget(ask.dungeonInfo).Skip((Math.Max(1, ask.nPage) - 1) * TeamsOfPage).Take(TeamsOfPage).Select(team => Describe(team, player.Role)) },
            };
        });
        on.Request<AppointJoinTeamInfoReq, AppointJoinTeamInfoRes>((player, ask) =>
        {
            server.Feature<Talks>().CheckRate(player.Role);
            Ask(player.Role, teams.Find(team => team.Id == ask.teamId) ?? throw new Refusal(Status.TEAM_HAS_DISSOLVE));
            return new AppointJoinTeamInfoRes { teamId = ask.teamId, cdTime = AskedAgainAfter };
        });
        on.Request<LeaderProcessAppointReq, LeaderProcessAppointRes>(Decide);
        on.Request<QuickEnterTeamReq, QuickEnterTeamRes>(AskAll);
    }

    /// <summary>Practice people who could come along and may, the nearest in level first.</summary>
    internal List<Role> Free(Role role) =>
    [
        .. server.World.Roles
            .Where(other => !other.IsPlayed && Of(other) == null && !Friends.IsBlocked(role, other) && Math.Abs(other.Level - role.Level) <= FarthestLevel)
            .OrderBy(other => Math.Abs(other.Level - role.Level)),
    ];

    private IEnumerable<Role> FreeInGuild(Role role) => server.Feature<Guilds>().Of(role) is { } guild
        ? server.Feature<Guilds>().People(guild).Where(other => other != role && !other.IsAway && Of(other) == null && server.IsReachable(other))
        : [];

    /// <summary>Where nobody looks for others, some of the practice people do so for a while.</summary>
    private void OfferTeams(Role role, TeamDungeonInfo? target)
    {
        if (target == null || WithTarget(target).Any(team => team.Fits(role)))
        {
            return;
        }
        foreach (var people in Free(role).Take(Team.Full).Chunk(Team.Full - 1))
        {
            var team = Make(people[0], target);
            team.Members.AddRange(people.Skip(1));
            teams.Add(team);
            server.LinkTime.After(OfferTime, () =>
            {
                if (team.Members.TrueForAll(member => server.Playing(member.Id) == null))
                {
                    teams.Remove(team);
                }
            });
        }
    }

    /// <summary>Friends whose players are away. Their roles come along by themselves.</summary>
    private IEnumerable<Role> Helpers(Player player) => server.World.Roles.Where(role =>
        role.IsPlayed && server.Playing(role.Id) == null && Of(role) == null && player.Role.Own<Acquaintances>().IsFriend(role.Id) && !Friends.IsBlocked(role, player.Role));

    private static Daily HelpOf(Player player, Role role) => Daily.Of(player, $"help {role.Id}");

    private InvitingAssistRes CallHelper(Player player, InvitingAssistReq ask)
    {
        var team = Led(player);
        var role = Helpers(player).FirstOrDefault(role => role.Id == ask.role_id) ?? throw new Refusal(Status.TEAM_NO_ONE_CAN_INVITED);
        if (team.IsFull)
        {
            throw new Refusal(Status.TEAM_MEMBER_FULL);
        }
        if (!team.Fits(role))
        {
            throw new Refusal(Status.TEAM_LV_HAS_NOT_FIT);
        }
        if (HelpOf(player, role).Left(HelpsADay) == 0 || !TryJoin(team, role))
        {
            throw new Refusal(Status.TEAM_NO_ONE_CAN_INVITED);
        }
        HelpOf(player, role).Used++;
        return new InvitingAssistRes { role_id = role.Id, cd_time = AskedAgainAfter };
    }

    /// <summary>With room, and a leader who can let somebody in.</summary>
    private IEnumerable<Team> WithTarget(TeamDungeonInfo? target) => teams.Where(team =>
        !team.IsFull
        && server.IsReachable(team.Leader)
        && (target == null
            || (team.Target.dungeonType == target.dungeonType
                && (target.dungeonParams.Count == 0 || team.Target.dungeonParams.FirstOrDefault() == target.dungeonParams[0]))));

    /// <summary>Who invites somebody and has no team yet gets one.</summary>
    private InvitePartnerRes Invite(Player player, InvitePartnerReq ask)
    {
        server.Feature<Talks>().CheckRate(player.Role);
        var team = Of(player.Role) ?? (ask.roleId != 0 ? Make(player.Role) : throw new Refusal(Status.TEAM_NOT_FOUND));
        if (team.IsFull)
        {
            throw new Refusal(Status.TEAM_MEMBER_FULL);
        }
        if (ask.roleId == 0)
        {
            Call(team);
            return new InvitePartnerRes { cdTime = AskedAgainAfter };
        }

        var invited = server.World.Find(ask.roleId) ?? throw new Refusal(Status.ROLE_NOT_FOUND);
        if (Of(invited) != null || invited == player.Role)
        {
            throw new Refusal(Status.TEAM_SIDE_HAS_JOIN_TEAM);
        }
        if (Friends.IsBlocked(invited, player.Role))
        {
            throw new Refusal(Status.YOU_ARE_IN_BLACK_LIST);
        }
        if (!team.Fits(invited))
        {
            throw new Refusal(Status.TEAM_LV_HAS_NOT_FIT);
        }
        if (!server.IsReachable(invited))
        {
            throw new Refusal(Status.TEAM_NO_ONE_CAN_INVITED);
        }
        if (!teams.Contains(team))
        {
            teams.Add(team);
            Tell(player, Introduce(team, player));
        }
        if (server.Playing(invited.Id) is { } asked)
        {
            team.Invited.Add(invited.Id);
            asked.Tell(new PartnerBeInviteRoleNty { teamId = team.Id, teamName = team.Name, inviteResume = Describe(player.Role, invited) });
        }
        else
        {
            server.LinkTime.After(Moment, () => TryJoin(team, invited));
        }
        return new InvitePartnerRes { roleId = invited.Id, cdTime = AskedAgainAfter };
    }

    /// <summary>Everybody reads it, with a link that asks to join; two of the practice people do so.</summary>
    private void Call(Team team)
    {
        var call = new ArticleContent { text = string.Format(server.Content.Text(CallText), team.MinLevel, team.MaxLevel) + ChatLimits.Placeholder };
        call.items.Add(new DetailInfo { type = DetailType.DT.Interface, id = team.Leader.Id, label = server.Content.Text(LinkText), cfgId = LinkToTeam, num = team.Id });
        server.Feature<Talks>().Tell(team.Leader, ChannelType.CT.TeamOrg, call);
        foreach (var (role, place) in Free(team.Leader).Where(team.Fits).Take(Team.Full - 1).Select((role, place) => (role, place)))
        {
            server.LinkTime.After(Moment * (place + 1), () =>
            {
                if (Of(role) == null && teams.Contains(team) && !team.IsFull)
                {
                    Ask(role, team);
                }
            });
        }
    }

    private bool TryJoin(Team team, Role role)
    {
        bool isPossible = teams.Contains(team) && !team.IsFull && Of(role) == null && !musters.ContainsKey(team);
        if (isPossible)
        {
            Join(team, role);
        }
        return isPossible;
    }

    private PartnerAnswerRes AnswerInvitation(Player player, PartnerAnswerReq ask)
    {
        var team = teams.Find(team => team.Id == ask.teamId) ?? throw new Refusal(Status.TEAM_HAS_DISSOLVE);
        if (!team.Invited.Contains(player.Role.Id))
        {
            throw new Refusal(Status.TEAM_NOT_BE_INVITED);
        }
        if (!ask.agree)
        {
            server.Playing(ask.inviteRoleId)?.Tell(new PartnerRejectNty { roleName = player.Role.Name });
        }
        else if (!TryJoin(team, player.Role))
        {
            throw new Refusal(team.IsFull ? Status.TEAM_MEMBER_FULL : Of(player.Role) != null ? Status.TEAM_HAS_EXIST : Status.TEAM_STATE_ERROR);
        }
        return new PartnerAnswerRes { teamId = team.Id };
    }

    private void Ask(Role role, Team team)
    {
        if (Of(role) != null)
        {
            throw new Refusal(Status.TEAM_HAS_EXIST);
        }
        if (Friends.IsBlocked(team.Leader, role))
        {
            throw new Refusal(Status.YOU_ARE_IN_BLACK_LIST);
        }
        if (team.IsFull)
        {
            throw new Refusal(Status.TEAM_MEMBER_FULL);
        }
        if (!team.Fits(role))
        {
            throw new Refusal(Status.TEAM_LV_HAS_NOT_FIT);
        }
        if (team.IsOpen && TryJoin(team, role))
        {
            return;
        }
        if (server.Playing(team.Leader.Id) == null)
        {
            server.LinkTime.After(Moment, () =>
            {
                if (TryJoin(team, role))
                {
                    Lead(team, role); // practice people would rather follow
                }
            });
            return;
        }

        team.Asking.Add(role.Id);
        server.Playing(team.Leader.Id)?.Tell(new AppointJoinTeamInfoNty { resume = Describe(role, team.Leader) });
    }

    /// <summary>The client takes who is named from its list, also when nothing comes of it.</summary>
    private LeaderProcessAppointRes Decide(Player player, LeaderProcessAppointReq ask)
    {
        var team = Led(player);
        var answer = new LeaderProcessAppointRes { roleId = ask.roleId, agree = ask.agree };
        var asking = team.Asking.Remove(ask.roleId) ? server.World.Find(ask.roleId) : null;
        if (ask.agree && asking != null && !server.IsReachable(asking))
        {
            throw new Refusal(Status.ROLE_OFFLINE, answer);
        }
        if (ask.agree && (asking == null || !TryJoin(team, asking)))
        {
            throw new Refusal(team.IsFull ? Status.TEAM_MEMBER_FULL : Status.TEAM_SIDE_HAS_JOIN_OTHERS_TEAM, answer);
        }
        return answer;
    }

    private QuickEnterTeamRes AskAll(Player player, QuickEnterTeamReq ask)
    {
        server.Feature<Talks>().CheckRate(player.Role);
        OfferTeams(player.Role, ask.dungeonInfo);
        var answer = new QuickEnterTeamRes { dungeonInfo = ask.dungeonInfo };
        foreach (var team in WithTarget(ask.dungeonInfo).Where(team => team.Fits(player.Role) && !Friends.IsBlocked(team.Leader, player.Role)).ToList())
        {
            if (Of(player.Role) == null)
            {
                Ask(player.Role, team);
                answer.teamJoinCd.Add(new TeamJoinCD { teamId = team.Id, cd = AskedAgainAfter });
            }
        }
        return answer.teamJoinCd.Count > 0 ? answer : throw new Refusal(Status.TEAM_QUICK_JOIN_FAILED, answer);
    }
}
