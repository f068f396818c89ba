/*
 * Turns battle happenings into condition messages, so that the code which causes them needn't know
 * who waits. An Announce method builds the message with its ids and entities and hands it to the
 * Broadcast extension at the end, which sends it under one event name. ConditionCheck judges such
 * a message against a condition's row.
 */
namespace EntitySubSystem;

// Each tells all entities at once, and goes on when those who waited for it have acted.

public static class UnderDamageEffectAnnouncer
{
    /// <summary>
    /// The struck entity comes first here, the attacker first in CauseDamageEffectAnnouncer. Mind
    /// the order, as the types are alike.
    /// </summary>
    public static void Announce(EntityParent entity, EntityParent? caster, int effectID) =>
        new UnderDamageEffectConditionMessage(entity, caster, effectID).Broadcast();
}

public static class AttrChangeAnnouncer
{
    /// <summary>
    /// Old and new values are both needed, because a condition counts only the step into its range.
    /// Percentages are shares: 0.25 is compared as 25.
    /// </summary>
    public static void Announce(EntityParent entity, AttrType attrType, double oldPercentage, double curPercentage, long oldValue, long curValue) =>
        new AttrChangeConditionMessage(entity, attrType, oldPercentage, curPercentage, oldValue, curValue).Broadcast();
}

public static class BacameSkillTargetAnnouncer
{
    /// <summary>
    /// The id must have a row in Skill, or ConditionCheck turns the message down.
    /// </summary>
    public static void Announce(EntityParent target, EntityParent? caster, int skillID) =>
        new BecameSkillTargetConditionMessage(target, caster, skillID).Broadcast();
}

public static class EnterBattleFieldAnnouncer
{
    /// <summary>
    /// Has no message type of its own; ConditionCheck knows it by ConditionType and compares the
    /// entity's TypeID with dataId.
    /// </summary>
    public static void Announce(EntityParent entity) => new ConditionMessage(ConditionType.EnterBattleField, entity).Broadcast();
}

public static class ExitBattleFieldAnnouncer
{
    public static void Announce(EntityParent entity) => new ConditionMessage(ConditionType.ExitBattleField, entity).Broadcast();
}

public static class AlertAnnouncer
{
    public static void Announce(EntityParent entity) => new ConditionMessage(ConditionType.Alert, entity).Broadcast();
}

public static class AddBuffAnnouncer
{
    /// <summary>
    /// A condition may ask for this very id or for the type in the buff's row.
    /// </summary>
    public static void Announce(EntityParent entity, int buffID) => new AddBuffConditionMessage(entity, buffID).Broadcast();
}

public static class CGCompleteAnnouncer
{
    /// <summary>
    /// Takes no entity, since a finished scene belongs to nobody.
    /// </summary>
    public static void Announce(int cgID) => new CGCompleteConditionMessage(cgID).Broadcast();
}

public static class RangeTriggerAnnouncer
{
    public static void Announce(int rangeID) => new RangeTriggerConditionMessage(rangeID).Broadcast();
}

public static class CauseDamageEffectAnnouncer
{
    public static void Announce(EntityParent attacker, EntityParent? target, int effectID) =>
        new CauseDamageEffectMessage(attacker, target, effectID).Broadcast();
}

public static class SummonPetAnnouncer
{
    public static void Announce(EntityParent summoner, int petType) => new SummonPetConditionMessage(summoner, petType).Broadcast();
}

public static class CauseCritAnnouncer
{
    /// <summary>
    /// ConditionCheck has no special test for crits, misses and parries, so the entities and the
    /// extra inspections decide.
    /// </summary>
    public static void Announce(EntityParent attacker, EntityParent? target) => new CauseCritConditionMessage(attacker, target).Broadcast();
}

public static class CauseMissAnnouncer
{
    public static void Announce(EntityParent attacker, EntityParent? target) => new CauseMissConditionMessage(attacker, target).Broadcast();
}

public static class CauseParryAnnouncer
{
    public static void Announce(EntityParent attacker, EntityParent? target) => new CauseParryConditionMessage(attacker, target).Broadcast();
}

public static class UnderCritAnnouncer
{
    /// <summary>
    /// The victim's side of CauseCritAnnouncer, with the two entities in reverse order.
    /// </summary>
    public static void Announce(EntityParent victim, EntityParent? caster) => new UnderCritConditionMessage(victim, caster).Broadcast();
}

public static class UnderMissAnnouncer
{
    public static void Announce(EntityParent victim, EntityParent? caster) => new UnderMissConditionMessage(victim, caster).Broadcast();
}

public static class UnderParryAnnouncer
{
    public static void Announce(EntityParent victim, EntityParent? caster) => new UnderParryConditionMessage(victim, caster).Broadcast();
}

public static class UseSkillAnnouncer
{
    public static void Announce(EntityParent caster, EntityParent? target, int skillID) =>
        new UseSkillConditionMessage(caster, target, skillID).Broadcast();
}

public static class ConditionManagerEvent
{
    /// <summary>
    /// Listeners must register under this same constant to hear the messages.
    /// </summary>
    public const string CheckCondition = "ConditionManagerEvent.CheckTriggerCondition";

    /// <summary>
    /// Sends under the base type, whatever the message is. Receivers tell the kinds apart by their
    /// runtime type, as ConditionCheck.IsMeant does.
    /// </summary>
    internal static void Broadcast(this ConditionMessage message) => EventDispatcher.Broadcast(CheckCondition, message);
}
