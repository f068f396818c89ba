namespace Game;

/// <summary>Remembers where an object was seen in the last picture.</summary>
public class RenderUnit(Renderer renderer)
{
    private static readonly int PreviousToClip = Shader.PropertyToId("_PreviousToClip");

    private Matrix4x4? before;

    /// <summary>False for what isn't to be drawn.</summary>
    public bool Prepare(RenderManager manager, in Matrix4x4 viewProjection)
    {
        if (!renderer.IsVisible || (manager.CullingMask & 1 << renderer.SceneObject.Layer) == 0)
        {
            before = null;
            return false;
        }
        Matrix4x4.Invert(renderer.Transform.ToWorld, out var fromWorld);
        var now = renderer.Transform.ToWorld * viewProjection;
        manager.SolidVectorsMaterial!.SetMatrix(PreviousToClip, fromWorld * (before ?? now));
        before = now;
        return true;
    }
}
