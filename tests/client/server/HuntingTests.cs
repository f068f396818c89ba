using Game;
using Package;
using RS = Package.SettleHookNty.Reason.RS;

namespace Practice.Tests;

public sealed class HuntingTests : ServerTest
{
    private const int Map = 10;
    private const int Peaceful = 101;
    private const int Open = 102;
    private const int ForPatrons = 103;
    private const int TaskOfTheDay = 10740;

    private readonly WireClient ann;

    public HuntingTests() => ann = Come("ann", 20);

    private Role Ann => Find("ann").Role;

    private Fight Fight => FightOf("ann");

    /// <summary>The fourth wave is the first one again. The bag is emptied at the end.</summary>
    [Fact]
    public void TheWavesGoOnUntilTheTimeIsOver()
    {
        Enter(ann, Peaceful);
        BeatTo(5);
        Assert.True(ann.Expect<BattleDropItemInfoNty>().dropItemInfo.Count > 0);
        Assert.Equal(0, Ann.Exp);
        long found = Ann.Own<HuntBook>().Bag[1];
        Assert.Equal(4 * 12, found);

        Server.Step(1800);
        Assert.Equal(RS.TimeOut, ann.Expect<SettleHookNty>().settleReason);
        Assert.Equal(0, ann.Expect<HookMiscPush>().remainTimeSec);
        Assert.Equal((found, 0), (Ann.Exp, Ann.Own<HuntBook>().Bag.Count));
        Leave(ann);
        Ask(ann, Peaceful);
        ann.Expect<EnterRoomRes>(Status.REMAIN_HOOK_TIME_NOT_ENOUGH);

        Ann.Purse[Currency.Diamond] = 100;
        for (int i = 0; i < 3; i++)
        {
            ann.Send(new BuyHookTimeReq());
            ann.Expect<BuyHookTimeRes>();
        }
        ann.Send(new BuyHookTimeReq());
        ann.Expect<BuyHookTimeRes>(Status.BUY_TIMES_OVER);
        Assert.Equal((5400, 40), (Ann.Own<HuntBook>().Left, Ann.Has(Currency.Diamond)));

        Server.Skip(TimeSpan.FromDays(1));
        Assert.Equal(1800 + 5400, Ann.Own<HuntBook>().Left);
    }

    [Fact]
    public void TimeThatWasBoughtInAnOlderWorldOutlastsEachDay()
    {
        var book = new HuntBook { Left = 1800 + 600 };
        book.BeginDay(1800);
        book.Left -= 1000;
        book.BeginDay(1800);
        Assert.Equal(1800 + 600, book.Left);
    }

    /// <summary>Only the boss that comes by chance leaves experience.</summary>
    [Fact]
    public void TheStrongOnesOfAWaveArentItsBoss()
    {
        Enter(ann, Open);
        BeatTo(4);
        Fighter FindStrong() => Fight.Fighters.FirstOrDefault(static fighter => fighter.Monster?.monstertype == 2);
        long Experience() => Ann.Own<HuntBook>().Bag[1];
        long before = Experience();
        var strong = FindStrong();
        for (int moments = 0; strong == null && moments < 20; moments++)
        {
            Server.Step(0.5);
            strong = FindStrong();
        }
        Server.Do(() => Fight.Slay(strong));
        Assert.Equal(before, Experience());
    }

    /// <summary>Ten minutes before midnight and 25 after it, when yesterday's time is long over.</summary>
    [Fact]
    public void WhoHuntsThroughTheNightPaysFromBothDays()
    {
        Server.Skip(Server.Time.Now.Date.AddDays(1).AddMinutes(-10) - Server.Time.Now);
        ann.ReadAll();
        Enter(ann, Peaceful);
        for (int minute = 0; minute < 35; minute++)
        {
            Server.Step(60);
        }
        Leave(ann);
        Assert.InRange(Ann.Own<HuntBook>().Left, 290, 300);
    }

    /// <summary>Only the calendar goes on, as after a sleep of the machine.</summary>
    [Fact]
    public void WhoseMachineSleepsHuntsOnAfterwards()
    {
        Enter(ann, Peaceful);
        ann.ReadAll();
        Server.Skip(TimeSpan.FromHours(2));
        var time = ann.Expect<BattleTimeInfoNty>().timeInfo;
        Assert.InRange(time.battleEndTick - Server.Time.Second, 1790, 1800);
        Leave(ann);
        Assert.Equal(time.battleEndTick - Server.Time.Second, Ann.Own<HuntBook>().Left);
    }

    [Theory]
    [InlineData(Peaceful, 6, Status.HOOK_ROOM_NOT_EXIST)]
    [InlineData(Peaceful, 1001, Status.HOOK_ROOM_NOT_EXIST)]
    [InlineData(ForPatrons, 1, Status.VIP_EFFECT_NOT_OPEN)]
    [InlineData(201, 1, Status.ROLE_LEVEL_LIMIT)]
    public void NotEverybodyGetsIntoEachRoom(int area, int place, int state)
    {
        Ask(ann, area, place);
        ann.Expect<EnterRoomRes>(state);
        Assert.Null(Fight);
    }

    /// <summary>Both have to want it.</summary>
    [Fact]
    public void HuntersStrikeOnlyThoseWhoStrike()
    {
        var ben = Come("ben", 20);
        Enter(ann, Open);
        Enter(ben, Open);
        ann.Send(new EnterMapUiReq { mapId = Map, areaId = Open });
        Assert.Equal([2, 0, 0, 0, 0], ann.Expect<EnterMapUiRes>().roomUiInfo.Select(static room => room.playerNums));

        Change(ann, true);
        Assert.False(CanStrike("ann", "ben"));
        Change(ben, true);
        Assert.True(CanStrike("ann", "ben"));
        Change(ben, false, Status.REFRESH_INTER_VAL);
        Server.Skip(TimeSpan.FromMinutes(1));
        Change(ben, false);
        Assert.False(CanStrike("ann", "ben"));
    }

    [Fact]
    public void WhoLogsOutInTheMiddleFindsHisBagAtTheNextLogin()
    {
        Enter(ann, Peaceful);
        Change(ann, true, Status.HOOK_ROOM_CANT_PK);
        BeatTo(2);
        var role = Ann;
        ann.Dispose();
        while (Server.Players.Count > 0)
        {
            Server.Step(Server.Players[0].Data?.Link == null ? 30 : 0); // first it has to see that nobody hears it any more
        }
        Assert.Equal(0, role.Exp);
        using var again = WireClient.InGame(Server, "ann");
        Server.Do(() => Assert.Equal(12, role.Exp)); // not before the login is over
        Assert.True(role.Own<HuntBook>().Left < 1800);
        Assert.Equal(1, role.Own<DailyTaskLog>().Done[TaskOfTheDay]);
    }

    private static void Ask(WireClient client, int area, int place = 1) => client.Send(new EnterRoomReq { area = area, roomId = area * 1000 + place });

    private void Enter(WireClient client, int area)
    {
        Ask(client, area);
        Assert.Equal(Server.Time.Second + 1800, client.Expect<EnterRoomRes>().deadlineTime);
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        Server.Step(1);
    }

    private static void Leave(WireClient client)
    {
        client.Send(new ExitRoomReq());
        client.Expect<ExitRoomRes>();
    }

    private static void Change(WireClient client, bool isPk, int state = 0)
    {
        client.Send(new ChangeModeReq { isPk = isPk });
        client.Expect<ChangeModeRes>(state);
    }

    private bool CanStrike(string one, string other) =>
        Rules.Camps.AreFoes(Fight.Find(Find(one).Role.Id).Camp, Fight.Find(Find(other).Role.Id).Camp);

    private void BeatTo(int wave)
    {
        for (int moments = 0; Fight.Wave < wave && moments < 100; moments++)
        {
            Server.Step(0.5);
            Server.Do(() => Fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(Fight.Slay));
        }
        Assert.Equal(wave, Fight.Wave);
    }
}
