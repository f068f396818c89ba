namespace Practice;

/// <summary>The members who fight their boss together. What comes of it is kept with the guild.</summary>
internal sealed class GuildBossFight(CalledBoss boss)
{
    /// <summary>Damage by role that the boss's book has already.</summary>
    private readonly Dictionary<long, long> known = [];

    public CalledBoss Boss => boss;

    public Fight Fight { get; set; } = null!;

    /// <summary>Those whose turn it is, and what they had done in this fight before it.</summary>
    public Dictionary<Player, long> Turns { get; } = [];

    public long DamageOf(Role role) => Fight.Facts.People.GetValueOrDefault(role.Id)?.BossDamage ?? 0;

    /// <summary>It comes as the last fight has left it.</summary>
    public void Enter(Fighter fighter)
    {
        fighter.Attributes[AttrType.HpLmt] = fighter.Attributes[AttrType.RealHpLmt] = boss.HpLimit;
        fighter.Hp = boss.Hp;
    }

    /// <summary>Writes down how the fight stands.</summary>
    public void Look()
    {
        if (!boss.IsThere || Fight.Fighters.FirstOrDefault(fighter => fighter.Monster?.id == boss.Id) is not { } fighter)
        {
            return;
        }
        boss.Hp = Math.Max(0, fighter.Hp);
        foreach (var (role, facts) in Fight.Facts.People)
        {
            boss.Hurts[role] = boss.Hurts.GetValueOrDefault(role) + facts.BossDamage - known.GetValueOrDefault(role);
            known[role] = facts.BossDamage;
        }
        boss.LastToHit = boss.Hp == 0 ? Fight.Facts.LastToHitBoss?.Id ?? 0 : 0;
    }
}
