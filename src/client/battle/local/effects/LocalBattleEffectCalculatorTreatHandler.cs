using Package;

namespace Game;

internal static class LocalBattleEffectCalculatorTreatHandler
{
    public static void AppTheat(LocalBattleEffect effect)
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
            var target = EntityWorld.Instance.GetEntityByID(id);
            if (!LocalAgent.GetEntityIsCurable(target, effect.IsCommunicateMix) || (target.IsUnconspicuous && effect.Row.forcePickup == 0))
            {
                continue;
            }
            var benefit = BattleCalculator.CalculateTreatment(caster.BattleBaseAttrs!, target.BattleBaseAttrs!, target.IsEntityPlayerType, attrs);
            if (benefit == 0)
            {
                continue;
            }
            if (effect.IsCommunicateMix)
            {
                GlobalBattleNetwork.Instance.SendClientDriveBattleEffectDamage(
                    caster.ID, id, effect.SkillID, effect.Row.id, bringsActPoint, true,
                    LocalAgent.MakeClientDrvBuffInfo(caster.ID), LocalAgent.MakeClientDrvBuffInfo(id), effect.BasePoint, false,
                    new BattleReckoning
                    {
                        CasterHp = caster.Hp,
                        TargetHp = LocalBattleBlowHandler.GetHealedHp(target, benefit, true),
                        HpChange = benefit,
                        Trace =
                        [
                            caster.TryAddValue(AttrType.SkillTreatScaleBOAtk, attrs),
                            caster.TryAddValue(AttrType.SkillTreatScaleBOHpLmt, attrs),
                            caster.TryAddValue(AttrType.SkillIgnoreDefenceHurt, attrs),
                        ],
                    });
            }
            LocalBattleBlowHandler.Heal(target, caster, effect.SkillID, BattleAction_Treat.TreatSrcType.Treat, benefit, effect.IsCommunicateMix);
            bringsActPoint = false;
        }
    }
}
