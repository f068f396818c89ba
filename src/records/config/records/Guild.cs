/*
 * Holds the rows of the guild tables: levels, shops, skills, the stove, bosses, the guild war, the
 * quiz and the diary. The classes are plain data without methods, which protobuf-net fills by
 * member number, so the numbers bind them to stored data and must stay as they are even when a
 * property is renamed. Lists have no setter, start empty and are filled in place, so test their
 * Count and not for null. RefersTo names the table in which an id is looked up. The war's stages
 * and rewards come in three classes of one layout, plain, _Cross and _Local, which must change
 * together.
 */
namespace GameData;

/// <summary>Settings of guilds by name: numbers, and lists split by "," or ";".</summary>
[ProtoContract]
public class GongHuiXinXi : Record
{
    /// <summary>
    /// Has no initial value, so it is null in a row built by hand until it is set, whereas value
    /// starts as an empty string.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Numbers are kept as text too, so the reader has to know from the key how to parse it:
    /// "5,10,15" gives three entries. Splitting an empty string still gives one empty entry, so
    /// test for that before parsing numbers.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Levels of guilds.</summary>
[ProtoContract]
public class GongHuiDengJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    /// <summary>
    /// An item id and not an amount: gold 3 with num 500 means 500 of item 3.
    /// </summary>
    [ProtoMember(3), RefersTo<Items>] public int gold { get; set; } // item that the level costs
    [ProtoMember(4)] public int num { get; set; } // how many of it
    [ProtoMember(5)] public List<int> function { get; } = [];
    [ProtoMember(6)] public int chairman { get; set; }
    [ProtoMember(7)] public int vicechairman { get; set; }
    [ProtoMember(8)] public int director { get; set; }
    [ProtoMember(9)] public int member { get; set; }
    [ProtoMember(10), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(11)] public int picture { get; set; }
}

/// <summary>Lines of the guild's diary.</summary>
[ProtoContract]
public class GongHuiRiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string log { get; set; } = "";
}

/// <summary>The guild's shop, as ShangChengBiao.</summary>
[ProtoContract]
public class GongHuiShangDian : Record
{
    [ProtoMember(2)] public int lv { get; set; }
    [ProtoMember(3)] public int title { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int heading { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
    /// <summary>
    /// Differs from refreshTime below only in its first letter. This one is a list of strings under
    /// number 6, the other an int under number 11, so a lookup of properties that ignores case
    /// would confuse them.
    /// </summary>
    [ProtoMember(6)] public List<string> RefreshTime { get; } = [];
    [ProtoMember(7)] public int initiativeRefresh { get; set; }
    [ProtoMember(8)] public List<int> commodityPool { get; } = [];
    [ProtoMember(9)] public List<int> commodityQuantity { get; } = [];
    [ProtoMember(10)] public int refreshCostType { get; set; }
    [ProtoMember(11)] public int refreshTime { get; set; }
    [ProtoMember(12)] public int openLevel { get; set; }
    /// <summary>
    /// "10;20;40" holds three prices, and the third is 40. A reader needs a rule of its own for
    /// times beyond the last entry, since indexing past it throws.
    /// </summary>
    [ProtoMember(13), DefaultValue("")] public string RefreshPrice { get; set; } = ""; // by time, split by ";"
}

/// <summary>What restocking it costs.</summary>
[ProtoContract]
public class GongHuiShangDianShuaXin : Record
{
    /// <summary>
    /// Numbers start at 1 in this class, where many others here start at 2. Shifting them to match
    /// would make stored rows read into the wrong members.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int refreshPriceId { get; set; }
    [ProtoMember(2)] public int refreshTime { get; set; }
    [ProtoMember(3)] public int num { get; set; }
}

/// <summary>Skills of guilds. The id repeats, so rows are looked for by id and level.</summary>
[ProtoContract]
public class LegionSkill : Record
{
    /// <summary>
    /// Not unique: a skill with three levels has three rows of the same id. A dictionary keyed by
    /// id alone would fail on the duplicate or keep just one level.
    /// </summary>
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int level { get; set; }
    [ProtoMember(4), RefersTo<Attrs>] public int attrs { get; set; } // Attrs row
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(6)] public int cost { get; set; }
    [ProtoMember(7), RefersTo<Icon>] public int icon { get; set; }
    /// <summary>
    /// A value of 25 stands for 2.5 percent, that is a factor of 0.025, so divide by 1000 and not
    /// by 100.
    /// </summary>
    [ProtoMember(8)] public int percentage { get; set; } // not 0: tenths of a percent
}

/// <summary>Parts of the body, in the guild's stove.</summary>
[ProtoContract, CfgIndices("part")]
public class EquipPartPeiZhi : Record
{
    /// <summary>
    /// CfgIndices above repeats this property's name as a string, which the compiler does not
    /// compare, so rename both together.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int part { get; set; }
    [ProtoMember(3), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(4), DefaultValue(""), Asset] public string nameImage { get; set; } = "";
    [ProtoMember(5), DefaultValue(""), Asset] public string partIcon1 { get; set; } = "";
    [ProtoMember(6), DefaultValue(""), Asset] public string partIcon2 { get; set; } = "";
}

/// <summary>How good equipment the guild's stove makes, by level.</summary>
[ProtoContract]
public class equipSmith : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLevel { get; set; }
    [ProtoMember(4)] public int maxLevel { get; set; }
    [ProtoMember(5)] public int maxEquipStep { get; set; }
}

/// <summary>What the guild's stove makes.</summary>
[ProtoContract]
public class equipSmithDrop : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int equipStep { get; set; }
    [ProtoMember(4)] public int position { get; set; }
    /// <summary>
    /// What comes out is not listed here: the row ties a step and a position to a row of DiaoLuo.
    /// </summary>
    [ProtoMember(5), RefersTo<DiaoLuo>] public int dropId { get; set; }
}

/// <summary>Bosses of guilds.</summary>
[ProtoContract]
public class JunTuanBOSSMoXing : Record
{
    [ProtoMember(2, IsRequired = true), RefersTo<Monster>] public int bossId { get; set; }
    [ProtoMember(3)] public int bossLv { get; set; }
    /// <summary>
    /// Empty when the data gives no offset, so check Count before reading a coordinate by index.
    /// </summary>
    [ProtoMember(4)] public List<float> modelOffset { get; } = [];
    [ProtoMember(5)] public float modelAngle { get; set; }
    [ProtoMember(6)] public float modelZoom { get; set; }
    [ProtoMember(7)] public int fuFen { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9), DefaultValue(""), Asset] public string picture { get; set; } = "";
    [ProtoMember(10)] public int HurtReward { get; set; }
    [ProtoMember(11)] public int KillReward { get; set; }
    /// <summary>
    /// Each = 2 tells that ids stand at the first of every two numbers. In "101,5;102,1" the items
    /// are 101 and 102, while 5 and 1 are counts and must not be looked up in Items.
    /// </summary>
    [ProtoMember(12), DefaultValue(""), RefersTo<Items>(Each = 2)] public string OneReward { get; set; } = ""; // for the most damage: "item,count;item,count"
    [ProtoMember(13), DefaultValue(""), RefersTo<Items>(Each = 2)] public string TwoReward { get; set; } = "";
    [ProtoMember(14), DefaultValue(""), RefersTo<Items>(Each = 2)] public string ThreeReward { get; set; } = "";
    [ProtoMember(15), DefaultValue(""), RefersTo<Items>(Each = 2)] public string LastReward { get; set; } = "";
    [ProtoMember(16), DefaultValue("")] public string placingReward { get; set; } = "";
    [ProtoMember(17)] public int CorpsReward { get; set; }
    [ProtoMember(18), RefersTo<DiaoLuo>] public int rewardShow { get; set; }
    /// <summary>
    /// Ids alone, without counts between them, so RefersTo has no Each here, unlike in OneReward.
    /// </summary>
    [ProtoMember(19), RefersTo<Items>] public List<int> reward { get; } = [];
}

/// <summary>Settings of the guild war, by name.</summary>
[ProtoContract]
public class JunTuanZhanXinXi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Stages of the guild war.</summary>
[ProtoContract]
public class JunTuanZhanShiJian : Record
{
    /// <summary>
    /// Stage 3 is thus looked up as 3, 1003 or 2003, depending on the event. Stages must stay below
    /// 1000, or the ranges would overlap.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; } // plus 1000 while an event across servers runs, 2000 within it
    /// <summary>
    /// Split by ";" first and by "," after: "6,20:00;6,20:30" runs for half an hour on day 6. Each
    /// end carries its own day, so a stage can pass midnight.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = ""; // "day,HH:mm;day,HH:mm", from and to
}

/// <summary>As JunTuanZhanShiJian, across servers.</summary>
[ProtoContract]
public class JunTuanZhanShiJian_Cross : Record
{
    /// <summary>
    /// The members match JunTuanZhanShiJian in number and type, yet the classes have just Record in
    /// common, so code written for one does not accept rows of the other.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = "";
}

/// <summary>As JunTuanZhanShiJian, at home while such an event runs.</summary>
[ProtoContract]
public class JunTuanZhanShiJian_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string OpenTime { get; set; } = "";
}

/// <summary>Mines of the guild war.</summary>
[ProtoContract]
public class JunTuanZhanCaiJi : Record
{
    [ProtoMember(2, IsRequired = true)] public int CollectionId { get; set; }
    [ProtoMember(3), RefersTo<AvatarModel>] public int ModelId { get; set; }
    /// <summary>
    /// Divide by 100 for metres: 250 becomes 2.5. The values are whole, so divide as float or the
    /// fraction is lost.
    /// </summary>
    [ProtoMember(4)] public List<int> CoordinatePoint { get; } = []; // centimetres
    [ProtoMember(5)] public List<int> TouchRange { get; } = [];
    [ProtoMember(6)] public List<int> CollectionRange { get; } = [];
    [ProtoMember(7), RefersTo<ChineseData>] public int Name { get; set; }
}

/// <summary>What the mines yield.</summary>
[ProtoContract]
public class JunTuanZhanDou : Record
{
    /// <summary>
    /// The same number as CollectionId of JunTuanZhanCaiJi, which holds the mine's place and model.
    /// Id below is a separate number and does not lead to the mine.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int CollectionId { get; set; }
    [ProtoMember(3)] public int Occupy { get; set; }
    [ProtoMember(4)] public int AddOccupy { get; set; }
    /// <summary>
    /// Number 5 is left out between AddOccupy and this member. Keep the gap, because closing it
    /// would shift the members that follow away from their stored values.
    /// </summary>
    [ProtoMember(6)] public int Multiple { get; set; }
    [ProtoMember(7)] public int CoordinateTime { get; set; }
    [ProtoMember(8)] public int Resource { get; set; }
    [ProtoMember(9)] public int AddResource { get; set; } // on the side of the others
    [ProtoMember(10)] public int KillResource { get; set; }
    [ProtoMember(11)] public int People { get; set; }
    [ProtoMember(12)] public int Id { get; set; }
}

/// <summary>Rewards of the guild war.</summary>
[ProtoContract]
public class JunTuanZhanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    /// <summary>
    /// Split by ";", then ":", then ",". In "1:11,12,90;2:21,22,91" career 1 gets fashions 11 and
    /// 12, and the last number, 90, is equipment, so it must not be handled as fashion.
    /// </summary>
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = ""; // "career:fashion,…,equipment;…"
    /// <summary>
    /// One wing for each career: "1:5;2:6" gives wing 5 to career 1 and wing 6 to career 2.
    /// </summary>
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = ""; // "career:wing;…"
    [ProtoMember(6), RefersTo<ChengHao>] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    /// <summary>
    /// An item and its count. The pairs form a list and not a map, so the type lets a key occur
    /// twice, and code that builds a dictionary from them must allow for it.
    /// </summary>
    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>As JunTuanZhanJiangLi, across servers.</summary>
[ProtoContract]
public class JunTuanZhanJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = "";
    [ProtoMember(6), RefersTo<ChengHao>] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    /// <summary>
    /// Shaped like the pair in JunTuanZhanJiangLi but a type of its own, so a list of one cannot be
    /// passed where the other is expected.
    /// </summary>
    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>As JunTuanZhanJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class JunTuanZhanJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int Ranking { get; set; }
    [ProtoMember(3)] public int PartakeReward { get; set; }
    [ProtoMember(4), DefaultValue("")] public string Clothes { get; set; } = "";
    [ProtoMember(5), DefaultValue("")] public string wing { get; set; } = "";
    [ProtoMember(6), RefersTo<ChengHao>] public int Title { get; set; }
    [ProtoMember(7)] public List<RewardPair> reward { get; } = [];
    [ProtoMember(8), DefaultValue("")] public string week { get; set; } = "";

    [ProtoContract]
    public class RewardPair : Record
    {
        [ProtoMember(1, IsRequired = true), RefersTo<Items>] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>Settings of the guild quiz, by name.</summary>
[ProtoContract]
public class GongHuiDaTi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Questions of the guild quiz.</summary>
[ProtoContract]
public class GongHuiTiKu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), DefaultValue("")] public string question { get; set; } = "";
    [ProtoMember(4)] public List<string> answer { get; } = [];
}

/// <summary>Goods of the guild.</summary>
[ProtoContract]
public class GongHuiShangPinBiao : Record
{
    [ProtoMember(1)] public int commodityId { get; set; }
    [ProtoMember(2)] public int resId { get; set; }
    [ProtoMember(3)] public int resNum { get; set; }
    [ProtoMember(4)] public int unitPrice { get; set; }
    [ProtoMember(5)] public int moneyType { get; set; }
}

/// <summary>Goods of the guild to choose from.</summary>
[ProtoContract]
public class GongHuiShangPinKu : Record
{
    [ProtoMember(1)] public int commodityPool { get; set; }
    /// <summary>
    /// Leads to the goods in GongHuiShangPinBiao, where content and price stand; this row adds the
    /// pool, weight, levels and job.
    /// </summary>
    [ProtoMember(2)] public int commodityId { get; set; }
    [ProtoMember(3)] public int weight { get; set; }
    [ProtoMember(4)] public int startLv { get; set; }
    [ProtoMember(5)] public int endLv { get; set; }
    [ProtoMember(6)] public int job { get; set; }
}

/// <summary>Settings of the guild war, by name.</summary>
[ProtoContract]
public class GongHuiZhan : Record
{
    /// <summary>
    /// Laid out differently from JunTuanZhanXinXi, though both hold settings of the war: number 3
    /// is a float here and text there, and the text moves to number 4.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string field { get; set; }
    /// <summary>
    /// Reads as 0 both when 0 is meant and when the data has no number. A cast to int cuts the
    /// fraction off, so 2.9 becomes 2.
    /// </summary>
    [ProtoMember(3)] public float num { get; set; }
    [ProtoMember(4), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>What guild officers can do.</summary>
[ProtoContract]
public class GuanLiGongNeng : Record
{
    [ProtoMember(2)] public int function { get; set; }
    [ProtoMember(3)] public int chinese { get; set; }
}

/// <summary>Texts of the guild's diary.</summary>
[ProtoContract]
public class JunTuanRiZhi : Record
{
    /// <summary>
    /// Same member numbers and types as GongHuiRiZhi, so data of one table would load as the other
    /// without an error. Take care which class a table is read with.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int type { get; set; }
    [ProtoMember(3), DefaultValue("")] public string log { get; set; } = "";
}

/// <summary>Reports of the guild war.</summary>
[ProtoContract]
public class JunTuanZhanBao : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public List<int> Parameter { get; } = [];
    [ProtoMember(4)] public int Chinese { get; set; }
    [ProtoMember(5)] public int Time { get; set; }
}

/// <summary>Rewards for resources of the guild war.</summary>
[ProtoContract]
public class JunTuanZhanZiYuanJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Text here, whereas Resource in JunTuanZhanDou is an int, so it has to be parsed before the
    /// two are compared.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string Resource { get; set; } = "";
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        /// <summary>
        /// Not marked as an id of Items, unlike the key of the pairs in the JunTuanZhanJiangLi
        /// classes, so do not merge this type with those.
        /// </summary>
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
