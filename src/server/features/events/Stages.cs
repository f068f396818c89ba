namespace Practice;

/// <summary>
/// Rewards that wait one behind the other, for days, levels or money spent, and are claimed once each. The feature says what
/// a stage needs and brings; here stands which of them the role has had.
/// </summary>
public sealed class Stages
{
    /// <summary>As most messages have it.</summary>
    public const int Ahead = 0;
    public const int Reached = 1;
    public const int Claimed = 2;

    public HashSet<int> Taken { get; set; } = [];

    /// <param name="what">a name that no other feature takes</param>
    public static Stages Of(Role role, [StoredName] string what)
    {
        var kinds = role.Own<ClaimedStages>().Kinds;
        if (!kinds.TryGetValue(what, out var stages))
        {
            kinds[what] = stages = new Stages();
        }
        return stages;
    }

    public int StateOf(int stage, bool isReached) => Taken.Contains(stage) ? Claimed : isReached ? Reached : Ahead;

    /// <summary>Throws the `Refusal` for a stage that isn't reached, or had before. The reward is the caller's to give.</summary>
    public void Claim(int stage, bool isReached)
    {
        if (!isReached)
        {
            throw new Refusal(Game.Status.GIFT_REAWARD_CAN_NOT_GET);
        }
        if (!Taken.Add(stage))
        {
            throw new Refusal(Game.Status.GIFT_REAWARD_HAD_GET);
        }
    }

    /// <summary>Another month, another round.</summary>
    public void BeginAnew() => Taken.Clear();
}

/// <summary>By what they are for.</summary>
public sealed class ClaimedStages
{
    public Dictionary<string, Stages> Kinds { get; set; } = [];
}
