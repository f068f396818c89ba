/*
 * Plays the hits that others land on the owner. ClientHandleHit works out the push from the
 * effect's row and the place of the blow, while ServerHandleHit follows the action and end point
 * that the server sends. Both hand the actor a direction from WayOverGround that points back to
 * where the push comes from, against the movement.
 */
using GameData;

namespace EntitySubSystem;

// What the skills of others do to it.
public partial class SkillManager
{
    public void ClientHandleHit(EntityParent caster, Effect effectData, XPoint basePoint)
    {
        if (owner.Actor is not { } actor)
        {
            return;
        }
        var hitAction = actor.GetHitAction(effectData.hitAction);
        var (distance, time) = GetPush(effectData);
        // Must be read before the hit plays, since the hit may replace the action. It is needed
        // below to tell whether a skill was broken off.
        var before = actor.CurActionStatus;
        if (distance != 0)
        {
            var from = effectData.hitBase == 1 ? basePoint.ApplyOffset(effectData.offset) : basePoint;
            actor.ClientPlayHitMove(
                hitAction, WayOverGround(actor.FixTransform.Position, from.position), distance, time, effectData.hitstraight, effectData.hitActionPriority, null);
        }
        else
        {
            actor.ClientPlayHit(hitAction, effectData.hitstraight, effectData.hitActionPriority, true);
        }
        // The message appears only if the player's own blow really put the hit action in place of
        // a skill.
        if (caster is { IsEntitySelfType: true, Actor: not null }
            && owner.IsWorthBreaking
            && actor.CurActionStatus == hitAction
            && ActionStatusName.IsSkillAction(before))
        {
            caster.SetHPChange(HPChangeMessage.GetBreakMessage(owner, caster));
        }
    }

    public void ServerHandleHit(
        long casterID, int effectID, string hitAction, int actionPriority, bool isKnock, Vector3 toPos, bool isManage, int oldManageState, int uniqueID)
    {
        // Done before the actor is looked for, so that it happens even when there is none to play
        // the hit.
        if (isManage)
        {
            owner.CheckCancelManage(casterID, oldManageState, true);
        }
        if (owner.Actor is not { } actor || DataReader<Effect>.Get(effectID) is not { } effect)
        {
            return;
        }
        // Set anew by each hit, so one without the prefix ends the suspension.
        owner.IsSuspended = hitAction.StartsWith(ActionStatusName.FLOAT, StringComparison.Ordinal);
        if (!isKnock)
        {
            actor.ServerPlayHit(hitAction, effect.hitstraight, actionPriority, false);
            return;
        }
        // While this is set, active skills and rushes are refused.
        owner.IsHitMoving = true;
        var position = actor.FixTransform.Position;
        actor.ServerPlayHitMove(
            hitAction,
            WayOverGround(toPos, position),
            XUtility.DistanceNoY(position, toPos),
            effect.hitMove.Count > 1 ? effect.hitMove[1] : 0,
            effect.hitstraight,
            actionPriority,
            isManage ? (end, forward) => GlobalBattleNetwork.Instance.SendEndKnock(owner.ID, end, forward, uniqueID) : null);
    }

    /// <summary>Metres and seconds. Heavy ones are pushed less far.</summary>
    private (float Distance, float Time) GetPush(Effect effect) => effect.hitMove is [var distance, var time, ..]
        ? (distance * (DataReader<AvatarModel>.Get(owner.FixModelID)?.hitMove ?? 1), time)
        : (0, 0);

    /// <summary>
    /// Height is dropped: a way of (3, 2, 4) becomes (3, 0, 4) and then (0.6, 0, 0.8). Points
    /// straight above each other leave a zero way, which has no direction to normalize and is
    /// returned as it is.
    /// </summary>
    private static Vector3 WayOverGround(Vector3 from, Vector3 to) =>
        (to - from) with { Y = 0 } is var way && way != Vector3.Zero ? Vector3.Normalize(way) : way;
}
