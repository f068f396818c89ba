using STATUS = Package.WorldBossStatus.STATUS;

namespace Practice;

/// <summary>A boss that the whole server fights. Its wounds outlast the fights in which it got them, and the server.</summary>
/// <param name="places">where it walks, in centimetres</param>
public sealed class WorldBoss(ShiJieBOSSXinXi row, IReadOnlyList<(float X, float Y)> places, WorldBossState state)
{
    /// <summary>By role, from the fights before the one that runs.</summary>
    private readonly Dictionary<long, long> before = [];

    public ShiJieBOSSXinXi Row => row;

    internal WorldBossState State => state;

    public STATUS Status { get; internal set; } = STATUS.NotAppear;

    public (float X, float Y) Place { get; internal set; } = places[0];

    public long Hp => state.Hp;

    public long HpLimit => state.HpLimit;

    public Fight? Fight { get; private set; }

    /// <summary>Steps of strengthening that somebody has bought against it.</summary>
    internal Dictionary<long, int> Steps => state.Steps;

    /// <summary>Roles whose part in it counts already, also if they come back.</summary>
    internal HashSet<long> Counted => state.Counted;

    internal IReadOnlyList<(float X, float Y)> Places => places;

    /// <summary>The most damage first.</summary>
    internal List<WorldBossShare> Ranking => state.Ranking;

    internal WorldBossStatus Info => new() { bossId = row.Id, Status = Status, pos = new Pos { x = Place.X, y = Place.Y } };

    /// <summary>A new one, unhurt.</summary>
    internal void Appear(long hp, int day)
    {
        before.Clear();
        Steps.Clear();
        Counted.Clear();
        Ranking.Clear();
        (Status, Fight, state.Hp, state.HpLimit, state.Day) = (STATUS.Appear, null, hp, hp, day);
    }

    internal void Begin(Func<Fight> begin)
    {
        foreach (var (role, damage) in Ranking)
        {
            before[role] = damage;
        }
        Fight = null;
        Fight = begin();
    }

    /// <summary>It comes into a fight as it left the last one.</summary>
    internal void Enter(Fighter boss)
    {
        boss.Attributes[AttrType.HpLmt] = boss.Attributes[AttrType.RealHpLmt] = HpLimit;
        boss.Hp = Hp;
    }

    /// <summary>How the fight stands now.</summary>
    internal void Look()
    {
        if (Fight is not { } fight)
        {
            return;
        }
        if (fight.Fighters.FirstOrDefault(fighter => fighter.Monster?.id == row.bossId) is { } boss)
        {
            state.Hp = boss.Hp;
        }
        state.Ranking = [.. fight.Facts.People.Select(person => new WorldBossShare(person.Key, person.Value.BossDamage + before.GetValueOrDefault(person.Key)))
            .Concat(before.Where(old => !fight.Facts.People.ContainsKey(old.Key)).Select(static old => new WorldBossShare(old.Key, old.Value)))
            .Where(static share => share.Damage > 0)
            .OrderByDescending(static share => share.Damage)];
    }
}

/// <summary>By the bosses' rows.</summary>
public sealed class WorldBossStates
{
    public Dictionary<int, WorldBossState> Bosses { get; set; } = [];
}

public sealed class WorldBossState
{
    /// <summary>On which it has appeared; 0 when those who fought it have been paid.</summary>
    public int Day { get; set; }

    /// <summary>The second in which the next one comes.</summary>
    public int BackAt { get; set; }
    public long Hp { get; set; }
    public long HpLimit { get; set; }
    public List<WorldBossShare> Ranking { get; set; } = [];
    public Dictionary<long, int> Steps { get; set; } = [];
    public HashSet<long> Counted { get; set; } = [];
}

/// <summary>The damage that a role has done.</summary>
public sealed record WorldBossShare(long Role, long Damage);
