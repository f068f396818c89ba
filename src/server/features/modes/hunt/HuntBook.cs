namespace Practice;

/// <summary>What hunting has given a role that it hasn't used up yet.</summary>
public sealed class HuntBook
{
    /// <summary>Seconds that it may still hunt.</summary>
    public int Left { get; set; }

    /// <summary>By item, from the hunt that runs. It is handed over at its end, or at the next login.</summary>
    public Dictionary<int, long> Bag { get; set; } = [];
}
