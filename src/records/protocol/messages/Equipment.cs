/*
 * Defines the protobuf-net messages for equipment: slot libraries, wearing, intensifying,
 * advancing, refining, enchanting, star raising, suits, decomposing and smelting. EquipLoginPush
 * delivers the slot libraries with their items, and the replies and Nty classes then carry changes
 * that refer to an item by its long equipId. Refining and enchanting each take two exchanges, one
 * that returns a rolled attribute and a ResultAck pair that follows it. Classes with an opcode
 * repeat it in ForSend, ForRecv and OP, which must agree; a reply opcode follows no fixed offset
 * from its request. Field numbers differ between similar messages, so copying a class needs care.
 */
namespace Package;

[ProtoContract, ForSend(627), ForRecv(627)]
public class EquipLoginPush : Record
{
    public const short OP = 627;

    [ProtoMember(1)] public List<EquipLib> equipLibs { get; } = [];
    [ProtoMember(2)] public List<SuitInfo> suitInfos { get; } = [];
    /// <summary>
    /// Optional wrapper, null when not sent. A wrapper with an empty indexId list is still written
    /// as a zero-length message, so null and empty stay distinct for the reader.
    /// </summary>
    [ProtoMember(3)] public SuitActiveIndexId ids { get; set; }
}

[ProtoContract]
public class EquipLib : Record
{
    /// <summary>
    /// The setter stores what Listed returns. A new object starts at 0, which is not a member of
    /// ELT, so type has to be assigned before sending.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<EquipSimpleInfo> equips { get; } = [];
    /// <summary>
    /// A long, like EquipSimpleInfo.equipId. It is optional, so 0 is not written and a missing
    /// value reads as 0.
    /// </summary>
    [ProtoMember(3)] public long wearingId { get; set; }
    /// <summary>
    /// lv, blessValue and blessRatio also appear in IntensifyInfo, so an intensify reply can
    /// refresh these three without the whole library being sent again. Their field numbers there
    /// are 2 to 4, not 4 to 6.
    /// </summary>
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int blessValue { get; set; }
    [ProtoMember(6)] public int blessRatio { get; set; }
    /// <summary>
    /// Holds whole EquipSimpleInfo objects keyed by career, not ids pointing into equips, so the
    /// same item may appear as two separate objects after reading.
    /// </summary>
    [ProtoMember(7)] public List<JobToEquip> jobToEquips { get; } = [];
}

[ProtoContract]
public class EquipSimpleInfo : Record
{
    /// <summary>
    /// equipId is long and cfgId is int. Requests that act on an owned item use the long, while
    /// EquipCompositeReq takes an int.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int cfgId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int currentExp { get; set; }
    [ProtoMember(4)] public int advancedExp { get; set; }
    /// <summary>
    /// The value -1 stands for unset and is left off the wire, which leaves 0 free as a real value:
    /// 0 is written explicitly. suitId below works the same way. The initializer must stay equal to
    /// DefaultValue, or a missing field would read as something else.
    /// </summary>
    [ProtoMember(5), DefaultValue(-1)] public int position { get; set; } = -1;
    [ProtoMember(6)] public List<ExcellentAttr> excellentAttrs { get; } = [];
    [ProtoMember(7)] public List<int> excellentAttrIds { get; } = [];
    [ProtoMember(8)] public int star { get; set; }
    /// <summary>
    /// Reuses ExcellentAttr as its element type, so entries have attrId, value and color just like
    /// the attribute lists around it. The compiler cannot tell these lists apart.
    /// </summary>
    [ProtoMember(9)] public List<ExcellentAttr> starTemplateIdAndNums { get; } = [];
    [ProtoMember(10)] public List<ExcellentAttr> starAttrs { get; } = [];
    [ProtoMember(11)] public List<ExcellentAttr> enchantAttrs { get; } = [];
    [ProtoMember(12)] public List<int> starToMaterial { get; } = [];
    /// <summary>
    /// Null when no refine data is sent, so check before reading it.
    /// </summary>
    [ProtoMember(13)] public NoteData refineData { get; set; }
    [ProtoMember(14), DefaultValue(-1)] public int suitId { get; set; } = -1;
    [ProtoMember(15)] public bool binding { get; set; }
}

/// <summary>
/// General attribute record used across the refine, star and enchant messages. A change to its
/// fields reaches each of them as well as EquipSimpleInfo and WearEquipInfo.
/// </summary>
[ProtoContract]
public class ExcellentAttr : Record
{
    [ProtoMember(1, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long value { get; set; }
    [ProtoMember(3)] public float color { get; set; }
}

[ProtoContract]
public class NoteData : Record
{
    [ProtoMember(1)] public int attrId { get; set; }
    [ProtoMember(2)] public long value { get; set; }
    [ProtoMember(3)] public float color { get; set; }
    /// <summary>
    /// Has no -1 default, unlike EquipSimpleInfo.position, so 0 is left out and a reader cannot
    /// tell position 0 from an unset one.
    /// </summary>
    [ProtoMember(4)] public int position { get; set; }
}

[ProtoContract]
public class JobToEquip : Record
{
    [ProtoMember(1, IsRequired = true)] public int career { get; set; }
    [ProtoMember(2, IsRequired = true)] public EquipSimpleInfo equip { get; set; }
}

[ProtoContract]
public class EquipLibType : Record
{
    public enum ELT
    {
        Weapon = 1,
        Shirt = 2,
        Pant = 3,
        Shoe = 4,
        Waist = 5,
        Necklace = 6,
        Part7 = 7,
        Part8 = 8,
        Part9 = 9,
        Part10 = 10,
        /// <summary>
        /// Stands outside the run of 1 to 10, so a loop over the numbered slots does not reach it
        /// and an array indexed by this enum would need 100 entries.
        /// </summary>
        Experience = 99,
    }
}

[ProtoContract, ForSend(389), ForRecv(389)]
public class EquipLibs : Record
{
    public const short OP = 389;

    [ProtoMember(1)] public List<EquipLib> libs { get; } = [];
}

/// <summary>
/// Same single list as DeleteEquipInfoNty and UpdateEquipInfoChangeNty. Only the message type says
/// whether the items are added, removed or updated, so a handler must not treat them alike.
/// </summary>
[ProtoContract, ForSend(837), ForRecv(837)]
public class AcquireNewEquipNty : Record
{
    public const short OP = 837;

    [ProtoMember(1)] public List<EquipSimpleInfo> equips { get; } = [];
}

[ProtoContract, ForSend(774), ForRecv(774)]
public class DeleteEquipInfoNty : Record
{
    public const short OP = 774;

    /// <summary>
    /// Sends whole EquipSimpleInfo objects, not bare ids, so match on equipId when removing.
    /// </summary>
    [ProtoMember(1)] public List<EquipSimpleInfo> equips { get; } = [];
}

[ProtoContract, ForSend(840), ForRecv(840)]
public class EquipSuitChangeNty : Record
{
    public const short OP = 840;

    /// <summary>
    /// Same content as in EquipLoginPush, but numbered 1 and 2 here and 2 and 3 there.
    /// </summary>
    [ProtoMember(1)] public List<SuitInfo> suitInfos { get; } = [];
    [ProtoMember(2)] public SuitActiveIndexId ids { get; set; }
}

[ProtoContract, ForSend(767), ForRecv(767)]
public class PutOnEquipmentReq : Record
{
    public const short OP = 767;

    /// <summary>
    /// A plain int with no Listed call, so this class accepts a number that EquipLibType.ELT does
    /// not define.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(769), ForRecv(769)]
public class PutOnEquipmentRes : Record
{
    public const short OP = 769;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// Optional, so a reader sees 0 both when the value is 0 and when it was not sent.
    /// </summary>
    [ProtoMember(3)] public int blessValue { get; set; }
}

[ProtoContract, ForSend(940), ForRecv(940)]
public class IntensifyPositionReq : Record
{
    public const short OP = 940;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2)] public int intensifyStoneId { get; set; }
}

[ProtoContract, ForSend(945), ForRecv(945)]
public class IntensifyPositionRes : Record
{
    public const short OP = 945;

    /// <summary>
    /// Required, so false is written as well as true. The reply also carries intensifyInfo, so the
    /// slot values can be read after either result.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isSuccess { get; set; }
    [ProtoMember(2, IsRequired = true)] public IntensifyInfo intensifyInfo { get; set; }
    /// <summary>
    /// Uses -1 for unset, so test for -1 and not for 0. The same field has number 2 in
    /// AutoIntensifyPositionRes.
    /// </summary>
    [ProtoMember(3), DefaultValue(-1)] public int itemId { get; set; } = -1;
}

[ProtoContract]
public class IntensifyInfo : Record
{
    [ProtoMember(1)] public int position { get; set; }
    [ProtoMember(2)] public int lv { get; set; }
    [ProtoMember(3)] public int blessValue { get; set; }
    [ProtoMember(4)] public int blessRatio { get; set; }
    [ProtoMember(5)] public List<long> fightingList { get; } = [];
}

[ProtoContract, ForSend(673), ForRecv(673)]
public class EquipAdvancedReq : Record
{
    public const short OP = 673;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2, IsRequired = true)] public long targetEquipId { get; set; }
    /// <summary>
    /// An empty list is valid for this class and arrives as empty, not null. The reply sends a list
    /// of the same name back, so the caller can read the ids from there.
    /// </summary>
    [ProtoMember(3)] public List<long> sourceEquipIds { get; } = [];
}

[ProtoContract, ForSend(675), ForRecv(675)]
public class EquipAdvancedRes : Record
{
    public const short OP = 675;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2)] public EquipSimpleInfo equip { get; set; }
    [ProtoMember(3)] public List<long> sourceEquipIds { get; } = [];
}

[ProtoContract, ForSend(597), ForRecv(597)]
public class RefineEquipReq : Record
{
    public const short OP = 597;

    /// <summary>
    /// Two different positions travel in this request: libPosition and position. Both are int, so
    /// swapping them compiles and also decodes without an error.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int position { get; set; }
}

[ProtoContract, ForSend(595), ForRecv(595)]
public class RefineEquipRes : Record
{
    public const short OP = 595;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// A single attribute despite the plural name; in the star replies the same name is a list.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public ExcellentAttr excellentAttrs { get; set; }
}

[ProtoContract, ForSend(991), ForRecv(991)]
public class RefineEquipResultAckReq : Record
{
    public const short OP = 991;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// The acknowledgement refers to the attribute by attrId alone, while the enchant
    /// acknowledgement sends a whole ExcellentAttr. This field takes number 3, which moves position
    /// to 4, whereas RefineEquipReq has position at 3.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public int attrId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int position { get; set; }
}

[ProtoContract, ForSend(591), ForRecv(591)]
public class RefineEquipResultAckRes : Record
{
    public const short OP = 591;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(2, IsRequired = true)] public ExcellentAttr excellentAttrs { get; set; }
}

[ProtoContract, ForSend(425), ForRecv(425)]
public class EnhanceEquipStarReq : Record
{
    public const short OP = 425;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int starMaterialId { get; set; }
}

[ProtoContract, ForSend(813), ForRecv(813)]
public class EnhanceEquipStarRes : Record
{
    public const short OP = 813;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// Required, so a star count of 0 is written. That matters most in ResetEquipStarRes, which has
    /// the same three fields.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int currentStar { get; set; }
    [ProtoMember(3)] public List<ExcellentAttr> excellentAttrs { get; } = [];
}

[ProtoContract, ForSend(754), ForRecv(754)]
public class ResetEquipStarReq : Record
{
    public const short OP = 754;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(756), ForRecv(756)]
public class ResetEquipStarRes : Record
{
    public const short OP = 756;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int currentStar { get; set; }
    [ProtoMember(3)] public List<ExcellentAttr> excellentAttrs { get; } = [];
}

[ProtoContract, ForSend(429), ForRecv(429)]
public class EnchantEquipReq : Record
{
    public const short OP = 429;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int position { get; set; }
    [ProtoMember(4, IsRequired = true)] public int enchantId { get; set; }
}

[ProtoContract, ForSend(430), ForRecv(430)]
public class EnchantEquipRes : Record
{
    public const short OP = 430;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// Marked MayBeMissing and without an initializer, so it can be null while newEnchantAttr is
    /// present. Check it before comparing the two.
    /// </summary>
    [ProtoMember(2, IsRequired = true), MayBeMissing] public ExcellentAttr oldEnchantAttr { get; set; }
    [ProtoMember(3, IsRequired = true)] public ExcellentAttr newEnchantAttr { get; set; }
}

[ProtoContract, ForSend(1036), ForRecv(1036)]
public class EnchantEquipResultAckReq : Record
{
    public const short OP = 1036;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
    [ProtoMember(3, IsRequired = true)] public ExcellentAttr excellentAttr { get; set; }
}

[ProtoContract, ForSend(1038), ForRecv(1038)]
public class EnchantEquipResultAckRes : Record
{
    public const short OP = 1038;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// The matching request has no position, so the reader takes it from this reply.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int position { get; set; }
    [ProtoMember(3, IsRequired = true)] public ExcellentAttr excellentAttr { get; set; }
}

[ProtoContract, ForSend(2297), ForRecv(2297)]
public class DataCompositeReq : Record
{
    public const short OP = 2297;

    /// <summary>
    /// Unset is 0, which OpType does not define, and being required it would still be written.
    /// Assign it before sending.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public OpType tType { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int cfgId { get; set; }
    /// <summary>
    /// Defaults to 1, so 1 is left out and 0 is written. DataCompositeRes.method has no such
    /// default: there a missing value reads as 0, and 1 is written.
    /// </summary>
    [ProtoMember(3), DefaultValue(1)] public int method { get; set; } = 1;

    public enum OpType
    {
        Enchanting = 1,
        RisingStar = 2,
    }
}

[ProtoContract, ForSend(7762), ForRecv(7762)]
public class DataCompositeRes : Record
{
    public const short OP = 7762;

    [ProtoMember(1)] public int cfgId { get; set; }
    [ProtoMember(2)] public int method { get; set; }
    [ProtoMember(3)] public int count { get; set; }
    /// <summary>
    /// A plain int here, not OpType as in the request, so comparing the two takes a cast.
    /// </summary>
    [ProtoMember(4)] public int tType { get; set; }
}

[ProtoContract, ForSend(4869), ForRecv(4869)]
public class ForgingSuitReq : Record
{
    public const short OP = 4869;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
    /// <summary>
    /// libPosition is 2 and suitId is 3 here, but the reply has suitId at 2 and libPosition at 3.
    /// Both are int, so reusing one layout for the other would swap the values without a decoding
    /// error.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(3, IsRequired = true)] public int suitId { get; set; }
}

[ProtoContract, ForSend(4782), ForRecv(4782)]
public class ForgingSuitRes : Record
{
    public const short OP = 4782;

    [ProtoMember(1)] public long equipId { get; set; }
    [ProtoMember(2)] public int suitId { get; set; }
    [ProtoMember(3)] public int libPosition { get; set; }
}

[ProtoContract, ForSend(400), ForRecv(400)]
public class DecomposeEquipReq : Record
{
    public const short OP = 400;

    [ProtoMember(1)] public List<DecomposeEquipInfo> decomposeEquipInfos { get; } = [];
}

[ProtoContract, ForSend(753), ForRecv(753)]
public class DecomposeEquipRes : Record
{
    public const short OP = 753;

    [ProtoMember(1)] public List<DecomposeItem> decomposeItems { get; } = [];
    /// <summary>
    /// Ids are the second field here and the first in SmeltEquipRes, and the item lists differ in
    /// element type, so the two replies cannot share reading code as they stand.
    /// </summary>
    [ProtoMember(2)] public List<long> decomposeEquipIds { get; } = [];
}

[ProtoContract, ForSend(848), ForRecv(848)]
public class LightUpEquipmentReq : Record
{
    public const short OP = 848;

    [ProtoMember(1, IsRequired = true)] public long equipId { get; set; }
}

[ProtoContract, ForSend(850), ForRecv(850)]
public class LightUpEquipmentRes : Record
{
    public const short OP = 850;
}

[ProtoContract, ForSend(771), ForRecv(771)]
public class EquipCompositeReq : Record
{
    public const short OP = 771;

    /// <summary>
    /// An int, while the equipId fields in these messages are long, so an id from
    /// EquipSimpleInfo.equipId does not fit without a cast that could cut it short.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int toEquipId { get; set; }
}

[ProtoContract, ForSend(773), ForRecv(773)]
public class EquipCompositeRes : Record
{
    public const short OP = 773;
}

/// <summary>
/// Groups long item ids under one position. Decompose and smelt requests both send a list of these,
/// so items from several positions fit in one request.
/// </summary>
[ProtoContract]
public class DecomposeEquipInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
    [ProtoMember(2)] public List<long> equipIds { get; } = [];
}

[ProtoContract, ForSend(7289), ForRecv(7289)]
public class EquipSmeltInfoPush : Record
{
    public const short OP = 7289;

    [ProtoMember(1)] public int dayFund { get; set; }
    [ProtoMember(2)] public int dayBuildTimes { get; set; }
}

[ProtoContract, ForSend(5938), ForRecv(5938)]
public class SmeltEquipReq : Record
{
    public const short OP = 5938;

    [ProtoMember(1)] public List<DecomposeEquipInfo> equipInfo { get; } = [];
}

[ProtoContract, ForSend(5939), ForRecv(5939)]
public class SmeltEquipRes : Record
{
    public const short OP = 5939;

    [ProtoMember(1)] public List<long> equipIds { get; } = [];
    [ProtoMember(2)] public List<ItemBriefInfo> itemInfo { get; } = [];
}

/// <summary>
/// Wraps a bare int list so that the messages holding it can tell a missing set from an empty one.
/// </summary>
[ProtoContract]
public class SuitActiveIndexId : Record
{
    [ProtoMember(1)] public List<int> indexId { get; } = [];
}

[ProtoContract]
public class SuitInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int suitGroupId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}

[ProtoContract, ForSend(1023), ForRecv(1023)]
public class UpdateEquipInfoChangeNty : Record
{
    public const short OP = 1023;

    [ProtoMember(1)] public List<EquipSimpleInfo> equips { get; } = [];
}

[ProtoContract]
public class WearEquipInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2, IsRequired = true)] public int id { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public List<ExcellentAttr> excellentAttrs { get; } = [];
}

[ProtoContract, ForSend(1118), ForRecv(1118)]
public class AutoIntensifyPositionReq : Record
{
    public const short OP = 1118;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
}

[ProtoContract, ForSend(1117), ForRecv(1117)]
public class AutoIntensifyPositionRes : Record
{
    public const short OP = 1117;

    /// <summary>
    /// This reply has no isSuccess flag, unlike IntensifyPositionRes, so the outcome has to be read
    /// from the values in intensifyInfo.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public IntensifyInfo intensifyInfo { get; set; }
    [ProtoMember(2), DefaultValue(-1)] public int itemId { get; set; } = -1;
}

[ProtoContract, ForSend(4830), ForRecv(4830)]
public class BuildEquipReq : Record
{
    public const short OP = 4830;

    [ProtoMember(1, IsRequired = true)] public int position { get; set; }
}

[ProtoContract, ForSend(4839), ForRecv(4839)]
public class BuildEquipRes : Record
{
    public const short OP = 4839;

    /// <summary>
    /// Optional, so an id of 0 is left out and a missing id reads as 0.
    /// </summary>
    [ProtoMember(1)] public long equipId { get; set; }
}

[ProtoContract, ForSend(1888), ForRecv(1888)]
public class CancelRefineDataReq : Record
{
    public const short OP = 1888;

    [ProtoMember(1, IsRequired = true)] public int libPosition { get; set; }
    [ProtoMember(2, IsRequired = true)] public long equipId { get; set; }
}

/// <summary>
/// Carries no fields, so the caller has to remember which equipId it asked about.
/// </summary>
[ProtoContract, ForSend(1997), ForRecv(1997)]
public class CancelRefineDataRes : Record
{
    public const short OP = 1997;
}

[ProtoContract]
public class WeaponPosType : Record
{
    /// <summary>
    /// Repeats the names and numbers of EquipLibType.ELT, 1 to 10 and 99, as a separate type.
    /// Nothing links the two, so a new slot has to be added to both to keep casts between them
    /// meaningful.
    /// </summary>
    public enum WPT
    {
        Weapon = 1,
        Shirt = 2,
        Pant = 3,
        Shoe = 4,
        Waist = 5,
        Necklace = 6,
        Part7 = 7,
        Part8 = 8,
        Part9 = 9,
        Part10 = 10,
        Experience = 99,
    }
}
