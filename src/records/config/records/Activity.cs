/*
 * Holds rows of the activity tables, among them timed events, new-server tasks, treasure maps,
 * wheels, lotteries and holiday offers, as protobuf contracts without logic of their own. The data
 * identifies a value by its ProtoMember number and not by its name, so changing or reusing a
 * number misreads data already written. Optional numbers absent from the data stay 0, strings with
 * an initialiser stay "" and lists stay empty instead of null. Rows point to other tables by plain
 * int ids; RefersTo names the table, but the property itself neither looks up nor checks the row.
 */
namespace GameData;

/// <summary>Tabs of the activities.</summary>
[ProtoContract]
public class HuoDongMuLu : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int nameId { get; set; }
    /// <summary>
    /// Required, so a priority of 0 is stored too. An openLv of 0 is left out of the data and comes
    /// back as the default, so 0 and "not given" cannot be told apart there.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int priority { get; set; }
    [ProtoMember(5), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(6)] public int openLv { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int descId { get; set; }
}

/// <summary>Activities at certain times.</summary>
[ProtoContract]
public class HuoDongZhongXin : Record
{
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    /// <summary>
    /// The text itself, unlike HuoDongMuLu.nameId, which is the id of a ChineseData row; do not
    /// pass one where the other is expected.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = ""; // its name
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    /// <summary>
    /// A row without this field reads as 0 and so has no daily limit, while 3 means three times a
    /// day. To close an activity, 0 is therefore the wrong value.
    /// </summary>
    [ProtoMember(7)] public int num { get; set; } // how often a day; 0: always
    [ProtoMember(8)] public int preparetime { get; set; }
    /// <summary>
    /// Entries pair up by index: starttime ["12:00", "19:00"] with endtime ["12:30", "20:00"] gives
    /// the spans 12:00 to 12:30 and 19:00 to 20:00. Adding, removing or sorting in one list alone
    /// shifts the pairs or leaves a start without an end.
    /// </summary>
    [ProtoMember(9)] public List<string> starttime { get; } = []; // "HH:mm", with endtime at the same place
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = []; // days of the week
    [ProtoMember(12), RefersTo<Items>] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue(""), Asset] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; } // minutes for which it can still be seen
    /// <summary>
    /// The type argument Icon is the table's type and not this property, although both have the
    /// same name: C# looks only for types in that place. The value is just the row's id.
    /// </summary>
    [ProtoMember(16), RefersTo<Icon>] public int Icon { get; set; }
    /// <summary>
    /// The flag works the opposite way to its name: 1 takes the reminder away, and a row that
    /// leaves the field out has 0.
    /// </summary>
    [ProtoMember(17)] public int show { get; set; } // 1: without a reminder
}

/// <summary>As HuoDongZhongXin, across servers.</summary>
[ProtoContract]
public class HuoDongZhongXin_Cross : Record
{
    /// <summary>
    /// Members, types and numbers 2 to 17 match those of HuoDongZhongXin, but no shared base class
    /// declares them. A member added or changed there has to be repeated here and in
    /// HuoDongZhongXin_Local to keep the three layouts alike. The meanings noted there, such as 0
    /// in num and the pairing of starttime with endtime, hold here too.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = "";
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int preparetime { get; set; }
    [ProtoMember(9)] public List<string> starttime { get; } = [];
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = [];
    [ProtoMember(12), RefersTo<Items>] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue(""), Asset] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; }
    [ProtoMember(16), RefersTo<Icon>] public int Icon { get; set; }
    [ProtoMember(17)] public int show { get; set; }
}

/// <summary>As HuoDongZhongXin, at home while such an event runs.</summary>
[ProtoContract]
public class HuoDongZhongXin_Local : Record
{
    /// <summary>
    /// A separate type with the layout of HuoDongZhongXin, so a row of one cannot be assigned to a
    /// variable of another; code that serves all three needs a copy of the values or a branch for
    /// each type.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int activityid { get; set; }
    [ProtoMember(3), DefaultValue("")] public string activities { get; set; } = "";
    [ProtoMember(4)] public int team { get; set; }
    [ProtoMember(5)] public int people { get; set; }
    [ProtoMember(6)] public int minLv { get; set; }
    [ProtoMember(7)] public int num { get; set; }
    [ProtoMember(8)] public int preparetime { get; set; }
    [ProtoMember(9)] public List<string> starttime { get; } = [];
    [ProtoMember(10)] public List<string> endtime { get; } = [];
    [ProtoMember(11)] public List<int> date { get; } = [];
    [ProtoMember(12), RefersTo<Items>] public List<int> award { get; } = [];
    [ProtoMember(13), DefaultValue(""), Asset] public string picture { get; set; } = "";
    [ProtoMember(14)] public List<int> stroke { get; } = [];
    [ProtoMember(15)] public int delaytime { get; set; }
    [ProtoMember(16), RefersTo<Icon>] public int Icon { get; set; }
    [ProtoMember(17)] public int show { get; set; }
}

/// <summary>Activities of a new server.</summary>
[ProtoContract]
public class KaiFuHuoDong : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    /// <summary>
    /// The order carries meaning, as the final entry is the last day: with [1, 2, 3] the activity
    /// ends on day 3. Appending a day moves the end, so keep the numbers ascending.
    /// </summary>
    [ProtoMember(3)] public List<int> openDay { get; } = []; // days since it opened, the last one last
    /// <summary>
    /// The link runs both ways: these ids lead to KaiFuPaiMing rows, and KaiFuPaiMing.Type leads
    /// back here. When a task moves to another activity, change both sides, since neither is
    /// derived from the other.
    /// </summary>
    [ProtoMember(4), RefersTo<KaiFuPaiMing>] public List<int> taskList { get; } = [];
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int chinese { get; set; }
    [ProtoMember(7)] public List<int> link { get; } = [];
    [ProtoMember(8), RefersTo<Icon>] public int picture { get; set; }
}

/// <summary>What these activities ask for.</summary>
[ProtoContract]
public class KaiFuPaiMing : Record
{
    [ProtoMember(2, IsRequired = true)] public int taskId { get; set; }
    [ProtoMember(3), RefersTo<KaiFuHuoDong>] public int Type { get; set; }
    /// <summary>
    /// Only 1 means something to reach. A row without the field has 0 and therefore counts as a
    /// rank.
    /// </summary>
    [ProtoMember(4)] public int objective { get; set; } // 1 something to reach, else a rank
    [ProtoMember(5)] public int ranking1 { get; set; }
    [ProtoMember(6)] public int ranking2 { get; set; }
    [ProtoMember(7)] public int parameter { get; set; }
    /// <summary>
    /// Pairs are split at ";" and their parts at ",": "1001,5;1002,3" stands for 5 of item 1001 and
    /// 3 of item 1002. Each = 2 fits this, as only the first number of a pair is an item id and the
    /// second must not be looked up. Empty text means no pairs, so check for it before splitting,
    /// because Split returns one empty part.
    /// </summary>
    [ProtoMember(8), DefaultValue(""), RefersTo<Items>(Each = 2)] public string rewardItem { get; set; } = ""; // "item,count;item,count"
    [ProtoMember(9), RefersTo<ChineseData>] public int chinese { get; set; }
    [ProtoMember(10)] public List<int> role { get; } = [];
    [ProtoMember(11), RefersTo<Items>] public int labelItem { get; set; }
    [ProtoMember(12)] public int label { get; set; }
}

/// <summary>Gifts for downloading what is left of the game.</summary>
[ProtoContract]
public class GengXinYouLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int OpenLevel { get; set; }
    [ProtoMember(4)] public int HintLevel { get; set; }
    [ProtoMember(5), RefersTo<ResourceSplit>] public int FinishPar { get; set; } // ResourceSplit row
    /// <summary>
    /// Leads to a drop row, while ItemId below leads straight to items. The two are stored
    /// independently, so changing one does not alter the other.
    /// </summary>
    [ProtoMember(6), RefersTo<DiaoLuo>] public int DropId { get; set; }
    [ProtoMember(7), RefersTo<Items>] public List<int> ItemId { get; } = [];
    [ProtoMember(8)] public List<int> ItemNum { get; } = [];
}

/// <summary>Treasure maps.</summary>
[ProtoContract]
public class CangBaoTu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int items { get; set; }
    [ProtoMember(4)] public int quality { get; set; }
    /// <summary>
    /// A number of uses and not a duration, despite the name.
    /// </summary>
    [ProtoMember(5)] public int time { get; set; } // how often it can be used
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> reward { get; } = [];
    /// <summary>
    /// Matched with reward by index: type [1, 2] and reward [501, 502] give drop row 502 for kind
    /// 2. Both lists must keep the same length and order.
    /// </summary>
    [ProtoMember(7)] public List<int> type { get; } = []; // kinds of tasks, with reward at the same place
    [ProtoMember(8), DefaultValue(""), Asset] public string map { get; set; } = "";
}

/// <summary>Points on treasure maps.</summary>
[ProtoContract, RepeatedKey]
public class CangBaoTuZuoBiao : Record
{
    /// <summary>
    /// Repeats for each point of a map, so three points on map 7 are three rows with type 7. A
    /// lookup by this value alone can find several rows; id is needed as well to pick one.
    /// </summary>
    [ProtoMember(2, IsRequired = true), RefersTo<CangBaoTu>] public int type { get; set; } // the map
    [ProtoMember(3, IsRequired = true)] public int id { get; set; }
    [ProtoMember(4)] public List<float> point { get; } = [];
}

/// <summary>Prizes of the lucky wheel. A set is a wheel.</summary>
[ProtoContract]
public class ChouJiangDaoJu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Prizes with the same number here belong to one wheel, so a wheel is gathered by filtering on
    /// set and not by id, which names a single row.
    /// </summary>
    [ProtoMember(3)] public int set { get; set; }
    [ProtoMember(4)] public int seat { get; set; }
    [ProtoMember(5), RefersTo<Items>] public int items { get; set; }
    [ProtoMember(6)] public int num { get; set; }
    [ProtoMember(7)] public int probability { get; set; }
}

/// <summary>Further chests of the lucky wheel.</summary>
[ProtoContract]
public class EWaiJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Takes the place of a reference to the wheel: chests and prizes belong together when this
    /// equals ChouJiangDaoJu.set. Renumbering a wheel means changing both tables.
    /// </summary>
    [ProtoMember(3)] public int set { get; set; }
    /// <summary>
    /// Since it counts backwards, a smaller number lies nearer to the end; order by it descending
    /// to go from the first chest to the last.
    /// </summary>
    [ProtoMember(4)] public int seat { get; set; } // from the end
    [ProtoMember(5)] public int numericalValue { get; set; }
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> reward { get; } = [];
}

/// <summary>What the buttons of the lucky wheel sell.</summary>
[ProtoContract]
public class GouMaiDaoJu : Record
{
    [ProtoMember(2, IsRequired = true)] public int Button { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int items { get; set; }
    [ProtoMember(4)] public int num { get; set; }
    [ProtoMember(5)] public int pay { get; set; }
    [ProtoMember(6)] public int gift { get; set; }
    [ProtoMember(7)] public int diamond { get; set; }
    [ProtoMember(8)] public int luckyNum { get; set; }
    [ProtoMember(9)] public int over { get; set; }
}

/// <summary>What drawing lots costs.</summary>
[ProtoContract]
public class ChouJiangXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int openLv { get; set; }
    [ProtoMember(4), RefersTo<Items>] public int itemId { get; set; }
    /// <summary>
    /// One of two prices held side by side: this one in diamonds, the other as lotteryAmount of the
    /// item lotteryId. Neither is computed from the other, so a change of price may concern both.
    /// </summary>
    [ProtoMember(5)] public int amount { get; set; } // diamonds, without a ticket
    [ProtoMember(6), RefersTo<Items>] public int lotteryId { get; set; } // the ticket
    [ProtoMember(7)] public int lotteryAmount { get; set; }
    [ProtoMember(8, IsRequired = true)] public int times { get; set; }
    [ProtoMember(9)] public int group { get; set; }
    [ProtoMember(10), RefersTo<DiaoLuo>] public List<int> firstDropId { get; } = [];
    [ProtoMember(11), RefersTo<DiaoLuo>] public List<int> dropId { get; } = [];
    [ProtoMember(12)] public int freetime { get; set; }
    [ProtoMember(13)] public int music { get; set; }
    [ProtoMember(14)] public int pictureId { get; set; }
    [ProtoMember(15), RefersTo<ChineseData>] public int titleId { get; set; }
}

/// <summary>What the lots show: below 100 the first pool, above it the second.</summary>
[ProtoContract]
public class ChouJiangZhanShi : Record
{
    /// <summary>
    /// The id also decides the pool, so it is not free to choose: 42 appears in the first pool and
    /// 142 in the second. Renumbering a row across 100 moves it to the other one.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<AvatarModel>] public int modelId { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int explain { get; set; }
}

/// <summary>Pets that a lot shows with an effect.</summary>
[ProtoContract]
public class TeShuChongWu : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Pet>] public int petId { get; set; }
    [ProtoMember(3), RefersTo<FXSpine>] public int effectId { get; set; }
}

/// <summary>Items that a lot shows with an effect.</summary>
[ProtoContract]
public class TeShuWuPin : Record
{
    /// <summary>
    /// Both numbers are plain ints here, whereas TeShuChongWu marks its two with RefersTo; whatever
    /// works from that attribute finds no link in this record.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(3)] public int effectId { get; set; }
}

/// <summary>Goods whose discount a coin decides.</summary>
[ProtoContract]
public class ShangPin : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3), RefersTo<Items>] public int goodsPool { get; set; }
    /// <summary>
    /// Number 4 is skipped between goodsPool and this member. Do not close the gap by renumbering,
    /// as the later values would then be read into the wrong members.
    /// </summary>
    [ProtoMember(5)] public int career { get; set; }
    [ProtoMember(6)] public int diamond { get; set; }
    [ProtoMember(7)] public int rmb { get; set; }
    [ProtoMember(8)] public int num { get; set; }
    /// <summary>
    /// The index is the toss, counted from 0: with [90, 80] the first toss uses 90 and the second
    /// 80. The length limits how many tosses have a value, so check the index before reading.
    /// </summary>
    [ProtoMember(9)] public List<int> discount { get; } = []; // percent, from the first toss on
}

/// <summary>Settings of the holidays, by name.</summary>
[ProtoContract]
public class WuYiDaFangSong : Record
{
    /// <summary>
    /// Has no initialiser, so it is null in a new object until it is set or read from data, while
    /// value starts as "".
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Text whatever the setting is, so the reader has to convert it. A setting without a value
    /// gives "", on which int.Parse throws.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Lists of the holidays, by name.</summary>
[ProtoContract]
public class WuYiDaLiBao : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Already numbers, unlike the text in WuYiDaFangSong.value, so nothing has to be parsed; a
    /// name without entries gives an empty list.
    /// </summary>
    [ProtoMember(3)] public List<int> value { get; } = [];
}

/// <summary>Offers of the holidays.</summary>
[ProtoContract]
public class WuYiHeiFanTian : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public int value { get; set; }
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
}

/// <summary>Rankings of the holidays.</summary>
[ProtoContract]
public class WuYiPaiHangBang : Record
{
    [ProtoMember(2, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(3)] public List<int> itemId { get; } = [];
    [ProtoMember(4)] public List<int> num { get; } = [];
}

/// <summary>Prizes of the lottery.</summary>
[ProtoContract]
public class ChouJiangKu : Record
{
    /// <summary>
    /// Numbering begins at 1 here and at 2 in the records around it. The numbers are part of the
    /// data format, so do not shift them to match the others.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int articleId { get; set; }
    [ProtoMember(3)] public int amountA { get; set; }
    [ProtoMember(4)] public int attributeId { get; set; }
    [ProtoMember(5)] public int amountB { get; set; }
    [ProtoMember(6)] public int chance { get; set; }
}

/// <summary>Prizes of the big wheel.</summary>
[ProtoContract]
public class DaZhuanPan : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int type { get; set; }
    [ProtoMember(4)] public int reward { get; set; }
    [ProtoMember(5)] public int num { get; set; }
    /// <summary>
    /// A single text for the start and one for the end, where HuoDongZhongXin holds lists of times.
    /// Both are "" when the data gives none, so test for that before parsing.
    /// </summary>
    [ProtoMember(6), DefaultValue("")] public string starttime { get; set; } = "";
    [ProtoMember(7), DefaultValue("")] public string endtime { get; set; } = "";
}

/// <summary>What turning it costs.</summary>
[ProtoContract]
public class DaZhuanPanXiaoHao : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rewardnum { get; set; }
    [ProtoMember(4, IsRequired = true)] public int costitemid { get; set; }
    [ProtoMember(5)] public int costitemnum { get; set; }
    /// <summary>
    /// A float, unlike the int chances of the other prize tables, so the values are not comparable
    /// as they stand. The three kinds are separate members; a fourth needs a new member with an
    /// unused number.
    /// </summary>
    [ProtoMember(6)] public float rewardtype1pro { get; set; }
    [ProtoMember(7)] public float rewardtype2pro { get; set; }
    [ProtoMember(8)] public float rewardtype3pro { get; set; }
}

/// <summary>Settings of all activities, by name.</summary>
[ProtoContract]
public class HuoDongQuanJuCanShu : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Kept as text and found by key, like WuYiDaFangSong and VitalityInfo, but each is a type of
    /// its own, so a name has to be looked up in the right table.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Chances by luck.</summary>
[ProtoContract]
public class QuanZhi : Record
{
    /// <summary>
    /// Luck is the key of the row, and being required it is stored even when it is 0, so the row
    /// for no luck stays explicit in the data.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int lucky { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int maxLotteryNum { get; set; }
}

/// <summary>Activity points.</summary>
[ProtoContract]
public class Vitality : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int limitScore { get; set; }
    [ProtoMember(4)] public int maxNum { get; set; }
    /// <summary>
    /// An int, so it can hold only whole ratios; a fraction such as 1.5 would need another type and
    /// a change to the data.
    /// </summary>
    [ProtoMember(5)] public int exchangeRatio { get; set; }
}

/// <summary>Settings of activity points, by name.</summary>
[ProtoContract]
public class VitalityInfo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Rewards for activity points.</summary>
[ProtoContract]
public class VitalityReward : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int rank { get; set; }
    [ProtoMember(4)] public int itemId { get; set; }
}
