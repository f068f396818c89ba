using GameData;
using Package;

namespace Game;

/// <summary>What traders ask for: things, or pieces of equipment of a kind.</summary>
public static class NpcPrices
{
    private const int AnyPiece = -1;

    public static long CountOwned(NpcExchangeInfo price) =>
        price.cfgId == AnyPiece ? Find(price.equipParams).Count : BackpackManager.Instance.OnGetGoodCount(price.cfgId);

    /// <summary>A piece that fits, the player's own if there is one.</summary>
    public static int ItemOf(NpcExchangeInfo price)
    {
        if (price.cfgId != AnyPiece)
        {
            return price.cfgId;
        }
        var wanted = price.equipParams;
        return Find(wanted) is [var own, ..] ? own.cfgId : DataReader<zZhuangBeiPeiZhiBiao>.DataList.Find(row =>
            row.occupation == EntityWorld.Instance.EntSelf!.TypeID && row.step == wanted.step && row.position == wanted.position
            && GameTables.Instance.Row<Items>(row.id)?.color == wanted.quality)?.id ?? 0;
    }

    public static bool CanTake(NpcGoodsInfo goods) =>
        goods.stock != 0 && EntityWorld.Instance.EntSelf!.Reputation >= goods.reputation && goods.exchangeInfo.TrueForAll(static price => CountOwned(price) >= price.count);

    /// <summary>What the role wears isn't for sale.</summary>
    private static List<EquipSimpleInfo> Find(EquipParamInfo wanted)
    {
        var part = (EquipLibType.ELT)wanted.position;
        var worn = EquipGlobal.GetWearingEquipSimpleInfoByPos(part);
        return EquipGlobal.GetNPCShopEquipsData(wanted.step, wanted.quality, part, wanted.betterQuality).FindAll(piece => piece.equipId != worn?.equipId);
    }
}
