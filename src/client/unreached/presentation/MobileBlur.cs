namespace Game;

/// <summary>Blurs a quarter of the picture's size in as many rounds as wanted.</summary>
public class MobileBlur() : PostProcessBase(ShaderManager.FastBlur), ICameraEffect
{
    private const int Smaller = 4;

    public int iterations;

    /// <summary>Pixels that each round reaches farther than the last.</summary>
    public float blurSpread = 0.6f;

    protected override bool IsDestoryOnDisable => false;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        if (Material is not { } material)
        {
            Draw(source, destination, null);
            return;
        }
        var (width, height) = (source.Width / Smaller, source.Height / Smaller);
        var blurred = TemporaryTextures.Take(width, height);
        FourTaps.DownSample4x(source, blurred, material);
        for (var i = 0; i < iterations; i++)
        {
            var next = TemporaryTextures.Take(width, height);
            FourTaps.Draw(blurred, next, material, blurSpread * i + 0.5f);
            TemporaryTextures.Return(blurred);
            blurred = next;
        }
        ScreenQuad.Copy(blurred, destination);
        TemporaryTextures.Return(blurred);
    }
}
