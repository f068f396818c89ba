/*
 * Adds to the common battle handling what is special to monsters: damage numbers whoever struck, a
 * last turn towards the killer, and camera events when the camp changes. Bleed turns the monster
 * before TakeDamage, so that the damage is applied while it already faces the killer.
 */
using GameData;
using Package;

namespace EntitySubSystem;

public class MonsterBattleManager : BattleManager
{
    protected override void Bleed(BattleAction_Bleed data)
    {
        ShowDamage(data);
        if (data.hp < 1)
        {
            FaceKiller(EntityWorld.Instance.GetEntityByID(data.dmgSrcSoldierId));
        }
        TakeDamage(data);
    }

    protected override void ChangeCamp(BattleAction_ChangeCamp data)
    {
        base.ChangeCamp(data);
        if (owner.Actor is not { } actor)
        {
            return;
        }
        // A monster that has become a mate leaves the camera's foes through MonsterDie, though it
        // lives.
        if (owner.IsPlayerMate)
        {
            EventDispatcher.Broadcast(CameraEvent.MonsterDie, actor.FixTransform);
        }
        else
        {
            EventDispatcher.Broadcast(CameraEvent.MonsterBorn, owner.TypeID, actor.FixTransform);
        }
    }

    /// <summary>Common monsters fall backwards from the blow.</summary>
    private void FaceKiller(EntityParent? killer)
    {
        // Bosses, locked models and models whose row is missing or has noTurn set keep their
        // direction.
        if (!owner.IsLogicBoss
            && killer?.Actor is { } killerActor
            && owner.Actor is { IsLockModelDir: false } actor
            && DataReader<AvatarModel>.Get(owner.FixModelID) is { noTurn: 0 })
        {
            actor.TurnToPos(killerActor.FixTransform.Position);
        }
    }
}
