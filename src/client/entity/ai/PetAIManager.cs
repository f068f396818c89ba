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
}
