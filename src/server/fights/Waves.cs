namespace Practice;

/// <summary>
/// The waves of a fight: each row of one comes in its time, or when somebody is near, as long as the place has room for it.
/// </summary>
internal sealed class Waves
{
    private const int LevelOfPlayers = 1;
    private const int LevelOfInstance = 2;
    private const int WhenSomebodyIsNear = 2;
    private const int Boss = 2;
    private const int Friend = 1;

    /// <summary>A fight that is won when no boss is left. Others are won when nobody is left to come.</summary>
    private const int NoBossLeft = 1;

    /// <summary>Those for whom no place is left stand around one of the others, so many centimetres apart.</summary>
    private const int Sides = 8;
    private const float Apart = 120;

    private readonly PracticeServer server;
    private readonly Fight fight;
    private readonly FuBenJiChuPeiZhi row;
    private readonly List<Group> groups = [];
    private readonly Queue<Group> waitingForRoom = new();

    /// <summary>The last wave that is known to be beaten.</summary>
    private int beaten;

    public Waves(PracticeServer server, Fight fight, FuBenJiChuPeiZhi row)
    {
        (this.server, this.fight, this.row) = (server, fight, row);
        for (int wave = 1; wave <= row.refreshId.Count; wave++)
        {
            Plan(wave);
        }
    }

    /// <summary>Counted from 1.</summary>
    public int Current { get; private set; }

    /// <summary>0 where nobody comes in waves.</summary>
    public int Last => fight.Plan.IsEndless ? int.MaxValue : row.refreshId.Count;

    /// <summary>The kinds of monsters that can come.</summary>
    public IEnumerable<int> Kinds => groups.Select(group => group.Row.monster).Distinct();

    private int Weight => fight.Fighters.Sum(fighter => fighter is { Monster: { } kind, IsDead: false } ? kind.mass : 0);

    public void Begin(int wave)
    {
        Current = wave;
        if (wave > Last)
        {
            return;
        }
        if (fight.Plan.IsEndless && wave > 1)
        {
            groups.RemoveAll(group => group.Wave == wave - 1);
            Plan(wave + row.refreshId.Count - 1);
        }

        fight.News.TellAll(new BattleAction_NewBatchNty { batch = wave });
        fight.Plan.WaveBegan?.Invoke(fight, wave);
        foreach (var group in groups.Where(group => group.Wave == wave && group.Row.way != WhenSomebodyIsNear))
        {
            Call(group);
        }
        Check();
    }

    /// <summary>Tells a client that comes late which one is on.</summary>
    public void Show(Player late)
    {
        if (Current > 0)
        {
            var heard = fight.Plan.WavesFor?.Invoke(late) ?? [Current];
            late.Tell(new BattleNty { actions = { heard.Select(static wave => FightNews.Pack(new BattleAction_NewBatchNty { batch = wave })) } });
        }
    }

    /// <summary>The next one, where the mode has let it wait.</summary>
    public void GoOn()
    {
        if (fight.IsRunning && beaten == Current)
        {
            BeginNext();
        }
    }

    /// <summary>Whoever comes near wakes those who wait there.</summary>
    public void WatchGates()
    {
        foreach (var group in groups)
        {
            if (group.Wave != Current || group.IsCalled)
            {
                continue;
            }
            var (x, y) = server.Content.Point(row.scene, group.Row.bornPoint);
            foreach (var fighter in fight.Fighters)
            {
                if (fighter is { Camp: Fight.PlayerCamp, IsDead: false } && float.Hypot(fighter.X - x, fighter.Y - y) <= group.Row.triggerArea)
                {
                    Call(group);
                    break;
                }
            }
        }
    }

    /// <summary>A monster has fallen: there is room for one more, and it may have been the last.</summary>
    public void CloseUp()
    {
        if (waitingForRoom.TryDequeue(out var next))
        {
            Come(next);
        }
        Check();
    }

    private void Plan(int wave)
    {
        foreach (int id in server.Content.Row<BoCiBiao>(row.refreshId[(wave - 1) % row.refreshId.Count])?.monsterRefreshId ?? [])
        {
            if (server.Content.Row<MonsterRefresh>(id) is { } refresh)
            {
                groups.Add(new Group(refresh, wave));
            }
        }
    }

    private void Call(Group group)
    {
        group.IsCalled = true;
        for (int i = 0; i < group.Row.num; i++)
        {
            var delay = TimeSpan.FromMilliseconds(group.Row.bornDelay + server.Random.NextDouble() * group.Row.time);
            server.LinkTime.After(delay, () => fight.Do(() => Come(group)));
        }
    }

    private void Come(Group group)
    {
        if (!fight.IsRunning)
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
            LevelOfPlayers => fight.Fighters.Where(fighter => fighter.Role != null).Max(fighter => fighter.Role!.Level),
            LevelOfInstance => fight.Plan.Level(group.Wave),
            _ => refresh.monsterLv,
        };
        if (fight.Summon(refresh.monster, level, refresh.selfType == Friend ? Fight.PlayerCamp : Fight.MonsterCamp, FindPlace(group), 0, refresh.target == Boss) is { } fighter)
        {
            group.Members.Add(fighter);
        }
    }

    private (float X, float Y) FindPlace(Group group)
    {
        var places = server.Content.Points(row.scene, group.Row.bornPoint);
        int number = group.Come++;
        var place = places.Count > 0 ? places[number % places.Count] : server.Content.Point(row.scene, group.Row.bornPoint);
        int around = number / Math.Max(1, places.Count);
        var (sin, cos) = MathF.SinCos(around * MathF.Tau / Sides);
        return around == 0 ? place : (place.X + cos * Apart, place.Y + sin * Apart);
    }

    /// <summary>The next wave, or the end.</summary>
    private void Check()
    {
        if (fight.IsOver)
        {
            return;
        }
        if (row.completeTarget == NoBossLeft && groups.Exists(IsOfBoss) && groups.Where(IsOfBoss).All(group => group.IsBeaten))
        {
            fight.End(true);
        }
        else if (Last > 0 && beaten != Current && groups.Where(group => group.Wave == Current && group.Row.alwaysExist == 0).All(group => group.IsBeaten))
        {
            beaten = Current;
            if (fight.Plan.WaveBeaten?.Invoke(fight, Current) ?? true)
            {
                BeginNext();
            }
        }

        static bool IsOfBoss(Group group) => group.Row.target == Boss;
    }

    private void BeginNext()
    {
        if (Current < Last)
        {
            Begin(Current + 1);
        }
        else
        {
            fight.End(true);
        }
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
