using Game;
using Package;

namespace Practice.Tests;

public sealed class SpireTests : IDisposable
{
    private const int Gold = 2;
    private const int Stone = 21301;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly WireClient ann;
    private readonly WireClient ben;

    public SpireTests()
    {
        server.Start();
        server.Step();
        ann = Arrive("ann");
        ben = Arrive("ben");
    }

    public void Dispose()
    {
        ann.Dispose();
        ben.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    /// <summary>Half of what lies there goes to the winner, the rest to who had it, with a letter. Four hours are all that a point has.</summary>
    [Fact]
    public void AnOrePointPaysWhoHoldsIt()
    {
        const int Floor = 2;
        Ask<KillingTowerCaptureResourceRes>(ann, new KillingTowerCaptureResourceReq { floor = Floor, index = 1 });
        ben.Send(new KillingTowerCaptureResourceReq { floor = Floor, index = 1 });
        ben.ExpectFrame<KillingTowerCaptureResourceRes>(Status.KILLING_TOWER_COOL);

        server.Skip(TimeSpan.FromMinutes(125));
        var door = Ask<KillingTowerFloorInfoRes>(ben, new KillingTowerFloorInfoReq { floor = Floor }).floorInfo.doorInfo[1];
        Assert.Equal((4, "ann"), (door.status, door.grabRoleInfo.roleName));
        Assert.True(Ask<KillingTowerCaptureResourceRes>(ben, new KillingTowerCaptureResourceReq { floor = Floor, index = 1 }).isChallenge);
        server.Step();
        server.Do(() => server.Feature<Fights>().Of(Player("ben")).End(true));
        var yield = server.Content.Row<GameData.KillingTowerResourceReward>(Floor).itemNum;
        Assert.Equal([(Gold, 2 * yield[0]), (Stone, 2 * yield[1])], ben.Expect<KillingTowerPeepDungeonOverPush>().rewardList.Select(static item => (item.cfgId, (int)item.count)));
        Assert.Equal([(Gold, 2 * yield[0]), (Stone, 2 * yield[1])], Enclosed("ann"));
        ben.Send(new KillingTowerPeepDungeonDestoryReq());
        ben.Expect<KillingTowerPeepDungeonLeaveRes>();

        server.Skip(TimeSpan.FromHours(5));
        Assert.Equal([(Gold, 8 * yield[0]), (Stone, 8 * yield[1])], Enclosed("ben"));
        ben.Send(new KillingTowerSeeResourceInfoReq());
        ben.ExpectFrame<KillingTowerSeeResourceInfoRes>(Status.KILLING_TOWER_NO_CAPUTURE);
    }

    /// <summary>Whoever takes another point during the duel has left with all that he had dug out.</summary>
    [Fact]
    public void NobodyLosesAPointThatHeIsNotAskedFor()
    {
        Ask<KillingTowerCaptureResourceRes>(ann, new KillingTowerCaptureResourceReq { floor = 2, index = 1 });
        server.Skip(TimeSpan.FromMinutes(65));
        Ask<KillingTowerCaptureResourceRes>(ben, new KillingTowerCaptureResourceReq { floor = 2, index = 1 });
        server.Step();
        server.Do(() =>
        {
            var own = Player("ann").Role.Own<SpireOre>();
            (own.Floor, own.Index, own.Since) = (3, 0, server.Time.Second);
            server.Feature<Fights>().Of(Player("ben")).End(true);
        });
        Assert.Empty(ben.Expect<KillingTowerPeepDungeonOverPush>().rewardList);
        Assert.Equal((2, 3), (Player("ben").Role.Own<SpireOre>().Floor, Player("ann").Role.Own<SpireOre>().Floor));
    }

    [Fact]
    public void TheHealthOfTheClimbGrowsWithTheRole()
    {
        ann.ReadAll();
        server.Do(() => Player("ann").Role.Level = 35);
        ann.Send(new KillingTowerFloorInfoReq { floor = 4 });
        Assert.Equal(server.Growth.Of(Player("ann").Role)[GameData.AttrType.HpLmt], ann.Expect<KillingTowerInfoPush>().maxHp);
    }

    /// <summary>Two looks are free. Who hasn't looked can't go in, and is told nothing.</summary>
    [Fact]
    public void DoorsKeepTheirSecrets()
    {
        var floor = Ask<KillingTowerFloorInfoRes>(ann, new KillingTowerFloorInfoReq { floor = 4 }).floorInfo;
        Assert.All(floor.doorInfo, static door => Assert.Equal((0, 0, 0, ""), (door.status, door.doorType, door.dungeonId, door.name)));
        ann.Send(new KillingTowerChallengeDoorReq { index = 0 });
        ann.ExpectFrame<KillingTowerChallengeDoorRes>(Status.KILLING_TOWER_NOT_OPEN_DOOR_NUM);

        Assert.Equal([1, 0], new[] { 0, 1 }.Select(index => Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = index }).leaveOpenTimes));
        ann.Send(new KillingTowerOpenDoorReq { index = 2 });
        ann.ExpectFrame<KillingTowerOpenDoorRes>(Status.DIAMOND_NOT_ENOUGH);
        server.Do(() => Player("ann").Gain(Currency.Diamond, floor.costItemNum));
        Assert.True(Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = 2 }).doorInfo.doorType > 0);
        Assert.Equal(0, Player("ann").Role.Has(Currency.Diamond));
    }

    /// <summary>Things aren't spent, but each kind helps on one floor only.</summary>
    [Fact]
    public void SlotsTakeWhatTheyNeed()
    {
        var climb = Player("ann").Role.Own<SpireClimb>();
        var floor = Ask<KillingTowerFloorInfoRes>(ann, new KillingTowerFloorInfoReq { floor = 4 }).floorInfo;
        var slots = floor.addBuffInfo.Concat(floor.reduceBuffInfo).ToList();
        var place = slots.FindIndex(static slot => slot.resCondition == 2);
        ann.Send(new KillingTowerOperateBuffReq { index = place });
        ann.ExpectFrame<KillingTowerOperateBuffRes>(Status.SOURCE_ITEM_NOT_ENOUGH);
        server.Do(() => Player("ann").Give(slots[place].resId, slots[place].resMaxValue));
        Assert.True(Ask<KillingTowerOperateBuffRes>(ann, new KillingTowerOperateBuffReq { index = place }).buffInfo is { isAdd: true } on && on.index == place);
        Assert.Equal(slots[place].resMaxValue, server.Things.Count(Player("ann").Role, slots[place].resId));
        Assert.Equal([slots[place].buffIndex], climb.Slots);
        Assert.False(Ask<KillingTowerOperateBuffRes>(ann, new KillingTowerOperateBuffReq { index = place, operateType = 1 }).buffInfo.isAdd);
    }

    /// <summary>Whoever pulls the plug doesn't come back unhurt.</summary>
    [Fact]
    public void WoundsOutlastTheLink()
    {
        var player = Player("ann");
        var role = player.Role;
        role.Own<SpireClimb>().Ascend(10); // nothing but bosses
        Ask<KillingTowerOpenDoorRes>(ann, new KillingTowerOpenDoorReq { index = 0 });
        Ask<KillingTowerChallengeDoorRes>(ann, new KillingTowerChallengeDoorReq { index = 0 });
        server.Step();
        server.Do(() =>
        {
            var self = server.Feature<Fights>().Of(Player("ann")).Find(role.Id);
            self.Attributes[GameData.AttrType.Hp] = self.HpLimit / 4;
        });
        ann.ReadAll();
        ann.Dispose();
        while (server.Players.Contains(player))
        {
            server.Step(1);
            ben.ReadAll();
        }
        Assert.Equal(0.25, role.Own<SpireClimb>().Health, 2);
    }

    private static T Ask<T>(WireClient client, object request)
    {
        client.Send(request);
        return client.Expect<T>();
    }

    private Player Player(string name) => server.Players.First(player => player.Account == name);

    private IEnumerable<(int, int)> Enclosed(string name) =>
        Player(name).Role.Own<LetterBox>().Letters[^1].Things.Select(static thing => (thing.Item, (int)thing.Count));

    /// <summary>Three floors are behind each of them.</summary>
    private WireClient Arrive(string name)
    {
        var client = WireClient.InGame(server, name);
        server.Do(() =>
        {
            var role = Player(name).Role;
            (role.Level, role.Map) = (30, Towns.First);
            role.Purse[Currency.Diamond] = 0;
            role.Own<SpireClimb>().Ascend(4);
        });
        return client;
    }
}
