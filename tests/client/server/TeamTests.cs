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
    public void PracticePeopleGiveTheLeadBack()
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
    }

    [Fact]
    public void OthersSeeWhoseLinkIsGone()
    {
        bea.Dispose();
        ann.Wait(() => Server.Players[1].Data.Link == null, "the end of her link");
        Server.Step(20);
        var news = ann.Expect<TeamPartnerRefreshNty>();
        Assert.Equal((TeamRefreshType.ENUM.Update, 1), (news.refreshType, news.memberResume.isOffline));
    }
}
