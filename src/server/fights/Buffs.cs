using Records;

namespace Practice;

/// <summary>What stays on people after a blow: states, more or less of an attribute, burns.</summary>
internal sealed class Buffs(PracticeServer server, Fight fight)
{
    private const int AddsTime = 1;
    private const int BeginsAgain = 2;

    /// <summary>Those of one moment: whoever falls by what he carries can call others.</summary>
    private readonly List<Fighter> carriers = [];

    /// <summary>Buffs that hold somebody in a state, and how its beginning and end are told.</summary>
    private static readonly Dictionary<BuffType, (Func<long, Record> Begin, Func<long, Record> End)> states = new()
    {
        [BuffType.Taunt] = (id => new BattleAction_Taunt { soldierId = id }, id => new BattleAction_EndTaunt { soldierId = id }),
        [BuffType.Fix] = (id => new BattleAction_Fix { soldierId = id }, id => new BattleAction_EndFix { soldierId = id }),
        [BuffType.Static] = (id => new BattleAction_Static { soldierId = id }, id => new BattleAction_EndStatic { soldierId = id }),
        [BuffType.Endure] = (id => new BattleAction_SuperArmor { soldierId = id }, id => new BattleAction_EndSuperArmor { soldierId = id }),
        [BuffType.IgnoreFormula] = (id => new BattleAction_IgnoreDmgFormula { soldierId = id }, id => new BattleAction_EndIgnoreDmgFormula { soldierId = id }),
        [BuffType.CloseRenderer] = (id => new BattleAction_CloseRenderer { soldierId = id }, id => new BattleAction_EndCloseRenderer { soldierId = id }),
        [BuffType.MoveCast] = (id => new BattleAction_MoveCast { soldierId = id }, id => new BattleAction_EndMoveCast { soldierId = id }),
        [BuffType.Dizzy] = (id => new BattleAction_Stun { soldierId = id }, id => new BattleAction_EndStun { soldierId = id }),
        [BuffType.Unconspicuous] = (id => new BattleAction_AtkProof { soldierId = id }, id => new BattleAction_EndAtkProof { soldierId = id }),
        [BuffType.Weak] = (id => new BattleAction_Weak { soldierId = id }, id => new BattleAction_EndWeak { soldierId = id }),
        [BuffType.Incurable] = (id => new BattleAction_Incurable { soldierId = id }, id => new BattleAction_EndIncurable { soldierId = id }),
    };

    /// <summary>Attributes that no blow has brought, so a client that reckons has to hear of them, too.</summary>
    /// <param name="times">-1 takes it back</param>
    public void Grant(Fighter fighter, int template, int times)
    {
        if (server.Content.Row<Attrs>(template) is { } gift)
        {
            fighter.Attributes.Add(gift, times);
            fight.News.TellAll(fighter.DescribeAttributes([.. gift.attrs.Select(static type => (AttrType)type)]));
            Limit(fighter);
        }
    }

    /// <summary>What an effect lays on and takes off.</summary>
    public void Apply(Fighter caster, Fighter target, Effect effect, int skill, bool isFirst)
    {
        int level = caster.LevelOf(skill);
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
        TakeOff(target, laid => effect.removeBuff.Contains(laid.Row.id));
    }

    /// <summary>Whoever falls or changes his body carries none any more.</summary>
    public void TakeOff(Fighter target) => TakeOff(target, static _ => true);

    /// <summary>The buffs that a client says somebody carries, where it lays them on itself.</summary>
    public void Match(Fighter fighter, List<ClientDrvBuffInfo> said)
    {
        TakeOff(fighter, laid => !said.Exists(info => info.buffId == laid.Row.id));
        foreach (var info in said.Where(info => !fighter.Buffs.Exists(laid => laid.Row.id == info.buffId)))
        {
            if (server.Content.Row<Buff>(info.buffId) is { } buff)
            {
                var laid = new LaidBuff(buff, fight.Find(info.casterId) ?? fighter, info.skillId) { Ends = DateTime.MaxValue };
                fighter.Buffs.Add(laid);
                Lend(fighter, laid);
                Change(fighter, laid, 1);
            }
        }
    }

    /// <summary>What has run out goes; burns, cures and auras strike again, and the weary rest.</summary>
    public void Pass()
    {
        var now = server.LinkTime.Now;
        carriers.Clear();
        carriers.AddRange(fight.Fighters);
        foreach (var fighter in carriers)
        {
            fight.Blows.Rest(fighter);
            for (int i = fighter.Buffs.Count - 1; i >= 0 && i < fighter.Buffs.Count; i--)
            {
                var laid = fighter.Buffs[i];
                if (laid.Ends <= now)
                {
                    TakeOff(fighter, laid);
                }
                else if (laid.Row.interval > 0 && laid.StrikesAgain <= now)
                {
                    laid.StrikesAgain += TimeSpan.FromMilliseconds(laid.Row.interval);
                    Burn(fighter, laid);
                }
            }
        }
    }

    private void Lay(int id, Fighter caster, Fighter target, int skill, int element)
    {
        if (server.Content.Row<Buff>(id) is not { } buff
            || target.IsDead
            || !BattleFormulas.DoesBuffTake(Control(caster, element), buff.buffProp, server.Random.Next(1000))
            || target.Buffs.Exists(laid => laid.Row.resist.Contains(buff.type) || laid.Row.resistId.Contains(buff.id)))
        {
            return;
        }

        TakeOff(target, laid => GivesWay(laid.Row, buff));
        var time = TimeSpan.FromMilliseconds(BattleFormulas.BuffTime(Control(caster, element), Control(target, element), buff.time));
        if (target.Buffs.Find(laid => laid.Row.id == buff.id) is { } running)
        {
            running.Ends = (buff.overlayModeId == AddsTime ? running.Ends : server.LinkTime.Now) + time;
            return;
        }

        var news = new LaidBuff(buff, caster, skill) { Ends = server.LinkTime.Now + time, StrikesAgain = server.LinkTime.Now + TimeSpan.FromMilliseconds(buff.interval) };
        target.Buffs.Add(news);
        Lend(target, news);
        Change(target, news, 1);
        if (states.TryGetValue((BuffType)buff.type, out var state))
        {
            fight.News.Tell(state.Begin(target.Id));
        }
        fight.News.Tell(new BattleAction_AddBuff { casterId = caster.Id, targetId = target.Id, buffId = buff.id, dueTime = (int)time.TotalMilliseconds });
        fight.Minds.Announce(new AddBuffConditionMessage(target, buff.id));
        if (buff.immediateEffect == 1 || (BuffType)buff.type == BuffType.Aura)
        {
            Burn(target, news);
        }
    }

    private void TakeOff(Fighter target, Func<LaidBuff, bool> isMeant)
    {
        foreach (var laid in target.Buffs.Where(isMeant).ToList())
        {
            TakeOff(target, laid);
        }
    }

    private void TakeOff(Fighter target, LaidBuff laid)
    {
        if (!target.Buffs.Remove(laid))
        {
            return;
        }

        TakeBack(target, laid);
        Change(target, laid, -1);
        if (states.TryGetValue((BuffType)laid.Row.type, out var state) && !target.IsDead && !target.Buffs.Exists(other => other.Row.type == laid.Row.type))
        {
            fight.News.Tell(state.End(target.Id));
        }
        fight.News.Tell(new BattleAction_RemoveBuff { targetId = target.Id, buffId = laid.Row.id });
    }

    /// <summary>As strong as the skill by which the buff came.</summary>
    private void Lend(Fighter target, LaidBuff laid)
    {
        if (laid.Row.tempSkill > 0 && target.FindSkill(laid.Row.tempSkill) == null)
        {
            laid.IsLending = true;
            var power = laid.Caster.FindPower(laid.Skill);
            var skill = new BattleSkillInfo { skillId = laid.Row.tempSkill, skillLv = power?.skillLv ?? 1, attrAdd = { power?.attrAdd ?? [] } };
            target.Learn(skill);
            fight.News.Tell(new BattleAction_AddSkill { soldierId = target.Id, skillInfo = skill });
        }
    }

    private void TakeBack(Fighter target, LaidBuff laid)
    {
        if (laid.IsLending && target.Forget(laid.Row.tempSkill))
        {
            fight.News.Tell(new BattleAction_RemoveSkill { soldierId = target.Id, skillId = laid.Row.tempSkill });
        }
    }

    private static bool GivesWay(Buff laid, Buff news) =>
        laid.cover.Contains(news.type)
        || laid.coverId.Contains(news.id)
        || news.delete.Contains(laid.type)
        || (laid.id == news.id && news.overlayModeId is not (AddsTime or BeginsAgain));

    private void Burn(Fighter target, LaidBuff laid)
    {
        if (fight.IsMixed)
        {
            return; // the client tells when it does
        }
        bool isSpared = laid.Caster.IsDead || (target.IsHeld(BuffType.Unconspicuous) && laid.Row.forceHandle == 0);
        switch ((BuffType)laid.Row.type)
        {
            case BuffType.Damage when !isSpared && !target.IsDead && !target.IsHeld(BuffType.IgnoreFormula):
                fight.Blows.Hurt(laid.Caster, target, laid.Skill, fight.Blows.Strike(laid.Caster, target, laid.Skill, laid.Row.propId));
                break;
            case BuffType.Theat when !isSpared:
                fight.Blows.Cure(laid.Caster, target, laid.Skill, laid.Row.propId);
                break;
            case BuffType.Theat2:
                fight.Blows.Heal(laid.Caster, target, laid.Skill, target.Attributes[AttrType.HpRestore], BattleAction_Treat.TreatSrcType.HpRestore);
                break;
            case BuffType.Aura:
                Radiate(target, laid.Row.tempSkill);
                break;
        }
    }

    /// <summary>The skill of an aura meets all who are near who carries it.</summary>
    private void Radiate(Fighter carrier, int skill)
    {
        var here = new Pos { x = carrier.X, y = carrier.Y };
        var ahead = new Package.Vector2 { x = carrier.Facing.X, y = carrier.Facing.Y };
        foreach (var effect in (server.Content.Row<Skill>(skill)?.effect ?? []).Select(server.Content.Row<Effect>).OfType<Effect>())
        {
            fight.Effects.Touch(carrier, effect, skill, fight.Fighters.Where(other => other.DistanceTo(carrier) <= effect.range.ElementAtOrDefault(1)).ToList(), true, here, ahead, 0);
        }
    }

    /// <summary>The attributes that it gives to who carries it, and to who has laid it on.</summary>
    private void Change(Fighter target, LaidBuff laid, int times)
    {
        if ((BuffType)laid.Row.type is < BuffType.Taunt or > BuffType.Incurable or BuffType.Drain)
        {
            return;
        }
        int level = laid.Caster.LevelOf(laid.Skill);
        int forCaster = PropOf(laid.Caster, laid.Row.rolePropId.ConvertAll(row => (row.key, row.value)), laid.Row.propId, level);
        int forTarget = PropOf(target, laid.Row.roleTargetPropId.ConvertAll(row => (row.key, row.value)), laid.Row.targetPropId, level);
        laid.Caster.Attributes.Add(server.Content.Row<Attrs>(forCaster), times);
        target.Attributes.Add(server.Content.Row<Attrs>(forTarget), times);
        TellChanges(laid.Caster, forCaster);
        TellChanges(target, forTarget);
        Limit(target);
    }

    /// <summary>Roles and pets can have rows by the level of the skill; a level without one gives them nothing.</summary>
    private static int PropOf(Fighter fighter, List<(int Level, int Prop)> byLevel, int prop, int level) =>
        fighter.Monster != null || byLevel.Count == 0 ? prop : byLevel.Find(row => row.Level == level).Prop;

    /// <summary>Nobody has more hit points than his limit.</summary>
    private void Limit(Fighter fighter)
    {
        var attributes = fighter.Attributes;
        long limit = attributes.Amended(AttrType.HpLmt, AttrType.HpLmtMulAmend);
        if (limit == fighter.HpLimit)
        {
            return;
        }

        var (hp, before) = (fighter.Hp, fighter.HpLimit);
        attributes[AttrType.RealHpLmt] = limit;
        fighter.Hp = Math.Min(hp, limit);
        fight.News.Tell(new BattleAction_LegalizeHp
        {
            soldierId = fighter.Id,
            hp = fighter.Hp,
            hpLmt = attributes[AttrType.HpLmt],
            hpLmtMulAmend = (int)attributes[AttrType.HpLmtMulAmend],
        });
        fight.Minds.AnnounceChange(fighter, AttrType.Hp, hp, before, limit);
    }

    private void TellChanges(Fighter fighter, int template)
    {
        if (server.Content.Row<Attrs>(template) is { } changed)
        {
            fight.News.Tell(fighter.DescribeAttributes([.. changed.attrs.Select(type => (AttrType)type)]));
        }
    }

    /// <summary>Water and thunder have more hold on some.</summary>
    private static BuffCtrlAttrs Control(Fighter fighter, int element)
    {
        return element switch
        {
            1 => Of(AttrType.WaterBuffAddProbAddAmend, AttrType.WaterBuffDurTimeAddAmend),
            2 => Of(AttrType.ThunderBuffAddProbAddAmend, AttrType.ThunderBuffDurTimeAddAmend),
            _ => new BuffCtrlAttrs(element),
        };

        BuffCtrlAttrs Of(AttrType chance, AttrType time) => new(element)
        {
            AddProbAddAmend = (int)fighter.Attributes[chance],
            DurTimeAddAmend = (int)fighter.Attributes[time],
        };
    }
}
