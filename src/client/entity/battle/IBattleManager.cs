/*
 * Lists the battle events that can reach an entity, one method for one message type. Many lasting
 * states come as two calls, where the second has End, Exit or Remove in its name and closes what
 * the first opened. Whoever adds a state therefore has to think of both. The flag isServerData
 * goes with the message, since the message types are the same for both origins.
 */
using Package;

namespace EntitySubSystem;

/// <summary>What a fight does to an entity, told by the server or by the fight that the client runs itself.</summary>
public interface IBattleManager
{
    void UseSkill(BattleAction_UseSkill data, bool isServerData);
    void AttrChanged(BattleAction_AttrChanged data, bool isServerData);
    /// <summary>
    /// The message carries the hit points left as well as who struck. Monsters take a value below 1
    /// for the killing blow.
    /// </summary>
    void Bleed(BattleAction_Bleed data, bool isServerData);
    /// <summary>
    /// Its source type later chooses how the number is shown, see HPChangeMessage.GetHPChangeType.
    /// </summary>
    void Treat(BattleAction_Treat data, bool isServerData);
    void UpdateEffect(BattleAction_UpdateEffect data, bool isServerData);
    void RemoveEffect(BattleAction_RemoveEffect data, bool isServerData);
    void Relive(BattleAction_Relive data, bool isServerData);
    /// <summary>
    /// For the pet named by petId. The message has a place and a direction, but in mixed
    /// communication the pet prefers a spot beside its owner.
    /// </summary>
    void PetEnterBattleField(BattleAction_PetEnterField data, bool isServerData);
    void PetLeaveBattleField(BattleAction_PetLeaveField data, bool isServerData);
    /// <summary>
    /// One message concerns two entities: the role named by roleId changes its model and skills,
    /// and the pet named by fitPetId stops fighting and counts as fused.
    /// </summary>
    void Fit(BattleAction_Fit data, bool isServerData);
    /// <summary>
    /// Gives the role the skills listed in the message. PetBattleManager doesn't listen for it, and
    /// resets the pet's fused mark when the pet next enters the field.
    /// </summary>
    void ExitFit(BattleAction_ExitFit data, bool isServerData);
    void AddBuff(BattleAction_AddBuff data, bool isServerData);
    void UpdateBuff(BattleAction_UpdateBuff data, bool isServerData);
    void RemoveBuff(BattleAction_RemoveBuff data, bool isServerData);
    /// <summary>
    /// Not the only way to drain: a Treat whose source type is SuckBlood is shown as Drain too.
    /// </summary>
    void SuckBlood(BattleAction_SuckBlood data, bool isServerData);
    void LegalizeHp(BattleAction_LegalizeHp data, bool isServerData);
    void AddSkill(BattleAction_AddSkill data, bool isServerData);
    void RemoveSkill(BattleAction_RemoveSkill data, bool isServerData);
    void Teleport(BattleAction_Teleport data, bool isServerData);
    void Fixed(BattleAction_Fix data, bool isServerData);
    void EndFixed(BattleAction_EndFix data, bool isServerData);
    void Static(BattleAction_Static data, bool isServerData);
    void EndStatic(BattleAction_EndStatic data, bool isServerData);
    void Taunt(BattleAction_Taunt data, bool isServerData);
    void EndTaunt(BattleAction_EndTaunt data, bool isServerData);
    void SuperArmor(BattleAction_SuperArmor data, bool isServerData);
    void EndSuperArmor(BattleAction_EndSuperArmor data, bool isServerData);
    void IgnoreDmgFormula(BattleAction_IgnoreDmgFormula data, bool isServerData);
    void EndIgnoreDmgFormula(BattleAction_EndIgnoreDmgFormula data, bool isServerData);
    void CloseRenderer(BattleAction_CloseRenderer data, bool isServerData);
    void EndCloseRenderer(BattleAction_EndCloseRenderer data, bool isServerData);
    /// <summary>
    /// The message types say Stun where this method and its counterpart say Dizzy, so search for
    /// both words.
    /// </summary>
    void Dizzy(BattleAction_Stun data, bool isServerData);
    void EndDizzy(BattleAction_EndStun data, bool isServerData);
    void MoveCast(BattleAction_MoveCast data, bool isServerData);
    void EndMoveCast(BattleAction_EndMoveCast data, bool isServerData);
    void EndFitAction(BattleAction_EndFitAction data, bool isServerData);
    /// <summary>
    /// The goal is given in hundredths of a world unit. EndAssault brings the final place and
    /// direction.
    /// </summary>
    void Assault(BattleAction_Assault data, bool isServerData);
    void EndAssault(BattleAction_EndAssault data, bool isServerData);
    /// <summary>
    /// This one and the next three have no opening call here; they only report an end.
    /// </summary>
    void EndKnock(BattleAction_EndKnock data, bool isServerData);
    void EndSkillManage(BattleAction_EndSkillManage data, bool isServerData);
    void EndLoading(BattleAction_EndLoading data, bool isServerData);
    void EndSkillPress(BattleAction_EndSkillPress data, bool isServerData);
    void MakeDead(BattleAction_MakeDead data, bool isServerData);
    void AtkProof(BattleAction_AtkProof data, bool isServerData);
    void EndAtkProof(BattleAction_EndAtkProof data, bool isServerData);
    void Weak(BattleAction_Weak data, bool isServerData);
    void EndWeak(BattleAction_EndWeak data, bool isServerData);
    void ChangeCamp(BattleAction_ChangeCamp data, bool isServerData);
    void Incurable(BattleAction_Incurable data, bool isServerData);
    void EndIncurable(BattleAction_EndIncurable data, bool isServerData);
}
