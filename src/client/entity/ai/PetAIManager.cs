using GameData;

namespace EntitySubSystem;

public class PetAIManager : AIManager
{
    protected override void GetAIDataByType()
    {
        if ((AIType.Length == 0 || ThinkInterval == 0) && DataReader<Pet>.Get(owner.TypeID) is { } pet)
        {
            (AIType, ThinkInterval) = (pet.aiId, pet.interval);
        }
    }

    /// <summary>Each has its side, or two of them would stand inside each other.</summary>
    protected override Vector3 FindPlaceBeside(ActorParent target) =>
        new XPoint(target.FixTransform).ApplyOffset(DataReader<Pet>.Get(owner.TypeID)?.summonOffset).position;
}
