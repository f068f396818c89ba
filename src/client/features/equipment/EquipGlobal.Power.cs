using GameData;
using Package;

namespace Game;

// What equipment and its development are worth, in attributes and in fighting power.
public static partial class EquipGlobal
{
    public static long CalculateFightingByIDAndValue(List<int>? ids, List<int>? values) =>
        CalculateFightingByIDAndValue(ids, values?.ConvertAll(value => (long)value));

    public static long CalculateFightingByIDAndValue(List<int>? ids, List<long>? values) =>
        ids is null || values is null ? 0 : FightingPower.Of(GameTables.Instance, ids.Zip(values));

    /// <summary>What a piece gives by itself on a part of this level.</summary>
    public static List<int> GetEquipmentProperties(int cfgId, int level)
    {
        if (Row<zZhuangBeiPeiZhiBiao>(cfgId) is not { } row || Row<Attrs>(row.attrBaseValue) is not { } plain)
        {
            return [];
        }
        var grow = Row<Attrs>(row.attrGrowValue);
        return [.. plain.values.Take(plain.attrs.Count).Select((value, i) => value + level * (grow?.values.ElementAtOrDefault(i) ?? 0))];
    }

    /// <summary>Of one more level of the part.</summary>
    public static long GetStrengthEquipFightting(EquipLibType.ELT position) =>
        Row<Attrs>(GetEquipCfgDataByPos(position)?.attrGrowValue ?? 0) is { } grow ? CalculateFightingByIDAndValue(grow.attrs, grow.values) : 0;

    public static long GetAllEquipAttrValue() => Worn.Sum(worn => (long)EquipmentManager.Instance.GetEquipFightingByEquipID(worn.Piece.equipId));

    public static long GetAllEquipDevelopAttrValue() => Worn.Sum(worn =>
        Row<Attrs>(Row<zZhuangBeiPeiZhiBiao>(worn.Piece.cfgId)?.attrGrowValue ?? 0) is { } grow
            ? CalculateFightingByIDAndValue(grow.attrs, grow.values.ConvertAll(value => (long)value * worn.Part.lv))
            : 0);

    public static long GetAllEquipStarUpAttrValue() => FightingPower.Of(
        GameTables.Instance,
        Worn.SelectMany(worn => worn.Piece.starAttrs).Where(attr => attr.attrId > 0).Select(attr => (attr.attrId, attr.value)));

    public static long GetAllEquipEnchantmentAttrValue() => Worn.Sum(worn => worn.Piece.enchantAttrs.Sum(attr =>
        Enchantments.AmountOf(GameTables.Instance, worn.Piece.cfgId, attr) is var (type, amount) && amount > 0
            ? FightingPower.Of(GameTables.Instance, [((int)type, amount)])
            : 0));
}
