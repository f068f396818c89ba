namespace Game;

public class EntityPet : EntityParent
{
    public override bool IsEntityPetType => true;
}
