namespace Game;

public static class WildBossManagerEvent
{
    /// <summary>The player has fetched what a boss has left in town.</summary>
    public const string GetCityFakeDrop = "WildBossManagerEvent.GetCityFakeDrop";
}
