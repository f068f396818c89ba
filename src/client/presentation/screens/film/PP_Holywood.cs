namespace Game;

/// <summary>Colours as on film: warm light, cool shade.</summary>
public class PP_Holywood(string shader) : PostProcessBase(shader), ICameraEffect
{
    private static readonly Matrix4x4 Grading = new(
        0.5149f, 0.3244f, 0.1607f, 0,
        0.2654f, 0.6704f, 0.0642f, 0,
        0.0248f, 0.1248f, 0.8504f, 0,
        0, 0, 0, 0);

    /// <summary>The brightness between shade and light.</summary>
    public float lumThreshold = 0.3f;

    public PP_Holywood() : this(ShaderManager.Holywood)
    {
    }

    protected override bool IsDestoryOnDisable => false;

    public override void Initialization()
    {
        base.Initialization();
        Material?.SetMatrix(ShaderPIDManager._MtxColor, Grading);
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._LumThreshold, lumThreshold);
        Draw(source, destination, Material);
    }
}

/// <summary>The same where one camera draws everything.</summary>
public class PP_HolywoodOfRT() : PP_Holywood(ShaderManager.HolywoodOfRT);
