namespace Practice;

/// <summary>What the effects of skills do to those whom they touch: blows, cures, pushes, buffs; and whom they call.</summary>
internal sealed class Effects(PracticeServer server, Fight fight)
{
    private const string ThrownUp = "float";
    private const string Shaken = "hit";

    /// <summary>The base of effects that counts from a point of the scene.</summary>
    private const int AtPoint = 3;

    /// <summary>From the blow until who was thrown up stands again.</summary>
    private static readonly TimeSpan InTheAir = TimeSpan.FromSeconds(1.3);

    /// <summary>An effect has touched these.</summary>
    public void Touch(Fighter caster, Effect effect, int skill, IEnumerable<Fighter> targets, bool isFirst, Pos? pos, Package.Vector2? vector, long number)
    {
        if (TryCall(caster, effect, skill, pos))
        {
            return;
        }
        if ((EffectKind)effect.type1 == EffectKind.Blink && FindPlace(effect, pos) is { } place)
        {
            (caster.X, caster.Y) = place;
            fight.News.Tell(new BattleAction_Teleport { objId = caster.Id, toPos = new Pos { x = place.X, y = place.Y } });
            return;
        }

        var touched = targets.Where(target => MayTouch(caster, target, effect)).ToList();
        if (isFirst && touched.Count > 0)
        {
            fight.Blows.GainActPoint(caster, BattleFormulas.GainActPoint(new Rules.Fighter(caster.Attributes, false), effect.casterPoint));
        }

        var news = new BattleAction_UpdateEffect { effectId = effect.id, uniqueId = number, casterId = caster.Id, pos = pos, vector = vector };
        var results = new List<(Fighter Target, DamageResult? Blow, bool IsPushed)>();
        foreach (var target in touched)
        {
            fight.Blows.GainActPoint(target, effect.targetPoint);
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
            fight.News.Tell(news);
        }
        foreach (var (target, blow, isPushed) in results)
        {
            if (blow is { } result)
            {
                fight.Blows.Hurt(caster, target, skill, result);
                if (!result.IsMiss)
                {
                    fight.Blows.Tire(caster, target, skill, caster.FindProp(effect, skill));
                }
            }
            else if ((EffectKind)effect.type1 == EffectKind.Treat)
            {
                fight.Blows.Cure(caster, target, skill, caster.FindProp(effect, skill));
            }
            else if ((EffectKind)effect.type1 == EffectKind.Relive)
            {
                fight.Revive(target);
            }
            if (isPushed)
            {
                fight.After(effect.hitMove[1], () => fight.Buffs.Apply(caster, target, effect, skill, isFirst)); // frost would hold him where he stood
            }
            else
            {
                fight.Buffs.Apply(caster, target, effect, skill, isFirst);
            }
        }
    }

    /// <summary>A client that reckons says whom an effect has touched.</summary>
    public void Repeat(Fighter caster, Fighter? target, Effect effect, int skill, Pos? pos, BattleVertifyInfo? info)
    {
        switch ((EffectKind)effect.type1)
        {
            case EffectKind.Damage when target != null:
                fight.Blows.Repeat(caster, target, skill, caster.FindProp(effect, skill), info);
                break;
            case EffectKind.Treat when target != null:
                fight.Blows.Cure(caster, target, skill, caster.FindProp(effect, skill));
                break;
            case EffectKind.Relive:
                fight.Fighters.Where(fighter => fighter.IsDead && fighter.Camp == caster.Camp).ToList().ForEach(fight.Revive);
                break;
            default:
                if (!caster.IsDead)
                {
                    TryCall(caster, effect, skill, pos);
                }
                break;
        }
    }

    /// <summary>Some touch nobody: they call somebody to the caster's side, or change him into his pet.</summary>
    /// <returns>false for all others</returns>
    private bool TryCall(Fighter caster, Effect effect, int skill, Pos? found)
    {
        switch ((EffectKind)effect.type1)
        {
            case EffectKind.SummonPet:
                fight.CallPet(caster, skill);
                return true;
            case EffectKind.Fuse:
                fight.Become(caster, skill);
                return true;
            case EffectKind.SummonMonster:
                if (FindPlace(effect, found) is { } place)
                {
                    fight.Summon(effect.monsterId, (int)caster.Attributes[AttrType.Lv], caster.Camp, place, caster.Id);
                }
                return true;
            default:
                return false;
        }
    }

    /// <summary>Where an effect brings somebody: to a point of the scene, or to where a client has found.</summary>
    private (float X, float Y)? FindPlace(Effect effect, Pos? found) =>
        effect.@base == AtPoint ? server.Content.Point(fight.Scene, effect.summonId)
        : found != null ? (found.x, found.y)
        : null;

    private static bool MayTouch(Fighter caster, Fighter target, Effect effect) =>
        (!target.IsDead || (EffectKind)effect.type1 == EffectKind.Relive)
        && caster.IsTargetType(target, effect.targetType)
        && (!target.IsHeld(BuffType.Unconspicuous) || effect.forcePickup == 1 || target == caster)
        && ((EffectKind)effect.type1 != EffectKind.Damage || !target.IsHeld(BuffType.IgnoreFormula));

    private DamageResult Strike(Fighter caster, Fighter target, Effect effect, int skill)
    {
        fight.Minds.Announce(new CauseDamageEffectMessage(caster, target, effect.id));
        fight.Minds.Announce(new UnderDamageEffectConditionMessage(target, caster, effect.id));
        return fight.Blows.Strike(caster, target, skill, caster.FindProp(effect, skill));
    }

    /// <summary>Pushes or pulls who can't stand it, and tells how the others are shaken.</summary>
    private EffectTargetInfo ShowHit(Fighter caster, Fighter target, Effect effect, DamageResult? blow, Pos? from, BattleAction_UpdateEffect news)
    {
        var isParry = blow is { IsParry: true };
        var model = server.Content.Row<AvatarModel>(target.Info.modelId);
        bool isTooHeavy = effect.hitAction == ThrownUp && server.Random.NextDouble() >= (model?.floatProba ?? 1);
        var hit = new EffectTargetInfo { targetId = target.Id, hitAction = isTooHeavy ? Shaken : effect.hitAction, curAniPri = effect.hitActionPriority, isParry = isParry };
        if (isParry
            || effect.hitMove is not [not 0 and var metres, not 0 and var seconds, ..]
            || target.IsHeld(BuffType.Endure, BuffType.Static)
            || (target.Running is { } skill && fight.Minds.PriorityOf(skill) >= effect.hitActionPriority))
        {
            return hit;
        }

        var now = server.LinkTime.Now;
        if (target is { Managing: Managing.Knock, Push: { } last })
        {
            (target.X, target.Y) = last.PlaceAt(now); // the new one ends it there
        }
        (float x, float y) = effect.bullet == 0 && from != null ? (from.x, from.y) : (caster.X, caster.Y); // a bullet's place is that of whom it met
        float way = Math.Max(1, float.Hypot(target.X - x, target.Y - y));
        float push = Math.Max(-way, metres * 100 * (model?.hitMove ?? 1)); // below 0 it pulls
        hit.knocked = true;
        hit.oldManageState = (int)target.Managing;
        hit.toPos = new Pos { x = target.X + (target.X - x) * push / way, y = target.Y + (target.Y - y) * push / way };
        hit.mgrSn = target.ManagedAs = fight.NextKey();
        target.Managing = Managing.Knock;
        target.Thoughts.Goal = null;
        target.Thoughts.BusyUntil = now + TimeSpan.FromSeconds(seconds + 1);
        target.Thoughts.StandsUp = hit.hitAction == ThrownUp ? now + InTheAir : now;
        if (blow is not { } mortal || mortal.Damage < target.Hp) // the fallen don't slide
        {
            target.Push = new Push(hit.mgrSn, (target.X, target.Y), (hit.toPos.x, hit.toPos.y), now, TimeSpan.FromSeconds(seconds));
            (target.X, target.Y) = (hit.toPos.x, hit.toPos.y);
        }
        if (fight.WatcherOf(target) is { } watcher)
        {
            var managed = news.needManageTargets.Find(each => each.managerId == watcher.Role.Id);
            if (managed == null)
            {
                news.needManageTargets.Add(managed = new BattleAction_UpdateEffect.ManagedIds { managerId = watcher.Role.Id });
            }
            managed.managedIds.Add(target.Id);
        }
        return hit;
    }
}
