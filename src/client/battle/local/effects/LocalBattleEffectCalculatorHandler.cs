using GameData;

namespace Game;

internal static class LocalBattleEffectCalculatorHandler
{
    /// <summary>What an effect adds to its caster's attributes: for players and pets by the level of the skill, where the row says so.</summary>
    public static XDict<AttrType, long> GetEffectCasterTempAttr(Effect effect, EntityParent caster, int fromSkillID)
    {
        var level = caster.GetSkillLevelByID(fromSkillID);
        var ofLevel = caster.IsEntityPlayerType || caster.IsEntityPetType ? effect.rolePropId.Find(pair => pair.key == level) : null;
        return LocalBattleBlowHandler.GetTempAttrs(ofLevel?.value ?? effect.propId, caster.GetSkillAttrChangeByID(fromSkillID));
    }
}
