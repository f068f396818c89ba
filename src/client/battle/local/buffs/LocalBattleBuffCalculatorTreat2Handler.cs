using GameData;
using Package;

namespace Game;

/// <summary>What the target restores by itself. Nothing keeps it from that.</summary>
internal static class LocalBattleBuffCalculatorTreat2Handler
{
    public static void AppTreat(Buff buff, EntityParent caster, EntityParent target, BuffState state)
    {
        if (!LocalAgent.GetEntityCalculatable(caster, state.IsCommunicateMix)
            || !LocalAgent.GetEntityCalculatable(target, state.IsCommunicateMix)
            || target.Hp == target.RealHpLmt)
        {
            return;
        }
        var attrs = LocalBattleBuffCalculatorHandler.GetBuffTargetTempAttr(buff, caster, state);
        var benefit = BattleCalculator.CalculateTreat2ment(target.BattleBaseAttrs!, attrs);
        LocalBattleBuffCalculatorHandler.Heal(buff, caster, target, state, BattleAction_Treat.TreatSrcType.HpRestore, benefit);
    }
}
