using Game;
using GameData;
using Package;

namespace Practice.Tests;

/// <summary>Who sees whom, and where one may go.</summary>
public sealed class TownsTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2026, 12, 20, 8, 0, 0, DateTimeKind.Utc), People = 30 });

    public TownsTests() => server.Start();

    public void Dispose() => server.Dispose();

    [Fact]
    public void PracticePeopleStrollWhereSomebodySeesThem()
    {
        var people = server.World.Roles.FindAll(role => !role.IsPlayed);
        Assert.Equal((30, 1, 40), (people.Count, people.Min(role => role.Level), people.Max(role => role.Level)));
        Assert.All(people, role => Assert.True(role.Own<Wardrobe>().Worn.Count() == 10));

        using var ann = WireClient.InGame(server, "ann");
        ann.ReadAll();
        server.Step(30);
        var moves = ann.ReadAll().Where(frame => frame.OpCode == Opcodes.Of(typeof(MapObjectMoveNty))).Select(frame => (MapObjectMoveNty)frame.Decode(typeof(MapObjectMoveNty))).ToList();
        Assert.NotEmpty(moves);
        Assert.All(moves, move => Assert.Equal(Towns.First, server.World.Find(move.objId)!.Map));
        var hidden = people.First(role => role.Map != Towns.First);
        var place = (hidden.X, hidden.Y);
        server.Step(60);
        Assert.Equal(place, (hidden.X, hidden.Y));
    }

    /// <summary>Two fights on one map are two places.</summary>
    [Fact]
    public void PrivateFieldsAreNotSeenFromOutside()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        var (annsRole, bobsRole) = (server.World.Find("ann")!, server.World.Find("bob")!);
        Assert.Contains(bobsRole.Id, ann.Expect<MapObjEnterMapNty>().mapObjs.Select(role => role.id));
        server.Do(() => server.Feature<Towns>().Move(server.Playing(bobsRole.Id)!, Towns.First, 7));
        Assert.Equal([bobsRole.Id], ann.Expect<MapObjLeaveMapNty>().objIds);
        bob.ReadAll();
        ann.Send(new RoleMoveReq { toPos = new Pos { x = 100, y = 100 } });
        ann.Expect<RoleMoveRes>();
        Assert.Equal((100, 0), (annsRole.X, bob.ReadAll().Count));
    }

    [Fact]
    public void WhoArrivesStandsBesideThoseWhoHave()
    {
        using var ann = WireClient.InGame(server, "ann");
        using var bob = WireClient.InGame(server, "bob");
        server.Do(() => server.Players.ToList().ForEach(player => server.Feature<Towns>().Move(player, Towns.First, 7)));
        Assert.NotEqual((server.World.Find("ann")!.X, server.World.Find("ann")!.Y), (server.World.Find("bob")!.X, server.World.Find("bob")!.Y));
    }

    /// <summary>Nobody can tell a logout from a link that breaks.</summary>
    [Fact]
    public void WhoseClientStaysAwayIsSeenNoLonger()
    {
        using var ann = WireClient.InGame(server, "ann");
        var bob = WireClient.InGame(server, "bob");
        var id = server.World.Find("bob")!.Id;
        ann.ReadAll();
        bob.Leave();
        server.Step(10);
        Assert.DoesNotContain(ann.ReadAll(), frame => frame.OpCode == Opcodes.Of(typeof(MapObjLeaveMapNty)));
        server.Step(10);
        Assert.Equal([id], ann.Expect<MapObjLeaveMapNty>().objIds);
        server.Do(() => server.Feature<Towns>().Move(server.Players[0], Towns.First));
        Assert.DoesNotContain(id, ann.Expect<SwitchMapRes>().otherObjs.Select(other => other.id));

        using var back = new WireClient(server, server.Data);
        back.Send(new RoleReconnectReq { roleId = id, token = bob.ReconnectToken(id) });
        back.Expect<RoleReconnectRes>();
        Assert.Contains(id, ann.Expect<MapObjEnterMapNty>().mapObjs.Select(other => other.id));
    }

    [Fact]
    public void GatesAndTownsOpenWithTheStory()
    {
        int quest = server.Content.All<RenWuPeiZhi>()[0].id;
        server.Content.Fill(
            new ChuanSongMenNPC { id = 1, scene = Towns.First, targetScene = 10002, frontMainTask = quest },
            new ChuanSongMenNPC { id = 2, scene = 10002, targetScene = Towns.First });
        server.Content.Fill(
            new ZhuChengPeiZhi { scene = Towns.First },
            new ZhuChengPeiZhi { scene = 10003, openTaskId = quest });
        using var ann = WireClient.InGame(server, "ann");
        foreach (int gate in new[] { 1, 2, 3 })
        {
            ann.Send(new MapTransportReq { transportId = gate });
            ann.ExpectFrame<MapTransportRes>(Status.TRANSPORT_NOT_FOUND);
        }
        ann.Send(new EnterMainCityReq { cityId = 10003 });
        ann.ExpectFrame<EnterMainCityRes>(Status.MAIN_CITY_NOT_OPEN);
        ann.Send(new FlyShoeTransportReq { mapId = 10003, pos = new Pos { x = float.NaN } });
        ann.ExpectFrame<FlyShoeTransportRes>(Status.MAIN_CITY_NOT_OPEN);

        server.Do(() => server.Feature<Quests>().Advance(server.Players[0], quest + 1));
        Assert.Equal(10003, ann.Expect<NewMainCityNty>().id);
        ann.Send(new FlyShoeTransportReq { mapId = 10003, pos = new Pos { x = 300, y = -200 } });
        Assert.Equal(0, ann.Expect<FlyShoeInfoNty>().todayFreeUseTimes); // it took a shoe
        var arrival = ann.Expect<SwitchMapRes>();
        Assert.Equal((10003, 300f), (arrival.newMapId, arrival.pos.x));

        server.Do(() => server.Players[0].Role.Own<FlyShoes>().UsedToday = 2);
        server.Skip(TimeSpan.FromDays(1));
        Assert.Equal(0, ann.Expect<FlyShoeInfoNty>().todayFreeUseTimes);
    }
}
