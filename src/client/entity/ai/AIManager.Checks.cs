/*
 * Answers the questions of a behaviour tree about its owner, the target and the surroundings. Most
 * answers only read state, but CheckSelf counts down the pauses that the moves have set, and
 * CheckCondition uses up the trigger it finds. Where an actor or target needed for a distance is
 * missing, the answer is false. IsHandFree and IsInCD also serve the casts.
 */
using AIMind;

namespace EntitySubSystem;

// What its tree can ask.
public abstract partial class AIManager
{
    public virtual bool CheckSelf()
    {
        // The count runs out before the seconds begin to. A call takes one thought or one interval
        // off: with an interval of 500 and 1.2 seconds left, three calls answer false (0.7, 0.2,
        // -0.3) and the fourth goes on.
        if (moveSkipThinkCount > 0)
        {
            moveSkipThinkCount--;
            return false;
        }
        if (moveSkipTime > 0)
        {
            moveSkipTime -= ThinkInterval * 0.001f;
            return false;
        }
        return owner is { IsStatic: false, IsDizzy: false, IsDead: false, IsAssault: false } && (owner.IsMoveCast || IsHandFree);
    }

    public bool CheckCondition(int conditionID)
    {
        if (owner.LastTriggerConditionID != conditionID)
        {
            return false;
        }
        // Clearing the trigger makes it hold once; asking again gives false until it is set anew.
        owner.LastTriggerConditionID = 0;
        return true;
    }

    /// <summary>
    /// Draws 1 to 100 and holds when the draw is below the number: 31 holds for 1 to 30, 1 or less
    /// never holds, 101 always does.
    /// </summary>
    public bool CheckRandom(int random) => Random.Shared.Next(1, 101) < random;

    public bool CheckOwnerContainBuffID(int buffID) => owner.GetBuffManager()?.HasBuff(buffID) == true;

    public bool CheckTargetContainBuffID(int buffID) => owner.AITarget?.GetBuffManager()?.HasBuff(buffID) == true;

    public bool CheckSkillInCDByIndex(int skillIndex) => owner.GetSkillIDByIndex(skillIndex) is not 0 and var skillID && IsInCD(skillID);

    /// <summary>Less choosy about the direction than the search for a target: it turns before it strikes.</summary>
    public bool CheckTargetDistanceBySkillIndex(int skillIndex)
    {
        if (owner.AITarget is not { } target
            || owner.GetSkillIDByIndex(skillIndex) is not (not 0 and var skillID)
            || DataReader<GameData.Skill>.Get(skillID) is not { } skill)
        {
            return false;
        }
        var reach = SkillManager.GetReach(skill, TargetRangeType.SkillRange, 0);
        return EntityWorld.RangeAndAngleFilter(owner, target, reach with { Angle = reach.Angle * 2 });
    }

    /// <summary>
    /// Measured to the target's edge: 5 metres between the centres and a hit radius of 1 test the
    /// rule with 4.
    /// </summary>
    public bool CheckTargetDistance(DistanceRule rule) =>
        TargetActor is { } target && DistanceTo(target) is { } distance && rule.Holds(distance - XUtility.GetHitRadius(target.FixTransform));

    /// <summary>
    /// From centre to centre, without the hit radius. An unknown distance compares as false.
    /// </summary>
    public bool CheckDistanceBetweenOwnerAndTarget(float distance) => TargetActor is { } target && DistanceTo(target) <= distance;

    public bool CheckPointDistance(int pointID, DistanceRule rule)
    {
        // Map points are in hundredths, so 250 becomes 2.5, and their Y is the Z of the world.
        var point = MapDataManager.Instance.GetPoint(MySceneManager.Instance.CurSceneID, pointID) * 0.01f;
        return owner.Actor is { } actor && rule.Holds(XUtility.DistanceNoY(actor.FixTransform.Position, new Vector3(point.X, 0, point.Y)));
    }

    public bool CheckCanChangeActionTo(string newAct) => owner.Actor?.CanChangeActionTo(newAct) == true;

    /// <summary>
    /// The limit must be above zero, or an owner without one would pass with a Vp of 0.
    /// </summary>
    public bool CheckExitWeak() => owner is { IsWeak: true, RealVpLmt: > 0 } && owner.Vp >= owner.RealVpLmt;

    /// <summary>
    /// With isTrue false it holds while another strategy is current. No feedback manager or an id
    /// above the count gives false either way.
    /// </summary>
    public bool CheckIsInStrategy(int strategyID, bool isTrue) =>
        owner.GetFeedbackManager() is { } feedback
        && strategyID <= feedback.AllStrategyTypeCount
        && (int)feedback.CurStrategyType == strategyID == isTrue;

    protected ActorParent? TargetActor => owner.AITarget?.Actor;

    /// <summary>It does nothing that another skill would break.</summary>
    private bool IsHandFree => owner.Actor is not { } actor || !ActionStatusName.IsSkillAction(actor.CurActionStatus) || actor.IsUnderTermination;

    private bool IsInCD(int skillID) => owner.GetSkillManager()?.CheckSkillInCDByID(skillID) == true;

    /// <summary>Over the ground; null while it has no place itself.</summary>
    private float? DistanceTo(ActorParent other) =>
        owner.Actor is { } actor ? XUtility.DistanceNoY(actor.FixTransform.Position, other.FixTransform.Position) : null;
}
