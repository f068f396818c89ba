namespace Game;

/// <summary>Pushes an object deeper into the picture without moving it on the screen.</summary>
public class CameraOffsetZ : Behaviour
{
    /// <summary>Metres.</summary>
    public float zOffset;

    /// <summary>Keeps the object's own place.</summary>
    private Transform m_temp;

    protected override void Awake()
    {
        m_temp = new SceneObject("zOffset").Transform;
        m_temp.SetParent(Transform.Parent, false);
        (m_temp.LocalPosition, m_temp.LocalRotation, m_temp.LocalScale) = (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale);
    }

    protected override void Update()
    {
        if (CamerasMgr.CameraMain is { Enabled: true } camera)
        {
            Transform.Position = camera.ViewportToWorldPoint(camera.WorldToViewportPoint(m_temp.Position) + Vector3.UnitZ * zOffset);
        }
    }

    protected override void OnDestroy()
    {
        if (m_temp)
        {
            Destroy(m_temp.SceneObject);
        }
    }
}
