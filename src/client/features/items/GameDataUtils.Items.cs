using GameData;

namespace Game;

public static partial class GameDataUtils
{
    private const int EquipmentType = 1;
    private const int EnchantmentTab = 5;
    private const int EveryCareer = 999;

    private const int NoDescriptionText = 530589;
    private const int PositionsText = 530240;
    private const int EveryCareerText = 514099;
    private const string OwnCareerColor = "A55A41";

    /// <summary>Of equipment with the level that it takes to wear it, red while the player lacks that.</summary>
    public static string GetEquipItemNameAndLV(int cfgID, bool colorShow = false)
    {
        var item = ItemOf(cfgID);
        var name = GetItemName(item, colorShow);
        if (item?.firstType != EquipmentType || GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(cfgID) is not { level: var level })
        {
            return name;
        }
        var tag = "  LV." + level;
        return name + (EntityWorld.Instance.EntSelf?.Lv < level ? TextColorMgr.GetTextWithColor(tag, TextColorMgr.RGB.COC_Red) : tag);
    }

    public static string GetItemDesc1(int cfgId) => GetItemDesc1(ItemOf(cfgId));

    public static string GetItemDesc1(Items? dataItem) => dataItem is null ? "" : GetChineseContent(dataItem.describeId1);

    /// <summary>The description; of an enchantment also where it can go.</summary>
    public static string GetItemDescWithTab(Items dataItem, string color = "")
    {
        var text = GetChineseContent(dataItem.describeId1 < 1 ? NoDescriptionText : dataItem.describeId1);
        if (dataItem.tab == EnchantmentTab)
        {
            text += "\n\n";
            var positions = EquipGlobal.GetCanEnchantmentPosDesc(dataItem.id);
            if (positions.Length > 0)
            {
                text += GetChineseContent(PositionsText) + positions;
            }
        }
        return TextColorMgr.GetColor(text, color, "");
    }

    public static string GetItemProfession(int cfgId) => GetItemProfession(ItemOf(cfgId));

    /// <summary>The career that can use the item, red for all but the player's own.</summary>
    public static string GetItemProfession(Items? dataItem)
    {
        switch (dataItem?.career)
        {
            case null:
                return "";
            case 0 or EveryCareer:
                return GetChineseContent(EveryCareerText);
        }
        var name = UIUtils.GetRoleName(dataItem.career);
        return dataItem.career == EntityWorld.Instance.EntSelf?.TypeID
            ? TextColorMgr.GetColor(name, OwnCareerColor, "")
            : TextColorMgr.GetColorByID(name, TextColorMgr.RGB.Red);
    }

    /// <summary>The monsters of a library that the player's level has unlocked, in the table's order.</summary>
    public static List<int> GetAllMonsterIDByMonsterLibraryID(int libraryID)
    {
        var level = EntityWorld.Instance.EntSelf!.Lv;
        return DataReader<MonsterLibrary>.DataList.Where(row => row.librariesId == libraryID && row.unlockLv <= level).Select(row => row.monsterID).ToList();
    }

    /// <summary>The fashion that a commodity of the mall sells; empty when it sells none.</summary>
    public static string GetFashionIDByCommodityID(int commodityID) =>
        DataReader<ShiZhuangXiTong>.DataList.Find(row => row.mallID == commodityID)?.ID ?? "";
}
