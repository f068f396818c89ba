namespace Game;

/// <summary>A monster that walks about outside of fights.</summary>
public class ActorWildMonster : ActorParentContainer<EntityCityMonster>
{
    protected override bool TurnsByItself => true;

    public override void ResetController() => SetController(true);

    /// <summary>People pass through it.</summary>
    public override void UpdateLayer()
    {
        if (!IsDisplayingByLayer)
        {
            LayerSystem.SetGameObjectLayer(FixGameObject, LayerSystem.Layers.CityPlayer, LayerSystem.IgnoreLayerType.FX);
        }
    }

    protected override void OnDestroy()
    {
        ActorVisibleManager.Instance.Remove(FixTransform);
        base.OnDestroy();
    }
}
