/*
 * Checks which entities AOIService creates and removes as the map's objects arrive and leave. The
 * fixture builds an EntityStage, puts in the player's role as number 1 and starts the service.
 * Tests then call the service directly or send it server messages through News.Hear, and read the
 * result from the keys of EntityWorld's entities. The service is released before the stage that it
 * works on.
 */
using Package;
using Play;
using static Package.MapObjectType.ENUM;

namespace Game.Tests;

/// <summary>Who comes into sight and goes out of it.</summary>
public sealed class AOIServiceTests : IDisposable
{
    private readonly EntityStage stage = new();

    public AOIServiceTests()
    {
        EntityStage.CreateSelf();
        AOIService.Instance.Init();
    }

    private static List<long> Seen => EntityWorld.Instance.AllEntities.Keys;

    public void Dispose()
    {
        AOIService.Instance.Release();
        stage.Dispose();
    }

    [Fact]
    public void PlayersComeBeforePetsAndPetsBeforeMonsters()
    {
        AOIService.Instance.SetMapArrivedObj(
        [
            EntityStage.Fighter(Monster, 5), EntityStage.Fighter(Pet, 4), EntityStage.Fighter(Role, 3), EntityStage.Townsman(2),
        ]);
        // The batch arrives in reverse, yet both players come first. Among themselves, 3 and 2
        // keep the order in which they were sent.
        Assert.Equal([1, 3, 2, 4, 5], Seen);
    }

    /// <summary>A hundred townspeople are enough to draw, but no enemy gets lost among them.</summary>
    [Fact]
    public void TownsPeopleAreLimited()
    {
        var crowd = new MapObjEnterMapNty();
        crowd.mapObjs.AddRange(Enumerable.Range(2, 105).Select(id => EntityStage.Townsman(id)));
        crowd.mapObjs.Add(EntityStage.Fighter(Monster, 500));
        News.Hear(crowd);
        News.Hear(crowd); // told twice they are no more
        // The role, 100 of the 105 townspeople and the monster make 102.
        Assert.Equal(102, Seen.Count);
        Assert.Contains(500, Seen);

        News.Hear(new MapObjLeaveMapNty { objIds = { 2, 600 } });
        // The departure of 2 freed one place, and 600 was never there. Those turned away earlier
        // don't move up, so the newcomer gets the place.
        News.Hear(new MapObjEnterMapNty { mapObjs = { EntityStage.Townsman(300) } });
        Assert.Equal(102, Seen.Count);
        Assert.Contains(300, Seen);
    }

    /// <summary>The role stays what the player steers. Others go, also while their models still load, and can come back.</summary>
    [Fact]
    public void PlayersLeaveTheFightButNeverTheirOwnScreen()
    {
        EntityWorld.Instance.CreateOtherPlayer(EntityStage.Fighter(Role, 2));
        // Number 1 is the player's own role and stays although the server names it.
        News.Hear(new MapObjLeaveMapNty { objIds = { 1, 2 } });
        Assert.Equal([1], Seen);
        News.Hear(new MapObjEnterMapNty { mapObjs = { EntityStage.Fighter(Role, 2) } });
        Assert.Equal([1, 2], Seen);
    }

    [Fact]
    public void WhomTheServerRevivesIsTheServersToMove()
    {
        // The world has to be initialised before it hears the broadcast below.
        EntityWorld.Instance.Init();
        EventDispatcher.Broadcast(BattleActionEvent.Relive, new BattleAction_Relive { soldierInfo = EntityStage.Fighter(Monster, 6) }, true);
        Assert.False(EntityWorld.Instance.GetEntityByID(6)!.IsClientDominate);
    }

    /// <summary>The world goes on, whatever the server sends.</summary>
    [Fact]
    public void BadRecordsAreRefused()
    {
        var strange = new MapObjEnterMapNty
        {
            mapObjs =
            {
                new MapObjInfo { objType = Soldier, id = 2 },
                new MapObjInfo { objType = Map, id = 3 },
                EntityStage.Fighter(Monster, 4, hp: 0),
                EntityStage.Townsman(1),
                EntityStage.Townsman(9),
            },
        };
        News.Hear(strange);
        Assert.Equal([1, 9], Seen);
        Assert.Contains("CreateSameEntity: 1", stage.Log.TakeErrors());
    }

    /// <summary>The spare one is another person now.</summary>
    [Fact]
    public void WhoLeavesTheTownComesBackAsSomebodyElse()
    {
        var first = EntityStage.Townsman(2);
        first.otherInfo = new SimpleBaseInfo { Lv = 9, MoveSpeed = 400 };
        first.decorations = new MapObjDecorations { career = 4, wingHidden = false };
        AOIService.Instance.SetMapArrivedObj([first]);
        var person = EntityWorld.Instance.GetEntityByID(2)!;
        Assert.Equal((9, 4), (person.Lv, person.TypeID));
        News.Hear(new MapObjLeaveMapNty { objIds = { 2 } });

        // The pool may hold other spare entities, so they are taken out and the next arrival has
        // to reuse this one.
        EntityWorld.Instance.CityPlayerEntityPool.RemoveAll(spare => spare != person);
        AOIService.Instance.SetMapArrivedObj([EntityStage.Townsman(3)]);
        Assert.Same(person, EntityWorld.Instance.GetEntityByID(3));
        // Level and decorations fall back to their defaults, since the new record brings neither;
        // the old level 9 must not shine through.
        Assert.Equal((1, 4, true), (person.Lv, person.TypeID, person.Decorations.wingHidden));
    }
}
