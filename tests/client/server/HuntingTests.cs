using Game;
using Package;
using RS = Package.SettleHookNty.Reason.RS;

namespace Practice.Tests;

public sealed class HuntingTests : IDisposable
{
    private const int Map = 10;
    private const int Peaceful = 101;
    private const int Open = 102;
    private const int ForPatrons = 103;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;

    public HuntingTests()
    {
        server.Start();
        ann = Come("ann");
    }

    private Role Ann => Find("ann").Role;

    private Fight Fight => server.Feature<Fights>().Of(Find("ann"));

    public void Dispose()
    {
        ann.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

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

        server.Skip(TimeSpan.FromMinutes(30));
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
    }

    /// <summary>Ten minutes before midnight and five after it.</summary>
    [Fact]
    public void WhoHuntsThroughTheNightPaysFromBothDays()
    {
        server.Skip(server.Time.Now.Date.AddDays(1).AddMinutes(-10) - server.Time.Now);
        ann.ReadAll();
        Enter(ann, Peaceful);
        server.Skip(TimeSpan.FromMinutes(15));
        Leave(ann);
        Assert.InRange(Ann.Own<HuntBook>().Left, 1490, 1500);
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
        using var ben = Come("ben");
        Enter(ann, Open);
        Enter(ben, Open);
        ann.Send(new EnterMapUiReq { mapId = Map, areaId = Open });
        Assert.Equal([2, 0, 0, 0, 0], ann.Expect<EnterMapUiRes>().roomUiInfo.Select(static room => room.playerNums));

        Change(ann, true);
        Assert.False(CanStrike("ann", "ben"));
        Change(ben, true);
        Assert.True(CanStrike("ann", "ben"));
        Change(ben, false, Status.REFRESH_INTER_VAL);
        server.Skip(TimeSpan.FromMinutes(1));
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
        while (server.Players.Count > 0)
        {
            server.Step(server.Players[0].Data?.Link == null ? 30 : 0); // first it has to see that nobody hears it any more
        }
        Assert.Equal(0, role.Exp);
        using var again = WireClient.InGame(server, "ann");
        server.Do(() => Assert.Equal(12, role.Exp)); // not before the login is over
        Assert.True(role.Own<HuntBook>().Left < 1800);
    }

    private WireClient Come(string account)
    {
        var client = WireClient.InGame(server, account);
        server.Do(() => Find(account).Role.Level = 20);
        client.ReadAll();
        return client;
    }

    private Player Find(string account) => server.Players.First(player => player.Account == account);

    private static void Ask(WireClient client, int area, int place = 1) => client.Send(new EnterRoomReq { area = area, roomId = area * 1000 + place });

    private void Enter(WireClient client, int area)
    {
        Ask(client, area);
        Assert.Equal(server.Time.Second + 1800, client.Expect<EnterRoomRes>().deadlineTime);
        client.Send(new MapLoadDoneReport());
        client.Expect<BattleTimeInfoNty>();
        server.Step(1);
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
            server.Step(0.5);
            server.Do(() => Fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(Fight.Slay));
        }
        Assert.Equal(wave, Fight.Wave);
    }
}
