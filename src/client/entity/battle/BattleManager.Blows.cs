using GameData;
using Package;

namespace EntitySubSystem;

// Skills and what they do: hits, pushes, damage and healing.
public partial class BattleManager
{
    private const int ActiveSkill = 1;

    protected virtual void Bleed(BattleAction_Bleed data)
    {
        ShowDamage(data);
        TakeDamage(data);
    }

    /// <summary>Comes before the damage is taken: nobody shows numbers over the dead.</summary>
    protected void ShowDamage(BattleAction_Bleed data) => owner.SetHPChange(HPChangeMessage.GetDamageMessage(
        data.bleedHp,
        data.dmgSrcType,
        data.elemType,
        owner,
        EntityWorld.Instance.GetEntityByID(data.dmgSrcSoldierId),
        data.isCrt,
        data.isParry,
        data.isMiss));

    protected void TakeDamage(BattleAction_Bleed data)
    {
        owner.DamageSourceID = data.dmgSrcSoldierId;
        owner.Hp = data.hp;
    }

    /// <summary>The ground at a place of the server, on the owner's floor.</summary>
    protected Vector3 ToGround(Pos place) => PosDirUtility.ToTerrainPoint(place, owner.Actor?.FixTransform.Position.Y ?? owner.CurFloorStandardHeight);

    protected static Vector3 ToDirection(Package.Vector2 vector) => new(vector.x, 0, vector.y);

    /// <summary>What moved it has ended.</summary>
    protected void Settle(Vector3 place, Vector3 direction)
    {
        if (owner.Actor is { } actor)
        {
            actor.SettleAt(place, direction);
        }
        else
        {
            (owner.Pos, owner.Dir) = (place, direction);
        }
    }

    private void AddBlowListeners()
    {
        Listen<BattleAction_UseSkill, bool>(BattleActionEvent.UseSkill, UseSkill);
        Listen<BattleAction_UpdateEffect, bool>(BattleActionEvent.UpdateEffect, UpdateEffect);
        Hear<BattleAction_Bleed>(BattleActionEvent.Bleed, data => data.bleedSoldierId, Bleed);
        Hear<BattleAction_Treat>(BattleActionEvent.Treat, data => data.beTreatedSoldierId, Treat);
        Hear<BattleAction_EndKnock>(BattleActionEvent.EndKnock, data => data.soldierId, EndKnock);
        Hear<BattleAction_EndSkillManage>(BattleActionEvent.EndSkillManage, data => data.soldierId, EndSkillManage);
        Hear<BattleAction_Teleport>(BattleActionEvent.Teleport, data => data.objId, Teleport);
    }

    /// <summary>Who can't be seen yet casts nothing.</summary>
    private void UseSkill(BattleAction_UseSkill data, bool isServerData)
    {
        if (data.casterId != owner.ID || !owner.Actor || DataReader<Skill>.Get(data.skillId) is not { } skill)
        {
            return;
        }
        if (skill.type3 == ActiveSkill)
        {
            owner.AITargetID = data.targetId;
            owner.AITarget = EntityWorld.Instance.GetEntityByID(data.targetId);
        }
        owner.CheckCancelManage(data.targetId, data.oldManageState, false);
        if (data.needManage && data.isManaged)
        {
            owner.IsSkillInTrustee = true;
        }
        if (isServerData)
        {
            owner.GetSkillManager()?.ServerCastSkillByID(data.skillId, data.curAniPri, ToDirection(data.casterVector), data.needManage, data.mgrSn);
        }
        else
        {
            owner.GetSkillManager()?.ClientCastSkillByID(data.skillId);
        }
    }

    private void UpdateEffect(BattleAction_UpdateEffect data, bool isServerData)
    {
        if (isServerData && data.casterId == owner.ID && DebugLines.IsOn)
        {
            DrawServerRange(data);
        }
        if (data.targets.Find(target => target.targetId == owner.ID) is not { } hit)
        {
            return;
        }
        if (hit.isParry)
        {
            owner.Actor?.PlayParryFx();
            return;
        }
        var selfID = EntityWorld.Instance.EntSelf?.ID;
        var isManage = data.needManageTargets.Find(managed => managed.managerId == selfID)?.managedIds.Contains(owner.ID) == true;
        if (owner.Actor is { } actor)
        {
            var landing = hit.toPos is { } to ? new Vector3(to.x * 0.01f, actor.FixTransform.Position.Y, to.y * 0.01f) : actor.FixTransform.Position;
            owner.GetSkillManager()?.ServerHandleHit(
                data.casterId, data.effectId, hit.hitAction, hit.curAniPri, hit.knocked, landing, isManage, hit.oldManageState, hit.mgrSn);
            return;
        }
        if (hit.toPos != null)
        {
            Land(hit.toPos);
        }
        if (isManage)
        {
            GlobalBattleNetwork.Instance.SendEndKnock(owner.ID, owner.Pos, owner.Dir, hit.mgrSn);
        }
    }

    /// <summary>Shows developers what the server takes for struck.</summary>
    private void DrawServerRange(BattleAction_UpdateEffect data)
    {
        if (owner.Actor is not { } actor || data is not { pos: { } pos, vector: { } vector } || DataReader<Effect>.Get(data.effectId) is not { } effect)
        {
            return;
        }
        var direction = ToDirection(vector);
        var point = new XPoint
        {
            position = new Vector3(pos.x * 0.01f, actor.FixTransform.Position.Y, pos.y * 0.01f),
            rotation = direction == Vector3.Zero ? Quaternion.Identity : Rotations.Look(direction),
        };
        foreach (var shape in new EffectArea(effect, point).Shapes)
        {
            shape.DrawShape(Color.Black);
        }
    }

    /// <summary>A push that nobody sees is over at once.</summary>
    private void Land(Pos place)
    {
        var way = new Vector3(place.x * 0.01f - owner.Pos.X, 0, place.y * 0.01f - owner.Pos.Z);
        if (way != Vector3.Zero)
        {
            owner.Dir = Vector3.Normalize(way);
        }
        owner.Pos = PosDirUtility.ToTerrainPoint(place, owner.CurFloorStandardHeight);
    }

    private void Treat(BattleAction_Treat data)
    {
        var healer = EntityWorld.Instance.GetEntityByID(data.treatSrcSoldierId);
        var place = healer?.Actor?.FixTransform.Position ?? (data.pos == null ? null : PosDirUtility.ToTerrainPoint(data.pos, 0));
        owner.SetHPChange(HPChangeMessage.GetTreatMessage(data.treatHp, data.treatSrcType, owner, healer, place));
        owner.Hp = data.hp;
    }

    private void EndKnock(BattleAction_EndKnock data)
    {
        owner.IsHitMoving = false;
        Settle(ToGround(data.pos), ToDirection(data.vector));
    }

    private void EndSkillManage(BattleAction_EndSkillManage data)
    {
        owner.IsSkillInTrustee = false;
        Settle(ToGround(data.pos), ToDirection(data.vector));
    }

    private void Teleport(BattleAction_Teleport data)
    {
        var place = ToGround(data.toPos);
        if (owner.Actor is { } actor)
        {
            actor.FixTransform.Position = place;
        }
        else
        {
            owner.Pos = place;
        }
    }
}
