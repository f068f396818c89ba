using STATUS = Package.WorldBossStatus.STATUS;

namespace Practice;

/// <summary>A boss that the whole server fights. Its wounds outlast the fights in which it got them.</summary>
/// <param name="places">where it walks, in centimetres</param>
public sealed class WorldBoss(ShiJieBOSSXinXi row, IReadOnlyList<(float X, float Y)> places)
{
    /// <summary>By role, from the fights before the one that runs.</summary>
    private readonly Dictionary<long, long> before = [];

    public ShiJieBOSSXinXi Row => row;

    public STATUS Status { get; internal set; } = STATUS.NotAppear;

    public (float X, float Y) Place { get; internal set; } = places[0];

    public long Hp { get; private set; }

    public long HpLimit { get; private set; }

    public Fight? Fight { get; private set; }

    /// <summary>Steps of strengthening that somebody has bought against it.</summary>
    internal Dictionary<long, int> Steps { get; } = [];

    /// <summary>Roles whose part in it counts already, also if they come back.</summary>
    internal HashSet<long> Counted { get; } = [];

    internal IReadOnlyList<(float X, float Y)> Places => places;

    /// <summary>Damage by role, the most first.</summary>
    internal List<(long Role, long Damage)> Ranking { get; private set; } = [];

    internal WorldBossStatus Info => new() { bossId = row.Id, Status = Status, pos = new Pos { x = Place.X, y = Place.Y } };

    /// <summary>A new one, unhurt.</summary>
    internal void Appear(long hp)
    {
        before.Clear();
        Steps.Clear();
        Counted.Clear();
        Ranking = [];
        (Status, Fight, Hp, HpLimit) = (STATUS.Appear, null, hp, hp);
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
            Hp = boss.Hp;
        }
        Ranking = [.. fight.Facts.People.Select(person => (person.Key, person.Value.BossDamage + before.GetValueOrDefault(person.Key)))
            .Concat(before.Where(old => !fight.Facts.People.ContainsKey(old.Key)).Select(static old => (old.Key, old.Value)))
            .Where(static share => share.Item2 > 0)
            .OrderByDescending(static share => share.Item2)];
    }
}
