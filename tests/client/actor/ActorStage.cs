using GameData;
using XEngineActor;

namespace Game.Tests;

/// <summary>A square of 20 metres with a house of 4 metres in its middle, and people whose actions take a second each.</summary>
public sealed class ActorStage : IDisposable
{
    public const float Frame = 0.02f;

    private static readonly string[] Loops = ["idle", "run", "rush", "swingleft", "swingright", "swingback"];

    private static readonly (string Name, int Priority)[] Actions =
    [
        ("idle", 1), ("run", 3), ("swingleft", 3), ("swingright", 3), ("swingback", 3), ("turnleft", 2), ("turnright", 2), ("attack1", 10),
        ("attack2", 10), ("skill1", 20), ("rush", 5), ("hit", 40), ("float", 50), ("born", 90), ("victory", 95), ("die", 100),
    ];

    private readonly EngineHost host = new(HostOptions.Headless);

    public ActorStage()
    {
        FileSystem.DoResetResourcePaths([]); // nothing hangs over them
        Tables.Fill(new AvatarModel { id = 1, speed = 500, RotateSpeed = 720, hitMove = 1, floatProba = 1, height_HP = 20, scale = 1 });
        Tables.Fill([.. Actions.Select(action => new GameData.Action
        {
            action = action.Name, priority = action.Priority, loop = Loops.Contains(action.Name) ? 1 : 0,
        })]);
        Tables.Fill<ZhenYingZu>(); // without camps everybody stands in everybody's way
        Tables.Fill(new ActionFuse { action = "attack1", attack2 = 0.2f });
        var ground = new SceneObject("Ground") { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.Terrian) };
        ground.AddComponent<GroundCollider>();
        ground.AddComponent<WalkableArea>().Outline = [new(-10, -10), new(10, -10), new(10, 10), new(-10, 10)];
        var house = new SceneObject("House");
        house.AddComponent<WalkableHole>().Outline = [new(-2, -2), new(2, -2), new(2, 2), new(-2, 2)];
        house.AddComponent<BoxCollider>().Size = new Vector3(3.2f, 6, 3.2f);
        MySceneManager.Instance.IsSceneExist = true;
        new SceneObject("Game", typeof(SoundManager), typeof(XInputManager));
        XInputManager.EnabledLogic = false;
        (Actor, EntityWorld.Instance.EntSelf) = (Add<ActorSelf, EntitySelf>(Self), Self);
        (EntityWorld.Instance.ActSelf, EntityWorld.Instance.TraSelf) = (Actor, Actor.FixTransform);
    }

    public EntitySelf Self { get; } = new() { ID = 5, ExteriorUnit = { ClientModelID = 1 } };

    public ActorSelf Actor { get; }

    /// <summary>Somebody with a body and all actions of the stage, who stands idle at z = -5.</summary>
    public static TActor Add<TActor, TEntity>(TEntity entity) where TActor : ActorParentContainer<TEntity> where TEntity : EntityParent
    {
        var actor = MakeBody(typeof(TActor).Name).AddComponent<TActor>();
        (entity.Actor, actor.theEntity) = (actor, entity);
        (entity.ModelID, actor.LogicMoveSpeed) = (1, 500);
        actor.Transform.Position = new Vector3(0, 0, -5);
        actor.CastAction("idle");
        return actor;
    }

    /// <summary>Somebody without an entity, at z = -5.</summary>
    public static ActorModel AddModel(ActorModelType type)
    {
        var body = MakeBody("Model");
        body.Transform.Position = new Vector3(0, 0, -5);
        var model = body.AddComponent<ActorModel>();
        (model.resGUID, model.ModelType, model.InitLocalPosition) = (1, type, body.Transform.Position);
        return model;
    }

    public void Step(float seconds)
    {
        for (var time = 0f; time < seconds - Frame / 2; time += Frame)
        {
            host.Step(Frame);
            TimerHeap.Tick();
        }
    }

    public void Dispose()
    {
        XInputManager.EnabledLogic = true;
        EntityWorld.Instance.AllEntities.Values.ToList().ForEach(EntityWorld.Instance.RemoveEntity);
        EntityWorld.Instance.EntSelf = null;
        MySceneManager.Instance.Release();
        TimerHeap.Clear();
        host.Dispose();
        Tables.Restore();
    }

    private static SceneObject MakeBody(string name)
    {
        var model = new SceneObject(name);
        var body = model.AddComponent<CharacterController>();
        (body.Radius, body.Height, body.Center) = (0.35f, 1.8f, new Vector3(0, 0.9f, 0));
        var shape = new SceneObject("Shape");
        shape.Transform.SetParent(model.Transform);
        shape.AddComponent<MeshRenderer>();
        shape.AddComponent<Animator>().Controller = new AnimationController([.. Actions.Select(action => MakeState(action.Name))]);
        shape.AddComponent<ActorEventReceiver>();
        return model;
    }

    private static AnimationState MakeState(string name) => new(name, new AnimationClip
    {
        Name = name,
        Length = 1,
        Loop = Loops.Contains(name),
        Events = Loops.Contains(name) ? [] : [new ClipEvent(1, "OnActionEnd", name)],
    });
}
