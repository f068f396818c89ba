/*
 * Builds the value that tells the display which number or word to show over an entity. A damage,
 * treat or break factory takes the entities and amount, and GetModeType and GetHPChangeType sort
 * them into who is concerned and what happened. The factories only read the entities and keep no
 * reference to them, just the ID. Fields that a factory leaves out stay at their defaults.
 */
using Package;

namespace Game;

/// <summary>A change of somebody's hit points, as the player is to see it.</summary>
public readonly record struct HPChangeMessage
{
    /// <summary>Whom it concerns, as far as the player cares.</summary>
    public enum ModeType
    {
        None = 0,
        Self = 1,
        SelfPet = 2,

        /// <summary>Or another player.</summary>
        MonsterBySelf = 3,
        MonsterBySelfPet = 4,
        MonsterByMonster = 5,
    }

    /// <summary>
    /// Numbering starts at 1, so a message made without a factory holds 0, which is no named kind
    /// and for which IsHit is false.
    /// </summary>
    public enum HPChangeType
    {
        Normal = 1,
        Critical = 2,
        Parry = 3,
        CriticalAndParry = 4,
        Treat = 5,
        Drain = 6,
        Miss = 7,
        KillRecover = 8,
        Break = 9,
        HpRestore = 10,
    }

    /// <summary>Over whom it is shown.</summary>
    public long targetID { get; init; }

    public ModeType modeType { get; init; }

    public BattleAction_Bleed.DmgSrcType causeType { get; init; }

    public ElemType.ENUM elementType { get; init; }

    public HPChangeType hpChangeType { get; init; }

    /// <summary>
    /// A float made from a long amount, exact only up to 16,777,216: 16,777,217 arrives as
    /// 16,777,216. Break messages leave it at 0.
    /// </summary>
    public float hpChangeValue { get; init; }

    /// <summary>
    /// True for the four outcomes of a blow that landed. A miss, a break and the kinds of healing
    /// give false.
    /// </summary>
    public bool IsHit => hpChangeType is HPChangeType.Normal or HPChangeType.Critical or HPChangeType.Parry or HPChangeType.CriticalAndParry;

    /// <summary>Where the healer stood, if that is known.</summary>
    public Vector3? casterPosition { get; init; }

    public static HPChangeMessage GetDamageMessage(
        long damageValue,
        BattleAction_Bleed.DmgSrcType causeType,
        ElemType.ENUM elementType,
        EntityParent target,
        EntityParent? source,
        bool isCritical,
        bool isParry,
        bool isMiss) => new()
        {
            targetID = target.ID,
            modeType = GetModeType(target, source),
            causeType = causeType,
            elementType = elementType,
            hpChangeType = GetHPChangeType(isCritical, isParry, isMiss),
            hpChangeValue = damageValue,
        };

    /// <summary>
    /// The source type of the healing survives only as hpChangeType. This message's own causeType
    /// and elementType are not set, so don't read them for a heal.
    /// </summary>
    public static HPChangeMessage GetTreatMessage(
        long treatValue, BattleAction_Treat.TreatSrcType causeType, EntityParent target, EntityParent? source, Vector3? casterPosition) => new()
        {
            targetID = target.ID,
            modeType = GetModeType(target, source),
            hpChangeType = GetHPChangeType(causeType),
            hpChangeValue = treatValue,
            casterPosition = casterPosition,
        };

    /// <summary>A skill was interrupted. It is shown over the second one.</summary>
    public static HPChangeMessage GetBreakMessage(EntityParent target, EntityParent source) => new()
    {
        targetID = source.ID,
        modeType = GetModeType(target, source),
        hpChangeType = HPChangeType.Break,
    };

    /// <summary>
    /// Critical and parry are looked at before the miss: (true, false, true) gives Critical, and
    /// only (false, false, true) gives Miss.
    /// </summary>
    public static HPChangeType GetHPChangeType(bool isCritical, bool isParry, bool isMiss) => (isCritical, isParry) switch
    {
        (true, true) => HPChangeType.CriticalAndParry,
        (true, false) => HPChangeType.Critical,
        (false, true) => HPChangeType.Parry,
        _ => isMiss ? HPChangeType.Miss : HPChangeType.Normal,
    };

    /// <summary>
    /// A source type without an arm of its own becomes Normal, and IsHit then counts that heal as a
    /// blow.
    /// </summary>
    public static HPChangeType GetHPChangeType(BattleAction_Treat.TreatSrcType causeType) => causeType switch
    {
        BattleAction_Treat.TreatSrcType.Treat => HPChangeType.Treat,
        BattleAction_Treat.TreatSrcType.SuckBlood => HPChangeType.Drain,
        BattleAction_Treat.TreatSrcType.KillRecover => HPChangeType.KillRecover,
        BattleAction_Treat.TreatSrcType.HpRestore => HPChangeType.HpRestore,
        _ => HPChangeType.Normal,
    };

    /// <summary>
    /// The order decides. The tests on the target come first and need no source, so the player's
    /// own loss is Self even when source is null. After them a source is required, and the target
    /// must be a monster or a player.
    /// </summary>
    public static ModeType GetModeType(EntityParent target, EntityParent? source)
    {
        if (target.IsEntitySelfType)
        {
            return ModeType.Self;
        }
        if (target.IsEntityPetType)
        {
            return ModeType.SelfPet;
        }
        if (source == null || !(target.IsEntityMonsterType || target.IsEntityPlayerType))
        {
            return ModeType.None;
        }
        if (source.IsEntitySelfType)
        {
            return ModeType.MonsterBySelf;
        }
        // Without an own role in the world the right side is null, the comparison is false, and
        // the last line decides.
        if (source.IsEntityPetType && source.OwnerID == EntityWorld.Instance.EntSelf?.ID)
        {
            return ModeType.MonsterBySelfPet;
        }
        // A monster that hits another player gives None, as does another player who hits a
        // monster.
        return source.IsEntityMonsterType && target.IsEntityMonsterType ? ModeType.MonsterByMonster : ModeType.None;
    }
}
