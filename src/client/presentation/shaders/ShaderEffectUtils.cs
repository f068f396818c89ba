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
}
