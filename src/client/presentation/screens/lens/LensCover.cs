namespace Game;

/// <summary>Something lies on the lens, thickest at the edges, and bends what is behind it.</summary>
/// <param name="picture">the name of its texture</param>
public abstract class LensCover(string shader, string picture) : PostProcessBase(shader), ICameraEffect
{
    private const string Bumps = "FrostIce_N";

    public float m_fFrostAmount = 0.5f;
    public float m_fEdgeSharpness = 1;
    public float m_fMinFrost;
    public float m_fMaxFrost = 1;
    public float m_fSeethroughness = 0.2f;
    public float m_fDistortion = 0.1f;

    private Texture? m_texFrost;
    private Texture? m_texFrostNormals;

    public override void Initialization()
    {
        base.Initialization();
        if (IsInitSuccessed)
        {
            Material!.SetTexture("_BlendTex", ShaderEffectUtils.SafeCreateTexture(ref m_texFrost, picture));
            Material.SetTexture("_BumpMap", ShaderEffectUtils.SafeCreateTexture(ref m_texFrostNormals, Bumps));
            InitVariables();
        }
    }

    public virtual void InitVariables() =>
        (m_fFrostAmount, m_fEdgeSharpness, m_fMinFrost, m_fMaxFrost, m_fSeethroughness, m_fDistortion) = (1.02f, 1.85f, 0, 1, 0.39f, 0.1f);

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        var amount = m_fMinFrost + Math.Clamp(m_fFrostAmount, 0, 1) * (m_fMaxFrost - m_fMinFrost);
        Material?.SetFloat(ShaderPIDManager._BlendAmount, Math.Clamp(amount, 0, 1));
        Material?.SetFloat(ShaderPIDManager._EdgeSharpness, m_fEdgeSharpness);
        Material?.SetFloat(ShaderPIDManager._SeeThroughness, m_fSeethroughness);
        Material?.SetFloat(ShaderPIDManager._Distortion, m_fDistortion);
        Draw(source, destination, Material);
    }
}
