using Game;
using GameData;
using Package;

namespace Practice.Tests;

/// <summary>Thousands of draws of each lottery fall as its table says.</summary>
public sealed class LotteryTests : IDisposable
{
    private const int Draws = 1000;

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private PracticeServer server;
    private WireClient ann;

    public LotteryTests()
    {
        Start();
        server.Do(() => (Role.Level, Role.Purse[Currency.Diamond]) = (39, 10_000_000));
    }

    private Role Role => server.Players[0].Role;

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void ARestartForgetsNothing()
    {
        Ask<LuckyDrawRotaryTableRes>(new LuckyDrawRotaryTableReq { Type = 2 });
        Ask<OpenRotaryTableRewardRes>(new OpenRotaryTableRewardReq { idx = 1 });
        server.Do(() => server.Players[0].Give(BigWheelManager.Cost));
        int won = Ask<BigWheelLuckDrawRes>(new BigWheelLuckDrawReq()).id;
        Ask<DrawRes>(new DrawReq { drawId = LuckDrawManager.DRAW_ID_TIMEONE });
        Ask<DrawActTemplateRewardRes>(new DrawActTemplateRewardReq { activity_id = "login0" });
        Stop();
        Start();

        Assert.Equal((10, 10), (Role.Own<WheelDay>().Turns, Role.Own<WheelDay>().Luck));
        ann.Send(new OpenRotaryTableRewardReq { idx = 1 });
        ann.ExpectFrame<OpenRotaryTableRewardRes>(Status.NOT_ENOUGH_COUNT);
        Assert.Equal(won, Assert.Single(Ask<BigWheelInfoRes>(new BigWheelInfoReq()).items, static prize => prize.hasGet).id);
        Assert.NotEmpty(Role.Own<DrawBook>().FreeAt);
        ann.Send(new DrawActTemplateRewardReq { activity_id = "login0" });
        ann.ExpectFrame<DrawActTemplateRewardRes>(Status.GIFT_REAWARD_HAD_GET);
    }

    [Fact]
    public void BoxesThatWereEarnedAndLeftClosedComeByLetterOnTheNextDay()
    {
        Ask<LuckyDrawRotaryTableRes>(new LuckyDrawRotaryTableReq { Type = 2 });
        Ask<LuckyDrawRotaryTableRes>(new LuckyDrawRotaryTableReq { Type = 2 });
        Ask<OpenRotaryTableRewardRes>(new OpenRotaryTableRewardReq { idx = 1 });
        server.Skip(TimeSpan.FromDays(1));
        server.Skip(TimeSpan.FromDays(1));

        var letter = Assert.Single(Role.Own<LetterBox>().Letters, static letter => letter.Title == "转盘边落下的宝箱");
        Assert.Equal([new Enclosure(20004, 3)], letter.Things);
    }

    /// <summary>The hundredth turn without luck brings the rarest prize.</summary>
    [Fact]
    public void LuckyWheel()
    {
        var slots = server.Content.All<ChouJiangDaoJu>().ToList();
        double all = slots.Sum(static slot => slot.probability);
        int rarest = slots.MinBy(static slot => slot.probability)!.seat;
        Compare(
            slots.ToDictionary(static slot => slot.seat, slot => (slot.probability / all * 0.99) + (slot.seat == rarest ? 0.01 : 0)),
            Draw(Draws, () =>
            {
                Role.Own<WheelDay>().Turns = 0;
                return Ask<LuckyDrawRotaryTableRes>(new LuckyDrawRotaryTableReq { Type = 2 }).rewards;
            }));
    }

    [Fact]
    public void BigWheel()
    {
        server.Do(() => server.Players[0].Give(BigWheelManager.Cost, Draws));
        Compare(
            Enumerable.Range(1, 8).ToDictionary(static prize => prize, static prize => (prize == 8 ? 3 : 20) / 143d),
            Draw(Draws, () =>
            {
                Role.Own<BigWheelDay>().Won.Clear();
                return [Ask<BigWheelLuckDrawRes>(new BigWheelLuckDrawReq()).id];
            }));
    }

    [Theory]
    [InlineData(6, 4921)]
    [InlineData(104, 4922)]
    public void LuckDraw(int draw, int group)
    {
        var things = server.Content.All<Zu>().Where(thing => thing.groupId == group).ToList();
        double all = things.Sum(static thing => thing.weigh);
        Compare(
            things.ToDictionary(static thing => thing.itemId, thing => thing.weigh / all),
            Draw(Draws, () => Ask<DrawRes>(new DrawReq { drawId = draw }).awardInfos.Select(static award => award.itemId)));
    }

    /// <summary>It gives what it shows, to the last coin.</summary>
    [Fact]
    public void Machine()
    {
        server.Skip(TimeSpan.FromDays(3));
        server.Do(() => server.Players[0].Give(39006, 1000));
        long left = Ask<OpenDrawMachineRes>(new OpenDrawMachineReq()).cfgInfo.remainCount;
        while (left > 0)
        {
            long gold = server.Things.Count(Role, 2);
            var drawn = Ask<DrawMachineRes>(new DrawMachineReq());
            long got = drawn.itemInfo[0].count;
            Assert.InRange(got, Math.Min(left, 100), 999);
            Assert.Equal((left - got, gold + got), (drawn.remainCount, server.Things.Count(Role, 2)));
            left = drawn.remainCount;
        }
        ann.Send(new DrawMachineReq());
        ann.ExpectFrame<DrawMachineRes>(Status.NOT_ENOUGH_COUNT);
    }

    private static ILookup<int, int> Draw(int times, Func<IEnumerable<int>> draw) =>
        Enumerable.Range(0, times).SelectMany(_ => draw()).ToLookup(static prize => prize);

    /// <summary>Within five times what chance does.</summary>
    private static void Compare(Dictionary<int, double> odds, ILookup<int, int> drawn)
    {
        int all = drawn.Sum(static prize => prize.Count());
        Assert.Empty(drawn.Select(static prize => prize.Key).Except(odds.Keys));
        Assert.All(odds, prize => Assert.InRange(Math.Abs(drawn[prize.Key].Count() - (all * prize.Value)), 0, 5 * Math.Sqrt(all * prize.Value)));
    }

    private void Start()
    {
        var saturday = new DateTime(2030, 5, 25, 12, 0, 0, DateTimeKind.Utc); // with a fair
        server = new PracticeServer(new ServerOptions { SteppedFrom = saturday, WorldFile = Path.Combine(folder, "world.json") });
        server.Start();
        server.Step();
        ann = WireClient.InGame(server, "ann");
    }

    private void Stop()
    {
        ann.Dispose();
        server.Dispose();
        Complaints.None(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    private T Ask<T>(object request)
    {
        ann.Send(request);
        return ann.Expect<T>();
    }
}
