using GameData;

namespace Game;

/// <summary>Burns, poisons and the like.</summary>
internal static class LocalBattleBuffCalculatorDamageHandler
{
    public static void AppDamage(Buff buff, EntityParent caster, EntityParent target, BuffState state)
    {
        if (!LocalAgent.GetEntityCalculatable(caster, state.IsCommunicateMix)
            || !LocalAgent.GetEntityCalculatable(target, state.IsCommunicateMix)
            || (target.IsUnconspicuous && buff.forceHandle == 0)
            || target.IsIgnoreFormula)
        {
            return;
        }
        var attrs = LocalBattleBuffCalculatorHandler.GetBuffCasterTempAttr(buff, caster, state);
        LocalBattleBlowHandler.Strike(caster, target, state.FromSkillID, attrs, state.IsCommunicateMix, (casterBuffs, targetBuffs, targetHp) =>
            GlobalBattleNetwork.Instance.SendClientDriveBattleBuffDamage(caster.ID, target.ID, buff.id, true, casterBuffs, targetBuffs, targetHp));
    }
}
