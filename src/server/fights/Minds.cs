namespace Practice;

/// <summary>
/// Those whom nobody plays go to who is nearest and strike. The server knows no walls: it only says what they do, and one of
/// the clients finds whom they touch.
/// </summary>
internal sealed partial class Minds(PracticeServer server, Fight fight)
{
    private const int ActiveSkill = 1;

    /// <summary>Centimetres by which somebody has to move before one who follows turns.</summary>
    private const float TurnsAfter = 60;

    /// <summary>Centimetres that people leave between each other, and the sides from which they come to an enemy; more where there is room for more.</summary>
    private const float Elbowroom = 80;
    private const int Sides = 8;

    /// <summary>Centimetres within which who walks his way sees a foe, and a taunt is heard.</summary>
    private const float Sight = 900;

    /// <summary>A client that doesn't tell the end of a cast has lost its link: the longest action takes 5 s.</summary>
    private static readonly TimeSpan LongestAction = TimeSpan.FromSeconds(7);

    /// <summary>Those of one moment: what they do can call others.</summary>
    private readonly List<Fighter> thinking = [];

    public void Think()
    {
        if (fight.IsMixed)
        {
            return;
        }
        thinking.Clear();
        thinking.AddRange(fight.Fighters);
        foreach (var fighter in thinking)
        {
            if (fighter is { Player: null, IsDead: false })
            {
                Think(fighter);
            }
        }
    }

    /// <summary>Those in the middle of a skill are free again.</summary>
    public void BreakOff()
    {
        foreach (var fighter in fight.Fighters)
        {
            if (fighter is { Player: null, Running: not null })
            {
                fighter.Thoughts.BusyUntil = server.LinkTime.Now;
            }
        }
    }

    /// <summary>A pet comes with a skill that it has for nothing else.</summary>
    public void CastDebut(Fighter pet)
    {
        if (!fight.IsMixed && pet.Info.battleInfo.skills.Find(known => IsDebut(pet, known)) is { } first && server.Content.Row<Skill>(first.skillId) is { } skill)
        {
            Cast(pet, skill, FindEnemy(pet) ?? pet);
        }
    }

    /// <summary>As the actions' own, where the skill has none.</summary>
    public int PriorityOf(Skill skill) => skill.actionPriority != 0 ? skill.actionPriority : server.Content.Row<GameData.Action>(skill.attAction)?.priority ?? 0;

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
        foreach (var other in fight.Fighters)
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
                && IsCool(fighter, skill)
                && fight.Plan.MayCast(fighter, skill.id)
                && (i == 0 || server.Random.Next(2) == 0))
            {
                return skill;
            }
        }
        return null;
    }

    /// <summary>From one skill of its own will to the next. People have none.</summary>
    private TimeSpan PauseOf(Fighter fighter) =>
        TimeSpan.FromMilliseconds(fighter.Monster?.skillInterval ?? (fighter.Kind == MapObjectType.ENUM.Pet ? fight.RowOf(fighter).skillInterval : 0));

    /// <summary>Practice people call their pets as soon as they can.</summary>
    private Skill? ChooseCall(Fighter caller)
    {
        foreach (var pet in fight.Resting)
        {
            if (caller.Role != null
                && pet.Info.ownerId == caller.Id
                && !pet.IsDead
                && server.Content.Row<Skill>(fight.RowOf(pet).summonSkill) is { } call
                && IsReady(caller, call))
            {
                return call;
            }
        }
        return null;
    }

    private static bool IsDebut(Fighter caster, BattleSkillInfo skill) => caster.Kind == MapObjectType.ENUM.Pet && skill.skillIdx == Pets.Debut;

    private bool IsReady(Fighter caster, Skill skill) => caster.CanPay(skill) && IsCool(caster, skill);

    private bool IsCool(Fighter caster, Skill skill) => caster.IsCool(skill, server.Content, server.LinkTime.Now);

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
        (caster.ManagedAs, caster.Managing, caster.Running) = (fight.NextKey(), Managing.Skill, skill);
        TellCast(caster, target, skill, new Package.Vector2 { x = caster.Facing.X, y = caster.Facing.Y }, caster.ManagedAs, before);
        AnnounceCast(caster, target, skill.id);
    }

    /// <param name="number">by which a client tells its end; 0 where none is asked to</param>
    /// <param name="broken">what it ends</param>
    private void TellCast(Fighter caster, Fighter target, Skill skill, Package.Vector2 vector, int number, Managing broken = Managing.Nothing)
    {
        var watcher = number == 0 ? null : fight.WatcherOf(caster);
        if (watcher != null)
        {
            fight.News.Tell(Describe(true), only: watcher);
        }
        fight.News.Tell(Describe(false), except: watcher);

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
        foreach (var other in fight.Fighters)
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
                fight.Plan.Arrived?.Invoke(fight, walker);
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
        fight.News.Show(new MapObjectMoveNty { objId = fighter.Id, toPos = new Pos { x = goal.X, y = goal.Y } });
    }

    /// <summary>As far as it gets until the next thought.</summary>
    private static void Step(Fighter fighter)
    {
        if (fighter.Thoughts.Goal is not { } goal)
        {
            return;
        }

        float way = float.Hypot(goal.X - fighter.X, goal.Y - fighter.Y);
        float step = fighter.Attributes.Amended(AttrType.MoveSpeed, AttrType.BuffMoveSpeedMulPosAmend) * (float)Fight.Tick.TotalSeconds;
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
}
