namespace Engine;

/// <summary>A component beside a camera that rewrites what the camera has drawn.</summary>
public interface ICameraEffect
{
    /// <summary>False saves the copies of the picture while there is nothing to change.</summary>
    bool ChangesPicture => true;

    /// <param name="source">the finished picture, or that of the effect before</param>
    /// <param name="destination">null is where the camera draws; it must be filled whatever happens</param>
    void RenderImage(RenderTexture source, RenderTexture? destination);
}

/// <summary>Hands the picture of a camera through its effects, in the order of the components.</summary>
internal static class CameraEffects
{
    public static void Run(Camera camera)
    {
        var components = camera.SceneObject.Components;
        var next = FindNext(components, 0);
        if (next < 0)
        {
            return;
        }
        camera.DrawDepthTexture();
        var source = TemporaryTextures.Take(camera.PixelWidth, camera.PixelHeight);
        Gpu.CopyPicture(camera, source);
        while (next >= 0)
        {
            var effect = (ICameraEffect)components[next];
            next = FindNext(components, next + 1);
            var destination = next < 0 ? null : TemporaryTextures.Take(source.Width, source.Height);
            try
            {
                effect.RenderImage(source, destination);
            }
            catch (Exception e)
            {
                Log.Exception(e, effect as EngineObject);
                ScreenQuad.Copy(source, destination);
            }
            TemporaryTextures.Return(source);
            source = destination!;
        }
    }

    private static int FindNext(IReadOnlyList<Component> components, int from)
    {
        for (var i = from; i < components.Count; i++)
        {
            if (components[i] is ICameraEffect { ChangesPicture: true } and Behaviour { IsActiveAndEnabled: true })
            {
                return i;
            }
        }
        return -1;
    }
}
