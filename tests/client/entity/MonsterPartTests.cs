/*
 * Follows a monster whose parts are monsters of their own, through attacks, deaths and removal.
 * The constructor fills the tables that tie the body's row to its parts and names the actions;
 * Create then makes the body, gives it a model and returns it with its parts. The parts have no
 * animations of their own: their actions play on the body's model under a suffixed name. Clip
 * events at set times switch parts on and off, so each stage.Pass is chosen to end just after such
 * an event.
 */
using GameData;

namespace Game.Tests;

/// <summary>A monster with a tail and a horn, which fight when its animations say so.</summary>
public sealed class MonsterPartTests : IDisposable
{
    /// <summary>
    /// Ids of Monster rows. The clip events in MakeModel carry the same numbers as text.
    /// </summary>
    private const int Body = 20;
    private const int Tail = 21;
    private const int Horn = 22;

    /// <summary>
    /// A part's action is the plain name with the suffix from its PartMonster row. The horn has no
    /// attack here.
    /// </summary>
    private static readonly string[] Actions = ["idle", "attack1", "die", "idle_tail", "attack1_tail", "die_tail", "idle_horn", "die_horn"];

    private readonly LocalFightStage stage = new();

    public MonsterPartTests()
    {
        FileSystem.DoResetResourcePaths([]); // nothing hangs over them
        // mainId leads from the body to the MainMonster row that Create fills, partId from a part
        // to its PartMonster row.
        Tables.Fill<Monster>(
            new() { id = Body, AttributeTemplateID = 1, mainId = 1, model = 1 },
            new() { id = Tail, AttributeTemplateID = 1, partId = 1, model = 1 },
            new() { id = Horn, AttributeTemplateID = 1, partId = 2, model = 1 });
        Tables.Fill(new MonsterAttr { id = 1, lv = 1, hp = 100, attackSpeed = 1000 });
        Tables.Fill<PartMonster>(
            new() { id = 1, hangPoint = "tail", suffix = "_tail", colider = { 1, 2 }, localPosition = { 0, 1, 0 }, localRotation = { 0, 0, 0 }, localScale = { 1, 1, 1 } },
            new() { id = 2, hangPoint = "horn", suffix = "_horn", hangPointWay = 1 });
        Tables.Fill([.. Actions.Select(action => new GameData.Action { action = action, loop = action.StartsWith("idle") ? 1 : 0 })]);
        // The prefix decides for suffixed names too: dying has 100, an attack 10, idling 1.
        Tables.Fill([.. Actions.Select(action => new GameData.ActionMonster { action = action, priority = action.StartsWith("die") ? 100 : action.StartsWith("idle") ? 1 : 10 })]);
        LocalFightStage.Instance.SetData(new FuBenJiChuPeiZhi { id = 1, scene = 1, limit = 9 }, 0);
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void PartsFightWhenTheBodySaysSo()
    {
        var (body, tail, horn) = Create(1);
        Assert.Equal((true, false, false), (body.IsFighting, tail.IsFighting, horn.IsFighting));
        Assert.False(tail.Actor!.GetComponentInChildren<BoxCollider>(true)!.Enabled);

        body.Actor!.CastAction("attack1");
        // The clip lasts 1 second and its ActivePart event comes at 0.5. At 0.7 the parts fight in
        // place of the body, and the tail's collider is on.
        stage.Pass(0.7);
        Assert.Equal((false, true, true), (body.IsFighting, tail.IsFighting, horn.IsFighting));
        Assert.True(tail.Actor.GetComponentInChildren<BoxCollider>(true)!.Enabled);
        Assert.Equal(body.Actor.FixTransform.Find("horn")!.Position, horn.Actor!.FixTransform.Position);
        // At 1.2 the attack has ended, and the body idles in the way of a part that fights.
        stage.Pass(0.5);
        Assert.Equal("idle_tail", body.Actor.CurActionStatus);

        // Asked for attack1, the tail makes the body's model play attack1_tail. Its event at 0.5
        // switches off the horn alone.
        tail.Actor.CastAction("attack1");
        Assert.Equal("attack1_tail", body.Actor.CurActionStatus);
        stage.Pass(0.7);
        Assert.Equal((true, false), (tail.IsFighting, horn.IsFighting));
        stage.Pass(0.5);
        Assert.Equal("idle_tail", body.Actor.CurActionStatus);
    }

    /// <summary>The death of a part ends neither the body nor the fight.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void SomeBodiesDieWithTheLastOfTheirParts(int independent, bool isBodyDead)
    {
        var (body, tail, horn) = Create(independent);
        tail.Hp = 0;
        // Long enough for the one-second death clip and the removal of the tail; the body is back
        // at idle.
        stage.Pass(2.5);
        Assert.Equal((null, false), (EntityWorld.Instance.GetEntityByID(tail.ID), body.IsDead));
        Assert.Equal("idle", body.Actor!.CurActionStatus);
        // With independent 0 the body dies in the same moment as its last part; with 1 it lives
        // on.
        horn.Hp = 0;
        Assert.Equal(isBodyDead, body.IsDead);
        stage.Pass(2.5);
        Assert.Null(EntityWorld.Instance.GetEntityByID(horn.ID));
        Assert.Equal(isBodyDead, EntityWorld.Instance.GetEntityByID(body.ID) == null);
    }

    [Fact]
    public void PartsGoWithTheirBody()
    {
        var (body, _, _) = Create(1);
        EntityWorld.Instance.KillAllMonsters();
        // The parts are gone from the world at once, while the body stays until its death has run.
        Assert.Equal([body], EntityWorld.Instance.GetEntities<EntityMonster>().Values);
        stage.Pass(2.5);
        Assert.Empty(EntityWorld.Instance.GetEntities<EntityMonster>().Values);
    }

    private static (EntityMonster Body, EntityMonster Tail, EntityMonster Horn) Create(int independent)
    {
        // Filled here and not in the constructor, as independent differs between tests; it has to
        // precede the creation of the body.
        Tables.Fill(new MainMonster { id = 1, partId = { Tail, Horn }, independent = independent });
        LocalFightStage.Instance.CreateGMMonster(Body, 1, 3, 1, false);
        // Single holds because the world lists just the body until its actor is set.
        var body = (EntityMonster)EntityWorld.Instance.GetEntities<EntityMonster>().Values.Single();
        body.SetActor(MakeModel());
        body.Actor!.CastAction("idle");
        return (body, body.AllParts[1], body.AllParts[2]);
    }

    private static ActorMonster MakeModel()
    {
        var model = new SceneObject("Model");
        var shape = new SceneObject("Shape");
        shape.Transform.SetParent(model.Transform);
        // Attacks and deaths report their end at 1 second through OnActionEnd; idle clips loop and
        // have no events.
        shape.AddComponent<Animator>().Controller = new AnimationController([.. Actions.Select(name => new AnimationState(name, new AnimationClip
        {
            Name = name,
            Length = 1,
            Loop = name.StartsWith("idle"),
            Events = name switch
            {
                "attack1" => [new ClipEvent(0.5f, "ActivePart", $"{Tail},{Horn}"), new ClipEvent(1, "OnActionEnd", name)],
                "attack1_tail" => [new ClipEvent(0.5f, "DeactivePart", $"{Horn}"), new ClipEvent(1, "OnActionEnd", name)],
                _ when name.StartsWith("idle") => [],
                _ => [new ClipEvent(1, "OnActionEnd", name)],
            },
        }))]);
        shape.AddComponent<ActorEventReceiver>();
        // The names match hangPoint in the PartMonster rows. As direct children of the model they
        // are found by Find.
        foreach (var (name, x) in new[] { ("tail", -1), ("horn", 1) })
        {
            var node = new SceneObject(name).Transform;
            node.SetParent(model.Transform);
            node.LocalPosition = new Vector3(x, 1, 0);
        }
        return model.AddComponent<ActorMonster>();
    }
}
