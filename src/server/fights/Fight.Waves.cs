namespace Practice;

/// <summary>The waves: each row of one comes in its time, or when somebody is near, as long as the place has room for it.</summary>
public sealed partial class Fight
{
    private const int LevelOfPlayers = 1;
    private const int LevelOfInstance = 2;
    private const int WhenSomebodyIsNear = 2;
    private const int Boss = 2;

    /// <summary>The base of effects that counts from a point of the scene.</summary>
    private const int AtPoint = 3;

    private const int Friend = 1;

    /// <summary>A kind of monster: the player sees it come in and reads its name before he can do anything.</summary>
    private const int Introduced = 3;

    /// <summary>A fight that is won when no boss is left. Others are won when nobody is left to come.</summary>
    private const int NoBossLeft = 1;

    // The share of its hit points that a monster has on top for each role beyond the first that it faces. Practice people strike
    // half as often as a hand does.
    private const double MorePerPlayer = 0.8;
    private const double MorePerPracticeRole = 0.4;

    /// <summary>It would strike from afar, or break off its own entrance, if it didn't wait for the end of that.</summary>
    private static readonly TimeSpan Entrance = TimeSpan.FromSeconds(3.4);

    /// <summary>The dead lie there for a while.</summary>
    private static readonly TimeSpan Burial = TimeSpan.FromSeconds(4);

    private readonly List<Group> groups = [];

    /// <summary>The last wave that is known to be beaten.</summary>
    private int beaten;
    private readonly Queue<Group> waitingForRoom = new();

    public int Wave { get; private set; }

    private int LastWave => Plan.IsEndless ? int.MaxValue : row.refreshId.Count;

    private IEnumerable<int> Kinds => groups.Select(group => group.Row.monster).Distinct();

    private int Weight => fighters.Values.Sum(fighter => fighter is { Monster: { } kind, IsDead: false } ? kind.mass : 0);

    /// <summary>The next wave, where the mode has let it wait.</summary>
    public void GoOn()
    {
        if (isRunning && beaten == Wave)
        {
            BeginNextWave();
        }
    }

    /// <summary>Calls somebody who belongs to no wave.</summary>
    /// <param name="at">centimetres</param>
    public Fighter? Summon(int kind, int level, int camp, (float X, float Y) at, long owner = 0, bool isBoss = false)
    {
        if (server.Content.Row<Monster>((uint)kind) is not { } monster)
        {
            return null;
        }

        var attributes = new Attributes();
        foreach (var (type, value) in MonsterGrowth.Of(server.Content, monster, level))
        {
            attributes[type] = value;
        }
        attributes[AttrType.HpLmt] += (long)(attributes[AttrType.HpLmt] * MoreAgainst(camp));
        var battle = new BattleBaseInfo
        {
            wrapType = MapObjectType.ENUM.Monster,
            camp = camp,
            clientDrive = IsMixed,
            battleBaseAttr = new BattleBaseAttr(),
            isBorning = true,
            isBoss = isBoss,
        };
        battle.skills.AddRange(monster.skill.Select((skill, index) => new BattleSkillInfo { skillId = skill, skillIdx = index + 1 }));
        var info = new MapObjInfo
        {
            objType = MapObjectType.ENUM.Soldier,
            id = server.Feature<Fights>().NextId++,
            ownerId = owner,
            typeId = kind,
            modelId = monster.model,
            pos = new Pos { x = at.X, y = at.Y },
            vector = new Package.Vector2 { y = -1 },
            battleInfo = battle,
        };
        var fighter = new Fighter(info, attributes) { Monster = monster, IsBoss = isBoss || monster.monstertype > 1 };
        Enter(fighter);
        fighter.Thoughts.BusyUntil = server.LinkTime.Now + TimeSpan.FromMilliseconds(monster.aiDelay) + (monster.monstertype == Introduced ? Entrance : TimeSpan.Zero);
        Show(new MapObjEnterMapNty { mapId = row.scene, mapObjs = { info } });
        AnnounceEntry(fighter);
        return fighter;
    }

    private double MoreAgainst(int camp)
    {
        var foes = fighters.Values.Where(fighter => fighter.Role != null && Camps.AreFoes(fighter.Camp, camp)).ToLookup(static fighter => fighter.Role!.IsPlayed);
        int players = foes[true].Count(), people = foes[false].Count();
        return players > 0 ? (players - 1) * MorePerPlayer + people * MorePerPracticeRole : Math.Max(0, people - 1) * MorePerPracticeRole;
    }

    private void CallMonster(Fighter caster, Effect effect, Pos? found)
    {
        if (FindPlace(effect, found) is { } place)
        {
            Summon(effect.monsterId, (int)caster.Attributes[AttrType.Lv], caster.Camp, place, caster.Id);
        }
    }

    /// <summary>Where an effect brings somebody: to a point of the scene, or to where a client has found.</summary>
    private (float X, float Y)? FindPlace(Effect effect, Pos? found) =>
        effect.@base == AtPoint ? server.Content.Point(row.scene, effect.summonId)
        : found != null ? (found.x, found.y)
        : null;

    private void PlanWaves()
    {
        for (int wave = 1; wave <= row.refreshId.Count; wave++)
        {
            PlanWave(wave);
        }
    }

    private void PlanWave(int wave)
    {
        foreach (int id in server.Content.Row<BoCiBiao>(row.refreshId[(wave - 1) % row.refreshId.Count])?.monsterRefreshId ?? [])
        {
            if (server.Content.Row<MonsterRefresh>(id) is { } refresh)
            {
                groups.Add(new Group(refresh, wave));
            }
        }
    }

    private void BeginWave(int wave)
    {
        Wave = wave;
        if (wave > LastWave)
        {
            return;
        }
        if (Plan.IsEndless && wave > 1)
        {
            groups.RemoveAll(group => group.Wave == wave - 1);
            PlanWave(wave + row.refreshId.Count - 1);
        }

        TellAll(new BattleAction_NewBatchNty { batch = wave });
        Plan.WaveBegan?.Invoke(this, wave);
        foreach (var group in groups.Where(group => group.Wave == wave && group.Row.way != WhenSomebodyIsNear))
        {
            Call(group);
        }
        CheckWave();
    }

    /// <summary>Whoever comes near wakes those who wait there.</summary>
    private void WatchGates()
    {
        foreach (var group in groups)
        {
            if (group.Wave != Wave || group.IsCalled)
            {
                continue;
            }
            var (x, y) = server.Content.Point(row.scene, group.Row.bornPoint);
            foreach (var fighter in fighters.Values)
            {
                if (fighter is { Camp: PlayerCamp, IsDead: false } && float.Hypot(fighter.X - x, fighter.Y - y) <= group.Row.triggerArea)
                {
                    Call(group);
                    break;
                }
            }
        }
    }

    private void Call(Group group)
    {
        group.IsCalled = true;
        for (int i = 0; i < group.Row.num; i++)
        {
            var delay = TimeSpan.FromMilliseconds(group.Row.bornDelay + server.Random.NextDouble() * group.Row.time);
            server.LinkTime.After(delay, () => Do(() => Come(group)));
        }
    }

    private void Come(Group group)
    {
        if (!isRunning)
        {
            return;
        }
        if (row.limit > 0 && Weight >= row.limit)
        {
            waitingForRoom.Enqueue(group);
            return;
        }

        var refresh = group.Row;
        int level = refresh.refreshLv switch
        {
            LevelOfPlayers => fighters.Values.Where(fighter => fighter.Role != null).Max(fighter => fighter.Role!.Level),
            LevelOfInstance => Plan.Level(group.Wave),
            _ => refresh.monsterLv,
        };
        if (Summon(refresh.monster, level, refresh.selfType == Friend ? PlayerCamp : MonsterCamp, FindPlace(group), 0, refresh.target == Boss) is { } fighter)
        {
            group.Members.Add(fighter);
        }
    }

    /// <summary>Whom no place is left for, stands around one of them.</summary>
    private (float X, float Y) FindPlace(Group group)
    {
        var places = server.Content.Points(row.scene, group.Row.bornPoint);
        int number = group.Come++;
        var place = places.Count > 0 ? places[number % places.Count] : server.Content.Point(row.scene, group.Row.bornPoint);
        int around = number / Math.Max(1, places.Count);
        var (sin, cos) = MathF.SinCos(around * MathF.Tau / Sides);
        return around == 0 ? place : (place.X + cos * Elbowroom * 1.5f, place.Y + sin * Elbowroom * 1.5f);
    }

    /// <summary>The next wave, or the end.</summary>
    private void CheckWave()
    {
        if (IsOver)
        {
            return;
        }
        if (row.completeTarget == NoBossLeft && groups.Exists(IsOfBoss) && groups.Where(IsOfBoss).All(group => group.IsBeaten))
        {
            End(true);
        }
        else if (LastWave > 0 && beaten != Wave && groups.Where(group => group.Wave == Wave && group.Row.alwaysExist == 0).All(group => group.IsBeaten))
        {
            beaten = Wave;
            if (Plan.WaveBeaten?.Invoke(this, Wave) ?? true)
            {
                BeginNextWave();
            }
        }

        static bool IsOfBoss(Group group) => group.Row.target == Boss;
    }

    private void BeginNextWave()
    {
        if (Wave < LastWave)
        {
            BeginWave(Wave + 1);
        }
        else
        {
            End(true);
        }
    }

    private void Bury(Fighter monster)
    {
        server.LinkTime.After(Burial, () =>
        {
            if (fighters.Remove(monster.Id))
            {
                Show(new MapObjLeaveMapNty { mapId = row.scene, objIds = { monster.Id } });
            }
        });
        if (waitingForRoom.TryDequeue(out var next))
        {
            Come(next);
        }
        CheckWave();
    }

    /// <summary>A row of a wave.</summary>
    private sealed class Group(MonsterRefresh row, int wave)
    {
        public MonsterRefresh Row => row;

        /// <summary>Counted from 1.</summary>
        public int Wave => wave;

        public bool IsCalled { get; set; }

        /// <summary>So many places of the group have been taken.</summary>
        public int Come { get; set; }

        public List<Fighter> Members { get; } = [];

        public bool IsBeaten => IsCalled && Members.Count >= row.num && Members.TrueForAll(member => member.IsDead);
    }
}
