/*
 * Defines the wire shapes of gem, magic, magic stone and weapon messages as protobuf-net
 * contracts, which hold data and have no behaviour beyond a check in some enum setters. A class
 * with an OP constant is a whole message, and OP repeats the number given to ForSend and ForRecv,
 * so the three must change together. On the wire a member is known by its ProtoMember number, so
 * renaming it leaves the bytes unchanged while renumbering breaks the format. Lists have no setter
 * and start empty: the reader adds to them, and an absent list reads as an empty one.
 */
namespace Package;

[ProtoContract, ForSend(565), ForRecv(565)]
public class GemBaseInfoNty : Record
{
    public const short OP = 565;

    [ProtoMember(1)] public List<GemPartInfo> gemPartInfos { get; } = [];
}

[ProtoContract]
public class GemPartInfo : Record
{
    /// <summary>
    /// The setter passes a value through Listed before storing it, both for calling code and for
    /// the deserializer, which assigns the property. If Listed throws, the old value stays. The
    /// initial 0 is there without the setter having run, so it has not been through Listed.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<GemEmbedInfo> gemEmbedInfo { get; } = [];
}

[ProtoContract]
public class GemEmbedInfo : Record
{
    /// <summary>
    /// ZigZag maps signed numbers to small unsigned ones, so 1 is sent as 2 and -1 as 1, which
    /// keeps a small negative to one byte instead of ten. Both ends must agree on it: typeId 5 read
    /// as a plain varint would come out as 10.
    /// </summary>
    [ProtoMember(1, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int typeId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// This hole is ZigZag, while GemSlotOpen and the embed and takeoff messages send theirs plain.
    /// Hole 2 is the varint 4 here and 2 there, so the attribute cannot be copied between them.
    /// </summary>
    [ProtoMember(3, IsRequired = true, DataFormat = DataFormat.ZigZag)] public int hole { get; set; }
}

[ProtoContract, ForSend(610), ForRecv(610)]
public class GemSlotOpenNty : Record
{
    public const short OP = 610;

    [ProtoMember(1)] public List<GemSlotOpen> slotOpen { get; } = [];
}

[ProtoContract]
public class GemSlotOpen : Record
{
    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    /// <summary>
    /// IsRequired makes protobuf-net write the member even when it is 0, which it would otherwise
    /// leave out. Hole 0 therefore goes out as two bytes, key 16 and value 0. Reading does not
    /// enforce it: if the member is missing, the property just keeps 0.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int hole { get; set; }
}

[ProtoContract, ForSend(2131), ForRecv(2131)]
public class GemSysEmbedReq : Record
{
    public const short OP = 2131;

    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public long gemId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int hole { get; set; }
}

[ProtoContract, ForSend(2134), ForRecv(2134)]
public class GemSysEmbedRes : Record
{
    public const short OP = 2134;

    /// <summary>
    /// Not required, so 0 is not sent, and a reader cannot tell an id of 0 from one that was never
    /// set. The same holds for newGemTypeId.
    /// </summary>
    [ProtoMember(1)] public long newGemId { get; set; }
    [ProtoMember(2)] public int newGemTypeId { get; set; }
    [ProtoMember(3, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(4, IsRequired = true)] public int hole { get; set; }
}

[ProtoContract, ForSend(238), ForRecv(238)]
public class GemSysTakeoffReq : Record
{
    public const short OP = 238;

    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int hole { get; set; }
}

/// <summary>
/// Has the same layout as GemSysTakeoffReq, so equal values give equal payload bytes and only the
/// number, 238 or 239, tells the two apart.
/// </summary>
[ProtoContract, ForSend(239), ForRecv(239)]
public class GemSysTakeoffRes : Record
{
    public const short OP = 239;

    [ProtoMember(1, IsRequired = true)] public EquipLibType.ELT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public int hole { get; set; }
}

[ProtoContract, ForSend(231), ForRecv(231)]
public class GemSysCompositeReq : Record
{
    public const short OP = 231;

    [ProtoMember(1, IsRequired = true)] public int typeId { get; set; }
    /// <summary>
    /// The attribute and the initializer must name the same number. A method of 1 is left out and
    /// the reader's initializer restores it; a method of 0 differs from the default, so it is
    /// written and overrides the 1. Without the attribute, 0 would be dropped and read back as 1.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int method { get; set; } = 1;
}

/// <summary>
/// The number 803 has no arithmetic link to the request's 231, so a response number cannot be
/// computed from its request.
/// </summary>
[ProtoContract, ForSend(803), ForRecv(803)]
public class GemSysCompositeRes : Record
{
    public const short OP = 803;

    [ProtoMember(1)] public int typeId { get; set; }
    [ProtoMember(2), DefaultValue(1)] public int method { get; set; } = 1;
    [ProtoMember(3)] public int count { get; set; }
}

[ProtoContract]
public class CostGem : Record
{
    [ProtoMember(1, IsRequired = true)] public long gemId { get; set; }
    /// <summary>
    /// The u suffix gives the attribute a uint, the type of the member. As with method above, 1 is
    /// omitted and restored by the initializer, while 0 is sent.
    /// </summary>
    [ProtoMember(2), DefaultValue(1u)] public uint gemNum { get; set; } = 1;
}

[ProtoContract, ForSend(18111), ForRecv(18111)]
public class MagicStoneComposeReq : Record
{
    public const short OP = 18111;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int operateType { get; set; }
}

/// <summary>
/// With no members the payload is zero bytes long, so the number alone carries the meaning.
/// </summary>
[ProtoContract, ForSend(18112), ForRecv(18112)]
public class MagicStoneComposeRes : Record
{
    public const short OP = 18112;
}

[ProtoContract, ForSend(18113), ForRecv(18113)]
public class MagicInlayStoneInfoReq : Record
{
    public const short OP = 18113;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
}

[ProtoContract, ForSend(18114), ForRecv(18114)]
public class MagicInlayStoneInfoRes : Record
{
    public const short OP = 18114;

    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public List<int> canInlayType { get; } = [];
    /// <summary>
    /// Order is kept, and an element with only default values is still written as a key and a
    /// length of 0. A slot's position in the list therefore survives the trip.
    /// </summary>
    [ProtoMember(3)] public List<MagicStoneInfo> stoneInfo { get; } = [];
    [ProtoMember(4)] public List<MagicStoneAttr> tatolAttr { get; } = [];
}

[ProtoContract, ForSend(18115), ForRecv(18115)]
public class MagicInlayOrRemoveStoneReq : Record
{
    public const short OP = 18115;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
    /// <summary>
    /// A plain int, so unlike the enum members above it takes any number without passing through
    /// Listed.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int operateType { get; set; }
    [ProtoMember(3, IsRequired = true)] public int index { get; set; }
    [ProtoMember(4, IsRequired = true)] public int itemId { get; set; }
}

[ProtoContract, ForSend(18116), ForRecv(18116)]
public class MagicInlayOrRemoveStoneRes : Record
{
    public const short OP = 18116;

    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public int operateType { get; set; }
    [ProtoMember(3)] public int index { get; set; }
    /// <summary>
    /// The same three lists as in MagicInlayStoneInfoRes, but under members 4, 5 and 6 instead of
    /// 2, 3 and 4. Bytes of one message cannot be read as the other.
    /// </summary>
    [ProtoMember(4)] public List<int> canInlayType { get; } = [];
    [ProtoMember(5)] public List<MagicStoneInfo> stoneInfo { get; } = [];
    [ProtoMember(6)] public List<MagicStoneAttr> tatolAttr { get; } = [];
}

[ProtoContract]
public class MagicStoneInfo : Record
{
    [ProtoMember(1)] public bool isOpen { get; set; }
    /// <summary>
    /// There is no initializer, so this is null when the sender left it out, and readers must test
    /// it before use.
    /// </summary>
    [ProtoMember(2)] public MagicStoneOpenCondition condition { get; set; }
    [ProtoMember(3)] public int itemId { get; set; }
    [ProtoMember(4)] public List<MagicStoneAttr> attrList { get; } = [];
}

[ProtoContract]
public class MagicStoneOpenCondition : Record
{
    [ProtoMember(1)] public int type { get; set; }
    [ProtoMember(2)] public int value { get; set; }
}

[ProtoContract]
public class MagicStoneAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
}

[ProtoContract, ForSend(18070), ForRecv(18070)]
public class MagicInfoReq : Record
{
    public const short OP = 18070;

    [ProtoMember(1, IsRequired = true)] public int magicType { get; set; }
}

[ProtoContract, ForSend(18071), ForRecv(18071)]
public class MagicInfoRes : Record
{
    public const short OP = 18071;

    [ProtoMember(1)] public List<magicInformation> magicList { get; } = [];
}

[ProtoContract, ForSend(18072), ForRecv(18072)]
public class PushAddMagicInfo : Record
{
    public const short OP = 18072;

    [ProtoMember(1, IsRequired = true)] public magicInformation magic { get; set; }
}

[ProtoContract, ForSend(18077), ForRecv(18077)]
public class PushAddMagicFailInfo : Record
{
    public const short OP = 18077;

    [ProtoMember(1)] public int textId { get; set; }
    [ProtoMember(2)] public int magicNameId { get; set; }
    [ProtoMember(3)] public int itemNameId { get; set; }
    [ProtoMember(4)] public int itemNum { get; set; }
    [ProtoMember(5)] public int magicItemId { get; set; }
}

[ProtoContract, ForSend(18073), ForRecv(18073)]
public class MagicUpLvReq : Record
{
    public const short OP = 18073;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
}

[ProtoContract, ForSend(18074), ForRecv(18074)]
public class MagicUpLvRes : Record
{
    public const short OP = 18074;

    [ProtoMember(1)] public magicInformation magic { get; set; }
    /// <summary>
    /// Since 0 is not sent, a reader sees 0 both when it was assigned and when it was left alone.
    /// The magic member above is null in the same case.
    /// </summary>
    [ProtoMember(2)] public int notEnoughItemId { get; set; }
}

[ProtoContract, ForSend(18075), ForRecv(18075)]
public class MagicActivationReq : Record
{
    public const short OP = 18075;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
}

[ProtoContract, ForSend(18076), ForRecv(18076)]
public class MagicActivationRes : Record
{
    public const short OP = 18076;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
    [ProtoMember(2)] public int lastMagicId { get; set; }
}

[ProtoContract, ForSend(18105), ForRecv(18105)]
public class MagicWashInfoReq : Record
{
    public const short OP = 18105;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
}

[ProtoContract, ForSend(18106), ForRecv(18106)]
public class MagicWashInfoRes : Record
{
    public const short OP = 18106;

    [ProtoMember(1)] public int magicId { get; set; }
    /// <summary>
    /// Null when absent. MagicWashSaveOrGiveUpRes nests the same type, so a change to magicWashInfo
    /// alters both messages.
    /// </summary>
    [ProtoMember(2)] public magicWashInfo washInfo { get; set; }
}

[ProtoContract]
public class magicWashInfo : Record
{
    [ProtoMember(1)] public int curFight { get; set; }
    [ProtoMember(2)] public int nextFight { get; set; }
    [ProtoMember(3)] public List<MagicWashAttr> curAllAttr { get; } = [];
    /// <summary>
    /// Has the same element type as curAllAttr, so only the member numbers 3 and 4 keep the two
    /// sets apart. Swapping the numbers would still decode, with the lists exchanged.
    /// </summary>
    [ProtoMember(4)] public List<MagicWashAttr> nextAllAttr { get; } = [];
    [ProtoMember(5)] public List<MagicWashItem> commonItem { get; } = [];
    [ProtoMember(6)] public List<MagicWashItem> seniorItem { get; } = [];
    [ProtoMember(7)] public int washType { get; set; }
}

[ProtoContract]
public class MagicWashAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
    [ProtoMember(3)] public int attrMaxValue { get; set; }
}

[ProtoContract]
public class MagicWashItem : Record
{
    [ProtoMember(1)] public int itemId { get; set; }
    [ProtoMember(2)] public int itemNum { get; set; }
}

[ProtoContract, ForSend(18107), ForRecv(18107)]
public class MagicWashReq : Record
{
    public const short OP = 18107;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int operateType { get; set; }
    /// <summary>
    /// Unlike the two members above it is not required, so a washNum of 0 is left off the wire and
    /// reads back as 0.
    /// </summary>
    [ProtoMember(3)] public int washNum { get; set; }
}

[ProtoContract, ForSend(18108), ForRecv(18108)]
public class MagicWashRes : Record
{
    public const short OP = 18108;

    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public int washFight { get; set; }
    [ProtoMember(3)] public int washType { get; set; }
    [ProtoMember(4)] public int washNum { get; set; }
    [ProtoMember(5)] public List<MagicWashAttr> washAllAttr { get; } = [];
    [ProtoMember(6)] public int notEnoughItemId { get; set; }
}

[ProtoContract, ForSend(18109), ForRecv(18109)]
public class MagicWashSaveOrGiveUpReq : Record
{
    public const short OP = 18109;

    [ProtoMember(1, IsRequired = true)] public int magicId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int operateType { get; set; }
}

[ProtoContract, ForSend(18110), ForRecv(18110)]
public class MagicWashSaveOrGiveUpRes : Record
{
    public const short OP = 18110;

    [ProtoMember(1)] public int magicId { get; set; }
    [ProtoMember(2)] public magicWashInfo washInfo { get; set; }
}

[ProtoContract, ForSend(779), ForRecv(779)]
public class GodWeaponLoginPush : Record
{
    public const short OP = 779;

    [ProtoMember(1)] public List<GodWeaponInfo> weaponInfo { get; } = [];
}

[ProtoContract]
public class GodWeaponInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(2)] public bool isOpen { get; set; }
    [ProtoMember(3)] public int gLevel { get; set; }
    [ProtoMember(4)] public int gExp { get; set; }
}

[ProtoContract, ForSend(5000), ForRecv(5000)]
public class GetHolyWeaponsInfoReq : Record
{
    public const short OP = 5000;
}

[ProtoContract, ForSend(4999), ForRecv(4999)]
public class GetHolyWeaponsInfoRes : Record
{
    public const short OP = 4999;

    [ProtoMember(1)] public List<HolyWeaponInfo> Info { get; } = [];
}

/// <summary>
/// Carries the same member 1 list as GetHolyWeaponsInfoRes, so the two payloads look alike and only
/// 635 against 4999 separates them. Keep both in step if the list changes.
/// </summary>
[ProtoContract, ForSend(635), ForRecv(635)]
public class HolyWeaponPush : Record
{
    public const short OP = 635;

    [ProtoMember(1)] public List<HolyWeaponInfo> weapon { get; } = [];
}

[ProtoContract]
public class HolyWeaponInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int Id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int Type { get; set; }
    [ProtoMember(3, IsRequired = true)] public int State { get; set; }
}

[ProtoContract, ForSend(1457), ForRecv(1457)]
public class UpGodWeaponLvReq : Record
{
    public const short OP = 1457;

    [ProtoMember(1)] public int Type { get; set; }
    [ProtoMember(2)] public int material { get; set; }
}

[ProtoContract, ForSend(1456), ForRecv(1456)]
public class UpGodWeaponLvRes : Record
{
    public const short OP = 1456;
}
