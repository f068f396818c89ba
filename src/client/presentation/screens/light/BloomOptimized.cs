namespace Game;

/// <summary>What is bright glows. Each scene says how much.</summary>
public class BloomOptimized() : PostProcessBase(ShaderManager.FastBloom), ICameraEffect
{
    private const int Compose = 0;
    private const int TakeBright = 1;
    private const int FirstBlur = 2;

    /// <summary>The brightness from which on things glow.</summary>
    public float threshold = 0.5f;
    public float intensity = 0.5f;
    public float blurSize = 0.25f;
    public int blurIterations = 4;
    public Resolution resolution = Resolution.Low;
    public BlurType blurType = BlurType.Standard;

    public enum Resolution
    {
        /// <summary>The glow is made at a quarter of the picture's size.</summary>
        Low = 0,

        /// <summary>At a half.</summary>
        High = 1,
    }

    public enum BlurType
    {
        Standard = 0,

        /// <summary>With fewer samples.</summary>
        Sgx = 1,
    }

    protected override bool IsDestoryOnDisable => false;

    /// <summary>A scene that doesn't say keeps what the last one had.</summary>
    public override void Initialization()
    {
        base.Initialization();
        if (IsInitSuccessed && DataReader<GameData.Scene>.Get(MySceneManager.Instance.CurSceneID)?.bloomParams is [var from, var strength, var size, ..])
        {
            (threshold, intensity, blurSize) = (from, strength, size);
        }
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        if (Material is not { } material)
        {
            Draw(source, destination, null);
            return;
        }
        var (divider, width) = resolution == Resolution.Low ? (4, 0.5f) : (2, 1f);
        var glow = TemporaryTextures.Take(source.Width / divider, source.Height / divider);
        SetParameter(material, blurSize * width);
        ScreenQuad.Draw(source, glow, material, TakeBright);
        var pass = FirstBlur + (blurType == BlurType.Standard ? 0 : 2);
        for (var i = 0; i < blurIterations; i++)
        {
            SetParameter(material, blurSize * width + i);
            var other = TemporaryTextures.Take(glow.Width, glow.Height);
            ScreenQuad.Draw(glow, other, material, pass);
            ScreenQuad.Draw(other, glow, material, pass + 1);
            TemporaryTextures.Return(other);
        }
        material.SetTexture("_Bloom", glow);
        ScreenQuad.Draw(source, destination, material, Compose);
        TemporaryTextures.Return(glow);
    }

    private void SetParameter(Material material, float spread) =>
        material.SetVector(ShaderPIDManager._Parameter, new Vector4(spread, 0, threshold, intensity));
}
