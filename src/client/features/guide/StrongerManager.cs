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
/// <param name="Fighting">the power that the role draws from it, of pets the sum of their levels</param>
/// <param name="Percent">of what who keeps up has at this level; 1 is all of it</param>
public record StrongerInfoData(StrongerType Type, int SystemID, long Fighting, float Percent);

/// <summary>Knows by what a role can become stronger, and where it lags behind its level.</summary>
public partial class StrongerManager : BaseSubSystemManager
{
    private const int Shown = 3;

    public static StrongerManager Instance { get; } = new();

    /// <summary>What the role should have at its level; null beyond the highest one.</summary>
    public static DangQianDengJiLiLunZhanLi? Standard => GameTables.Instance.Row<DangQianDengJiLiLunZhanLi>(EntityWorld.Instance.EntSelf?.Lv ?? 0);

    /// <summary>Of the features that are open to the role, the weakest first.</summary>
    public List<StrongerInfoData> GetCanShowStrongerDataList() =>
    [
        .. DataReader<BianQiangJieMianPeiZhi>.DataList
            .Where(row => row.close != 0 && SystemOpenManager.IsSystemOn(row.pathId))
            .Select(static row => Measure((StrongerType)row.type, row.pathId))
            .OrderBy(static way => way.Percent),
    ];

    public List<StrongerInfoData> GetLowest3StrongerData() => [.. GetCanShowStrongerDataList().Take(Shown)];

    public long GetFightingByStrongerType(StrongerType type) => type switch
    {
        StrongerType.Equip => EquipGlobal.GetAllEquipAttrValue(),
        StrongerType.EquipStrength => EquipGlobal.GetAllEquipDevelopAttrValue(),
        StrongerType.EquipStarUp => EquipGlobal.GetAllEquipStarUpAttrValue(),
        StrongerType.EquipEnchantment => EquipGlobal.GetAllEquipEnchantmentAttrValue(),
        StrongerType.Gem => GemGlobal.getAllGemAttrValue(),
        StrongerType.Wing => WingGlobal.GetCurrentWingFightingValue(),
        StrongerType.PetLevel => PetManager.Instance.GetFormationPetLevel(),
        StrongerType.PetUpgrade => PetManager.Instance.GetFormationAddFighting(),
        StrongerType.GodSoldier => GodSoldierManager.Instance.GetAllGodSoliderAttrValue(),
        StrongerType.Ride => RideManager.Instance.GetFightingOfActivation(),
        _ => 0,
    };

    public int GetStandardFightingByStrongerType(StrongerType type) => Look(type).Fighting;

    /// <summary>How to catch up.</summary>
    public string GetProgressDescByStrongerType(StrongerType type) => Standard is null
        ? ""
        : $"{Words.Of(GameTables.Instance.Row<BianQiangJieMianPeiZhi>((int)type)?.name3 ?? 0)}: <color=#ff7d4b>{Words.Of(Look(type).Advice)}</color>";

    private static StrongerInfoData Measure(StrongerType type, int system)
    {
        var fighting = Instance.GetFightingByStrongerType(type);
        var standard = Instance.GetStandardFightingByStrongerType(type);
        return new StrongerInfoData(type, system, fighting, standard < 1 ? 0 : (float)fighting / standard);
    }

    private static (int Fighting, int Advice) Look(StrongerType type) => Standard is not { } row ? default : type switch
    {
        StrongerType.Equip => (row.equip, row.equipExplain),
        StrongerType.EquipStrength => (row.strengthen, row.strengthenExplain),
        StrongerType.EquipStarUp => (row.equipStar, row.equipStarExplain),
        StrongerType.EquipEnchantment => (row.enchant, row.enchantExplain),
        StrongerType.Gem => (row.diamond, row.diamondExplain),
        StrongerType.Wing => (row.wing, row.wingExplain),
        StrongerType.PetLevel => (row.petLv, row.petLvExplain),
        StrongerType.PetUpgrade => (row.petStar, row.petStarExplain),
        StrongerType.GodSoldier => (row.shenBing, row.shenBingExplain),
        StrongerType.Ride => (row.ride, row.rideExplain),
        _ => default,
    };
}
