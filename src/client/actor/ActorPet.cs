namespace Game;

/// <summary>A pet that fights.</summary>
public class ActorPet : ActorParentContainer<EntityPet>
{
    protected override void Update()
    {
        if (theEntity != null)
        {
            MoveProcess();
            TurnToTarget();
        }
    }
}
