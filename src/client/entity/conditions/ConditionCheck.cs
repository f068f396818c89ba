/*
 * Judges a message for one owner in three steps: whether the announcer is the right one, whether
 * the content fits the condition, and whether the extra inspections hold. Holds joins them with
 * &&, so the first failure ends the check. It keeps no state; rows come from DataReader and old
 * values from the message. Comparisons are texts, split at "or" first and then at "and", so "and"
 * binds tighter.
 */
using GameData;

namespace EntitySubSystem;

/// <summary>Whether something that happened is what a condition's row asks for.</summary>
internal static class ConditionCheck
{
    /// <summary>
    /// These three are values of ExtraInspection.type. Whose buff, hit points or action is meant
    /// depends on checkType, not on the word Own.
    /// </summary>
    private const int OwnBuff = 1;
    private const int OwnHp = 2;
    private const int OwnAction = 3;

    public static bool Holds(Condition condition, ConditionMessage message, EntityParent owner) =>
        IsFrom(condition, message, owner) && IsMeant(condition, message) && HoldsBesides(condition, message, owner);

    /// <summary>What happened to nobody concerns all.</summary>
    private static bool IsFrom(Condition condition, ConditionMessage message, EntityParent owner) =>
        condition.target == 0 || message.announcer == null || owner.IsTargetType(message.announcer, condition.target);

    /// <summary>
    /// Arms are tried from top to bottom. Kinds without an arm, such as crits or alerts, pass. For
    /// buffs, unlike the lists read by IsAnyOr, two empty lists match nothing.
    /// </summary>
    private static bool IsMeant(Condition condition, ConditionMessage message) => message switch
    {
        AttrChangeConditionMessage change => IsCrossed(condition, change),
        UnderDamageEffectConditionMessage hit => IsAnyOr(condition.effectIdList, hit.effectID),
        CauseDamageEffectMessage hit => IsAnyOr(condition.effectIdList, hit.effectID),
        BecameSkillTargetConditionMessage use => IsSkillMeant(condition, use.skillID),
        UseSkillConditionMessage use => IsSkillMeant(condition, use.skillID),
        AddBuffConditionMessage buff => condition.buffId.Contains(buff.buffID)
            || (DataReader<Buff>.Get(buff.buffID) is { } row && condition.buffType.Contains(row.type)),
        SummonPetConditionMessage pet => IsAnyOr(condition.petType, pet.petType),
        CGCompleteConditionMessage film => condition.cgId == film.cgID,
        RangeTriggerConditionMessage place => condition.rangeId.Contains(place.rangeID),
        { type: ConditionType.EnterBattleField or ConditionType.ExitBattleField } => condition.dataId == 0 || condition.dataId == message.announcer?.TypeID,
        _ => true,
    };

    /// <summary>
    /// A skill without a row fails even when damageType is empty.
    /// </summary>
    private static bool IsSkillMeant(Condition condition, int skillID) =>
        DataReader<Skill>.Get(skillID) is { } skill && IsAnyOr(condition.damageType, skill.skilltype);

    /// <summary>An empty list means all, and so does a 0 in it.</summary>
    private static bool IsAnyOr(List<int> meant, int id) => meant.Count == 0 || meant.Contains(0) || meant.Contains(id);

    /// <summary>It counts when the value comes into the range, not while it stays there.</summary>
    private static bool IsCrossed(Condition condition, AttrChangeConditionMessage change)
    {
        // An unknown number gives null, which equals no attribute, so such a condition doesn't
        // hold.
        var type = condition.attr switch
        {
            1 => AttrType.Hp,
            2 => AttrType.ActPoint,
            3 => AttrType.Vp,
            _ => default(AttrType?),
        };
        // With percentage "<30" and no demand on the value, a fall from 0.35 to 0.25 counts, as 25
        // is inside and 35 was not. A further fall to 0.2 doesn't, as 25 was inside already.
        return change.attrType == type
            && IsIn(change.curPercentage, change.curValue)
            && !IsIn(change.oldPercentage, change.oldValue);

        // Share and value must both fit, so being outside takes only one that doesn't.
        bool IsIn(double share, long value) => Compares(condition.percentage, share * 100) && Compares(condition.@base, value);
    }

    private static bool HoldsBesides(Condition condition, ConditionMessage message, EntityParent owner)
    {
        // An empty list passes. An id without a row fails the whole condition.
        foreach (var id in condition.extraInspection)
        {
            if (DataReader<ExtraInspection>.Get(id) is not { } row || !Inspect(row, message, owner))
            {
                return false;
            }
        }
        return true;
    }

    private static bool Inspect(ExtraInspection row, ConditionMessage message, EntityParent owner)
    {
        // The attacking or defending side can be absent from a message; the null then makes the
        // inspection fail.
        var entity = row.checkType switch
        {
            1 => owner,
            2 => message.Offensive,
            3 => message.Defensive,
            _ => null,
        };
        // The switch binds tighter than &&, so its arms run only with an entity.
        return entity != null && row.type switch
        {
            OwnBuff => entity.GetBuffManager() is { } buffs && row.buffList.Exists(buffs.HasBuff),
            OwnHp => Compares(row.percentage, (double)entity.Hp / entity.RealHpLmt * 100),
            OwnAction => entity.Actor is { } actor && row.actionList.Contains(actor.CurActionStatus),
            _ => false,
        };
    }

    /// <param name="comparison">such as "&gt;=20 and &lt;50", or with "or"; an empty one always holds</param>
    private static bool Compares(string comparison, double value) =>
        Array.Exists(comparison.Split("or"), part => Array.TrueForAll(part.Split("and"), one => EntityWorld.CompareFilter(one, value)));
}
