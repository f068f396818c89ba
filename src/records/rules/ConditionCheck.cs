/*
 * Decides whether a message about an event in a fight satisfies one condition row for the
 * combatant that owns the condition. Holds runs four gates in turn and stops at the first that
 * fails: the number of the occasion, whom it happened to, the details that belong to that kind of
 * message, and the row's extra inspections. List checks and the number comparisons of Comparison
 * do the matching. Nothing is kept between calls, so a change of value is judged only by the old
 * and new values that the message carries.
 */
#nullable enable

using GameData;

namespace Rules;

/// <summary>Whether something that happened is what a condition's row asks for.</summary>
public static class ConditionCheck
{
    /// <summary>The kind of skills that are cast when something happens.</summary>
    public const int CounterSkill = 2;

    /// <summary>
    /// These are values of an inspection row's type. Its checkType also runs from 1 to 3, but there
    /// the numbers choose whose state is looked at.
    /// </summary>
    private const int OwnBuff = 1;
    private const int OwnHp = 2;
    private const int OwnAction = 3;

    /// <summary>
    /// The occasion comes first because it is the cheapest test, so rows of tables are only read
    /// for a message of the right type and target.
    /// </summary>
    public static bool Holds(ITables tables, Condition condition, ConditionMessage message, ICombatant owner) =>
        condition.occasion == (int)message.type
        && IsFrom(condition, message, owner)
        && IsMeant(tables, condition, message)
        && HoldsBesides(tables, condition, message, owner);

    /// <summary>What happened to nobody concerns all.</summary>
    private static bool IsFrom(Condition condition, ConditionMessage message, ICombatant owner) =>
        condition.target == 0 || message.announcer == null || owner.IsTargetType(message.announcer, condition.target);

    /// <summary>
    /// Messages without an arm, such as crits, misses and parries, pass here and depend on the
    /// other gates. For buffs an id or a type is enough, but empty lists match nothing there,
    /// unlike those that go through IsAnyOr. Entering and leaving the field are told apart by type,
    /// and a dataId other than 0 fails when there is no announcer.
    /// </summary>
    private static bool IsMeant(ITables tables, Condition condition, ConditionMessage message) => message switch
    {
        AttrChangeConditionMessage change => IsCrossed(condition, change),
        UnderDamageEffectConditionMessage hit => IsAnyOr(condition.effectIdList, hit.effectID),
        CauseDamageEffectMessage hit => IsAnyOr(condition.effectIdList, hit.effectID),
        BecameSkillTargetConditionMessage use => IsSkillMeant(tables, condition, use.skillID),
        UseSkillConditionMessage use => IsSkillMeant(tables, condition, use.skillID),
        AddBuffConditionMessage buff => condition.buffId.Contains(buff.buffID)
            || (tables.Row<Buff>(buff.buffID) is { } row && condition.buffType.Contains(row.type)),
        SummonPetConditionMessage pet => IsAnyOr(condition.petType, pet.petType),
        CGCompleteConditionMessage film => condition.cgId == film.cgID,
        RangeTriggerConditionMessage place => condition.rangeId.Contains(place.rangeID),
        { type: ConditionType.EnterBattleField or ConditionType.ExitBattleField } => condition.dataId == 0 || condition.dataId == message.announcer?.TypeID,
        _ => true,
    };

    /// <summary>
    /// A skill without a row fails even where damageType is empty and would take any kind.
    /// </summary>
    private static bool IsSkillMeant(ITables tables, Condition condition, int skillID) =>
        tables.Row<Skill>(skillID) is { } skill && IsAnyOr(condition.damageType, skill.skilltype);

    /// <summary>An empty list means all, and so does a 0 in it.</summary>
    private static bool IsAnyOr(List<int> meant, int id) => meant.Count == 0 || meant.Contains(0) || meant.Contains(id);

    /// <summary>It counts when the value comes into the range, not while it stays there.</summary>
    private static bool IsCrossed(Condition condition, AttrChangeConditionMessage change)
    {
        // An unknown number gives null, which equals no attribute, so such a condition never
        // holds.
        var type = condition.attr switch
        {
            1 => AttrType.Hp,
            2 => AttrType.ActPoint,
            3 => AttrType.Vp,
            _ => default(AttrType?),
        };
        // With a percentage of "<30", a fall from 0.35 to 0.28 counts, since 28 is inside and 35
        // is not; a further fall to 0.25 doesn't.
        return change.attrType == type
            && IsIn(change.curPercentage, change.curValue)
            && !IsIn(change.oldPercentage, change.oldValue);

        // Shares are fractions while rows write per cent, hence the 100. Both comparisons must
        // hold, and an empty one always does.
        bool IsIn(double share, long value) => Comparison.Holds(condition.percentage, share * 100) && Comparison.Holds(condition.@base, value);
    }

    private static bool HoldsBesides(ITables tables, Condition condition, ConditionMessage message, ICombatant owner)
    {
        // All inspections must pass, and an empty list passes at once.
        foreach (var id in condition.extraInspection)
        {
            // An id without a row counts as failed.
            if (tables.Row<ExtraInspection>(id) is not { } row || !Inspect(row, message, owner))
            {
                return false;
            }
        }
        return true;
    }

    private static bool Inspect(ExtraInspection row, ConditionMessage message, ICombatant owner)
    {
        // Null when the message has no such side or checkType is unknown; the inspection then
        // fails.
        var entity = row.checkType switch
        {
            1 => owner,
            2 => message.Offensive,
            3 => message.Defensive,
            _ => null,
        };
        // The switch binds tighter than &&, so its arms only run with an entity. One listed buff
        // is enough. The cast to double keeps the fraction: 30 of 120 gives 25, where whole
        // numbers would give 0.
        return entity != null && row.type switch
        {
            OwnBuff => row.buffList.Exists(entity.HasBuff),
            OwnHp => Comparison.Holds(row.percentage, (double)entity.Hp / entity.RealHpLmt * 100),
            OwnAction => entity.CurActionStatus is { } action && row.actionList.Contains(action),
            _ => false,
        };
    }
}
