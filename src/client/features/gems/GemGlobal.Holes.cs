using GameData;
using Package;

namespace Game;

/// <summary>Gems of one stack of the bag.</summary>
/// <param name="gemId">the stack's id</param>
public sealed record MaterialGem(int typeId, long gemId, int count);

// Holes in equipment, numbered from 1 on, and the gems that fit them.
public static partial class GemGlobal
{
    private const int Closed = -1;

    /// <summary>Null for a closed hole.</summary>
    public static GemEmbedInfo? GetGemInfo(EquipLibType.ELT part, int hole) => GemManager.Instance.equipSlots[(int)part - 1, hole - 1];

    /// <summary>What it takes to open the hole; -1 for one that never opens.</summary>
    public static int GetSlotUnlockRequireBatchLv(EquipLibType.ELT part, int hole) => HoleRow(part, hole)?.openingCondition ?? Closed;

    /// <summary>In the colour of the first kind of gem that fits.</summary>
    public static SpriteRenderer? GetGemItemFrameSprite(EquipLibType.ELT part, int hole) =>
        HoleRow(part, hole)?.gemType is [var kind, ..] ? ResourceManager.GetIconSprite(GetGemItemFrameName(kind)) : ResourceManagerBase.GetNullSprite();

    public static string GetGemItemFrameName(int quality) => quality switch
    {
        1 => "jewel_box_icon_white",
        2 => "jewel_box_icon_blue",
        3 => "jewel_box_icon_yellow",
        4 => "jewel_box_icon_green",
        5 => "jewel_box_icon_orange",
        6 => "jewel_box_icon_purple",
        _ => "frame_icon_small2",
    };

    /// <summary>The gems of the bag that fit: kind by kind, the highest level first.</summary>
    public static List<MaterialGem> GetMaterialGems(EquipLibType.ELT part, int hole) =>
    [
        .. from gem in GemsFor(part, hole)
           orderby gem.Row.type, gem.Row.lv descending
           select new MaterialGem(gem.Row.id, gem.Goods.GetLongId(), gem.Goods.GetCount()),
    ];

    /// <summary>A gem of the bag fits the empty hole, or is a higher one of the same kind.</summary>
    public static bool IsCanWearGem(EquipLibType.ELT part, int hole) => GetGemInfo(part, hole) is { } inlaid
        && GemsFor(part, hole).Any(gem => inlaid.typeId < 1 || (gem.Row.type == Row(inlaid.typeId)?.type && gem.Row.id > inlaid.typeId));

    /// <summary>A gem of the bag fits an empty hole of the part.</summary>
    public static bool CheckCanShowTip(EquipLibType.ELT part) =>
        Enumerable.Range(1, GemManager.SLOT_COUNT).Any(hole => GetGemInfo(part, hole) is { typeId: < 1 } && GemsFor(part, hole).Any());

    /// <summary>What they add to the role's fighting power.</summary>
    public static long getAllGemAttrValue() => Inlaid.Sum(gem =>
        GameTables.Instance.Row<Attrs>(gem.propertyType) is { } row ? EquipGlobal.CalculateFightingByIDAndValue(row.attrs, row.values) : 0);

    /// <summary>"Attack +12", a line for each attribute.</summary>
    public static List<string> GetStrAttrs(int itemId) => GameTables.Instance.Row<Attrs>(GetAttrId(itemId)) is { } row
        ? [.. row.attrs.Zip(row.values, static (type, value) => AttrUtility.GetStandardAddDesc(type, value, TextColorMgr.RGB.COC_Orange))]
        : [];

    private static IEnumerable<BaoShiShengJi> Inlaid => GemManager.Instance.equipSlots.Cast<GemEmbedInfo?>().Select(gem => Row(gem?.typeId ?? 0)).OfType<BaoShiShengJi>();

    /// <summary>Those that the role may use. A dot for others couldn't be cleared.</summary>
    private static IEnumerable<(Goods Goods, BaoShiShengJi Row)> GemsFor(EquipLibType.ELT part, int hole) =>
        from goods in BackpackManager.Instance.AllGoods[GoodsTab.Gem]
        let row = Row(goods.GetItemId())
        where row != null && IsGemEnoughLv(row.id) && HoleRow(part, hole)?.gemType.Contains(row.type) == true
        select (goods, row);

    private static BaoShiKongPeiZhi? HoleRow(EquipLibType.ELT part, int hole) =>
        DataReader<BaoShiKongPeiZhi>.DataList.Find(row => row.position == (int)part && row.slotOpen == hole);
}
