using GameData;
using Package;

namespace Game;

/// <summary>The tabs of the backpack, as the table of items numbers them.</summary>
public static class GoodsTab
{
    public const int None = 0;
    public const int Prop = 1;
    public const int Equiment = 2;
    public const int Gem = 3;
    public const int Fragment = 4;
    public const int Enchantment = 5;
    public const int RideSkill = 6;
    public const int TreasureMap = 7;
    public const int MAX = 7;
}

/// <summary>What can be done with an item. Below 1 it can't be used.</summary>
public static class GoodFunction
{
    public const int Treasure = 1;
    public const int OfflineEXPCard = 2;
    public const int RenameCard = 3;
    public const int Level = 4;
}

/// <summary>A stack in the bag, with the row that says what it is.</summary>
public class Goods(ItemInfo server)
{
    public ItemInfo ServerItem { get; } = server;

    /// <summary>Null for what the client's tables don't know.</summary>
    public Items? LocalItem { get; } = GameTables.Instance.Row<Items>(server.baseInfo.itemId);

    public int GetCount() => ServerItem.baseInfo.count;

    public int GetItemId() => ServerItem.baseInfo.itemId;

    public long GetLongId() => ServerItem.baseInfo.id;

    public Items? GetItem() => LocalItem;

    public ItemInfo GetItemInfo() => ServerItem;
}
