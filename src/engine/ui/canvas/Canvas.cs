namespace Engine;

public enum CanvasMode
{
    /// <summary>Over everything else, in the window's pixels.</summary>
    Overlay = 0,

    /// <summary>Fills the view of a camera, at a distance before it.</summary>
    Camera = 1,

    /// <summary>Stands in the scene as its transform says.</summary>
    World = 2,
}

/// <summary>
/// Draws the interface elements below it, in the order of the tree. A canvas below another one belongs to it,
/// unless it has a sorting order of its own; then it draws apart, and masks above it cut it off only if it <see cref="StaysInMasks"/>.
/// </summary>
[Require(typeof(RectTransform))]
public sealed class Canvas : Behaviour
{
    [Saved] private CanvasMode mode;
    [Saved] private Camera? worldCamera;
    [Saved] private bool overrideSorting;

    private Canvas? outer;
    private bool isOuterKnown;

    public CanvasMode Mode
    {
        get => Root.mode;
        set => mode = value;
    }

    /// <summary>The camera that shows it. Without one, the camera mode works like an overlay.</summary>
    public Camera? WorldCamera
    {
        get => Root.worldCamera == null ? null : Root.worldCamera;
        set => worldCamera = value;
    }

    /// <summary>How far before its camera it stands, in metres.</summary>
    [field: Saved] public float PlaneDistance { get; set; } = 100;

    /// <summary>Higher draws later and is hit first; counts on outermost canvases and with <see cref="OverrideSorting"/>.</summary>
    [field: Saved] public int SortingOrder { get; set; }

    public bool OverrideSorting
    {
        get => overrideSorting;
        set
        {
            if (overrideSorting != value)
            {
                overrideSorting = value;
                Outer?.MarkOrder();
                MarkOrder();
            }
        }
    }

    /// <summary>Masks above it cut it off although it has an order of its own. The shape of a mask counts as its rectangle.</summary>
    public bool StaysInMasks { get; set; }

    /// <summary>Moves all elements to whole pixels, also on screens that the canvas is stretched for.</summary>
    [field: Saved] public bool PixelPerfect { get; set; }

    /// <summary>Pixels of the screen for one unit of this canvas.</summary>
    public float ScaleFactor { get; private set; } = 1;

    public bool IsRoot => Outer is null;

    /// <summary>The outermost canvas, which decides on mode, camera and scale.</summary>
    public Canvas Root => Outer?.Root ?? this;

    public RectTransform RectTransform => (RectTransform)Transform;

    internal Canvas? Outer
    {
        get
        {
            if (!isOuterKnown)
            {
                outer = Transform.Parent?.SceneObject.GetComponentInParent<Canvas>();
                isOuterKnown = true;
            }
            return outer;
        }
    }

    /// <summary>The canvas in whose picture this one's elements stand.</summary>
    internal Canvas Drawer => overrideSorting || Outer is null ? this : Outer.Drawer;

    /// <summary>False while it, or a canvas above it, is switched off.</summary>
    internal bool IsShown => IsActiveAndEnabled && (Outer?.IsShown ?? true);

    internal bool IsOverlay => Mode == CanvasMode.Overlay || (Mode == CanvasMode.Camera && WorldCamera is null);

    /// <summary>Pixels for which pictures are made. In the scene a unit has no fixed size on the screen.</summary>
    internal float PixelScale => Mode == CanvasMode.World ? 2 : ScaleFactor;

    internal CanvasPicture Picture { get; } = new();

    /// <summary>The graphics of this canvas have changed in number or order.</summary>
    internal void MarkOrder() => Drawer.Picture.IsOrderStale = true;

    /// <summary>Finds the canvas whose picture shows the object and has it look at the tree again.</summary>
    internal static void MarkOrder(Transform? from) => Above(from)?.MarkOrder();

    internal static Canvas? Above(Transform? from)
    {
        for (var t = from; t is not null; t = t.Parent)
        {
            if (t.SceneObject.GetComponent<Canvas>() is { } canvas)
            {
                return canvas;
            }
        }
        return null;
    }

    protected override void OnEnable()
    {
        Canvases.Add(this);
        TellInner();
        Fit();
    }

    protected override void OnDisable()
    {
        Canvases.Remove(this);
        Outer?.MarkOrder();
    }

    protected override void OnDestroy()
    {
        TellInner();
        Picture.Dispose();
    }

    internal override void OnAncestorsChanged()
    {
        isOuterKnown = false;
        Outer?.MarkOrder();
        MarkOrder();
    }

    /// <summary>Gives an outermost canvas the size and place that its mode asks for.</summary>
    internal void Fit()
    {
        if (!IsRoot || mode == CanvasMode.World)
        {
            ScaleFactor = Outer?.Root.ScaleFactor ?? 1;
            return;
        }
        var camera = mode == CanvasMode.Camera ? WorldCamera : null;
        var pixels = camera?.PixelRect.Size ?? new Vector2(Screen.Width, Screen.Height);
        if (pixels.X < 1 || pixels.Y < 1)
        {
            return;
        }
        ScaleFactor = GetComponent<CanvasScaler>() is { IsActiveAndEnabled: true } scaler ? scaler.FactorFor(pixels) : 1;
        var rect = RectTransform;
        rect.SetSize(0, pixels.X / ScaleFactor);
        rect.SetSize(1, pixels.Y / ScaleFactor);
        var fromCenter = (rect.Pivot - new Vector2(0.5f)) * pixels;
        if (camera is null)
        {
            Stand(new Vector3(pixels / 2 + fromCenter, 0), Quaternion.Identity, ScaleFactor);
            return;
        }
        var height = 2 * (camera.IsOrthographic
            ? camera.OrthographicSize
            : PlaneDistance * MathF.Tan(camera.FieldOfView * MathF.PI / 360));
        var pixel = height / pixels.Y;
        var turn = camera.Transform.Rotation;
        Stand(camera.Transform.Position + Vector3.Transform(new Vector3(fromCenter * pixel, PlaneDistance), turn), turn, ScaleFactor * pixel);
    }

    private void Stand(Vector3 place, Quaternion turn, float scale)
    {
        var outerScale = Transform.Parent?.WorldScale ?? Vector3.One;
        Transform.LocalScale = new Vector3(scale) / Vector3.Max(outerScale, new Vector3(1e-9f));
        if (MathF.Abs(Quaternion.Dot(Transform.Rotation, turn)) < 0.9999999f)
        {
            Transform.Rotation = turn;
        }
        if (Vector3.DistanceSquared(Transform.Position, place) > scale * scale * 1e-6f)
        {
            Transform.Position = place;
        }
    }

    /// <summary>Canvases below look for their outer canvas again.</summary>
    private void TellInner()
    {
        foreach (var inner in GetComponentsInChildren<Canvas>(true))
        {
            inner.isOuterKnown = false;
            inner.Picture.IsOrderStale = true;
        }
        isOuterKnown = false;
        Picture.IsOrderStale = true;
        Outer?.MarkOrder();
    }
}
