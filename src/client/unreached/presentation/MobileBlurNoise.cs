/*
 * Blurs the picture with noise driven by a clock of its own, which RenderImage advances by the
 * frame's time and hands to the shader with the other settings before drawing.
 */
namespace Game;

/// <summary>A blur that flickers like bad reception.</summary>
public class MobileBlurNoise() : PostProcessBase(ShaderManager.MobileBlur_Noise), ICameraEffect
{
    private const float LongestTime = 100;

    /// <summary>Samples a pixel.</summary>
    public int Level = 16;

    /// <summary>Pixels.</summary>
    public Vector2 Distance = new(30, 0);

    private float TimeX = 1;

    protected override bool IsDestoryOnDisable => false;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        TimeX += FrameClock.DeltaTime;
        // Starts over at 0 once it passes 100, so the number given to the shader stays small.
        TimeX = TimeX > LongestTime ? 0 : TimeX;
        Material?.SetFloat(ShaderPIDManager._TimeX, TimeX);
        Material?.SetFloat(ShaderPIDManager._Level, Level);
        Material?.SetVector(ShaderPIDManager._Distance, new Vector4(Distance.X, Distance.Y, 0, 0));
        Material?.SetVector(ShaderPIDManager._ScreenResolution, new Vector4(source.Width, source.Height, 0, 0));
        Draw(source, destination, Material);
    }
}
