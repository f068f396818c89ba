/*
 * Turns button presses into casts for roles. A press either continues the running combo or goes to
 * ClientCastSkillByID, which picks a target and, when that stands just out of reach, starts a run
 * instead of the skill. The run keeps the skill's id in assaultSkillID, and ClientEndAssault casts
 * it afterwards.
 */
using GameData;

namespace EntitySubSystem;

/// <summary>Of roles: presses of buttons become skills, and whoever stands a little too far away is run at first.</summary>
public abstract class RoleSkillManager : SkillManager
{
    private int assaultSkillID;

    protected EntityPlayer Role => (EntityPlayer)owner;

    public override bool ClientCastSkillByID(int skillID)
    {
        if (FindSkill(skillID) is not { } skill)
        {
            return false;
        }
        // The rush lengthens the search, so that a target which must first be run at is found at
        // all.
        SetTargetBySkillID(skillID, TargetRangeType.SkillRange, Math.Max(skill.rush, 0));
        if (owner.Actor is { } actor && owner.AITarget is { Actor: { } target } && IsRushNeeded(skill, actor, target) && MayRush(skill, actor))
        {
            Rush(skill, actor, owner.AITarget, target);
            // False although the run has begun: the skill itself isn't cast yet.
            return false;
        }
        return base.ClientCastSkillByID(skillID);
    }

    /// <summary>
    /// Goes to the base cast, past the rush check, so one run can't start another. Active skills
    /// are refused while IsAssault is set, so it must be cleared before this call.
    /// </summary>
    public override void ClientEndAssault() => base.ClientCastSkillByID(assaultSkillID);

    /// <param name="isSameAsLast">as the button before it</param>
    protected void PressSkillKey(int skillIndex, bool isSameAsLast)
    {
        if (owner.Actor is not { } actor || (isSameAsLast && actor.IsUnderCombo && CastCombo()))
        {
            return;
        }
        if (FindSkill(Role.GetSkillOfButton(skillIndex)) is { } skill && actor.CurActionStatus != skill.attAction)
        {
            ClientCastSkillByID(skill.id);
        }
    }

    /// <summary>A press that came a little too early counts now.</summary>
    protected void ComboFramePressSkillKey(bool isSameAsLast, bool isInBufferTime)
    {
        if (isSameAsLast && isInBufferTime)
        {
            CastCombo();
        }
    }

    protected virtual void OnRush(ActorParent actor, Vector3 end)
    {
    }

    private static bool IsRushNeeded(Skill skill, ActorParent actor, ActorParent target)
    {
        // With a distance of 6 m, a hit radius of 0.5, a reach of 300 and a rush of 500, the gap
        // is 6 - 0.5 - 3 = 2.5 m. That is within 5 m, so the role runs. A gap of 0 or less needs
        // no run.
        var gap = XUtility.DistanceNoY(actor.FixTransform.Position, target.FixTransform.Position)
            - XUtility.GetHitRadius(target.FixTransform)
            - skill.reach.FirstOrDefault() * 0.01f;
        return gap > 0 && gap <= skill.rush * 0.01f;
    }

    private bool MayRush(Skill skill, ActorParent actor) =>
        owner is { IsStatic: false, IsDizzy: false, IsWeak: false, IsFixed: false, IsAssault: false, IsHitMoving: false }
        && (!ActionStatusName.IsSkillAction(actor.CurActionStatus) || actor.IsUnderTermination)
        && actor.CanChangeActionTo(ActionStatusName.ASSAULT)
        && CheckClientHandleSkillByID(skill.id);

    private void Rush(Skill skill, ActorParent actor, EntityParent target, ActorParent targetActor)
    {
        var (from, to) = (actor.FixTransform.Position, targetActor.FixTransform.Position);
        // Stops at the edge of the target's hit radius, not at its centre.
        var end = to - Vector3.Normalize(to - from) * XUtility.GetHitRadius(targetActor.FixTransform);
        assaultSkillID = skill.id;
        owner.IsAssault = true;
        actor.TurnToPos(to);
        actor.ClientAssault(target.ID, skill.id, end);
        OnRush(actor, end);
    }

    /// <summary>The blow after the one that plays. It is as good as that.</summary>
    private bool CastCombo()
    {
        if (FindSkill(CurActionSkillID) is not { combo: not 0 and var combo })
        {
            return false;
        }
        if (!owner.ContainSkillID(combo))
        {
            // The check before a cast refuses skills that the owner doesn't have, so the next blow
            // is added first, with the level and attributes of the current one.
            owner.AddSkill(combo, owner.GetSkillLevelByID(CurActionSkillID), owner.GetSkillAttrChangeByID(CurActionSkillID)?.Values);
        }
        ClientCastSkillByID(combo);
        // Tells that a next blow exists, even if its cast was refused; PressSkillKey then drops
        // the press.
        return true;
    }
}
