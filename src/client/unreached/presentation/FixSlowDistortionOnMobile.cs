namespace Game;

/// <summary>Changes nothing. Beside some cameras it keeps the picture in a texture, which phones bend faster.</summary>
public class FixSlowDistortionOnMobile : Behaviour, ICameraEffect
{
    public void RenderImage(RenderTexture source, RenderTexture? destination) => ScreenQuad.Copy(source, destination);
}
