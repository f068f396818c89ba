namespace Game;

public enum AAMode
{
    SSAA = 1,
    NFAA = 2,
    DLAA = 3,
    FXAA3Console = 4,
}

/// <summary>Smooths edges in the finished picture, which costs less than several samples a pixel.</summary>
public class PP_Antialiasing() : PostProcessBase(ShaderManager.SSAA, ShaderManager.FXAA), ICameraEffect
{
    /// <summary>Two of them have no drawing of their own and leave the picture as it is.</summary>
    public AAMode mode = AAMode.SSAA;
    public float edgeThresholdMin = 0.05f;
    public float edgeThreshold = 0.2f;
    public float edgeSharpness = 4;

    protected override bool IsDestoryOnDisable => false;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        switch (mode)
        {
            case AAMode.SSAA:
                Draw(source, destination, Material);
                break;
            case AAMode.FXAA3Console:
                var material = MaterialOf(ShaderManager.FXAA);
                material?.SetFloat("_EdgeThresholdMin", edgeThresholdMin);
                material?.SetFloat("_EdgeThreshold", edgeThreshold);
                material?.SetFloat(ShaderPIDManager._EdgeSharpness, edgeSharpness);
                Draw(source, destination, material);
                break;
            default:
                ScreenQuad.Copy(source, destination);
                break;
        }
    }
}
