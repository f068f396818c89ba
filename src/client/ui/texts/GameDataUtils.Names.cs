/*
 * Builds the display names of items. The GetItemName overloads, by id or by row, end in
 * GetItemNameAndNum, which adds the count and lets GetItemNameCustom put the colour around both.
 */
using GameData;

namespace Game;

// What things are called.
public static partial class GameDataUtils
{
    /// <summary>
    /// An id without a row gives an empty name.
    /// </summary>
    public static string GetItemName(int cfgId, bool colorShow = true, long num = 0) => GetItemNameAndNum(ItemOf(cfgId), colorShow, num);

    public static string GetItemName(Items? dataItem, bool colorShow = true) => GetItemNameAndNum(dataItem, colorShow);

    /// <summary>The name in the colour of its quality, with "x3" behind it for three.</summary>
    public static string GetItemNameAndNum(Items? dataItem, bool colorShow = true, long num = 0)
    {
        if (dataItem is null)
        {
            return "";
        }
        var name = GetChineseContent(dataItem.name);
        if (num > 0)
        {
            name += "x" + num;
        }
        return colorShow ? GetItemNameCustom(dataItem, name) : name;
    }

    /// <summary>
    /// Without a row there is no quality to colour by, so the name comes back as it is.
    /// </summary>
    public static string GetItemNameCustom(Items? dataItem, string itemName) =>
        dataItem is null ? itemName : TextColorMgr.GetColorByQuality(itemName, dataItem.color);

    private static Items? ItemOf(int cfgId) => GameTables.Instance.Row<Items>(cfgId);
}
