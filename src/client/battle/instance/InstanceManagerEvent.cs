namespace Game;

public static class InstanceManagerEvent
{
    public const string SelfDie = "InstanceManagerEvent.SelfDie";
    public const string SelfRelive = "InstanceManagerEvent.SelfRelive";

    /// <summary>A boss has died to the end.</summary>
    public const string BossDieEnd = "InstanceManagerEvent.BossAnimaEnd";

    /// <summary>The fight can begin: all who take part have loaded it, or their time is up.</summary>
    public const string GetAllClientLoadDone = "InstanceManagerEvent.GetAllClientLoadDone";

    /// <summary>A wave begins (int).</summary>
    public const string BatchChanged = "InstanceManagerEvent.BatchChanged";
}
