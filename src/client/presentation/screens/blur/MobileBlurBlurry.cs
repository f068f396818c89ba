namespace Game;

/// <summary>Blurs the whole picture.</summary>
public class MobileBlurBlurry(string shader) : PostProcessBase(shader), ICameraEffect
{
    /// <summary>Pixels from one ring of samples to the next.</summary>
    public float Amount = 3;

    /// <summary>The picture is blurred at its size divided by this.</summary>
    public int FastFilter = 1;

    public MobileBlurBlurry() : this(ShaderManager.MobileBlurBlurry)
    {
    }

    protected override bool IsDestoryOnDisable => false;

    protected virtual RenderTextureFormat SmallFormat => RenderTextureFormat.Color;

    public virtual void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._Amount, Amount);
        Material?.SetVector(ShaderPIDManager._ScreenResolution, new Vector4(Screen.Width / FastFilter, Screen.Height / FastFilter, 0, 0));
        if (FastFilter <= 1)
        {
            Draw(source, destination, Material);
            return;
        }
        var small = TemporaryTextures.Take(source.Width / FastFilter, source.Height / FastFilter, SmallFormat);
        Draw(source, small, Material);
        ScreenQuad.Copy(small, destination);
        TemporaryTextures.Return(small);
    }
}
