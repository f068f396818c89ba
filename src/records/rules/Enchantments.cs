#nullable enable

using GameData;
using Package;
using AttrType = GameData.AttrType;

namespace Rules;

/// <summary>What enchantments add to the piece that they are on.</summary>
public static class Enchantments
{
    private const int OfBase = 1; // Attrtype of those that raise what the piece was made with
    private const int Thousandths = 0; // value type

    /// <summary>An empty slot adds nothing.</summary>
    public static (AttrType Type, long Amount) AmountOf(ITables tables, int piece, ExcellentAttr enchantment)
    {
        if (tables.Row<FuMoDaoJuShuXing>(enchantment.attrId) is not { } rune)
        {
            return default;
        }
        return ((AttrType)rune.runeAttr, rune is { Attrtype: OfBase, valueType: Thousandths }
            ? enchantment.value * BaseOf(tables, piece, rune.runeAttr) / 1000
            : enchantment.value);
    }

    private static int BaseOf(ITables tables, int piece, int type) =>
        tables.Row<Attrs>(tables.Row<zZhuangBeiPeiZhiBiao>(piece)?.attrBaseValue ?? 0) is { } plain
            ? plain.values.ElementAtOrDefault(plain.attrs.IndexOf(type))
            : 0;
}
