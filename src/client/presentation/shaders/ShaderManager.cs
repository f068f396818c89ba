namespace Game;

/// <summary>Shaders by name.</summary>
public static partial class ShaderManager
{
    public static Shader Find(string shaderName) => Shader.FindBuiltIn(shaderName);
}
