using Game;
using Package;
using AS = Package.CrossActiveCenterInfo.ActiveStatus.AS;

namespace Practice.Tests;

/// <summary>A leader, a member, and the shared server.</summary>
public sealed class CrossActivityTests : IDisposable
{
    private const int Arena = 2;
    private const int Battlefield = 3;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 11, 59, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;
    private WireClient bea;

    public CrossActivityTests()
    {
        server.Start();
        ann = WireClient.InGame(server, "ann");
    }

    public void Dispose()
    {
        ann.Dispose();
        bea?.Dispose();
        server.Dispose();
    }

    [Fact]
    public void ItsSeasonOpensOnTheEighthDayAndExchangesTheHours()
    {
        ann.Send(new EnterCrossServiceReq { id = Arena });
        ann.Expect<EnterCrossServiceRes>(Status.AC_NOT_OPEN);
        server.Skip(TimeSpan.FromDays(7));
        CrossActiveCenterLoginPush season;
        do
        {
            season = ann.Expect<CrossActiveCenterLoginPush>();
        }
        while (!season.isOpen);
        Assert.Equal([1, 2, 3, 4, 5], season.activeInfos.Select(static activity => activity.id));
        ann.ReadAll();

        server.Skip(TimeSpan.FromMinutes(2));
        Assert.Equal(AS.Start, ann.Expect<CrossActiveChangeNty>().activeInfos[3].status);
        ann.Send(new EnterCrossServiceReq { id = Arena });
        Assert.Equal(server.Cross.Address.ToString(), ann.Expect<EnterCrossServiceRes>().host);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATeamGoesToTheBattlefieldTogetherOrNotAtAll(bool agrees)
    {
        server.World.Opened -= 8 * 86400;
        bea = WireClient.InGame(server, "bea");
        foreach (var player in server.Players)
        {
            player.Role.Level = 30;
        }
        ann.Send(new OrganizeTeamReq());
        int team = ann.Expect<OrganizeTeamRes>().teamId;
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        bea.Send(new AppointJoinTeamInfoReq { teamId = team });
        bea.Expect<JoinTeamNty>();

        ann.Send(new EnterCrossServiceReq { id = Battlefield });
        Assert.Equal(0, ann.ExpectFrame<EnterCrossServiceRes>().DataSize);
        ann.Expect<TeamStartEnterCrossServiceNty>();
        Assert.Equal(15, bea.Expect<TeamStartEnterCrossServiceNty>().cd);
        bea.Send(new TeamEnterCrossServiceAnswerReq { agree = agrees });
        Assert.Equal(agrees, ann.Expect<TeamEnterCrossServiceReply2AllNty>().agree);
        if (!agrees)
        {
            Assert.DoesNotContain(ann.ReadAll(), static frame => frame.OpCode == TeamConfirmEnterCrossServiceNty.OP);
            return;
        }

        var way = bea.Expect<TeamConfirmEnterCrossServiceNty>();
        Assert.Equal((DungeonType.ENUM.CS_MultiPvp, Battlefield, true), (way.dungeonType, way.id, way.allAgree));
        ann.Send(new EnterCrossServiceReq { id = Battlefield, token = way.token });
        ann.Expect<EnterCrossServiceRes>(Status.SECURITY_ERROR); // it is hers
        bea.Send(new EnterCrossServiceReq { id = Battlefield, token = way.token });
        Assert.NotEmpty(bea.Expect<EnterCrossServiceRes>().host);
    }
}
