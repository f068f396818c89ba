/*
 * Tests the player's own role: its separate numbers for town and fight, the events it raises, its
 * navigation and its model. Each test starts with an EntityStage and a role with number 1. Server
 * messages sent through News.Hear change the role, and the assertions read its properties or the
 * events that were broadcast.
 */
using Package;
using Play;
using AttrType = GameData.AttrType;

namespace Game.Tests;

public sealed class EntitySelfTests : IDisposable
{
    private readonly EntityStage stage = new();
    /// <summary>
    /// Field initialisers run from top to bottom, so the stage with its tables and network is ready
    /// before the role enters the field.
    /// </summary>
    private readonly EntitySelf self = EntityStage.CreateSelf();

    public void Dispose() => stage.Dispose();

    /// <summary>The purse is the town's; hit points are the fight's.</summary>
    [Fact]
    public void AFightHasItsOwnNumbers()
    {
        (self.Lv, self.HpLmt, self.Gold) = (7, 300, 50);
        self.ChangeToBattleMode();
        // The fight starts with copies of the town's numbers and with hit points at their limit.
        Assert.Equal((7, 300L, 50L), (self.Lv, self.Hp, self.Gold));

        self.Lv = 1;
        self.Hp = 10;
        // During a fight the server's level goes to the town's numbers. The fight keeps its 1, and
        // 8 shows after the return.
        News.Hear(Changed(AttrType.Lv, 8));
        Assert.Equal(1, self.Lv);

        self.ChangeToCityMode();
        Assert.Equal((8, false), (self.Lv, self.IsDead));
    }

    [Fact]
    public void FeaturesHearWhatHasChangedOnce()
    {
        var heard = new List<string>();
        string[] names = [ParticularCityAttrChangedEvent.GoldChanged, ParticularCityAttrChangedEvent.LvChanged, EventNames.OnGetRoleAttrChangedNty];
        var listeners = names.ToDictionary(name => name, name => (Callback)(() => heard.Add(name)));
        foreach (var (name, listener) in listeners)
        {
            EventDispatcher.AddListener(name, listener);
        }

        News.Hear(Changed(AttrType.Gold, 5));
        var push = new AllAttrPush { info = new MapObjInfo { id = 1, name = "", cityInfo = new CityBaseInfo { Gold = 5, baseInfo = new PublicBaseInfo { simpleInfo = new SimpleBaseInfo { Lv = 3 } } } } };
        News.Hear(push);
        foreach (var (name, listener) in listeners)
        {
            EventDispatcher.RemoveListener(name, listener);
        }
        // The value's own event comes first and the general one closes each message. The second
        // message repeats Gold as 5, so it raises no second gold event.
        Assert.Equal([names[0], names[2], names[1], names[2]], heard);
    }

    /// <summary>A way goes on with the new model, and ends where the wanted scene doesn't come.</summary>
    [Fact]
    public void AWayOutlastsTheModel()
    {
        self.Actor = new SceneObject("self").AddComponent<ActorSelf>();
        var wanted = 0;
        Callback<int> ask = scene => wanted = scene;
        EventDispatcher.AddListener(CityManagerEvent.ChangeCityByIntegrationHearth, ask);
        // The role is not in scene 7, so instead of walking it asks for a change of scene and
        // remembers that it waits for one.
        self.NavigateToPoint(7, Vector3.Zero, 0, null);
        EventDispatcher.RemoveListener(CityManagerEvent.ChangeCityByIntegrationHearth, ask);
        Assert.Equal((7, true), (wanted, self.IsNavNeedChangeScene));
        // A city has been entered, but not scene 7, so the navigation is given up.
        EventDispatcher.Broadcast(CityManagerEvent.EnteredCity);
        Assert.False(self.IsNavigating);
        Assert.False(self.CheckCancelNavToNPC());
    }

    /// <summary>A pet's star carries its awakening from 1000 on.</summary>
    [Theory]
    [InlineData(3012, 4, 3, 12)]
    [InlineData(5, 4, 5, 4)]
    public void TheLookTellsOfThePet(int star, int holes, int keptStar, int keptHoles)
    {
        var look = new MapObjDecorationChangedNty { objId = 1, decorations = new MapObjDecorations { career = 4, petStar = star, holeNum = holes } };
        News.Hear(look);
        Assert.Equal((4, keptStar, keptHoles), (self.TypeID, self.Decorations.petStar, self.Decorations.holeNum));
    }

    [Fact]
    public void TheServerChangesTheModel()
    {
        News.Hear(new CommonInfoNty { kvs1 = { new CommonKV1 { ck = KVType.ENUM.TransformId, cv = 77 } } });
        Assert.Equal(77, self.FixModelID);
        // A notice without a TransformId leaves the model alone instead of resetting it.
        News.Hear(new CommonInfoNty());
        Assert.Equal(77, self.FixModelID);
    }

    /// <summary>A model that isn't there leaves the role open for the next one.</summary>
    [Fact]
    public void AMissingModelIsNotTheLast()
    {
        self.CreateActor();
        // The stage's AvatarModel table holds number 1 alone, so 404 can't be found.
        self.ExteriorUnit.ClientModelID = 404;
        Assert.True(self.ExteriorUnit.IsAutoUpdateExterior);
    }

    /// <summary>
    /// The notice carries the role's number 1, because an entity ignores attributes sent for
    /// another one.
    /// </summary>
    private static RoleAttrChangedNty Changed(AttrType type, long value) =>
        new() { id = 1, attrs = { new RoleAttrChangedNty.AttrPair { attrType = (int)type, attrValue = value } } };
}
