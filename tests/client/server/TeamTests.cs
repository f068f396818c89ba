using Package;

namespace Practice.Tests;

/// <summary>Two players who are in a team.</summary>
public sealed class TeamTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;
    private readonly WireClient bea;

    public TeamTests()
    {
        server.Start();
        ann = WireClient.InGame(server, "ann");
        bea = WireClient.InGame(server, "bea");
        ann.Send(new OrganizeTeamReq());
        var team = ann.Expect<OrganizeTeamRes>().teamId;
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        bea.Send(new AppointJoinTeamInfoReq { teamId = team });
        bea.Expect<JoinTeamNty>();
        Assert.Equal(TeamRefreshType.ENUM.Enter, ann.Expect<TeamPartnerRefreshNty>().refreshType);
    }

    public void Dispose()
    {
        ann.Dispose();
        bea.Dispose();
        server.Dispose();
    }

    [Fact]
    public void PracticePeopleGiveTheLeadBack()
    {
        var people = new Role { Id = 99, Name = "Cai", Career = 4, Level = 1 };
        server.World.Roles.Add(people);
        ann.Send(new InvitePartnerReq { roleId = people.Id });
        ann.Expect<InvitePartnerRes>();
        server.Step(2);
        ann.Send(new TeamChangeLeaderReq { roleId = people.Id });
        ann.Expect<TeamChangeLeaderRes>();
        server.Step(2);
        Assert.Equal(server.Players[0].Role.Id, ann.Expect<TeamChangeLeaderNty>().roleId);
    }

    [Fact]
    public void OthersSeeWhoseLinkIsGone()
    {
        bea.Dispose();
        ann.Wait(() => server.Players[1].Data.Link == null, "the end of her link");
        server.Step(20);
        var news = ann.Expect<TeamPartnerRefreshNty>();
        Assert.Equal((TeamRefreshType.ENUM.Update, 1), (news.refreshType, news.memberResume.isOffline));
    }
}
