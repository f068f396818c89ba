namespace Engine;

/// <summary>The global choices between a finer picture and a faster one.</summary>
public static class RenderQuality
{
    /// <summary>The shader levels that differ, the plainest first. Programs read theirs as DETAIL.</summary>
    internal static readonly int[] Details = [200, 250, 300];

    private static int maximumShaderLevel = Details[^1];

    /// <summary>Samples a pixel: 2, 4 or 8 smooth the edges of the scene and cost most where no graphics card draws.</summary>
    public static int AntiAliasing { get; set; }

    /// <summary>Shaders of a higher level of detail step down to this one.</summary>
    public static int MaximumShaderLevel
    {
        get => maximumShaderLevel;
        set
        {
            maximumShaderLevel = value;
            Detail = Math.Max(Array.FindLastIndex(Details, level => level <= value), 0);
        }
    }

    /// <summary>The place among <see cref="Details"/> of the level in force.</summary>
    internal static int Detail { get; private set; } = Details.Length - 1;
}
