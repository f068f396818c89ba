/*
 * Defines protobuf-net data contracts for mounts, mount skills, mount souls, wings and titles;
 * there is no logic here. Types that carry ForSend and ForRecv repeat the same number in OP, so
 * changing a message number touches three places, while types such as MountInfo and MountSkill
 * have no number and travel nested in others. ProtoMember tags, not property names, identify
 * fields in the data, so renaming keeps the format and renumbering breaks it. Get-only lists start
 * empty and are filled in place, whereas nested messages with a setter stay null until assigned or
 * read.
 */
namespace Package;

/// <summary>
/// Numbers equal to 0 are left out when writing, so for activateId, rideId and lastRideId a reader
/// cannot tell an explicit 0 from a value that was never set. An empty mountInfos list likewise
/// writes nothing and reads back as an empty list, not null.
/// </summary>
[ProtoContract, ForSend(462), ForRecv(462)]
public class MountInfos : Record
{
    public const short OP = 462;

    [ProtoMember(1)] public List<MountInfo> mountInfos { get; } = [];
    [ProtoMember(2)] public int activateId { get; set; }
    [ProtoMember(3)] public int rideId { get; set; }
    [ProtoMember(4)] public int lastRideId { get; set; }
}

/// <summary>
/// Shared snapshot of one mount, nested in MountInfos, GetMountNty, MountLevelUpRes, InheritRes,
/// AdvanceRes and BreakRes, so a changed tag or type here alters the data of all six.
/// </summary>
[ProtoContract]
public class MountInfo : Record
{
    /// <summary>
    /// IsRequired makes the serializer write mountId even when it is 0. It is not a check on
    /// reading: if the tag is absent, the property just keeps 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    /// <summary>
    /// The attribute and the initializer must agree. A lv of 1 is dropped on writing and the reader
    /// gets 1 back from the initializer, while 5, or even 0, differs from the default and is
    /// written. Without the initializer, a level 1 mount would arrive as 0.
    /// </summary>
    [ProtoMember(2), DefaultValue(1)] public int lv { get; set; } = 1;
    [ProtoMember(3)] public int fighting { get; set; }
    [ProtoMember(4)] public int modelId { get; set; }
    /// <summary>
    /// Follows the same pairing as lv, so a freshly constructed MountInfo has lv and star at 1 and
    /// its other numbers at 0.
    /// </summary>
    [ProtoMember(5), DefaultValue(1)] public int star { get; set; } = 1;
    [ProtoMember(6)] public long exp { get; set; }
    [ProtoMember(7)] public bool isActivation { get; set; }
    [ProtoMember(8)] public int hp { get; set; }
    [ProtoMember(9)] public int atk { get; set; }
    [ProtoMember(10)] public int cfgId { get; set; }
}

[ProtoContract, ForSend(500), ForRecv(500)]
public class GetMountNty : Record
{
    public const short OP = 500;

    [ProtoMember(1, IsRequired = true)] public int cfgId { get; set; }
    /// <summary>
    /// Null when the data holds no tag 2, although cfgId is written regardless; a reader has to
    /// test this before using it.
    /// </summary>
    [ProtoMember(2)] public MountInfo mountInfo { get; set; }
}

/// <summary>
/// Unset optional members cost nothing: mountId 7 with itemId 0 and useUp false encodes as the two
/// bytes 08 07, and the reader gets 0 and false back from the property defaults.
/// </summary>
[ProtoContract, ForSend(7742), ForRecv(7742)]
public class MountLevelUpReq : Record
{
    public const short OP = 7742;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public bool useUp { get; set; }
}

[ProtoContract, ForSend(7743), ForRecv(7743)]
public class MountLevelUpRes : Record
{
    public const short OP = 7743;

    [ProtoMember(1)] public MountInfo mountInfo { get; set; }
}

[ProtoContract, ForSend(7750), ForRecv(7750)]
public class InheritReq : Record
{
    public const short OP = 7750;

    [ProtoMember(1, IsRequired = true)] public int leftId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int rightId { get; set; }
}

/// <summary>
/// The two snapshots are independent members, so either may be null while the other is present.
/// Keep l and r apart when filling them; both have the same type and the compiler will not notice a
/// swap.
/// </summary>
[ProtoContract, ForSend(7751), ForRecv(7751)]
public class InheritRes : Record
{
    public const short OP = 7751;

    [ProtoMember(1)] public MountInfo lMountInfo { get; set; }
    [ProtoMember(2)] public MountInfo rMountInfo { get; set; }
    [ProtoMember(3)] public List<DropItem> items { get; } = [];
}

[ProtoContract, ForSend(7845), ForRecv(7845)]
public class MountSkillNty : Record
{
    public const short OP = 7845;

    [ProtoMember(1)] public List<MountSkill> mountSkill { get; } = [];
}

/// <summary>
/// Has two identifiers of different width: uuid is a long and skillId an int. LevelUpSkillReq,
/// LoadSkillReq and DecomposeSkillReq refer to a skill by a long uuid, so passing skillId there
/// would compile through implicit widening yet name the wrong thing. Unlike MountInfo.lv, lv here
/// starts at 0.
/// </summary>
[ProtoContract]
public class MountSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public long uuid { get; set; }
    [ProtoMember(2, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(3)] public int quality { get; set; }
    [ProtoMember(4)] public int lv { get; set; }
    [ProtoMember(5)] public int loadPos { get; set; }
}

/// <summary>
/// Carries a single MountSkill under tag 1, where MountSkillNty repeats a list under the same tag;
/// the message number is what tells a reader which shape to expect.
/// </summary>
[ProtoContract, ForSend(7842), ForRecv(7842)]
public class GainMountSKillNty : Record
{
    public const short OP = 7842;

    [ProtoMember(1)] public MountSkill mountSkill { get; set; }
}

[ProtoContract, ForSend(7843), ForRecv(7843)]
public class MountOwnSkillNty : Record
{
    public const short OP = 7843;

    [ProtoMember(1)] public List<MountOwnSkill> mountOwnSkill { get; } = [];
}

[ProtoContract, ForSend(7841), ForRecv(7841)]
public class MountOwnSkillChangeNty : Record
{
    public const short OP = 7841;

    [ProtoMember(1)] public MountOwnSkill mountOwnSkill { get; set; }
}

[ProtoContract]
public class MountOwnSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2)] public List<int> skillIds { get; } = [];
    [ProtoMember(3)] public int skillSlotNum { get; set; }
    /// <summary>
    /// Tag 6 follows 3 because 4 and 5 are used inside SkillSlot. Tags are scoped to their own
    /// message, so the nested numbers would not clash with outer ones, but renumbering either set
    /// changes the format.
    /// </summary>
    [ProtoMember(6)] public List<SkillSlot> skillSlot { get; } = [];

    [ProtoContract]
    public class SkillSlot : Record
    {
        /// <summary>
        /// Both members are required, so position 0 stays visible in the data: pos 0 with uuid 0 is
        /// written as 20 00 28 00 instead of an empty element.
        /// </summary>
        [ProtoMember(4, IsRequired = true)] public int pos { get; set; }
        [ProtoMember(5, IsRequired = true)] public long uuid { get; set; }
    }
}

[ProtoContract, ForSend(7846), ForRecv(7846)]
public class LevelUpSkillReq : Record
{
    public const short OP = 7846;

    [ProtoMember(1, IsRequired = true)] public long skillUuid { get; set; }
}

[ProtoContract, ForSend(7847), ForRecv(7847)]
public class LevelUpSkillRes : Record
{
    public const short OP = 7847;

    [ProtoMember(1)] public MountSkill mountSkill { get; set; }
}

[ProtoContract, ForSend(7848), ForRecv(7848)]
public class LoadSkillReq : Record
{
    public const short OP = 7848;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long skillUuid { get; set; }
    [ProtoMember(3, IsRequired = true)] public int loadPos { get; set; }
    /// <summary>
    /// Being required, the flag is written for false as well as true, so both choices appear
    /// explicitly in the data, unlike useUp in MountLevelUpReq, where false is left out.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public bool optType { get; set; }
}

[ProtoContract, ForSend(7849), ForRecv(7849)]
public class LoadSkillRes : Record
{
    public const short OP = 7849;

    [ProtoMember(1)] public MountOwnSkill mountOwnSkill { get; set; }
}

[ProtoContract, ForSend(7850), ForRecv(7850)]
public class DecomposeSkillReq : Record
{
    public const short OP = 7850;

    [ProtoMember(1)] public List<long> skillUuids { get; } = [];
}

/// <summary>
/// Returns a list of skill uuids next to the items, in the same tag 1 position as the request. Both
/// lists are get-only, so fill them with Add or AddRange; assigning a new list does not compile.
/// </summary>
[ProtoContract, ForSend(7851), ForRecv(7851)]
public class DecomposeSkillRes : Record
{
    public const short OP = 7851;

    [ProtoMember(1)] public List<long> skillUuids { get; } = [];
    [ProtoMember(2)] public List<DropItem> items { get; } = [];
}

/// <summary>
/// Has no members, so its body is zero bytes long and the message number is all that identifies it.
/// </summary>
[ProtoContract, ForSend(18050), ForRecv(18050)]
public class MountSoulInfoReq : Record
{
    public const short OP = 18050;
}

/// <summary>
/// The widest soul message; MountSwallowSoulRes and MountSoulAdvancedRes repeat parts of it under
/// other tags. For example, lv is tag 1 here, 3 in the swallow reply and 9 in the advanced reply,
/// so their bytes are not interchangeable, and a property copied between them needs a tag that is
/// free in the target.
/// </summary>
[ProtoContract, ForSend(18051), ForRecv(18051)]
public class MountSoulInfoRes : Record
{
    public const short OP = 18051;

    [ProtoMember(1)] public int lv { get; set; }
    [ProtoMember(2)] public int advanced { get; set; }
    [ProtoMember(3)] public int curExperience { get; set; }
    [ProtoMember(4)] public int curMaxExperience { get; set; }
    [ProtoMember(5)] public int advancedLv { get; set; }
    [ProtoMember(6)] public int slotNum { get; set; }
    [ProtoMember(7)] public int totalHp { get; set; }
    [ProtoMember(8)] public int totalAtk { get; set; }
    /// <summary>
    /// Null and all-zero differ here: null writes nothing, while an assigned object with four zeros
    /// is written as 4A 00 and reads back as a non-null object.
    /// </summary>
    [ProtoMember(9)] public MountSoulAttrInfo lvAttr { get; set; }
    [ProtoMember(10)] public MountSoulAttrInfo advancedAttr { get; set; }
    [ProtoMember(11)] public List<MountSoulSlotInfo> slotAttr { get; } = [];
    [ProtoMember(12)] public int itemId { get; set; }
    [ProtoMember(13)] public int itemNum { get; set; }
}

[ProtoContract]
public class MountSoulAttrInfo : Record
{
    [ProtoMember(1)] public int curAddHp { get; set; }
    [ProtoMember(2)] public int curAddAtk { get; set; }
    [ProtoMember(3)] public int nextAddHp { get; set; }
    [ProtoMember(4)] public int nextAddAtk { get; set; }
}

/// <summary>
/// No member is required, so slot 0 is left out of the data and comes back as 0 through the
/// property default.
/// </summary>
[ProtoContract]
public class MountSoulSlotInfo : Record
{
    [ProtoMember(1)] public int slot { get; set; }
    [ProtoMember(2)] public int mountId { get; set; }
    [ProtoMember(3)] public int hp { get; set; }
    [ProtoMember(4)] public int atk { get; set; }
}

[ProtoContract, ForSend(18052), ForRecv(18052)]
public class MountSwallowSoulReq : Record
{
    public const short OP = 18052;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int itemNum { get; set; }
}

[ProtoContract, ForSend(18053), ForRecv(18053)]
public class MountSwallowSoulRes : Record
{
    public const short OP = 18053;

    [ProtoMember(1)] public int curExperience { get; set; }
    [ProtoMember(2)] public int curMaxExperience { get; set; }
    [ProtoMember(3)] public int lv { get; set; }
    [ProtoMember(4)] public int totalHp { get; set; }
    [ProtoMember(5)] public int totalAtk { get; set; }
    [ProtoMember(6)] public MountSoulAttrInfo lvAttr { get; set; }
}

[ProtoContract, ForSend(18054), ForRecv(18054)]
public class MountSoulAdvancedReq : Record
{
    public const short OP = 18054;
}

[ProtoContract, ForSend(18055), ForRecv(18055)]
public class MountSoulAdvancedRes : Record
{
    public const short OP = 18055;

    [ProtoMember(1)] public int advanced { get; set; }
    [ProtoMember(2)] public int advancedLv { get; set; }
    [ProtoMember(3)] public int slotNum { get; set; }
    [ProtoMember(4)] public int totalHp { get; set; }
    [ProtoMember(5)] public int totalAtk { get; set; }
    [ProtoMember(6)] public MountSoulAttrInfo advancedAttr { get; set; }
    [ProtoMember(7)] public int curExperience { get; set; }
    [ProtoMember(8)] public int curMaxExperience { get; set; }
    [ProtoMember(9)] public int lv { get; set; }
    [ProtoMember(10)] public MountSoulAttrInfo lvAttr { get; set; }
    [ProtoMember(11)] public List<MountSoulSlotInfo> slotAttr { get; } = [];
}

[ProtoContract, ForSend(18058), ForRecv(18058)]
public class ReduceMountSoulReq : Record
{
    public const short OP = 18058;

    [ProtoMember(1, IsRequired = true)] public int slot { get; set; }
}

/// <summary>
/// Returns the slot number and new totals but no MountSoulSlotInfo, unlike AddMountSoulRes, so a
/// receiver has to update its own entry for that slot using the number.
/// </summary>
[ProtoContract, ForSend(18059), ForRecv(18059)]
public class ReduceMountSoulRes : Record
{
    public const short OP = 18059;

    [ProtoMember(1, IsRequired = true)] public int slot { get; set; }
    [ProtoMember(2)] public int totalHp { get; set; }
    [ProtoMember(3)] public int totalAtk { get; set; }
}

[ProtoContract, ForSend(7765), ForRecv(7765)]
public class GetWingDetailReq : Record
{
    public const short OP = 7765;
}

[ProtoContract, ForSend(7766), ForRecv(7766)]
public class GetWingDetailRes : Record
{
    public const short OP = 7766;

    /// <summary>
    /// The default is true, which reverses the usual bool rule: true is omitted and restored by the
    /// initializer, while false is written. Dropping the initializer would turn an omitted true
    /// into false.
    /// </summary>
    [ProtoMember(1), DefaultValue(true)] public bool firstGetWingDetail { get; set; } = true;
}

[ProtoContract, ForSend(18180), ForRecv(18180)]
public class GetWingWashInfo : Record
{
    public const short OP = 18180;
}

[ProtoContract, ForSend(18181), ForRecv(18181)]
public class GetWingWashInfoRes : Record
{
    public const short OP = 18181;

    [ProtoMember(1)] public List<WingWashAttr> attrs { get; } = [];
    [ProtoMember(2)] public List<WingWashItem> items { get; } = [];
    [ProtoMember(3)] public int lastAttrType { get; set; }
    [ProtoMember(4)] public int lastAttrValue { get; set; }
    [ProtoMember(5)] public List<WingWashColor> colorInfo { get; } = [];
}

/// <summary>
/// When isCanWash is false the body is empty, so an empty message has to be read as false and not
/// as a missing answer.
/// </summary>
[ProtoContract, ForSend(18184), ForRecv(18184)]
public class PushWingIsCanWash : Record
{
    public const short OP = 18184;

    [ProtoMember(1)] public bool isCanWash { get; set; }
}

[ProtoContract, ForSend(5754), ForRecv(5754)]
public class OpenTitleReq : Record
{
    public const short OP = 5754;
}

/// <summary>
/// The number is 7658 while OpenTitleReq uses 5754. Adding one to a request number works for pairs
/// such as 7742 and 7743 but not here, so look numbers up through OP.
/// </summary>
[ProtoContract, ForSend(7658), ForRecv(7658)]
public class OpenTitleRes : Record
{
    public const short OP = 7658;

    [ProtoMember(1)] public List<TitleInfo> infos { get; } = [];
    [ProtoMember(2)] public int currId { get; set; }
    [ProtoMember(3)] public int svrTime { get; set; }
}

[ProtoContract, ForSend(821), ForRecv(821)]
public class ReplaceCurrTitleReq : Record
{
    public const short OP = 821;

    [ProtoMember(1, IsRequired = true)] public int titleId { get; set; }
}

[ProtoContract, ForSend(823), ForRecv(823)]
public class ReplaceCurrTitleRes : Record
{
    public const short OP = 823;

    [ProtoMember(1)] public int currId { get; set; }
    [ProtoMember(2)] public int sourceId { get; set; }
}

[ProtoContract, ForSend(6782), ForRecv(6782)]
public class LookTitleReq : Record
{
    public const short OP = 6782;
}

[ProtoContract, ForSend(8671), ForRecv(8671)]
public class LookTitleRes : Record
{
    public const short OP = 8671;

    [ProtoMember(1)] public List<TitleId> ids { get; } = [];
}

[ProtoContract, ForSend(7744), ForRecv(7744)]
public class ActivationReq : Record
{
    public const short OP = 7744;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
}

/// <summary>
/// Echoes an id, not a MountInfo as AdvanceRes and BreakRes do, so the receiver gets no refreshed
/// level or stats from this message.
/// </summary>
[ProtoContract, ForSend(7745), ForRecv(7745)]
public class ActivationRes : Record
{
    public const short OP = 7745;

    [ProtoMember(1)] public int mountId { get; set; }
}

[ProtoContract, ForSend(7746), ForRecv(7746)]
public class AdvanceReq : Record
{
    public const short OP = 7746;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
}

[ProtoContract, ForSend(7747), ForRecv(7747)]
public class AdvanceRes : Record
{
    public const short OP = 7747;

    [ProtoMember(1)] public MountInfo mountInfo { get; set; }
}

[ProtoContract, ForSend(18056), ForRecv(18056)]
public class AddMountSoulReq : Record
{
    public const short OP = 18056;

    [ProtoMember(1, IsRequired = true)] public int soulMountId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int slot { get; set; }
}

[ProtoContract, ForSend(18057), ForRecv(18057)]
public class AddMountSoulRes : Record
{
    public const short OP = 18057;

    [ProtoMember(1)] public int totalHp { get; set; }
    [ProtoMember(2)] public int totalAtk { get; set; }
    [ProtoMember(3)] public MountSoulSlotInfo slotAttr { get; set; }
}

[ProtoContract, ForSend(2678), ForRecv(2678)]
public class AdvanceResearchReq : Record
{
    public const short OP = 2678;

    [ProtoMember(1, IsRequired = true)] public int advancedCfgId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int stageCfgId { get; set; }
}

/// <summary>
/// Carries no fields, so its arrival is the whole content; neither id from AdvanceResearchReq is
/// echoed, and a caller that needs them must remember what it sent.
/// </summary>
[ProtoContract, ForSend(268), ForRecv(268)]
public class AdvanceResearchRes : Record
{
    public const short OP = 268;
}

[ProtoContract, ForSend(7748), ForRecv(7748)]
public class BreakReq : Record
{
    public const short OP = 7748;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    /// <summary>
    /// There is no initializer, so a new request holds 0, which is neither noted value, until the
    /// caller sets it.
    /// </summary>
    [ProtoMember(3)] public int breakTimes { get; set; } // 1 or 10
}

[ProtoContract, ForSend(7749), ForRecv(7749)]
public class BreakRes : Record
{
    public const short OP = 7749;

    [ProtoMember(1)] public MountInfo mountInfo { get; set; }
}

[ProtoContract, ForSend(7740), ForRecv(7740)]
public class ChangeMountReq : Record
{
    public const short OP = 7740;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
}

[ProtoContract, ForSend(7741), ForRecv(7741)]
public class ChangeMountRes : Record
{
    public const short OP = 7741;

    [ProtoMember(1, IsRequired = true)] public int mountId { get; set; }
}
