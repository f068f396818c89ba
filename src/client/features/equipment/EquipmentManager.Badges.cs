using GameData;
using Package;

namespace Game;

// Red dots: which part could become better now.
public partial class EquipmentManager
{
    /// <summary>The part levels that each star takes.</summary>
    private const string StarLevels = "boostStarLevel";

    /// <summary>Copper, silver and gold stones for stars.</summary>
    private static readonly int[] StarMaterials = [8, 9, 10];

    /// <summary>False once the player has looked.</summary>
    public Dictionary<EquipLibType.ELT, bool> CanShowStarUpTipPosDic { get; } = [];

    public Dictionary<EquipLibType.ELT, bool> CanShowEnchantmentTipPosDic { get; } = [];

    /// <summary>Slots of a part that have no red dot any more.</summary>
    public Dictionary<EquipLibType.ELT, List<int>> CanShowEnchantmentTipSlotsDic { get; } = [];

    public bool CheckBadageByPosAndEquipDetailedUIState(EquipLibType.ELT position, EquipDetailedUIState state) => state switch
    {
        EquipDetailedUIState.EquipStrengthen => CheckCanStrengthen(position),
        EquipDetailedUIState.EquipGem => GemManager.Instance.IsCanWearGem(position),
        EquipDetailedUIState.EquipStarUp => CheckCanShowStarUpTipByPos(position),
        EquipDetailedUIState.EquipEnchantment => CheckCanShowEnchantmentTipByPos(position),
        _ => false,
    };

    public bool CheckCanStrengthen(EquipLibType.ELT position)
    {
        if (!IsOn(SystemID.Equip, SystemID.EquipStrengthen)
            || GetLib(position) is not { } part
            || GetWorn(part) is not { } piece
            || GameTables.Instance.Row<zBuWeiQiangHua>(part.lv + 1) is not { cost: [var cost, ..] } next
            || EntityWorld.Instance.EntSelf?.Gold < cost)
        {
            return false;
        }
        return GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row || row.step >= next.openStep;
    }

    public bool CheckCanShowStrengthenTipAllPos() => AnyPart(CheckCanStrengthen);

    public void CheckCanShowEquipStrengthenPromoteWay() =>
        StrongerManager.Instance.UpdatePromoteWayDic((int)PromoteWayType.EquipCanStrength, CheckCanShowStrengthenTipAllPos());

    public bool CheckCanShowStarUpTipByPos(EquipLibType.ELT position)
    {
        if (!CanShowStarUpTipPosDic.GetValueOrDefault(position)
            || !IsOn(SystemID.Equip, SystemID.EquipStarUp)
            || !StarMaterials.Any(item => BackpackManager.Instance.OnGetGoodCount(item) > 0)
            || GetLib(position) is not { } part
            || GetWorn(part) is not { } piece
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row
            || row.level < EquipGlobal.GetCanStarUpMinLv()
            || piece.star >= row.starNum)
        {
            return false;
        }
        var levels = GameTables.Instance.Row<ShengXingJiChuPeiZhi>(StarLevels)?.value ?? [];
        return piece.star < levels.Count && part.lv >= levels[piece.star];
    }

    public bool CheckCanShowStarUpTipAllPos() => AnyPart(CheckCanShowStarUpTipByPos);

    public bool CheckCanShowEnchantmentTipByPos(EquipLibType.ELT position) =>
        CanShowEnchantmentTipPosDic.GetValueOrDefault(position)
        && EquipGlobal.GetEquipCfgDataByPos(position) is { } row
        && Enumerable.Range(0, row.enchantNum).Any(slot => CheckCanShowEnchantmentTipBySlotIndex(slot, position));

    public bool CheckCanShowEnchantmentTipAllPos() => AnyPart(CheckCanShowEnchantmentTipByPos);

    /// <summary>An empty slot and something that fits, or something better than what is in it.</summary>
    public bool CheckCanShowEnchantmentTipBySlotIndex(int slot, EquipLibType.ELT position)
    {
        if (!IsOn(SystemID.Equip, SystemID.EquipEnchantment)
            || !CanShowEnchantmentTipSlotsDic.TryGetValue(position, out var seen) || seen.Contains(slot)
            || GetWorn(GetLib(position)) is not { } piece
            || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(piece.cfgId) is not { } row
            || row.level < EquipGlobal.GetCanEnchantmentMinLv()
            || slot >= row.enchantNum)
        {
            return false;
        }
        var items = EquipGlobal.GetCanEnchantmentGoods(position, slot);
        return piece.enchantAttrs.ElementAtOrDefault(slot) is { attrId: > 0 } old
            ? items.Exists(goods => IsBetterEnchantment(goods.GetItemId(), old))
            : items.Count > 0;
    }

    /// <summary>The hundreds of an item's id are its grade.</summary>
    private static bool IsBetterEnchantment(int item, ExcellentAttr old)
    {
        var (grade, oldGrade) = (item / 100, old.attrId / 100);
        return grade > oldGrade
            || (grade == oldGrade && GameTables.Instance.Row<FuMoDaoJuShuXing>(old.attrId) is { runeValue: [_, var most, ..] } && old.value < most);
    }

    private static bool IsOn(params ReadOnlySpan<int> systems)
    {
        foreach (var system in systems)
        {
            if (!SystemOpenManager.IsSystemOn(system))
            {
                return false;
            }
        }
        return true;
    }

    private void ResetBadges()
    {
        for (var part = EquipLibType.ELT.Weapon; part <= EquipLibType.ELT.Part10; part++)
        {
            CanShowStarUpTipPosDic[part] = CanShowEnchantmentTipPosDic[part] = true;
            CanShowEnchantmentTipSlotsDic[part] = [];
        }
    }
}
