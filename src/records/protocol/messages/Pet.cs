/*
 * Defines protobuf-net data contracts for pets, their formations, tasks, yokes, runes and
 * rankings. PetInfo, PetFormation, PetTaskInfo and YokeInfo are the nested building blocks that
 * the numbered messages carry alone or in lists. The sole behaviour beyond storage is in two enum
 * setters, PetTaskInfo.Status and BuddyPetFormation.fType, which pass the incoming value through
 * Listed. Several messages have identical layouts and differ just in their number, so the number
 * must be known before a body is decoded. Reply numbers follow no formula: 550 pairs with 557, and
 * 3699 with 3698.
 */
namespace Package;

[ProtoContract, ForSend(346), ForRecv(346)]
public class PetInfos : Record
{
    public const short OP = 346;

    [ProtoMember(1)] public List<PetInfo> info { get; } = [];
}

/// <summary>
/// Shared by the list message, the obtain notice and many replies, including level up, star up,
/// talent training, awakening, upgrade and rune embedding. A changed tag here therefore changes all
/// of those messages at once.
/// </summary>
[ProtoContract]
public class PetInfo : Record
{
    /// <summary>
    /// A long, as are the petUUId members used by requests, whereas petId on the next line is an
    /// int. An int converts silently to long, so passing petId where petUUId is expected compiles
    /// without a warning.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true)] public int petId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int modelId { get; set; }
    /// <summary>
    /// IsRequired does not help with null: the serializer skips a null reference, so an unassigned
    /// name is absent from the data and stays null for the reader.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public string name { get; set; }
    [ProtoMember(5, IsRequired = true)] public int lv { get; set; }
    [ProtoMember(6, IsRequired = true)] public long exp { get; set; }
    [ProtoMember(7, IsRequired = true)] public int star { get; set; }
    [ProtoMember(8, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(9)] public List<PetTalent> petTalents { get; } = [];
    [ProtoMember(10)] public List<int> fuseSkillIds { get; } = [];
    [ProtoMember(11)] public List<int> talentIds { get; } = [];
    /// <summary>
    /// Not required, so it may be null even in a PetInfo whose other members are filled; test it
    /// before reading stats.
    /// </summary>
    [ProtoMember(12)] public PublicBaseInfo publicBaseInfo { get; set; }
    [ProtoMember(13)] public int actPointLmt { get; set; }
    [ProtoMember(14)] public int affinity { get; set; }
    [ProtoMember(15)] public int actPoint { get; set; }
    /// <summary>
    /// Tags from 16 upward need a two-byte key, where 1 to 15 need one. A holeNum of 3 is written
    /// as 80 01 03.
    /// </summary>
    [ProtoMember(16)] public int holeNum { get; set; }
}

/// <summary>
/// Nested in PetInfo.petTalents. It declares an OP constant but has no ForSend or ForRecv, unlike
/// the other types here that declare one.
/// </summary>
[ProtoContract]
public class PetTalent : Record
{
    public const short OP = 392;

    [ProtoMember(1, IsRequired = true)] public int talentId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int talentLv { get; set; }
}

/// <summary>
/// Tags 1 to 27 are required and the later ones are not, so the two halves behave differently at
/// zero. The 26 numbers in tags 2 to 27 are written even when all are 0, which takes 14 × 2 + 12 ×
/// 3 = 64 bytes before simpleInfo is counted.
/// </summary>
[ProtoContract]
public class PublicBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public SimpleBaseInfo simpleInfo { get; set; }
    [ProtoMember(2, IsRequired = true)] public int Atk { get; set; }
    [ProtoMember(3, IsRequired = true)] public int Defence { get; set; }
    /// <summary>
    /// The one long among the stats, matching afterHpLmt in PresPetUpStarRes; narrowing it to int
    /// would cut off values above 2,147,483,647.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public long HpLmt { get; set; }
    [ProtoMember(5, IsRequired = true)] public int PveAtk { get; set; }
    [ProtoMember(6, IsRequired = true)] public int PvpAtk { get; set; }
    [ProtoMember(7, IsRequired = true)] public int HitRatio { get; set; }
    [ProtoMember(8, IsRequired = true)] public int DodgeRatio { get; set; }
    [ProtoMember(9, IsRequired = true)] public int CritRatio { get; set; }
    [ProtoMember(10, IsRequired = true)] public int DecritRatio { get; set; }
    [ProtoMember(11, IsRequired = true)] public int CritHurtAddRatio { get; set; }
    [ProtoMember(12, IsRequired = true)] public int ParryRatio { get; set; }
    [ProtoMember(13, IsRequired = true)] public int DeparryRatio { get; set; }
    [ProtoMember(14, IsRequired = true)] public int ParryHurtDeRatio { get; set; }
    [ProtoMember(15, IsRequired = true)] public int SuckBloodScale { get; set; }
    [ProtoMember(16, IsRequired = true)] public int HurtAddRatio { get; set; }
    [ProtoMember(17, IsRequired = true)] public int HurtDeRatio { get; set; }
    [ProtoMember(18, IsRequired = true)] public int PveHurtAddRatio { get; set; }
    [ProtoMember(19, IsRequired = true)] public int PveHurtDeRatio { get; set; }
    [ProtoMember(20, IsRequired = true)] public int PvpHurtAddRatio { get; set; }
    [ProtoMember(21, IsRequired = true)] public int PvpHurtDeRatio { get; set; }
    [ProtoMember(22, IsRequired = true)] public int AtkMulAmend { get; set; }
    [ProtoMember(23, IsRequired = true)] public int DefMulAmend { get; set; }
    [ProtoMember(24, IsRequired = true)] public int HpLmtMulAmend { get; set; }
    [ProtoMember(25, IsRequired = true)] public int PveAtkMulAmend { get; set; }
    [ProtoMember(26, IsRequired = true)] public int PvpAtkMulAmend { get; set; }
    [ProtoMember(27, IsRequired = true)] public int ActPointRecoverSpeedAmend { get; set; }
    /// <summary>
    /// Numbering resumes at 30, leaving 28 and 29 unassigned in this class. From here on a 0 is
    /// omitted, so a reader cannot tell a stat of 0 from one that was not sent.
    /// </summary>
    [ProtoMember(30)] public int ThunderBuffAddProbAddAmend { get; set; }
    [ProtoMember(31)] public int ThunderBuffDurTimeAddAmend { get; set; }
    [ProtoMember(32)] public int WaterBuffAddProbAddAmend { get; set; }
    [ProtoMember(33)] public int WaterBuffDurTimeAddAmend { get; set; }
    [ProtoMember(34)] public int VpLmt { get; set; }
    [ProtoMember(35)] public int VpLmtMulAmend { get; set; }
    [ProtoMember(36)] public int VpResume { get; set; }
    [ProtoMember(37)] public int VpAtk { get; set; }
    [ProtoMember(38)] public int VpAtkMulAmend { get; set; }
    [ProtoMember(39)] public int IdleVpResume { get; set; }
    [ProtoMember(40)] public int HealIncreasePercent { get; set; }
    [ProtoMember(41)] public int CritAddValue { get; set; }
    [ProtoMember(42)] public int HpRestore { get; set; }
}

[ProtoContract, ForSend(572), ForRecv(572)]
public class PetExtraInfos : Record
{
    public const short OP = 572;

    [ProtoMember(1, IsRequired = true)] public int skillPoint { get; set; }
    [ProtoMember(2, IsRequired = true)] public int purchaseNum { get; set; }
    [ProtoMember(3, IsRequired = true)] public int residueRecoverTime { get; set; } // seconds
    /// <summary>
    /// Optional, unlike the three numbers above it, so 0 is what a reader sees when no pet id was
    /// sent.
    /// </summary>
    [ProtoMember(4)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(3731), ForRecv(3731)]
public class ObtainPetNty : Record
{
    public const short OP = 3731;

    [ProtoMember(1, IsRequired = true)] public PetInfo petInfo { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    [ProtoMember(3)] public int getStar { get; set; }
}

[ProtoContract, ForSend(567), ForRecv(567)]
public class ComposePetReq : Record
{
    public const short OP = 567;

    [ProtoMember(1, IsRequired = true)] public int toPetId { get; set; }
}

[ProtoContract, ForSend(3701), ForRecv(3701)]
public class ComposePetRes : Record
{
    public const short OP = 3701;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract, ForSend(550), ForRecv(550)]
public class PetLevelUpReq : Record
{
    public const short OP = 550;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    [ProtoMember(2)] public int itemId { get; set; }
    /// <summary>
    /// Left out of the data at 0 and without an initializer, so a caller that does not set it sends
    /// nothing for it and the receiver reads 0, not 1.
    /// </summary>
    [ProtoMember(3)] public int levelTimes { get; set; }
}

[ProtoContract, ForSend(557), ForRecv(557)]
public class PetLevelUpRes : Record
{
    public const short OP = 557;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

/// <summary>
/// Has the same layout as ResetPetLvReq, a required long in tag 1, so the bodies are byte-for-byte
/// alike for one pet. Just 559 against 555 separates them; mixing up the two constants would send
/// the other request without any decoding error.
/// </summary>
[ProtoContract, ForSend(559), ForRecv(559)]
public class PresResetPetLvReq : Record
{
    public const short OP = 559;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(561), ForRecv(561)]
public class PresResetPetLvRes : Record
{
    public const short OP = 561;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    [ProtoMember(2)] public int needDiamond { get; set; }
    [ProtoMember(3)] public List<ItemBriefInfo> items { get; } = [];
}

[ProtoContract, ForSend(555), ForRecv(555)]
public class ResetPetLvReq : Record
{
    public const short OP = 555;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

/// <summary>
/// Resembles PresResetPetLvRes, but items is tag 2 here and tag 3 there, where tag 2 is
/// needDiamond. The two cannot be decoded in place of each other.
/// </summary>
[ProtoContract, ForSend(562), ForRecv(562)]
public class ResetPetLvRes : Record
{
    public const short OP = 562;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    [ProtoMember(2)] public List<ItemBriefInfo> items { get; } = [];
    [ProtoMember(3)] public PetInfo petInfo { get; set; }
}

[ProtoContract, ForSend(3699), ForRecv(3699)]
public class PresPetUpStarReq : Record
{
    public const short OP = 3699;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

/// <summary>
/// Fighting comes as a before and after pair, while attack, defence and HP limit have just the
/// after figure. A receiver that shows their increase must take the earlier values from data it
/// already holds.
/// </summary>
[ProtoContract, ForSend(3698), ForRecv(3698)]
public class PresPetUpStarRes : Record
{
    public const short OP = 3698;

    [ProtoMember(1)] public long fighting { get; set; }
    [ProtoMember(2)] public long afterFighting { get; set; }
    [ProtoMember(3)] public int afterAtk { get; set; }
    [ProtoMember(4)] public int afterDefence { get; set; }
    [ProtoMember(5)] public long afterHpLmt { get; set; }
}

[ProtoContract, ForSend(3702), ForRecv(3702)]
public class PetUpStarReq : Record
{
    public const short OP = 3702;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(3703), ForRecv(3703)]
public class PetUpStarRes : Record
{
    public const short OP = 3703;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract, ForSend(5013), ForRecv(5013)]
public class PetTalentTrainReq : Record
{
    public const short OP = 5013;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int talentId { get; set; }
}

[ProtoContract, ForSend(5014), ForRecv(5014)]
public class PetTalentTrainRes : Record
{
    public const short OP = 5014;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
    /// <summary>
    /// Sent along with the pet so both can be refreshed together. A count of 0 is omitted and reads
    /// back as 0, so spending the last point still gives the right number.
    /// </summary>
    [ProtoMember(2)] public int skillPoint { get; set; }
}

[ProtoContract, ForSend(921), ForRecv(921)]
public class PurchaseSkillPointReq : Record
{
    public const short OP = 921;
}

[ProtoContract, ForSend(950), ForRecv(950)]
public class PurchaseSkillPointRes : Record
{
    public const short OP = 950;

    [ProtoMember(1)] public int skillPoint { get; set; }
}

/// <summary>
/// The formations are a plain list, so match formationId against PetFormation.formationId to find
/// an entry; it is not a list index.
/// </summary>
[ProtoContract, ForSend(727), ForRecv(727)]
public class PetFormationPush : Record
{
    public const short OP = 727;

    [ProtoMember(1)] public List<PetFormation> formations { get; } = [];
    [ProtoMember(2, IsRequired = true)] public int formationId { get; set; }
}

[ProtoContract]
public class PetFormation : Record
{
    [ProtoMember(1, IsRequired = true)] public int formationId { get; set; }
    /// <summary>
    /// Two levels lie between a formation and its values: this object may be null, while the
    /// Int64Array list inside it starts empty. Assign a new Int64ArrayMsg before adding entries.
    /// </summary>
    [ProtoMember(2)] public Int64ArrayMsg petFormationArr { get; set; }
}

[ProtoContract]
public class Int64ArrayMsg : Record
{
    [ProtoMember(1)] public List<Int64IndexValue> Int64Array { get; } = [];
}

/// <summary>
/// One cell of an array sent as index and value pairs, so position comes from index and not from
/// list order. Both are required, which keeps index 0 explicit: index 0 with value 42 is written as
/// 08 00 10 2A.
/// </summary>
[ProtoContract]
public class Int64IndexValue : Record
{
    [ProtoMember(1, IsRequired = true)] public int index { get; set; }
    [ProtoMember(2, IsRequired = true)] public long value { get; set; }
}

/// <summary>
/// Has no members of its own and serves as the scope for the enum, which BuddyPetFormation refers
/// to by its nested name.
/// </summary>
[ProtoContract]
public class PetFormationType : Record
{
    /// <summary>
    /// Values travel as numbers, so a name can change without altering the data, but a number
    /// cannot. There is no member for 0, which is nevertheless what an unset FORMATION_TYPE holds.
    /// </summary>
    public enum FORMATION_TYPE
    {
        Normal = 1,
        Elite = 2,
        Arena = 3,
        Gang = 4,
        PVE = 5,
        GuildWar = 6,
        Survival = 7,
        ElementCopy = 8,
        PVP = 9,
        CreateFight = 10,
        Defend = 11,
        Bounty = 12,
        SlaySpire = 13,
        Occupy = 14,
        /// <summary>
        /// Breaks the run from 1 to 14, so the values are not contiguous: there are 15 members but
        /// the highest is 122. Do not size an array by the member count or loop over the range.
        /// </summary>
        MultiPve = 122,
    }
}

[ProtoContract, ForSend(18186), ForRecv(18186)]
public class PetAwakanInfoReq : Record
{
    public const short OP = 18186;

    /// <summary>
    /// A long here and in the other awakening messages, although PetInfo.petId is an int; its width
    /// matches PetInfo.id.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public long petId { get; set; }
}

[ProtoContract, ForSend(18187), ForRecv(18187)]
public class PetAwakanInfoRes : Record
{
    public const short OP = 18187;

    [ProtoMember(1)] public long petId { get; set; }
    [ProtoMember(2)] public int holeNum { get; set; }
    [ProtoMember(3)] public List<PetAwakanAttr> attr { get; } = [];
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public bool isFullStage { get; set; }
}

/// <summary>
/// Tags 1 to 6 repeat PetAwakanInfoRes exactly and tag 7 adds the pet itself. Keep the shared six
/// in step when one class changes, so code that handles both can go on treating them alike.
/// </summary>
[ProtoContract, ForSend(18188), ForRecv(18188)]
public class PetAwakanReq : Record
{
    public const short OP = 18188;

    [ProtoMember(1, IsRequired = true)] public long petId { get; set; }
}

[ProtoContract, ForSend(18189), ForRecv(18189)]
public class PetAwakanRes : Record
{
    public const short OP = 18189;

    [ProtoMember(1)] public long petId { get; set; }
    [ProtoMember(2)] public int holeNum { get; set; }
    [ProtoMember(3)] public List<PetAwakanAttr> attr { get; } = [];
    [ProtoMember(4)] public int itemId { get; set; }
    [ProtoMember(5)] public int itemNum { get; set; }
    [ProtoMember(6)] public bool isFullStage { get; set; }
    [ProtoMember(7)] public PetInfo petInfo { get; set; }
}

[ProtoContract]
public class PetAwakanAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
    [ProtoMember(3)] public int nextAddValue { get; set; }
}

[ProtoContract, ForSend(18190), ForRecv(18190)]
public class PetAwakanFragmentExchangeReq : Record
{
    public const short OP = 18190;

    [ProtoMember(1, IsRequired = true)] public int itemId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int num { get; set; }
}

/// <summary>
/// An empty body: neither the item nor the count from the request is echoed. Exchange details have
/// their own message, PushPetAwakanFragmentInfo.
/// </summary>
[ProtoContract, ForSend(18191), ForRecv(18191)]
public class PetAwakanFragmentExchangeRes : Record
{
    public const short OP = 18191;
}

[ProtoContract, ForSend(18192), ForRecv(18192)]
public class PushPetAwakanFragmentInfo : Record
{
    public const short OP = 18192;

    [ProtoMember(1)] public List<PetAwakanFragmentExchangeInfo> exchangeInfo { get; } = [];
}

[ProtoContract, ForSend(202), ForRecv(202)]
public class PetTaskInfoNty : Record
{
    public const short OP = 202;

    [ProtoMember(1)] public List<PetTaskInfo> tasks { get; } = [];
}

[ProtoContract]
public class PetTaskInfo : Record
{
    /// <summary>
    /// The handle for one task: PickUpPetTaskReq and GetPetTaskRewardReq send this long, not the
    /// int taskId.
    /// </summary>
    [ProtoMember(1)] public long idx { get; set; }
    [ProtoMember(2)] public int taskId { get; set; }
    [ProtoMember(3)] public List<int> monsterId { get; } = [];
    /// <summary>
    /// A list despite its singular name. Its elements are ints, like choosePets and
    /// PickUpPetTaskReq.pets, so they cannot hold a long PetInfo.id without narrowing.
    /// </summary>
    [ProtoMember(4)] public List<int> petId { get; } = [];
    [ProtoMember(5)] public int taskName { get; set; }
    /// <summary>
    /// Assignments go through Listed, but the initializer writes the backing field directly and
    /// bypasses it. UnPickUp is 1, not the enum's zero value, so attribute and initializer must
    /// both name it: a task in that state is sent without tag 6 and the reader still ends up with
    /// UnPickUp.
    /// </summary>
    [ProtoMember(6), DefaultValue(PetTaskStatus.UnPickUp)] public PetTaskStatus Status { get; set => field = Listed(value); } = PetTaskStatus.UnPickUp;
    [ProtoMember(7)] public int times { get; set; }
    [ProtoMember(8)] public List<int> choosePets { get; } = [];
    [ProtoMember(9)] public List<ItemBriefInfo> rewards { get; } = [];

    public enum PetTaskStatus
    {
        UnPickUp = 1,
        undone = 2,
        achieve = 3,
        receive = 4,
    }
}

[ProtoContract, ForSend(825), ForRecv(825)]
public class GetPetTaskInfoMsgReq : Record
{
    public const short OP = 825;
}

/// <summary>
/// Shares its layout with PetTaskInfoNty, a task list in tag 1, so one routine can process the
/// contents of both once the number has selected the type.
/// </summary>
[ProtoContract, ForSend(827), ForRecv(827)]
public class GetPetTaskInfoMsgRes : Record
{
    public const short OP = 827;

    [ProtoMember(1)] public List<PetTaskInfo> tasks { get; } = [];
}

[ProtoContract, ForSend(212), ForRecv(212)]
public class PickUpPetTaskReq : Record
{
    public const short OP = 212;

    [ProtoMember(1, IsRequired = true)] public long idx { get; set; }
    [ProtoMember(2)] public List<int> pets { get; } = [];
}

[ProtoContract, ForSend(213), ForRecv(213)]
public class PickUpPetTaskRes : Record
{
    public const short OP = 213;

    [ProtoMember(1)] public PetTaskInfo task { get; set; }
}

[ProtoContract, ForSend(200), ForRecv(200)]
public class AchievePetTaskNty : Record
{
    public const short OP = 200;

    [ProtoMember(1)] public PetTaskInfo task { get; set; }
}

[ProtoContract, ForSend(211), ForRecv(211)]
public class GetPetTaskRewardReq : Record
{
    public const short OP = 211;

    [ProtoMember(1, IsRequired = true)] public long idx { get; set; }
}

/// <summary>
/// Rewards can appear twice, in this list and in task.rewards; they are separate lists and nothing
/// here keeps them equal. A false success is omitted from the data, so failure looks the same as a
/// flag that was never set.
/// </summary>
[ProtoContract, ForSend(198), ForRecv(198)]
public class GetPetTaskRewardRes : Record
{
    public const short OP = 198;

    [ProtoMember(1, IsRequired = true)] public long idx { get; set; }
    [ProtoMember(2)] public PetTaskInfo task { get; set; }
    [ProtoMember(3)] public bool success { get; set; }
    [ProtoMember(4)] public List<ItemBriefInfo> rewards { get; } = [];
}

[ProtoContract, ForSend(18102), ForRecv(18102)]
public class YokeInfoReq : Record
{
    public const short OP = 18102;
}

[ProtoContract, ForSend(18100), ForRecv(18100)]
public class PushYokeInfo : Record
{
    public const short OP = 18100;

    [ProtoMember(1)] public List<YokeInfo> curYokeList { get; } = [];
    [ProtoMember(2)] public List<YokeInfo> nextYokeList { get; } = [];
}

/// <summary>
/// Identical in layout to PushYokeInfo, with current and next lists in tags 1 and 2. Only the
/// numbers 18101 and 18100 tell a level change from a plain state push.
/// </summary>
[ProtoContract, ForSend(18101), ForRecv(18101)]
public class PushYokeUpLv : Record
{
    public const short OP = 18101;

    [ProtoMember(1)] public List<YokeInfo> curYokeList { get; } = [];
    [ProtoMember(2)] public List<YokeInfo> nextYokeList { get; } = [];
}

/// <summary>
/// Holds several lists whose lengths are not tied together by this type, and an empty one writes
/// nothing. Compare counts before using an index from one list in another.
/// </summary>
[ProtoContract]
public class YokeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int index { get; set; }
    [ProtoMember(2)] public int lv { get; set; } // 0: not yet
    [ProtoMember(3)] public List<int> itemId { get; } = [];
    [ProtoMember(4)] public List<int> firstType { get; } = [];
    [ProtoMember(5)] public List<int> secondType { get; } = [];
    [ProtoMember(6)] public List<YokeValue> value { get; } = [];
    [ProtoMember(7)] public List<YokeAttr> curAttr { get; } = [];
    [ProtoMember(8)] public List<int> haveNum { get; } = [];
    [ProtoMember(9)] public int nameId { get; set; }
}

[ProtoContract]
public class YokeValue : Record
{
    [ProtoMember(1)] public int curValue { get; set; }
    [ProtoMember(2)] public int dstValue { get; set; }
}

[ProtoContract]
public class YokeAttr : Record
{
    [ProtoMember(1)] public int attrType { get; set; }
    [ProtoMember(2)] public int attrValue { get; set; }
}

/// <summary>
/// Has no message number. Its list uses tag 1 like PetFormationPush.formations, but there is no
/// formationId to say which entry is current.
/// </summary>
[ProtoContract]
public class PetFormations : Record
{
    [ProtoMember(1)] public List<PetFormation> petFormations { get; } = [];
}

[ProtoContract, ForSend(3704), ForRecv(3704)]
public class PetUpgradeReq : Record
{
    public const short OP = 3704;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

[ProtoContract, ForSend(3705), ForRecv(3705)]
public class PetUpgradeRes : Record
{
    public const short OP = 3705;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract, ForSend(3706), ForRecv(3706)]
public class RuneCompositeReq : Record
{
    public const short OP = 3706;

    [ProtoMember(1, IsRequired = true)] public int toItemId { get; set; }
}

/// <summary>
/// Uses 3708 where RuneCompositeReq has 3706, so the number is not the request plus one. The body
/// is empty, and the resulting item is not reported here.
/// </summary>
[ProtoContract, ForSend(3708), ForRecv(3708)]
public class RuneCompositeRes : Record
{
    public const short OP = 3708;
}

/// <summary>
/// Names a pet and a position but no rune, so the receiver has to work out which rune belongs
/// there. Because runePos is required, position 0 is written explicitly.
/// </summary>
[ProtoContract, ForSend(3709), ForRecv(3709)]
public class RuneEmbedReq : Record
{
    public const short OP = 3709;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int runePos { get; set; }
}

[ProtoContract, ForSend(3710), ForRecv(3710)]
public class RuneEmbedRes : Record
{
    public const short OP = 3710;

    [ProtoMember(1)] public PetInfo petInfo { get; set; }
}

[ProtoContract]
public class RuneInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int runeId { get; set; }
}

/// <summary>
/// Separates petId, a long, from petCfgId, an int. The main fighting, quality and star are
/// required, while their u-prefixed counterparts and rank are omitted at 0 and read back as 0.
/// </summary>
[ProtoContract]
public class DBPetRankingInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public string name { get; set; }
    [ProtoMember(3, IsRequired = true)] public long petId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int petCfgId { get; set; }
    [ProtoMember(5, IsRequired = true)] public long fighting { get; set; }
    [ProtoMember(6, IsRequired = true)] public int quality { get; set; }
    [ProtoMember(7, IsRequired = true)] public int star { get; set; }
    [ProtoMember(8)] public int rank { get; set; }
    [ProtoMember(9)] public long uFighting { get; set; }
    [ProtoMember(10)] public int uQuality { get; set; }
    [ProtoMember(11)] public int uStar { get; set; }
}

[ProtoContract, ForSend(669), ForRecv(669)]
public class SetFormationReq : Record
{
    public const short OP = 669;

    [ProtoMember(1, IsRequired = true)] public PetFormation formation { get; set; }
}

[ProtoContract, ForSend(671), ForRecv(671)]
public class SetFormationRes : Record
{
    public const short OP = 671;

    /// <summary>
    /// The required flag does not guarantee an object: if formation is null the serializer writes
    /// nothing, and the reader gets null as well.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public PetFormation formation { get; set; }
    [ProtoMember(2)] public bool firstFlag { get; set; }
}

[ProtoContract, ForSend(7631), ForRecv(7631)]
public class SetCurFormationIdReq : Record
{
    public const short OP = 7631;

    [ProtoMember(1, IsRequired = true)] public int formationId { get; set; }
}

/// <summary>
/// Repeats the layout of SetCurFormationIdReq under an unrelated number, 1297 against 7631, so pair
/// the two through their OP constants.
/// </summary>
[ProtoContract, ForSend(1297), ForRecv(1297)]
public class SetCurFormationIdRes : Record
{
    public const short OP = 1297;

    [ProtoMember(1, IsRequired = true)] public int formationId { get; set; }
}

[ProtoContract]
public class BuddyPetFormation : Record
{
    /// <summary>
    /// The setter passes values through Listed, yet with no initializer the property starts at 0,
    /// which is not a named FORMATION_TYPE. Set it before sending, since a required member is
    /// written whatever it holds.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public PetFormationType.FORMATION_TYPE fType { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<PetInfo> petInfo { get; } = [];
}

[ProtoContract, ForSend(1096), ForRecv(1096)]
public class ChangeMainCityFollowPetReq : Record
{
    public const short OP = 1096;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}

/// <summary>
/// Echoes a pet id in the same layout as the request, a long in tag 1, and carries no PetInfo, so
/// the receiver must look the pet up by that id.
/// </summary>
[ProtoContract, ForSend(1098), ForRecv(1098)]
public class ChangeMainCityFollowPetRes : Record
{
    public const short OP = 1098;

    [ProtoMember(1, IsRequired = true)] public long petUUId { get; set; }
}
