/*
 * Holds rows of game configuration tables as protobuf-net contracts: tasks and their rewards,
 * timed state changes, ranking prizes, login rewards, materials and runes. The classes carry data
 * and no logic. Each top-level row type has an _ARRAY partner whose items list takes the rows of a
 * table, so a table travels as one message. The numbers in ProtoMember tie properties to the
 * stored data, not their names or order, so they must stay as they are. Optional members at their
 * default are left out on writing and read back as that default.
 */
namespace GameData;

/// <summary>
/// Numbers 1 and 14 have no property here. The gaps are harmless, but closing them by renumbering
/// would make the reader put stored values into the wrong properties.
/// </summary>
[ProtoContract]
public class RenWu : Record
{
    /// <summary>
    /// IsRequired makes the writer store id even when it is 0: field 2 as a varint has the key 2 ×
    /// 8 + 0 = 16, so the bytes are 10 00 in hex. It isn't enforced on reading, where a missing id
    /// stays 0 without an error.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int chapter { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    /// <summary>
    /// An int, as are target and introduction, so the row holds numbers for these and no text of
    /// its own.
    /// </summary>
    [ProtoMember(5)] public int name { get; set; }
    [ProtoMember(6)] public int target { get; set; }
    [ProtoMember(7)] public int introduction { get; set; }
    [ProtoMember(8)] public int linkInstance { get; set; }
    [ProtoMember(9)] public int linkSystemTask { get; set; }
    [ProtoMember(10)] public int linkNPC { get; set; }
    [ProtoMember(11)] public int completeTime { get; set; }
    /// <summary>
    /// There is no setter, so the reader adds to the list made by the initialiser. Without "= []"
    /// the property would start as null. Reading into a row that already has entries appends to
    /// them and doesn't replace them.
    /// </summary>
    [ProtoMember(12)] public List<int> dialogue { get; } = [];
    [ProtoMember(13)] public int dramaIntroduce { get; set; }
    [ProtoMember(15)] public int frontTask { get; set; }
    /// <summary>
    /// From number 16 on, the field key takes two bytes instead of one: 16 × 8 = 128 no longer fits
    /// in the seven bits of a single varint byte. That costs a little space and changes nothing for
    /// callers.
    /// </summary>
    [ProtoMember(16)] public int nextTask { get; set; }
    [ProtoMember(17)] public int reward { get; set; }
    /// <summary>
    /// Entries keep their order, and a 0 inside a list is stored like any other number, so
    /// positions don't shift in a round trip.
    /// </summary>
    [ProtoMember(18)] public List<int> rewardItem { get; } = [];
    /// <summary>
    /// Holds bare numbers without item ids, so an entry can be matched to rewardItem only by its
    /// position. The class doesn't compare the two lengths; code that edits one list has to keep
    /// the other in step.
    /// </summary>
    [ProtoMember(19)] public List<int> rewardNum { get; } = [];
    [ProtoMember(20)] public List<int> beginAnime { get; } = [];
    [ProtoMember(21)] public List<int> endAnime { get; } = [];
    [ProtoMember(22)] public int dailyTask { get; set; }
    [ProtoMember(23)] public int npcDialogue { get; set; }
    [ProtoMember(24)] public int sprogId { get; set; }
}
/// <summary>
/// Rows are stored one after another under field 1, each with its length before it. The list keeps
/// their order and accepts rows with the same id, so uniqueness is up to whoever builds a lookup
/// from it.
/// </summary>
[ProtoContract] public class RenWu_ARRAY : Record { [ProtoMember(1)] public List<RenWu> items { get; } = []; }

[ProtoContract]
public class RenWuMuBiao : Record
{
    [ProtoMember(2, IsRequired = true)] public int key { get; set; }
    /// <summary>
    /// DefaultValue only tells the writer to leave out an empty string; it doesn't set the
    /// property. The initialiser does that, so the two must agree. A null isn't written either and
    /// therefore reads back as an empty string.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string value { get; set; } = "";
    [ProtoMember(4)] public List<int> prizeIcon { get; } = [];
}
[ProtoContract] public class RenWuMuBiao_ARRAY : Record { [ProtoMember(1)] public List<RenWuMuBiao> items { get; } = []; }

[ProtoContract]
public class RenWuQiangHuaShuXing : Record
{
    /// <summary>
    /// The key has number 1 here, while RenWu and RiChangRenWu store theirs as 2. Copying a member
    /// from one row type to another means checking its number against that table's data.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Four lists sit in this row: type, nun, way and consume. They are stored independently, and
    /// an absent one reads as an empty list, not null, so check Count before taking an entry by
    /// index.
    /// </summary>
    [ProtoMember(3)] public List<int> type { get; } = [];
    [ProtoMember(4)] public List<int> nun { get; } = [];
    [ProtoMember(5)] public int minLv { get; set; }
    [ProtoMember(6)] public int precondition { get; set; }
    [ProtoMember(7)] public List<int> way { get; } = [];
    [ProtoMember(8)] public List<int> consume { get; } = [];
    [ProtoMember(9)] public int word { get; set; }
    [ProtoMember(11)] public int happen { get; set; }
    /// <summary>
    /// An optional 0 and a missing value can't be told apart after reading; that holds for
    /// highvalue as well.
    /// </summary>
    [ProtoMember(12)] public int basevalue { get; set; }
    [ProtoMember(13)] public int highvalue { get; set; }
}
[ProtoContract] public class RenWuQiangHuaShuXing_ARRAY : Record { [ProtoMember(1)] public List<RenWuQiangHuaShuXing> items { get; } = []; }

[ProtoContract]
public class RiChangRenWu : Record
{
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int system { get; set; }
    [ProtoMember(4)] public int completeTime { get; set; }
    [ProtoMember(5)] public int iconId { get; set; }
    [ProtoMember(6)] public int vitality { get; set; }
    [ProtoMember(7)] public int openLv { get; set; }
    [ProtoMember(8)] public int sysId { get; set; }
    /// <summary>
    /// Kept as text and not parsed here, so a malformed time shows up only where it is used. Absent
    /// data gives an empty string, which a parser has to expect.
    /// </summary>
    [ProtoMember(9), DefaultValue("")] public string refreshTime { get; set; } = "";
    [ProtoMember(10)] public List<int> rewardIntroductionIcon { get; } = [];
    [ProtoMember(11)] public int priority { get; set; }
    [ProtoMember(12)] public int introduction1 { get; set; }
    /// <summary>
    /// Number 13 is skipped before this member and 15 after it, so introduction2 is field 14
    /// although it directly follows field 11 plus one. Go by the attribute, not by counting
    /// properties.
    /// </summary>
    [ProtoMember(14)] public int introduction2 { get; set; }
    [ProtoMember(16)] public int Retrieve { get; set; }
}
[ProtoContract] public class RiChangRenWu_ARRAY : Record { [ProtoMember(1)] public List<RiChangRenWu> items { get; } = []; }

[ProtoContract]
public class RiChangJiangLiMiaoShu : Record
{
    [ProtoMember(1)] public int rewardId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    /// <summary>
    /// Both level bounds are required, so a bound of 0 is written out and not merely implied by
    /// absence. The class doesn't check that minLv is at most maxLv.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int minLv { get; set; }
    [ProtoMember(4, IsRequired = true)] public int maxLv { get; set; }
    [ProtoMember(5)] public int rewardChinese { get; set; }
    [ProtoMember(6)] public int reward { get; set; }
    [ProtoMember(7)] public List<int> rewardShow { get; } = [];
    [ProtoMember(8)] public List<int> rewardNum { get; } = [];
}
[ProtoContract] public class RiChangJiangLiMiaoShu_ARRAY : Record { [ProtoMember(1)] public List<RiChangJiangLiMiaoShu> items { get; } = []; }

[ProtoContract]
public class PaoHuanRenWuJiangLi : Record
{
    [ProtoMember(2)] public int taskType { get; set; }
    [ProtoMember(3)] public int time { get; set; }
    /// <summary>
    /// A list of pairs and not a dictionary, so the order of the entries is kept and a repeated key
    /// stays as a second entry instead of overwriting the first or failing.
    /// </summary>
    [ProtoMember(4)] public List<RewardPair> reward { get; } = [];

    [ProtoContract]
    public class RewardPair : Record
    {
        /// <summary>
        /// The key is stored even when it is 0, while an empty value is dropped, so a pair without
        /// text still shows which key it belongs to.
        /// </summary>
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2), DefaultValue("")] public string value { get; set; } = "";
    }
}
[ProtoContract] public class PaoHuanRenWuJiangLi_ARRAY : Record { [ProtoMember(1)] public List<PaoHuanRenWuJiangLi> items { get; } = []; }

/// <summary>
/// No member is required. A row with only zeros stores none of them, yet it still takes its place
/// in items and reads back as a row of zeros.
/// </summary>
[ProtoContract]
public class PaoHuanRenWuXiangGuan : Record
{
    [ProtoMember(2)] public int type { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int weight { get; set; }
    [ProtoMember(5)] public int lvModulus { get; set; }
}
[ProtoContract] public class PaoHuanRenWuXiangGuan_ARRAY : Record { [ProtoMember(1)] public List<PaoHuanRenWuXiangGuan> items { get; } = []; }

/// <summary>
/// The four pair types have the same members and numbers, and protobuf stores no type names, so
/// their stored form is alike. In C# they are unrelated types, and a pair can't be moved from one
/// list to another without copying key and value.
/// </summary>
[ProtoContract]
public class ShiJianBiao : Record
{
    [ProtoMember(1, IsRequired = true)] public int ID { get; set; }
    [ProtoMember(2)] public List<ActivePair> active { get; } = [];
    [ProtoMember(3)] public List<DeactivePair> deactive { get; } = [];
    [ProtoMember(4)] public List<StateupPair> stateUp { get; } = [];
    [ProtoMember(5)] public List<StatedownPair> stateDown { get; } = [];

    [ProtoContract]
    public class ActivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        /// <summary>
        /// Left out when 0. The pair 3, 5 has the member bytes 08 03 10 05 in hex, and the pair 3,
        /// 0 only 08 03; both read back unchanged.
        /// </summary>
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class DeactivePair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StateupPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }

    [ProtoContract]
    public class StatedownPair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int key { get; set; }
        [ProtoMember(2)] public int value { get; set; }
    }
}
[ProtoContract] public class ShiJianBiao_ARRAY : Record { [ProtoMember(1)] public List<ShiJianBiao> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi : Record
{
    /// <summary>
    /// rankingMax is field 2 and comes before rankingMin in field 3. Swapping the numbers to get
    /// the usual order would exchange the bounds of each stored row.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi_Cross : Record
{
    /// <summary>
    /// Same layout as PaiMingJiangLi and PaiMingJiangLi_Local, but a separate type without a shared
    /// base for these members. A change meant for all three has to be made three times.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_Cross_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi_Cross> items { get; } = []; }

[ProtoContract]
public class PaiMingJiangLi_Local : Record
{
    [ProtoMember(2, IsRequired = true)] public int rankingMax { get; set; }
    [ProtoMember(3, IsRequired = true)] public int rankingMin { get; set; }
    [ProtoMember(4, IsRequired = true)] public int reward { get; set; }
    [ProtoMember(5)] public List<int> itemId { get; } = [];
    [ProtoMember(6)] public List<int> itemNum { get; } = [];
}
[ProtoContract] public class PaiMingJiangLi_Local_ARRAY : Record { [ProtoMember(1)] public List<PaiMingJiangLi_Local> items { get; } = []; }

/// <summary>
/// CfgIndices names the property in a string, so renaming logintime means changing the string too;
/// the protobuf data itself doesn't depend on the name.
/// </summary>
[ProtoContract, CfgIndices("logintime")]
public class Longin : Record
{
    [ProtoMember(2, IsRequired = true)] public int logintime { get; set; }
    /// <summary>
    /// The field number is the suffix plus 3: v0 is 3, v10 is 13 and v15 is 18. A new column would
    /// go on from 19.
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
[ProtoContract] public class Longin_ARRAY : Record { [ProtoMember(1)] public List<Longin> items { get; } = []; }

[ProtoContract]
public class MeiZhouChongZhi : Record
{
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3)] public List<int> value { get; } = [];
    [ProtoMember(4)] public List<int> itemId { get; } = [];
    [ProtoMember(5)] public List<int> num { get; } = [];
    /// <summary>
    /// Required, so a 0 is stored explicitly, unlike the optional numbers of the other rows, where
    /// 0 leaves no trace.
    /// </summary>
    [ProtoMember(6, IsRequired = true)] public int isopen { get; set; }
    [ProtoMember(7)] public List<int> limittime { get; } = [];
}
[ProtoContract] public class MeiZhouChongZhi_ARRAY : Record { [ProtoMember(1)] public List<MeiZhouChongZhi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Material : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public List<int> syntheticMaterialID { get; } = [];
}
[ProtoContract] public class Material_ARRAY : Record { [ProtoMember(1)] public List<Material> items { get; } = []; }

[ProtoContract]
public class SCaiLiaoTiGongJingYanZhi : Record
{
    /// <summary>
    /// Optional although it is the id, so a row with id 0 and a row stored without an id look the
    /// same after reading.
    /// </summary>
    [ProtoMember(2)] public int id { get; set; }
    [ProtoMember(3)] public int EXP { get; set; }
}
[ProtoContract] public class SCaiLiaoTiGongJingYanZhi_ARRAY : Record { [ProtoMember(1)] public List<SCaiLiaoTiGongJingYanZhi> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Sheet1 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string name { get; set; } = "";
    [ProtoMember(3)] public List<int> position { get; } = [];
    [ProtoMember(4)] public int runeType { get; set; }
    [ProtoMember(5)] public int runeAttr { get; set; }
    [ProtoMember(6)] public List<int> runeValue { get; } = [];
    /// <summary>
    /// A separate list from runeValue, so a weight can belong to a value only through its position.
    /// Adding, removing or sorting entries in one list alone would break that match.
    /// </summary>
    [ProtoMember(7)] public List<int> runeValueWeight { get; } = [];
    /// <summary>
    /// Floats are stored as four fixed bytes, not as varints. Changing the type to int would also
    /// change the stored form, so existing data would no longer fit.
    /// </summary>
    [ProtoMember(8)] public float floatingValue { get; set; }
    [ProtoMember(9)] public float floatingStand { get; set; }
}
[ProtoContract] public class Sheet1_ARRAY : Record { [ProtoMember(1)] public List<Sheet1> items { get; } = []; }

[ProtoContract, CfgIndices("id")]
public class Sheet3 : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2)] public int deblockingCostType { get; set; }
    [ProtoMember(3)] public int deblockingCost { get; set; }
}
[ProtoContract] public class Sheet3_ARRAY : Record { [ProtoMember(1)] public List<Sheet3> items { get; } = []; }

[ProtoContract]
public class RiZhi : Record
{
    [ProtoMember(1, IsRequired = true)] public int id { get; set; }
    [ProtoMember(2), DefaultValue("")] public string eventType { get; set; } = "";
    /// <summary>
    /// A string despite its name, so ids that aren't plain numbers fit; code that wants a number
    /// has to parse it and deal with the empty default.
    /// </summary>
    [ProtoMember(3), DefaultValue("")] public string eventId { get; set; } = "";
    [ProtoMember(4), DefaultValue("")] public string depict { get; set; } = "";
}
[ProtoContract] public class RiZhi_ARRAY : Record { [ProtoMember(1)] public List<RiZhi> items { get; } = []; }

[ProtoContract, CfgIndices("menuId")]
public class Menu : Record
{
    [ProtoMember(2, IsRequired = true)] public int menuId { get; set; }
    [ProtoMember(3)] public int opportunity { get; set; }
    [ProtoMember(4)] public int num { get; set; }
}
[ProtoContract] public class Menu_ARRAY : Record { [ProtoMember(1)] public List<Menu> items { get; } = []; }

[ProtoContract]
public class QuanZhi : Record
{
    /// <summary>
    /// The required member of this row is lucky, not an id, so it is stored even at 0 while
    /// probability and maxLotteryNum are dropped at 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int lucky { get; set; }
    [ProtoMember(3)] public int probability { get; set; }
    [ProtoMember(4)] public int maxLotteryNum { get; set; }
}
[ProtoContract] public class QuanZhi_ARRAY : Record { [ProtoMember(1)] public List<QuanZhi> items { get; } = []; }
