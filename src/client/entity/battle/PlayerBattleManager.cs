/*
 * Handles battle events for players seen by the client, on top of fusing from RoleBattleManager.
 * It filters damage numbers, tells the camera when a player who is no mate appears or changes
 * camp, and moves the actor through an assault. Assault and EndAssault belong together: the first
 * sets IsAssault, the second clears it and settles the final place.
 */
using Package;

namespace EntitySubSystem;

public class PlayerBattleManager : RoleBattleManager
{
    protected override void AddListeners()
    {
        base.AddListeners();
        Hear<BattleAction_Assault>(BattleActionEvent.Assault, data => data.soldierId, Assault);
        Hear<BattleAction_EndAssault>(BattleActionEvent.EndAssault, data => data.soldierId, EndAssault);
    }

    /// <summary>Only what the player and the player's pets do to others is worth a number.</summary>
    protected override void Bleed(BattleAction_Bleed data)
    {
        var self = EntityWorld.Instance.EntSelf;
        // Without an own role no number is shown, but the damage below is still taken.
        if (self != null && (data.dmgSrcSoldierId == self.ID || self.OwnedIDs.Contains(data.dmgSrcSoldierId)))
        {
            ShowDamage(data);
        }
        TakeDamage(data);
    }

    protected override void Revive(MapObjInfo info, bool isClientCreate)
    {
        base.Revive(info, isClientCreate);
        if (!owner.IsPlayerMate && owner.Actor is { } actor)
        {
            EventDispatcher.Broadcast(CameraEvent.PlayerBorn, owner.TypeID, actor.FixTransform);
        }
    }

    protected override void ChangeCamp(BattleAction_ChangeCamp data)
    {
        base.ChangeCamp(data);
        if (owner.Actor is not { } actor)
        {
            return;
        }
        if (owner.IsPlayerMate)
        {
            // Becoming a mate is reported as PlayerDie, so the camera hears of an end without a
            // death.
            EventDispatcher.Broadcast(CameraEvent.PlayerDie, actor.FixTransform);
        }
        else
        {
            EventDispatcher.Broadcast(CameraEvent.PlayerBorn, owner.TypeID, actor.FixTransform);
        }
    }

    private void Assault(BattleAction_Assault data)
    {
        owner.CheckCancelManage(data.soldierId, data.oldManageState, false);
        owner.IsAssault = true;
        // With no actor to move, the entity is put at the goal at once.
        if (owner.Actor is not { } actor)
        {
            owner.Pos = ToGround(data.toPos);
            return;
        }
        actor.StopMoveToPoint();
        // The message's plane coordinates are hundredths, and its y becomes the world's Z: (250,
        // 1200) gives X 2.5 and Z 12. The height stays the actor's own.
        var goal = new Vector3(data.toPos.x * 0.01f, actor.FixTransform.Position.Y, data.toPos.y * 0.01f);
        actor.TurnToPos(goal);
        actor.ServerAssault(goal, data.curAniPri);
    }

    private void EndAssault(BattleAction_EndAssault data)
    {
        owner.IsAssault = false;
        Settle(ToGround(data.pos), ToDirection(data.vector));
    }
}
