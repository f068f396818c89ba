namespace Practice;

/// <summary>A guild's boss, and how often it has called one. The last one is remembered until the next.</summary>
public sealed class CalledBoss
{
    public int Week { get; set; }

    /// <summary>In that week.</summary>
    public int Calls { get; set; }

    /// <summary>Seconds since 1970.</summary>
    public int NextCall { get; set; }
    public bool IsThere { get; set; }
    public int Id { get; set; }
    public long Hp { get; set; }
    public long HpLimit { get; set; }

    /// <summary>Damage by role.</summary>
    public Dictionary<long, long> Hurts { get; set; } = [];
    public long LastToHit { get; set; }

    public int CallsIn(int week)
    {
        if (week != Week)
        {
            (Week, Calls) = (week, 0);
        }
        return Calls;
    }

    public void Appear(int id, long hp)
    {
        (IsThere, Id, Hp, HpLimit, LastToHit) = (true, id, hp, hp, 0);
        Hurts.Clear();
    }

    public void Suffer(long role, long damage)
    {
        damage = Math.Min(damage, Hp);
        Hurts[role] = Hurts.GetValueOrDefault(role) + damage;
        Hp -= damage;
        LastToHit = Hp == 0 ? role : 0;
    }

    public void Fall(int nextCall) => (IsThere, Hp, NextCall) = (false, 0, nextCall);
}

/// <summary>Who has fought the guild's boss rests; seconds since 1970.</summary>
public sealed class BossRest
{
    public int Until { get; set; }
}
