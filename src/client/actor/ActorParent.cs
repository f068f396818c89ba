namespace Game;

/// <summary>The visible side of an entity.</summary>
public partial class ActorParent : Actor
{
    private bool isDisplayingByLayer;
    private Animator animator;

    /// <summary>Its place is the entity's place in the world.</summary>
    public virtual Transform FixTransform => Transform;

    /// <summary>Shows it to the cameras of views, which draw one layer only.</summary>
    public bool IsDisplayingByLayer
    {
        get => isDisplayingByLayer;
        set
        {
            isDisplayingByLayer = value;
            var layer = value ? LayerSystem.Layers.CameraRange : LayerSystem.Layers.Default;
            LayerSystem.SetGameObjectLayer(FixTransform.SceneObject, layer, LayerSystem.IgnoreLayerType.FX);
        }
    }

    protected Animator FixAnimator => animator ? animator : animator = GetComponentInChildren<Animator>(true);

    public virtual EntityParent GetEntity() => null;

    /// <summary>Takes the animations that the place asks for: those of battle or those of the town.</summary>
    public virtual void ResetController()
    {
        if (GetEntity() is { } entity && FixAnimator is { } animated)
        {
            AssetManager.AssetOfControllerManager.SetController(animated, entity.FixModelID, entity.IsInBattle);
        }
    }

    protected override void Update()
    {
        if (GetEntity() != null)
        {
            MoveProcess();
        }
    }
}

/// <summary>An actor with the entity that owns it.</summary>
public abstract class ActorParentContainer<T> : ActorParent where T : EntityParent
{
    private T m_theEntity;

    public T theEntity
    {
        get => m_theEntity;
        set
        {
            m_theEntity = value;
            ResetController();
        }
    }

    public override EntityParent GetEntity() => theEntity;
}
