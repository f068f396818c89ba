using System.Globalization;
using GameData;

namespace Game;

public static partial class PetManagerBase
{
    /// <summary>It may not come along to the fight that is being prepared.</summary>
    public static bool IsPetLimit(Pet dataPet) => InstanceManagerUI.GetInstanceLimitPetType() is > 0 and var barred && dataPet.petType == barred;

    /// <summary>The role's levels at which the formations open.</summary>
    public static List<int> GetFormationLvs() =>
        [.. (DataReader<GlobalParams>.Get("formationOpenLv")?.value ?? "1").Split(';').Select(level => int.Parse(level, CultureInfo.InvariantCulture))];
}
