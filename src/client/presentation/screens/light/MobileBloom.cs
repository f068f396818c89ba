namespace Game;

/// <summary>Lightning: the whole picture flares up at odd moments.</summary>
public class MobileBloom() : PostProcessBase(ShaderManager.MobileBloom), ICameraEffect
{
    private const int Plain = 0;
    private const int TakeBright = 1;
    private const int Tinted = 4;
    private const int TakeMost = 5;

    /// <summary>How much of a flash goes in a second.</summary>
    private const float FadeRate = 2.75f;
    private const int Smaller = 4;
    private const int QualityForTint = 250;

    /// <summary>Seconds that may pass at most between two flashes.</summary>
    public float m_fLightningRandom = 10;
    public float m_fAddIntensityMax = 1;
    public Color m_colorMix = Color.White;

    private BloomType m_bloomType;
    private float m_fInitIntensity = 0.5f;
    private float m_colorMixBlend = 0.25f;

    public enum BloomType
    {
        None = 0,
        Lightning = 1,
    }

    /// <summary>How strong the flash is now, from 1 down to 0.</summary>
    public float m_fAddIntensity { get; private set; }

    public bool ChangesPicture => m_fAddIntensity + m_fInitIntensity > 0;

    public void Initialization(BloomType bloomType)
    {
        m_bloomType = bloomType;
        if (bloomType == BloomType.None)
        {
            Enabled = false;
            return;
        }
        Initialization();
        InitValue(0, 0.25f);
    }

    /// <param name="intensity">how much glows without a flash</param>
    /// <param name="blend">share of the tint</param>
    public void InitValue(float intensity, float blend) => (m_fInitIntensity, m_colorMixBlend) = (intensity, blend);

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        if (m_bloomType != BloomType.Lightning || Material is not { } material)
        {
            Draw(source, destination, null);
            return;
        }
        Lightning(source, destination, material);
    }

    protected override void Update()
    {
        m_fAddIntensity = Math.Clamp(m_fAddIntensity - FadeRate * FrameClock.DeltaTime, 0, 1);
        if (IsTime1Over())
        {
            Circle1 = Random.Shared.NextSingle() * m_fLightningRandom;
            m_fAddIntensity = m_fAddIntensityMax;
        }
    }

    private void Lightning(RenderTexture source, RenderTexture? destination, Material material)
    {
        var a = TemporaryTextures.Take(source.Width / Smaller, source.Height / Smaller, RTFormat);
        var b = TemporaryTextures.Take(a.Width, a.Height, RTFormat);
        material.SetColor(ShaderPIDManager._ColorMix, m_colorMix);
        material.SetVector(ShaderPIDManager._Parameter, new Vector4(m_colorMixBlend * 0.25f, 0, 0, 1 - m_fInitIntensity - m_fAddIntensity));
        ScreenQuad.Draw(source, a, material, m_fAddIntensity < 0.5f ? TakeBright : TakeMost);
        ScreenQuad.Draw(a, b, material, 2);
        ScreenQuad.Draw(b, a, material, 3);
        material.SetTexture("_Bloom", a);
        ScreenQuad.Draw(source, destination, material, GameLevelManager.IsPostProcessReachQuality(QualityForTint) ? Tinted : Plain);
        TemporaryTextures.Return(a);
        TemporaryTextures.Return(b);
    }
}
