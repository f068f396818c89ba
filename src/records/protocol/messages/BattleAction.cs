/*
 * Defines the protobuf-net messages that carry a battle's events as a batch. A BattleNty holds a
 * list of BattleAction envelopes, and each envelope pairs a number from BattleActionType.ENUM with
 * a byte buffer that contains one of the BattleAction_ records. A reader therefore works in two
 * steps: it decodes the envelope, then uses actType to choose the record class for the bytes in
 * argBuf. The records only hold data, and the tag numbers in their ProtoMember attributes are the
 * wire format, so both ends must agree on them.
 */
namespace Package;

/// <summary>
/// The same number stands in ForSend, ForRecv and OP, so a change to one has to be made in the
/// other two.
/// </summary>
[ProtoContract, ForSend(398), ForRecv(398)]
public class BattleNty : Record
{
    public const short OP = 398;

    /// <summary>
    /// The list has no setter and starts empty, so it is not null after construction, and
    /// protobuf-net adds decoded items to the existing list. List order is the order on the wire.
    /// </summary>
    [ProtoMember(1)] public List<BattleAction> actions { get; } = [];
}

/// <summary>
/// Envelope for one event. The payload bytes do not name their own type, so actType must be set to
/// match the record put in argBuf; a mismatch can decode without an error, because many records
/// share the same layout.
/// </summary>
[ProtoContract]
public class BattleAction : Record
{
    /// <summary>
    /// Held as a plain int, so a number missing from BattleActionType.ENUM is kept as it arrived.
    /// IsRequired makes protobuf-net write the value even when it is 0, which matters here because
    /// 0 is UseSkill.
    /// </summary>
    [ProtoMember(1, IsRequired = true)] public int actType { get; set; }
    [ProtoMember(2, IsRequired = true)] public int actIndex { get; set; }
    /// <summary>
    /// OverwriteList makes a decoded value replace the current array; without it protobuf-net
    /// appends to bytes already there. For example, a BattleAction_Stun with soldierId 5 encodes as
    /// 08 05, so the buffer is 4 + 2 = 6 bytes long.
    /// </summary>
    [ProtoMember(3, OverwriteList = true)] public byte[] argBuf { get; set; } // four bytes, then the record that the type names
}

[ProtoContract]
public class BattleActionType : Record
{
    /// <summary>
    /// These values travel as BattleAction.actType, so existing numbers must stay fixed. The
    /// sequence has gaps, such as 22 to 49, 66 and 70, so a cast from int can give a value with no
    /// name.
    /// </summary>
    public enum ENUM
    {
        UseSkill = 0,
        CancelUseSkill = 1,
        AttrChanged = 2,
        Bleed = 3,
        Treat = 4,
        UpdateEffect = 5,
        RemoveEffect = 6,
        Relive = 7,
        PetEnterBattleField = 8,
        PetLeaveBattleField = 9,
        Fit = 10,
        ExitFit = 11,
        AddBuff = 12,
        UpdateBuff = 13,
        RemoveBuff = 14,
        SuckBlood = 15,
        LegalizeHp = 16,
        AddSkill = 17,
        RemoveSkill = 18,
        AddFilter = 19,
        RemoveFilter = 20,
        Teleport = 21,
        /// <summary>
        /// From here to 65 each start is even and its end is the next odd number, as with Stun 62
        /// and EndStun 63. The parity does not hold later: AtkProof is 79 and EndAtkProof 80, so
        /// don't tell start from end by the lowest bit.
        /// </summary>
        Fix = 50,
        EndFix = 51,
        Static = 52,
        EndStatic = 53,
        Taunt = 54,
        EndTaunt = 55,
        SuperArmor = 56,
        EndSuperArmor = 57,
        IgnoreDmgFormula = 58,
        EndIgnoreDmgFormula = 59,
        CloseRenderer = 60,
        EndCloseRenderer = 61,
        Stun = 62,
        EndStun = 63,
        MoveCast = 64,
        EndMoveCast = 65,
        EndFitAction = 67,
        Assault = 68,
        EndAssault = 69,
        /// <summary>
        /// EndKnock, EndSkillManage, EndLoading and EndSkillPress are ends with no matching start
        /// value in this enum.
        /// </summary>
        EndKnock = 71,
        EndSkillManage = 73,
        EndLoading = 75,
        EndSkillPress = 77,
        MakeDead = 78,
        AtkProof = 79,
        EndAtkProof = 80,
        NewBatchNty = 81,
        AllLoadDoneNty = 82,
        Weak = 83,
        EndWeak = 84,
        ChangeCamp = 85,
        Incurable = 86,
        EndIncurable = 87,
    }
}

/// <summary>
/// Members without IsRequired are left off the wire when they are false or 0, so a reader can't
/// tell "not sent" from the default. Here that applies to needManage, isManaged, oldManageState and
/// mgrSn.
/// </summary>
[ProtoContract]
public class BattleAction_UseSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public int skillId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 casterVector { get; set; }
    [ProtoMember(4, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(5)] public bool needManage { get; set; }
    [ProtoMember(6)] public bool isManaged { get; set; }
    [ProtoMember(7, IsRequired = true)] public int curAniPri { get; set; }
    [ProtoMember(8)] public int oldManageState { get; set; }
    [ProtoMember(9)] public int mgrSn { get; set; }
}

/// <summary>
/// The tags run the other way round from BattleAction_UseSkill: casterId is 1 and skillId is 2
/// here, while there skillId is 1 and casterId is 2.
/// </summary>
[ProtoContract]
public class BattleAction_CancelUseSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract]
public class BattleAction_AttrChanged : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    /// <summary>
    /// One record can report several attributes of the same soldier. Being a list, it keeps order
    /// and does not remove a repeated attrType.
    /// </summary>
    [ProtoMember(2)] public List<Pair> attrs { get; } = [];

    [ProtoContract]
    public class Pair : Record
    {
        [ProtoMember(1, IsRequired = true)] public int attrType { get; set; }
        /// <summary>
        /// Required, so an attribute that drops to 0 is still written explicitly.
        /// </summary>
        [ProtoMember(2, IsRequired = true)] public long attrValue { get; set; }
    }
}

/// <summary>
/// Tags 3 and 6 to 9 are not used, and the numbering must not be closed up, since moving a member
/// to another tag changes the wire format.
/// </summary>
[ProtoContract]
public class BattleAction_Bleed : Record
{
    [ProtoMember(1, IsRequired = true)] public long dmgSrcSoldierId { get; set; }
    /// <summary>
    /// The setter stores what Listed returns, and decoding goes through the setter too. A property
    /// that is never assigned keeps the enum's 0 without passing through Listed.
    /// </summary>
    [ProtoMember(2, IsRequired = true)] public MapObjectType.ENUM dmgSrcWrapType { get; set => field = Listed(value); }
    [ProtoMember(4, IsRequired = true)] public long bleedSoldierId { get; set; }
    [ProtoMember(5, IsRequired = true)] public MapObjectType.ENUM bleedSoldierWrapType { get; set => field = Listed(value); }
    [ProtoMember(10, IsRequired = true)] public DmgSrcType dmgSrcType { get; set => field = Listed(value); }
    [ProtoMember(11, IsRequired = true)] public ElemType.ENUM elemType { get; set => field = Listed(value); }
    [ProtoMember(12, IsRequired = true)] public bool isCrt { get; set; }
    [ProtoMember(13, IsRequired = true)] public bool isParry { get; set; }
    [ProtoMember(14, IsRequired = true)] public bool isMiss { get; set; }
    [ProtoMember(15, IsRequired = true)] public long bleedHp { get; set; }
    [ProtoMember(16, IsRequired = true)] public long hp { get; set; }

    public enum DmgSrcType
    {
        Attack = 0,
        Buff = 1,
        Elem = 2,
    }
}

[ProtoContract]
public class BattleAction_Treat : Record
{
    [ProtoMember(1, IsRequired = true)] public TreatSrcType treatSrcType { get; set => field = Listed(value); }
    [ProtoMember(5, IsRequired = true)] public long treatSrcSoldierId { get; set; }
    [ProtoMember(6, IsRequired = true)] public MapObjectType.ENUM treatSrcWrapType { get; set => field = Listed(value); }
    [ProtoMember(8, IsRequired = true)] public long beTreatedSoldierId { get; set; }
    [ProtoMember(9, IsRequired = true)] public MapObjectType.ENUM beTreatedWrapType { get; set => field = Listed(value); }
    [ProtoMember(11, IsRequired = true)] public long treatHp { get; set; }
    [ProtoMember(12, IsRequired = true)] public long hp { get; set; }
    [ProtoMember(13, IsRequired = true)] public Pos pos { get; set; }

    /// <summary>
    /// Says where the healing came from. SuckBlood is 1 here but 15 in BattleActionType.ENUM, where
    /// it selects a separate record, so the two numbers must not be mixed.
    /// </summary>
    public enum TreatSrcType
    {
        Treat = 0,
        SuckBlood = 1,
        KillRecover = 2,
        HpRestore = 3,
    }
}

[ProtoContract]
public class BattleAction_UpdateEffect : Record
{
    [ProtoMember(1, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(4)] public List<EffectTargetInfo> targets { get; } = [];
    /// <summary>
    /// Groups ids by manager: if manager 7 has objects 21 and 22, that is one entry with managerId
    /// 7 and two managedIds.
    /// </summary>
    [ProtoMember(5)] public List<ManagedIds> needManageTargets { get; } = [];
    [ProtoMember(6)] public Pos pos { get; set; }
    [ProtoMember(7)] public Vector2 vector { get; set; }

    [ProtoContract]
    public class ManagedIds : Record
    {
        [ProtoMember(1, IsRequired = true)] public long managerId { get; set; }
        [ProtoMember(2)] public List<long> managedIds { get; } = [];
    }
}

/// <summary>
/// Repeats effectId, uniqueId and casterId under the same tags as BattleAction_UpdateEffect, but
/// names its targets by bare id instead of EffectTargetInfo. An empty targetIds writes nothing, so
/// it looks the same as an absent one.
/// </summary>
[ProtoContract]
public class BattleAction_RemoveEffect : Record
{
    [ProtoMember(1, IsRequired = true)] public int effectId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long uniqueId { get; set; }
    [ProtoMember(3, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(4)] public List<long> targetIds { get; } = [];
}

/// <summary>
/// Carries a whole MapObjInfo rather than only an id.
/// </summary>
[ProtoContract]
public class BattleAction_Relive : Record
{
    [ProtoMember(1, IsRequired = true)] public MapObjInfo soldierInfo { get; set; }
}

[ProtoContract]
public class BattleAction_SuckBlood : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long suckHp { get; set; }
    [ProtoMember(3, IsRequired = true)] public long hp { get; set; }
}

/// <summary>
/// Inside a BattleNty this record goes with action number 16, not with its OP constant.
/// </summary>
[ProtoContract]
public class BattleAction_LegalizeHp : Record
{
    public const short OP = 994;

    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long hp { get; set; }
    [ProtoMember(3, IsRequired = true)] public long hpLmt { get; set; }
    /// <summary>
    /// Counted in thousandths, so 250 stands for a quarter.
    /// </summary>
    [ProtoMember(4, IsRequired = true)] public int hpLmtMulAmend { get; set; } // per mille
    [ProtoMember(5, IsRequired = true)] public int hpLmtAddAmend { get; set; }
}

[ProtoContract]
public class BattleAction_AddBuff : Record
{
    [ProtoMember(1, IsRequired = true)] public long casterId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int buffId { get; set; }
    [ProtoMember(4)] public int dueTime { get; set; }
}

/// <summary>
/// Has the same layout as BattleAction_RemoveBuff, so only actType (13 or 14) separates them.
/// BattleAction_AddBuff differs: its tag 1 is casterId, and targetId moves to tag 2.
/// </summary>
[ProtoContract]
public class BattleAction_UpdateBuff : Record
{
    [ProtoMember(1, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int buffId { get; set; }
}

[ProtoContract]
public class BattleAction_RemoveBuff : Record
{
    [ProtoMember(1, IsRequired = true)] public long targetId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int buffId { get; set; }
}

[ProtoContract]
public class BattleAction_AddSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public BattleSkillInfo skillInfo { get; set; }
}

[ProtoContract]
public class BattleAction_RemoveSkill : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract]
public class BattleAction_AddFilter : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int filterType { get; set; }
}

[ProtoContract]
public class BattleAction_RemoveFilter : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int filterType { get; set; }
}

[ProtoContract]
public class BattleAction_MakeDead : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_ChangeCamp : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int camp { get; set; }
}

[ProtoContract]
public class BattleAction_NewBatchNty : Record
{
    [ProtoMember(1, IsRequired = true)] public int batch { get; set; }
}

/// <summary>
/// Has no members, so it encodes to zero bytes and argBuf holds just its four leading bytes. The
/// action number is the whole message.
/// </summary>
[ProtoContract]
public class BattleAction_AllLoadDoneNty : Record;

[ProtoContract]
public class BattleAction_Teleport : Record
{
    [ProtoMember(1, IsRequired = true)] public long objId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
}

[ProtoContract]
public class BattleAction_Assault : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos toPos { get; set; }
    [ProtoMember(3)] public int curAniPri { get; set; }
    [ProtoMember(4)] public int oldManageState { get; set; }
}

[ProtoContract]
public class BattleAction_EndAssault : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
}

/// <summary>
/// Shares tags 1 to 3 with BattleAction_EndAssault and BattleAction_EndSkillManage, then differs:
/// tag 4 is reason here but mgrSn in BattleAction_EndSkillManage.
/// </summary>
[ProtoContract]
public class BattleAction_EndKnock : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(4)] public int reason { get; set; }
    [ProtoMember(5)] public int mgrSn { get; set; }
}

[ProtoContract]
public class BattleAction_EndSkillManage : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(4)] public int mgrSn { get; set; }
}

[ProtoContract]
public class BattleAction_EndSkillPress : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
    [ProtoMember(2, IsRequired = true)] public int skillId { get; set; }
}

[ProtoContract]
public class BattleAction_EndLoading : Record
{
    /// <summary>
    /// The only member starts at tag 3; renumbering it to 1 would change the wire format.
    /// </summary>
    [ProtoMember(3, IsRequired = true)] public long roleId { get; set; }
}

/// <summary>
/// Goes with PetEnterBattleField (8), though the class name is shorter; BattleAction_PetLeaveField
/// and value 9 differ in the same way.
/// </summary>
[ProtoContract]
public class BattleAction_PetEnterField : Record
{
    [ProtoMember(1, IsRequired = true)] public long petId { get; set; }
    [ProtoMember(2, IsRequired = true)] public Pos pos { get; set; }
    [ProtoMember(3, IsRequired = true)] public Vector2 vector { get; set; }
    [ProtoMember(4, IsRequired = true)] public int exitTime { get; set; } // seconds that it stays
}

[ProtoContract]
public class BattleAction_PetLeaveField : Record
{
    [ProtoMember(2, IsRequired = true)] public long petId { get; set; }
}

[ProtoContract]
public class BattleAction_Fit : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long fitPetId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int fitModelId { get; set; }
    [ProtoMember(4)] public List<BattleSkillInfo> fitSkills { get; } = [];
    /// <summary>
    /// The unit differs from BattleAction_PetEnterField.exitTime: half a minute is 30000 here and
    /// 30 there. A value of 0 is not written.
    /// </summary>
    [ProtoMember(5)] public int durationTime { get; set; } // milliseconds
}

[ProtoContract]
public class BattleAction_ExitFit : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long petId { get; set; }
    [ProtoMember(3, IsRequired = true)] public int roleModelId { get; set; }
    [ProtoMember(4)] public List<BattleSkillInfo> roleSkills { get; } = [];
}

[ProtoContract]
public class BattleAction_EndFitAction : Record
{
    [ProtoMember(1, IsRequired = true)] public long roleId { get; set; }
    [ProtoMember(2, IsRequired = true)] public long petId { get; set; }
}

/// <summary>
/// From here on the records hold only a soldierId at tag 1, so the same soldier gives identical
/// bytes in all of them. What happened, and whether it starts or ends, is known only from actType,
/// for example 50 for Fix and 51 for EndFix.
/// </summary>
[ProtoContract]
public class BattleAction_Fix : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndFix : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_Static : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndStatic : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_Taunt : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndTaunt : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_SuperArmor : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndSuperArmor : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_IgnoreDmgFormula : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndIgnoreDmgFormula : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_CloseRenderer : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndCloseRenderer : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_Stun : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndStun : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_MoveCast : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndMoveCast : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_AtkProof : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndAtkProof : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_Weak : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndWeak : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_Incurable : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}

[ProtoContract]
public class BattleAction_EndIncurable : Record
{
    [ProtoMember(1, IsRequired = true)] public long soldierId { get; set; }
}
