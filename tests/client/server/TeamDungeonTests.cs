using Game;
using GameData;
using Package;
using AS = Package.ActiveCenterInfo.ActiveStatus.AS;

namespace Practice.Tests;

public sealed class TeamDungeonTests : ServerTest
{
    private const int Activity = 10002;

    private readonly WireClient client;

    public TeamDungeonTests()
        : base(people: 5)
    {
        Server.Content.Fill(new HuoDongZhongXin { activityid = Activity, minLv = 1, num = 2, date = { 3 }, starttime = { "10:00", "20:00" }, endtime = { "13:00", "21:00" } });
        client = Come("ann");
    }

    private Player Ann => Server.Players[0];

    private Fight Fight => Server.Feature<Fights>().Of(Ann);

    [Fact]
    public void WhoWaitsAloneGoesWithPracticePeopleAndIsPaid()
    {
        Enter();
        Assert.Equal(3, Fight.Fighters.Count(fighter => fighter.Role != null));
        Server.Do(() => Fight.End(true));
        var result = client.Expect<PveBattleResultNty>();
        Assert.Equal(Ann.Role.Id, result.result.winnerId);
        Assert.NotEmpty(result.normalPrize);
        Leave();

        Enter();
        Server.Do(() => Fight.End(false));
        Assert.Equal(0, client.Expect<PveBattleResultNty>().result.winnerId);
        Leave();
        client.Send(new DarkTrainQuickEnterReq());
        client.Expect<DarkTrainQuickEnterRes>(Status.TEAM_STATE_ERROR);
        client.ReadAll();
        Server.Skip(TimeSpan.FromHours(12));
        Assert.Equal(2, client.Expect<PveTodayChallengeCountNty>().count);
    }

    /// <summary>By two fifths for each of the practice people.</summary>
    [Fact]
    public void MonstersOutlastSeveralAsTheyDoOne()
    {
        var alone = Rules.MonsterGrowth.Of(Server.Content, Server.Content.Row<Monster>(31001u), 10)[GameData.AttrType.HpLmt];
        Enter();
        Assert.Equal(alone * 1.8, Fight.Summon(31001, 10, Fight.MonsterCamp, (0, 0)).HpLimit, 1.0);
    }

    [Fact]
    public void PracticePeopleAreAsStrongAsTheirLevelAsks()
    {
        Server.Do(() => Server.World.Roles.ForEach(static role => role.Level = 30));
        Enter();
        var mate = Fight.Fighters.First(static fighter => fighter.Role is { IsPlayed: false });
        Assert.True(mate.HpLimit > Server.Growth.Of(mate.Role)[GameData.AttrType.HpLmt] * 1.1);
    }

    [Fact]
    public void WhoGivesUpHasTakenPart()
    {
        int parts = 0;
        Server.Answers.Did += (_, deed) => parts += deed.Kind == DeedKind.SystemUsed && deed.Id == SystemID.MultiInstance ? 1 : 0;
        Enter();
        Leave();
        Assert.Equal(1, parts);
    }

    [Fact]
    public void WhoHasWaitedEnoughStaysInTown()
    {
        client.Send(new DarkTrainQuickEnterReq());
        client.Expect<DarkTrainQuickEnterRes>();
        client.Send(new DarkTrainCancelMatchReq());
        client.Expect<DarkTrainCancelMatchRes>();
        Server.Step(10);
        Assert.Null(Fight);
    }

    [Fact]
    public void WhoHasGoneElsewhereMeanwhileStaysThere()
    {
        client.Send(new DarkTrainQuickEnterReq());
        client.Expect<DarkTrainQuickEnterRes>();
        Fight other = null;
        Server.Do(() => other = Server.Feature<Fights>().Begin(new FightPlan(11701) { Ended = static (_, _) => { } }, [Ann]));
        Server.Step(5);
        Assert.Same(other, Fight);
    }

    /// <summary>The link breaks in the middle of a fight.</summary>
    [Fact]
    public void WhoComesBackIsInTheSameFight()
    {
        Enter();
        var fight = Fight;
        client.Dispose();
        using var back = new WireClient(Server, Server.Data);
        back.Send(new RoleReconnectReq { roleId = Ann.Role.Id, token = client.ReconnectToken(Ann.Role.Id) });
        back.Expect<RoleReconnectRes>();
        back.Expect<BattleReconnCacheEndNty>();
        Assert.Same(fight, Fight);
        Server.Do(() => fight.End(true));
        back.Expect<PveBattleResultNty>();
    }

    /// <summary>Only the calendar goes on, as after a sleep of the machine.</summary>
    [Fact]
    public void AFightTellsItsTimeAgainWhenTheClocksAreSet()
    {
        Enter();
        Server.Step(20);
        client.ReadAll();
        Server.Skip(TimeSpan.FromMinutes(30));
        Assert.InRange(client.Expect<BattleTimeInfoNty>().timeInfo.battleEndTick - Server.Time.Second, 395, 410); // of 420
    }

    [Fact]
    public void WhoPaysTwiceToGetUpPaysOnce()
    {
        var price = Server.Content.Row<FuBenJiChuPeiZhi>(10301).reviveExpend[1];
        Enter();
        Ann.Role.Purse[Currency.Diamond] = 50;
        var ann = Fight.Find(Ann.Role.Id);
        Server.Do(() => ann.Attributes[GameData.AttrType.Hp] = 0);
        client.Send(new BattleReliveReq());
        client.Send(new BattleReliveReq());
        client.Expect<BattleReliveRes>();
        client.Expect<BattleReliveRes>(Status.ILLEGAL_ACTION);
        Assert.Equal((ann.HpLimit, 50 - price), (ann.Hp, Ann.Role.Has(Currency.Diamond)));
    }

    [Fact]
    public void PlayersHearWhenItOpensAndCloses()
    {
        Assert.True(Server.Feature<Calendar>().IsOpen(Activity));
        Assert.Equal((AS.Wait, 2), Skip(1.5));
        Assert.Equal((AS.Start, 2), Skip(7));
        Assert.Equal((AS.Close, 2), Skip(1));
        Assert.Equal((AS.NotOpen, 2), Skip(3.5));
    }

    private (AS, int) Skip(double hours)
    {
        Server.Skip(TimeSpan.FromHours(hours));
        var info = client.Expect<ActiveChangeNty>().activeInfos.Single();
        return (info.status, info.remainTimes);
    }

    private void Enter()
    {
        client.Send(new DarkTrainQuickEnterReq());
        client.Expect<DarkTrainQuickEnterRes>();
        Server.Step(5);
        client.Expect<PveEnterBattleNty>();
        client.Expect<SwitchMapRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
    }

    private void Leave()
    {
        client.Send(new PveExitBattleReq());
        client.Expect<PveExitBattleRes>();
        client.Expect<SwitchMapRes>();
    }
}
