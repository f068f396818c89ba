namespace Game;

/// <summary>The world in grey, while the player's role lies dead.</summary>
public class FullScreenGray() : PostProcessBase(ShaderManager.MobileGray), ICameraEffect
{
    public void RenderImage(RenderTexture source, RenderTexture? destination) => Draw(source, destination, Material);
}
