namespace Game;

/// <summary>Turns the picture around a place, most in its middle.</summary>
public class ScreenVortex() : PostProcessBase(ShaderManager.Vortex), ICameraEffect
{
    /// <summary>Shares of the screen.</summary>
    public Vector2 m_vec2Center = new(0.5f, 0.5f);
    public Vector2 m_vec2Radius = new(0.4f, 0.4f);

    /// <summary>Degrees.</summary>
    public float m_fAngle = 50;

    public void RenderImage(RenderTexture source, RenderTexture? destination)
    {
        Material?.SetVector(ShaderPIDManager._CenterRadius, new Vector4(m_vec2Center, m_vec2Radius.X, m_vec2Radius.Y));
        Material?.SetFloat(ShaderPIDManager._Angle, m_fAngle * MathF.PI / 180);
        Draw(source, destination, Material);
    }
}
