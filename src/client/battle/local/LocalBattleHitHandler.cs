namespace Game;

/// <summary>What blows do besides the damage.</summary>
internal static class LocalBattleHitHandler
{
    public static void AppDead(long targetID)
    {
        LocalAgent.AppClearBuff(targetID);
        LocalAgent.ClearFuseDataByEntityID(targetID, true);
    }

    /// <summary>Who has no VP left is weak, as its row of conditions says.</summary>
    public static void AppWeakCalculate(EntityParent caster, EntityParent target, XDict<AttrType, long> casterTempAttrs)
    {
        if (!target.IsWeak)
        {
            var vp = target.Vp - BattleCalculator.CalculateWeak(caster.BattleBaseAttrs!, casterTempAttrs);
            target.Vp = Math.Clamp(vp, 0, target.RealVpLmt);
        }
    }

    public static void AppHit(LocalBattleEffect effect, EntityParent? target)
    {
        if (effect is { Caster: { } caster, BasePoint: { } point, Row: { hitAction.Length: > 0 } row }
            && (effect.IsAddEffect || row.cycleHit != 0)
            && target is { IsStatic: false, IsEndure: false })
        {
            target.GetSkillManager()?.ClientHandleHit(caster, row, point);
        }
    }
}
