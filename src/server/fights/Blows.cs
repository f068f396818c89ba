namespace Practice;

/// <summary>What blows and cures come to, and what they do to who gets them. The rules are the client's own.</summary>
internal sealed class Blows(PracticeServer server, Fight fight, long seed)
{
    /// <summary>The share of somebody's hit points by which a client that reckons may be out.</summary>
    private const double Tolerance = 0.2;

    /// <summary>A critical hit without a rule of its own is a common one.</summary>
    private const int NoCritDamage = 1000;

    /// <summary>A client that reckons throws the same dice.</summary>
    private readonly BattleCalculatorRandom dice = new((ulong)seed);

    private readonly BattleConstants constants = new(
        server.Content.Row<BattleConstParams>(BattleConstants.CritDamageKey)?.value ?? NoCritDamage,
        server.Content.Row<BattleConstParams>(BattleConstants.ParryReductionKey)?.value ?? 0);

    /// <summary>How hard a blow is. It counts by <see cref="Hurt"/>, when all have heard whom it pushes.</summary>
    /// <param name="template">the row of attributes that tells its strength</param>
    public DamageResult Strike(Fighter caster, Fighter target, int skill, int template) => Throw(caster, target, skill, template, server.Random.Next(1000));

    /// <summary>
    /// The client may not know yet that one of them has fallen or a pet has gone: it has thrown the dice, so they are thrown
    /// here, too.
    /// </summary>
    public void Repeat(Fighter caster, Fighter target, int skill, int template, BattleVertifyInfo? info)
    {
        var blow = Throw(caster, target, skill, template, 0); // misses aren't reported
        if (!target.IsDead)
        {
            Hurt(caster, target, skill, blow, info?.targetHp);
        }
    }

    /// <param name="left">the hit points that the client has found; they count as long as it isn't far out</param>
    public void Hurt(Fighter caster, Fighter target, int skill, DamageResult blow, long? left = null)
    {
        if (blow.Lifesteal > 0 && !caster.IsDead)
        {
            Heal(caster, caster, skill, blow.Lifesteal, BattleAction_Treat.TreatSrcType.SuckBlood);
        }
        fight.Facts.Hurt(caster, fight.PersonBehind(caster)?.Role, target, skill, Math.Min(blow.Damage, target.Hp));
        var before = target.Hp;
        target.DamageSourceID = caster.Id;
        target.Hp = blow.IsMiss ? target.Hp : Math.Max(0, target.Hp - blow.Damage);
        if (left is { } known && Math.Abs(known - target.Hp) <= target.HpLimit * Tolerance)
        {
            target.Hp = Math.Max(0, known);
        }
        fight.News.Tell(new BattleAction_Bleed
        {
            dmgSrcSoldierId = caster.Id,
            dmgSrcWrapType = caster.Kind,
            bleedSoldierId = target.Id,
            bleedSoldierWrapType = target.Kind,
            bleedHp = blow.Damage,
            hp = target.Hp,
            isCrt = blow.IsCrit,
            isParry = blow.IsParry,
            isMiss = blow.IsMiss,
        });
        if (target.IsDead)
        {
            fight.Fall(target, caster);
            return;
        }
        fight.Minds.AnnounceChange(target, AttrType.Hp, before, target.HpLimit, target.HpLimit);
        fight.Minds.AnnounceLuck(caster, target, blow);
    }

    public void Cure(Fighter caster, Fighter target, int skill, int template)
    {
        var own = SkillAttributes(caster, skill, template);
        long benefit = BattleFormulas.Heal(
            new Rules.Fighter(caster.Attributes, false),
            new Rules.Fighter(target.Attributes, target.Kind == MapObjectType.ENUM.Role),
            caster.Attributes[AttrType.SkillTreatScaleBOAtk] + own[AttrType.SkillTreatScaleBOAtk],
            caster.Attributes[AttrType.SkillTreatScaleBOHpLmt] + own[AttrType.SkillTreatScaleBOHpLmt]);
        Heal(caster, target, skill, benefit, BattleAction_Treat.TreatSrcType.Treat);
    }

    public void Heal(Fighter healer, Fighter target, int skill, long benefit, BattleAction_Treat.TreatSrcType kind)
    {
        if (benefit == 0 || target.IsDead || target.IsHeld(BuffType.Incurable))
        {
            return;
        }

        fight.Facts.Heal(healer, target, skill, benefit);
        var before = target.Hp;
        target.Hp = Math.Min(target.Hp + benefit, target.HpLimit);
        fight.News.Tell(new BattleAction_Treat
        {
            treatSrcType = kind,
            treatSrcSoldierId = healer.Id,
            treatSrcWrapType = healer.Kind,
            beTreatedSoldierId = target.Id,
            beTreatedWrapType = target.Kind,
            treatHp = benefit,
            hp = target.Hp,
        });
        fight.Minds.AnnounceChange(target, AttrType.Hp, before, target.HpLimit, target.HpLimit);
    }

    public void GainActPoint(Fighter fighter, int points)
    {
        if (fighter.Player != null)
        {
            Change(fighter, AttrType.ActPoint, points, Math.Max(0, fighter.Attributes[AttrType.ActPointLmt]));
        }
    }

    /// <summary>Some tire under blows. What they do when nothing is left of their VP is a skill of their own that waits for it.</summary>
    public void Tire(Fighter caster, Fighter target, int skill, int template)
    {
        if (!target.IsDead && target.Attributes[AttrType.VpLmt] > 0 && !target.IsHeld(BuffType.Weak))
        {
            long strength = caster.Attributes[AttrType.VpAtk] + SkillAttributes(caster, skill, template)[AttrType.VpAtk];
            ChangeVp(target, -BattleFormulas.Weaken(new Rules.Fighter(caster.Attributes, false), strength));
        }
    }

    /// <summary>In a tick; faster while it is weak.</summary>
    public void Rest(Fighter fighter)
    {
        if (!fight.IsMixed && !fighter.IsDead && fighter.Attributes[AttrType.VpLmt] > 0)
        {
            long rate = fighter.Attributes[AttrType.IdleVpResume] + (fighter.IsHeld(BuffType.Weak) ? fighter.Attributes[AttrType.VpResume] : 0);
            ChangeVp(fighter, (long)(rate * Fight.Tick.TotalSeconds));
        }
    }

    private void ChangeVp(Fighter fighter, long change) => Change(fighter, AttrType.Vp, change, fighter.Attributes.Amended(AttrType.VpLmt, AttrType.VpLmtMulAmend));

    private void Change(Fighter fighter, AttrType type, long change, long limit)
    {
        var before = fighter.Attributes[type];
        var now = Math.Clamp(before + change, 0, limit);
        if (now != before)
        {
            fighter.Attributes[type] = now;
            fight.News.Tell(fighter.DescribeAttributes(type));
            fight.Minds.AnnounceChange(fighter, type, before, limit, limit);
        }
    }

    private DamageResult Throw(Fighter caster, Fighter target, int skill, int template, int hitRoll)
    {
        var own = SkillAttributes(caster, skill, template);
        return BattleFormulas.Strike(
            new Rules.Fighter(caster.Attributes, caster.Kind is MapObjectType.ENUM.Role or MapObjectType.ENUM.Pet),
            new Rules.Fighter(target.Attributes, target.Kind == MapObjectType.ENUM.Role),
            new SkillPower
            {
                Scale = Sum(AttrType.SkillNmlDmgScale),
                Added = Sum(AttrType.SkillNmlDmgAddAmend),
                IgnoringDefence = Sum(AttrType.SkillIgnoreDefenceHurt),
                HolyOfCurrentHp = Sum(AttrType.SkillHolyDmgScaleBOCurHp),
                HolyOfHpLimit = Sum(AttrType.SkillHolyDmgScaleBOMaxHp),
            },
            constants,
            hitRoll,
            dice);

        long Sum(AttrType type) => caster.Attributes[type] + own[type];
    }

    private Attributes SkillAttributes(Fighter caster, int skill, int template)
    {
        var changes = caster.FindPower(skill)?.attrAdd ?? [];
        var own = new Attributes();
        foreach (var (type, value) in SkillGrowth.Of(template > 0 ? server.Content.Row<Attrs>(template) : null, type => Join(changes, type)))
        {
            own.Add(type, value);
        }
        return own;
    }

    private static BattleSkillAttrAdd? Join(List<BattleSkillAttrAdd> changes, AttrType type)
    {
        BattleSkillAttrAdd? sum = null;
        foreach (var change in changes)
        {
            if (change.attrType == (int)type)
            {
                sum ??= new BattleSkillAttrAdd();
                sum.multiAdd += change.multiAdd;
                sum.addiAdd += change.addiAdd;
            }
        }
        return sum;
    }
}
