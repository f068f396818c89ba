/*
 * Holds the rows of the game's shop data: the market, NPC shops, the store, VIP levels and cards,
 * and price lists for gold and further tries. The classes carry data without logic. protobuf-net
 * fills them by the numbers in ProtoMember, so a property can be renamed without touching stored
 * data, while changing its number or type breaks the link to it. Tables are joined by plain ids: a
 * market shop leads through its pool to goods, and from there to items and currencies. Lists start
 * empty and are filled in place, so they are not null when the data has no entries.
 */
namespace GameData;

/// <summary>Shops of the market.</summary>
[ProtoContract]
public class ShangChengBiao : Record
{
    /// <summary>
    /// Marked required, so it is written even when it is 0. A number that is absent from the data
    /// keeps 0, so after loading a missing value and a stored 0 look the same.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int title { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int heading { get; set; }
    [ProtoMember(6), RefersTo<HuoBi>] public int moneyType { get; set; } // MoneyType; 0: none
    [ProtoMember(7)] public List<string> RefreshTime { get; } = [];
    [ProtoMember(8)] public int initiativeRefresh { get; set; } // 1: can be restocked by hand
    /// <summary>
    /// Holds pool numbers, not goods: a number picks the ShangPinKu rows whose commodityPool equals
    /// it, and these name the goods. With rows (pool 3, goods 50) and (pool 3, goods 51), an entry
    /// of 3 can draw both.
    /// </summary>
    [ProtoMember(9), RefersTo<ShangPinKu>] public List<int> commodityPool { get; } = [];
    [ProtoMember(10)] public List<int> commodityQuantity { get; } = [];
    /// <summary>
    /// The currency of a restock is kept here, while the amount is in the price list that
    /// refreshPrice points to, so both are needed to charge for one.
    /// </summary>
    [ProtoMember(11), RefersTo<HuoBi>] public int refreshCostType { get; set; }
    [ProtoMember(12), RefersTo<ShouDongShuaXinFeiYong>] public int refreshPrice { get; set; } // refreshPriceId of ShouDongShuaXinFeiYong
    [ProtoMember(13)] public int openLevel { get; set; }
    [ProtoMember(14)] public List<int> activeRefreshTime { get; } = [];
}

/// <summary>Goods of the market.</summary>
[ProtoContract]
public class ShangPinBiao : Record
{
    [ProtoMember(2)] public int commodityId { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int resId { get; set; } // the item
    /// <summary>
    /// With 5, buying once brings five of the item, so multiply by this when adding to a bag.
    /// </summary>
    [ProtoMember(4)] public int resNum { get; set; } // how many at once
    [ProtoMember(5)] public int unitPrice { get; set; }
    [ProtoMember(6), RefersTo<HuoBi>] public int moneyType { get; set; }
    [ProtoMember(7)] public int job { get; set; }
    [ProtoMember(8)] public int pvpLevel { get; set; } // arena tier that it takes
}

/// <summary>Which shops draw which goods. The pool repeats, so rows are looked for by commodity.</summary>
[ProtoContract]
public class ShangPinKu : Record
{
    /// <summary>
    /// One pool spans several rows, so a search by this number alone stops at one of many;
    /// commodityId has to be compared too.
    /// </summary>
    [ProtoMember(2)] public int commodityPool { get; set; }
    [ProtoMember(3), RefersTo<ShangPinBiao>] public int commodityId { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public int specialDisplay { get; set; }
    [ProtoMember(6)] public int vipLvLimit { get; set; }
    [ProtoMember(7)] public List<int> startTime { get; } = [];
    [ProtoMember(8)] public List<int> endTime { get; } = [];
    [ProtoMember(9)] public int startLv { get; set; }
    [ProtoMember(10)] public int endLv { get; set; }
    [ProtoMember(11)] public int job { get; set; }
    [ProtoMember(12)] public int startPvpLevel { get; set; }
    [ProtoMember(13)] public int closePvpLevel { get; set; }
}

/// <summary>What restocking costs: several rows for each list of prices.</summary>
[ProtoContract, RepeatedKey]
public class ShouDongShuaXinFeiYong : Record
{
    /// <summary>
    /// Shared by the rows of one price list, so a price is found by this id together with
    /// refreshTime. For rows (7, 1, 10) and (7, 2, 20), list 7 asks 10 for restock 1 and 20 for
    /// restock 2.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int refreshPriceId { get; set; }
    [ProtoMember(3)] public int refreshTime { get; set; } // which time
    [ProtoMember(4)] public int num { get; set; }
}

/// <summary>Shops of NPCs.</summary>
[ProtoContract]
public class NPCShangChengBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3)] public int type { get; set; } // 1: goods are drawn
    /// <summary>
    /// DefaultValue and the initializer must agree: protobuf-net leaves out a value equal to
    /// DefaultValue when writing, and on reading the initializer then supplies it. If they
    /// differed, a left-out value would come back as another one.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string startTime { get; set; } = "";
    [ProtoMember(5)] public int RefreshTime { get; set; }
    [ProtoMember(6)] public List<int> itemLibrary { get; } = [];
    [ProtoMember(7)] public int itemlimit { get; set; }
    [ProtoMember(8), RefersTo<NPC>] public List<int> shopNPC { get; } = [];
    [ProtoMember(9), RefersTo<ChineseData>] public int shopBewrite { get; set; }
    [ProtoMember(10)] public int deviation { get; set; }
}

/// <summary>Tabs of the store.</summary>
[ProtoContract]
public class SShangChengLeiXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int shopId { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int title { get; set; }
    /// <summary>
    /// Joins a tab to its goods, which are the SShangPinKu rows with the same goodsPool.
    /// </summary>
    [ProtoMember(4)] public int goodsPool { get; set; }
    [ProtoMember(5)] public int stock { get; set; }
    [ProtoMember(6)] public List<int> stockRefreshDate { get; } = [];
    [ProtoMember(7), DefaultValue("")] public string stockRefreshTime { get; set; } = "";
    [ProtoMember(8)] public int limit { get; set; }
    [ProtoMember(9)] public List<string> limitRefreshTime { get; } = [];
}

/// <summary>Goods of the store.</summary>
[ProtoContract]
public class SShangPinKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int goodsPool { get; set; }
    /// <summary>
    /// Number 4 is not used in this class, so 5 follows 3. Keep the gap, since stored rows are read
    /// by these numbers.
    /// </summary>
    [ProtoMember(5), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(6)] public int Price { get; set; }
    [ProtoMember(7)] public int vipLv { get; set; }
    [ProtoMember(8)] public int stock { get; set; }
    [ProtoMember(9)] public List<int> discount { get; } = [];
}

/// <summary>Discounts of the store.</summary>
[ProtoContract]
public class SZheKouPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// A float is stored as four fixed bytes and an int as a varint, so turning this into an int
    /// would need the data converted as well.
    /// </summary>
    [ProtoMember(3)] public float discount { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int icon { get; set; } // a text
}

/// <summary>Gold that a purchase brings, by level.</summary>
[ProtoContract, CfgIndices("Lv")]
public class Golds : Record
{
    /// <summary>
    /// CfgIndices names this property in a plain string, so renaming it means changing that string
    /// by hand.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public int gainGold { get; set; }
}

/// <summary>What gold costs, by purchase of the day.</summary>
[ProtoContract]
public class GouMaiCiShu : Record
{
    /// <summary>
    /// Counts the purchases within a day, so the row to use moves on with each one. The currency is
    /// part of the row and may differ from one purchase to the next.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3), RefersTo<HuoBi>] public int moneyType { get; set; }
    [ProtoMember(4)] public int cost { get; set; }
    [ProtoMember(5)] public List<int> burstProbability { get; } = [];
    [ProtoMember(6)] public List<int> burstMultiple { get; } = [];
    [ProtoMember(7)] public int probability { get; set; }
    [ProtoMember(8)] public int multiple2 { get; set; }
    [ProtoMember(9)] public int multiple3 { get; set; }
    [ProtoMember(10)] public int multiple4 { get; set; }
    [ProtoMember(11)] public int multiple5 { get; set; }
    [ProtoMember(12)] public int multiple6 { get; set; }
    [ProtoMember(13)] public int multiple7 { get; set; }
    [ProtoMember(14)] public int multiple8 { get; set; }
    [ProtoMember(15)] public int multiple9 { get; set; }
    [ProtoMember(16)] public int multiple10 { get; set; }
}

/// <summary>Settings of the VIP levels, by name.</summary>
[ProtoContract, CfgIndices("key")]
public class Vip : Record
{
    /// <summary>
    /// Has no initializer, unlike value, and so stays null if the data lacks it. The value is text,
    /// so a number in it has to be parsed.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>VIP levels, the lowest first.</summary>
[ProtoContract]
public class VipDengJi : Record
{
    /// <summary>
    /// Rows run from the lowest level up, so a new level belongs in its place and not simply at the
    /// end.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(4), RefersTo<Icon>] public int icon2 { get; set; }
    /// <summary>
    /// A running total, not the amount since the last level: with rows at 100 and 300, someone who
    /// has reached 100 needs 200 more.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int diamonds { get; set; } // recharged in all
    [ProtoMember(6, IsRequired = true)] public int vipExp { get; set; }
    /// <summary>
    /// The trial card and the VIP cards list rows of the same table, so changing a privilege there
    /// changes it wherever its id is listed.
    /// </summary>
    [ProtoMember(7), RefersTo<VipXiaoGuo>] public List<int> effect { get; } = []; // VipXiaoGuo rows
    [ProtoMember(8), RefersTo<ChengHao>] public int titleId { get; set; }
}

/// <summary>Privileges.</summary>
[ProtoContract]
public class VipXiaoGuo : Record
{
    [ProtoMember(2, IsRequired = true)] public int effect { get; set; }
    // 1 energy, 3 free sweeps, 4 dungeon resets, 6 to 8 special fights, 11 gold, 12 free gold, 13 memory game, 15 experience, 16
    // flights, 17 elite prizes, 99 a chest, 101 sweeps in a row
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4), RefersTo<Icon>] public int picture { get; set; }
    [ProtoMember(5)] public int picText { get; set; }
    [ProtoMember(6)] public int position { get; set; } // 2: with the number
    /// <summary>
    /// Read type before using this: 5 means five uses, but for a chest it would be chest 5. Test
    /// for -1 before comparing, as "used &lt; value1" would refuse what is meant to be without
    /// limit.
    /// </summary>
    [ProtoMember(7)] public int value1 { get; set; } // how often; -1: always; of a chest its id
    /// <summary>
    /// The reference to Items holds only while type is 99. Together with value3 it gives what
    /// opening takes: value2 40 and value3 2 ask for two of item 40.
    /// </summary>
    [ProtoMember(8), RefersTo<Items>(If = nameof(type), Is = 99)] public int value2 { get; set; } // item that opens the chest
    [ProtoMember(9)] public int value3 { get; set; } // how many of them
    [ProtoMember(10), RefersTo<ChineseData>] public int name { get; set; }
}

/// <summary>The card to try privileges with. There is one row.</summary>
[ProtoContract]
public class vipTiYanQia : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int icon { get; set; }
    [ProtoMember(4), RefersTo<VipXiaoGuo>] public List<int> effect { get; } = [];
}

/// <summary>VIP cards: 1 silver, 2 gold, 3 diamond, 4 for good.</summary>
[ProtoContract]
public class VipXianShiQia : Record
{
    /// <summary>
    /// The number itself tells the kind of card, so rows can't be renumbered freely.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3, IsRequired = true), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(4, IsRequired = true), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// 2999 stands for 29.99; integer division by 100 would show 29 and lose the rest.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int Diamond { get; set; } // price in hundredths
    [ProtoMember(6)] public int dayAmount { get; set; }
    [ProtoMember(7)] public int mailId { get; set; }
    [ProtoMember(8), RefersTo<VipXiaoGuo>] public List<int> timeLimit { get; } = []; // VipXiaoGuo rows
    /// <summary>
    /// With 3, a card that still runs for five days can't be bought again, and one with three days
    /// left can.
    /// </summary>
    [ProtoMember(9)] public int buyingTime { get; set; } // days before its end from which it can be bought again
    [ProtoMember(10)] public int addExp { get; set; }
    [ProtoMember(11, IsRequired = true)] public int buyConsult { get; set; }
    [ProtoMember(12, IsRequired = true)] public int titleConsult { get; set; }
    [ProtoMember(13, IsRequired = true), RefersTo<ChengHao>] public int titleId { get; set; }
    [ProtoMember(14)] public int addDiamonds { get; set; }
    [ProtoMember(15)] public int artifactId { get; set; }
}

/// <summary>Month cards.</summary>
[ProtoContract]
public class YueQia : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3, IsRequired = true), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rmb { get; set; } // price
    [ProtoMember(5, IsRequired = true)] public int diamonds { get; set; }
    [ProtoMember(6)] public int desc { get; set; }
    [ProtoMember(7)] public int everydayDiamonds { get; set; }
    [ProtoMember(8)] public int dayAmount { get; set; }
    [ProtoMember(9)] public int mailId { get; set; }
    [ProtoMember(10)] public int activeTime { get; set; }
}

/// <summary>Goods to exchange.</summary>
[ProtoContract]
public class ShangPinJiaoHuanKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int libraryId { get; set; }
    [ProtoMember(4)] public int type { get; set; }
    /// <summary>
    /// A list and not a dictionary, so the pairs keep their order and a key may occur twice.
    /// </summary>
    [ProtoMember(5)] public List<ItemidPair> itemId { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string equipData { get; set; } = "";
    [ProtoMember(7)] public int weight { get; set; }

    /// <summary>
    /// Key as 1 and value as 2 is the layout of a protobuf map entry, so the two numbers have to
    /// stay as they are.
    /// </summary>
    [ProtoContract]
    public class ItemidPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Goods of the mall.</summary>
[ProtoContract]
public class ChangGuiShangCheng : Record
{
    [ProtoMember(1, IsRequired = true)] public int shopid { get; set; }
    /// <summary>
    /// OverwriteList makes a read replace the array, where protobuf-net would otherwise append to
    /// the bytes already there. With no initializer the array is null when the data has none, and
    /// the same goes for online_time and offline_time.
    /// </summary>
    [ProtoMember(2, OverwriteList = true)] public byte[] name { get; set; }
    [ProtoMember(3)] public int itemid { get; set; }
    [ProtoMember(4)] public int type1 { get; set; }
    [ProtoMember(5)] public int sort { get; set; }
    [ProtoMember(6)] public int sex { get; set; }
    [ProtoMember(7)] public int type { get; set; }
    [ProtoMember(8)] public int probability { get; set; }
    [ProtoMember(9)] public int status { get; set; }
    [ProtoMember(10)] public float Discount { get; set; }
    [ProtoMember(11)] public int grounding { get; set; }
    [ProtoMember(12, OverwriteList = true)] public byte[] online_time { get; set; }
    [ProtoMember(13, OverwriteList = true)] public byte[] offline_time { get; set; }
    [ProtoMember(14)] public int rmbprice { get; set; }
    [ProtoMember(15)] public int yxbprice { get; set; }
    [ProtoMember(16)] public int conditiontpye { get; set; }
    [ProtoMember(17)] public int condition { get; set; }
}

/// <summary>Gift packs.</summary>
[ProtoContract]
public class ChaoZhiLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int name { get; set; }
    [ProtoMember(4), DefaultValue("")] public string picture { get; set; } = "";
    [ProtoMember(5, IsRequired = true)] public int id { get; set; }
    [ProtoMember(6, IsRequired = true)] public int openDay { get; set; }
    [ProtoMember(7, IsRequired = true)] public int value { get; set; }
    /// <summary>
    /// Nothing in the class keeps itemId, num and discount at the same length, so check the count
    /// before using a place of one list in another.
    /// </summary>
    [ProtoMember(8)] public List<int> itemId { get; } = [];
    [ProtoMember(9)] public List<int> num { get; } = [];
    [ProtoMember(10)] public List<int> discount { get; } = [];
    [ProtoMember(11, IsRequired = true)] public int isopen { get; set; }
}

/// <summary>Prices of further tries.</summary>
[ProtoContract]
public class CiShuGouMai : Record
{
    /// <summary>
    /// The price is looked up and not computed, so a count beyond the last row has no price of its
    /// own, and the search for it must be allowed to fail.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(2)] public int needDiamond { get; set; }
}

/// <summary>Prices, by purchase.</summary>
[ProtoContract]
public class GouMaiJiaGe : Record
{
    [ProtoMember(2, IsRequired = true)] public int times { get; set; }
    [ProtoMember(3)] public int price { get; set; }
    [ProtoMember(4)] public int coin { get; set; }
}

/// <summary>What gold costs in diamonds.</summary>
[ProtoContract]
public class JinBiGouMai : Record
{
    [ProtoMember(2, IsRequired = true)] public int buyTimes { get; set; }
    [ProtoMember(3)] public int needDiamond { get; set; }
    /// <summary>
    /// The gain stands beside the cost and goes by the number of the purchase, whereas Golds gives
    /// it by level.
    /// </summary>
    [ProtoMember(4)] public int gainGold { get; set; }
}
