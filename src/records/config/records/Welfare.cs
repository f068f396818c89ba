/*
 * Holds the configuration rows behind payments, beginner packs, funds, sign-in and new-server
 * rewards as protobuf-net contracts without logic. Rows point to other tables by id, and RefersTo
 * names the table an id belongs to. Item ids and amounts often stand in two lists that match by
 * position. Members are tied to the stored data by their ProtoMember numbers, and an absent
 * optional member reads as 0, an empty string or an empty list, so several rows give 0 a meaning
 * of its own.
 */
namespace GameData;

/// <summary>Rewards for the first payment.</summary>
[ProtoContract]
public class ShouChong : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int Diamond { get; set; } // recharged in all
    /// <summary>
    /// The reader fills the list made by the initialiser, as there is no setter; replacing the list
    /// isn't possible, only changing its entries.
    /// </summary>
    [ProtoMember(4), RefersTo<DiaoLuo>] public List<int> Reward { get; } = [];
    [ProtoMember(5)] public int RMB { get; set; }
    [ProtoMember(6), DefaultValue("")] public string model { get; set; } = ""; // "career:role,wing,pet,equipment;…"
    /// <summary>
    /// Each = 2 and Place = 1 fit the pairs in the text, with places counted from 0. In
    /// "1:500;2:600" the numbers at place 1 of each pair, 500 and 600, are the items; 1 and 2 are
    /// careers and refer to no item.
    /// </summary>
    [ProtoMember(7), DefaultValue(""), RefersTo<Items>(Each = 2, Place = 1)] public string PromptIcon { get; set; } = ""; // "career:item;…"
    /// <summary>
    /// Pairs in a list keep their order, which a dictionary wouldn't promise, and the same item may
    /// appear twice.
    /// </summary>
    [ProtoMember(8)] public List<RewardshowPair> RewardShow { get; } = []; // items, and how many excellent attributes they show

    [ProtoContract]
    public class RewardshowPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        /// <summary>
        /// Dropped at 0, so an item with no excellent attributes to show is stored as its key alone
        /// and reads back with 0.
        /// </summary>
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Gifts with the first payment.</summary>
[ProtoContract]
public class ShouChongSongLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemDropId { get; set; }
    [ProtoMember(3)] public List<int> isEffect { get; } = [];
}

/// <summary>Groups of items that a drop can give. The group repeats, a row for each item.</summary>
[ProtoContract, RepeatedKey]
public class Zu : Record
{
    /// <summary>
    /// Not unique, so a lookup has to gather the rows and not stop at the first. With two rows of
    /// group 7, one for item 500 and one for item 600, both belong to the group.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int groupId { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int itemId { get; set; }
    /// <summary>
    /// A long, so amounts beyond 2,147,483,647 fit; putting it into an int would lose them.
    /// </summary>
    [ProtoMember(4)] public long Num { get; set; }
    /// <summary>
    /// Required, so a weight of 0 is stored explicitly and can be told from a forgotten one in the
    /// data, though not in the object after reading.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int weigh { get; set; }
    [ProtoMember(6)] public int profession { get; set; } // 0: all
    [ProtoMember(7)] public int minLv { get; set; } // with maxLv 0: all levels
    /// <summary>
    /// A 0 here isn't an upper bound. Test for it before comparing levels, or a plain "level &lt;=
    /// maxLv" would shut out everyone above level 0.
    /// </summary>
    [ProtoMember(8)] public int maxLv { get; set; }
}

/// <summary>Gifts for levels and for days of login.</summary>
[ProtoContract]
public class DengJiDengLu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Key { get; set; }
    /// <summary>
    /// Decides how the row is read, so look at it before Day: with Lv 0 and Day 3 the gift is for
    /// days of login, and with Lv 50 it is for a level.
    /// </summary>
    [ProtoMember(3)] public int Lv { get; set; } // 0: for days
    [ProtoMember(4)] public int Day { get; set; }
    [ProtoMember(5)] public int Reward { get; set; }
    [ProtoMember(6)] public int ShowChinese { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int Name { get; set; }
    [ProtoMember(8), RefersTo<Items>] public List<int> ItemId { get; } = [];
    /// <summary>
    /// Has no ids of its own, so the amount at index 1 belongs to the item at index 1 of ItemId.
    /// Keep both lists equally long and in the same order.
    /// </summary>
    [ProtoMember(9)] public List<long> ItemNum { get; } = [];
    [ProtoMember(10), RefersTo<DiaoLuo>] public int Drop { get; set; }
    [ProtoMember(11), RefersTo<Icon>] public int RewardIcon { get; set; }
    /// <summary>
    /// The pairs for icons and for models have their own types because RefersTo sits on value: here
    /// it names Icon, in ProfessionmodelidPair it names AvatarModel. One shared pair type couldn't
    /// carry both.
    /// </summary>
    [ProtoMember(12)] public List<EquipmentPair> Equipment { get; } = []; // icons by career
    [ProtoMember(13), RefersTo<ChineseData>] public int Chinese { get; set; }
    [ProtoMember(14), RefersTo<AvatarModel>] public int ModelID { get; set; }
    [ProtoMember(15)] public List<ProfessionmodelidPair> ProfessionModelID { get; } = []; // models by career
    [ProtoMember(16)] public List<EquipmodelidPair> EquipModelID { get; } = []; // models by career
    /// <summary>
    /// Absent data gives an empty list, not zeros, so check Count before reading a coordinate; the
    /// same goes for modelAngle.
    /// </summary>
    [ProtoMember(17)] public List<float> modelOffset { get; } = [];
    [ProtoMember(18)] public List<float> modelAngle { get; } = [];
    /// <summary>
    /// Reads as 0, not 1, when the data has no scale, and a model scaled by 0 would vanish. Code
    /// that uses it has to decide what 0 means.
    /// </summary>
    [ProtoMember(19)] public float scale { get; set; }
    /// <summary>
    /// The property shares its name with the row type Icon. Inside RefersTo a type is expected, so
    /// the attribute still means the table and not this number.
    /// </summary>
    [ProtoMember(20), RefersTo<Icon>] public int Icon { get; set; }
    [ProtoMember(21)] public int RewardShow { get; set; }

    [ProtoContract]
    public class EquipmentPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<Icon>] public int value { get; set; }
    }

    [ProtoContract]
    public class ProfessionmodelidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), RefersTo<AvatarModel>] public int value { get; set; }
    }

    [ProtoContract]
    public class EquipmodelidPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Packs for beginners.</summary>
[ProtoContract]
public class XinShouLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int Price { get; set; }
    [ProtoMember(4)] public int Picture { get; set; }
    [ProtoMember(5), RefersTo<Icon>] public int Chinese { get; set; } // a picture, not a text
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> DropId { get; } = [];
    /// <summary>
    /// Uses the RewardshowPair nested in this class, a different type from the one in ShouChong
    /// despite the same name and members.
    /// </summary>
    [ProtoMember(7)] public List<RewardshowPair> RewardShow { get; } = []; // items, and how many excellent attributes they show

    [ProtoContract]
    public class RewardshowPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>What the growth plan pays, by level.</summary>
[ProtoContract]
public class ChengChangJiHua : Record
{
    /// <summary>
    /// The level is itself the key of the row, so there is no separate id, and two rows for one
    /// level would clash in a lookup by level.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3), RefersTo<Items>] public List<int> ItemId { get; } = [];
    [ProtoMember(4)] public List<long> ItemNum { get; } = [];
}

/// <summary>Steps of the fund.</summary>
[ProtoContract]
public class GouMaiXiangGuan : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3)] public int nameId { get; set; } // a number to show, not a text
}

/// <summary>Settings of the fund, by name.</summary>
[ProtoContract]
public class XiTongCanShu : Record
{
    /// <summary>
    /// Unlike value it has no initialiser, so it is null in a new row until the reader or the
    /// caller sets it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Text for each setting, whatever its kind, so code that needs a number has to parse it.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Steps of the fund for changing careers.</summary>
[ProtoContract]
public class ZhuanZhiJiJin : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4)] public int param { get; set; }
    [ProtoMember(5), RefersTo<Items>] public List<int> itemId { get; } = [];
    /// <summary>
    /// Amounts are int here, while ChengChangJiHua uses long for its own. Code shared by both
    /// should work in long.
    /// </summary>
    [ProtoMember(6)] public List<int> num { get; } = [];
}

/// <summary>Rewards for signing in, day by day.</summary>
[ProtoContract]
public class MonthSign : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The order is fixed: index 0 is the year, 1 the month and 2 the day. Check that there are
    /// three entries, as absent data gives an empty list.
    /// </summary>
    [ProtoMember(3)] public List<int> date { get; } = []; // year, month, day
    [ProtoMember(4), RefersTo<Items>] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    /// <summary>
    /// With itemNum 5 and doubleMinVip 3, a player of VIP level 3 gets 10. Test for 0 first, since
    /// a plain "level &gt;= doubleMinVip" would then double the reward for everyone.
    /// </summary>
    [ProtoMember(6)] public int doubleMinVip { get; set; } // VIP level that gets twice as much; 0: none
    [ProtoMember(7)] public int resignCost { get; set; }
    /// <summary>
    /// Links the rows into a chain. A walk goes from id to nextID and must stop when both are
    /// equal: after 1 to 2 and 2 to 3, a row 3 with nextID 3 is the last. Without that test the
    /// walk would never end.
    /// </summary>
    [ProtoMember(8)] public int nextID { get; set; } // the same: the month ends
}

/// <summary>What signing in late costs, by time of the month.</summary>
[ProtoContract, CfgIndices("id")]
public class Resign : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    [ProtoMember(4)] public int cost { get; set; }
}

/// <summary>Rewards for signing in on a new server.</summary>
[ProtoContract, CfgIndices("id")]
public class OpenServer : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; } // the day
    [ProtoMember(4), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
}

/// <summary>Rewards for signing in often.</summary>
[ProtoContract]
public class checkInReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    /// <summary>
    /// The pairs carry no RefersTo, unlike text1 and dropId beside them, so the class doesn't
    /// declare a table for their keys.
    /// </summary>
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(5), RefersTo<ChineseData>] public int text1 { get; set; }
    [ProtoMember(6), RefersTo<DiaoLuo>] public int dropId { get; set; }

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Prizes of the next day.</summary>
[ProtoContract]
public class CiRiJiangPin : Record
{
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int num { get; set; }
}

/// <summary>Rewards of a new server.</summary>
[ProtoContract]
public class KaiFuJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3)] public int Type { get; set; }
    [ProtoMember(4)] public int objective { get; set; }
    [ProtoMember(5)] public int ranking1 { get; set; }
    [ProtoMember(6)] public int ranking2 { get; set; }
    [ProtoMember(7)] public int parameter { get; set; }
    /// <summary>
    /// One string for the whole reward, where KaiFuKuangHuan has lists of ids and amounts, so it
    /// has to be split before use and may be empty.
    /// </summary>
    [ProtoMember(8), DefaultValue("")] public string rewardItem { get; set; } = "";
    [ProtoMember(9)] public int chinese { get; set; }
    [ProtoMember(10)] public List<int> role { get; } = [];
}

/// <summary>Tasks of a new server.</summary>
[ProtoContract]
public class KaiFuKuangHuan : Record
{
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3)] public int taskSubType { get; set; }
    [ProtoMember(4)] public int taskType { get; set; }
    [ProtoMember(5)] public int finishPar1 { get; set; }
    [ProtoMember(6)] public int finishPar2 { get; set; }
    [ProtoMember(7)] public int openDay { get; set; }
    [ProtoMember(8), RefersTo<Items>] public List<int> rewardItemId { get; } = [];
    [ProtoMember(9)] public List<int> role { get; } = [];
    /// <summary>
    /// Belongs to rewardItemId by position, although role stands between them. Being a long, it
    /// takes larger amounts than an int could.
    /// </summary>
    [ProtoMember(10)] public List<long> itemNum { get; } = [];
    [ProtoMember(11)] public int goButton { get; set; }
    [ProtoMember(12)] public int described { get; set; }
}

/// <summary>Rewards for signing in day after day, by VIP level.</summary>
[ProtoContract, CfgIndices("keeptime")]
public class KeepSign : Record
{
    [ProtoMember(2, IsRequired = true)] public int keeptime { get; set; }
    /// <summary>
    /// One property for each VIP level from 0 to 15, with the level plus 3 as its number. There is
    /// no indexer, so a caller has to map the level to a property, and level 16 would have none.
    /// </summary>
    [ProtoMember(3)] public int rewardId_v0 { get; set; }
    [ProtoMember(4)] public int rewardId_v1 { get; set; }
    [ProtoMember(5)] public int rewardId_v2 { get; set; }
    [ProtoMember(6)] public int rewardId_v3 { get; set; }
    [ProtoMember(7)] public int rewardId_v4 { get; set; }
    [ProtoMember(8)] public int rewardId_v5 { get; set; }
    [ProtoMember(9)] public int rewardId_v6 { get; set; }
    [ProtoMember(10)] public int rewardId_v7 { get; set; }
    [ProtoMember(11)] public int rewardId_v8 { get; set; }
    [ProtoMember(12)] public int rewardId_v9 { get; set; }
    [ProtoMember(13)] public int rewardId_v10 { get; set; }
    [ProtoMember(14)] public int rewardId_v11 { get; set; }
    [ProtoMember(15)] public int rewardId_v12 { get; set; }
    [ProtoMember(16)] public int rewardId_v13 { get; set; }
    [ProtoMember(17)] public int rewardId_v14 { get; set; }
    [ProtoMember(18)] public int rewardId_v15 { get; set; }
}

/// <summary>Rewards for days of login, by VIP level.</summary>
[ProtoContract, CfgIndices("logintime")]
public class Longin : Record
{
    [ProtoMember(2, IsRequired = true)] public int logintime { get; set; }
    /// <summary>
    /// Laid out like the columns of KeepSign, but keyed by logintime. A level without a reward is
    /// dropped as 0 and reads back as 0, so check for 0 before looking up a reward.
    /// </summary>
    [ProtoMember(3)] public int rewardId_v0 { get; set; }
    [ProtoMember(4)] public int rewardId_v1 { get; set; }
    [ProtoMember(5)] public int rewardId_v2 { get; set; }
    [ProtoMember(6)] public int rewardId_v3 { get; set; }
    [ProtoMember(7)] public int rewardId_v4 { get; set; }
    [ProtoMember(8)] public int rewardId_v5 { get; set; }
    [ProtoMember(9)] public int rewardId_v6 { get; set; }
    [ProtoMember(10)] public int rewardId_v7 { get; set; }
    [ProtoMember(11)] public int rewardId_v8 { get; set; }
    [ProtoMember(12)] public int rewardId_v9 { get; set; }
    [ProtoMember(13)] public int rewardId_v10 { get; set; }
    [ProtoMember(14)] public int rewardId_v11 { get; set; }
    [ProtoMember(15)] public int rewardId_v12 { get; set; }
    [ProtoMember(16)] public int rewardId_v13 { get; set; }
    [ProtoMember(17)] public int rewardId_v14 { get; set; }
    [ProtoMember(18)] public int rewardId_v15 { get; set; }
}
