using GameData;

namespace Game;

/// <summary>
/// The rows of attributes that a buff names: one for who laid it on, one for who carries it. Players and pets may have rows
/// by the level of their skill; a level without one gives them nothing.
/// </summary>
internal static class LocalBattleBuffPropHandler
{
    /// <summary>For as long as the buff lasts.</summary>
    public static void Change(Buff buff, EntityParent? caster, EntityParent? target, int fromSkillLevel, bool isAdd)
    {
        if ((BuffType)buff.type is < BuffType.Taunt or > BuffType.Incurable or BuffType.Drain)
        {
            return;
        }
        if (caster != null)
        {
            LocalAgent.AppDirectAttrChangeByTemplateID(caster.BattleBaseAttrs, GetCasterProp(buff, caster, fromSkillLevel), isAdd);
        }
        if (target != null)
        {
            LocalAgent.AppDirectAttrChangeByTemplateID(target.BattleBaseAttrs, GetTargetProp(buff, target, fromSkillLevel), isAdd);
        }
    }

    public static int GetCasterProp(Buff buff, EntityParent entity, int fromSkillLevel) =>
        HasRowsByLevel(entity, fromSkillLevel, buff.rolePropId.Count)
            ? buff.rolePropId.Find(pair => pair.key == fromSkillLevel)?.value ?? 0
            : buff.propId;

    public static int GetTargetProp(Buff buff, EntityParent entity, int fromSkillLevel) =>
        HasRowsByLevel(entity, fromSkillLevel, buff.roleTargetPropId.Count)
            ? buff.roleTargetPropId.Find(pair => pair.key == fromSkillLevel)?.value ?? 0
            : buff.targetPropId;

    private static bool HasRowsByLevel(EntityParent entity, int fromSkillLevel, int count) =>
        (entity.IsEntityPlayerType || entity.IsEntityPetType) && fromSkillLevel > 0 && count > 0;
}
