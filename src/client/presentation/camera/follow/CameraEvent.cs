namespace Game;

public static class CameraEvent
{
    public const string CameraInited = "CameraEvent.CameraInited";

    /// <summary>The player's role has another model.</summary>
    public const string SelfRebuild = "CameraEvent.SelfRebuild";

    /// <summary>The role walks a way by itself, or no longer.</summary>
    public const string Pathfinding = "CameraEvent.Pathfinding";
    public const string ClearWorld = "CameraEvent.ClearWorld";

    /// <summary>Of players who are no mates: their career and the root of their actor.</summary>
    public const string PlayerBorn = "CameraEvent.PlayerBorn";
    public const string PlayerGetHit = "CameraEvent.PlayerGetHit";

    /// <summary>The root of the actor.</summary>
    public const string PlayerDie = "CameraEvent.PlayerDie";
}
