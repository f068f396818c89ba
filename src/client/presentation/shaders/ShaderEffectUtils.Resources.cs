namespace Game;

/// <summary>Materials and textures that effects own. What can't be had is said once and left out.</summary>
public static partial class ShaderEffectUtils
{
    private const float FLASH_LIGHT_BEGINTIME = 0;

    public static bool CheckSupport()
    {
        if (Device.SupportsImageEffects && Device.SupportsRenderTextures)
        {
            return true;
        }
        Debuger.Error("Initialization failed. Requires support for Image Effects and Render Textures.");
        return false;
    }

    public static bool CheckMaterialAndShader(Material? material, string name)
    {
        if (material?.Shader is not { } shader)
        {
            Debuger.Error("Error creating material : " + name);
            return false;
        }
        if (!shader.IsSupported)
        {
            Debuger.Error("Shader not supported on this platform : " + name);
        }
        return shader.IsSupported;
    }

    public static Shader? FindShader(string name)
    {
        var shader = ShaderManager.Find(name);
        if (shader is { IsSupported: true })
        {
            return shader;
        }
        Debuger.Error((shader is null ? "Error find shader : " : "Shader not supported on this platform : ") + name);
        return null;
    }

    public static void SafeCreateMaterial(ref Material? mat, string shaderName)
    {
        if (!mat && FindShader(shaderName) is { } shader)
        {
            mat = new Material(shader);
        }
    }

    public static void SafeCreateRenderTexture(
        ref RenderTexture? rt, string name, int width, int height, RenderTextureFormat format = RenderTextureFormat.Color, bool hasDepth = true)
    {
        if (!rt)
        {
            rt = new RenderTexture(width, height, format, hasDepth) { Name = name };
            rt.Create();
        }
    }

    /// <summary>Made anew when the window gets another shape. It is never larger than the interface is designed for.</summary>
    public static RenderTexture SafeCreateScreenTexture(ref RenderTexture? rt, string name)
    {
        if (!HasShapeOfScreen(rt))
        {
            UIConst.GetRealScreenSize(out var width, out var height);
            EngineObject.Destroy(rt);
            rt = new RenderTexture((int)width, (int)height) { Name = name };
        }
        return rt!;
    }

    public static bool HasShapeOfScreen(RenderTexture? rt)
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        return rt && (rt.Width, rt.Height) == ((int)width, (int)height);
    }

    /// <summary>Loads it by its name at the first call.</summary>
    public static Texture? SafeCreateTexture(ref Texture? tex, string textureName) => tex ? tex : tex = ResourceManager.GetCodeTexture(textureName);

    public static void SafeDestroyMaterial(ref Material? mat)
    {
        EngineObject.DestroyNow(mat);
        mat = null;
    }

    public static void SafeDestroyRenderTexture(ref RenderTexture? rt)
    {
        EngineObject.DestroyNow(rt);
        rt = null;
    }

    /// <summary>A light that runs over an image again and again; the material is the caller's.</summary>
    /// <param name="timeOnce">seconds that one takes</param>
    /// <param name="interval">seconds from one to the next</param>
    public static Material CreateAutoFlashLightMat(float timeOnce, float interval)
    {
        var material = new Material(FindShader(ShaderManager.AutoFlashLight));
        material.SetFloat(ShaderPIDManager._BeginTime, FLASH_LIGHT_BEGINTIME);
        material.SetFloat(ShaderPIDManager._Interval, interval);
        material.SetFloat(ShaderPIDManager._TimeOnce, timeOnce);
        return material;
    }
}
