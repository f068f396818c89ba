/*
 * Carries a skill from request to action in two ways. ClientCastSkillByID checks the rules, then
 * ClientHandleSkillByID marks the cool-down, plays the action and reports it to the server;
 * ServerCastSkillByID plays what the server ordered, without those checks or a cool-down. Both set
 * curSkillID and fix the places of effects before they warn and trigger, because these later steps
 * read the stored places.
 */
using GameData;

namespace EntitySubSystem;

// From the wish to use a skill to its action.
public partial class SkillManager
{
    public virtual bool ClientCastSkillByID(int skillID)
    {
        if (!CheckClientHandleSkillByID(skillID))
        {
            return false;
        }
        ClientHandleSkillByID(skillID);
        if (owner.IsPlayerMate)
        {
            EventDispatcher.BroadcastAsync(GuideManager.EventNames.MateCastSkill, owner.TypeID, skillID);
        }
        return true;
    }

    /// <summary>
    /// Checks only that the actor and the row exist. Whether the skill is allowed must be settled
    /// before, as ClientCastSkillByID does.
    /// </summary>
    public virtual void ClientHandleSkillByID(int skillID)
    {
        if (owner.Actor is not { } actor || FindSkill(skillID) is not { } skill)
        {
            return;
        }
        curSkillID = skillID;
        MarkCD(skill);
        var target = owner.AITarget;
        if (skill.autoAim == 1 && target?.Actor is { } targetActor)
        {
            actor.TurnToPos(targetActor.FixTransform.Position);
        }
        // Comes after the turn, because effects take their place from the actor's transform, and
        // before Warn and TriggerEffects, which look these places up.
        MarkStaticEffects(skill, actor, true);
        var isTrustee = CheckSkillTrustee(skill, actor);
        if (isTrustee)
        {
            AddTrustee(skill, 0);
        }
        // At 0 the table keeps whatever entry the action already has.
        if (skill.actionPriority != 0)
        {
            actor.ActionPriorityTable[skill.attAction] = skill.actionPriority;
        }
        actor.CastAction(skill.attAction, true, GetSpeed(skill), GetActionSkillID(skill), skill.combo, skill.eventTag);
        ShowSuperArmor(skill, actor);
        Warn(skill, actor, target);
        // Sends the direction after the turn, and 0 as the target's id when there is none.
        GlobalBattleNetwork.Instance.SendUseSkill(
            owner.ID, skillID, target?.ID ?? 0, isTrustee, actor.FixTransform.Position, actor.FixTransform.Forward);
        TriggerEffects(skill);
    }

    public void ServerCastSkillByID(int skillID, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID)
    {
        if (owner.Actor is { } actor && FindSkill(skillID) is { } skill)
        {
            ServerHandleSkill(skill, actor, actionPriority, dir, isClientHandle, uniqueID);
        }
    }

    public void ServerEndRepeatSkill(int skillID)
    {
        // An end that arrives after another skill has begun is ignored, so it can't stop the newer
        // one.
        if (skillID == curSkillID && owner.Actor is { } actor)
        {
            actor.CanRepeat = false;
        }
    }

    public virtual void ClientEndAssault()
    {
    }

    /// <summary>
    /// Overrides add their own steps after this one. It neither marks a cool-down nor reports back
    /// with SendUseSkill.
    /// </summary>
    protected virtual void ServerHandleSkill(Skill skill, ActorParent actor, int actionPriority, Vector3 dir, bool isClientHandle, int uniqueID)
    {
        curSkillID = skill.id;
        // TurnToPos wants a point, so the direction is added to the actor's own position.
        actor.TurnToPos(actor.FixTransform.Position + dir);
        MarkStaticEffects(skill, actor, isClientHandle);
        // The run is entered under the server's uniqueID; casts begun by the client use 0.
        if (isClientHandle)
        {
            AddTrustee(skill, uniqueID);
        }
        actor.ServerCastAction(
            skill.attAction,
            actionPriority,
            isClientHandle ? EffectFrameSetMode.Server : EffectFrameSetMode.Ignore,
            GetSpeed(skill),
            GetActionSkillID(skill),
            skill.combo,
            skill.eventTag);
        ShowSuperArmor(skill, actor);
        Warn(skill, actor, null);
        TriggerEffects(skill);
    }

    /// <summary>
    /// The reason for a refusal is logged only for the player's own entity, and only while
    /// IsOpenLog is set.
    /// </summary>
    protected bool CheckClientHandleSkillByID(int skillID)
    {
        var refusal = FindRefusal(skillID);
        if (refusal != null && IsOpenLog && owner.IsEntitySelfType)
        {
            Log.Error($"{refusal}: {skillID}");
        }
        return refusal == null;
    }

    /// <summary>As the support reads it; null when the skill may be used.</summary>
    private string? FindRefusal(int skillID)
    {
        // The first rule that fails names the refusal, so the order of the checks decides which
        // code is logged.
        if (owner.Actor is not { } actor || FindSkill(skillID) is not { } skill)
        {
            return "return 5.1";
        }
        if (owner.IsDead || !owner.IsFighting)
        {
            return "return 5.2";
        }
        if (!owner.ContainSkillID(skillID))
        {
            return "return 5.3";
        }
        // Skills of other types skip these checks: they may start while the owner is dizzy,
        // running or being pushed, and whatever action plays.
        if (skill.type3 == ActiveSkill)
        {
            if (!actor.CanChangeActionTo(skill.attAction, true, skillID, IsOpenLog))
            {
                return "return 5.4";
            }
            if (owner.IsStatic || owner.IsDizzy || owner.IsWeak)
            {
                return "return 5.5";
            }
            if (owner.IsAssault || owner.IsHitMoving)
            {
                return "return 5.6";
            }
        }
        if (!owner.HasActPointFor(skill))
        {
            return "return 5.7";
        }
        return CheckSkillInCDByID(skillID) ? "return 5.8" : null;
    }

    /// <summary>A row without a speed would stand still for ever.</summary>
    private static float GetSpeed(Skill skill) => skill.changeSpeed > 0 ? skill.changeSpeed : 1;

    /// <summary>
    /// A skill without an action of its own hands over 0 instead of its id.
    /// </summary>
    private static int GetActionSkillID(Skill skill) => skill.attAction.Length == 0 ? 0 : skill.id;

    private static void ShowSuperArmor(Skill skill, ActorParent actor)
    {
        if (skill.superArmor == 1)
        {
            actor.FixFXSystem.AddActionFX(FXManager.Instance.PlayFX(SpecialConstFXID.SkillSuperArmor, actor.FixTransform, Vector3.Zero, Quaternion.Identity));
        }
    }

    /// <summary>The player sees it coming, and so do those whom it will strike.</summary>
    private void Warn(Skill skill, ActorParent actor, EntityParent? target)
    {
        // Stays null without a target, as for casts ordered by the server, which pass none.
        var targetPoint = target?.Actor is { } targetActor ? new XPoint(targetActor.FixTransform) : null;
        if (skill.skillWarningTime != 0)
        {
            WarningGraghHandler.AddWarningGragh(actor, targetPoint, skill);
        }
        if (skill.aiSkillMove != 1)
        {
            return;
        }
        // Yields only effects with aiEffectMove 1 whose place was stored at the cast. Those that
        // begin where they strike have no place yet; TriggerEffect warns of them once it has found
        // one.
        var areas = FindEffects(skill, actor).SelectMany(GetAreas).ToList();
        if (WarningGraghHandler.FindArea(skill, new XPoint(actor.FixTransform), targetPoint) is { } area)
        {
            // The skill's own area goes before those of its effects.
            areas.Insert(0, area);
        }
        Warn((int)SkillTargetType.Enemy, areas);
    }

    private void Warn(int targetType, List<GraghMessage> areas)
    {
        if (areas.Count > 0)
        {
            EventDispatcher.Broadcast(WarningManagerEvent.AddWarningMessage, new WarningMessage(owner, targetType, areas));
        }
    }
}
