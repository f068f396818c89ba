using Package;

namespace EntitySubSystem;

/// <summary>
/// What a fight does to an entity, told by the server or by the fight that the client runs itself. Everybody hears of
/// everything, and acts on what concerns its own entity.
/// </summary>
public partial class BattleManager : SubSystem
{
    protected override void AddListeners()
    {
        AddBlowListeners();
        AddStateListeners();
        Hear<BattleAction_AttrChanged>(BattleActionEvent.AttrChanged, data => data.soldierId, ChangeAttributes);
        Hear<BattleAction_LegalizeHp>(BattleActionEvent.LegalizeHp, data => data.soldierId, LegalizeHp);
        Hear<BattleAction_MakeDead>(BattleActionEvent.MakeDead, data => data.soldierId, _ => owner.Hp = 0);
        Hear<BattleAction_ChangeCamp>(BattleActionEvent.ChangeCamp, data => data.soldierId, ChangeCamp);
        Listen<BattleAction_Relive, bool>(BattleActionEvent.Relive, Relive);
        Hear<BattleAction_AddBuff>(BattleActionEvent.AddBuff, data => data.targetId, data => owner.GetBuffManager()?.AddBuff(data.buffId));
        Hear<BattleAction_RemoveBuff>(BattleActionEvent.RemoveBuff, data => data.targetId, data => owner.GetBuffManager()?.RemoveBuff(data.buffId));
        Hear<BattleAction_AddSkill>(BattleActionEvent.AddSkill, data => data.soldierId, data => AddSkill(data.skillInfo));
        Hear<BattleAction_RemoveSkill>(BattleActionEvent.RemoveSkill, data => data.soldierId, data => owner.RemoveSkill(data.skillId));
        Hear<BattleAction_EndSkillPress>(
            BattleActionEvent.EndSkillPress, data => data.soldierId, data => owner.GetSkillManager()?.ServerEndRepeatSkill(data.skillId));
    }

    /// <param name="whom">whose entity the action is about</param>
    protected void Hear<T>(string eventType, Func<T, long> whom, Action<T> handler) => Listen<T, bool>(eventType, (data, _) =>
    {
        if (whom(data) == owner.ID)
        {
            handler(data);
        }
    });

    protected virtual void ChangeCamp(BattleAction_ChangeCamp data) => owner.Camp = data.camp;

    /// <summary>It rises where it lies, whatever place the record names.</summary>
    protected virtual void Revive(MapObjInfo info, bool isClientCreate)
    {
        info.pos = null;
        if (InstanceManager.IsLocalBattle)
        {
            info.battleInfo?.battleBaseAttr?.ActPoint = owner.ActPoint; // the server doesn't count them there
        }
        owner.SetDataByMapObjInfoOnRelive(info, isClientCreate);
    }

    private void AddStateListeners()
    {
        Hear<BattleAction_Fix>(BattleActionEvent.Fix, data => data.soldierId, _ => owner.IsFixed = true);
        Hear<BattleAction_EndFix>(BattleActionEvent.EndFix, data => data.soldierId, _ => owner.IsFixed = false);
        Hear<BattleAction_Static>(BattleActionEvent.Static, data => data.soldierId, _ => owner.IsStatic = true);
        Hear<BattleAction_EndStatic>(BattleActionEvent.EndStatic, data => data.soldierId, _ => owner.IsStatic = false);
        Hear<BattleAction_Taunt>(BattleActionEvent.Taunt, data => data.soldierId, _ => owner.IsTaunt = true);
        Hear<BattleAction_EndTaunt>(BattleActionEvent.EndTaunt, data => data.soldierId, _ => owner.IsTaunt = false);
        Hear<BattleAction_SuperArmor>(BattleActionEvent.SuperArmor, data => data.soldierId, _ => owner.IsEndure = true);
        Hear<BattleAction_EndSuperArmor>(BattleActionEvent.EndSuperArmor, data => data.soldierId, _ => owner.IsEndure = false);
        Hear<BattleAction_IgnoreDmgFormula>(BattleActionEvent.IgnoreFormula, data => data.soldierId, _ => owner.IsIgnoreFormula = true);
        Hear<BattleAction_EndIgnoreDmgFormula>(BattleActionEvent.EndIgnoreFormula, data => data.soldierId, _ => owner.IsIgnoreFormula = false);
        Hear<BattleAction_CloseRenderer>(BattleActionEvent.CloseRenderer, data => data.soldierId, _ => owner.IsCloseRenderer = true);
        Hear<BattleAction_EndCloseRenderer>(BattleActionEvent.EndCloseRenderer, data => data.soldierId, _ => owner.IsCloseRenderer = false);
        Hear<BattleAction_Stun>(BattleActionEvent.Dizzy, data => data.soldierId, _ => owner.IsDizzy = true);
        Hear<BattleAction_EndStun>(BattleActionEvent.EndDizzy, data => data.soldierId, _ => owner.IsDizzy = false);
        Hear<BattleAction_Weak>(BattleActionEvent.Weak, data => data.soldierId, _ => owner.IsWeak = true);
        Hear<BattleAction_EndWeak>(BattleActionEvent.EndWeak, data => data.soldierId, _ => owner.IsWeak = false);
        Hear<BattleAction_AtkProof>(BattleActionEvent.AtkProof, data => data.soldierId, _ => owner.IsUnconspicuous = true);
        Hear<BattleAction_EndAtkProof>(BattleActionEvent.EndAtkProof, data => data.soldierId, _ => owner.IsUnconspicuous = false);
        Hear<BattleAction_Incurable>(BattleActionEvent.Incurable, data => data.soldierId, _ => owner.IsIncurable = true);
        Hear<BattleAction_EndIncurable>(BattleActionEvent.EndIncurable, data => data.soldierId, _ => owner.IsIncurable = false);
        Hear<BattleAction_EndFitAction>(BattleActionEvent.EndFitAction, data => data.roleId, _ => owner.IsFusing = false);
        Hear<BattleAction_EndLoading>(BattleActionEvent.EndLoading, data => data.roleId, _ => owner.IsLoading = false);
    }

    private void ChangeAttributes(BattleAction_AttrChanged data)
    {
        foreach (var pair in data.attrs)
        {
            owner.BattleBaseAttrs?.SetValue((AttrType)pair.attrType, pair.attrValue);
        }
    }

    /// <summary>The limits come first, or they would cut off the hit points.</summary>
    private void LegalizeHp(BattleAction_LegalizeHp data)
    {
        owner.HpLmt = data.hpLmt;
        owner.HpLmtMulAmend = data.hpLmtMulAmend;
        owner.Hp = data.hp;
    }

    private void AddSkill(BattleSkillInfo skill) => owner.AddSkill(skill.skillIdx, skill.skillId, skill.skillLv, skill.attrAdd);

    private void Relive(BattleAction_Relive data, bool isServerData)
    {
        if (data.soldierInfo.id == owner.ID)
        {
            Revive(data.soldierInfo, !isServerData);
        }
    }
}
