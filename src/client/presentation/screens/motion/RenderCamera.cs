namespace Game;

/// <summary>Draws how the registered objects move, once the camera beside it has drawn the scene.</summary>
public class RenderCamera : Behaviour, ICameraPainter
{
    private readonly List<Renderer> m_affectedObjects = [];
    private readonly Dictionary<Renderer, RenderUnit> units = [];
    private Func<Renderer, bool>? prepare;
    private Matrix4x4 viewProjection;

    public void RegisterObject(Renderer renderer)
    {
        if (units.TryAdd(renderer, new RenderUnit(renderer)))
        {
            m_affectedObjects.Add(renderer);
        }
    }

    public void UnregisterObject(Renderer renderer)
    {
        units.Remove(renderer);
        m_affectedObjects.Remove(renderer);
    }

    public void Paint(Camera camera)
    {
        if (RenderManager.Instance is { IsActiveAndEnabled: true, SolidVectorsMaterial: { } material } manager)
        {
            viewProjection = camera.ViewMatrix * camera.ProjectionMatrix;
            camera.DrawAgain(m_affectedObjects, manager.MotionRenderTexture, material, prepare ??= Prepare);
        }
    }

    private bool Prepare(Renderer renderer) => units[renderer].Prepare(RenderManager.Instance!, viewProjection);
}
