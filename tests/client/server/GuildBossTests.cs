using Game;
using Package;
using static Package.MemberTitleType;

namespace Practice.Tests;

/// <summary>A guild calls its boss, and its members wear it down by turns.</summary>
public sealed class GuildBossTests : ServerTest
{
    private const int Mountain = 791001;

    private readonly WireClient ann;
    private readonly WireClient ben;
    private readonly Guild ours;

    public GuildBossTests()
    {
        (ann, ben) = (Come("ann", 20), Come("ben", 20));
        ours = Server.Feature<Guilds>().Found(RoleOf("ann"), "ours", "");
        Server.Feature<Guilds>().Enrol(ours, RoleOf("ben"));
        ours.Fund = 1000;
    }

    private CalledBoss Boss => ours.Own<CalledBoss>();

    [Fact]
    public void OnlyOfficersCallItAndEachCallOfTheWeekCostsMore()
    {
        ben.Send(new CallGuildBossReq { bossId = Mountain });
        ben.ExpectFrame<CallGuildBossRes>(Status.GUILD_POWER_NOT_ENOUGH);
        Refused(Status.GUILD_CLIENT_PARAM_INVALIDITY, 1);
        Call(2, 700);
        Refused(Status.GUILD_BOSS_STILL_LIVE);
        Server.Do(() => Boss.Fall(Server.Time.Second + 60));
        Refused(Status.GUILD_BOSS_CALL_CD);
        Server.Skip(TimeSpan.FromMinutes(2));
        Call(1, 100);
        Server.Do(() => Boss.Fall(0));
        Refused(Status.GUILD_FUND_NOT_ENOUGH);
        ours.Fund = 1000;
        Call(0, 0);
        Server.Do(() => Boss.Fall(0));
        Refused(Status.GUILD_CALL_BOSS_TIME_REACH_MAX);
        Server.Skip(TimeSpan.FromDays(5));
        Assert.Equal(3, Ask(ann).canCallTimes);
    }

    [Fact]
    public void WoundsStayAndWhoComesLaterHasHisWholeTime()
    {
        Call(2, 700);
        Enter(ann);
        Pass(100);
        var fight = Server.Feature<Fights>().Of(Server.Players[0]);
        Wound(fight, "ann", 0.3);
        Enter(ben);
        Assert.Same(fight, Server.Feature<Fights>().Of(Server.Players[1]));
        Assert.Equal((false, Boss.HpLimit * 3 / 10), Pass(25) is [var hers] ? (hers.isEnd, hers.hurtValue) : default);
        Leave(ann);
        Assert.Empty(Pass(80));
        Assert.Equal((false, 0), Pass(25) is [var his] ? (his.isEnd, his.hurtValue) : default);
        Assert.True(fight.IsOver);
        Leave(ben);

        ann.Send(new ChallengeGuildBossReq());
        ann.ExpectFrame<ChallengeGuildBossRes>(Status.GUILD_CHALLENGE_BOSS_CD);
        RoleOf("ann").Purse[Currency.Diamond] = 10;
        ann.Send(new CleanGuildBossCdReq());
        Assert.Equal(1, ann.Expect<CleanGuildBossCdRes>().rmCleanTimes);
        Assert.Equal(0, RoleOf("ann").Has(Currency.Diamond));
        var now = Ask(ann);
        Assert.Equal((0, 2, Boss.HpLimit - (Boss.HpLimit * 3 / 10)), (now.canKillBossCD, now.willChallengeBossTimes, now.bossInfo.bossHp));
        Assert.Equal(RoleOf("ann").Id, Assert.Single(now.hurtInfos, static hurt => hurt.hurtValue > 0).roleId);
        Enter(ann);
        Assert.Equal(now.bossInfo.bossHp, BossIn(Server.Feature<Fights>().Of(Server.Players[0])).Hp);
    }

    /// <summary>She has closed the game at her result, and he fights on.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoseTurnIsOverSignsInToTheTown(bool hasFallen)
    {
        Call(2, 700);
        Enter(ann);
        Pass(100);
        Enter(ben);
        var fight = FightOf("ben");
        if (hasFallen)
        {
            Server.Do(() => fight.Hurt(BossIn(fight), fight.Find(RoleOf("ann").Id), int.MaxValue));
        }
        Assert.Single(Pass(25));
        ann.Leave();
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal((null, false, false), (FightOf("ann"), RoleOf("ann").IsAway, fight.IsOver));
    }

    /// <summary>She still looks at her result.</summary>
    [Fact]
    public void WhoGivesUpAsTheLastOneEndsIt()
    {
        Call(2, 700);
        Enter(ann);
        Pass(100);
        Enter(ben);
        Pass(25);
        Leave(ben);
        Assert.True(FightOf("ann").IsOver);
    }

    [Fact]
    public void ItsFallPaysThoseWhoAreThereAndThoseWhoWereThere()
    {
        Call(2, 700);
        int before = Letters("ann");
        Server.Do(() => Boss.Suffer(RoleOf("ben").Id, Boss.HpLimit / 2));
        var cat = Come("cat", 20);
        Server.Feature<Guilds>().Enrol(ours, RoleOf("cat"));
        Enter(ann);
        Enter(cat);
        Wound(Server.Feature<Fights>().Of(Server.Players[0]), "ann", 1);
        Server.Step(1);
        Assert.Empty(cat.Expect<ChallengeGuildBossNty>().prizeItems); // she has only looked on
        var result = ann.Expect<ChallengeGuildBossNty>();
        Assert.Equal((true, RoleOf("ann").Id), (result.isEnd, result.fatal2BossRoleId));
        Assert.Contains(result.prizeItems, static prize => prize.itemId == 20003);
        Assert.Equal((before + 2, before + 2), (Letters("ann"), Letters("ben"))); // her place and the last blow, his place and his share
        var news = ben.ReadAll().Last(static frame => frame.OpCode == GuildBossRefreshNty.OP);
        Assert.False(((GuildBossRefreshNty)news.Decode(typeof(GuildBossRefreshNty))).guildBossStatus);
        Assert.False(Ask(ben).challenging);
    }

    /// <summary>For who plays alone.</summary>
    [Fact]
    public void PracticePeopleBeatItInTimeAndCallOneWhereTheyLead()
    {
        Server.Do(() =>
        {
            Server.Feature<People>().Wake(12);
            foreach (var person in Server.World.Roles.Where(static role => !role.IsPlayed).ToList())
            {
                Server.Feature<Guilds>().Enrol(ours, person);
            }
        });
        Call(2, 700);
        Server.Skip(TimeSpan.FromHours(3));
        Assert.False(Boss.IsThere);
        Assert.Contains(Boss.LastToHit, Boss.Hurts.Keys);
        Assert.Equal(Boss.HpLimit, Boss.Hurts.Values.Sum());

        ours.Chairman.Title = MTT.Normal;
        ours.Members[^1].Title = MTT.Chairman;
        RoleOf("ann").Level = 30;
        Server.Skip(TimeSpan.FromHours(4.1));
        Assert.Equal((true, 791002), (Boss.IsThere, Boss.Id));
    }

    private int Letters(string account) => RoleOf(account).Own<LetterBox>().Letters.Count;

    private void Call(int left, long fund)
    {
        ann.Send(new CallGuildBossReq { bossId = Mountain });
        Assert.Equal((left, fund), (ann.Expect<CallGuildBossRes>().canCallTimes, ours.Fund));
    }

    private void Refused(int state, int boss = Mountain)
    {
        long fund = ours.Fund;
        ann.Send(new CallGuildBossReq { bossId = boss });
        ann.ExpectFrame<CallGuildBossRes>(state);
        Assert.Equal(fund, ours.Fund);
    }

    private static GuildBossInfoRes Ask(WireClient client)
    {
        client.ReadAll();
        client.Send(new GuildBossInfoReq());
        return client.Expect<GuildBossInfoRes>();
    }

    private void Enter(WireClient client)
    {
        client.Send(new ChallengeGuildBossReq());
        client.Expect<ChallengeGuildBossRes>();
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(2);
    }

    private static void Leave(WireClient client)
    {
        client.Send(new ExitGuildBossBattleReq());
        client.Expect<ExitGuildBossBattleRes>();
    }

    /// <summary>The turns that end within so many seconds.</summary>
    private List<ChallengeGuildBossNty> Pass(int seconds)
    {
        List<Frame> heard = [];
        for (; seconds > 0; seconds -= 5)
        {
            Server.Step(5);
            heard.AddRange([.. ann.ReadAll(), .. ben.ReadAll()]);
        }
        return [.. heard.Where(static frame => frame.OpCode == ChallengeGuildBossNty.OP).Select(static frame => (ChallengeGuildBossNty)frame.Decode(typeof(ChallengeGuildBossNty)))];
    }

    private static Fighter BossIn(Fight fight) => fight.Fighters.Single(static fighter => fighter.Monster?.id == Mountain);

    private void Wound(Fight fight, string account, double share) => Server.Do(() =>
        fight.Hurt(fight.Find(RoleOf(account).Id), BossIn(fight), (long)(Boss.HpLimit * share)));
}
