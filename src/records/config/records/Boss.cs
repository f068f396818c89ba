/*
 * Declares the protobuf-net rows of the boss tables: world bosses, rewards for damage ranks, buffs
 * for sale, wild bosses, the boss book and experience by level. The classes hold data and no
 * logic; int ids join them, and RefersTo names the table such an id points into. World bosses,
 * rank rewards and experience come in three sets (plain, _Cross and _Local) with equal members and
 * tags, and each reward set points to the bosses of its own set. Tags, not property names,
 * identify values in the serialized data, so a tag must keep its meaning and type while such data
 * is in use.
 */
namespace GameData;

/// <summary>World bosses.</summary>
[ProtoContract]
public class ShiJieBOSSXinXi : Record
{
    /// <summary>
    /// IsRequired makes protobuf-net write the value even when it is 0. Numbers without it are by
    /// default left out when they are 0, so a reader can't tell a 0 from a value that was never
    /// set.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int bossId { get; set; }
    [ProtoMember(4), RefersTo<AvatarModel>] public int ModelId { get; set; }
    /// <summary>
    /// The row holds the id of a text, not the text, so wording is changed in ChineseData.
    /// </summary>
    [ProtoMember(5), RefersTo<ChineseData>] public int nameId { get; set; }
    [ProtoMember(6), RefersTo<Scene>] public int Scene { get; set; }
    [ProtoMember(7)] public int Point { get; set; }
    [ProtoMember(8), RefersTo<Icon>] public int icon { get; set; }
    /// <summary>
    /// The list has no setter, so protobuf-net adds to the instance made here. Without the
    /// initialiser a row that lacks this member would give null; with it, the list is empty.
    /// </summary>
    [ProtoMember(9)] public List<float> modelOffset { get; } = [];
    [ProtoMember(10)] public float modelAngle { get; set; } // degrees
    [ProtoMember(11)] public List<int> face { get; } = [];
    [ProtoMember(12)] public List<string> OpenTime { get; } = []; // from and to
    [ProtoMember(13)] public List<int> date { get; } = []; // days of the week
    [ProtoMember(14), RefersTo<FuBenJiChuPeiZhi>] public int DungeonId { get; set; }
    [ProtoMember(15)] public int Lv { get; set; }
    [ProtoMember(16)] public int BossLv { get; set; }
    /// <summary>
    /// Read it two at a time: [501, 1, 730, 20] is one of item 501 and twenty of item 730. Each = 2
    /// marks places 0, 2, 4 and so on as item ids, so the length must be even, and a value put in
    /// the middle would turn counts into ids.
    /// </summary>
    [ProtoMember(17), RefersTo<Items>(Each = 2)] public List<int> LastHit { get; } = []; // item, count, item, count, …
    [ProtoMember(18), RefersTo<Items>(Each = 2)] public List<int> LastHitSeverReward { get; } = []; // for all on the server, in the same form
    [ProtoMember(19)] public int ResurrectionTime { get; set; }
    [ProtoMember(20)] public int consume { get; set; }
    [ProtoMember(21)] public int Range { get; set; }
    /// <summary>
    /// An integer that must be divided by 100: 250 stands for 2.5.
    /// </summary>
    [ProtoMember(22)] public int Speed { get; set; } // hundredths
    [ProtoMember(23)] public List<int> TouchRange { get; } = [];
}

/// <summary>As ShiJieBOSSXinXi, for events across servers.</summary>
[ProtoContract]
public class ShiJieBOSSXinXi_Cross : Record
{
    /// <summary>
    /// Members and tags repeat those of ShiJieBOSSXinXi, but no shared base declares them, so a
    /// change meant for all three tables has to be made in each class.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int bossId { get; set; }
    [ProtoMember(4), RefersTo<AvatarModel>] public int ModelId { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int nameId { get; set; }
    [ProtoMember(6), RefersTo<Scene>] public int Scene { get; set; }
    [ProtoMember(7)] public int Point { get; set; }
    [ProtoMember(8), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(9)] public List<float> modelOffset { get; } = [];
    [ProtoMember(10)] public float modelAngle { get; set; }
    [ProtoMember(11)] public List<int> face { get; } = [];
    [ProtoMember(12)] public List<string> OpenTime { get; } = [];
    [ProtoMember(13)] public List<int> date { get; } = [];
    [ProtoMember(14), RefersTo<FuBenJiChuPeiZhi>] public int DungeonId { get; set; }
    [ProtoMember(15)] public int Lv { get; set; }
    [ProtoMember(16)] public int BossLv { get; set; }
    [ProtoMember(17), RefersTo<Items>(Each = 2)] public List<int> LastHit { get; } = [];
    [ProtoMember(18), RefersTo<Items>(Each = 2)] public List<int> LastHitSeverReward { get; } = [];
    [ProtoMember(19)] public int ResurrectionTime { get; set; }
    [ProtoMember(20)] public int consume { get; set; }
    [ProtoMember(21)] public int Range { get; set; }
    [ProtoMember(22)] public int Speed { get; set; }
    [ProtoMember(23)] public List<int> TouchRange { get; } = [];
}

/// <summary>As ShiJieBOSSXinXi, at home while such an event runs.</summary>
[ProtoContract]
public class ShiJieBOSSXinXi_Local : Record
{
    /// <summary>
    /// Ids count within their own table: the same number may exist in all three and name different
    /// rows, so the table has to be chosen before the lookup.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3)] public int bossId { get; set; }
    [ProtoMember(4), RefersTo<AvatarModel>] public int ModelId { get; set; }
    [ProtoMember(5), RefersTo<ChineseData>] public int nameId { get; set; }
    [ProtoMember(6), RefersTo<Scene>] public int Scene { get; set; }
    [ProtoMember(7)] public int Point { get; set; }
    [ProtoMember(8), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(9)] public List<float> modelOffset { get; } = [];
    [ProtoMember(10)] public float modelAngle { get; set; }
    [ProtoMember(11)] public List<int> face { get; } = [];
    [ProtoMember(12)] public List<string> OpenTime { get; } = [];
    [ProtoMember(13)] public List<int> date { get; } = [];
    [ProtoMember(14), RefersTo<FuBenJiChuPeiZhi>] public int DungeonId { get; set; }
    [ProtoMember(15)] public int Lv { get; set; }
    [ProtoMember(16)] public int BossLv { get; set; }
    [ProtoMember(17), RefersTo<Items>(Each = 2)] public List<int> LastHit { get; } = [];
    [ProtoMember(18), RefersTo<Items>(Each = 2)] public List<int> LastHitSeverReward { get; } = [];
    [ProtoMember(19)] public int ResurrectionTime { get; set; }
    [ProtoMember(20)] public int consume { get; set; }
    [ProtoMember(21)] public int Range { get; set; }
    [ProtoMember(22)] public int Speed { get; set; }
    [ProtoMember(23)] public List<int> TouchRange { get; } = [];
}

/// <summary>Rewards for damage done to a world boss, by rank.</summary>
[ProtoContract]
public class ShangHaiPaiMingJiangLi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// A boss can have several rows here, one for each band of ranks. This key therefore finds a
    /// group of rows, while Id names a single one.
    /// </summary>
    [ProtoMember(3), RefersTo<ShiJieBOSSXinXi>] public int key { get; set; } // the boss
    /// <summary>
    /// Together with rankingMax it bounds the places that share one reward, so 4 and 10 make a
    /// single row serve a whole band.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rankingMax { get; set; }
    /// <summary>
    /// Unlike LastHit, ids and counts are in two lists: itemId [501, 730] with itemNum [1, 20]
    /// gives one of 501 and twenty of 730. Both lists must have the same length and be edited
    /// together.
    /// </summary>
    [ProtoMember(6), RefersTo<Items>] public List<int> itemId { get; } = []; // with itemNum at the same place
    [ProtoMember(7)] public List<int> itemNum { get; } = [];
    [ProtoMember(8)] public int type { get; set; }
}

/// <summary>As ShangHaiPaiMingJiangLi, for events across servers.</summary>
[ProtoContract]
public class ShangHaiPaiMingJiangLi_Cross : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Points into the _Cross bosses, so rows copied from ShangHaiPaiMingJiangLi need keys that
    /// exist in that table.
    /// </summary>
    [ProtoMember(3), RefersTo<ShiJieBOSSXinXi_Cross>] public int key { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(6), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(7)] public List<int> itemNum { get; } = [];
    [ProtoMember(8)] public int type { get; set; }
}

/// <summary>As ShangHaiPaiMingJiangLi, at home while such an event runs.</summary>
[ProtoContract]
public class ShangHaiPaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    /// <summary>
    /// Resolved against the _Local bosses, not the plain ones.
    /// </summary>
    [ProtoMember(3), RefersTo<ShiJieBOSSXinXi_Local>] public int key { get; set; }
    [ProtoMember(4, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(5, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(6), RefersTo<Items>] public List<int> itemId { get; } = [];
    [ProtoMember(7)] public List<int> itemNum { get; } = [];
    [ProtoMember(8)] public int type { get; set; }
}

/// <summary>Buffs to buy against a world boss, one after another.</summary>
[ProtoContract]
public class GuWuPeiZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3), RefersTo<Icon>] public int icon { get; set; }
    /// <summary>
    /// The row doesn't hold the buff's strength itself; it comes from the Attrs row with this id.
    /// </summary>
    [ProtoMember(4), RefersTo<Attrs>] public int templateId { get; set; }
    /// <summary>
    /// An amount in the currency that coinType selects, so prices of two rows compare only when
    /// their coinType is equal.
    /// </summary>
    [ProtoMember(5)] public int price { get; set; }
    [ProtoMember(6)] public int coinType { get; set; }
    [ProtoMember(7), RefersTo<ChineseData>] public int descId { get; set; }
    [ProtoMember(8), RefersTo<ChineseData>] public int buffName { get; set; }
}

/// <summary>Wild bosses.</summary>
[ProtoContract]
public class YeWaiBOSSXinXi : Record
{
    /// <summary>
    /// The layout differs from that of world bosses: tag 3 is ModelId here but bossId there, so
    /// data of one table can't be read as the other.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(3), RefersTo<AvatarModel>] public int ModelId { get; set; }
    [ProtoMember(4)] public int TeamBoss { get; set; }
    [ProtoMember(5)] public List<int> face { get; } = [];
    /// <summary>
    /// These are ids of DiaoLuo rows, not of items, so finding the items takes one more lookup than
    /// with the LastHit of a world boss.
    /// </summary>
    [ProtoMember(6), RefersTo<DiaoLuo>] public List<int> DropRule { get; } = [];
    [ProtoMember(7), RefersTo<FuBenJiChuPeiZhi>] public int DungeonId { get; set; }
    /// <summary>
    /// A list here, where a world boss has a single number; code for both kinds can't treat Lv
    /// alike and must allow for an empty list.
    /// </summary>
    [ProtoMember(8)] public List<int> Lv { get; } = [];
    [ProtoMember(9)] public int RefreshNum { get; set; }
    [ProtoMember(10)] public List<int> Day { get; } = [];
    [ProtoMember(11)] public int Formula { get; set; }
    /// <summary>
    /// The attribute and the initialiser must name the same value: protobuf-net leaves out a string
    /// equal to the declared default, and the reader then keeps what the initialiser set.
    /// </summary>
    [ProtoMember(12), DefaultValue("")] public string RenovateTime { get; set; } = "";
    [ProtoMember(13)] public int Range { get; set; }
    [ProtoMember(14)] public int Speed { get; set; } // hundredths
    [ProtoMember(15)] public int Move { get; set; }
}

/// <summary>Grades of wild bosses by level, alone and in a team.</summary>
[ProtoContract]
public class YeWaiBOSSJieJi : Record
{
    /// <summary>
    /// One row per level serves both cases: SingleRank for a lone player, ManyRank for a team.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public int SingleRank { get; set; }
    [ProtoMember(4)] public int ManyRank { get; set; }
}

/// <summary>Settings of wild bosses, by name.</summary>
[ProtoContract]
public class YeWaiBOSS : Record
{
    [ProtoMember(2, IsRequired = true)] public string key { get; set; }
    /// <summary>
    /// Kept as text for every setting, so whoever reads a number from it has to parse it.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
}

/// <summary>Models of wild bosses.</summary>
[ProtoContract]
public class YeWaiBOSSMoXing : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    [ProtoMember(3)] public int scene { get; set; }
    [ProtoMember(4)] public List<int> set { get; } = [];
    [ProtoMember(5)] public List<int> point { get; } = [];
    /// <summary>
    /// A list of pairs, not a dictionary: order and repeated keys survive loading, and finding a
    /// key means searching the list.
    /// </summary>
    [ProtoMember(6)] public List<PointbossPair> pointboss { get; } = [];
    [ProtoMember(7)] public int limit { get; set; }

    /// <summary>
    /// Tags 1 and 2 match the wire form of a protobuf map entry, while the table rows begin at 2.
    /// Renumbering them to match the rows would misread existing pairs.
    /// </summary>
    [ProtoContract]
    public class PointbossPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}

/// <summary>The boss book.</summary>
[ProtoContract]
public class BossBiaoQian : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    /// <summary>
    /// The link runs from boss to page only; a page doesn't list its bosses, so they are found by
    /// filtering on this value.
    /// </summary>
    [ProtoMember(3), RefersTo<BMuLuFenYe>] public int page { get; set; } // BMuLuFenYe row
    [ProtoMember(4), RefersTo<ChineseData>] public int nameId { get; set; }
    [ProtoMember(5), RefersTo<AvatarModel>] public int modelId { get; set; }
    [ProtoMember(6)] public List<float> modelOffset { get; } = [];
    [ProtoMember(7)] public float modelAngle { get; set; }
    /// <summary>
    /// Refers to ZhuChengPeiZhi, whereas the Scene of a world boss refers to the Scene table, so
    /// the two numbers aren't interchangeable.
    /// </summary>
    [ProtoMember(8), RefersTo<ZhuChengPeiZhi>] public int scene { get; set; }
    [ProtoMember(9), RefersTo<Icon>] public int icon { get; set; }
    [ProtoMember(10)] public int step { get; set; }
    [ProtoMember(11)] public int vipLevel { get; set; } // to travel to it
    /// <summary>
    /// Bare item ids without counts, so it must not be read in pairs as LastHit is.
    /// </summary>
    [ProtoMember(12), RefersTo<Items>] public List<int> dropItem { get; } = [];
}

/// <summary>Pages of the boss book.</summary>
[ProtoContract]
public class BMuLuFenYe : Record
{
    /// <summary>
    /// The value that BossBiaoQian.page holds; changing it here leaves those entries without their
    /// page.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    [ProtoMember(3), RefersTo<ChineseData>] public int name { get; set; }
    [ProtoMember(4)] public int level { get; set; }
}

/// <summary>Experience from world bosses.</summary>
[ProtoContract]
public class ShiJieBOSSJingYan : Record
{
    /// <summary>
    /// The level is the row's key, so experience is looked up by it and there is no separate id.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    /// <summary>
    /// A long, since an int ends at 2,147,483,647; sums made from it need to be long as well.
    /// </summary>
    [ProtoMember(3)] public long Exp { get; set; }
}

/// <summary>As ShiJieBOSSJingYan, across servers.</summary>
[ProtoContract]
public class ShiJieBOSSJingYan_Cross : Record
{
    /// <summary>
    /// Same shape as ShiJieBOSSJingYan but a table of its own, so a level can give another amount
    /// here.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public long Exp { get; set; }
}

/// <summary>As ShiJieBOSSJingYan, at home while such an event runs.</summary>
[ProtoContract]
public class ShiJieBOSSJingYan_Local : Record
{
    /// <summary>
    /// A level added to one of the three experience tables doesn't appear in the others; each needs
    /// its own row.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int Lv { get; set; }
    [ProtoMember(3)] public long Exp { get; set; }
}
