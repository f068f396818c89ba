using Game;
using Package;
using AS = Package.CrossActiveCenterInfo.ActiveStatus.AS;

namespace Practice.Tests;

/// <summary>A leader, a member, and the shared Server.</summary>
public sealed class CrossActivityTests : ServerTest
{
    private const int Arena = 2;
    private const int Battlefield = 3;

    private readonly WireClient ann;

    public CrossActivityTests()
        : base(hour: 11 + (59 / 60.0))
    {
        ann = Come("ann");
    }

    [Fact]
    public void ItsSeasonOpensOnTheEighthDayAndExchangesTheHours()
    {
        ann.Send(new EnterCrossServiceReq { id = Arena });
        ann.Expect<EnterCrossServiceRes>(Status.AC_NOT_OPEN);
        Server.Skip(TimeSpan.FromDays(7));
        CrossActiveCenterLoginPush season;
        do
        {
            season = ann.Expect<CrossActiveCenterLoginPush>();
        }
        while (!season.isOpen);
        Assert.Equal([1, 2, 3, 4, 5], season.activeInfos.Select(static activity => activity.id));
        ann.ReadAll();

        Server.Skip(TimeSpan.FromMinutes(2));
        Assert.Equal(AS.Start, ann.Expect<CrossActiveChangeNty>().activeInfos[3].status);
        ann.Send(new EnterCrossServiceReq { id = Arena });
        Assert.Equal(Server.Cross.Address.ToString(), ann.Expect<EnterCrossServiceRes>().host);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATeamGoesToTheBattlefieldTogetherOrNotAtAll(bool agrees)
    {
        Server.World.Opened -= 8 * 86400;
        var bea = Come("bea");
        foreach (var player in Server.Players)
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
        Assert.Empty(ann.Expect<EnterCrossServiceRes>().host);
        ann.Expect<TeamStartEnterCrossServiceNty>();
        Assert.Equal(30, bea.Expect<TeamStartEnterCrossServiceNty>().cd);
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
