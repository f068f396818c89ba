namespace Game;

/// <summary>Lays a colour over all that the camera beside it has drawn.</summary>
public class CameraDeAlpha : Behaviour, ICameraPainter
{
    /// <summary>The scene's own, or one that is made for it.</summary>
    public Material? mat;

    public void Paint(Camera camera)
    {
        mat ??= new Material(ShaderManager.Find(ShaderManager.ParticleAlphaBlended));
        ScreenQuad.Draw(mat);
    }
}
