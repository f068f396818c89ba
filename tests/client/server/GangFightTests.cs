using Game;
using Package;

namespace Practice.Tests;

/// <summary>Two players who meet on the ship.</summary>
public sealed class GangFightTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;
    private readonly WireClient bea;

    public GangFightTests()
    {
        server.Start();
        ann = WireClient.InGame(server, "ann");
        bea = WireClient.InGame(server, "bea");
        foreach (var player in server.Players)
        {
            player.Role.Level = 30;
        }
    }

    public void Dispose()
    {
        ann.Dispose();
        bea.Dispose();
        server.Dispose();
    }

    [Fact]
    public void WhoLeavesHasLost()
    {
        Meet();
        ann.Send(new ExitFromGangFightFieldReq());
        Assert.Equal(Towns.First, ann.Expect<SwitchMapRes>().newMapId);
        Assert.True(ann.Expect<GangFightBattleResult>().forceExist);
        var result = bea.Expect<GangFightBattleResult>();
        Assert.Equal((server.Players[1].Role.Id, 1, 0), (result.winnerId, result.fromCurrCombatWinCount, result.toCurrCombatWinCount));
        Assert.Equal([1, 2, 20002], result.reward.Select(static item => item.cfgId));

        bea.Send(new QueryCombatWinRankingsInfoReq());
        Assert.Equal(("bea", 1), bea.Expect<CombatWinRankingsInfo>().items.Select(static item => (item.name, item.winCount)).Single());
        bea.Send(new QueryFightRecordInfoReq());
        Assert.Equal(("bea", "ann"), bea.Expect<FightRecordList>().records.Select(static fight => (fight.fromName, fight.toName)).Single());
    }

    [Fact]
    public void NobodyHasWonWhenTheTimeIsUpAndBothAreTakenHome()
    {
        Meet();
        server.Step(65);
        Assert.Equal((0L, 0), (ann.Expect<GangFightBattleResult>().winnerId, server.Players[0].Role.Own<GangBook>().Wins));
        Assert.Equal(0, bea.Expect<GangFightBattleResult>().winnerId);
        server.Step(7);
        Assert.Equal(Towns.First, ann.Expect<SwitchMapRes>().newMapId);
        bea.Expect<GangFightExitBattle>();
    }

    [Fact]
    public void ItsHoursEndTheSearch()
    {
        server.Skip(TimeSpan.FromMinutes(718));
        ann.Send(new StartGangFightingReq());
        bea.Send(new StartGangFightingReq());
        bea.Expect<StartGangFightingRes>();
        server.Skip(TimeSpan.FromMinutes(1));
        server.Step(2);
        ann.Expect<GangFightMatchFail>();
        ann.Send(new StartGangFightingReq());
        ann.Expect<StartGangFightingRes>(Status.GANG_FIGHT_NOT_IN_OPEN_TIME);
    }

    private void Meet()
    {
        ann.Send(new StartGangFightingReq());
        bea.Send(new StartGangFightingReq());
        bea.Expect<StartGangFightingRes>();
        server.Step(1.1);
        Assert.Equal("bea", ann.Expect<GangFightMatchRoleSummary>().name);
        Assert.Equal("ann", bea.Expect<GangFightMatchRoleSummary>().name);
        server.Step(4);
        foreach (var client in new[] { ann, bea })
        {
            client.Expect<SwitchMapRes>();
            client.Send(new MapLoadDoneReport());
            client.Expect<BattleLoadInfo>();
        }
        server.Step(4);
    }
}
