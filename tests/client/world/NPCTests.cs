using GameData;

namespace Game.Tests;

/// <summary>Gates, things to gather and people, as the player's role meets them.</summary>
public sealed class NPCTests : IDisposable
{
    private const int Herb = 7;

    private static readonly string[] Heard =
        [CollectionNPCBehavior.OnEnterNPC, CollectionNPCBehavior.OnExitNPC, CollectionNPCBehavior.OnNPCDieEnd, HearthNPCBehavior.OnEnterNPC];

    private readonly Dictionary<string, Callback<int>> listeners = [];
    private readonly ActorStage stage = new();
    private readonly List<string> heard = [];

    public NPCTests()
    {
        Tables.Fill(new CaiJiPeiZhi { id = Herb, model = 0, position = { 0, 0, -300 }, triggeredRange = { 2, 0, 50, 0, 100 }, touchRange = { 1, 0, 50, 0, 20, 100, 20 }, specialEffects = "" });
        Tables.Fill(new ChuanSongMenNPC { id = 3, position = { 0, 0, -700 }, triggeredRange = { 2, 0, 50, 0, 100 } });
        foreach (var name in Heard)
        {
            listeners[name] = id => heard.Add($"{name.Split('.')[1]} {id}");
            EventDispatcher.AddListener(name, listeners[name]);
        }
    }

    private Transform Role => stage.Actor.FixTransform;

    public void Dispose()
    {
        NPCManager.Instance.ClearAllNPCs();
        stage.Dispose();
        foreach (var (name, listener) in listeners)
        {
            EventDispatcher.RemoveListener(name, listener);
        }
    }

    /// <summary>Whoever stands by it when it is gathered has left it.</summary>
    [Fact]
    public void WhatIsGatheredGoesAndNothingBringsItBack()
    {
        var herb = NPCManager.Instance.CreateNPC(Herb, 0, new CollectionNPCBehavior(DataReader<CaiJiPeiZhi>.Get(Herb)!, CollectionNPCStateType.Normal));
        Role.Position = new Vector3(0, 0, -3.8f);
        stage.Step(0.1f);
        Assert.Equal(["OnEnterNPC 7"], heard);
        herb.UpdateState(CollectionNPCStateType.Collecting);
        herb.UpdateState(CollectionNPCStateType.Collected);
        herb.UpdateState(CollectionNPCStateType.Normal);
        Assert.Equal((int)CollectionNPCStateType.Collected, herb.GetState());
        stage.Step(0.1f);
        Assert.Equal(["OnEnterNPC 7", "OnExitNPC 7", "OnNPCDieEnd 7"], heard);
        Assert.All(herb.GetComponentsInChildren<Collider>(), body => Assert.False(body.Enabled));
    }

    [Fact]
    public void OnlyThePlayersRoleGoesThroughAGate()
    {
        NPCManager.Instance.CreateNPC(3, 0, new HearthNPCBehavior(DataReader<ChuanSongMenNPC>.Get(3)!));
        var monster = ActorStage.Add<ActorMonster, EntityMonster>(new EntityMonster { ID = 9 });
        monster.FixTransform.Position = new Vector3(0, 0, -7);
        stage.Step(0.1f);
        Assert.Empty(heard);
        Role.Position = new Vector3(0, 0, -7.5f);
        stage.Step(0.1f);
        Assert.Equal(["OnEnterNPC 3"], heard);
    }

    [Fact]
    public void WhoFollowsKeepsTwoDistancesAndOutOfTalksAndWhoWalksStandsInTheEnd()
    {
        stage.Self.MoveSpeed = 500;
        var guide = new Walker(new WalkingNPCState(WalkingNPCStateType.Follow, Vector3.Zero, Vector3.UnitZ));
        var npc = NPCManager.Instance.CreateNPC(4, 0, guide);
        Assert.Equal(1.5f, Distance(), 1);
        Role.Position += Vector3.UnitX * 2;
        stage.Step(0.5f);
        Assert.Equal(2.5f, Distance(), 1); // near enough
        Role.Position += Vector3.UnitX * 3;
        stage.Step(2);
        Assert.InRange(Distance(), 1.3f, 1.5f);

        var partner = new SceneObject("Partner").Transform;
        partner.Position = npc.Transform.Position * 2 - Role.Position;
        MainTaskManager.Instance.TalkPartner = partner;
        stage.Step(2);
        MainTaskManager.Instance.TalkPartner = null;
        Assert.True(XUtility.DistanceNoY(partner.Position, npc.Transform.Position) > XUtility.DistanceNoY(partner.Position, Role.Position) + 1);

        var place = new Vector3(8, 0, 8);
        npc.UpdateState(new WalkingNPCState(WalkingNPCStateType.NavToPos, place, Vector3.UnitZ));
        stage.Step(6);
        Assert.Equal((int)WalkingNPCStateType.None, npc.GetState());
        Assert.True(XUtility.DistanceNoY(place, npc.Transform.Position) < 0.3f);

        float Distance() => XUtility.DistanceNoY(Role.Position, npc.Transform.Position);
    }

    [Fact]
    public void WhoPatrolsGoesOnAfterARest()
    {
        var guard = new SceneObject("Guard").AddComponent<NpcPatrol>();
        (guard.speed, guard.waitTime, guard.patrolWayPoints) = (3, 0.5f, [new Vector2(4, 0), new Vector2(4, 5)]);
        stage.Step(4.2f);
        Assert.InRange(XUtility.DistanceNoY(new Vector3(4, 0, 5), guard.Transform.Position), 0, 0.5f);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(null, 1, 0, 0, 0, 100, 100)]
    [InlineData(typeof(BoxCollider), 1, 0, 0, 0, 100, 100, 100)]
    [InlineData(null, 2, 0, 0, 0)]
    [InlineData(typeof(SphereCollider), 2, 0, 0, 0, 100)]
    [InlineData(null, 3, 0, 0, 0, 100, 100, 100)]
    public void ShapesOfTheTablesAreBoxesAndBalls(Type expected, params int[] shape) =>
        Assert.Equal(expected, NPCBehavior.CreateCollider(new SceneObject(), [.. shape])?.GetType());

    private sealed class Walker(WalkingNPCState state) : WalkingNPCBehavior(state)
    {
        public override void Init(int theID, int modelID, Transform root)
        {
            (id, Transform) = (theID, root);
            Build([], []);
        }
    }
}
