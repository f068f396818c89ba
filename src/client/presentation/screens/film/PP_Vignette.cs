namespace Game;

/// <summary>Dark corners.</summary>
public class PP_Vignette(string shader) : PostProcessBase(shader), ICameraEffect
{
    /// <summary>The larger, the nearer to the corners the dark begins.</summary>
    public float radius = 10;
    public float darkness = 0.3f;

    public PP_Vignette() : this(ShaderManager.Vignette)
    {
    }

    protected override bool IsDestoryOnDisable => false;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._Radius, radius);
        Material?.SetFloat(ShaderPIDManager._Darkness, darkness);
        Draw(source, destination, Material);
    }
}

/// <summary>The same where one camera draws everything.</summary>
public class PP_VignetteOfRT() : PP_Vignette(ShaderManager.VignetteOfRT);
