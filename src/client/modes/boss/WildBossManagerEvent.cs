namespace Game;

public static class WildBossManagerEvent
{
    /// <summary>The player has fetched what a boss has left in town.</summary>
    public const string GetCityFakeDrop = "WildBossManagerEvent.GetCityFakeDrop";

    /// <summary>Rank, name and how many are ahead; below 0 the wait is over.</summary>
    public const string OnSingleWaitingNumChanged = "WildBossManagerEvent.OnSingleWaitingNumChanged";
    public const string OnMultiWaitingNumChanged = "WildBossManagerEvent.OnMultiWaitingNumChanged";
    public const string ShowQueue = "WildBossManagerEvent.ShowQueue";
}
