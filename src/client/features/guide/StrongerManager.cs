using GameData;

namespace Game;

/// <summary>What a role draws its power from.</summary>
public enum StrongerType
{
    Equip = 1,
    EquipStrength = 2,
    EquipStarUp = 3,
    EquipEnchantment = 4,
    Gem = 5,
    Wing = 6,
    PetLevel = 7,
    PetUpgrade = 8,
    GodSoldier = 9,
    Ride = 10,
}

/// <param name="SystemID">the feature that it belongs to</param>
public record StrongerInfoData(StrongerType Type, int SystemID);

/// <summary>Knows by what a role can become stronger.</summary>
public partial class StrongerManager : BaseSubSystemManager
{
    private const int Shown = 3;

    public static StrongerManager Instance { get; } = new();

    /// <summary>Of the features that are open to the role.</summary>
    public List<StrongerInfoData> GetLowest3StrongerData() =>
    [
        .. DataReader<BianQiangJieMianPeiZhi>.DataList
            .Where(row => row.close != 0 && SystemOpenManager.Instance.IsSystemOn(row.pathId))
            .Select(row => new StrongerInfoData((StrongerType)row.type, row.pathId))
            .Take(Shown),
    ];
}
