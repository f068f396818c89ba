namespace Practice;

/// <summary>
/// Those whom nobody plays go to who is nearest and strike. The server knows no walls: it only says what they do, and one of
/// the clients finds whom they touch.
/// </summary>
public sealed partial class Fight
{
    private const int ActiveSkill = 1;

    /// <summary>Centimetres by which somebody has to move before one who follows turns.</summary>
    private const float TurnsAfter = 60;

    /// <summary>Centimetres that people leave between each other, and the sides from which they come to an enemy; more where there is room for more.</summary>
    private const float Elbowroom = 80;
    private const int Sides = 8;

    private const int DashPriority = 5;

    private const string ThrownUp = "float";
    private const string Shaken = "hit";

    /// <summary>From the blow until who was thrown up stands again.</summary>
    private static readonly TimeSpan InTheAir = TimeSpan.FromSeconds(1.3);

    /// <summary>Centimetres within which who walks his way sees a foe, and a taunt is heard.</summary>
    private const float Sight = 900;

    /// <summary>A client that doesn't tell the end of a cast has lost its link: the longest action takes 5 s.</summary>
    private static readonly TimeSpan LongestAction = TimeSpan.FromSeconds(7);

    /// <summary>Those of one moment: what they do can call others.</summary>
    private readonly List<Fighter> thinking = [];

    private void Think()
    {
        if (IsMixed)
        {
            return;
        }
        thinking.Clear();
        thinking.AddRange(fighters.Values);
        foreach (var fighter in thinking)
        {
            if (fighter is { Player: null, IsDead: false })
            {
                Think(fighter);
            }
        }
    }

    private void Think(Fighter fighter)
    {
        var thoughts = fighter.Thoughts;
        if (thoughts.BusyUntil > server.LinkTime.Now || fighter.IsHeld(BuffType.Static, BuffType.Dizzy, BuffType.Weak))
        {
            return;
        }
        fighter.Managing = Managing.Nothing; // who still tells its end is late, but right

        Step(fighter);
        var enemy = FindEnemy(fighter);
        float gap = enemy == null ? float.PositiveInfinity : fighter.DistanceTo(enemy) - BodyOf(enemy);
        if (fighter.Way.Count > 0)
        {
            March(fighter, gap > Sight);
        }
        if (enemy == null || fighter.Info.battleInfo.skills.Count == 0)
        {
            return;
        }
        if (ChooseCall(fighter) is { } call)
        {
            Cast(fighter, call, fighter);
        }
        else if (thoughts.RestsUntil <= server.LinkTime.Now && ChooseSkill(fighter, gap) is { } skill)
        {
            thoughts.RestsUntil = server.LinkTime.Now + PauseOf(fighter);
            Cast(fighter, skill, enemy);
        }
        else if (fighter.Way.Count == 0 && !fighter.IsHeld(BuffType.Fix))
        {
            Follow(fighter, enemy, gap);
        }
    }

    /// <summary>The nearest. Monsters first go for who taunts them, as the rows of their skills say.</summary>
    private Fighter? FindEnemy(Fighter fighter)
    {
        Fighter? found = null;
        var best = (IsFreeChoice: true, Gap: float.PositiveInfinity);
        foreach (var other in fighters.Values)
        {
            float gap = fighter.DistanceTo(other);
            var rank = (fighter.Monster == null || gap > Sight || !other.IsHeld(BuffType.Taunt), gap);
            if (Camps.AreFoes(other.Camp, fighter.Camp) && !other.IsDead && rank.CompareTo(best) < 0)
            {
                (found, best) = (other, rank);
            }
        }
        return found;
    }

    /// <summary>The later ones in its row are the stronger ones.</summary>
    private Skill? ChooseSkill(Fighter fighter, float gap)
    {
        var skills = fighter.Info.battleInfo.skills;
        for (int i = skills.Count - 1; i >= 0; i--)
        {
            if (server.Content.Row<Skill>(skills[i].skillId) is { type3: ActiveSkill, targetType: (int)SkillTargetType.Enemy } skill
                && !IsDebut(fighter, skills[i])
                && gap <= skill.reach.FirstOrDefault()
                && skill.actionPoint >= 0
                && IsCool(fighter, skill, TimeSpan.Zero)
                && Plan.MayCast(fighter, skill.id)
                && (i == 0 || server.Random.Next(2) == 0))
            {
                return skill;
            }
        }
        return null;
    }

    /// <summary>From one skill of its own will to the next. People have none.</summary>
    private TimeSpan PauseOf(Fighter fighter) =>
        TimeSpan.FromMilliseconds(fighter.Monster?.skillInterval ?? (fighter.Kind == MapObjectType.ENUM.Pet ? RowOf(fighter).skillInterval : 0));

    /// <summary>Practice people call their pets as soon as they can.</summary>
    private Skill? ChooseCall(Fighter caller)
    {
        foreach (var pet in resting.Values)
        {
            if (caller.Role != null
                && pet.Info.ownerId == caller.Id
                && !pet.IsDead
                && server.Content.Row<Skill>(RowOf(pet).summonSkill) is { } call
                && CanPay(caller, call)
                && IsCool(caller, call, TimeSpan.Zero))
            {
                return call;
            }
        }
        return null;
    }

    private void Cast(Fighter caster, Skill skill, Fighter target)
    {
        var now = server.LinkTime.Now;
        var before = caster.Managing;
        caster.Casts[skill.id] = now;
        caster.Thoughts.Goal = null;
        caster.Thoughts.BusyUntil = now + LongestAction;
        if (target != caster)
        {
            caster.Facing = (target.X - caster.X, target.Y - caster.Y);
        }
        (caster.ManagedAs, caster.Managing, caster.Running) = (++lastManaged, Managing.Skill, skill);
        TellCast(caster, target, skill, new Package.Vector2 { x = caster.Facing.X, y = caster.Facing.Y }, caster.ManagedAs, before);
        AnnounceCast(caster, target, skill.id);
    }

    /// <param name="number">by which a client tells its end; 0 where none is asked to</param>
    /// <param name="broken">what it ends</param>
    private void TellCast(Fighter caster, Fighter target, Skill skill, Package.Vector2 vector, int number, Managing broken = Managing.Nothing)
    {
        var watcher = number == 0 ? null : WatcherOf(caster);
        if (watcher != null)
        {
            Tell(Describe(true), only: watcher);
        }
        Tell(Describe(false), except: watcher);

        BattleAction_UseSkill Describe(bool isWatched) => new()
        {
            skillId = skill.id,
            casterId = caster.Id,
            targetId = target.Id,
            casterVector = vector,
            needManage = isWatched,
            isManaged = isWatched,
            oldManageState = (int)broken,
            curAniPri = PriorityOf(skill),
            mgrSn = isWatched ? number : 0,
        };
    }

    /// <summary>To where its shortest blow reaches.</summary>
    private void Follow(Fighter fighter, Fighter enemy, float gap)
    {
        float reach = fighter.Info.battleInfo.skills.Select(skill => server.Content.Row<Skill>(skill.skillId)?.reach.FirstOrDefault() ?? 0).Where(reach => reach > 0).DefaultIfEmpty(100).Min() * 0.8f;
        if (gap <= reach)
        {
            return;
        }

        var goal = FindPlace(fighter, enemy, reach + BodyOf(enemy));
        if (fighter.Thoughts.Goal is not { } old || float.Hypot(goal.X - old.X, goal.Y - old.Y) > TurnsAfter)
        {
            WalkTo(fighter, goal);
        }
    }

    /// <summary>Centimetres from the middle to the edge: blows reach to there, and nobody stands inside a giant.</summary>
    private float BodyOf(Fighter fighter) => server.Content.Row<AvatarModel>(fighter.Info.modelId) is { } model ? model.modelRadius * model.scale * 100 : 0;

    /// <summary>On the side from which it comes, or on the next one where nobody stands or goes.</summary>
    private (float X, float Y) FindPlace(Fighter fighter, Fighter enemy, float distance)
    {
        float way = MathF.Atan2(fighter.Y - enemy.Y, fighter.X - enemy.X);
        int sides = Math.Max(Sides, (int)(MathF.Tau * distance / Elbowroom) - 1);
        for (int i = 1; i <= sides; i++)
        {
            var place = At(i / 2 * (i % 2 == 0 ? 1 : -1));
            if (!IsTaken(fighter, place))
            {
                return place;
            }
        }
        return At(0);

        (float X, float Y) At(int side)
        {
            var (sin, cos) = MathF.SinCos(way + side * MathF.Tau / sides);
            return (enemy.X + cos * distance, enemy.Y + sin * distance);
        }
    }

    private bool IsTaken(Fighter asking, (float X, float Y) place)
    {
        foreach (var other in fighters.Values)
        {
            var (x, y) = other.Thoughts.Goal ?? (other.X, other.Y);
            if (other != asking && other.Camp == asking.Camp && !other.IsDead && float.Hypot(x - place.X, y - place.Y) < Elbowroom)
            {
                return true;
            }
        }
        return false;
    }

    /// <summary>To the next point of its way.</summary>
    private void March(Fighter walker, bool isFree)
    {
        var next = walker.Way.Peek();
        if (float.Hypot(next.X - walker.X, next.Y - walker.Y) < 1)
        {
            walker.Way.Dequeue();
            if (walker.Way.Count == 0)
            {
                Plan.Arrived?.Invoke(this, walker);
                return;
            }
            next = walker.Way.Peek();
        }
        if (isFree && walker.Thoughts.Goal == null)
        {
            WalkTo(walker, next);
        }
        else if (!isFree && walker.Thoughts.Goal != null)
        {
            WalkTo(walker, (walker.X, walker.Y));
        }
    }

    private void WalkTo(Fighter fighter, (float X, float Y) goal)
    {
        fighter.Thoughts.Goal = goal;
        Show(new MapObjectMoveNty { objId = fighter.Id, toPos = new Pos { x = goal.X, y = goal.Y } });
    }

    /// <summary>As far as it gets until the next thought.</summary>
    private static void Step(Fighter fighter)
    {
        if (fighter.Thoughts.Goal is not { } goal)
        {
            return;
        }

        float way = float.Hypot(goal.X - fighter.X, goal.Y - fighter.Y);
        float step = fighter.Attributes.Amended(AttrType.MoveSpeed, AttrType.BuffMoveSpeedMulPosAmend) * (float)Tick.TotalSeconds;
        if (way <= step)
        {
            (fighter.X, fighter.Y) = goal;
            fighter.Thoughts.Goal = null;
        }
        else
        {
            fighter.X += (goal.X - fighter.X) * step / way;
            fighter.Y += (goal.Y - fighter.Y) * step / way;
        }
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
            || (target.Running is { } skill && PriorityOf(skill) >= effect.hitActionPriority))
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
        hit.mgrSn = target.ManagedAs = ++lastManaged;
        target.Managing = Managing.Knock;
        target.Thoughts.Goal = null;
        target.Thoughts.BusyUntil = now + TimeSpan.FromSeconds(seconds + 1);
        target.Thoughts.StandsUp = hit.hitAction == ThrownUp ? now + InTheAir : now;
        if (blow is not { } mortal || mortal.Damage < target.Hp) // the fallen don't slide
        {
            target.Push = new Push(hit.mgrSn, (target.X, target.Y), (hit.toPos.x, hit.toPos.y), now, TimeSpan.FromSeconds(seconds));
            (target.X, target.Y) = (hit.toPos.x, hit.toPos.y);
        }
        if (WatcherOf(target) is { } watcher)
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

    /// <summary>As the actions' own, where the skill has none.</summary>
    private int PriorityOf(Skill skill) => skill.actionPriority != 0 ? skill.actionPriority : server.Content.Row<GameData.Action>(skill.attAction)?.priority ?? 0;

    /// <summary>The client that watches somebody: its own player's, or the first that is there.</summary>
    private Player? WatcherOf(Fighter fighter) => fighter.Player ?? Players.FirstOrDefault(player => player.Data?.Link != null);
}
