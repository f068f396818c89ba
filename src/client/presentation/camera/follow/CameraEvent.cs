namespace Game;

public static class CameraEvent
{
    public const string CameraInited = "CameraEvent.CameraInited";

    /// <summary>The player's role has another model.</summary>
    public const string SelfRebuild = "CameraEvent.SelfRebuild";

    /// <summary>The role walks a way by itself, or no longer.</summary>
    public const string Pathfinding = "CameraEvent.Pathfinding";
    public const string ClearWorld = "CameraEvent.ClearWorld";
}
