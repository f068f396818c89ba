using Game;
using Package;
using static Package.MemberTitleType;

namespace Practice.Tests;

/// <summary>A guild calls its boss, and its members wear it down by turns.</summary>
public sealed class GuildBossTests : IDisposable
{
    private const int Mountain = 791001;

    private readonly PracticeServer server = new(new ServerOptions
    {
        SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), // a Wednesday
        QuietAtMost = TimeSpan.FromDays(1),
    });
    private readonly WireClient ann;
    private readonly WireClient ben;
    private readonly Guild ours;

    public GuildBossTests()
    {
        server.Start();
        (ann, ben) = (WireClient.InGame(server, "ann"), WireClient.InGame(server, "ben"));
        server.Players.ToList().ForEach(static player => player.Role.Level = 20);
        ours = server.Feature<Guilds>().Found(RoleOf("ann"), "ours", "");
        server.Feature<Guilds>().Enrol(ours, RoleOf("ben"));
        ours.Fund = 1000;
    }

    private CalledBoss Boss => ours.Own<CalledBoss>();

    public void Dispose()
    {
        ann.Dispose();
        ben.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    [Fact]
    public void OnlyOfficersCallItAndEachCallOfTheWeekCostsMore()
    {
        ben.Send(new CallGuildBossReq { bossId = Mountain });
        ben.ExpectFrame<CallGuildBossRes>(Status.GUILD_POWER_NOT_ENOUGH);
        Refused(Status.GUILD_CLIENT_PARAM_INVALIDITY, 1);
        Call(2, 700);
        Refused(Status.GUILD_BOSS_STILL_LIVE);
        server.Do(() => Boss.Fall(server.Time.Second + 60));
        Refused(Status.GUILD_BOSS_CALL_CD);
        server.Skip(TimeSpan.FromMinutes(2));
        Call(1, 100);
        server.Do(() => Boss.Fall(0));
        Refused(Status.GUILD_FUND_NOT_ENOUGH);
        ours.Fund = 1000;
        Call(0, 0);
        server.Do(() => Boss.Fall(0));
        Refused(Status.GUILD_CALL_BOSS_TIME_REACH_MAX);
        server.Skip(TimeSpan.FromDays(5));
        Assert.Equal(3, Ask(ann).canCallTimes);
    }

    [Fact]
    public void WoundsStayAndWhoComesLaterHasHisWholeTime()
    {
        Call(2, 700);
        Enter(ann);
        Pass(100);
        var fight = server.Feature<Fights>().Of(server.Players[0]);
        Wound(fight, "ann", 0.3);
        Enter(ben);
        Assert.Same(fight, server.Feature<Fights>().Of(server.Players[1]));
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
        Assert.Equal(now.bossInfo.bossHp, BossIn(server.Feature<Fights>().Of(server.Players[0])).Hp);
    }

    [Fact]
    public void ItsFallPaysThoseWhoAreThereAndThoseWhoWereThere()
    {
        Call(2, 700);
        int before = Letters("ann");
        server.Do(() => Boss.Suffer(RoleOf("ben").Id, Boss.HpLimit / 2));
        Enter(ann);
        server.Step(3);
        Wound(server.Feature<Fights>().Of(server.Players[0]), "ann", 1);
        server.Step(1);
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
        server.Do(() =>
        {
            server.Feature<People>().Wake(12);
            foreach (var person in server.World.Roles.Where(static role => !role.IsPlayed).ToList())
            {
                server.Feature<Guilds>().Enrol(ours, person);
            }
        });
        Call(2, 700);
        server.Skip(TimeSpan.FromHours(3));
        Assert.False(Boss.IsThere);
        Assert.Contains(Boss.LastToHit, Boss.Hurts.Keys);
        Assert.Equal(Boss.HpLimit, Boss.Hurts.Values.Sum());

        ours.Chairman.Title = MTT.Normal;
        ours.Members[^1].Title = MTT.Chairman;
        server.World.Find(ours.Chairman.Role).Level = 30;
        server.Skip(TimeSpan.FromHours(4.1));
        Assert.Equal((true, 791002), (Boss.IsThere, Boss.Id));
    }

    private int Letters(string account) => RoleOf(account).Own<LetterBox>().Letters.Count;

    private Role RoleOf(string account) => server.World.Roles.Find(role => role.Account == account);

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
        server.Step(2);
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
            server.Step(5);
            heard.AddRange([.. ann.ReadAll(), .. ben.ReadAll()]);
        }
        return [.. heard.Where(static frame => frame.OpCode == ChallengeGuildBossNty.OP).Select(static frame => (ChallengeGuildBossNty)frame.Decode(typeof(ChallengeGuildBossNty)))];
    }

    private static Fighter BossIn(Fight fight) => fight.Fighters.Single(static fighter => fighter.Monster?.id == Mountain);

    private void Wound(Fight fight, string account, double share) => server.Do(() =>
        fight.Hurt(fight.Find(RoleOf(account).Id), BossIn(fight), (long)(Boss.HpLimit * share)));
}
