namespace Game;

/// <summary>
/// A canvas of its own for things that follow somebody in the world, and its spare ones: what moves in every frame has no
/// other canvas drawn anew. It steps after the camera, or everything on it would lag a frame behind the picture.
/// </summary>
public class BillboardLayer : Behaviour
{
    /// <summary>Seconds between two sortings by depth.</summary>
    private const float IntervalToSort = 2.5f;

    private readonly List<Transform> sorted = [];
    private UIPool pool;
    private Canvas canvas;
    private Action follow;
    private FollowCamera? camera;
    private float sortTime;

    /// <param name="order">higher ones lie above the lower</param>
    /// <param name="template">of what it carries</param>
    /// <param name="follow">moves all that it carries, once a frame</param>
    public static BillboardLayer Create(string name, int order, string template, Action follow)
    {
        var root = new SceneObject(name, typeof(RectTransform)) { Layer = LayerSystem.NameToLayer("UI") };
        ViewTools.ResetTransform(root, UINodesManager.NoEventsUIRoot);
        var layer = root.AddComponent<BillboardLayer>();
        layer.canvas = root.AddComponent<Canvas>();
        layer.canvas.OverrideSorting = true;
        layer.canvas.SortingOrder = ConstOfDepth.ROOT_ORDER_NOEVENTS + order;
        layer.pool = new UIPool(template, root.Transform, false);
        layer.follow = follow;
        return layer;
    }

    /// <returns>null without its template</returns>
    public T? Take<T>() where T : Component => pool.Get()?.GetComponent<T>();

    public void Return(Component item)
    {
        if (item)
        {
            pool.ReUse(item.SceneObject);
        }
    }

    public void Preload(int count, float delay, float interval) => pool.LoadInstantiateOfNum(count, delay, interval);

    /// <param name="point">of the screen, with the distance from the camera: the farther things lie behind the nearer</param>
    public void Place(Transform item, Vector3 point) => item.LocalPosition = ToLayer(point);

    /// <summary>The layer's origin is the middle of the screen.</summary>
    public Vector3 ToLayer(Vector3 point) =>
        new((point.X - Screen.Width * 0.5f) / canvas.ScaleFactor, (point.Y - Screen.Height * 0.5f) / canvas.ScaleFactor, point.Z);

    protected override void LateUpdate()
    {
        StepBehindCamera();
        follow();
        if (FrameClock.UnscaledTime > sortTime)
        {
            sortTime = FrameClock.UnscaledTime + IntervalToSort;
            SortByDepth();
        }
    }

    /// <summary>Who was enabled later steps later, and each scene has a camera of its own.</summary>
    private void StepBehindCamera()
    {
        if (!ReferenceEquals(camera, FollowCamera.instance))
        {
            camera = FollowCamera.instance;
            Enabled = false;
            Enabled = true;
        }
    }

    private void SortByDepth()
    {
        sorted.Clear();
        foreach (var item in Transform)
        {
            if (item.SceneObject.ActiveSelf)
            {
                sorted.Add(item);
            }
        }
        var isSorted = true;
        for (var i = 1; i < sorted.Count && isSorted; i++)
        {
            isSorted = sorted[i - 1].LocalPosition.Z >= sorted[i].LocalPosition.Z;
        }
        if (!isSorted)
        {
            sorted.Sort(static (a, b) => b.LocalPosition.Z.CompareTo(a.LocalPosition.Z));
            sorted.ForEach(static item => item.SetAsLastSibling());
        }
    }
}
