namespace Practice;

/// <summary>Two who meet in the gang fights.</summary>
internal sealed class GangDuel(GangFighter first, GangFighter second)
{
    public IReadOnlyList<GangFighter> Fighters { get; } = [first, second];

    public Fight? Fight { get; set; }

    public bool IsSettled { get; set; }

    public GangFighter Of(Role role) => role == first.Role ? first : second;

    public GangFighter Against(GangFighter fighter) => fighter == first ? second : first;
}

/// <param name="streak">victories that he comes with; practice people are somewhere in a row themselves</param>
/// <param name="health">the share of his hit points that is left of them</param>
internal sealed class GangFighter(Role role, Player? player, int streak, double health)
{
    public Role Role => role;

    /// <summary>Null for practice people, and for who has gone before it began.</summary>
    public Player? Player { get; set; } = player;

    public int Streak => streak;

    public double Health => health;
}
