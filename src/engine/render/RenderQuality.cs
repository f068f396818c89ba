namespace Engine;

/// <summary>The global choices between a finer picture and a faster one.</summary>
public static class RenderQuality
{
    /// <summary>Samples a pixel: 2, 4 or 8 smooth the edges of the scene and cost most where no graphics card draws.</summary>
    public static int AntiAliasing { get; set; }

    /// <summary>Shaders of a higher level of detail step down to this one.</summary>
    public static int MaximumShaderLevel { get; set; } = 300;
}
