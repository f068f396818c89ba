namespace Game;

/// <summary>What the game tells the picture on the screen.</summary>
public static class ShaderEffectEvent
{
    public const string CONTROL_WEATHER = "ShaderEffectEvent.CONTROL_WEATHER";

    /// <summary>Which cracks the ice on the lens has (int).</summary>
    public const string FROST_SET_BROKEN = "ShaderEffectEvent.FROST_SET_BROKEN";

    /// <summary>Whether the world is seen through a lens, as changed roles see it.</summary>
    public const string ENABLE_SCREEN_LENS = "ShaderEffectEvent.ENABLE_SCREEN_LENS";

    /// <summary>Whether the story holds the cameras.</summary>
    public const string CAMERA_IN_STORY = "ShaderEffectEvent.CAMERA_IN_STORY";

    /// <summary>Whether the player's role lies dead, and the world turns grey.</summary>
    public const string PLAYER_DEAD = "ShaderEffectEvent.PLAYER_DEAD";

    /// <summary>The player's role dashes at a place, or no longer (bool, <see cref="Vector3"/>).</summary>
    public const string PLAYER_ASSAULT = "ShaderEffectEvent.PLAYER_ASSAULT";

    /// <summary>The number of a screen effect and whether it is on. Scenes know the event by this spelling.</summary>
    public const string CAMERA_ANIMATION_EFFECT = "ShaderEffectEvent.CAMERA_ANIMATION_EFFEC";

    /// <summary>Whether the world is blurred behind a view (bool, and two distances that nobody reads).</summary>
    public const string ENABLE_BG_BLUR = "ShaderEffectEvent.ENABLE_BG_BLUR";

    /// <summary>The same, growing from faint to strong.</summary>
    public const string ENABLE_BG_BLUR_FADEIN = "ShaderEffectEvent.ENABLE_BG_BLUR_FADEIN";

    /// <summary>The camera turns: bool, degrees, and metres to what it looks at. Only the angle counts.</summary>
    public const string ENABLE_CAMERA_ROTATE_BLUR = "ShaderEffectEvent.ENABLE_CAMERA_ROTATE_BLUR";

    public const string ENABLE_AA = "ShaderEffectEvent.ENABLE_AA";

    /// <summary>Every screen effect ends.</summary>
    public const string PostProcessOff = "ShaderEffectEvent.PostProcessOff";

    /// <summary>The quality level has changed.</summary>
    public const string LODChanged = "ShaderEffectEvent.LODChanged";
}
