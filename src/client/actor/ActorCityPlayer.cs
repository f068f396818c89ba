namespace Game;

/// <summary>Another player's role in town. It walks from one place to the next that the server tells.</summary>
public class ActorCityPlayer : ActorParentContainer<EntityCityPlayer>
{
    protected override uint RunOnTime => 350;

    public override void ResetController() => SetController(false);

    /// <summary>It stays on the layer of people in town.</summary>
    public override void UpdateLayer()
    {
    }

    protected override void Update()
    {
        if (theEntity != null)
        {
            MoveProcess();
            UpdateElevationRotator();
        }
    }
}
