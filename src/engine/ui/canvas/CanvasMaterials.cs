namespace Engine;

/// <summary>The materials that interface elements use without one of their own.</summary>
internal static class CanvasMaterials
{
    public static Material Plain { get; } = new(Shader.FindBuiltIn("UI"));
}
