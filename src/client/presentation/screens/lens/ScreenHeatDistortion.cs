namespace Game;

/// <summary>The whole picture shimmers as over hot ground.</summary>
public class ScreenHeatDistortion() : PostProcessBase(ShaderManager.HeatDistortion), ICameraEffect
{
    private const string OffsetTexName = "Distortion_Water";

    public float Speed = 50;

    /// <summary>The larger, the weaker.</summary>
    public float Range = 80;

    private Texture? m_texOffset;

    public override void Initialization()
    {
        base.Initialization();
        Material?.SetTexture(ShaderPIDManager._OffsetTex, ShaderEffectUtils.SafeCreateTexture(ref m_texOffset, OffsetTexName));
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._Speed, Speed);
        Material?.SetFloat(ShaderPIDManager._Range, Range);
        Draw(source, destination, Material);
    }
}
