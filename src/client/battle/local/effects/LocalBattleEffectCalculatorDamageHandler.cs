namespace Game;

internal static class LocalBattleEffectCalculatorDamageHandler
{
    public static void AppDamage(LocalBattleEffect effect)
    {
        if (!LocalAgent.GetEntityCalculatable(effect.Caster, effect.IsCommunicateMix))
        {
            return;
        }
        var caster = effect.Caster;
        var attrs = LocalBattleEffectCalculatorHandler.GetEffectCasterTempAttr(effect.Row, caster, effect.SkillID);
        var bringsActPoint = effect.IsAddEffect;
        foreach (var id in effect.TargetIDs)
        {
            // Somebody may have struck back.
            if (!LocalAgent.GetEntityCalculatable(caster, effect.IsCommunicateMix) || FindTarget(effect, id) is not { } target)
            {
                continue;
            }
            CauseDamageEffectAnnouncer.Announce(caster, target, effect.Row.id);
            UnderDamageEffectAnnouncer.Announce(target, caster, effect.Row.id);
            LocalBattleBlowHandler.Strike(
                caster,
                target,
                effect.SkillID,
                attrs,
                effect.IsCommunicateMix,
                (casterBuffs, targetBuffs, reckoning) => GlobalBattleNetwork.Instance.SendClientDriveBattleEffectDamage(
                    caster.ID, id, effect.SkillID, effect.Row.id, bringsActPoint, true, casterBuffs, targetBuffs, effect.BasePoint, false, reckoning),
                result => ShowHit(effect, target, result.IsParry));
            bringsActPoint = false;
        }
    }

    private static EntityParent? FindTarget(LocalBattleEffect effect, long id) =>
        EntityWorld.Instance.GetEntityByID(id) is { IsIgnoreFormula: false } target
        && LocalAgent.GetEntityCalculatable(target, effect.IsCommunicateMix)
        && (!target.IsUnconspicuous || effect.Row.forcePickup != 0)
            ? target
            : null;

    private static void ShowHit(LocalBattleEffect effect, EntityParent target, bool isParry)
    {
        if (isParry)
        {
            target.Actor?.PlayParryFx();
        }
        else
        {
            LocalBattleHitHandler.AppHit(effect, target);
        }
        target.Actor?.PlayHitSound(effect.Row.hitAudio);
    }
}
