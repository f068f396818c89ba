using Game;
using Package;

namespace Practice.Tests;

/// <summary>Two players who meet on the ship.</summary>
public sealed class GangFightTests : ServerTest
{
    private readonly WireClient ann;
    private readonly WireClient bea;

    public GangFightTests() => (ann, bea) = (Come("ann", 30), Come("bea", 30));

    [Fact]
    public void WhoLeavesHasLost()
    {
        Meet();
        ann.Send(new ExitFromGangFightFieldReq());
        Assert.Equal(Towns.First, ann.Expect<SwitchMapRes>().newMapId);
        Assert.True(ann.Expect<GangFightBattleResult>().forceExist);
        var result = bea.Expect<GangFightBattleResult>();
        Assert.Equal((Server.Players[1].Role.Id, 1, 0), (result.winnerId, result.fromCurrCombatWinCount, result.toCurrCombatWinCount));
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
        Server.Step(65);
        Assert.Equal((0L, 0), (ann.Expect<GangFightBattleResult>().winnerId, Server.Players[0].Role.Own<GangBook>().Wins));
        Assert.Equal(0, bea.Expect<GangFightBattleResult>().winnerId);
        Server.Step(7);
        Assert.Equal(Towns.First, ann.Expect<SwitchMapRes>().newMapId);
        bea.Expect<GangFightExitBattle>();
    }

    [Fact]
    public void ItsHoursEndTheSearch()
    {
        Server.Skip(TimeSpan.FromMinutes(718));
        ann.Send(new StartGangFightingReq());
        bea.Send(new StartGangFightingReq());
        bea.Expect<StartGangFightingRes>();
        Server.Skip(TimeSpan.FromMinutes(1));
        Server.Step(2);
        ann.Expect<GangFightMatchFail>();
        ann.Send(new StartGangFightingReq());
        ann.Expect<StartGangFightingRes>(Status.GANG_FIGHT_NOT_IN_OPEN_TIME);
    }

    /// <summary>The other one has his fight all the same: without it his client would wait for good.</summary>
    [Fact]
    public void WhoGoesBeforeItBeginsIsFoughtAsOneOfThePracticePeople()
    {
        Introduce();
        var gone = RoleOf("ann");
        gone.Own<GangBook>().Win(0.5);
        Server.Do(() => Server.Dismiss(Find("ann"), AbnormalDisconnectNty.AbnormalType.BackendMaintain));
        Server.Step(4);
        bea.Expect<SwitchMapRes>();
        bea.Send(new MapLoadDoneReport());
        bea.Expect<BattleTimeInfoNty>();
        Server.Step(4);
        Slay(bea, "bea", FightOf("bea").Find(gone.Id));
        Assert.Equal(RoleOf("bea").Id, bea.Expect<GangFightBattleResult>().winnerId);
        Assert.Equal((0, 1), (gone.Own<GangBook>().Streak, RoleOf("bea").Own<GangBook>().Streak));
    }

    private void Meet()
    {
        Introduce();
        Server.Step(4);
        foreach (var client in new[] { ann, bea })
        {
            client.Expect<SwitchMapRes>();
            client.Send(new MapLoadDoneReport());
            client.Expect<BattleLoadInfo>();
        }
        Server.Step(4);
    }

    private void Introduce()
    {
        ann.Send(new StartGangFightingReq());
        bea.Send(new StartGangFightingReq());
        bea.Expect<StartGangFightingRes>();
        Server.Step(1.1);
        Assert.Equal("bea", ann.Expect<GangFightMatchRoleSummary>().name);
        Assert.Equal("ann", bea.Expect<GangFightMatchRoleSummary>().name);
    }
}
