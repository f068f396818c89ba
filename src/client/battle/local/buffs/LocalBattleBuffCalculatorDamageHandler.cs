using GameData;

namespace Game;

/// <summary>Burns, poisons and the like.</summary>
internal static class LocalBattleBuffCalculatorDamageHandler
{
    /// <summary>The numbers of its trace; the caster's hit points and what it has stolen aren't among them.</summary>
    private const int TraceLength = 4;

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
        LocalBattleBlowHandler.Strike(caster, target, state.FromSkillID, attrs, state.IsCommunicateMix, (casterBuffs, targetBuffs, reckoning) =>
            GlobalBattleNetwork.Instance.SendClientDriveBattleBuffDamage(
                caster.ID, target.ID, buff.id, true, casterBuffs, targetBuffs, reckoning with { Trace = reckoning.Trace[..TraceLength] }));
    }
}
