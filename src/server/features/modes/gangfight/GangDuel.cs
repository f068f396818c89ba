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

/// <param name="Player">null for practice people, who are somewhere in a row of victories themselves</param>
/// <param name="Streak">victories that he comes with</param>
/// <param name="Health">the share of his hit points that is left of them</param>
internal sealed record GangFighter(Role Role, Player? Player, int Streak, double Health);
