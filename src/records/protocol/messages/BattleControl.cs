/*
 * Carries battle traffic as protobuf-net contracts: field entry and exit, pause and resume,
 * movement, skill use, hurt statistics and the ClientDrv damage reports. A message that travels on
 * its own states its number in ForSend, ForRecv and OP, and the three have to agree. Pos, Vector2
 * and ClientDrvBuffInfo have no ForSend or ForRecv and travel inside other messages. The sole
 * logic is in the enum setters, which store what Listed returns. A sender fills an instance before
 * it is serialized, and the reader rebuilds it by matching ProtoMember numbers, not property
 * names.
 */
namespace Package;

[ProtoContract, ForSend(713), ForRecv(713)]
public class MapLoadDoneReport : Record
{
    public const short OP = 713;

    /// <summary>
    /// IsRequired makes protobuf-net write the member even when it holds the type's default, so a
    /// mapId of 0 still goes on the wire. An optional int of 0 is left out and reads back as 0.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int mapId { get; set; }
}

/// <summary>
/// With no members the body is empty, so the number 538 is the whole content. Changing it on one
/// side alone breaks the exchange.
/// </summary>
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

/// <summary>
/// Also nested in the boss messages. It is a class, so a Pos member is null until set, and two
/// messages given the same instance both see later changes to it.
/// </summary>
[ProtoContract]
public class Pos : Record
{
    [ProtoMember(1, IsRequired = true)] public float x { get; set; }
    [ProtoMember(2, IsRequired = true)] public float y { get; set; }
}

[ProtoContract, ForSend(788), ForRecv(788)]
public class QueryBattleInfoReq : Record
{
    public const short OP = 788;

    [ProtoMember(1, IsRequired = true)] public int needRoleName { get; set; }
    /// <summary>
    /// A new instance skips the setter and holds 0, which BattleHurtInfoType does not name because
    /// it starts at 1. Assign a real kind before sending.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public BattleHurtInfoType hurtInfoType { get; set => field = Listed(value); }
}

[ProtoContract, ForSend(790), ForRecv(790)]
public class QueryBattleInfoRes : Record
{
    public const short OP = 790;

    [ProtoMember(1, IsRequired = true)] public BattleHurtInfoType hurtInfoType { get; set => field = Listed(value); }
    /// <summary>
    /// There is no setter, so callers and the deserializer add to this list instead of replacing
    /// it, and it is never null. An empty list writes nothing, so "no entries" and "not sent" look
    /// the same to the reader.
    /// </summary>
    [ProtoMember(2)] public List<HurtInfo> info { get; } = [];

    [ProtoContract]
    public class HurtInfo : Record
    {
        [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
        [ProtoMember(2, IsRequired = true)] public long totalHurt { get; set; }
        /// <summary>
        /// DefaultValue and the initializer must agree: a value equal to the default is not
        /// written, and the reader then keeps whatever the initializer gave.
        /// </summary>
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

/// <summary>
/// Apart from type and logicType the members are optional and cost no bytes while they are empty,
/// zero or false. The highest number in use is 12, so a new member needs 13 or above.
/// </summary>
[ProtoContract, ForSend(3801), ForRecv(3801)]
public class RoleEnteredFieldNty : Record
{
    public const short OP = 3801;

    [ProtoMember(1, IsRequired = true)] public BattleFieldT.BFT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public BattleFieldLogicType.BFLT logicType { get; set => field = Listed(value); }
    [ProtoMember(3)] public List<int> buffIds { get; } = [];
    /// <summary>
    /// A zero seed or length is not written, so the reader cannot tell a seed of 0 from one that
    /// was not sent.
    /// </summary>
    [ProtoMember(4)] public long cliDrvBattleRandSeed { get; set; }
    [ProtoMember(5)] public int cliDrvBattleRandLen { get; set; }
    /// <summary>
    /// Ids are split by kind into separate lists. They are plain ints, so putting a pet id in the
    /// monster list compiles, and nothing in the message reveals it.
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

    /// <summary>
    /// Null until assigned. IsRequired stops a default number from being skipped but cannot supply
    /// a missing object, so the sender has to set this.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public Pos toPos { get; set; }
}

/// <summary>
/// Reply numbers follow no fixed step from the request: 538 pairs with 540, but 471 pairs with 83
/// and 860 with 82. Look the number up; do not compute it.
/// </summary>
[ProtoContract, ForSend(83), ForRecv(83)]
public class RoleMoveRes : Record
{
    public const short OP = 83;
}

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
    /// <summary>
    /// ClientDrvBuffInfo does not say who carries the buff, so the list it sits in is what ties it
    /// to fromId or toId. Swapping the two lists compiles and silently changes the meaning.
    /// </summary>
    [ProtoMember(5)] public List<ClientDrvBuffInfo> fromBuffInfos { get; } = [];
    [ProtoMember(6)] public List<ClientDrvBuffInfo> toBuffInfos { get; } = [];
    [ProtoMember(7)] public bool calcTargetVp { get; set; }
    /// <summary>
    /// Stays null when the sender leaves it out, and nothing is written for it, so readers need a
    /// null check.
    /// </summary>
    [ProtoMember(8)] public BattleVertifyInfo vertifyInfo { get; set; }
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
    /// Numbering starts at 2 here. Changing it to 1 would make a peer that still expects 2 skip the
    /// value as unknown.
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
    [ProtoMember(6, IsRequired = true)] public long realId { get; set; }
    /// <summary>
    /// basePos and baseVec are optional, unlike pos and vector in EndAssaultReq, so null is a
    /// normal state for both.
    /// </summary>
    [ProtoMember(7)] public Pos basePos { get; set; }
    [ProtoMember(8)] public Vector2 baseVec { get; set; }
    [ProtoMember(9)] public List<ClientDrvBuffInfo> fromBuffInfos { get; } = [];
    [ProtoMember(10)] public List<ClientDrvBuffInfo> toBuffInfos { get; } = [];
    /// <summary>
    /// False is not written here, while a false calcCasterActPoint is, because that member is
    /// required. Both read back as false.
    /// </summary>
    [ProtoMember(11)] public bool calcTargetVp { get; set; }
    [ProtoMember(12)] public BattleVertifyInfo vertifyInfo { get; set; }
    [ProtoMember(13), DefaultValue("")] public string roleFightInfo { get; set; } = "";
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

    /// <summary>
    /// Protobuf keeps the order of repeated values, and the rule that skips defaults applies to
    /// members, not to list elements. A list of 0, 3, 3 therefore arrives with its zero and its
    /// duplicate.
    /// </summary>
    [ProtoMember(1)] public List<int> loseRandIdxSeq { get; } = [];
    [ProtoMember(2)] public int curRandCount { get; set; }
}

[ProtoContract, ForSend(3804), ForRecv(3804)]
public class ClientDrvUpdateWeakStateReq : Record
{
    public const short OP = 3804;

    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    /// <summary>
    /// A plain int that does not pass through Listed, so this type accepts any number.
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

/// <summary>
/// The body has the same layout as EndSkillManageReq: a long, a Pos, a Vector2 and an int under
/// numbers 1 to 4. Just the message number, 3008 or 688, tells the two apart.
/// </summary>
[ProtoContract, ForSend(3008), ForRecv(3008)]
public class EndKnockReq : Record
{
    public const short OP = 3008;

    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(4)] public int mgrSn { get; set; }
}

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
    [ProtoMember(3)] public int skillId { get; set; }
}

/// <summary>
/// Serves as a scope for its enum, so values are typed ElemType.ENUM. The enum starts at 0, so an
/// unset value already reads as Normal.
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

/// <summary>
/// Has an OP but no ForSend or ForRecv, and is used as a member of other messages. Its layout
/// matches Pos, yet the separate type lets the compiler reject a position given where a vector is
/// expected.
/// </summary>
[ProtoContract]
public class Vector2 : Record
{
    public const short OP = 281;

    [ProtoMember(1, IsRequired = true)] public float x { get; set; }
    [ProtoMember(2, IsRequired = true)] public float y { get; set; }
}

[ProtoContract, ForSend(474), ForRecv(474)]
public class UseSkillReq : Record
{
    public const short OP = 474;

    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int willManaged { get; set; }
    /// <summary>
    /// pos and vector may be null, whereas targetId is written even when it is 0.
    /// </summary>
    [ProtoMember(4)] public Pos pos { get; set; }
    [ProtoMember(5)] public Vector2 vector { get; set; }
}

[ProtoContract, ForSend(476), ForRecv(476)]
public class UseSkillRes : Record
{
    public const short OP = 476;

    /// <summary>
    /// The four members are optional, so a default instance has an empty body and a zero cannot be
    /// told from a value left unset.
    /// </summary>
    [ProtoMember(1)] public int skillId { get; set; }
    [ProtoMember(2)] public long targetId { get; set; }
    [ProtoMember(3)] public int curAniPri { get; set; }
    [ProtoMember(4)] public int oldManageState { get; set; }
}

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
    [ProtoMember(2)] public long uniqueId { get; set; }
}

/// <summary>
/// These numbers go on the wire, so new kinds can be appended but existing ones must keep their
/// values. Leaving 0 unnamed keeps a forgotten assignment distinct from a real kind.
/// </summary>
public enum BattleHurtInfoType
{
    RoleMakeBossHurt = 1,
    RoleBeBossHurt = 2,
    RoleBePkHurt = 3,
    RoleMakeTotalHurt = 4,
}
