namespace Engine;

/// <summary>The global choices between a finer picture and a faster one.</summary>
public static class RenderQuality
{
    /// <summary>Samples a pixel; the window takes it when it opens.</summary>
    public static int AntiAliasing { get; set; } = 4;

    /// <summary>Shaders of a higher level of detail step down to this one.</summary>
    public static int MaximumShaderLevel { get; set; } = 300;
}
