using GameData;
using Package;

namespace Game;

/// <summary>Questions about equipment that many views ask.</summary>
public static partial class EquipGlobal
{
    private const EquipLibType.ELT EveryPart = 0;
    private const int Thousandths = 0; // value type of an enchantment

    /// <summary>The positions that an enchantment can go on, by name.</summary>
    public static string GetCanEnchantmentPosDesc(int itemID) =>
        Row<FuMoDaoJuShuXing>(itemID) is { } rune
            ? string.Join("、", rune.position.Where(position => position is >= 0 and <= 10).Select(position => Words.Of(PartName((EquipLibType.ELT)position))))
            : "";

    /// <summary>The text of its name.</summary>
    public static int PartName(EquipLibType.ELT part) => part == EveryPart ? 530248 : 14000 + (int)part;

    /// <summary>The role's level from which pieces can be enchanted, and get stars.</summary>
    public static int GetCanEnchantmentMinLv() => Setting("enchantLv");

    public static int GetCanStarUpMinLv() => GameTables.Instance.Row<ShengXingJiChuPeiZhi>("equipLv")?.num ?? 0;

    /// <summary>What is in the bag for a part, one of a kind.</summary>
    public static List<Goods> GetCanEnchantmentGoods(EquipLibType.ELT position, int currentSlot) => EquipmentManager.Instance.GetLib(position) is null ? [] :
    [
        .. BackpackManager.Instance.AllGoods[GoodsTab.Enchantment]
            .Where(goods => Row<FuMoDaoJuShuXing>(goods.GetItemId()) is { } rune && (rune.position.Contains((int)position) || rune.position.Contains((int)EveryPart)))
            .DistinctBy(goods => goods.GetItemId()),
    ];

    /// <summary>"Attack +12"; per mille of what the piece has as per cent. Empty for what is no enchantment.</summary>
    public static string GetEnchantmentDesc(ExcellentAttr? attr)
    {
        if (Row<FuMoDaoJuShuXing>(attr?.attrId ?? 0) is not { } rune)
        {
            return "";
        }
        return $"{AttrUtility.GetAttrName(rune.runeAttr)} +{(rune.valueType == Thousandths ? $"{attr!.value / 10m:0.##}%" : attr!.value)}";
    }

    private static int Setting(string key) => GameTables.Instance.Row<zZhuangBeiSheZhi>(key) is { } row ? GameDataUtils.ToNumber(row.value) : 0;
}
