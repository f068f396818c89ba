namespace Game;

public static class ShaderEffectEvent
{
    /// <summary>The quality level has changed.</summary>
    public const string LODChanged = "ShaderEffectEvent.LODChanged";

    /// <summary>Whether the world is seen through a lens, as changed roles see it.</summary>
    public const string ENABLE_SCREEN_LENS = "ShaderEffectEvent.ENABLE_SCREEN_LENS";

    /// <summary>The player's role dashes at a place, or no longer (bool, <see cref="Vector3"/>).</summary>
    public const string PLAYER_ASSAULT = "ShaderEffectEvent.PLAYER_ASSAULT";
}
