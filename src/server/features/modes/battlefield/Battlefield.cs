namespace Practice;

/// <summary>A fight of two camps: who stands in which, and what each has done.</summary>
/// <param name="goal">with so many of the others beaten a camp has won</param>
public sealed class Battlefield(IEnumerable<Role> left, IEnumerable<Role> right, int goal)
{
    public const int Left = Fight.PlayerCamp;
    public const int Right = 2;

    private const int PointsOfKill = 10;
    private const int PointsOfBoss = 30;

    private readonly Dictionary<long, Fortune> people = left.Select(static role => new Fortune(role, Left))
        .Concat(right.Select(static role => new Fortune(role, Right)))
        .ToDictionary(static person => person.Role.Id);

    public int CampOf(Role role) => people[role.Id].Camp;

    public int KillsOf(int camp) => people.Values.Where(person => person.Camp == camp).Sum(static person => person.Kills);

    public bool IsDecided => KillsOf(Left) >= goal || KillsOf(Right) >= goal;

    /// <summary>Everybody who began here, also who has left since.</summary>
    internal IEnumerable<MultiPvpRoleInfo> Table => people.Values.Select(static person => new MultiPvpRoleInfo
    {
        roleId = person.Role.Id,
        roleName = person.Role.Name,
        roleLv = person.Role.Level,
        career = person.Role.Career,
        camp = person.Camp,
        killCount = person.Kills,
        deathCount = person.Deaths,
        killBossCount = person.Bosses,
        maxCombo = person.BestCombo,
        score = person.Kills * PointsOfKill + person.Bosses * PointsOfBoss,
    });

    /// <summary>Who has beaten more of the others; of two that are even the one that struck harder.</summary>
    public int FindWinner(FightFacts facts)
    {
        int lead = KillsOf(Left) - KillsOf(Right);
        return lead > 0 || (lead == 0 && DamageOf(Left, facts) >= DamageOf(Right, facts)) ? Left : Right;
    }

    internal Fortune Of(Role role) => people[role.Id];

    internal MultiPvpBattleInfoNty Count() => new()
    {
        infoList =
        {
            new MultiPvpBattleInfoNty.MultiPvpBattleInfo { camp = Left, killCount = KillsOf(Left) },
            new MultiPvpBattleInfoNty.MultiPvpBattleInfo { camp = Right, killCount = KillsOf(Right) },
        },
    };

    private long DamageOf(int camp, FightFacts facts) =>
        facts.People.Where(person => people.TryGetValue(person.Key, out var striker) && striker.Camp == camp).Sum(static person => person.Value.Damage);

    /// <summary>What one of them has done.</summary>
    internal sealed class Fortune(Role role, int camp)
    {
        public Role Role => role;

        public int Camp => camp;

        public int Kills { get; private set; }

        public int Deaths { get; private set; }

        public int Bosses { get; set; }

        /// <summary>Of the others, since he last fell himself.</summary>
        public int Combo { get; private set; }

        public int BestCombo { get; private set; }

        public void Win()
        {
            Kills++;
            BestCombo = Math.Max(BestCombo, ++Combo);
        }

        public void Fall()
        {
            Deaths++;
            Combo = 0;
        }
    }
}
