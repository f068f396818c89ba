namespace Practice;

/// <summary>
/// What the clients say of a fight. Each speaks for its own role, and for those that it watches for the server; what they find
/// has to be within reach, and done with a skill that was ready.
/// </summary>
internal sealed class ClientReports(PracticeServer server, Fight fight)
{
    /// <summary>Centimetres that somebody may have moved since it was last heard of.</summary>
    public const float Slack = 450;

    /// <summary>Centimetres that a bullet flies.</summary>
    private const float Flight = 2500;

    /// <summary>Blows of one cast.</summary>
    private const int MostStrikes = 16;

    private const int DashPriority = 5;

    /// <summary>A cast that the link has held up for so long makes the next one seem early.</summary>
    private static readonly TimeSpan LongestDelay = TimeSpan.FromSeconds(3);

    /// <summary>The last effect of a cast has landed by then.</summary>
    private static readonly TimeSpan LongestCast = TimeSpan.FromSeconds(10);

    private readonly Dictionary<(long Caster, long Number), (Effect Effect, int Skill, int Strikes)> effects = [];

    public void Walk(Player player, Pos to)
    {
        if (fight.Find(player.Role.Id) is { IsDead: false } walker)
        {
            (walker.X, walker.Y) = (to.x, to.y);
            if (!fight.IsMixed)
            {
                fight.News.Show(new MapObjectMoveNty { objId = walker.Id, toPos = to }, player);
            }
        }
    }

    public UseSkillRes Cast(Player player, UseSkillReq ask)
    {
        if (fight.FindActive(player) is not { } caster || caster.HasForgotten(ask.skillId))
        {
            return new UseSkillRes { skillId = ask.skillId, targetId = ask.targetId }; // he didn't know yet
        }

        var skill = Ready(caster, ask.skillId);
        var (now, due) = (server.LinkTime.Now, caster.Casts.TryGetValue(skill.id, out var last) ? last + caster.CoolDownOf(skill) : default);
        caster.Casts[skill.id] = due > now ? due : now; // who is always early has to wait in the end
        fight.Blows.GainActPoint(caster, caster.PointsOf(skill));
        Place(caster, ask.pos, ask.vector);
        fight.News.Tell(
            new BattleAction_UseSkill { skillId = skill.id, casterId = caster.Id, targetId = ask.targetId, casterVector = ask.vector, curAniPri = fight.Minds.PriorityOf(skill) },
            except: player);
        fight.Minds.AnnounceCast(caster, fight.Find(ask.targetId), skill.id);
        return new UseSkillRes { skillId = skill.id, targetId = ask.targetId, curAniPri = fight.Minds.PriorityOf(skill) };
    }

    /// <summary>Every client sees every bullet hit; only one counts.</summary>
    public void AddEffect(Player player, AddEffectReq ask)
    {
        if (fight.Find(ask.casterId) is not { IsDead: false } caster || !SpeaksFor(player, caster) || !fight.IsRunning)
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
        fight.Effects.Touch(caster, effect, ask.skillId, WithinReach(caster, ask.skillId, effect, ask.targets), true, ask.pos, ask.vector, ask.uniqueId);
    }

    public void UpdateEffect(Player player, UpdateEffectReq ask)
    {
        if (fight.Find(ask.casterId) is not { IsDead: false } caster || !SpeaksFor(player, caster) || !fight.IsRunning)
        {
            return;
        }
        if (!effects.TryGetValue((caster.Id, ask.uniqueId), out var running) || running.Strikes >= Math.Max(running.Effect.time, MostStrikes))
        {
            throw new Refusal(Status.ILLEGAL_ACTION);
        }

        effects[(caster.Id, ask.uniqueId)] = running with { Strikes = running.Strikes + 1 };
        fight.Effects.Touch(
            caster, running.Effect, running.Skill, WithinReach(caster, running.Skill, running.Effect, ask.targets), false, ask.pos, ask.vector, ask.uniqueId);
    }

    /// <summary>The role dashes at somebody.</summary>
    public void Dash(Player player, AssaultReq ask)
    {
        if (fight.FindActive(player) is { } runner)
        {
            Place(runner, ask.toPos, ask.curVector);
            fight.News.Tell(new BattleAction_Assault { soldierId = runner.Id, toPos = ask.toPos, curAniPri = DashPriority }, except: player);
        }
    }

    public void EndDash(Player player, EndAssaultReq ask)
    {
        if (fight.Find(player.Role.Id) is { } runner)
        {
            Place(runner, ask.pos, ask.vector);
            fight.News.Tell(new BattleAction_EndAssault { soldierId = runner.Id, pos = ask.pos, vector = ask.vector }, except: player);
        }
    }

    /// <summary>What has moved somebody is over.</summary>
    /// <param name="number">0 where the client began it itself</param>
    public void EndManaging(Player player, long id, int number, Pos? pos, Package.Vector2? vector, Managing kind)
    {
        if (fight.Find(id) is not { } moved || !SpeaksFor(player, moved) || (number != 0 && moved.ManagedAs != number) || pos == null || vector == null)
        {
            return;
        }

        (moved.ManagedAs, moved.Managing, moved.Thoughts.Goal) = (0, Managing.Nothing, null); // its client has stopped any walk, too
        Place(moved, pos, vector);
        moved.Thoughts.BusyUntil = kind == Managing.Knock ? moved.Thoughts.StandsUp : server.LinkTime.Now;
        var except = number == 0 ? player : null;
        if (kind == Managing.Knock)
        {
            fight.News.Tell(new BattleAction_EndKnock { soldierId = id, pos = pos, vector = vector, mgrSn = number }, except: except);
        }
        else
        {
            fight.News.Tell(new BattleAction_EndSkillManage { soldierId = id, pos = pos, vector = vector, mgrSn = number }, except: except);
        }
    }

    /// <summary>In a fight that the client moves: a blow, reckoned here once more with the same dice. Misses aren't reported.</summary>
    public void Repeat(ClientDrvBattleEffectDmgReportReq report)
    {
        if (!fight.IsMixed || !fight.IsRunning || fight.FindKnown(report.fromId) is not { } caster || server.Content.Row<Effect>(report.effectId) is not { } effect)
        {
            return;
        }

        var target = fight.FindKnown(report.toId);
        fight.Buffs.Match(caster, report.fromBuffInfos);
        if (target is { IsDead: false })
        {
            fight.Buffs.Match(target, report.toBuffInfos);
            Place(target, report.basePos, null); // nothing else tells where the client has moved it
        }
        fight.Effects.Repeat(caster, target, effect, report.skillId, report.basePos, report.vertifyInfo);
    }

    public void Repeat(ClientDrvBattleBuffDmgReportReq report)
    {
        if (!fight.IsMixed || !fight.IsRunning || fight.FindKnown(report.fromId) is not { } caster || fight.FindKnown(report.toId) is not { } target || server.Content.Row<Buff>(report.buffId) is not { } buff)
        {
            return;
        }

        fight.Buffs.Match(caster, report.fromBuffInfos);
        fight.Buffs.Match(target, report.toBuffInfos);
        int skill = report.toBuffInfos.Find(laid => laid.buffId == buff.id)?.skillId ?? 0;
        switch ((BuffType)buff.type)
        {
            case BuffType.Damage:
                fight.Blows.Repeat(caster, target, skill, buff.propId, report.vertifyInfo);
                break;
            case BuffType.Theat:
                fight.Blows.Cure(caster, target, skill, buff.propId);
                break;
            case BuffType.Theat2:
                fight.Blows.Heal(caster, target, skill, target.Attributes[AttrType.HpRestore], BattleAction_Treat.TreatSrcType.HpRestore);
                break;
        }
    }

    private Skill Ready(Fighter caster, int id)
    {
        if (caster.FindSkill(id) == null || server.Content.Row<Skill>(id) is not { } skill || !caster.CanPay(skill))
        {
            throw new Refusal(Status.SKILL_NOT_FOUND);
        }
        return caster.IsCool(skill, server.Content, server.LinkTime.Now, LongestDelay) ? skill : throw new Refusal(Status.SKILL_IN_CD);
    }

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
        return [.. targets.Select(target => fight.Find(target.targetId)).OfType<Fighter>().Distinct().Where(target => caster.DistanceTo(target) <= reach)];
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

    private bool SpeaksFor(Player player, Fighter fighter) => fighter.Player == player || (fighter.Player == null && fight.WatcherOf(fighter) == player);
}
