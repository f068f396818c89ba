namespace Game;

/// <summary>Another player's role in town. It walks from one place to the next that the server tells.</summary>
public class ActorCityPlayer : ActorParentContainer<EntityCityPlayer>
{
    protected override uint RunOnTime => 350;

    public override void ResetController() => SetController(false);

    /// <summary>In town people pass through each other.</summary>
    public override void UpdateLayer()
    {
        if (!IsDisplayingByLayer)
        {
            LayerSystem.SetGameObjectLayer(FixGameObject, LayerSystem.Layers.CityPlayer, LayerSystem.IgnoreLayerType.FX);
        }
    }

    protected override void Update()
    {
        base.Update();
        UpdateElevationRotator();
    }

    protected override void OnDestroy()
    {
        ActorVisibleManager.Instance.Remove(FixTransform);
        base.OnDestroy();
    }
}
