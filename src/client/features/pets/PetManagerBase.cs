using GameData;

namespace Game;

/// <summary>What a pet looks like.</summary>
public static partial class PetManagerBase
{
    public static int GetPlayerPetModel(int petId, int star, int wstar) =>
        DataReader<Pet>.Get(petId) is { } row ? GetPlayerPetModel(row, star, wstar) : 0;

    /// <param name="star">from 1</param>
    /// <param name="wstar">awakening stars: every second one brings another model</param>
    public static int GetPlayerPetModel(Pet dataPet, int star, int wstar)
    {
        if (wstar > 0 && (wstar - 1) / 2 is var stage && stage < dataPet.awakenModel.Count)
        {
            return dataPet.awakenModel[stage];
        }
        return star >= 1 && star <= dataPet.model.Count ? dataPet.model[star - 1] : dataPet.model.FirstOrDefault();
    }
}
