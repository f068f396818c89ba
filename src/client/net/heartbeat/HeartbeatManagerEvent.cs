namespace Game;

public static class HeartbeatManagerEvent
{
    /// <summary>A heartbeat goes out now, and the pace follows the place where the player is.</summary>
    public const string ForceSendHeartbeat = "HeartbeatManagerEvent.ForceSendHeartbeat";
}
