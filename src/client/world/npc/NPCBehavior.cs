using GameData;

namespace Game;

/// <summary>
/// What one that the client puts into the town is and does: its model, its bodies, its place. The gates, gathering points
/// and people are kinds of it.
/// </summary>
public abstract partial class NPCBehavior
{
    /// <summary>By which its name and its bubbles know it.</summary>
    protected int id;

    private readonly List<int> asyncModelIDs = [];

    public Transform Transform { get; protected set; } = null!;

    /// <summary>For those who move by themselves.</summary>
    public virtual bool EnableUpdate => false;

    /// <summary>Builds it. Its model comes later.</summary>
    public abstract void Init(int theID, int modelID, Transform root);

    /// <summary>Puts it where it belongs: at first, and again when the ground of a new scene is there.</summary>
    public abstract void ApplyDefaultState();

    public virtual void Release()
    {
        asyncModelIDs.ForEach(GameObjectLoader.Instance.PoolRecycle);
        asyncModelIDs.Clear();
    }

    /// <summary>The player's role has come near, or has gone again.</summary>
    public virtual void OnEnter()
    {
    }

    public virtual void OnExit()
    {
    }

    /// <summary>The player has tapped it.</summary>
    public virtual void OnSeleted()
    {
    }

    public virtual int GetState() => 0;

    public virtual void UpdateState(object state)
    {
    }

    public virtual void Update()
    {
    }

    public virtual void UpdateHeadInfoState()
    {
    }

    /// <summary>Without a row of the model nobody is called.</summary>
    protected void GetAsyncModel(int modelID, Action<AvatarModel> callback)
    {
        if (GameTables.Instance.Row<AvatarModel>(modelID) is not { } row)
        {
            return;
        }
        asyncModelIDs.Add(GameObjectLoader.Instance.Get(row.path, model =>
        {
            if (model == null)
            {
                Log.Error("no model at " + row.path);
                return;
            }
            PutOn(model, row);
            callback(row);
        }));
    }

    /// <param name="position">centimetres, the second one from which height to look for the ground</param>
    /// <param name="face">hundredths of a degree</param>
    protected void Place(List<int> position, List<int> face)
    {
        if (position is [var x, var y, var z, ..])
        {
            Transform.Position = PosDirUtility.ToTerrainPoint(new Vector2(x, z) * 0.01f, y * 0.01f);
        }
        if (face is [var pitch, var yaw, var roll, ..])
        {
            Transform.EulerAngles = new Vector3(pitch, yaw, roll) * 0.01f;
        }
    }

    /// <summary>Notices the player's role within a shape of the tables.</summary>
    protected Collider? CreateTrigger(List<int> shape)
    {
        var agent = AddPart("triggerAgent");
        agent.AddComponent<NPCTriggerReceiver>();
        var collider = CreateCollider(agent, shape);
        if (collider != null)
        {
            collider.IsTrigger = true;
        }
        return collider;
    }

    /// <summary>Stands in everybody's way.</summary>
    protected Collider? CreateBody(List<int> shape) => CreateCollider(AddPart("notTriggerAgent"), shape);

    /// <param name="args">centimetres: 1 and the middle and size of a box, or 2 and the middle and radius of a ball</param>
    internal static Collider? CreateCollider(SceneObject go, List<int> args)
    {
        switch (args)
        {
            case [1, var x, var y, var z, var width, var height, var depth, ..]:
                var box = XUtility.AddMissingComponent<BoxCollider>(go);
                (box.Center, box.Size) = (new Vector3(x, y, z) * 0.01f, new Vector3(width, height, depth) * 0.01f);
                return box;
            case [2, var x, var y, var z, var radius, ..]:
                var ball = XUtility.AddMissingComponent<SphereCollider>(go);
                (ball.Center, ball.Radius) = (new Vector3(x, y, z) * 0.01f, radius * 0.01f);
                return ball;
            default:
                return null;
        }
    }

    /// <param name="name">a text; 0 for one without a name</param>
    protected void ShowHeadInfo(int actorType, AvatarModel model, int name)
    {
        BillboardManager.Instance.AddBillboardsInfo(actorType, Transform, model.height_HP, id, false, true, true);
        if (name != 0)
        {
            HeadInfoManager.Instance.SetName(id, Words.Of(name));
        }
    }

    private SceneObject AddPart(string name)
    {
        var part = new SceneObject(name) { Layer = LayerSystem.NameToLayer(LayerSystem.Layers.NPC) };
        part.Transform.SetParent(Transform, false);
        return part;
    }

    private void PutOn(SceneObject model, AvatarModel row)
    {
        model.Name = row.id.ToString();
        Transform.LocalScale = new Vector3(row.scale);
        model.Transform.SetParent(Transform, false);
        (model.Transform.LocalPosition, model.Transform.LocalRotation, model.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        LayerSystem.SetGameObjectLayer(model, LayerSystem.Layers.NPC, LayerSystem.IgnoreLayerType.FX);
        foreach (var body in model.GetComponentsInChildren<CharacterController>(true))
        {
            body.Enabled = false; // it has its own, from the tables
        }
        if (model.GetComponentInChildren<Animator>(true) is { } found)
        {
            animator = found;
            found.Culling = row.alwaysVisible >= 1 ? AnimatorCulling.Always : AnimatorCulling.WhenVisible;
            AssetManager.AssetOfControllerManager.SetController(found, row.id, false);
        }
        model.SetActive(true);
    }
}
