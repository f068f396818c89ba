namespace Game;

/// <summary>The visible side of an entity.</summary>
public partial class ActorParent : Behaviour
{
    private bool isDisplayingByLayer;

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
}
