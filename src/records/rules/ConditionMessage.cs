/*
 * Describes the events of a fight that ConditionCheck holds against condition rows. Each sealed
 * record fixes its ConditionType and carries the details that its arm in ConditionCheck compares.
 * The two abstract records settle who is Offensive and who Defensive, which extra inspections use
 * to pick whom they look at. The base record can be created directly for types that have no record
 * of their own, such as EnterBattleField.
 */
#nullable enable

using AttrType = GameData.AttrType;

namespace Rules;

/// <summary>Something has happened in a fight that entities may have waited for.</summary>
/// <param name="announcer">to whom it happened; null where it happened to nobody</param>
public record ConditionMessage(ConditionType type, ICombatant? announcer)
{
    /// <summary>Who strikes, where somebody does.</summary>
    public virtual ICombatant? Offensive => null;

    /// <summary>Who is struck, where somebody is.</summary>
    public virtual ICombatant? Defensive => null;
}

/// <summary>Something that the announcer did to another.</summary>
public abstract record CauseConditionMessage(ConditionType type, ICombatant? announcer, ICombatant? target) : ConditionMessage(type, announcer)
{
    /// <summary>
    /// The announcer acts here, while in UnderConditionMessage it suffers. When A crits B,
    /// CauseCrit has A as announcer and UnderCrit has B, yet in both A is Offensive and B
    /// Defensive.
    /// </summary>
    public override ICombatant? Offensive => announcer;

    /// <summary>
    /// Null without a target, and then an inspection of the struck side fails.
    /// </summary>
    public override ICombatant? Defensive => target;
}

/// <summary>Something that another did to the announcer.</summary>
public abstract record UnderConditionMessage(ConditionType type, ICombatant? announcer, ICombatant? caster) : ConditionMessage(type, announcer)
{
    /// <summary>
    /// Null when nobody caused it, and then an inspection of the striking side fails.
    /// </summary>
    public override ICombatant? Offensive => caster;

    /// <summary>
    /// The announcer is the one struck, so a condition's target is tested against the victim and
    /// not the caster.
    /// </summary>
    public override ICombatant? Defensive => announcer;
}

/// <summary>
/// The effectID is looked for in the condition's effectIdList.
/// </summary>
public sealed record UnderDamageEffectConditionMessage(ICombatant? announcer, ICombatant? caster, int effectID)
    : UnderConditionMessage(ConditionType.UnderDamageEffect, announcer, caster);

/// <param name="oldPercentage">of its limit; 1 is full</param>
public sealed record AttrChangeConditionMessage(
    ICombatant? announcer, AttrType attrType, double oldPercentage, double curPercentage, long oldValue, long curValue)
    : ConditionMessage(ConditionType.AttrChange, announcer);

/// <summary>
/// The skillID isn't compared itself: it leads to the skill's row, whose skilltype must suit the
/// condition.
/// </summary>
public sealed record BecameSkillTargetConditionMessage(ICombatant? announcer, ICombatant? caster, int skillID)
    : UnderConditionMessage(ConditionType.BecameSkillTarget, announcer, caster);

/// <summary>
/// The buffID is matched directly or through the type in the buff's row.
/// </summary>
public sealed record AddBuffConditionMessage(ICombatant? announcer, int buffID) : ConditionMessage(ConditionType.AddBuff, announcer)
{
    /// <summary>
    /// Offensive stays null, as the message doesn't say who gave the buff, so inspections of the
    /// striking side fail.
    /// </summary>
    public override ICombatant? Defensive => announcer;
}

/// <summary>A cut-scene has ended.</summary>
public sealed record CGCompleteConditionMessage(int cgID) : ConditionMessage(ConditionType.CGComplete, null);

/// <summary>The player's role has come to a place.</summary>
public sealed record RangeTriggerConditionMessage(int rangeID) : ConditionMessage(ConditionType.RangeTrigger, null);

/// <summary>
/// The striker's view of UnderDamageEffectConditionMessage, matched by the same effectIdList.
/// </summary>
public sealed record CauseDamageEffectMessage(ICombatant? announcer, ICombatant? target, int effectID)
    : CauseConditionMessage(ConditionType.CauseDamageEffect, announcer, target);

/// <summary>
/// Has neither an Offensive nor a Defensive side, so only inspections of the condition's owner can
/// pass.
/// </summary>
public sealed record SummonPetConditionMessage(ICombatant? announcer, int petType) : ConditionMessage(ConditionType.SummonPet, announcer);

/// <summary>
/// Carries no details, as do the other crit, miss and parry records, so occasion, target and extra
/// inspections alone decide.
/// </summary>
public sealed record CauseCritConditionMessage(ICombatant? announcer, ICombatant? target)
    : CauseConditionMessage(ConditionType.CauseCrit, announcer, target);

public sealed record CauseMissConditionMessage(ICombatant? announcer, ICombatant? target)
    : CauseConditionMessage(ConditionType.CauseMiss, announcer, target);

public sealed record CauseParryConditionMessage(ICombatant? announcer, ICombatant? target)
    : CauseConditionMessage(ConditionType.CauseParry, announcer, target);

public sealed record UnderCritConditionMessage(ICombatant? announcer, ICombatant? caster)
    : UnderConditionMessage(ConditionType.UnderCrit, announcer, caster);

public sealed record UnderMissConditionMessage(ICombatant? announcer, ICombatant? caster)
    : UnderConditionMessage(ConditionType.UnderMiss, announcer, caster);

public sealed record UnderParryConditionMessage(ICombatant? announcer, ICombatant? caster)
    : UnderConditionMessage(ConditionType.UnderParry, announcer, caster);

/// <summary>
/// The caster's view of BecameSkillTargetConditionMessage; both are judged by the skill's kind.
/// </summary>
public sealed record UseSkillConditionMessage(ICombatant? announcer, ICombatant? target, int skillID)
    : CauseConditionMessage(ConditionType.UseSkill, announcer, target);

/// <summary>The tables use the same numbers.</summary>
public enum ConditionType
{
    /// <summary>
    /// Compared as a number with a condition's occasion, so renumbering a member would make rows
    /// answer to other events.
    /// </summary>
    UnderDamageEffect = 1,
    AttrChange = 2,
    BecameSkillTarget = 3,
    /// <summary>
    /// Has no record of its own; ConditionCheck recognises it by this type and compares dataId with
    /// the announcer's TypeID.
    /// </summary>
    EnterBattleField = 4,
    ExitBattleField = 5,
    Alert = 6,
    AddBuff = 7,
    CGComplete = 8,
    RangeTrigger = 9,
    CauseDamageEffect = 10,
    SummonPet = 11,
    CauseCrit = 12,
    CauseMiss = 13,
    CauseParry = 14,
    UnderCrit = 15,
    UnderMiss = 16,
    UnderParry = 17,
    /// <summary>
    /// Stands apart from the run of 1 to 17, so a member added after it without a number would
    /// become 101.
    /// </summary>
    UseSkill = 100,
}
