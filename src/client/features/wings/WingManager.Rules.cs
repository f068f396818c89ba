using GameData;

namespace Game;

// What the tables say of wings, and what the player can do with them now.
public partial class WingManager
{
    public static wings? GetWingInfo(int id) => GameTables.Instance.Row<wings>(id);

    /// <summary>All but the one that grows.</summary>
    public static List<wings> GetSelectWingInfos() => DataReader<wings>.DataList.FindAll(static row => row.id != WINGSYS_WINGID);

    public static List<wingLv> GetWingLvInfos(int id) => DataReader<wingLv>.DataList.FindAll(row => row.id == id);

    public static wingLv? GetWingLvInfo(int id, int lv) => DataReader<wingLv>.DataList?.Find(row => row.id == id && row.lv == lv);

    /// <summary>0 for what the player hasn't got.</summary>
    public static int GetWingLv(int id) => Instance.Find(id)?.lv ?? 0;

    public static bool IsMaxWingLv(int id, int lv) => GetWingLvInfo(id, lv) is not { } row || row.nextLv == row.lv;

    /// <summary>The rank that the next level asks for.</summary>
    public static int GetNextJobLv(int id, int lv) => GetWingLvInfo(id, lv + 1)?.JobLv ?? 0;

    /// <summary>The model that a role wears; 0 without wings.</summary>
    public static int GetWingModel(int wingId, int wingLv) => wingId switch
    {
        0 => 0,
        WINGSYS_WINGID => GetWingLvInfo(wingId, wingLv)?.model ?? 0,
        _ => GetWingInfo(wingId)?.model ?? 0,
    };

    /// <summary>The first level of each look of a wing.</summary>
    public static List<wingLv> GetLooks(int id) => [.. GetWingLvInfos(id).Where(static row => row.lv > 0).DistinctBy(static row => row.model)];

    public static bool IsCanActiveWing(int id) =>
        GetWingLv(id) == 0 && GetWingInfo(id) is { activation: [var price, ..] } && ItemCost.IsEnough(price.key, price.value);

    public static bool IsCanUpgradeWing(int id)
    {
        var lv = GetWingLv(id);
        return lv > 0 && !IsMaxWingLv(id, lv) && RankUpChangeManager.Instance.CurRank >= GetNextJobLv(id, lv)
            && GetWingLvInfo(id, lv) is { update: [var price, ..] } && ItemCost.IsEnough(price.key, price.value);
    }

    /// <summary>The wing that grows is there, for a costume to cover.</summary>
    public static bool IsWingSysOnAndActivation() => IsSystemOn() && GetWingLv(WINGSYS_WINGID) > 0;

    public static bool IsSystemOn() => SystemOpenManager.IsSystemOn(SystemID.Wing);

    /// <summary>For the wing that grows.</summary>
    public static bool CheckPage1Badge() => IsSystemOn() && (IsCanActiveWing(WINGSYS_WINGID) || IsCanUpgradeWing(WINGSYS_WINGID));

    /// <summary>For the collection.</summary>
    public static bool CheckPage2Badge() => IsSystemOn() && GetSelectWingInfos().Exists(static row => IsCanActiveWing(row.id));

    public static bool CheckAllBadge() => CheckPage1Badge() || CheckPage2Badge();

    public static bool IsWorn(int id) => EntityWorld.Instance.EntSelf?.Decorations is { } look && look.wingId == id;

    /// <summary>Seconds; 0 for those that stay.</summary>
    public static int GetWingRemainTime(int id) => Instance.Find(id) is { overdueUtc: > 0 } wing ? TimeManager.Instance.GetRemainSecond(wing.overdueUtc) : 0;
}
