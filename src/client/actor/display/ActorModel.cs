namespace XEngineActor;

public enum ActorModelType
{
    None = 0,

    /// <summary>In a view.</summary>
    UI = 1,

    /// <summary>In a cut-scene.</summary>
    CG = 2,
}

/// <summary>
/// A model that belongs to no entity: one that a view shows, or an actor of a cut-scene. It stays invisible until its first
/// action really plays, so that nobody sees the pose in which it was pooled.
/// </summary>
public partial class ActorModel : Actor
{
    private readonly List<Renderer> renderers = [];
    private readonly FXSystem fxSystem = new();
    private AudioPlayer? audioPlayer;
    private Animator? mAnimator;
    private Vector3 _InitLocalPosition;
    private string modelLayer = LayerSystem.Layers.CameraRange;

    public ActorModelType ModelType { get; set; }

    /// <summary>Tells apart those who share a model in a cut-scene.</summary>
    public int nameId { get; set; }

    /// <summary>Ornaments stand still: they show at once, whatever their animation does.</summary>
    public bool m_bIsOrnament { get; set; }

    public bool IsShowing { get; private set; } = true;

    public string ModelLayer
    {
        get => modelLayer;
        set
        {
            modelLayer = value;
            SetGameObjectLayer();
        }
    }

    public Vector3 InitLocalPosition
    {
        get => _InitLocalPosition;
        set
        {
            _InitLocalPosition = value;
            ResetPosition();
        }
    }

    public Animator? GetAnimator()
    {
        if (!mAnimator && GetComponentInChildren<Animator>(true) is { } found)
        {
            mAnimator = found;
            found.ApplyRootMotion = false;
            AssetManager.AssetOfControllerManager.SetController(found, resGUID, EntityWorld.Instance.IsEntitySelfInBattle);
        }
        return mAnimator ? mAnimator : null;
    }

    public void SetGameObjectLayer() => LayerSystem.SetGameObjectLayer(SceneObject, modelLayer, LayerSystem.IgnoreLayerType.None);

    public void ResetPosition() => Transform.LocalPosition = _InitLocalPosition;

    public void ShowSelf(bool isShow)
    {
        if (IsShowing == isShow)
        {
            return;
        }
        IsShowing = isShow;
        foreach (var renderer in renderers)
        {
            if (renderer)
            {
                renderer.Enabled = isShow;
            }
        }
    }

    /// <summary>As the player drags over its picture: a pixel is a degree.</summary>
    public void Turn(PointerEvent drag)
    {
        if (this)
        {
            Transform.LocalRotation *= Rotations.FromEuler(0, -drag.Delta.X, 0);
        }
    }

    public void ShowShadow(bool isShow, int modelId) => ShadowController.ShowShadow(0, Transform, !isShow, modelId);

    protected override void OnCreate()
    {
        audioPlayer = XUtility.AddMissingComponent<AudioPlayer>(SceneObject);
        addColleague(fxSystem);
        renderers.AddRange(GetComponentsInChildren<Renderer>(true));
        ShowSelf(false);
        ResetAll();
    }

    protected override void Update()
    {
        CheckArrival();
        if (!IsFirstPlayActionEnd)
        {
            CheckCanShowModel();
        }
    }

    /// <summary>Its animator forgets what it played when it is switched off, and only who plays his action is seen.</summary>
    protected override void OnEnable()
    {
        if (CurActionName.Length > 0)
        {
            Play(CurActionName);
        }
    }

    protected override void OnDisable() => RemoveFxs();

    protected override void OnDestroy()
    {
        CancelEffects();
        deleteColleague(typeof(FXSystem));
        mEquipCustomizationer?.Release();
        base.OnDestroy();
    }

    /// <summary>As it stood before it did anything.</summary>
    private void ResetAll()
    {
        ResetPosition();
        fxSystem.OnRemoveActionFX(new RemoveActionFXCmd());
        effectPoints.Clear();
    }

    private void RemoveFxs()
    {
        fxSystem.RemoveAllFX();
        mEquipCustomizationer?.RemoveWeaponFX();
    }
}
