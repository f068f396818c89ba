namespace Engine;

/// <summary>Where something stands in its rectangle, row by row from the upper left.</summary>
public enum TextAnchor
{
    UpperLeft = 0,
    UpperCenter = 1,
    UpperRight = 2,
    MiddleLeft = 3,
    MiddleCenter = 4,
    MiddleRight = 5,
    LowerLeft = 6,
    LowerCenter = 7,
    LowerRight = 8,
}

/// <summary>Base of the components that place the children of their object.</summary>
[Require(typeof(RectTransform))]
public abstract class LayoutGroup : Behaviour, ILayoutSize, ILayoutController
{
    private readonly List<RectTransform> items = [];

    [Saved] private Vector4 padding;
    [Saved] private TextAnchor childAlignment;

    private Vector2 minSize;
    private Vector2 preferredSize;
    private int measuredVersion = -1;

    /// <summary>Room that stays free: left, top, right, bottom.</summary>
    public Vector4 Padding
    {
        get => padding;
        set => Set(ref padding, value);
    }

    public TextAnchor ChildAlignment
    {
        get => childAlignment;
        set => Set(ref childAlignment, value);
    }

    protected RectTransform RectTransform => (RectTransform)Transform;

    public float GetMinSize(int axis)
    {
        Measure();
        return minSize[axis] = minSize[axis] < 0 ? MeasureMin(axis) : minSize[axis];
    }

    public float GetPreferredSize(int axis)
    {
        Measure();
        return preferredSize[axis] = preferredSize[axis] < 0 ? MeasurePreferred(axis) : preferredSize[axis];
    }

    public abstract void Arrange(int axis);

    protected abstract float MeasureMin(int axis);

    protected abstract float MeasurePreferred(int axis);

    protected override void OnEnable() => Layout.Mark(RectTransform);

    protected override void OnDisable() => Layout.Mark(RectTransform);

    internal override void OnChildrenChanged() => Layout.Mark(RectTransform);

    internal override void OnChildResized() => Layout.Mark(RectTransform);

    internal override void OnRectChanged() => Layout.Mark(RectTransform);

    /// <summary>The active children that take part, in order.</summary>
    protected List<RectTransform> Items()
    {
        items.Clear();
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            if (Transform.GetChild(i) is RectTransform child && child.SceneObject.ActiveSelf
                && child.GetComponent<LayoutElement>() is not { IgnoreLayout: true, IsActiveAndEnabled: true })
            {
                items.Add(child);
            }
        }
        return items;
    }

    /// <summary>Padding on both sides along an axis.</summary>
    protected float PaddingAlong(int axis) => padding[axis] + padding[axis + 2];

    /// <summary>Padding before the first item, which stands on the left or at the top.</summary>
    protected float PaddingBefore(int axis) => padding[axis];

    /// <summary>0, 0.5 or 1 from the left or the top.</summary>
    protected float AlignmentAlong(int axis) => (axis == 0 ? (int)childAlignment % 3 : (int)childAlignment / 3) * 0.5f;

    /// <summary>Puts a child's edge at a distance from the left or the top edge.</summary>
    protected static void Place(RectTransform child, int axis, float distance, float size)
    {
        var anchor = axis == 0 ? 0f : 1f;
        var (min, max, position, delta) = (child.AnchorMin, child.AnchorMax, child.AnchoredPosition, child.SizeDelta);
        min[axis] = max[axis] = anchor;
        delta[axis] = size;
        position[axis] = axis == 0 ? distance + size * child.Pivot.X : -distance - size * (1 - child.Pivot.Y);
        (child.AnchorMin, child.AnchorMax, child.SizeDelta, child.AnchoredPosition) = (min, max, delta, position);
    }

    protected void Set<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Layout.Mark(RectTransform);
        }
    }

    /// <summary>Groups in groups ask for the same sizes again and again.</summary>
    private void Measure()
    {
        if (measuredVersion != Layout.Version)
        {
            measuredVersion = Layout.Version;
            minSize = preferredSize = -Vector2.One;
        }
    }
}
