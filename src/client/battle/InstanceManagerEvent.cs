namespace Game;

public static class InstanceManagerEvent
{
    public const string SelfDie = "InstanceManagerEvent.SelfDie";
    public const string SelfRelive = "InstanceManagerEvent.SelfRelive";

    /// <summary>The fight can begin: all who take part have loaded it, or their time is up.</summary>
    public const string GetAllClientLoadDone = "InstanceManagerEvent.GetAllClientLoadDone";
}
