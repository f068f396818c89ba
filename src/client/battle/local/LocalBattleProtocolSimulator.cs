using Package;

namespace Game;

/// <summary>Tells what happens in a fight that the client runs, with the records that the server would send.</summary>
public static class LocalBattleProtocolSimulator
{
    public static void SendBleed(EntityParent target, EntityParent source, in DamageResult result, long hp) =>
        Tell(BattleActionEvent.Bleed, new BattleAction_Bleed
        {
            bleedSoldierId = target.ID,
            bleedSoldierWrapType = target.WrapType,
            dmgSrcSoldierId = source.ID,
            dmgSrcWrapType = source.WrapType,
            dmgSrcType = BattleAction_Bleed.DmgSrcType.Attack,
            elemType = ElemType.ENUM.Normal,
            bleedHp = result.Damage,
            hp = hp,
            isCrt = result.IsCrit,
            isParry = result.IsParry,
            isMiss = result.IsMiss,
        });

    public static void SendTreat(EntityParent target, EntityParent source, BattleAction_Treat.TreatSrcType treatType, long benefit, long hp) =>
        Tell(BattleActionEvent.Treat, new BattleAction_Treat
        {
            beTreatedSoldierId = target.ID,
            beTreatedWrapType = target.WrapType,
            treatSrcSoldierId = source.ID,
            treatSrcWrapType = source.WrapType,
            treatSrcType = treatType,
            treatHp = benefit,
            hp = hp,
            pos = source.Actor is { } actor ? Pos.FromScenePos(actor.FixTransform.Position) : null,
        });

    /// <param name="buffTime">milliseconds</param>
    public static void SendAddBuff(long casterID, long targetID, int buffID, int buffTime) =>
        Tell(BattleActionEvent.AddBuff, new BattleAction_AddBuff { casterId = casterID, targetId = targetID, buffId = buffID, dueTime = buffTime });

    public static void SendRemoveBuff(long targetID, int buffID) =>
        Tell(BattleActionEvent.RemoveBuff, new BattleAction_RemoveBuff { targetId = targetID, buffId = buffID });

    /// <param name="skillIndex">0 for a skill without a button</param>
    /// <param name="changes">what it adds to the attributes while it strikes</param>
    public static void SendAddSkill(long targetID, int skillIndex, int skillID, int skillLevel, params IEnumerable<BattleSkillAttrAdd> changes) =>
        Tell(BattleActionEvent.AddSkill, new BattleAction_AddSkill
        {
            soldierId = targetID,
            skillInfo = new BattleSkillInfo { skillIdx = skillIndex, skillId = skillID, skillLv = skillLevel, attrAdd = { changes } },
        });

    public static void SendRemoveSkill(long targetID, int skillID) =>
        Tell(BattleActionEvent.RemoveSkill, new BattleAction_RemoveSkill { soldierId = targetID, skillId = skillID });

    /// <param name="skills">by button</param>
    /// <param name="durationTime">milliseconds</param>
    public static void SendFit(long roleID, long petID, int fitModelID, Dictionary<int, int> skills, int durationTime)
    {
        var record = new BattleAction_Fit
        {
            roleId = roleID,
            fitPetId = petID,
            fitModelId = fitModelID,
            durationTime = durationTime,
            fitSkills = { OfButtons(skills) },
        };
        Tell(BattleActionEvent.Fit, record);
    }

    /// <param name="skills">which the role had before; it still knows how well</param>
    public static void SendExitFit(EntityParent role, long petID, int modelID, IndexList<int, int> skills)
    {
        var record = new BattleAction_ExitFit { roleId = role.ID, petId = petID, roleModelId = modelID };
        record.roleSkills.AddRange(OfButtons(skills.GetPairPart()));
        record.roleSkills.AddRange(skills.GetSinglePart().Select(id => new BattleSkillInfo { skillId = id }));
        foreach (var skill in record.roleSkills)
        {
            skill.skillLv = role.GetSkillLevelByID(skill.skillId);
            skill.attrAdd.AddRange(role.GetSkillAttrChangeByID(skill.skillId)?.Values ?? []);
        }
        Tell(BattleActionEvent.ExitFit, record);
    }

    /// <param name="existTime">seconds</param>
    public static void SendPetEnterBattleField(long petID, Vector3 position, Vector3 direction, float existTime) =>
        Tell(BattleActionEvent.PetEnterBattleField, new BattleAction_PetEnterField
        {
            petId = petID,
            pos = Pos.FromScenePos(position),
            vector = new Package.Vector2 { x = direction.X, y = direction.Z },
            exitTime = (int)existTime,
        });

    public static void SendPetLeaveBattleField(long petID) =>
        Tell(BattleActionEvent.PetLeaveBattleField, new BattleAction_PetLeaveField { petId = petID });

    public static void SendTeleport(long targetID, Pos toPos) =>
        Tell(BattleActionEvent.Teleport, new BattleAction_Teleport { objId = targetID, toPos = toPos });

    public static void SendTaunt(long id) => Queue(BattleActionEvent.Taunt, new BattleAction_Taunt { soldierId = id });

    public static void SendEndTaunt(long id) => Queue(BattleActionEvent.EndTaunt, new BattleAction_EndTaunt { soldierId = id });

    public static void SendFix(long id) => Queue(BattleActionEvent.Fix, new BattleAction_Fix { soldierId = id });

    public static void SendEndFix(long id) => Queue(BattleActionEvent.EndFix, new BattleAction_EndFix { soldierId = id });

    public static void SendStatic(long id) => Queue(BattleActionEvent.Static, new BattleAction_Static { soldierId = id });

    public static void SendEndStatic(long id) => Queue(BattleActionEvent.EndStatic, new BattleAction_EndStatic { soldierId = id });

    public static void SendSuperArmor(long id) => Queue(BattleActionEvent.SuperArmor, new BattleAction_SuperArmor { soldierId = id });

    public static void SendEndSuperArmor(long id) => Queue(BattleActionEvent.EndSuperArmor, new BattleAction_EndSuperArmor { soldierId = id });

    public static void SendIgnoreFormula(long id) => Queue(BattleActionEvent.IgnoreFormula, new BattleAction_IgnoreDmgFormula { soldierId = id });

    public static void SendEndIgnoreFormula(long id) => Queue(BattleActionEvent.EndIgnoreFormula, new BattleAction_EndIgnoreDmgFormula { soldierId = id });

    public static void SendMoveCast(long id) => Queue(BattleActionEvent.MoveCast, new BattleAction_MoveCast { soldierId = id });

    public static void SendEndMoveCast(long id) => Queue(BattleActionEvent.EndMoveCast, new BattleAction_EndMoveCast { soldierId = id });

    public static void SendDizzy(long id) => Queue(BattleActionEvent.Dizzy, new BattleAction_Stun { soldierId = id });

    public static void SendEndDizzy(long id) => Queue(BattleActionEvent.EndDizzy, new BattleAction_EndStun { soldierId = id });

    public static void SendCloseRenderer(long id) => Tell(BattleActionEvent.CloseRenderer, new BattleAction_CloseRenderer { soldierId = id });

    public static void SendEndCloseRenderer(long id) => Tell(BattleActionEvent.EndCloseRenderer, new BattleAction_EndCloseRenderer { soldierId = id });

    public static void SendUnconspicuous(long id) => Tell(BattleActionEvent.AtkProof, new BattleAction_AtkProof { soldierId = id });

    public static void SendEndUnconspicuous(long id) => Tell(BattleActionEvent.EndAtkProof, new BattleAction_EndAtkProof { soldierId = id });

    public static void SendIncurable(long id) => Tell(BattleActionEvent.Incurable, new BattleAction_Incurable { soldierId = id });

    public static void SendEndIncurable(long id) => Tell(BattleActionEvent.EndIncurable, new BattleAction_EndIncurable { soldierId = id });

    public static void SendWeak(long id) => Tell(BattleActionEvent.Weak, new BattleAction_Weak { soldierId = id });

    public static void SendEndWeak(long id) => Tell(BattleActionEvent.EndWeak, new BattleAction_EndWeak { soldierId = id });

    private static IEnumerable<BattleSkillInfo> OfButtons(Dictionary<int, int> skills) =>
        skills.Select(skill => new BattleSkillInfo { skillIdx = skill.Key, skillId = skill.Value });

    private static void Tell<T>(string name, T record) => EventDispatcher.Broadcast(name, record, false);

    /// <summary>One a frame, in this order: a state that ends in the frame in which it began is still seen.</summary>
    private static void Queue<T>(string name, T record) => EventDispatcher.BroadcastAsync(name, record, false);
}
