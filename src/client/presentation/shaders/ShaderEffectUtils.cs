namespace Game;

/// <summary>Effects on the whole of a model.</summary>
public static partial class ShaderEffectUtils
{
    /// <summary>Thins what stands before the camera.</summary>
    public static void SetIsNearCamera(SceneObject root, bool isHide)
    {
        if (SystemConfig.IsFindOcclusionByCameraOn && SystemConfig.IsShaderEffectOn && root)
        {
            XUtility.AddMissingComponent<AdjustTransparency>(root).SetIsNearCamera(isHide);
        }
    }

    public static void SetFadeRightNow(SceneObject model, bool isHide)
    {
        if (SystemConfig.IsShaderEffectOn && model)
        {
            XUtility.AddMissingComponent<AdjustTransparency>(model).SetFadeRightNow(isHide);
        }
    }

    /// <summary>The line around a model says what it is to the player.</summary>
    public static void SetOutlineStatus(SceneObject model, LuminousOutline.Status status)
    {
        if (SystemConfig.IsShaderEffectOn && SystemConfig.IsOutlineStatusOn && model)
        {
            XUtility.AddMissingComponent<LuminousOutline>(model).SetStatus(status);
        }
    }

    /// <summary>The same model in other colours.</summary>
    /// <param name="colour">degrees around the circle of colours, strength and brightness; without them it has its own</param>
    public static void SetHSV(SceneObject model, List<float> colour)
    {
        var (hue, strength, brightness) = colour is [var h, var s, var b, ..] ? (h, s, b) : (0, 1, 1);
        foreach (var renderer in model.GetComponentsInChildren<Renderer>(true))
        {
            if (renderer.SharedMaterial is not { } shared || !shared.HasProperty(ShaderPIDManager._HueShift) || ColourOf(shared) == (hue, strength, brightness))
            {
                continue;
            }
            foreach (var material in renderer.Materials.OfType<Material>())
            {
                material.SetFloat(ShaderPIDManager._HueShift, hue);
                material.SetFloat(ShaderPIDManager._Sat, strength);
                material.SetFloat(ShaderPIDManager._Val, brightness);
            }
        }
    }

    /// <summary>A model of hot air: only how it bends the picture is seen.</summary>
    public static void SetMeshRenderToLayerFXDistortion(SceneObject model)
    {
        if (!SystemConfig.IsShaderEffectOn || !model)
        {
            return;
        }
        PostProcessManager.Instance?.EnableLocalHeatDistortion(true);
        foreach (var renderer in model.GetComponentsInChildren<Renderer>())
        {
            renderer.SceneObject.Layer = LayerSystem.NameToLayer(LayerSystem.Layers.FX_Distortion);
        }
    }

    private static (float Hue, float Strength, float Brightness) ColourOf(Material material) =>
        (material.GetFloat(ShaderPIDManager._HueShift), material.GetFloat(ShaderPIDManager._Sat), material.GetFloat(ShaderPIDManager._Val));
}
