using Game;
using GameData;
using Package;
using Rules;

namespace Practice.Tests;

public sealed class DungeonTests : ServerTest
{
    private const int Stage = 10101;
    private const int Next = 10102;
    private const int Won = 1;
    private const int Healthy = 2;
    private const int Fast = 3;

    private readonly WireClient client;

    public DungeonTests()
    {
        Server.Content.Fill(
            new FuBenJiChuPeiZhi { id = Stage, type = 101, scene = 5 }, new FuBenJiChuPeiZhi { id = Next, type = 101, scene = 5 });
        Server.Content.Fill(
            new ZhuXianPeiZhi { id = Stage, chapterId = 1, instance = 1, num = 2, minLv = 1, expendVit = 10, ruleId = 70, star = { Won, Healthy, Fast } },
            new ZhuXianPeiZhi { id = Next, chapterId = 1, instance = 2, num = 2, minLv = 1, frontInstance = { Stage } });
        var chapter = new ZhuXianZhangJiePeiZhi { id = 1, chapterType = 101, chapterOrder = 1, needStar = { 2, 3 } };
        chapter.rewardItem.AddRange([new() { key = 1, value = "2" }, new() { key = 2, value = "2,3" }]);
        chapter.rewardNum.AddRange([new() { key = 1, value = "30" }, new() { key = 2, value = "40,5" }]);
        Server.Content.Fill(chapter);
        Server.Content.Fill(new DungeonStarLv { id = Won }, new DungeonStarLv { id = Healthy, hp2 = 50 }, new DungeonStarLv { id = Fast, time = 60 });
        Server.Content.Fill(new DiaoLuo { id = 1, ruleId = 70, dropType = 1, goodsId = 2, minNum = 100, maxNum = 100, weigh = 1000 });
        Server.Content.Fill(new LeiXingXiaoHaoBiao { ID = 1, resetTime = 1, needGoodtype = 3, needGoodNum = 20 });
        Server.Content.Fill(new VipDengJi { level = 1, effect = { 5 } });
        Server.Content.Fill(new VipXiaoGuo { effect = 5, type = Vip.Resets, value1 = 1 });
        Server.Content.Fill(new Achievement { id = 1, isFrist = 1, linkSystem = 17, size = { Stage }, schedule = 1 });
        client = Come("ann");
    }

    private Role Ann => Server.Players[0].Role;

    [Fact]
    public void PaysAWinOnceAndBringsTheRoleHome()
    {
        var (energy, gold) = (Ann.Has(Currency.Energy), Ann.Has(Currency.Gold));
        Challenge(Next, Status.PRE_DUNGEON_NOT_CLEARANCE);
        Challenge(Stage);
        client.Send(new GetDungeonDataReq { chaterInfo = new ChapterResume { chapterId = 1, dungeonType = DungeonType.ENUM.Normal } });
        Assert.Equal([1, 2], client.Expect<GetDungeonDataRes>().chapterInfo.chapters[0].dungeons.Select(dungeon => dungeon.remainingChallengeTimes));
        Challenge(Stage, Status.RE_CHALLENGE_DUNGEON);
        Assert.Equal((energy - 10, true), (Ann.Has(Currency.Energy), Ann.IsAway));

        var facts = new SettleDungeonReq { isWin = true, remainingHpPcnt = 40, elapseSec = 50 };
        client.Send(facts);
        Assert.Equal(Stages.Reached, client.Expect<AchievementItemChangedNty>().achievementItemInfos.Single().isAccept);
        var first = client.Expect<SettleDungeonRes>().result;
        Assert.Equal((Ann.Id, 2u, 100L), (first.winnerId, first.star, first.items.Single().count));
        Assert.Equal([Won, Fast], first.condIdsPassed.Select(id => (int)id));
        Assert.Equal(2u, Settle(facts).star);
        Assert.Equal(gold + 100, Ann.Has(Currency.Gold));

        client.Send(new ExitChallengeReq());
        var road = client.ReadAll().Select(frame => frame.OpCode).ToList();
        Assert.Equal([RoleWillLeaveFieldNty.OP, ExitChallengeRes.OP, SwitchMapRes.OP], road.Take(3));
        Challenge(Next);
    }

    [Fact]
    public void BelievesNoMoreDeadThanTheStageHolds()
    {
        const int Wolf = 31001, Stranger = 33001;
        Server.Content.Fill(new FuBenJiChuPeiZhi { id = Stage, type = 101, scene = 5, refreshId = { 1, 1 } });
        Server.Content.Fill(new BoCiBiao { refreshId = 1, monsterRefreshId = { 2 } });
        Server.Content.Fill(new MonsterRefresh { monsterRefreshId = 2, refreshType = 1, monster = Wolf, num = 4 });
        var slain = new List<Deed>();
        Server.Answers.Did += (_, deed) => slain.AddRange(deed.Kind == DeedKind.MonsterKilled ? [deed] : []);
        Challenge(Stage);
        var facts = new SettleDungeonReq { isWin = true };
        facts.deadMonster.AddRange(new[] { (Wolf, 5), (Stranger, 5), (Wolf, int.MaxValue) }.Select(static dead => new SettleDungeonReq.DeadMonster { monsterId = dead.Item1, monsterCount = dead.Item2 }));
        Settle(facts);
        Assert.Equal([new Deed(DeedKind.MonsterKilled, Wolf, 8)], slain);
    }

    [Fact]
    public void SellsFurtherTriesToWhoMayHaveThem()
    {
        Run(Stage);
        Reset(Status.DUNGEON_REMAINING_CHALLENGE_TIMES_NON_ZERO);
        Run(Stage);
        Challenge(Stage, Status.DAILY_CHALLENGE_TIMES_LIMIT);
        Reset(Status.DUNGEON_RESET_TIMES_LIMIT);

        Ann.VipLevel = 1;
        Ann.Own<VipState>().CardUntil = Server.Time.Second + 60;
        long diamonds = Ann.Has(Currency.Diamond);
        Reset();
        Assert.Equal(diamonds - 20, Ann.Has(Currency.Diamond));
        Run(Stage);
        Run(Stage);
        Reset(Status.DUNGEON_RESET_TIMES_LIMIT);

        Server.Skip(TimeSpan.FromDays(1));
        Run(Stage);
    }

    [Fact]
    public void SweepsWhatWasWonWithAllStarsAsOftenAsThePlayerMay()
    {
        Sweep(1, Status.MOP_UP_STAR_NOT_ENOUGH);
        Ann.Own<DungeonProgress>().Stars[Stage] = 3;
        Daily.Of(Server.Players[0], "sweep").Used = 30; // free ones, of a card that is over
        Sweep(1, Status.MOP_UP_TIME_NOT_ENOUGH);
        long diamonds = Ann.Has(Currency.Diamond);
        foreach (var (times, state) in new[] { (0, Status.NOT_ALLOW_MOP_UP), (-4, Status.NOT_ALLOW_MOP_UP), (2, 0) })
        {
            client.Send(new BuyMopUpTimesReq { dungeonId = Stage, times = times });
            client.Expect<BuyMopUpTimesRes>(state);
        }
        Assert.Equal(diamonds - 10, Ann.Has(Currency.Diamond));

        Sweep(2, Status.VIP_EFFECT_NOT_OPEN);
        var (energy, gold) = (Ann.Has(Currency.Energy), Ann.Has(Currency.Gold));
        Sweep(1);
        Assert.Equal((energy - 10, gold + 100), (Ann.Has(Currency.Energy), Ann.Has(Currency.Gold)));
        Sweep(1);
        Sweep(1, Status.DAILY_CHALLENGE_TIMES_LIMIT);
    }

    [Fact]
    public void OpensTheBoxesOfAChapterOnce()
    {
        Ann.Own<DungeonProgress>().Stars[Stage] = 2;
        client.Send(new GetChapterAwardDataReq { canReadChapterAwardId = 1 });
        Assert.Equal([true, false], client.Expect<GetChapterAwardDataRes>().chapterAwards.Select(box => box.canReceive));
        long gold = Ann.Has(Currency.Gold);
        foreach (var (stars, state) in new[] { (2, 0), (2, Status.AWARD_IS_RECEIVED), (3, Status.NOT_EXIST_AWARD), (4, Status.NOT_EXIST_AWARD) })
        {
            client.Send(new ReceiveAwardReq { chapterAwardId = ChapterBoxIds.Of(1, 101, stars) });
            client.Expect<ReceiveAwardRes>(state);
        }
        Assert.Equal(gold + 30, Ann.Has(Currency.Gold));
    }

    private void Challenge(int stage, int state = 0)
    {
        client.Send(new ChallengeDungeonReq { dungeonId = stage });
        client.Expect<ChallengeDungeonRes>(state);
    }

    private void Run(int stage)
    {
        Challenge(stage);
        client.Send(new ExitChallengeReq());
        client.Expect<ExitChallengeRes>();
    }

    private ChallengeResult Settle(SettleDungeonReq facts)
    {
        client.Send(facts);
        return client.Expect<SettleDungeonRes>().result;
    }

    private void Sweep(int times, int state = 0)
    {
        client.Send(new MopUpDungeonReq { dungeonId = Stage, times = times });
        Assert.Equal(state == 0 ? times : 0, client.Expect<MopUpDungeonRes>(state)?.results.Count ?? 0);
    }

    private void Reset(int state = 0)
    {
        client.Send(new ResetChallengeTimesReq { dungeonId = Stage });
        client.Expect<ResetChallengeTimesRes>(state);
    }
}
