/*
 * Shrinks the camera's picture into a temporary texture and draws that through the blur material
 * into the destination. The material is made when first needed and destroyed on disabling, so the
 * next picture makes it anew.
 */
namespace Game;

/// <summary>Blurs the picture of the camera beside it at an eighth of its size.</summary>
public class CameraFuzzy : Behaviour, ICameraEffect
{
    private const string BlurBoxShader = "Unlit/GaussianBlur";
    private const int Smaller = 8;

    /// <summary>Pixels.</summary>
    public float BlurSize = 0.5f;

    private Material? BlurBoxMaterial;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        ShaderEffectUtils.SafeCreateMaterial(ref BlurBoxMaterial, BlurBoxShader);
        if (BlurBoxMaterial is not { } material)
        {
            // Without a material the picture must still reach the destination, so it is copied
            // unchanged.
            ScreenQuad.Copy(source, destination);
            return;
        }
        // A picture of 1920 by 1080 becomes 240 by 135.
        var small = TemporaryTextures.Take(source.Width / Smaller, source.Height / Smaller);
        FourTaps.DownSample4x(source, small, material);
        FourTaps.Draw(small, destination, material, BlurSize + 0.5f);
        // Only returned after the second draw, which still reads from it.
        TemporaryTextures.Return(small);
    }

    /// <summary>
    /// Switches itself off where effects are unsupported or the shader is missing.
    /// </summary>
    protected override void Start() => Enabled = ShaderEffectUtils.CheckSupport() && ShaderEffectUtils.FindShader(BlurBoxShader) is not null;

    protected override void OnDisable() => ShaderEffectUtils.SafeDestroyMaterial(ref BlurBoxMaterial);
}
