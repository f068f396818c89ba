namespace Engine;

/// <summary>An element that a canvas draws and the pointer can hit. Its picture is made again only when it changes.</summary>
[Require(typeof(RectTransform))]
public abstract class Graphic : Behaviour
{
    [Saved] private Color color = Color.White;
    [Saved] private Material? material;

    private Color tintFrom = Color.White;
    private Color tintTo = Color.White;
    private float tintStart;
    private float tintSeconds;
    private bool isStale = true;
    private int seenVersion = -1;
    private int seenCanvasVersion = -1;
    private Rect seenRect;
    private float seenScale;
    private float lastAlpha;

    public Color Color
    {
        get => color;
        set
        {
            if (color != value)
            {
                color = value;
                MarkGeometry();
            }
        }
    }

    /// <summary>None draws with the interface's own material.</summary>
    public Material? Material
    {
        get => material == null ? null : material;
        set
        {
            material = value;
            IsRepainted = true;
        }
    }

    /// <summary>Whether the pointer can hit it.</summary>
    [field: Saved] public bool RaycastTarget { get; set; } = true;

    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>The nearest canvas above.</summary>
    public Canvas? Canvas => Canvas.Above(Transform);

    /// <summary>A colour laid over the picture for a while, such as a button's highlight.</summary>
    internal Color Tint => tintSeconds <= 0 ? tintTo
        : Color.Lerp(tintFrom, tintTo, (FrameClock.UnscaledTime - tintStart) / tintSeconds);

    internal Geometry Geometry { get; } = new();

    internal Matrix4x4 ToCanvas { get; private set; } = Matrix4x4.Identity;

    internal Canvas? NearCanvas { get; set; }

    internal CanvasGroup? Group { get; set; }

    internal ClipArea? Clip { get; set; }

    /// <summary>Group alpha and tint as of the last refresh.</summary>
    internal Color Paint { get; private set; }

    internal bool IsRepainted { get; set; }

    /// <summary>A mask's own picture may give the shape only.</summary>
    internal bool IsHidden { get; set; }

    /// <summary>Whether its picture must lie on whole pixels to be sharp.</summary>
    internal virtual bool SnapsToPixels => false;

    /// <summary>Gives it the size of its picture.</summary>
    public virtual void SetNativeSize()
    {
    }

    /// <summary>Changes the colour over the picture in real time.</summary>
    public void FadeTint(Color to, float seconds)
    {
        (tintFrom, tintTo) = (Tint, to);
        (tintStart, tintSeconds) = (FrameClock.UnscaledTime, tintFrom == to ? 0 : seconds);
        IsRepainted = true;
    }

    /// <summary>Has the picture made again before it is next drawn.</summary>
    public void MarkGeometry() => isStale = true;

    /// <summary>Adds the quads of the picture; colours include <see cref="Color"/>.</summary>
    protected abstract void Build(Geometry geometry);

    protected override void OnEnable()
    {
        MarkGeometry();
        Canvas.MarkOrder(Transform);
        Layout.Mark(RectTransform);
    }

    protected override void OnDisable()
    {
        Canvas.MarkOrder(Transform);
        Layout.Mark(RectTransform);
    }

    internal override void OnAncestorsChanged() => Canvas.MarkOrder(Transform);

    internal override void OnRectChanged()
    {
        MarkGeometry();
        Layout.Mark(RectTransform);
    }

    /// <summary>Brings the place in the canvas up to date; true when it changed.</summary>
    internal bool Move(in Matrix4x4 worldToCanvas, int canvasVersion)
    {
        var version = RectTransform.Version;
        if (version == seenVersion && canvasVersion == seenCanvasVersion)
        {
            return false;
        }
        (seenVersion, seenCanvasVersion) = (version, canvasVersion);
        var rect = RectTransform.Rect;
        if (rect != seenRect)
        {
            seenRect = rect;
            isStale = true;
        }
        var next = Transform.ToWorld * worldToCanvas;
        if (IsNear(next, ToCanvas))
        {
            return false;
        }
        ToCanvas = next;
        return true;
    }

    /// <summary>Brings the picture up to date; true when the canvas has to show something new.</summary>
    internal virtual bool Refresh(float canvasScale)
    {
        var alpha = Group?.TotalAlpha ?? 1;
        var isChanged = IsRepainted || alpha != lastAlpha;
        if (isChanged)
        {
            lastAlpha = alpha;
            var tint = Tint;
            Paint = tint with { A = tint.A * alpha };
            IsRepainted = tint != tintTo;
        }
        if (isStale || canvasScale != seenScale)
        {
            isStale = false;
            seenScale = canvasScale;
            Rebuild(canvasScale);
            isChanged = true;
        }
        return isChanged;
    }

    /// <summary>Whether a point of the canvas hits it.</summary>
    internal bool Contains(Vector2 canvasPoint, bool ignoreReversed)
    {
        var m = ToCanvas;
        var facing = m.M11 * m.M22 - m.M12 * m.M21;
        var p = canvasPoint - new Vector2(m.M41, m.M42);
        var local = new Vector2(p.X * m.M22 - p.Y * m.M21, p.Y * m.M11 - p.X * m.M12) / facing;
        return MathF.Abs(facing) > 1e-9f && (facing > 0 || !ignoreReversed) && RectTransform.Rect.Contains(local);
    }

    private void Rebuild(float canvasScale)
    {
        Geometry.Clear();
        Geometry.PixelsPerUnit = canvasScale;
        try
        {
            Build(Geometry);
            ApplyEffects();
        }
        catch (Exception e)
        {
            Geometry.Clear();
            Log.Exception(e, this);
        }
    }

    private void ApplyEffects()
    {
        var components = SceneObject.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is GraphicEffect { IsActiveAndEnabled: true } effect && Geometry.VertexCount > 0)
            {
                effect.Apply(Geometry);
            }
        }
    }

    /// <summary>A canvas that follows a camera shifts its elements by rounding errors only.</summary>
    private static bool IsNear(in Matrix4x4 a, in Matrix4x4 b)
    {
        const float Place = 0.02f;
        const float Turn = 1e-5f;
        return MathF.Abs(a.M41 - b.M41) < Place && MathF.Abs(a.M42 - b.M42) < Place && MathF.Abs(a.M43 - b.M43) < Place
            && MathF.Abs(a.M11 - b.M11) < Turn && MathF.Abs(a.M12 - b.M12) < Turn && MathF.Abs(a.M13 - b.M13) < Turn
            && MathF.Abs(a.M21 - b.M21) < Turn && MathF.Abs(a.M22 - b.M22) < Turn && MathF.Abs(a.M23 - b.M23) < Turn
            && MathF.Abs(a.M33 - b.M33) < Turn;
    }
}
