using System.Collections;

namespace Game;

/// <summary>Shaders by name.</summary>
public static partial class ShaderManager
{
    /// <summary>Megabytes; below it a shader is only made when it is needed.</summary>
    private const int MemoryToWarmUp = 1025;

    private static readonly string[] Common =
    [
        "Particles/Additive", "Kvx(Mobile)/FX/ParticleAlphaBlended", "Kvx(Mobile)/FX/ParticleAdditive", "Kvx(Mobile)/UI/UIRT",
        "Kvx(Mobile)/UI/UIRT_NoAlpha", "Kvx(Mobile)/UI/UI", "Kvx(Mobile)/UI/UIETC", "Kvx(Mobile)/UI/UIStencilETC",
        "Kvx(Mobile)/UI/UIStencilFont", "Kvx(Mobile)/UI/UIStencilAlphaBlended", "Kvx(Mobile)/UI/UIStencilAdd",
        "Kvx(Mobile)/UI/UISpineAlphaBlended", "Kvx(Mobile)/UI/UISpineAdd",
    ];

    public static Shader Find(string shaderName) => Shader.FindBuiltIn(shaderName);

    /// <summary>A routine that gets one of the common shaders ready a frame, so that the loading view keeps moving.</summary>
    public static IEnumerator WarmUp(Action<int, int> progress, Action finished)
    {
        for (var i = 0; i < Common.Length && Device.SystemMemorySize >= MemoryToWarmUp; i++)
        {
            Find(Common[i]);
            progress(i + 1, Common.Length);
            yield return null;
        }
        finished();
    }
}
