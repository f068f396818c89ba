namespace Game;

public static class ShaderEffectEvent
{
    /// <summary>The quality level has changed.</summary>
    public const string LODChanged = "ShaderEffectEvent.LODChanged";

    /// <summary>Whether the world is seen through a lens, as changed roles see it.</summary>
    public const string ENABLE_SCREEN_LENS = "ShaderEffectEvent.ENABLE_SCREEN_LENS";

    /// <summary>The player's role dashes at a place, or no longer (bool, <see cref="Vector3"/>).</summary>
    public const string PLAYER_ASSAULT = "ShaderEffectEvent.PLAYER_ASSAULT";

    /// <summary>Whether the player's role lies dead, and the world turns grey.</summary>
    public const string PLAYER_DEAD = "ShaderEffectEvent.PLAYER_DEAD";

    /// <summary>Whether the story holds the cameras.</summary>
    public const string CAMERA_IN_STORY = "ShaderEffectEvent.CAMERA_IN_STORY";

    /// <summary>The number of a screen effect and whether it is on. Scenes know the event by this spelling.</summary>
    public const string CAMERA_ANIMATION_EFFECT = "ShaderEffectEvent.CAMERA_ANIMATION_EFFEC";
}
