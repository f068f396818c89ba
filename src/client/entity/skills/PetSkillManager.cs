using GameData;

namespace EntitySubSystem;

public class PetSkillManager : SkillManager
{
    /// <summary>The skill with which a pet comes into the field.</summary>
    public const int DebutSkillIndex = 4;

    public override void OnCreate(EntityParent owner)
    {
        base.OnCreate(owner);
        PositiveSkillInterval = DataReader<Pet>.Get(owner.TypeID)?.skillInterval ?? 0;
    }
}
