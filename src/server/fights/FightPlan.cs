using Package;

namespace Practice;

/// <summary>
/// What a mode wants of a fight. The row of its instance says the rest: the place, the waves and their time, and what wins and
/// loses it.
/// </summary>
/// <param name="Instance">the row</param>
public sealed record FightPlan(int Instance)
{
    public BattleFieldLogicType.BFLT Kind { get; init; } = BattleFieldLogicType.BFLT.Normal;

    /// <summary>For monsters whose rows leave it to the instance.</summary>
    public int Level { get; init; } = 1;

    /// <summary>Which of their groups of pets the roles bring.</summary>
    public int Formation { get; init; }

    /// <summary>
    /// Others can come in later. Such fights are run by the server from the beginning; otherwise the client of one who plays
    /// alone moves all the others.
    /// </summary>
    public bool IsOpen { get; init; }

    /// <summary>Which side somebody fights on, where it isn't one for all.</summary>
    public Func<Role, int> Camp { get; init; } = static _ => Fight.PlayerCamp;

    /// <summary>Hears once whether it was won. The mode pays, and tells the players in its own words.</summary>
    public required Action<Fight, bool> Ended { get; init; }

    /// <summary>Somebody has fallen.</summary>
    public Action<Fight, Fighter>? Died { get; init; }

    /// <summary>A wave has begun, counted from 1.</summary>
    public Action<Fight, int>? WaveBegan { get; init; }
}
