using Settled = Package.ChallengeResult.SoldierSettleInfo;

namespace Practice;

/// <summary>Who has done what in a fight. Modes judge by it, and players read it.</summary>
public sealed class FightFacts
{
    private readonly Dictionary<long, Settled> fighters = [];
    private readonly Dictionary<(long Holder, bool IsActive, long Other, int Skill, int Form, BattleDmgTreatRcd.ENUM Type), BattleDmgTreatRcd> records = [];
    private readonly Dictionary<long, PersonFacts> people = [];

    /// <summary>In the order in which they first did or suffered something.</summary>
    public IEnumerable<Settled> Fighters => fighters.Values;

    /// <summary>By role.</summary>
    public IReadOnlyDictionary<long, PersonFacts> People => people;

    /// <summary>Who has struck an elite or a boss last.</summary>
    public Role? LastToHitBoss { get; private set; }

    public PersonFacts Of(long role) => people.TryGetValue(role, out var facts) ? facts : people[role] = new PersonFacts();

    /// <param name="person">who has struck, or sent who did; null where nobody is behind it</param>
    internal void Hurt(Fighter by, Role? person, Fighter whom, int skill, long amount)
    {
        Keep(by, whom, skill, BattleDmgTreatRcd.ENUM.Dmg, amount);
        if (person is { } striker)
        {
            var facts = Of(striker.Id);
            facts.Damage += amount;
            facts.BossDamage += whom.IsBoss ? amount : 0;
            LastToHitBoss = whom.IsBoss ? striker : LastToHitBoss;
        }
        if (whom.Role is { } struck)
        {
            var facts = Of(struck.Id);
            facts.Suffered += by.IsBoss ? amount : 0;
            facts.SufferedFromPeople += by.Role != null ? amount : 0;
        }
    }

    internal void Heal(Fighter by, Fighter whom, int skill, long amount) => Keep(by, whom, skill, BattleDmgTreatRcd.ENUM.Treat, amount);

    /// <summary>Each side keeps it.</summary>
    private void Keep(Fighter by, Fighter whom, int skill, BattleDmgTreatRcd.ENUM type, long amount)
    {
        if (skill != 0 && amount != 0)
        {
            int form = by.Form?.Pet.Info.typeId ?? 0;
            Keep(by, true, whom, skill, form, type, amount);
            Keep(whom, false, by, skill, form, type, amount);
        }
    }

    /// <param name="form">the kind of pet as which somebody did it, or 0</param>
    private void Keep(Fighter holder, bool isActive, Fighter other, int skill, int form, BattleDmgTreatRcd.ENUM type, long amount)
    {
        if (!records.TryGetValue((holder.Id, isActive, other.Id, skill, form, type), out var record))
        {
            record = new BattleDmgTreatRcd { type = type, isActive = isActive, ownerId = holder.Info.ownerId, targetId = other.Id, skillId = skill, fitPetTypeId = form };
            records.Add((holder.Id, isActive, other.Id, skill, form, type), record);
            var kept = Settle(holder).dmgTreatRcds;
            (isActive ? kept.actives : kept.inActives).Add(record);
        }
        record.val += amount;
    }

    private Settled Settle(Fighter fighter)
    {
        if (!fighters.TryGetValue(fighter.Id, out var settled))
        {
            fighters[fighter.Id] = settled = new Settled
            {
                wrapType = fighter.Kind,
                camp = Rules.Camps.SideOf(fighter.Camp),
                isBoss = fighter.IsBoss,
                soldierId = fighter.Id,
                ownerId = fighter.Info.ownerId,
                soldierTypeId = fighter.Info.typeId,
                soldierName = fighter.Info.name,
                dmgTreatRcds = new BattleDmgTreatRcds(),
            };
        }
        return settled;
    }
}

/// <summary>What one of them has done.</summary>
public sealed class PersonFacts
{
    public long Damage { get; internal set; }

    public long BossDamage { get; internal set; }

    /// <summary>From bosses.</summary>
    public long Suffered { get; internal set; }

    public long SufferedFromPeople { get; internal set; }

    public int Kills { get; internal set; }

    public int Deaths { get; internal set; }
}
