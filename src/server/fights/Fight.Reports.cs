namespace Practice;

/// <summary>
/// What the clients say. Each speaks for its own role, and for those that it watches for the server; what they find has to be
/// within reach, and done with a skill that was ready.
/// </summary>
public sealed partial class Fight
{
    /// <summary>Centimetres that somebody may have moved since it was last heard of.</summary>
    private const float Slack = 450;

    /// <summary>Centimetres that a bullet flies.</summary>
    private const float Flight = 2500;

    /// <summary>Blows of one cast.</summary>
    private const int MostStrikes = 16;

    /// <summary>The share of somebody's hit points by which a client that reckons may be out.</summary>
    private const double Tolerance = 0.2;

    /// <summary>A cast that the link has held up for so long makes the next one seem early.</summary>
    private static readonly TimeSpan LongestDelay = TimeSpan.FromSeconds(3);

    /// <summary>The last effect of a cast has landed by then.</summary>
    private static readonly TimeSpan LongestCast = TimeSpan.FromSeconds(10);

    private readonly Dictionary<(long Caster, long Number), (Effect Effect, int Skill, int Strikes)> effects = [];
    private int lastManaged;

    internal void Walk(Player player, Pos to)
    {
        if (Find(player.Role.Id) is { IsDead: false } walker)
        {
            (walker.X, walker.Y) = (to.x, to.y);
            if (!IsMixed)
            {
                Show(new MapObjectMoveNty { objId = walker.Id, toPos = to }, player);
            }
        }
    }

    internal UseSkillRes Cast(Player player, UseSkillReq ask)
    {
        if (FindActive(player) is not { } caster || caster.HasForgotten(ask.skillId))
        {
            return new UseSkillRes { skillId = ask.skillId, targetId = ask.targetId }; // he didn't know yet
        }

        var skill = Ready(caster, ask.skillId);
        var (now, due) = (server.LinkTime.Now, caster.Casts.TryGetValue(skill.id, out var last) ? last + caster.CoolDownOf(skill) : default);
        caster.Casts[skill.id] = due > now ? due : now; // who is always early has to wait in the end
        GainActPoint(caster, caster.PointsOf(skill));
        Place(caster, ask.pos, ask.vector);
        Tell(
            new BattleAction_UseSkill { skillId = skill.id, casterId = caster.Id, targetId = ask.targetId, casterVector = ask.vector, curAniPri = PriorityOf(skill) },
            except: player);
        AnnounceCast(caster, Find(ask.targetId), skill.id);
        return new UseSkillRes { skillId = skill.id, targetId = ask.targetId, curAniPri = PriorityOf(skill) };
    }

    /// <summary>Every client sees every bullet hit; only one counts.</summary>
    internal void AddEffect(Player player, AddEffectReq ask)
    {
        if (Find(ask.casterId) is not { IsDead: false } caster || !SpeaksFor(player, caster) || !isRunning)
        {
            return;
        }
        if (server.Content.Row<Effect>(ask.effectId) is not { } effect || !IsCast(caster, ask.skillId, effect))
        {
            throw new Refusal(Status.NOT_IN_CURRENT_SKILL);
        }

        int strikes = effects.GetValueOrDefault((caster.Id, ask.uniqueId)).Strikes;
        if (strikes >= MostStrikes)
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }
        effects[(caster.Id, ask.uniqueId)] = (effect, ask.skillId, strikes + 1);
        Touch(caster, effect, ask.skillId, WithinReach(caster, ask.skillId, effect, ask.targets), true, ask.pos, ask.vector, ask.uniqueId);
    }

    internal void UpdateEffect(Player player, UpdateEffectReq ask)
    {
        if (Find(ask.casterId) is not { IsDead: false } caster || !SpeaksFor(player, caster) || !isRunning)
        {
            return;
        }
        if (!effects.TryGetValue((caster.Id, ask.uniqueId), out var running) || running.Strikes >= Math.Max(running.Effect.time, MostStrikes))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        effects[(caster.Id, ask.uniqueId)] = running with { Strikes = running.Strikes + 1 };
        Touch(
            caster, running.Effect, running.Skill, WithinReach(caster, running.Skill, running.Effect, ask.targets), false, ask.pos, ask.vector, ask.uniqueId);
    }

    /// <summary>The role dashes at somebody.</summary>
    internal void Dash(Player player, AssaultReq ask)
    {
        if (FindActive(player) is { } runner)
        {
            Place(runner, ask.toPos, ask.curVector);
            Tell(new BattleAction_Assault { soldierId = runner.Id, toPos = ask.toPos, curAniPri = DashPriority }, except: player);
        }
    }

    internal void EndDash(Player player, EndAssaultReq ask)
    {
        if (Find(player.Role.Id) is { } runner)
        {
            Place(runner, ask.pos, ask.vector);
            Tell(new BattleAction_EndAssault { soldierId = runner.Id, pos = ask.pos, vector = ask.vector }, except: player);
        }
    }

    /// <summary>What has moved somebody is over.</summary>
    /// <param name="number">0 where the client began it itself</param>
    internal void EndManaging(Player player, long id, int number, Pos? pos, Package.Vector2? vector, Managing kind)
    {
        if (Find(id) is not { } moved || !SpeaksFor(player, moved) || (number != 0 && moved.ManagedAs != number) || pos == null || vector == null)
        {
            return;
        }

        (moved.ManagedAs, moved.Managing, moved.Thoughts.Goal) = (0, Managing.Nothing, null); // its client has stopped any walk, too
        Place(moved, pos, vector);
        moved.Thoughts.BusyUntil = kind == Managing.Knock ? moved.Thoughts.StandsUp : server.LinkTime.Now;
        var except = number == 0 ? player : null;
        if (kind == Managing.Knock)
        {
            Tell(new BattleAction_EndKnock { soldierId = id, pos = pos, vector = vector, mgrSn = number }, except: except);
        }
        else
        {
            Tell(new BattleAction_EndSkillManage { soldierId = id, pos = pos, vector = vector, mgrSn = number }, except: except);
        }
    }

    /// <summary>In a fight that the client moves: a blow, reckoned here once more with the same dice. Misses aren't reported.</summary>
    internal void Repeat(ClientDrvBattleEffectDmgReportReq report)
    {
        if (!IsMixed || !isRunning || FindKnown(report.fromId) is not { } caster || server.Content.Row<Effect>(report.effectId) is not { } effect)
        {
            return;
        }

        var target = FindKnown(report.toId);
        Match(caster, report.fromBuffInfos);
        if (target is { IsDead: false })
        {
            Match(target, report.toBuffInfos);
            Place(target, report.basePos, null); // nothing else tells where the client has moved it
        }
        switch ((EffectKind)effect.type1)
        {
            case EffectKind.Damage when target != null:
                Repeat(caster, target, report.skillId, FindProp(caster, effect, report.skillId), report.vertifyInfo);
                break;
            case EffectKind.Treat when target != null:
                Cure(caster, target, report.skillId, FindProp(caster, effect, report.skillId));
                break;
            case EffectKind.SummonPet when !caster.IsDead:
                CallPet(caster, report.skillId);
                break;
            case EffectKind.Fuse when !caster.IsDead:
                Become(caster, report.skillId);
                break;
            case EffectKind.SummonMonster when !caster.IsDead:
                CallMonster(caster, effect, report.basePos);
                break;
            case EffectKind.Relive:
                fighters.Values.Where(fighter => fighter.IsDead && fighter.Camp == caster.Camp).ToList().ForEach(Revive);
                break;
        }
    }

    internal void Repeat(ClientDrvBattleBuffDmgReportReq report)
    {
        if (!IsMixed || !isRunning || FindKnown(report.fromId) is not { } caster || FindKnown(report.toId) is not { } target || server.Content.Row<Buff>(report.buffId) is not { } buff)
        {
            return;
        }

        Match(caster, report.fromBuffInfos);
        Match(target, report.toBuffInfos);
        int skill = report.toBuffInfos.Find(laid => laid.buffId == buff.id)?.skillId ?? 0;
        switch ((BuffType)buff.type)
        {
            case BuffType.Damage:
                Repeat(caster, target, skill, buff.propId, report.vertifyInfo);
                break;
            case BuffType.Theat:
                Cure(caster, target, skill, buff.propId);
                break;
            case BuffType.Theat2:
                Heal(caster, target, skill, target.Attributes[AttrType.HpRestore], BattleAction_Treat.TreatSrcType.HpRestore);
                break;
        }
    }

    /// <summary>
    /// The client may not know yet that one of them has fallen or a pet has gone: it has thrown the dice, so they are thrown
    /// here, too.
    /// </summary>
    private void Repeat(Fighter caster, Fighter target, int skill, int template, BattleVertifyInfo? info)
    {
        var blow = Throw(caster, target, skill, template, dice, 0);
        if (!target.IsDead)
        {
            Hurt(caster, target, skill, blow, info?.targetHp);
        }
    }

    /// <summary>Also a pet that isn't out any more.</summary>
    private Fighter? FindKnown(long id) => Find(id) ?? resting.GetValueOrDefault(id);

    /// <summary>Null for the fallen, and when the fight is over.</summary>
    private Fighter? FindActive(Player player) => isRunning && Find(player.Role.Id) is { IsDead: false } fighter ? fighter : null;

    private Skill Ready(Fighter caster, int id)
    {
        if (caster.FindSkill(id) == null || server.Content.Row<Skill>(id) is not { } skill || !CanPay(caster, skill))
        {
            throw new Refusal(Status.SKILL_NOT_FOUND);
        }
        return IsCool(caster, skill, LongestDelay) ? skill : throw new Refusal(Status.SKILL_IN_CD);
    }

    private static bool CanPay(Fighter caster, Skill skill) => caster.Attributes[AttrType.ActPoint] + caster.PointsOf(skill) >= 0;

    /// <summary>Some aren't ready at once when their caster comes in, and some wait for others of their group.</summary>
    private bool IsCool(Fighter caster, Skill skill, TimeSpan tolerance)
    {
        var (since, wait) = caster.Casts.TryGetValue(skill.id, out var last) ? (last, caster.CoolDownOf(skill)) : (caster.CameAt, TimeSpan.FromMilliseconds(skill.initCd));
        return server.LinkTime.Now - since >= wait - tolerance
            && (skill.group == 0 || caster.Casts.All(cast => server.LinkTime.Now - cast.Value >= GroupPause(cast.Key, skill.group) - tolerance));
    }

    private TimeSpan GroupPause(int cast, int group) =>
        TimeSpan.FromMilliseconds(server.Content.Row<Skill>(cast)?.groupCd.Find(pause => pause.key == group)?.value ?? 0);

    private bool IsCast(Fighter caster, int skill, Effect effect) =>
        caster.Casts.TryGetValue(skill, out var last)
        && server.LinkTime.Now - last < LongestCast
        && (IsOf(caster, skill, effect) || server.Content.Row<Skill>(skill)?.effect.Contains(effect.id) == true);

    /// <summary>
    /// The numbers of effects that an action calls begin with that of its skill; those of a monster have all but the last two digits in
    /// common. A rune exchanges the skill for one with the rune's own number.
    /// </summary>
    private bool IsOf(Fighter caster, int skill, Effect effect)
    {
        int common = caster.Monster != null ? skill / 100 : server.Content.Row<Runes_basic>(skill)?.skillId ?? skill;
        return $"{effect.id}".StartsWith($"{common}", StringComparison.Ordinal);
    }

    private List<Fighter> WithinReach(Fighter caster, int skill, Effect effect, List<EffectTargetInfo> targets)
    {
        var row = server.Content.Row<Skill>(skill);
        float reach = Slack + (row?.reach.FirstOrDefault() ?? 0) + Math.Max(0, row?.rush ?? 0) + effect.range.Skip(1).DefaultIfEmpty().Max() + (effect.bullet > 0 ? Flight : 0);
        return [.. targets.Select(target => Find(target.targetId)).OfType<Fighter>().Distinct().Where(target => caster.DistanceTo(target) <= reach)];
    }

    private static void Place(Fighter fighter, Pos? pos, Package.Vector2? vector)
    {
        if (pos != null && float.IsFinite(pos.x) && float.IsFinite(pos.y))
        {
            (fighter.X, fighter.Y) = (pos.x, pos.y);
        }
        if (vector != null && float.IsFinite(vector.x) && float.IsFinite(vector.y))
        {
            fighter.Facing = (vector.x, vector.y);
        }
    }

    private bool SpeaksFor(Player player, Fighter fighter) => fighter.Player == player || (fighter.Player == null && WatcherOf(fighter) == player);
}
