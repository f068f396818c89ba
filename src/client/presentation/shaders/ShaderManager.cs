/*
 * Resolves a shader name through a chain of sources that goes from cheap to costly. Find looks in
 * the static Made cache, then tries a maker or a built-in shader, and only then turns to the
 * Instance, which loads a holder asset from the content and caches the outcome by index. The
 * Instance comes from a list asset, loaded in the background by BeginInit or at once by the first
 * Find that needs it; both ways pass through InitInstanceFromGO, which must run Init before
 * FindShader can be used. WarmUp is a routine that sends a fixed set of names through Find ahead
 * of their first use.
 */
using System.Collections;
using System.Diagnostics;

namespace Game;

/// <summary>
/// Shaders by name. Those of the interface are made here, all others lie in the content and are loaded when they are first
/// asked for.
/// </summary>
public class ShaderManager : Behaviour
{
    public const string PrefabName = "Shader";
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

    private const string Ending = ".shader";

    /// <summary>Megabytes; below it a shader is only made when it is needed.</summary>
    private const int MemoryToWarmUp = 1025;

    /// <summary>Milliseconds of a frame in which shaders are got ready.</summary>
    private const int WarmUpTime = 8;

    private const int NotFound = -1;

    /// <summary>
    /// Each of these names also has an entry in Makers, so warming them up turns to the content
    /// only if both the maker and the built-in lookup give nothing.
    /// </summary>
    private static readonly string[] Common =
    [
        ParticlesAdditive, ParticleAlphaBlended, ParticleAdditive, UIRT, UIRT_NoAlpha, UI, UIETC, UIStencilETC, UIStencilFont,
        UIStencilAlphaBlended, UIStencilAdd, UISpineAlphaBlended, UISpineAdd,
    ];

    /// <summary>
    /// A maker may return null; Find then tries the built-in shaders under the requested name, and
    /// after that the content.
    /// </summary>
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

    /// <summary>
    /// Keyed by the name that was asked for and independent of Instance. Shaders from the content
    /// don't enter it, nor do misses, so such a name passes the makers and the built-in lookup at
    /// each Find before it reaches the Instance's own cache.
    /// </summary>
    private static readonly Dictionary<string, Shader> Made = [];

    /// <summary>The names that can be found, and for each the asset that holds its shader.</summary>
    public string[] listShaderName = [];
    /// <summary>
    /// Runs parallel to listShaderName: the asset at position i holds the shader named at position
    /// i, so both must be kept in the same order.
    /// </summary>
    public string[] listPrefabName = [];

    /// <summary>
    /// Holds NotFound for a name whose load failed, which is what keeps it from being loaded again.
    /// </summary>
    private readonly Dictionary<string, int> listNameToIndex = [];
    /// <summary>
    /// Null until Init has run, and as long as listPrefabName was then; that array must not grow
    /// afterwards, since Load checks against its current length.
    /// </summary>
    private Shader?[]? listShader;

    /// <summary>What a material's shader means for making it transparent.</summary>
    public enum ShaderType
    {
        None = 0,
        TextureMult = 1,
    }

    /// <summary>None before the list is loaded.</summary>
    public static ShaderManager? Instance { get; private set; }

    /// <summary>Loads the list. The game goes on without it, only plainer.</summary>
    public static void BeginInit(Action? initedCallback) => AssetManager.AssetOfNoPool.LoadAsset(
        FileSystem.GetPath(PrefabName, Ending),
        typeof(SceneObject),
        asset =>
        {
            // A failed load arrives as null and is only logged; the callback below still runs, so
            // start-up isn't held up.
            InitInstanceFromGO(asset as SceneObject);
            initedCallback?.Invoke();
        });

    public static Shader? Find(string shaderName)
    {
        // A dictionary throws on a null key, so this has to come before the lookups.
        if (string.IsNullOrEmpty(shaderName))
        {
            return null;
        }
        if (Made.TryGetValue(shaderName, out var shader))
        {
            return shader;
        }
        if ((Makers.GetValueOrDefault(shaderName)?.Invoke(shaderName) ?? Shader.FindBuiltIn(shaderName)) is { } made)
        {
            return Made[shaderName] = made;
        }
        if (!Instance)
        {
            // Blocks until the list is there, for callers who come before BeginInit has finished.
            // If it fails, Instance stays empty and the next name that gets this far tries again.
            InitInstanceFromGO(AssetManager.AssetOfNoPool.LoadAssetNow(FileSystem.GetPath(PrefabName, ""), typeof(SceneObject)) as SceneObject);
        }
        return Instance ? Instance.FindShader(shaderName) : null;
    }

    /// <summary>What failed once isn't tried again.</summary>
    public Shader? FindShader(string shaderName)
    {
        if (!listNameToIndex.TryGetValue(shaderName, out var index))
        {
            // Load gives back the same index or NotFound, and either is remembered.
            index = Load(FindIndex(shaderName));
            listNameToIndex.Add(shaderName, index);
        }
        return index == NotFound ? null : listShader![index];
    }

    /// <summary>
    /// The search is exact in spelling and case, and of duplicate names the first wins. A miss
    /// gives -1, the same value as NotFound, so the result can go straight to Load.
    /// </summary>
    public int FindIndex(string shaderName) => Array.IndexOf(listShaderName, shaderName);

    public static ShaderType GetShaderType(string shaderName) =>
        shaderName is TextureMult or TextureMultNoTransparent ? ShaderType.TextureMult : ShaderType.None;

    /// <summary>A routine that gets the common shaders ready, few enough a frame that the loading view keeps moving.</summary>
    public static IEnumerator WarmUp(Action<int, int> progress, Action finished)
    {
        // A device that reports 1024 megabytes counts as weak. It skips the whole loop, without
        // any progress, but finished is still called.
        var isWeak = Device.SystemMemorySize < MemoryToWarmUp || SystemInfoTools.IsDeviceModelInBlacklist();
        var frame = Stopwatch.StartNew();
        for (var i = 0; i < Common.Length && !isWeak; i++)
        {
            Find(Common[i])?.Prepare();
            progress(i + 1, Common.Length);
            // The time is checked after each shader, so at least one is done per frame and a slow
            // one may overrun. At 3 milliseconds each, the third brings the sum to 9 and ends the
            // frame's share.
            if (frame.ElapsedMilliseconds >= WarmUpTime)
            {
                yield return null;
                // Restarted only on resuming, so that the time spent in the rest of the frame
                // isn't counted.
                frame.Restart();
            }
        }
        finished();
    }

    private static void InitInstanceFromGO(SceneObject? go)
    {
        if (go is null || !go)
        {
            Log.Error("==>shader asset gameobject is null");
            return;
        }
        // Set before the check, so an asset without the component leaves Instance null, whereas a
        // missing asset leaves an earlier Instance in place.
        Instance = go.GetComponent<ShaderManager>();
        if (Instance is null)
        {
            Log.Error("ShaderManager script is null");
            return;
        }
        Instance.Init();
    }

    /// <summary>Whoever came before the end of the loading keeps what he has found.</summary>
    private void Init() => listShader ??= new Shader?[listPrefabName.Length];

    private int Load(int index)
    {
        // The upper bound matters when there are more names than assets: with five names and four
        // assets, the name at index 4 has nothing to load.
        if (index < 0 || index >= listPrefabName.Length)
        {
            return NotFound;
        }
        Log.Info("==>shader load, shader prefab = " + listPrefabName[index]);
        listShader![index] = LoadShader(listPrefabName[index]);
        return listShader[index] is null ? NotFound : index;
    }

    private static Shader? LoadShader(string prefabName)
    {
        var holder = AssetManager.AssetOfNoPool.LoadAssetNow(FileSystem.GetPath(prefabName, Ending), typeof(SceneObject)) as SceneObject;
        if (holder is null)
        {
            Log.Error("shader prefab is null, name = " + prefabName);
        }
        // A holder without the component, or with no shader in it, gives null as well, and Load
        // turns that into NotFound.
        return holder?.GetComponent<ShaderPrefab>()?.shader;
    }
}
