namespace Practice;

/// <summary>Some tire under blows. What they do when nothing is left of their VP is a skill of their own that waits for it.</summary>
public sealed partial class Fight
{
    private void Tire(Fighter caster, Fighter target, int skill, int template)
    {
        if (!target.IsDead && target.Attributes[AttrType.VpLmt] > 0 && !target.IsHeld(BuffType.Weak))
        {
            long strength = caster.Attributes[AttrType.VpAtk] + SkillAttributes(caster, skill, template)[AttrType.VpAtk];
            ChangeVp(target, -BattleFormulas.Weaken(new Rules.Fighter(caster.Attributes, false), strength));
        }
    }

    /// <summary>In a tick; faster while it is weak.</summary>
    private void Rest(Fighter fighter)
    {
        if (!IsMixed && !fighter.IsDead && fighter.Attributes[AttrType.VpLmt] > 0)
        {
            long rate = fighter.Attributes[AttrType.IdleVpResume] + (fighter.IsHeld(BuffType.Weak) ? fighter.Attributes[AttrType.VpResume] : 0);
            ChangeVp(fighter, (long)(rate * Tick.TotalSeconds));
        }
    }

    private void ChangeVp(Fighter fighter, long change)
    {
        var (before, limit) = (fighter.Attributes[AttrType.Vp], fighter.Attributes.Amended(AttrType.VpLmt, AttrType.VpLmtMulAmend));
        var now = Math.Clamp(before + change, 0, limit);
        if (now != before)
        {
            fighter.Attributes[AttrType.Vp] = now;
            TellAttributes(fighter, AttrType.Vp);
            AnnounceChange(fighter, AttrType.Vp, before, limit, limit);
        }
    }
}
