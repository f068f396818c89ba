using GameData;

namespace Game;

/// <summary>What an item gives, in lines for tips. Null where there is nothing to tell.</summary>
public partial class BackpackManager
{
    private const int Gems = 5; // first type
    private const int Equipment = 1; // second type
    private const int Blanks = 3;

    public static string GetNameColor(int colorId) => "#" + TextColorMgr.RGB.GetRGB(colorId);

    public List<string>? GetItemAttr(Items? dataItem) => dataItem switch
    {
        null => null,
        { tab: GoodsTab.Enchantment } when GameTables.Instance.Row<FuMoDaoJuShuXing>(dataItem.id) is { } enchantment => [Describe(enchantment)],
        { firstType: Gems } => GetItemAttrText(GemGlobal.GetAttrId(dataItem.id)),
        _ => GetItemAttrText(dataItem.atti),
    };

    /// <param name="attId">a row of attributes</param>
    public List<string>? GetItemAttrText(int attId) =>
        GameTables.Instance.Row<Attrs>(attId) is { } row ? Lines(row.attrs, row.values) : null;

    /// <summary>What the whole set gives that a piece of equipment belongs to.</summary>
    public List<string>? GetItemSuit(Items? dataItem) =>
        dataItem is { secondType: Equipment }
        && GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(dataItem.id) is { firstGroupId: > 0 } piece
        && GameTables.Instance.Row<zTaoZhuangPeiZhi>(piece.firstGroupId) is { } suit
            ? Lines(suit.effectId, suit.effectValue)
            : null;

    private static List<string> Lines(List<int> types, List<int> values) =>
        [.. types.Zip(values, (type, value) => AttrUtility.GetStandardAddDesc(type, value, TextColorMgr.RGB.COC_Orange, Blanks))];

    /// <summary>The row holds both ends of the range, with a semicolon between them.</summary>
    private static string Describe(FuMoDaoJuShuXing enchantment) =>
        AttrUtility.GetAttrName(enchantment.runeAttr) + "   "
        + TextColorMgr.GetTextWithColor(enchantment.describe.Replace(";", " - "), TextColorMgr.RGB.COC_Orange);
}
