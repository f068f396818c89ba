using Game;
using Package;
using Rules;

namespace Practice.Tests;

/// <summary>Each gift is had once, over midnight, the month's end and a restart.</summary>
public sealed class GiftTests : IDisposable
{
    private const int Diamonds = 3;

    private readonly string file = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName());
    private PracticeServer server;
    private WireClient client;

    public GiftTests()
    {
        Start(new DateTime(2030, 5, 29, 20, 0, 0, DateTimeKind.Utc));
        server.Do(() => Ann.Role.Created = server.Time.Second);
        client.ReadAll();
    }

    private Player Ann => server.Players[0];

    public void Dispose()
    {
        Stop();
        File.Delete(file);
    }

    [Fact]
    public void WhoWinsAContestOfTheFirstDaysHasOneThingMore()
    {
        const int First = 104, Feather = 20061;
        server.Do(() => Ann.Role.Level = 99);
        var claim = new GetOpenServerActRewardReq { activityType = OpenServerType.acType.Level, targetID = First };
        client.Send(claim);
        client.ExpectFrame<GetOpenServerActRewardRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
        server.Skip(TimeSpan.FromDays(3));
        client.Send(claim);
        Assert.Equal((Feather, 1), client.Expect<GetOpenServerActRewardRes>().rewards.Select(static item => (item.cfgId, item.count)).Last());
    }

    [Fact]
    public void TheSheetOfTheMonthIsSignedDayByDay()
    {
        Sign(0, 0);
        Sign(0, Status.TODAY_IS_SIGN);
        long before = Ann.Role.Has(Currency.Diamond);
        server.Do(() => Ann.Gain(Currency.Diamond, 100));
        Sign(1, 0); // the first missed day costs 10, the second 10 more
        var sheet = Sign(1, 0);
        Assert.Equal((3, 3, 2, true), (sheet.signDays, sheet.repairNum, sheet.repairUsedNum, sheet.isSign));
        long got = SignRules.DaysOf(server.Content, 2030, 5)[1..3].Where(static row => row.itemId == Diamonds).Sum(static row => row.itemNum);
        Assert.Equal(before + 100 - 10 - 20 + got, Ann.Role.Has(Currency.Diamond));

        client.Send(new AcceptMonthTotalReq { id = 1 });
        Assert.Equal([2, 0, 0, 0, 0], client.Expect<MonthTotalChangeNty>().monthTotalInfo.Select(static total => total.flag));
        Assert.NotEmpty(client.Expect<AcceptMonthTotalRes>().items);
        client.Send(new AcceptMonthTotalReq { id = 1 });
        client.Expect<AcceptMonthTotalRes>(Status.GIFT_REAWARD_HAD_GET);

        server.Skip(TimeSpan.FromDays(3));
        sheet = client.Expect<SignChangedNty>().monthSignInfo;
        while (sheet.month == 5)
        {
            sheet = client.Expect<SignChangedNty>().monthSignInfo;
        }
        Assert.Equal((6, 0, 0, false), (sheet.month, sheet.signDays, sheet.repairUsedNum, sheet.isSign));
        client.Send(new AcceptMonthTotalReq { id = 1 });
        client.Expect<AcceptMonthTotalRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
    }

    [Fact]
    public void EachDayOfTheFirstSevenHasAGift()
    {
        for (int day = 1; day <= 7; day++)
        {
            Take(new GetLoginWelfareReq { days = day + 1 }, Status.GIFT_REAWARD_CAN_NOT_GET);
            Take(new GetLoginWelfareReq { days = day }, 0);
            Restart();
            Take(new GetLoginWelfareReq { days = day }, Status.GIFT_REAWARD_HAD_GET);
            server.Skip(TimeSpan.FromDays(1));
        }
        Assert.Contains(Ann.Role.Own<Bag>().Stacks, static stack => stack.Item is >= 47101 and <= 47103);

        void Take(GetLoginWelfareReq ask, int state)
        {
            client.Send(ask);
            client.Expect<GetLoginWelfareRes>(state);
        }
    }

    [Fact]
    public void LevelsBringGiftsAndPayThePlanBack()
    {
        client.Send(new OpenLevelGiftBagReq { bagId = 1 });
        client.Expect<OpenLevelGiftBagRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
        client.Send(new BuyGrowthPlanReq { typeId = OperatingActivityType.GrowthPlan });
        client.Expect<BuyGrowthPlanRes>(Status.NOT_ENOUGH_VIP_LV);
        Reach(16);
        Assert.Equal([1, 4, 5, 6], client.Expect<LevelGiftBagInfoNty>().bags.Select(static bag => bag.bagId));
        client.Send(new OpenLevelGiftBagReq { bagId = 1 });
        client.Expect<OpenLevelGiftBagRes>();
        client.Send(new OpenLevelGiftBagReq { bagId = 1 });
        client.Expect<OpenLevelGiftBagRes>(Status.GIFT_REAWARD_HAD_GET);

        server.Do(() => (Ann.Role.VipLevel, Ann.Role.Purse[Currency.Diamond]) = (1, 300));
        Claim(OperatingActivityType.GrowthPlan, 12, Status.GIFT_REAWARD_CAN_NOT_GET);
        client.Send(new BuyGrowthPlanReq { typeId = OperatingActivityType.GrowthPlan });
        Assert.Equal([12, 15], client.Expect<GrowthPlanListPush>().item.Where(static step => step.canGetFlag).Select(static step => step.roleLv));
        client.Expect<BuyGrowthPlanRes>();
        Claim(OperatingActivityType.GrowthPlan, 12, 0);
        Claim(OperatingActivityType.GrowthPlan, 12, Status.GIFT_REAWARD_HAD_GET);
        Assert.Equal(40, Ann.Role.Has(Currency.Diamond));
    }

    /// <summary>Goals of later days count before, but are paid on their day.</summary>
    [Fact]
    public void GoalsArePaidOnTheirDay()
    {
        const int LevelOfFirstDay = 1;
        const int LevelOfThirdDay = 9;
        Reach(18);
        Claim(OperatingActivityType.SevenDayGoals, LevelOfFirstDay, 0);
        Claim(OperatingActivityType.SevenDayGoals, LevelOfThirdDay, Status.GIFT_REAWARD_CAN_NOT_GET);
        server.Skip(TimeSpan.FromDays(2));
        Claim(OperatingActivityType.SevenDayGoals, LevelOfThirdDay, 0);
        Claim(OperatingActivityType.SevenDayGoals, LevelOfThirdDay, Status.GIFT_REAWARD_HAD_GET);
        client.Send(new GetOpenServerBoxReq());
        client.Expect<GetOpenServerBoxRes>(Status.GIFT_REAWARD_CAN_NOT_GET);
        server.Do(() => Stages.Of(Ann.Role, "seven days").Taken.UnionWith(Enumerable.Range(1, 28)));
        client.Send(new GetOpenServerBoxReq());
        client.Expect<GetOpenServerBoxRes>();
        client.Send(new GetOpenServerBoxReq());
        client.Expect<GetOpenServerBoxRes>(Status.GIFT_REAWARD_HAD_GET);
        server.Skip(TimeSpan.FromDays(8));
        Claim(OperatingActivityType.SevenDayGoals, 5, Status.ACTIVITY_OVER);
    }

    /// <summary>A dot for them would lead nowhere.</summary>
    [Fact]
    public void GoalsThatAreOverCantBeClaimed()
    {
        Reach(18);
        server.Skip(TimeSpan.FromDays(9));
        client.ReadAll();
        server.Skip(TimeSpan.FromDays(1));
        Assert.DoesNotContain(client.Expect<ActivityItemChangeNty>().activitiesInfo, static goal => goal.canGetFlag);
    }

    [Fact]
    public void PacksComeOneAfterTheOtherUntilTheOfferIsOver()
    {
        server.Do(() => Ann.Role.Purse[Currency.Diamond] = 0);
        Reach(12);
        var first = client.Expect<NovicePacksPush>();
        client.Send(new BuyPacksReq { id = first.pack.id });
        client.Expect<BuyPacksRes>(Currency.Diamond.Short());
        server.Do(() => Ann.Role.Purse[Currency.Diamond] = 200);
        client.Send(new BuyPacksReq { id = first.pack.id });
        var second = client.Expect<NovicePacksPush>();
        Assert.Equal(first.pack.items.Select(static item => (item.typeId, item.count)).Order(), client.Expect<BuyPacksRes>().itemsInfo.Select(static item => (item.cfgId, item.count)).Order());
        client.Send(new BuyPacksReq { id = first.pack.id });
        client.Expect<BuyPacksRes>(Status.ACTIVITY_OVER);
        server.Skip(TimeSpan.FromSeconds(second.time));
        client.Expect<ExpireNty>();
        client.Send(new BuyPacksReq { id = second.pack.id });
        client.Expect<BuyPacksRes>(Status.ACTIVITY_OVER);
    }

    [Fact]
    public void CodesWorkOnceAndCantBeGuessed()
    {
        Assert.Equal((0, 2), Try(" yunqi "));
        Assert.Equal((105, 0), Try("YUNQI"));
        for (int i = 0; i < 10; i++)
        {
            Assert.Equal((104, 0), Try($"guess {i}"));
        }
        Assert.Equal((107, 0), Try("DAZUI"));
        server.Skip(TimeSpan.FromDays(1));
        Assert.Equal((0, 2), Try("DAZUI"));

        (int, int) Try(string code)
        {
            client.Send(new GetGiftReq { key = code });
            var answer = client.Expect<GetGiftResultNty>();
            return (answer.code, answer.items.Count);
        }
    }

    private MonthSignInfo Sign(int flag, int state)
    {
        client.Send(new SignReq { signFlag = flag });
        var sheet = state == 0 ? client.Expect<SignChangedNty>().monthSignInfo : null;
        client.Expect<SignRes>(state);
        return sheet;
    }

    private void Claim(int activity, int reward, int state)
    {
        client.Send(new GetActivityItemPrizeReq { typeId = activity, activityItemId = reward });
        client.Expect<GetActivityItemPrizeRes>(state);
    }

    private void Reach(int level) => server.Do(() =>
    {
        Ann.Role.Level = level;
        Ann.Did(DeedKind.LevelReached, amount: level);
    });

    private void Start(DateTime date)
    {
        server = new PracticeServer(new ServerOptions { SteppedFrom = date, WorldFile = file });
        server.Start();
        client = WireClient.InGame(server, "ann");
    }

    private void Stop()
    {
        client.Dispose();
        server.Dispose();
        Complaints.None(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    private void Restart()
    {
        var now = server.Time.Now;
        Stop();
        Start(now);
    }
}
