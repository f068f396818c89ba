namespace Game;

public static class WildBossManagerEvent
{
    /// <summary>Those of the place have been told.</summary>
    public const string CreateBoss = "WildBossManagerEvent.CreateBoss";
    public const string RemoveBoss = "WildBossManagerEvent.RemoveBoss";
    public const string ClearBoss = "WildBossManagerEvent.ClearBoss";

    /// <summary>The player has fetched what a boss has left in town.</summary>
    public const string GetCityFakeDrop = "WildBossManagerEvent.GetCityFakeDrop";

    /// <summary>Rank, name and how many are ahead; below 0 the wait is over.</summary>
    public const string OnSingleWaitingNumChanged = "WildBossManagerEvent.OnSingleWaitingNumChanged";
    public const string OnMultiWaitingNumChanged = "WildBossManagerEvent.OnMultiWaitingNumChanged";

    // The player wants to see the queue, to have it told anew, and to leave it.

    public const string ShowQueue = "WildBossManagerEvent.ShowQueue";
    public const string UpdateQueue = "WildBossWaitingUIEvent.UpdateQueue";
    public const string QuitQueue = "WildBossWaitingUIEvent.QuitQueue";
}
