namespace Game;

// The layer of its model says whom it bumps into and which cameras draw it.
public partial class ActorParent
{
    private int dataLayerState;
    private int frameLayerState;
    private int redererLayerState;
    private bool isDisplayingByLayer;

    /// <summary>1: others walk through it, as its kind is. The next two say so for a moment of its animation and while it is hidden.</summary>
    public int DataLayerState
    {
        get => dataLayerState;
        set
        {
            dataLayerState = value;
            UpdateLayer();
        }
    }

    public int FrameLayerState
    {
        get => frameLayerState;
        set
        {
            frameLayerState = value;
            UpdateLayer();
        }
    }

    public int RedererLayerState
    {
        get => redererLayerState;
        set
        {
            redererLayerState = value;
            UpdateLayer();
        }
    }

    /// <summary>Shows it to the cameras of views, which draw one layer only.</summary>
    public bool IsDisplayingByLayer
    {
        get => isDisplayingByLayer;
        set
        {
            isDisplayingByLayer = value;
            if (value)
            {
                LayerSystem.SetGameObjectLayer(FixGameObject, LayerSystem.Layers.CameraRange, LayerSystem.IgnoreLayerType.FX);
            }
            else
            {
                UpdateLayer();
            }
        }
    }

    protected int LayerState => dataLayerState | frameLayerState | redererLayerState;

    public virtual void UpdateLayer()
    {
        if (!isDisplayingByLayer && GetEntity() is { } entity)
        {
            var layer = LayerSystem.GetGameObjectLayerName(entity.Camp, entity.LayerEntityNumber, LayerState);
            LayerSystem.SetGameObjectLayer(FixGameObject, layer, LayerSystem.IgnoreLayerType.FX);
        }
    }
}
