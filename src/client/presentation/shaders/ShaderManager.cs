using System.Collections;

namespace Game;

/// <summary>Shaders by name. Each is made when it is first asked for.</summary>
public static partial class ShaderManager
{
    public const string TextureMult = "MatCap/Vertex/Textured Multiply";
    public const string TextureMultNoTransparent = "MatCap/Vertex/Textured Multiply(NoTransparent)";
    public const string SequenceFramesAdd = "Kvx(Mobile)/FX/SequenceFramesAdd";
    public const string SequenceFramesAdd_3 = "Kvx(Mobile)/FX/SequenceFramesAdd_3";
    public const string SequenceFramesAlphaBlended = "Kvx(Mobile)/FX/SequenceFramesAlphaBlended";
    public const string SequenceFramesAlphaBlended_3 = "Kvx(Mobile)/FX/SequenceFramesAlphaBlended_3";
    public const string ParticlesAdditive = "Particles/Additive";
    public const string ParticleAlphaBlended = "Kvx(Mobile)/FX/ParticleAlphaBlended";
    public const string ParticleAdditive = "Kvx(Mobile)/FX/ParticleAdditive";
    public const string DiffuseUnlit = "Kvx(Mobile)/Environment/Diffuse-Unlit";
    public const string UIRT = "Kvx(Mobile)/UI/UIRT";
    public const string UIRT_NoAlpha = "Kvx(Mobile)/UI/UIRT_NoAlpha";
    public const string UI = "Kvx(Mobile)/UI/UI";
    public const string UIETC = "Kvx(Mobile)/UI/UIETC";
    public const string UIStencilETC = "Kvx(Mobile)/UI/UIStencilETC";
    public const string UIStencilFont = "Kvx(Mobile)/UI/UIStencilFont";
    public const string UIStencilMask = "Kvx(Mobile)/UI/UIStencilMask";
    public const string UIStencilAlphaBlended = "Kvx(Mobile)/UI/UIStencilAlphaBlended";
    public const string UIStencilAdd = "Kvx(Mobile)/UI/UIStencilAdd";
    public const string UISpineAlphaBlended = "Kvx(Mobile)/UI/UISpineAlphaBlended";
    public const string UISpineAdd = "Kvx(Mobile)/UI/UISpineAdd";
    public const string BlurPassesForDOF = "Hidden/BlurPassesForDOF";
    public const string HeightDepthOfField = "Hidden/HeightDepthOfField";
    public const string LocalHeatDistortion = "Hidden/LocalHeatDistortion";
    public const string MobileGray = "Hidden/MobileGray";
    public const string MobileBloom = "Hidden/MobileBloom";
    public const string FastBloom = "Hidden/FastBloom";
    public const string MobileBlurBlurry = "Hidden/MobileBlurBlurry";
    public const string MobileBlurBlurry_Culling = "Hidden/MobileBlurBlurry_Culling";
    public const string RadialBlur = "Hidden/RadialBlur";
    public const string DepthOfFieldHdr = "Hidden/Dof/DepthOfFieldHdr";
    public const string VignettingShader = "Hidden/Vignetting";
    public const string SeparableBlur = "Hidden/SeparableBlur";
    public const string ChromaticAberrationShader = "Hidden/ChromaticAberration";
    public const string Disintegrate = "Kvx(Mobile)/Character/Disintegrate";
    public const string Hologram = "Kvx(Mobile)/Character/Hologram";
    public const string AutoFlashLight = "Kvx(Mobile)/UI/AutoFlashLight";
    public const string SSAA = "Hidden/SSAA";
    public const string FXAA = "Hidden/FXAA III (Console)";
    public const string ImageBlend = "Hidden/ImageBlend";
    public const string FrostImageBlend = "Hidden/FrostImageBlend";
    public const string Vortex = "Hidden/Vortex";
    public const string HeatDistortion = "Hidden/HeatDistortion";
    public const string Holywood = "Hidden/Holywood";
    public const string HolywoodOfRT = "Hidden/HolywoodOfRT";
    public const string Vignette = "Hidden/Vignette";
    public const string VignetteOfRT = "Hidden/VignetteOfRT";
    public const string FastBlur = "Hidden/FastBlur";
    public const string MobileBlur_Noise = "Hidden/MobileBlur_Noise";
    public const string Desaturate = "Hidden/Desaturate";

    /// <summary>Megabytes; below it a shader is only made when it is needed.</summary>
    private const int MemoryToWarmUp = 1025;

    private static readonly string[] Common =
    [
        ParticlesAdditive, ParticleAlphaBlended, ParticleAdditive, UIRT, UIRT_NoAlpha, UI, UIETC, UIStencilETC, UIStencilFont,
        UIStencilAlphaBlended, UIStencilAdd, UISpineAlphaBlended, UISpineAdd,
    ];

    private static readonly Dictionary<string, Func<string, Shader?>> Makers = new()
    {
        [ParticlesAdditive] = static _ => Shader.FindBuiltIn("Additive"),
        [ParticleAdditive] = static _ => Shader.FindBuiltIn("Additive"),
        [ParticleAlphaBlended] = static _ => Shader.FindBuiltIn("Transparent"),
        [UI] = static name => InterfaceShaders.Create(name),
        [UIRT] = static name => InterfaceShaders.Create(name),
        [UIRT_NoAlpha] = static name => InterfaceShaders.Create(name, ignoresAlpha: true),
        [UIETC] = static name => InterfaceShaders.Create(name, hasAlphaTexture: true),
        [UIStencilETC] = static name => InterfaceShaders.Create(name, hasAlphaTexture: true),
        [UIStencilFont] = static name => InterfaceShaders.Create(name),
        [UIStencilAlphaBlended] = static name => InterfaceShaders.Create(name),
        [UIStencilAdd] = static name => InterfaceShaders.Create(name, BlendMode.Additive),
        [UISpineAlphaBlended] = static name => InterfaceShaders.Create(name),
        [UISpineAdd] = static name => InterfaceShaders.Create(name, BlendMode.Additive),
    };

    /// <summary>What was found, and null for what there is none of.</summary>
    private static readonly Dictionary<string, Shader?> Found = [];

    /// <summary>What a material's shader means for making it transparent.</summary>
    public enum ShaderType
    {
        None = 0,
        TextureMult = 1,
    }

    public static Shader? Find(string shaderName)
    {
        if (string.IsNullOrEmpty(shaderName))
        {
            return null;
        }
        if (!Found.TryGetValue(shaderName, out var shader))
        {
            shader = Makers.GetValueOrDefault(shaderName)?.Invoke(shaderName) ?? Shader.FindBuiltIn(shaderName);
            Found.Add(shaderName, shader);
        }
        return shader;
    }

    public static ShaderType GetShaderType(string shaderName) =>
        shaderName is TextureMult or TextureMultNoTransparent ? ShaderType.TextureMult : ShaderType.None;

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
