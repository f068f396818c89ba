namespace Practice;

/// <summary>
/// Skills that wait for something, also those of players: a blow, little health, the beginning. Where the client moves
/// everybody, it sees to them itself.
/// </summary>
internal sealed partial class Minds
{
    /// <summary>Whoever has waited for it acts.</summary>
    public void Announce(ConditionMessage news)
    {
        if (fight.IsMixed || !fight.IsRunning)
        {
            return;
        }
        foreach (var fighter in fight.Fighters)
        {
            foreach (var known in fighter.Info.battleInfo.skills)
            {
                if (server.Content.Row<Skill>(known.skillId) is { type3: ConditionCheck.CounterSkill } skill
                    && server.Content.Row<Condition>(skill.conditionId) is { } condition
                    && ConditionCheck.Holds(server.Content, condition, news, fighter))
                {
                    Answer(fighter, skill, condition.delay);
                }
            }
        }
    }

    public void AnnounceEntry(Fighter fighter) => Announce(new ConditionMessage(ConditionType.EnterBattleField, fighter));

    public void AnnounceChange(Fighter fighter, AttrType type, long oldValue, long oldLimit, long limit)
    {
        var value = fighter.Attributes[type];
        if ((oldValue, oldLimit) != (value, limit))
        {
            Announce(new AttrChangeConditionMessage(fighter, type, (double)oldValue / oldLimit, (double)value / limit, oldValue, value));
        }
    }

    public void AnnounceCast(Fighter caster, Fighter? target, int skill)
    {
        Announce(new UseSkillConditionMessage(caster, target, skill));
        if (target != null)
        {
            Announce(new BecameSkillTargetConditionMessage(target, caster, skill));
        }
    }

    /// <summary>What made a blow a special one.</summary>
    public void AnnounceLuck(Fighter caster, Fighter target, DamageResult blow)
    {
        if (blow.IsMiss)
        {
            Announce(new CauseMissConditionMessage(caster, target));
            Announce(new UnderMissConditionMessage(target, caster));
        }
        if (blow.IsCrit)
        {
            Announce(new CauseCritConditionMessage(caster, target));
            Announce(new UnderCritConditionMessage(target, caster));
        }
        if (blow.IsParry)
        {
            Announce(new CauseParryConditionMessage(caster, target));
            Announce(new UnderParryConditionMessage(target, caster));
        }
    }

    /// <param name="delay">milliseconds</param>
    private void Answer(Fighter fighter, Skill skill, int delay)
    {
        if (delay > 0)
        {
            fight.After(delay * 0.001, () => Answer(fighter, skill, 0));
        }
        else if (fight.Find(fighter.Id) == fighter && !fighter.IsDead && fighter.FindSkill(skill.id) != null && IsReady(fighter, skill))
        {
            Answer(fighter, skill);
        }
    }

    /// <summary>One without an action goes on beside whatever its caster does. Others give way to what is stronger.</summary>
    private void Answer(Fighter fighter, Skill skill)
    {
        if (skill.attAction.Length > 0)
        {
            if (fighter.Running is not { } running || PriorityOf(running) < PriorityOf(skill))
            {
                Cast(fighter, skill, skill.autoAim == 1 ? FindEnemy(fighter) ?? fighter : fighter);
            }
            return;
        }

        fighter.Casts[skill.id] = server.LinkTime.Now;
        fight.Blows.GainActPoint(fighter, fighter.PointsOf(skill));
        // Its player's client finds whom it touches in any case; for others somebody must be asked to, and lets them stand for it.
        fighter.Thoughts.Goal = null;
        TellCast(fighter, fighter, skill, new Package.Vector2(), fighter.Player == null ? fight.NextKey() : 0);
        AnnounceCast(fighter, fighter, skill.id);
    }
}
