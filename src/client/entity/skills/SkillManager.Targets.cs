/*
 * Finds and checks targets by a skill's row. GetReach turns the row into limits for both
 * SetTargetBySkillID, which searches and stores the result in owner.AITarget, and
 * CheckTargetBySkillID, which tests a given entity and stores nothing.
 */
using GameData;

namespace EntitySubSystem;

// Whom a skill aims at.
public partial class SkillManager
{
    private const float Unlimited = -1;
    private const int AllAround = -1;

    public bool SetTargetBySkillID(int skillID, TargetRangeType rangeType, float rushDistance)
    {
        // A search without result also clears the former target.
        owner.AITarget = FindSkill(skillID) is { } skill ? FindTarget(skill, rangeType, rushDistance) : null;
        return owner.AITarget != null;
    }

    public bool CheckTargetBySkillID(EntityParent? entity, int skillID, TargetRangeType rangeType, float rushDistance) =>
        entity != null && FindSkill(skillID) is { } skill && owner.CheckTarget(entity, skill.targetType, GetReach(skill, rangeType, rushDistance));

    /// <summary>Who isn't in the cone of the skill may be in one of the wider ones that it names.</summary>
    protected virtual EntityParent? FindTarget(Skill skill, TargetRangeType rangeType, float rushDistance)
    {
        // Nothing is configured here; a subclass with a range of its own overrides this.
        if (rangeType == TargetRangeType.Configure)
        {
            return null;
        }
        var reach = GetReach(skill, rangeType, rushDistance);
        var target = owner.GetTarget(skill.targetType, reach, skill.getTarget);
        for (var i = 0; target == null && rangeType == TargetRangeType.SkillRange && i < skill.angle.Count; i++)
        {
            // Tries the angles in the row's order and stops at the first hit. Distances stay, but
            // the turn of the first cone is dropped.
            target = owner.GetTarget(skill.targetType, reach with { Angle = skill.angle[i], ForwardFixAngle = 0 }, skill.getTarget);
        }
        return target;
    }

    /// <summary>A skill without a reach only reaches whom it touches.</summary>
    internal static TargetReach GetReach(Skill skill, TargetRangeType rangeType, float rushDistance)
    {
        if (rangeType != TargetRangeType.SkillRange)
        {
            return new TargetReach(Unlimited, 0, AllAround, 0, skill.antiaircraft);
        }
        var (distance, angle, turn) = skill.reach switch
        {
            [var first, var second, var third, ..] => (first, second, third),
            [var first, var second] => (first, second, 0),
            [var first] => (first, AllAround, 0),
            _ => (0, AllAround, 0),
        };
        // Rows count in hundredths of a metre: a reach of [300, 60] with a rush of 200 gives 5 m,
        // an angle of 60 and no turn. Angles aren't scaled.
        return new TargetReach((distance + rushDistance) * 0.01f, skill.reachLimit * 0.01f, angle, turn, skill.antiaircraft);
    }
}
