using GameData;

namespace Game;

/// <summary>
/// The ball that the main view shows: its blocks, painted by what is known of them, and the player's figure. It is made once
/// and keeps all of that while it is hidden.
/// </summary>
public partial class BallElement : Behaviour
{
    private const int Swordsman = 4; // the career that a boy has
    private const uint IconDelay = 200; // ms: news come in groups
    private const float WalkTime = 0.25f; // seconds
    private const float FigureSize = 0.1f;

    /// <summary>How far things lean back, so that one doesn't see them from above only.</summary>
    private const float Lean = 0.6f;

    /// <summary>How far a mine makes room for the figure.</summary>
    private const float Room = 0.13f;

    private readonly List<BallElementItem> items = [];
    private Transform ballLight;
    private Transform transformActor;

    /// <summary>The block on which the figure stands; empty until the ball is first shown.</summary>
    private string lastBlockChche = "";

    /// <summary>The figure is put to its next place without walking there.</summary>
    private bool shouldChangePosImmediately = true;

    // The way, seen from the ball, and how much of it is done.
    private Vector3 actorPosFrom;
    private Vector3 actorPosTo;
    private float actorMovePercent;

    /// <summary>Of the last refresh; 0 before the first.</summary>
    private uint timeCalNear;

    public static BallElement? Instance { get => field ? field : null; private set; }

    private static ElementInstanceManager Manager => ElementInstanceManager.Instance;

    /// <summary>The lights around the ball turn with it.</summary>
    public Quaternion Rotation
    {
        get => Transform.Rotation;
        set
        {
            ballLight.Rotation = Transform.Rotation = Quaternion.Normalize(value);
            StandAll();
        }
    }

    public BallElementItem? Find(string blockID) => items.Find(item => item.Name == blockID);

    /// <summary>The block to which a point of the surface belongs: the one whose middle is nearest.</summary>
    public BallElementItem FindAt(Vector3 point) => items.MinBy(item => Vector3.DistanceSquared(item.Transform.Position, point))!;

    /// <summary>A fight begins: after it the figure stands where it has come to.</summary>
    public void ForgetPlace() => shouldChangePosImmediately = true;

    /// <summary>Another role may have another ball and figure: its first look makes them.</summary>
    public void Remove() => DestroyNow(Transform.Parent!.SceneObject);

    /// <summary>Moves the figure at once, and paints the blocks when no more news come.</summary>
    public void RefreshBallIcons()
    {
        if (Manager.m_elementCopyLoginPush is not { } ball)
        {
            return;
        }
        PlaceFigure(ball.lastBlock);
        TimerHeap.DelTimer(timeCalNear);
        timeCalNear = TimerHeap.AddTimer(timeCalNear == 0 ? 0 : IconDelay, 0, Paint);
    }

    protected override void Awake()
    {
        Instance = this;
        ballLight = Transform.Parent!.Find("light")!;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.GetChild(i).SceneObject is var block && block.GetComponent<BaseTweenScale>() != null)
            {
                items.Add(block.AddComponent<BallElementItem>());
            }
        }
        var isBoy = EntityWorld.Instance.EntSelf?.TypeID == Swordsman;
        transformActor = Make(DataReader<YWanFaSheZhi>.Get(isBoy ? "boyModel" : "girlModel")?.value ?? "", Transform);
    }

    protected override void OnEnable()
    {
        Manager.m_isActorMoving = false;
        transformActor.LocalPosition = Vector3.Zero; // also when it was on its way
    }

    protected override void Update()
    {
        if (!Manager.m_isActorMoving)
        {
            return;
        }
        actorMovePercent = MathF.Min(1, actorMovePercent + FrameClock.DeltaTime / WalkTime);
        var place = Vector3.Lerp(actorPosFrom, actorPosTo, actorMovePercent);
        var height = float.Lerp(actorPosFrom.Length(), actorPosTo.Length(), actorMovePercent);
        transformActor.Position = Transform.TransformPoint(Vector3.Normalize(place) * height); // not through the ball
        if (actorMovePercent >= 1)
        {
            actorMovePercent = 0;
            Manager.m_isActorMoving = false;
        }
    }

    private void PlaceFigure(string blockID)
    {
        if (blockID == lastBlockChche)
        {
            shouldChangePosImmediately = false;
        }
        if (blockID == lastBlockChche || Find(blockID) is not { } block)
        {
            return;
        }
        Find(lastBlockChche)?.isActor = false;
        block.isActor = true;
        lastBlockChche = blockID;
        var from = transformActor.Position;
        transformActor.SetParent(block.Transform, false);
        transformActor.LocalScale = new Vector3(FigureSize);
        transformActor.LocalPosition = Vector3.Zero;
        StandAll();
        if (shouldChangePosImmediately)
        {
            shouldChangePosImmediately = Manager.m_isActorMoving = false;
            return;
        }
        Turn(transformActor.Position - from);
        (actorPosFrom, actorPosTo) = (Transform.InverseTransformPoint(from), Transform.InverseTransformPoint(transformActor.Position));
        transformActor.Position = from;
        actorMovePercent = 0;
        Manager.m_isActorMoving = true;
    }

    private void StandAll()
    {
        foreach (var item in items)
        {
            StandIcon(item);
            if (item.isActor)
            {
                Face(transformActor, item);
            }
        }
    }

    private static void StandIcon(BallElementItem item)
    {
        if (item.gameObjectBlockInfo?.Transform is { } icon)
        {
            Face(icon, item);
            icon.Position = item.Transform.Position - icon.Forward * (item.isActor ? Room : 0);
        }
    }

    /// <summary>What stands on a block looks at the player, however the ball is turned.</summary>
    private static void Face(Transform thing, BallElementItem block)
    {
        if (CamerasMgr.Camera2RTCommon?.Transform is { } view)
        {
            var up = Vector3.Normalize(block.Transform.Forward + view.Up * Lean);
            var front = -view.Forward - view.Up;
            thing.Rotation = Rotations.Look(front - up * Vector3.Dot(front, up), up);
        }
    }

    /// <summary>The figure looks where it goes.</summary>
    private void Turn(Vector3 way)
    {
        var seen = Vector3.Transform(way, Quaternion.Conjugate(transformActor.Rotation));
        transformActor.Find("Actor")?.LocalRotation = Rotations.Look(new Vector3(seen.X, 0, seen.Z));
    }

    private static Transform Make(string model, Transform parent) => Hang(GetAssetByName<SceneObject>(FileSystem.GetPathOfPrefab(model)), parent);

    private static Transform Hang(SceneObject? template, Transform parent)
    {
        var made = template != null ? Instantiate(template) : new SceneObject("ElementEMPTY");
        made.Transform.SetParent(parent, false);
        LayerSystem.SetGameObjectLayer(made, LayerSystem.Layers.BallObject, LayerSystem.IgnoreLayerType.None);
        return made.Transform;
    }

    private static T? GetAssetByName<T>(string path) where T : EngineObject => AssetManager.AssetOfNoPool.LoadAssetNowNoAB(path, typeof(T)) as T;
}
