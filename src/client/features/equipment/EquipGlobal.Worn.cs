using GameData;
using Package;

namespace Game;

// What the role owns and wears.
public static partial class EquipGlobal
{
    public static int GetEquipCfgIDByEquipID(long equipId) => GetEquipSimpleInfoByEquipID(equipId)?.cfgId ?? 0;

    public static zZhuangBeiPeiZhiBiao? GetEquipCfgDataByEquipID(long equipId) => Row<zZhuangBeiPeiZhiBiao>(GetEquipCfgIDByEquipID(equipId));

    /// <summary>Null where nothing is worn, as the next one.</summary>
    public static EquipSimpleInfo? GetWearingEquipSimpleInfoByPos(EquipLibType.ELT position) =>
        EquipmentManager.Instance.GetWorn(EquipmentManager.Instance.GetLib(position));

    public static zZhuangBeiPeiZhiBiao? GetEquipCfgDataByPos(EquipLibType.ELT position) => Row<zZhuangBeiPeiZhiBiao>(GetEquipCfgIDByPos(position));

    public static int GetEquipCfgIDByPos(EquipLibType.ELT position) => GetWearingEquipSimpleInfoByPos(position)?.cfgId ?? 0;

    public static bool IsWearing(EquipLibType.ELT position) => GetWearingEquipSimpleInfoByPos(position) is not null;

    public static int GetWearingEquipNumByMinColor(int color) => Worn.Count(worn => Row<Items>(worn.Piece.cfgId)?.color >= color);

    public static int GetWearingEquipNumByMinStep(int step) => Worn.Count(worn => Row<zZhuangBeiPeiZhiBiao>(worn.Piece.cfgId)?.step >= step);

    /// <summary>What views show of the piece worn there.</summary>
    public static Dictionary<string, string>? GetIconNamesByEquipPos(EquipLibType.ELT position, bool showItemColor = true) =>
        GetEquipCfgIDByPos(position) is > 0 and var id ? GetEquipIconNamesByEquipDataID(id, showItemColor) : null;

    public static bool IsContainHighLevel(List<long> ids) => ids.Exists(IsContainHighLevel);

    /// <summary>A piece in the bag that the role is still too weak for.</summary>
    public static bool IsContainHighLevel(long id) =>
        Row<zZhuangBeiPeiZhiBiao>(BackpackManager.Instance.OnGetGoodItemId(id)) is { } row && row.level > EntityWorld.Instance.EntSelf?.Lv;

    /// <summary>Pieces that a trader takes for payment.</summary>
    /// <param name="gogok">how many of their attributes are as good as they can be</param>
    public static List<EquipSimpleInfo> GetNPCShopEquipsData(int step, int quality, EquipLibType.ELT position, int gogok) =>
        EquipmentManager.Instance.GetLib(position)?.equips.FindAll(piece =>
            Row<Items>(piece.cfgId) is { } item && item.step == step && item.color == quality
            && SuitRules.CountBest(piece) == GetGogokCfgData(quality, gogok)) ?? [];

    /// <summary>No more than a quality can have.</summary>
    public static int GetGogokCfgData(int quality, int gogok) => quality >= 4 && gogok > Math.Min(quality - 3, 3) ? 0 : gogok;

    /// <summary>The pieces that the role wears, with the parts that wear them.</summary>
    private static IEnumerable<(EquipLib Part, EquipSimpleInfo Piece)> Worn =>
        from part in EquipmentManager.Instance.equipmentData?.equipLibs ?? []
        where part.type != EquipLibType.ELT.Experience
        let piece = EquipmentManager.Instance.GetWorn(part)
        where piece is not null
        select (part, piece);
}
