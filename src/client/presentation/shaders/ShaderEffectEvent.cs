namespace Game;

public static class ShaderEffectEvent
{
    /// <summary>The quality level has changed.</summary>
    public const string LODChanged = "ShaderEffectEvent.LODChanged";
}
