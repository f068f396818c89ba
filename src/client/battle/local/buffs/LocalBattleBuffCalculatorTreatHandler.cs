using GameData;
using Package;

namespace Game;

/// <summary>Healing by the caster's strength.</summary>
internal static class LocalBattleBuffCalculatorTreatHandler
{
    public static void AppTreat(Buff buff, EntityParent caster, EntityParent target, BuffState state)
    {
        if (!LocalAgent.GetEntityCalculatable(caster, state.IsCommunicateMix)
            || !LocalAgent.GetEntityIsCurable(target, state.IsCommunicateMix)
            || (target.IsUnconspicuous && buff.forceHandle == 0))
        {
            return;
        }
        var attrs = LocalBattleBuffCalculatorHandler.GetBuffCasterTempAttr(buff, caster, state);
        var benefit = BattleCalculator.CalculateTreatment(caster.BattleBaseAttrs!, target.BattleBaseAttrs!, target.IsEntityPlayerType, attrs);
        LocalBattleBuffCalculatorHandler.Heal(buff, caster, target, state, BattleAction_Treat.TreatSrcType.Treat, benefit);
    }
}
