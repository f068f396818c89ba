namespace Game;

/// <summary>A pet that fights.</summary>
public class ActorPet : ActorParentContainer<EntityPet>
{
    protected override bool TurnsByItself => true;
}
