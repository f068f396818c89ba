namespace Game;

/// <summary>Takes colour out of the picture.</summary>
public class PP_Desaturate() : PostProcessBase(ShaderManager.Desaturate), ICameraEffect
{
    /// <summary>1 leaves none.</summary>
    public float amount = 0.5f;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._Amount, amount);
        Draw(source, destination, Material);
    }
}
