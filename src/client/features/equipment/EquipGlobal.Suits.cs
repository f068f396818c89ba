using GameData;
using Package;

namespace Game;

// Suits: sets that belong together by themselves, and pieces that are forged to.
public static partial class EquipGlobal
{
    private const int HighestQuality = 6;

    /// <summary>How many tiers of its set are reached, with this piece worn.</summary>
    public static int GetSuitLv(int cfgId)
    {
        if (Row<zZhuangBeiPeiZhiBiao>(cfgId) is not { firstGroupId: > 0 } row || Row<zTaoZhuangPeiZhi>(row.firstGroupId) is not { } suit)
        {
            return 0;
        }
        var pieces = 1 + EquipmentManager.listWearingID.Count(id => id != cfgId && Row<zZhuangBeiPeiZhiBiao>(id)?.firstGroupId == row.firstGroupId);
        return suit.startCondition.Count(needed => needed <= pieces);
    }

    public static bool CheckEquipCanForging(EquipLibType.ELT position) =>
        GetWearingEquipSimpleInfoByPos(position) is { } piece && SuitRules.CanForge(GameTables.Instance, piece);

    /// <param name="isSelectHigh">those of the highest quality, not those one below</param>
    public static List<EquipLibType.ELT> GetCanForgeEquipPosList(bool isSelectHigh) =>
    [
        .. Worn.Where(worn => Row<Items>(worn.Piece.cfgId)?.color is { } color && (isSelectHigh ? color >= HighestQuality : color == HighestQuality - 1))
            .Select(worn => worn.Part.type)
            .Where(CheckEquipCanForging),
    ];

    public static bool CheckForgeMaterialIsEnough(long equipId) =>
        GetEquipForgeCfgData(equipId) is { } suit && suit.suitcost.TrueForAll(cost => BackpackManager.Instance.OnGetGoodCount(cost.key) >= cost.value);

    /// <summary>What each number of worn pieces of such a suit gives.</summary>
    public static List<TaoZhuangDuanZhu> GetEquipSuitAttrList(EquipLibType.ELT position)
    {
        if (GetEquipCfgDataByPos(position) is not { } row)
        {
            return [];
        }
        var color = Row<Items>(row.id)?.color ?? 0;
        return DataReader<TaoZhuangDuanZhu>.DataList.FindAll(suit => suit.suitStep == row.step && suit.suitQuality == color);
    }

    public static int GetEquipSuitNumByID(int suitId) => Worn.Count(worn => worn.Piece.suitId == suitId);

    public static int GetEquipSuitMaxNum(int suitId) =>
        DataReader<TaoZhuangDuanZhu>.DataList.Where(suit => suit.suitId == suitId).Select(suit => suit.suitNeedNum).DefaultIfEmpty().Max();

    public static bool CheckSuitIsActive(int id) => EquipmentManager.Instance.EquipSuitActiveIndexIds?.Contains(id) ?? false;

    /// <summary>The same tier of the suit of another quality is active.</summary>
    public static bool CheckLowSuitIsActive(int id) =>
        Row<TaoZhuangDuanZhu>(id) is { suitQuality: not HighestQuality } suit
        && DataReader<TaoZhuangDuanZhu>.DataList.Find(other =>
            other.suitNeedNum == suit.suitNeedNum && other.suitStep == suit.suitStep
            && other.suitId != suit.suitId && other.suitQuality != suit.suitQuality) is { } low
        && CheckSuitIsActive(low.id);
}
