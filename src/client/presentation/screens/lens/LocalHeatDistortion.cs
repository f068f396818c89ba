namespace Game;

/// <summary>The picture shimmers where things on the layer "FX_Distortion" are; a camera of its own draws those.</summary>
public class LocalHeatDistortion() : PostProcessBase(ShaderManager.LocalHeatDistortion), ICameraEffect
{
    private const string OffsetTexName = "Distortion_Water";

    public float Speed = 15;
    public float Range = 50;

    /// <summary>How far the picture is bent at most, in shares of its size.</summary>
    public float OffsetPixel = 0.03f;

    private Texture? m_texOffset;

    /// <summary>Views borrow the second camera for their models.</summary>
    public bool ChangesPicture => RTManager.CurrentRtType == RTManager.RtType.LocalHeatDistortion;

    protected override bool IsDestoryOnDisable => false;

    public override void Initialization()
    {
        base.Initialization();
        if (Material is not { } material)
        {
            return;
        }
        material.SetTexture(ShaderPIDManager._OffsetTex, ShaderEffectUtils.SafeCreateTexture(ref m_texOffset, OffsetTexName));
        material.SetFloat(ShaderPIDManager._Speed, Speed);
        material.SetFloat(ShaderPIDManager._Range, Range);
        material.SetFloat(ShaderPIDManager._OffsetPixel, OffsetPixel);
    }

    /// <summary>The window may have got another shape, and the texture with it.</summary>
    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetTexture(ShaderPIDManager._ClipTex, RTManager.Instance.RTCommon);
        Draw(source, destination, Material);
    }
}
