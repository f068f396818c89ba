namespace Game;

/// <summary>A short pull towards a place in the world, as at the start of a dash.</summary>
public class PP_RadialBlur() : PostProcessBase(ShaderManager.RadialBlur), ICameraEffect
{
    private const float Pulse = 0.12f;

    /// <summary>How much of its strength goes in a second.</summary>
    private const float FadeRate = 0.5f;

    /// <summary>At the very edge the picture would tear.</summary>
    private const float Margin = 0.01f;

    private float m_fStrength;

    /// <summary>In shares of the screen, from the lower left corner.</summary>
    public Vector2 Center { get; private set; } = new(0.5f, 0.5f);

    protected override bool IsDestoryOnDisable => false;

    /// <summary>Begins anew, whatever is left of the last one.</summary>
    public void Initialization(Vector3 pos)
    {
        Initialization();
        m_fStrength = Pulse;
        SetCenter(pos);
    }

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetFloat(ShaderPIDManager._CenterX, Center.X);
        Material?.SetFloat(ShaderPIDManager._CenterY, Center.Y);
        Material?.SetFloat(ShaderPIDManager._Strength, m_fStrength);
        Draw(source, destination, Material);
    }

    protected override void Update()
    {
        m_fStrength = Math.Clamp(m_fStrength - FadeRate * FrameClock.DeltaTime, 0, 1);
        if (m_fStrength == 0)
        {
            Enabled = false;
        }
    }

    private void SetCenter(Vector3 pos)
    {
        var point = CamerasMgr.CameraMain.WorldToScreenPoint(pos);
        Center = new Vector2(MathF.Max(point.X / Screen.Width, Margin), MathF.Max(point.Y / Screen.Height, Margin));
    }
}
