namespace Game;

/// <summary>Actors are named by the root of their model.</summary>
public static class CameraEvent
{
    public const string CameraInited = "CameraEvent.CameraInited";

    /// <summary>The number of the skill.</summary>
    public const string RoleNormalAttack = "CameraEvent.RoleNormalAttack";

    /// <summary>The player's role has another model.</summary>
    public const string SelfRebuild = "CameraEvent.SelfRebuild";

    /// <summary>The role walks a way by itself, or no longer.</summary>
    public const string Pathfinding = "CameraEvent.Pathfinding";

    /// <summary>The number of the NPC and its node; 0 ends it.</summary>
    public const string LookAtNpc = "CameraEvent.LookAtNpc";

    /// <summary>The player has tapped this actor.</summary>
    public const string SelectModel = "CameraEvent.SelectModel";

    /// <summary>The boss has made its entrance.</summary>
    public const string BossBornEnd = "CameraEvent.BossBornEnd";

    /// <summary>The pet begins its greatest skill.</summary>
    public const string PetUltraSKillEnd = "CameraEvent.PetUltraSKillEnd";

    public const string ClearWorld = "CameraEvent.ClearWorld";

    /// <summary>Of monsters that are no friends: their kind and their actor.</summary>
    public const string MonsterBorn = "CameraEvent.MonsterBorn";
    public const string MonsterGetHit = "CameraEvent.MonsterGetHit";

    /// <summary>The actor alone.</summary>
    public const string MonsterDie = "CameraEvent.MonsterDie";

    /// <summary>Of players who are no mates: their career and their actor.</summary>
    public const string PlayerBorn = "CameraEvent.PlayerBorn";
    public const string PlayerGetHit = "CameraEvent.PlayerGetHit";

    /// <summary>The actor alone.</summary>
    public const string PlayerDie = "CameraEvent.PlayerDie";
}
