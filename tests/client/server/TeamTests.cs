using Game;
using Package;

namespace Practice.Tests;

/// <summary>Two players who are in a team.</summary>
public sealed class TeamTests : ServerTest
{
    private readonly WireClient ann;
    private readonly WireClient bea;

    public TeamTests()
    {
        ann = Come("ann");
        bea = Come("bea");
        ann.Send(new OrganizeTeamReq());
        var team = ann.Expect<OrganizeTeamRes>().teamId;
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        bea.Send(new AppointJoinTeamInfoReq { teamId = team });
        bea.Expect<JoinTeamNty>();
        Assert.Equal(TeamRefreshType.ENUM.Enter, ann.Expect<TeamPartnerRefreshNty>().refreshType);
    }

    [Fact]
    public void PracticePeopleGiveTheLeadBackAsItWas()
    {
        var people = new Role { Id = 99, Name = "Cai", Career = 4, Level = 1 };
        Server.World.Roles.Add(people);
        ann.Send(new InvitePartnerReq { roleId = people.Id });
        ann.Expect<InvitePartnerRes>();
        Server.Step(2);
        ann.Send(new TeamChangeLeaderReq { roleId = people.Id });
        ann.Expect<TeamChangeLeaderRes>();
        Server.Step(2);
        Assert.Equal(Server.Players[0].Role.Id, ann.Expect<TeamChangeLeaderNty>().roleId);
        Assert.True(Server.Feature<Teams>().Of(people).IsOpen);
    }

    /// <summary>Her client hears only what the leader of that moment wants.</summary>
    [Fact]
    public void WhoComesBackToAnotherLeaderOpensTheTeamAnew()
    {
        ann.Send(new TeamChangeLeaderReq { roleId = RoleOf("bea").Id });
        ann.Expect<TeamChangeLeaderRes>();
        Come("ann");
        bea.Send(new TeamChangeLeaderReq { roleId = RoleOf("ann").Id });
        bea.Expect<TeamChangeLeaderRes>();
        var team = Server.Feature<Teams>().Of(RoleOf("ann"));
        Assert.Equal((RoleOf("ann"), false), (team.Leader, team.IsOpen));
    }

    /// <summary>By that her client knows her own call, which leads her nowhere.</summary>
    [Fact]
    public void ACallForMembersSaysWhoseItIs()
    {
        ann.Send(new InvitePartnerReq());
        ann.Expect<InvitePartnerRes>();
        Assert.Equal(RoleOf("ann").Id, bea.Expect<ChatNotify>().msgs[0].content.items.Single().id);
    }

    /// <summary>The leader before her let in whoever came.</summary>
    [Fact]
    public void ANewLeaderIsAskedWhoJoinsAndLetsInNobodyWhoHasGone()
    {
        var cai = Come("cai");
        var id = RoleOf("cai").Id;
        ann.Send(new TeamChangeLeaderReq { roleId = RoleOf("bea").Id });
        ann.Expect<TeamChangeLeaderRes>();
        cai.Send(new AppointJoinTeamInfoReq { teamId = Server.Feature<Teams>().Of(RoleOf("bea")).Id });
        Assert.Equal(id, bea.Expect<AppointJoinTeamInfoNty>().resume.roleId);
        cai.Leave();
        Server.Step(400);
        bea.Send(new LeaderProcessAppointReq { roleId = id, agree = true });
        bea.Expect<LeaderProcessAppointRes>(Status.ROLE_OFFLINE);
    }

    [Fact]
    public void WhoIsThereLeadsWhenTheLeaderGoes()
    {
        var cai = Come("cai");
        cai.Send(new AppointJoinTeamInfoReq { teamId = Server.Feature<Teams>().Of(RoleOf("ann")).Id });
        cai.Expect<JoinTeamNty>();
        bea.Leave();
        Server.Step(20);
        ann.Send(new PartnerLeaveTeamReq());
        Assert.Equal(RoleOf("cai").Id, cai.Expect<TeamChangeLeaderNty>().roleId);
    }

    /// <summary>Hers grows by what she does, his by the days that pass.</summary>
    [Fact]
    public void MatesSeeEachOthersPowerGrow()
    {
        var people = new Role { Id = 99, Name = "Cai", Career = 4, Level = 10 };
        Server.World.Roles.Add(people);
        ann.Send(new InvitePartnerReq { roleId = people.Id });
        ann.Expect<InvitePartnerRes>();
        Server.Step(2);
        long before = ann.Expect<TeamPartnerRefreshNty>().memberResume.fighting;
        Server.Do(() => Server.Answers.Grows += (role, sum) => sum.Add(GameData.AttrType.Atk, role == RoleOf("bea") ? 500 : 0));
        Assert.True(ann.Expect<TeamPartnerRefreshNty>() is { memberResume: { name: "bea", fighting: > 500 } });
        Server.Skip(TimeSpan.FromDays(1));
        var after = ann.Expect<TeamPartnerRefreshNty>().memberResume;
        Assert.True(after.roleId == people.Id && after.fighting > before, $"{after.fighting} after {before}");
    }

    /// <summary>Her power stays the same.</summary>
    [Fact]
    public void MatesSeeWhoHasAnotherCareer()
    {
        Server.Do(() => RoleOf("bea").Own<CareerBook>().Had = [4, 7]);
        bea.Send(new ChangeCareerReq { career = CareerType.CT.Engineer });
        bea.Expect<ChangeCareerRes>();
        Assert.Equal(CareerType.CT.Engineer, ann.Expect<TeamPartnerRefreshNty>().memberResume.career);
    }

    [Fact]
    public void OthersSeeWhoseLinkIsGone()
    {
        bea.Leave();
        Server.Step(20);
        var news = ann.Expect<TeamPartnerRefreshNty>();
        Assert.Equal((TeamRefreshType.ENUM.Update, 1), (news.refreshType, news.memberResume.isOffline));
        Server.Do(() => RoleOf("ann").Level = RoleOf("bea").Level = 10);
        ann.Send(new EliteChallengeReq { copyId = 201 });
        Assert.Equal(TeamDetailReason.RSType.NotAnswer, Assert.Single(ann.Expect<EliteChallengeRes>(Status.TEAM_COMPOUND_ERROR).reasons).reasonType);
    }

    [Fact]
    public void OnlyWhoIsInvitedJoinsByAnswering()
    {
        var cai = Come("cai");
        var answer = new PartnerAnswerReq { teamId = Server.Feature<Teams>().Of(RoleOf("ann")).Id, inviteRoleId = RoleOf("ann").Id, agree = true };
        cai.Send(answer);
        cai.Expect<PartnerAnswerRes>(Status.TEAM_NOT_BE_INVITED);
        ann.Send(new InvitePartnerReq { roleId = RoleOf("cai").Id });
        cai.Expect<PartnerBeInviteRoleNty>();
        cai.Send(answer);
        cai.Expect<JoinTeamNty>();
    }

    /// <summary>He has her among his friends, she doesn't.</summary>
    [Fact]
    public void ATeamLearnsMoreAndFriendsBecomeBetterOnes()
    {
        const int Experience = 1;
        const int Friendship = 17;
        RoleOf("ann").Own<Acquaintances>().All[RoleOf("bea").Id] = BuddyRelation.BR.Buddy;
        Server.Do(() => RoleOf("ann").Level = RoleOf("bea").Level = 10);
        Assert.Equal(10, bea.Expect<TeamPartnerRefreshNty>().memberResume.level);

        ann.Send(new EliteChallengeReq { copyId = 201 });
        ann.Expect<EliteChallengeRes>();
        bea.Send(new TeamStartFightAnswerReq { agree = true });
        bea.Expect<TeamStartFightAnswerRes>();
        Server.Do(() => FightOf("ann").End(true));
        Assert.Equal([(Experience, 598), (Friendship, 5)], Won(ann)); // 380, half of it for a fast win, and 5 per cent
        Assert.Equal([(Experience, 598)], Won(bea));

        List<(int, long)> Won(WireClient client) =>
            [.. client.Expect<EliteBattleResultNty>().normalPrize.Where(static item => item.cfgId is Experience or Friendship).OrderBy(static item => item.cfgId).Select(static item => (item.cfgId, item.count))];
    }

    /// <summary>His place is kept for a while, but nobody can reach him there.</summary>
    [Fact]
    public void WhoseLinkIsGoneIsAwayFromThenOn()
    {
        var (cai, dan) = (Come("cai"), Come("dan"));
        var role = RoleOf("cai");
        dan.Send(new OrganizeTeamReq());
        dan.Expect<OrganizeTeamRes>();
        Assert.True(CanJoinDan());
        ann.Send(new GetRoleResumeListReq());
        Assert.Equal("cai", Assert.Single(ann.Expect<GetRoleResumeListRes>().buddyRoleList).name);
        cai.Leave();
        dan.Leave();
        Server.Step(20);
        Assert.False(CanJoinDan());
        ann.Send(new GetRoleResumeListReq());
        Assert.Empty(ann.Expect<GetRoleResumeListRes>().buddyRoleList);
        Server.Step(400);
        Assert.Equal((2, Server.Time.Second - 420), (Server.Players.Count, role.LastLogout));

        bool CanJoinDan()
        {
            ann.Send(new FindTeamInfoReq());
            return ann.Expect<FindTeamInfoRes>().teamInfo.Exists(team => team.leaderId == (ulong)RoleOf("dan").Id);
        }
    }

    [Fact]
    public void ElitesPayAgainFromTheirHoursOn()
    {
        Server.Do(() => RoleOf("ann").Own<EliteProgress>().Paid = 0);
        ann.ReadAll();
        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal((2, 4), (ann.Expect<EliteCanGetPrizeTimesNty>().remainTimes, ann.Expect<EliteCanGetPrizeTimesNty>().remainTimes));
    }

    [Fact]
    public void MatesOfTheGuildCanBeInvited()
    {
        var cai = Come("cai");
        var guild = Server.Feature<Guilds>().Found(RoleOf("ann"), "ours", "");
        Server.Feature<Guilds>().Enrol(guild, RoleOf("bea"));
        Server.Feature<Guilds>().Enrol(guild, RoleOf("cai"));
        ann.Send(new GetRoleResumeListReq());
        Assert.Equal("cai", Assert.Single(ann.Expect<GetRoleResumeListRes>().guildRoleList).name);
    }
}
