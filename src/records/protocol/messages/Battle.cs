/*
 * Defines the protobuf-net messages of a running battle: entering and loading a field, movement,
 * skills and effects, damage reports, item drops, timing and reconnecting, with the enums and
 * nested records they share. The types do not call each other; an object is filled through its
 * setters and lists, written by tag under its OP number, and rebuilt the same way by the reader.
 * BattleBaseInfo is the largest record and gathers one unit's attributes, skills and state flags.
 * The two damage reports pass their members to DamageReport.TextOf for a readable text, while buff
 * and verify records format themselves.
 */
namespace Package;

[ProtoContract, ForSend(713), ForRecv(713)]
public class MapLoadDoneReport : Record
{
    public const short OP = 713;

    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

[ProtoContract, ForSend(538), ForRecv(538)]
public class PauseFieldReq : Record
{
    public const short OP = 538;
}

[ProtoContract, ForSend(540), ForRecv(540)]
public class PauseFieldRes : Record
{
    public const short OP = 540;
}

[ProtoContract, ForSend(788), ForRecv(788)]
public class QueryBattleInfoReq : Record
{
    public const short OP = 788;

    /// <summary>
    /// An int and not a bool; being required, a 0 is sent explicitly as well.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int needRoleName { get; set; }
    /// <summary>
    /// No BattleHurtInfoType member is 0, so a new request holds an unnamed value until this is
    /// set. Listed runs only on assignment, so that initial 0 never passes through it.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public BattleHurtInfoType hurtInfoType { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(790), ForRecv(790)]
public class QueryBattleInfoRes : Record
{
    public const short OP = 790;

    /// <summary>
    /// Repeats the kind carried by the request, so a reader can tell what the list describes
    /// without remembering which query it answers.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public BattleHurtInfoType hurtInfoType { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<HurtInfo> info { get; } = [];

    [ProtoContract]
    public class HurtInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
        [ProtoMember(2, IsRequired = true)] public long totalHurt { get; set; }
        [ProtoMember(3), DefaultValue("")] public string roleName { get; set; } = "";
    }
}

[ProtoContract, ForSend(594), ForRecv(594)]
public class ResumeFieldReq : Record
{
    public const short OP = 594;
}

[ProtoContract, ForSend(596), ForRecv(596)]
public class ResumeFieldRes : Record
{
    public const short OP = 596;
}

[ProtoContract, ForSend(3801), ForRecv(3801)]
public class RoleEnteredFieldNty : Record
{
    public const short OP = 3801;

    /// <summary>
    /// FrontEnd is 0, so a type that was never assigned looks like FrontEnd. logicType below starts
    /// at a 0 that BFLT does not name, so the sender should set both.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public BattleFieldT.BFT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public BattleFieldLogicType.BFLT logicType { get; set => field = Listed(value); }
    [ProtoMember(3)] public List<int> buffIds { get; } = [];
    /// <summary>
    /// Seed and length are optional numbers, so a 0 in either is not written, and the receiver
    /// cannot tell it from a value the sender left unset.
    /// </summary>
    [ProtoMember(4)] public long cliDrvBattleRandSeed { get; set; }
    [ProtoMember(5)] public int cliDrvBattleRandLen { get; set; }
    /// <summary>
    /// The preload lists may be empty, in which case nothing is written for them. They keep order
    /// and repeats as sent, so a receiver that must load an id once has to skip duplicates itself.
    /// </summary>
    [ProtoMember(6)] public List<int> preloadMonsterId { get; } = [];
    [ProtoMember(7)] public List<int> preloadRoleTypeId { get; } = [];
    [ProtoMember(8)] public List<int> preloadPetId { get; } = [];
    [ProtoMember(9)] public int dungeonId { get; set; }
    [ProtoMember(10)] public List<int> preloadRoleSkillId { get; } = [];
    [ProtoMember(11)] public List<int> preloadPetSkillId { get; } = [];
    [ProtoMember(12)] public bool cliDrvBattleIgnoreDmg { get; set; }
}

[ProtoContract, ForSend(471), ForRecv(471)]
public class RoleMoveReq : Record
{
    public const short OP = 471;

    [ProtoMember(1, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(83), ForRecv(83)]
public class RoleMoveRes : Record
{
    public const short OP = 83;
}

/// <summary>
/// The body is laid out exactly like that of RoleMoveReq, a Pos at tag 1, so only the message
/// number tells the two kinds of move apart.
/// </summary>
[ProtoContract, ForSend(860), ForRecv(860)]
public class RolePreciseMoveToReq : Record
{
    public const short OP = 860;

    [ProtoMember(1, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(82), ForRecv(82)]
public class RolePreciseMoveToRes : Record
{
    public const short OP = 82;
}

[ProtoContract, ForSend(3802), ForRecv(3802)]
public class RoleWillLeaveFieldNty : Record
{
    public const short OP = 3802;
}

[ProtoContract, ForSend(1316), ForRecv(1316)]
public class ClientDrvBattleBuffDmgReportReq : Record
{
    public const short OP = 1316;

    [ProtoMember(1, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int buffId { get; set; }
    [ProtoMember(4, IsRequired = true)] public long realId { get; set; }
    [ProtoMember(5)] public List<ClientDrvBuffInfo> fromBuffInfos { get; } = [];
    [ProtoMember(6)] public List<ClientDrvBuffInfo> toBuffInfos { get; } = [];
    [ProtoMember(7)] public bool calcTargetVp { get; set; }
    /// <summary>
    /// Null until set, and then nothing is written for it. A reader has to check for null before
    /// using the random indexes or hit points inside.
    /// </summary>
    [ProtoMember(8)] public BattleVertifyInfo vertifyInfo { get; set; }

    /// <summary>
    /// Hands TextOf the type name and one name/value pair per member. nameof makes the labels
    /// follow a rename, but a new property appears in the text only once a pair for it is added
    /// here.
    /// </summary>
    public override string ToString() => DamageReport.TextOf(
        nameof(ClientDrvBattleBuffDmgReportReq),
        (nameof(fromId), fromId),
        (nameof(toId), toId),
        (nameof(buffId), buffId),
        (nameof(realId), realId),
        (nameof(fromBuffInfos), fromBuffInfos),
        (nameof(toBuffInfos), toBuffInfos),
        (nameof(calcTargetVp), calcTargetVp),
        (nameof(vertifyInfo), vertifyInfo));
}

[ProtoContract, ForSend(1318), ForRecv(1318)]
public class ClientDrvBattleBuffDmgReportRes : Record
{
    public const short OP = 1318;
}

[ProtoContract, ForSend(1245), ForRecv(1245)]
public class ClientDrvBattleCalcActPointReq : Record
{
    public const short OP = 1245;

    [ProtoMember(1, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(4, IsRequired = true)] public long realId { get; set; }
}

[ProtoContract, ForSend(1247), ForRecv(1247)]
public class ClientDrvBattleCalcActPointRes : Record
{
    public const short OP = 1247;
}

[ProtoContract, ForSend(980), ForRecv(980)]
public class ClientDrvBattleDeathNty : Record
{
    public const short OP = 980;

    /// <summary>
    /// The only member, yet at tag 2. The peer looks for that number and not for the position in
    /// the class, so it must not be tidied to 1.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract, ForSend(1400), ForRecv(1400)]
public class ClientDrvBattleEffectDmgReportReq : Record
{
    public const short OP = 1400;

    [ProtoMember(1, IsRequired = true)] public long fromId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long toId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(5, IsRequired = true)] public bool calcCasterActPoint { get; set; }
    /// <summary>
    /// This id is at tag 6 here but at tag 4 in the buff report and the action point request, so
    /// bytes of one message cannot be read as another.
    /// </summary>
    [ProtoMember(6, IsRequired = true)] public long realId { get; set; }
    [ProtoMember(7)] public Pos basePos { get; set; }
    [ProtoMember(8)] public Vector2 baseVec { get; set; }
    [ProtoMember(9)] public List<ClientDrvBuffInfo> fromBuffInfos { get; } = [];
    [ProtoMember(10)] public List<ClientDrvBuffInfo> toBuffInfos { get; } = [];
    [ProtoMember(11)] public bool calcTargetVp { get; set; }
    [ProtoMember(12)] public BattleVertifyInfo vertifyInfo { get; set; }
    [ProtoMember(13), DefaultValue("")] public string roleFightInfo { get; set; } = "";

    /// <summary>
    /// The text puts realId before calcCasterActPoint, so its order differs from the declarations,
    /// and roleFightInfo is not part of it. Read that member directly when it is needed in a log.
    /// </summary>
    public override string ToString() => DamageReport.TextOf(
        nameof(ClientDrvBattleEffectDmgReportReq),
        (nameof(fromId), fromId),
        (nameof(toId), toId),
        (nameof(skillId), skillId),
        (nameof(effectId), effectId),
        (nameof(realId), realId),
        (nameof(calcCasterActPoint), calcCasterActPoint),
        (nameof(basePos), basePos),
        (nameof(baseVec), baseVec),
        (nameof(fromBuffInfos), fromBuffInfos),
        (nameof(toBuffInfos), toBuffInfos),
        (nameof(calcTargetVp), calcTargetVp),
        (nameof(vertifyInfo), vertifyInfo));
}

[ProtoContract, ForSend(1402), ForRecv(1402)]
public class ClientDrvBattleEffectDmgReportRes : Record
{
    public const short OP = 1402;
}

[ProtoContract, ForSend(1229), ForRecv(1229)]
public class ClientDrvBattleVerifyInfoNty : Record
{
    public const short OP = 1229;

    [ProtoMember(1)] public List<int> loseRandIdxSeq { get; } = [];
    [ProtoMember(2)] public int curRandCount { get; set; }
}

[ProtoContract, ForSend(3804), ForRecv(3804)]
public class ClientDrvUpdateWeakStateReq : Record
{
    public const short OP = 3804;

    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    /// <summary>
    /// A plain int with no enum and no Listed call behind it, so whatever number is assigned gets
    /// stored.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int state { get; set; }
}

[ProtoContract, ForSend(1158), ForRecv(1158)]
public class ClientDrvUpdateWeakStateRes : Record
{
    public const short OP = 1158;
}

[ProtoContract, ForSend(556), ForRecv(556)]
public class EndAssaultReq : Record
{
    public const short OP = 556;

    [ProtoMember(1, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(2, IsRequired = true)] public Vector2 vector { get; set; }
}

[ProtoContract, ForSend(607), ForRecv(607)]
public class EndFitActionReq : Record
{
    public const short OP = 607;
}

[ProtoContract, ForSend(609), ForRecv(609)]
public class EndFitActionRes : Record
{
    public const short OP = 609;
}

[ProtoContract, ForSend(3008), ForRecv(3008)]
public class EndKnockReq : Record
{
    public const short OP = 3008;

    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    /// <summary>
    /// Optional, so a sender that leaves it unset and one that assigns 0 look the same to the
    /// receiver.
    /// </summary>
    [ProtoMember(4)] public int mgrSn { get; set; }
}

/// <summary>
/// Has the same layout as EndKnockReq: a long, a Pos, a Vector2 and an int at tags 1 to 4. Bytes of
/// one parse as the other without error, so the message number has to select the type.
/// </summary>
[ProtoContract, ForSend(688), ForRecv(688)]
public class EndSkillManageReq : Record
{
    public const short OP = 688;

    [ProtoMember(1, IsRequired = true)] public long managedId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(4)] public int mgrSn { get; set; }
}

[ProtoContract, ForSend(3800), ForRecv(3800)]
public class EndSkillPressReq : Record
{
    public const short OP = 3800;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract]
public class ClientDrvBuffInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int buffId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long casterId { get; set; }
    /// <summary>
    /// Because the member is optional, the 0 for none takes no space on the wire, and a missing
    /// value reads back as none.
    /// </summary>
    [ProtoMember(3)] public int skillId { get; set; } // 0: none

    /// <summary>
    /// For buff 5 cast by 9 without a skill this gives "[buffID: 5 casterID: 9 skillID: 0] ". The
    /// trailing space keeps several entries apart when they are appended one after another. The
    /// labels are fixed text and do not follow a rename.
    /// </summary>
    public override string ToString() => $"[buffID: {buffId} casterID: {casterId} skillID: {skillId}] ";
}

/// <summary>
/// Has no members of its own and only gives the enum a scope. CampType and BattleDmgTreatRcd also
/// declare an ENUM, and two such names would clash directly in the namespace.
/// </summary>
[ProtoContract]
public class ElemType : Record
{
    public enum ENUM
    {
        Normal = 0,
        Earth = 1,
        Fire = 2,
        Water = 3,
        Thunder = 4,
    }
}

[ProtoContract, ForSend(474), ForRecv(474)]
public class UseSkillReq : Record
{
    public const short OP = 474;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int willManaged { get; set; }
    [ProtoMember(4)] public Pos pos { get; set; }
    /// <summary>
    /// A component of 0.6 is therefore carried as 60 and the reader divides by 100. The scale is
    /// noted for this member alone, so check before assuming it for other Vector2 members.
    /// </summary>
    [ProtoMember(5)] public Vector2 vector { get; set; } // times 100
}

/// <summary>
/// Nothing here is required, so a reply whose values are all 0 has an empty body, and a reader
/// cannot tell a 0 from a value left out.
/// </summary>
[ProtoContract, ForSend(476), ForRecv(476)]
public class UseSkillRes : Record
{
    public const short OP = 476;

    [ProtoMember(1)] public int skillId { get; set; }
    [ProtoMember(2)] public long targetId { get; set; }
    [ProtoMember(3)] public int curAniPri { get; set; }
    [ProtoMember(4)] public int oldManageState { get; set; }
}

/// <summary>
/// Names the effect by casterId and uniqueId, without effectId or skillId, so the receiver must
/// still hold what AddEffectReq told it under that uniqueId.
/// </summary>
[ProtoContract, ForSend(626), ForRecv(626)]
public class UpdateEffectReq : Record
{
    public const short OP = 626;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(3)] public List<EffectTargetInfo> targets { get; } = [];
    [ProtoMember(4, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(5, IsRequired = true)] public Vector2 vector { get; set; }
}

[ProtoContract, ForSend(628), ForRecv(628)]
public class UpdateEffectRes : Record
{
    public const short OP = 628;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    /// <summary>
    /// Required in the request but not here, so a 0 is dropped from the reply and reappears as the
    /// default 0.
    /// </summary>
    [ProtoMember(2)] public long uniqueId { get; set; }
}

/// <summary>
/// Tags are grouped in blocks, such as 102 for owned ids, 120 for skills, 200 for state flags and
/// 300 for counters, with free numbers between them for related additions. Tags 1 to 15 need a
/// one-byte key and 16 to 2047 a two-byte key: for a number, tag 5 gives 5 * 8 = 40, while tag 200
/// gives 1600.
/// </summary>
[ProtoContract]
public class BattleBaseInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public MapObjectType.ENUM wrapType { get; set => field = Listed(value); }
    /// <summary>
    /// Kept as an int and not as CampType.ENUM, and not passed through Listed, so a number without
    /// a name is stored as it comes.
    /// </summary>
    [ProtoMember(5, IsRequired = true)] public int camp { get; set; }
    [ProtoMember(6)] public bool clientDrive { get; set; }
    [ProtoMember(10, IsRequired = true)] public PublicBaseInfo publicBaseInfo { get; set; }
    /// <summary>
    /// Marked required and MayBeMissing at once, and null until assigned. Code that reads Hp or
    /// ActPoint through it has to check for null first.
    /// </summary>
    [ProtoMember(11, IsRequired = true), MayBeMissing] public BattleBaseAttr battleBaseAttr { get; set; }
    [ProtoMember(102)] public int ownedListIdx { get; set; }
    [ProtoMember(103)] public List<long> ownedIds { get; } = [];
    [ProtoMember(120)] public List<BattleSkillInfo> skills { get; } = [];
    [ProtoMember(121)] public List<BattleSkillExtend> skillExs { get; } = [];
    [ProtoMember(130)] public long finalOwnerId { get; set; }
    /// <summary>
    /// This flag and the others that start as false are written only when true, so a unit with none
    /// of them set spends no bytes on them.
    /// </summary>
    [ProtoMember(200)] public bool isLoading { get; set; }
    [ProtoMember(201)] public bool isFit { get; set; }
    [ProtoMember(202)] public bool isInFit { get; set; }
    /// <summary>
    /// Works the other way round from its neighbours: true is left off the wire and false is
    /// written. Without the initialiser, an omitted value would read as false and a fighting unit
    /// would appear idle.
    /// </summary>
    [ProtoMember(203), DefaultValue(true)] public bool isFighting { get; set; } = true;
    [ProtoMember(204)] public bool isFixed { get; set; }
    [ProtoMember(205)] public bool isStatic { get; set; }
    [ProtoMember(206)] public bool isTaunt { get; set; }
    [ProtoMember(207)] public bool isSuperArmor { get; set; }
    [ProtoMember(208)] public bool isIgnoreDmgFormula { get; set; }
    [ProtoMember(209)] public bool isCloseRenderer { get; set; }
    [ProtoMember(210)] public bool isStun { get; set; }
    [ProtoMember(211)] public bool isMoveCast { get; set; }
    [ProtoMember(212)] public bool isAssaulting { get; set; }
    [ProtoMember(213)] public bool isKnocking { get; set; }
    [ProtoMember(214)] public bool isSuspended { get; set; }
    [ProtoMember(215)] public bool isSkillManaging { get; set; }
    [ProtoMember(216)] public bool isSkillPressing { get; set; }
    [ProtoMember(217)] public bool isBorning { get; set; }
    [ProtoMember(250)] public bool isBoss { get; set; }
    /// <summary>
    /// Stored apart from isSkillPressing, and nothing here keeps the two in step, so code that
    /// starts or ends a press has to update both.
    /// </summary>
    [ProtoMember(300)] public int pressingSkillId { get; set; }
    [ProtoMember(301)] public int reliveTimes { get; set; }
}

/// <summary>
/// The 13 members at tags 25 to 37 are required and go out even when all are 0. Vp and
/// SkillIgnoreDefenceHurt are left out at 0, so a reader gets their default and cannot tell absence
/// from a real 0.
/// </summary>
[ProtoContract]
public class BattleBaseAttr : Record
{
    [ProtoMember(25, IsRequired = true)] public int BuffMoveSpeedMulPosAmend { get; set; }
    [ProtoMember(26, IsRequired = true)] public int BuffActSpeedMulPosAmend { get; set; }
    [ProtoMember(27, IsRequired = true)] public int SkillTreatScaleBOAtk { get; set; }
    [ProtoMember(28, IsRequired = true)] public int SkillTreatScaleBOHpLmt { get; set; }
    [ProtoMember(29, IsRequired = true)] public int SkillNmlDmgScale { get; set; }
    [ProtoMember(30, IsRequired = true)] public int SkillNmlDmgAddAmend { get; set; }
    [ProtoMember(31, IsRequired = true)] public int SkillHolyDmgScaleBOMaxHp { get; set; }
    [ProtoMember(32, IsRequired = true)] public int SkillHolyDmgScaleBOCurHp { get; set; }
    [ProtoMember(33, IsRequired = true)] public int Affinity { get; set; }
    [ProtoMember(34, IsRequired = true)] public int OnlineTime { get; set; }
    [ProtoMember(35, IsRequired = true)] public int ActPointLmt { get; set; }
    [ProtoMember(36, IsRequired = true)] public int ActPoint { get; set; }
    /// <summary>
    /// A long, while the other attributes are ints. Keep sums and comparisons with it in long,
    /// because narrowing a large value to int would lose its upper bits.
    /// </summary>
    [ProtoMember(37, IsRequired = true)] public long Hp { get; set; }
    [ProtoMember(38)] public int Vp { get; set; }
    [ProtoMember(40)] public int SkillIgnoreDefenceHurt { get; set; }
}

[ProtoContract, ForSend(573), ForRecv(573)]
public class BattleLoadInfo : Record
{
    public const short OP = 573;

    [ProtoMember(1, IsRequired = true)] public int unloadRoleCount { get; set; }
    /// <summary>
    /// A value of 30000 allows 30 seconds. 0 is a setting in its own right and is written because
    /// the member is required, so do not treat it as unset.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int loadTimeout { get; set; } // milliseconds; 0: waits for nobody
}

[ProtoContract, ForSend(817), ForRecv(817)]
public class BattleFieldResetNty : Record
{
    public const short OP = 817;

    [ProtoMember(1)] public List<MapObjInfo> objs { get; } = [];
}

[ProtoContract, ForSend(905), ForRecv(905)]
public class BattleDropItemInfoNty : Record
{
    public const short OP = 905;

    [ProtoMember(1)] public List<DropItemInfo> dropItemInfo { get; } = [];
    [ProtoMember(2)] public long roleId { get; set; }

    [ProtoContract]
    public class DropItemInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public DropItem dropItems { get; set; }
        /// <summary>
        /// The direction of the change is held here, so DropItem.count alone does not tell a gain
        /// from a loss. A missing value reads as 1, so a sender reporting a loss has to assign 2.
        /// </summary>
        [ProtoMember(2), DefaultValue(1)] public int operatorType { get; set; } = 1; // 1 more, 2 fewer
    }
}

[ProtoContract, ForSend(222), ForRecv(222)]
public class BattleCollectItemAddNty : Record
{
    public const short OP = 222;

    [ProtoMember(1)] public List<CollectionInfo> infoList { get; } = [];

    [ProtoContract]
    public class CollectionInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public DropItem dropItems { get; set; }
        /// <summary>
        /// Sent explicitly, so it need not equal the entry's position in infoList; use this number
        /// when referring to the item later.
        /// </summary>
        [ProtoMember(2, IsRequired = true)] public int idx { get; set; }
        [ProtoMember(3, IsRequired = true)] public Pos pos { get; set; }
    }
}

[ProtoContract, ForSend(1141), ForRecv(1141)]
public class BattleCollectItemRemoveNty : Record
{
    public const short OP = 1141;

    /// <summary>
    /// Bare indexes without item or position, so the receiver has to remember which idx each item
    /// got from BattleCollectItemAddNty in order to remove the right one.
    /// </summary>
    [ProtoMember(1)] public List<int> removeIdxList { get; } = [];
}

[ProtoContract]
public class BattleDmgTreatRcd : Record
{
    /// <summary>
    /// Dmg is 0, so a record whose type was never assigned reads as damage; a treatment has to be
    /// set explicitly.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public ENUM type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public bool isActive { get; set; }
    [ProtoMember(3, IsRequired = true)] public long ownerId { get; set; }
    [ProtoMember(4, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(5, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(6)] public int fitPetTypeId { get; set; } // 0: not fused
    [ProtoMember(7)] public long val { get; set; }

    public enum ENUM
    {
        Dmg = 0,
        Treat = 1,
    }
}

/// <summary>
/// Records are split over two lists although each also has an isActive flag. Nothing here compares
/// flag and list, so the code that fills them has to put each record in the matching one.
/// </summary>
[ProtoContract]
public class BattleDmgTreatRcds : Record
{
    [ProtoMember(1)] public List<BattleDmgTreatRcd> actives { get; } = [];
    [ProtoMember(2)] public List<BattleDmgTreatRcd> inActives { get; } = [];
}

[ProtoContract, ForSend(7334), ForRecv(7334)]
public class BattleOperationReq : Record
{
    public const short OP = 7334;

    [ProtoMember(1, IsRequired = true)] public int operationId { get; set; }
    /// <summary>
    /// 101 is not written, and a missing value reads back as 101. A 0 differs from that default, so
    /// it does go on the wire and arrives as 0.
    /// </summary>
    [ProtoMember(2), DefaultValue(101)] public int dungeonType { get; set; } = 101;
}

[ProtoContract, ForSend(3335), ForRecv(3335)]
public class BattleOperationRes : Record
{
    public const short OP = 3335;

    [ProtoMember(1, IsRequired = true)] public int operationId { get; set; }
}

[ProtoContract, ForSend(990), ForRecv(990)]
public class BattlePickCollectionReq : Record
{
    public const short OP = 990;

    [ProtoMember(1, IsRequired = true)] public int pickIdx { get; set; }
}

[ProtoContract, ForSend(217), ForRecv(217)]
public class BattlePickCollectionRes : Record
{
    public const short OP = 217;
}

[ProtoContract, ForSend(190), ForRecv(190)]
public class BattleReliveReq : Record
{
    public const short OP = 190;
}

[ProtoContract, ForSend(161), ForRecv(161)]
public class BattleReliveRes : Record
{
    public const short OP = 161;
}

[ProtoContract, ForSend(1131), ForRecv(1131)]
public class BattleReconnCacheConfirmReq : Record
{
    public const short OP = 1131;
}

[ProtoContract, ForSend(947), ForRecv(947)]
public class BattleReconnCacheEndNty : Record
{
    public const short OP = 947;

    /// <summary>
    /// Required, so false arrives as a stated answer and not as a missing member.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public bool isRoleManaging { get; set; }
}

/// <summary>
/// Carries neither unit nor starting point for its ticks, so the sender has to take all three from
/// the same clock for their differences to mean anything.
/// </summary>
[ProtoContract]
public class BattleTimeInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int battleBeginTick { get; set; }
    [ProtoMember(2, IsRequired = true)] public int battleEndTick { get; set; }
    [ProtoMember(3, IsRequired = true)] public int serverTick { get; set; }
}

/// <summary>
/// Carries the same payload as BattleTimeInfoRes, but under 731 instead of 3810, so one routine can
/// handle the timeInfo of both. That member is null until the sender assigns it.
/// </summary>
[ProtoContract, ForSend(731), ForRecv(731)]
public class BattleTimeInfoNty : Record
{
    public const short OP = 731;

    [ProtoMember(1, IsRequired = true)] public BattleTimeInfo timeInfo { get; set; }
}

[ProtoContract, ForSend(3809), ForRecv(3809)]
public class BattleTimeInfoReq : Record
{
    public const short OP = 3809;
}

[ProtoContract, ForSend(3810), ForRecv(3810)]
public class BattleTimeInfoRes : Record
{
    public const short OP = 3810;

    [ProtoMember(1, IsRequired = true)] public BattleTimeInfo timeInfo { get; set; }
}

[ProtoContract]
public class BattleVertifyInfo : Record
{
    [ProtoMember(1)] public List<long> randIndex { get; } = [];
    [ProtoMember(2)] public long casterHp { get; set; }
    [ProtoMember(3)] public long targetHp { get; set; }
    [ProtoMember(4), DefaultValue("")] public string testStr { get; set; } = "";

    /// <summary>
    /// With indexes 3 and 7, hit points 100 and 40 and the text ok, this gives "[randIndex:(3,7)
    /// casterHp: 100 targetHp: 40 testStr: ok]". An empty list prints as "()".
    /// </summary>
    public override string ToString() =>
        $"[randIndex:({string.Join(',', randIndex)}) casterHp: {casterHp} targetHp: {targetHp} testStr: {testStr}]";
}

[ProtoContract]
public class BattleSkillInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    /// <summary>
    /// Since 0 means no place, real places are nonzero; test for 0 and convert before using the
    /// number as a zero-based array index.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public int skillIdx { get; set; } // 0: no place
    /// <summary>
    /// Level 1 is left off the wire and restored by the initialiser, while a level of 0 is written
    /// because it differs from the default.
    /// </summary>
    [ProtoMember(3), DefaultValue(1)] public int skillLv { get; set; } = 1;
    [ProtoMember(4)] public List<BattleSkillAttrAdd> attrAdd { get; } = [];
}

[ProtoContract]
public class BattleSkillAttrAdd : Record
{
    [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
    /// <summary>
    /// 150 stands for 15 percent, which is 300 on a base of 2000. With ints, multiply before
    /// dividing: 2000 * 150 / 1000 is 300, but 150 / 1000 alone is already 0.
    /// </summary>
    [ProtoMember(2)] public int multiAdd { get; set; } // per mille
    [ProtoMember(3)] public int addiAdd { get; set; }
}

[ProtoContract]
public class BattleSkillExtend : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillType { get; set; }
    /// <summary>
    /// The offsets are signed ints, so they can lower a value as well as raise it. A negative int
    /// takes ten bytes in protobuf's default encoding, while small positive ones take one.
    /// </summary>
    [ProtoMember(2)] public int cdOffset { get; set; }
    [ProtoMember(3)] public int actPointOffset { get; set; }
    [ProtoMember(4)] public int existTimeOffset { get; set; }
}

[ProtoContract]
public class CampType : Record
{
    public enum ENUM
    {
        Natural = 0,
        PlayerLeft = 1,
        PlayerRight = 2,
        Monster = 3,
    }
}

[ProtoContract]
public class BattleFieldT : Record
{
    public enum BFT
    {
        FrontEnd = 0,
        BackEnd = 1,
        Mixed = 2,
    }
}

[ProtoContract]
public class BattleFieldLogicType : Record
{
    /// <summary>
    /// These numbers are what RoleEnteredFieldNty.logicType puts on the wire, so new kinds belong
    /// after 23 and existing ones must keep theirs. WildBoss (14) and WildBossSvr (16) are separate
    /// values, so a test for one misses the other.
    /// </summary>
    public enum BFLT
    {
        Normal = 1,
        Elite = 2,
        Arena = 3,
        Gang = 4,
        Pve = 5,
        GuildWar = 6,
        Survival = 7,
        ElementCopy = 8,
        PVP = 9,
        FirstBattle = 10,
        Defend = 11,
        Bounty = 12,
        MainCityMirror = 13,
        WildBoss = 14,
        ExperienceCopy = 15,
        WildBossSvr = 16,
        GuildBoss = 17,
        Hook = 18,
        MultiPvp = 19,
        WorldBoss = 20,
        PyramidPvp = 21,
        DefendZerocity = 22,
        KillingTower = 23,
    }
}

/// <summary>
/// Used by both the query and its reply, so renumbering a member changes the meaning of each for a
/// peer built with the old numbers.
/// </summary>
public enum BattleHurtInfoType
{
    RoleMakeBossHurt = 1,
    RoleBeBossHurt = 2,
    RoleBePkHurt = 3,
    RoleMakeTotalHurt = 4,
}

[ProtoContract]
public class HitEventType : Record
{
    public enum HET
    {
        Common = 0,
        Player = 1,
        Item = 2,
        InterFace = 3,
        JumpLink = 4,
    }
}

[ProtoContract]
public class MonsterInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int typeid { get; set; }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    /// <summary>
    /// Null until assigned, whereas skillIds starts as an empty list; a reader can loop over the
    /// skills but should check the name.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public string name { get; set; }
    [ProtoMember(4)] public List<int> skillIds { get; } = [];
}

[ProtoContract, ForSend(670), ForRecv(670)]
public class OneMoveTimePVPReq : Record
{
    public const short OP = 670;
}

[ProtoContract, ForSend(457), ForRecv(457)]
public class AddEffectReq : Record
{
    public const short OP = 457;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(5, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(6, IsRequired = true)] public Vector2 vector { get; set; }
    /// <summary>
    /// May be empty, so an effect can be announced without targets; UpdateEffectReq has its own
    /// target list for the same casterId and uniqueId.
    /// </summary>
    [ProtoMember(7)] public List<EffectTargetInfo> targets { get; } = [];
}

/// <summary>
/// Returns the four ids of the request under the same tags, without position, vector or targets, so
/// a caller with several effects pending can match a reply by casterId and uniqueId.
/// </summary>
[ProtoContract, ForSend(459), ForRecv(459)]
public class AddEffectRes : Record
{
    public const short OP = 459;

    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(4, IsRequired = true)] public int skillId { get; set; }
}

/// <summary>
/// Sends the current position and vector along with the destination, unlike RoleMoveReq, which
/// sends a destination only. The receiver can therefore compare the stated start with the position
/// it holds.
/// </summary>
[ProtoContract, ForSend(449), ForRecv(449)]
public class AssaultReq : Record
{
    public const short OP = 449;

    [ProtoMember(1, IsRequired = true)] public Pos curPos { get; set; }
    [ProtoMember(2, IsRequired = true)] public Vector2 curVector { get; set; }
    [ProtoMember(3, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract, ForSend(81), ForRecv(81)]
public class AssaultRes : Record
{
    public const short OP = 81;
}

[ProtoContract]
public class AttrType : Record
{
    /// <summary>
    /// HP is 0, so a default AT means HP and not "no attribute". Code that needs an unset state has
    /// to keep it separately, for example in a nullable.
    /// </summary>
    public enum AT
    {
        HP = 0,
        ATTACK = 1,
        DEFENCE = 2,
        CRIT = 3,
        HIT = 4,
        DEX = 5,
        PENETRATION = 6,
        VIGOUR = 7,
        PARRY = 8,
        AFFINITY = 9,
        FIGHTING = 10,
        ACTION_POINT = 11,
    }
}
