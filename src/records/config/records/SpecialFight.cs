/*
 * Holds the rows that set up special fights, hunting grounds, the tramcar escort, the tower and
 * what is gained or looted while a player is away. The classes only carry data: a protobuf
 * serializer fills them by ProtoMember number, and code elsewhere reads them. Some are settings
 * found by a text key, others are rows numbered by wave, level, quality or id. Links between rows
 * are plain numbers, with RefersTo naming the target type. A hunting ground lists its areas in
 * this way, and each area in turn lists DiaoLuo rows for its drops.
 */
namespace GameData;

/// <summary>Settings of the special fight in which one guards a crystal, by name.</summary>
[ProtoContract]
public class FShouHuShuiJingFuBenPeiZhi : Record
{
    /// <summary>
    /// Has no initializer, unlike value, so it is null on a new object until the serializer or a
    /// caller sets it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    /// <summary>
    /// A setting can be held as text in value, as a list here or as one number in num. The class
    /// does not record which of them a key uses, so the reader of that key has to know.
    /// </summary>
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Settings of the special fight in which one escorts a cart, by name.</summary>
[ProtoContract]
public class FHuSongKuangCheFuBenPeiZhi : Record
{
    /// <summary>
    /// The four settings classes for special fights have the same members and field numbers but
    /// share no base beyond Record. A member added to one does not appear in the others.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Settings of the special fight in which one rescues, by name.</summary>
[ProtoContract]
public class FXueCaiDianFengFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Settings of the special fight for experience, by name.</summary>
[ProtoContract]
public class FJingYanFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> date { get; } = [];
    [ProtoMember(5)] public int num { get; set; }
}

/// <summary>Waves of the crystal.</summary>
[ProtoContract]
public class FShouHuShuiJingFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int level { get; set; }
    /// <summary>
    /// Points to a DiaoLuo row and is not an item number; the reward has to be looked up there.
    /// </summary>
    [ProtoMember(5), RefersTo<DiaoLuo>] public int rewardId { get; set; }
}

/// <summary>Rewards of the cart.</summary>
[ProtoContract]
public class FHuSongKuangCheJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<DiaoLuo>] public int rewardId { get; set; }
}

/// <summary>Waves of the rescue.</summary>
[ProtoContract]
public class FXueCaiDianFengFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int enemyNum { get; set; }
    /// <summary>
    /// A list here, while the waves of the crystal and of experience hold a single level under the
    /// same field number 4. Code written for those waves cannot be reused for this one unchanged.
    /// </summary>
    [ProtoMember(4)] public List<int> level { get; } = [];
    [ProtoMember(5), RefersTo<DiaoLuo>] public int rewardId { get; set; }
}

/// <summary>Waves of the fight for experience.</summary>
[ProtoContract]
public class FJingYanFuBenBoCi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int refreshId { get; set; }
    [ProtoMember(4)] public int level { get; set; }
    [ProtoMember(5), RefersTo<DiaoLuo>] public int rewardId { get; set; }
}

/// <summary>Buffs to buy before a special fight.</summary>
[ProtoContract]
public class FZengYibuffPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(4), RefersTo<Attrs>] public int templateId { get; set; }
    /// <summary>
    /// Counted in the item that coinType names: price 50 with coinType 7 means fifty of item 7.
    /// Changing coinType alone therefore changes the cost as well.
    /// </summary>
    [ProtoMember(5)] public int price { get; set; }
    [ProtoMember(6), RefersTo<Items>] public int coinType { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int descId { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int buffName { get; set; }
}

/// <summary>Hunting grounds.</summary>
[ProtoContract]
public class GuaJiDiTuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Lower end of the level range that maxLv closes. Nothing here checks that the two are in
    /// order, and a row that leaves out maxLv reads as 0 there.
    /// </summary>
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// Each number is the id of a GuaJiQuYuPeiZhi row, so removing or renumbering an area means
    /// changing the grounds that list it.
    /// </summary>
    [ProtoMember(6), RefersTo<GuaJiQuYuPeiZhi>] public List<int> area { get; } = []; // GuaJiQuYuPeiZhi rows
    /// <summary>
    /// Item numbers directly, whereas the drop lists of an area hold DiaoLuo numbers; the two kinds
    /// must not be mixed.
    /// </summary>
    [ProtoMember(7), RefersTo<Items>] public List<int> drop { get; } = [];
    [ProtoMember(8), DefaultValue(""), Asset] public string miniMap { get; set; } = "";
    [ProtoMember(9), RefersTo<Icon>] public int title { get; set; }
}

/// <summary>Areas of the hunting grounds.</summary>
[ProtoContract]
public class GuaJiQuYuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// The named kinds start at 1, so a row that leaves this out reads as 0 and matches none of
    /// them.
    /// </summary>
    [ProtoMember(3)] public int areaType { get; set; } // 1 peaceful, 2 open, 3 for VIPs
    [ProtoMember(4)] public int setMap { get; set; }
    /// <summary>
    /// One flat list of numbers, with no structure to show how they group into points; the reader
    /// has to know the order.
    /// </summary>
    [ProtoMember(5)] public List<int> coordinates { get; } = [];
    [ProtoMember(6)] public int rooms { get; set; }
    /// <summary>
    /// Reads as 0 when the row does not give it, so an area for VIPs needs its level written out.
    /// </summary>
    [ProtoMember(7)] public int condition { get; set; } // VIP level
    [ProtoMember(8), RefersTo<FuBenJiChuPeiZhi>] public int copyId { get; set; }
    /// <summary>
    /// A long, as are the other experience amounts here, so it can pass 2,147,483,647. Keep sums
    /// and products with it in long too, or they may overflow.
    /// </summary>
    [ProtoMember(9)] public long exp { get; set; }
    [ProtoMember(10)] public int expScale { get; set; }
    [ProtoMember(11)] public int refreshId { get; set; }
    [ProtoMember(12)] public int monsterLv { get; set; }
    [ProtoMember(13)] public int refreshBossId { get; set; }
    [ProtoMember(14)] public int probability { get; set; }
    [ProtoMember(15)] public int battleMode { get; set; }
    /// <summary>
    /// The @ only lets a C# keyword serve as a name. Reflection sees the property as "switch",
    /// without the sign.
    /// </summary>
    [ProtoMember(16)] public int @switch { get; set; }
    [ProtoMember(17)] public int pk { get; set; }
    [ProtoMember(18)] public int revenge { get; set; }
    /// <summary>
    /// Drops are split over three lists, this one, dropBossId and killdrop, which all point to
    /// DiaoLuo rows. An empty list is what a row without entries gives.
    /// </summary>
    [ProtoMember(19), RefersTo<DiaoLuo>] public List<int> dropId { get; } = [];
    [ProtoMember(20), RefersTo<DiaoLuo>] public List<int> dropBossId { get; } = [];
    [ProtoMember(21), RefersTo<DiaoLuo>] public List<int> killdrop { get; } = [];
}

/// <summary>Settings of hunting, by name: numbers, lists split by ",".</summary>
[ProtoContract]
public class GuaJiJiChuSheZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Stays text until the reader converts it: "10,20,30" has to be split at the commas and then
    /// parsed into three numbers. A bad number passes loading unnoticed and shows only when parsed.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Experience of hunting, by level.</summary>
[ProtoContract]
public class GuaJiDengJiJingYan : Record
{
    /// <summary>
    /// Written even when 0, so a row for level 0 keeps its key in the data.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(3)] public long exp { get; set; }
}

/// <summary>Texts of the view of what one gained while away: the first row its head, the others its end.</summary>
[ProtoContract]
public class LiXianJieMianPeiZhi : Record
{
    /// <summary>
    /// The place of a row decides its use, as the first is the head and the rest the end. Sorting
    /// the rows or putting a new one in front would change which text heads the view.
    /// </summary>
    [ProtoMember(2)] public int panel { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int panelname { get; set; }
    [ProtoMember(4), RefersTo<ChineseData>] public int describeId { get; set; }
    /// <summary>
    /// The further texts are separate members, not a list, so a missing one reads as 0 without
    /// moving the others up.
    /// </summary>
    [ProtoMember(5), RefersTo<ChineseData>] public int describeId2 { get; set; }
    [ProtoMember(6), RefersTo<ChineseData>] public int describeId3 { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int describeId4 { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int describeId5 { get; set; }
    [ProtoMember(9), RefersTo<ChineseData>] public int describeId6 { get; set; }
    [ProtoMember(10)] public int timeLimit { get; set; }
    [ProtoMember(11)] public int addLimit { get; set; }
}

/// <summary>Settings of the tramcar escort, by name.</summary>
[ProtoContract]
public class HuSongKuangCheXinXi : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// The values are already separate strings, so they need no splitting at commas as the hunting
    /// settings do, though numbers among them still have to be parsed.
    /// </summary>
    [ProtoMember(3)] public List<string> value { get; } = [];
}

/// <summary>Maps of the tramcar escort.</summary>
[ProtoContract]
public class KuangCheDiTuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public int maxLv { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int name { get; set; }
    /// <summary>
    /// A single number, unlike the list of the same name in the hunting grounds, and with no
    /// RefersTo to name a target.
    /// </summary>
    [ProtoMember(6)] public int area { get; set; }
    [ProtoMember(7), DefaultValue(""), Asset] public string miniMap { get; set; } = "";
    [ProtoMember(8), RefersTo<Icon>] public int title { get; set; }
    /// <summary>
    /// The player's role picks the list: this one for the own cart, frienddropID for helping and
    /// faightdropID for looting. A change to one leaves the rewards of the other two roles alone.
    /// </summary>
    [ProtoMember(9), RefersTo<DiaoLuo>] public List<int> defenddropID { get; } = []; // for one's own cart
    [ProtoMember(10), RefersTo<DiaoLuo>] public List<int> frienddropID { get; } = []; // for helping a friend
    [ProtoMember(11), RefersTo<DiaoLuo>] public List<int> faightdropID { get; } = []; // for looting
}

/// <summary>Qualities of tramcars.</summary>
[ProtoContract]
public class KuangChePinZhi : Record
{
    /// <summary>
    /// This is the required member, while id below is an ordinary one that is left out of the data
    /// when 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(3)] public int weight { get; set; }
    [ProtoMember(4)] public int id { get; set; }
    /// <summary>
    /// With 150, a reward of 200 becomes 200 * 150 / 100 = 300. In whole numbers, multiply before
    /// dividing, since 150 / 100 alone gives 1. A row that leaves this out reads as 0 percent, not
    /// 100.
    /// </summary>
    [ProtoMember(5)] public int parament { get; set; } // percent of the reward
    [ProtoMember(6)] public int name { get; set; }
}

/// <summary>Buffs of the tower.</summary>
[ProtoContract]
public class KillingTowerBuff : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int floor { get; set; }
    [ProtoMember(4)] public int operateType { get; set; }
    [ProtoMember(5)] public int resourceCondition { get; set; }
    [ProtoMember(6)] public List<int> resourceValue { get; } = [];
    [ProtoMember(7)] public List<int> buffId { get; } = [];
    /// <summary>
    /// Kept apart from buffId, and the class does not hold the two to the same length; check both
    /// counts before using one index for both.
    /// </summary>
    [ProtoMember(8)] public List<int> buffEffect { get; } = [];
    [ProtoMember(9)] public List<int> resourceList { get; } = [];
    /// <summary>
    /// Required like id and desc, so these three are written even when 0, while the other numbers
    /// of the row are left out then.
    /// </summary>
    [ProtoMember(10, IsRequired = true), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(11, IsRequired = true), RefersTo<ChineseData>] public int desc { get; set; }
}

/// <summary>Settings of the tower, by name.</summary>
[ProtoContract]
public class KillingTower : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>What one gains while away.</summary>
[ProtoContract]
public class LiXianHuoDe : Record
{
    [ProtoMember(2, IsRequired = true)] public int level { get; set; }
    /// <summary>
    /// Matches the type of exp in the hunting rows, so amounts from both can be added without a
    /// cast.
    /// </summary>
    [ProtoMember(3)] public long exp { get; set; }
    [ProtoMember(4)] public List<int> reward { get; } = [];
}

/// <summary>Settings of looting those who are away, by name.</summary>
[ProtoContract]
public class LiXianQiangDuo : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Special fights.</summary>
[ProtoContract]
public class TeShuFuBenPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int minLv { get; set; }
    [ProtoMember(4)] public List<int> ruleIdForWin { get; } = [];
    [ProtoMember(5)] public List<int> ruleIdForLose { get; } = [];
    [ProtoMember(6)] public int ruleId { get; set; }
    [ProtoMember(7)] public int picture { get; set; }
    [ProtoMember(8)] public List<int> ItemIds { get; } = [];
    /// <summary>
    /// Counts and ItemIds are filled independently, so an entry added to one list does not add its
    /// partner to the other.
    /// </summary>
    [ProtoMember(9)] public List<int> ItemNum { get; } = [];
    [ProtoMember(10)] public int descId { get; set; }
}
