namespace Practice;

/// <summary>What effects do to those whom they touch. The rules are the client's own.</summary>
public sealed partial class Fight
{
    /// <summary>An effect has touched these.</summary>
    private void Touch(Fighter caster, Effect effect, int skill, IEnumerable<Fighter> targets, bool isFirst, Pos? pos, Package.Vector2? vector, long number)
    {
        switch ((EffectKind)effect.type1)
        {
            case EffectKind.SummonPet:
                CallPet(caster, skill);
                return;
            case EffectKind.Fuse:
                Become(caster, skill);
                return;
            case EffectKind.SummonMonster:
                CallMonster(caster, effect, pos);
                return;
            case EffectKind.Blink when FindPlace(effect, pos) is { } place:
                (caster.X, caster.Y) = place;
                Tell(new BattleAction_Teleport { objId = caster.Id, toPos = new Pos { x = place.X, y = place.Y } });
                return;
        }

        var touched = targets.Where(target => MayTouch(caster, target, effect)).ToList();
        if (isFirst && touched.Count > 0)
        {
            GainActPoint(caster, BattleFormulas.GainActPoint(new Rules.Fighter(caster.Attributes, false), effect.casterPoint));
        }

        var news = new BattleAction_UpdateEffect { effectId = effect.id, uniqueId = number, casterId = caster.Id, pos = pos, vector = vector };
        var results = new List<(Fighter Target, DamageResult? Blow, bool IsPushed)>();
        foreach (var target in touched)
        {
            GainActPoint(target, effect.targetPoint);
            var blow = (EffectKind)effect.type1 == EffectKind.Damage ? Strike(caster, target, effect, skill) : (DamageResult?)null;
            EffectTargetInfo? hit = null;
            if (blow is not { IsMiss: true } && (EffectKind)effect.type1 is EffectKind.Damage or EffectKind.Hit && (isFirst || effect.cycleHit != 0))
            {
                news.targets.Add(hit = ShowHit(caster, target, effect, blow, pos, news));
            }
            results.Add((target, blow, hit is { knocked: true }));
        }
        if (news.targets.Count > 0)
        {
            Tell(news);
        }
        foreach (var (target, blow, isPushed) in results)
        {
            if (blow is { } result)
            {
                Hurt(caster, target, skill, result);
                if (!result.IsMiss)
                {
                    Tire(caster, target, skill, FindProp(caster, effect, skill));
                }
            }
            else if ((EffectKind)effect.type1 == EffectKind.Treat)
            {
                Cure(caster, target, skill, FindProp(caster, effect, skill));
            }
            else if ((EffectKind)effect.type1 == EffectKind.Relive)
            {
                Revive(target);
            }
            if (isPushed)
            {
                After(effect.hitMove[1], () => ChangeBuffs(caster, target, effect, skill, isFirst)); // frost would hold him where he stood
            }
            else
            {
                ChangeBuffs(caster, target, effect, skill, isFirst);
            }
        }
    }

    private DamageResult Strike(Fighter caster, Fighter target, Effect effect, int skill)
    {
        Announce(new CauseDamageEffectMessage(caster, target, effect.id));
        Announce(new UnderDamageEffectConditionMessage(target, caster, effect.id));
        return Throw(caster, target, skill, FindProp(caster, effect, skill), dice, server.Random.Next(1000));
    }

    /// <summary>By a burn: nothing else comes with it.</summary>
    private void Strike(Fighter caster, Fighter target, int skill, int template)
    {
        if (!target.IsDead)
        {
            Hurt(caster, target, skill, Throw(caster, target, skill, template, dice, server.Random.Next(1000)));
        }
    }

    private DamageResult Throw(Fighter caster, Fighter target, int skill, int template, BattleCalculatorRandom dice, int hitRoll)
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

    /// <param name="left">the hit points that the client has found; they count as long as it isn't far out</param>
    private void Hurt(Fighter caster, Fighter target, int skill, DamageResult blow, long? left = null)
    {
        if (blow.Lifesteal > 0 && !caster.IsDead)
        {
            Heal(caster, caster, skill, blow.Lifesteal, BattleAction_Treat.TreatSrcType.SuckBlood);
        }
        Facts.Hurt(caster, PersonBehind(caster)?.Role, target, skill, Math.Min(blow.Damage, target.Hp));
        var before = target.Hp;
        target.DamageSourceID = caster.Id;
        target.Hp = blow.IsMiss ? target.Hp : Math.Max(0, target.Hp - blow.Damage);
        if (left is { } known && Math.Abs(known - target.Hp) <= target.HpLimit * Tolerance)
        {
            target.Hp = Math.Max(0, known);
        }
        Tell(new BattleAction_Bleed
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
            Fall(target, caster);
            return;
        }
        AnnounceChange(target, AttrType.Hp, before, target.HpLimit, target.HpLimit);
        AnnounceLuck(caster, target, blow);
    }

    /// <summary>A wound that nothing lessens.</summary>
    public void Hurt(Fighter by, Fighter target, long damage) => Hurt(by, target, 0, new DamageResult { ExactDamage = damage });

    /// <summary>Without a skill.</summary>
    public void Heal(Fighter healer, Fighter target, long benefit) => Heal(healer, target, 0, benefit, BattleAction_Treat.TreatSrcType.Treat);

    private void Cure(Fighter caster, Fighter target, int skill, int template)
    {
        var own = SkillAttributes(caster, skill, template);
        long benefit = BattleFormulas.Heal(
            new Rules.Fighter(caster.Attributes, false),
            new Rules.Fighter(target.Attributes, target.Kind == MapObjectType.ENUM.Role),
            caster.Attributes[AttrType.SkillTreatScaleBOAtk] + own[AttrType.SkillTreatScaleBOAtk],
            caster.Attributes[AttrType.SkillTreatScaleBOHpLmt] + own[AttrType.SkillTreatScaleBOHpLmt]);
        Heal(caster, target, skill, benefit, BattleAction_Treat.TreatSrcType.Treat);
    }

    private void Heal(Fighter healer, Fighter target, int skill, long benefit, BattleAction_Treat.TreatSrcType kind)
    {
        if (benefit == 0 || target.IsDead || target.IsHeld(BuffType.Incurable))
        {
            return;
        }

        Facts.Heal(healer, target, skill, benefit);
        var before = target.Hp;
        target.Hp = Math.Min(target.Hp + benefit, target.HpLimit);
        Tell(new BattleAction_Treat
        {
            treatSrcType = kind,
            treatSrcSoldierId = healer.Id,
            treatSrcWrapType = healer.Kind,
            beTreatedSoldierId = target.Id,
            beTreatedWrapType = target.Kind,
            treatHp = benefit,
            hp = target.Hp,
        });
        AnnounceChange(target, AttrType.Hp, before, target.HpLimit, target.HpLimit);
    }

    private void ChangeBuffs(Fighter caster, Fighter target, Effect effect, int skill, bool isFirst)
    {
        int level = caster.FindPower(skill)?.skillLv ?? 1;
        foreach (int buff in effect.addLoopBuff.Concat(effect.gradeAddLoopBuffId.Where(pair => pair.key == level).Select(pair => pair.value)))
        {
            Lay(buff, caster, target, skill, effect.element);
        }
        if (!isFirst)
        {
            return;
        }
        foreach (int buff in effect.addBuff.Concat(effect.gradeAddBuffId.Where(pair => pair.key == level).Select(pair => pair.value)))
        {
            Lay(buff, caster, target, skill, effect.element);
        }
        foreach (var laid in target.Buffs.Where(laid => effect.removeBuff.Contains(laid.Row.id)).ToList())
        {
            TakeOff(target, laid);
        }
    }

    private static bool MayTouch(Fighter caster, Fighter target, Effect effect) =>
        (!target.IsDead || (EffectKind)effect.type1 == EffectKind.Relive)
        && caster.IsTargetType(target, effect.targetType)
        && (!target.IsHeld(BuffType.Unconspicuous) || effect.forcePickup == 1 || target == caster)
        && ((EffectKind)effect.type1 != EffectKind.Damage || !target.IsHeld(BuffType.IgnoreFormula));

    private static int FindProp(Fighter caster, Effect effect, int skill)
    {
        int level = caster.FindPower(skill)?.skillLv ?? 1;
        return (caster.Monster == null ? effect.rolePropId.Find(pair => pair.key == level)?.value : null) ?? effect.propId;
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

    private void GainActPoint(Fighter fighter, int points)
    {
        var (before, limit) = (fighter.Attributes[AttrType.ActPoint], Math.Max(0, fighter.Attributes[AttrType.ActPointLmt]));
        long now = Math.Clamp(before + points, 0, limit);
        if (fighter.Player != null && now != before)
        {
            fighter.Attributes[AttrType.ActPoint] = now;
            TellAttributes(fighter, AttrType.ActPoint);
            AnnounceChange(fighter, AttrType.ActPoint, before, limit, limit);
        }
    }
}
