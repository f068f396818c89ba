namespace Engine;

/// <summary>
/// The place of an interface element: a rectangle hung between two anchors of its parent's rectangle.
/// Anchors and pivot run from (0, 0) at the lower left to (1, 1) at the upper right.
/// </summary>
public sealed class RectTransform : Transform
{
    private Vector2 anchorMin = new(0.5f, 0.5f);
    private Vector2 anchorMax = new(0.5f, 0.5f);
    private Vector2 pivot = new(0.5f, 0.5f);
    private Vector2 anchoredPosition;
    private Vector2 sizeDelta = new(100, 100);
    private float depth;
    private Vector2 size;
    private Vector2 offset;
    private Vector2 announcedSize;
    private int parentLayout = -1;
    private int layout;
    private bool isStale = true;

    private static int lastLayout;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Change(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Change(ref anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => pivot;
        set => Change(ref pivot, value);
    }

    /// <summary>From the anchors' reference point to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Change(ref anchoredPosition, value);
    }

    /// <summary>The size beyond the distance of the anchors: the size itself where the anchors meet.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Change(ref sizeDelta, value);
    }

    /// <summary>The lower left corner relative to the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - sizeDelta * pivot;
        set
        {
            var change = value - OffsetMin;
            SizeDelta -= change;
            AnchoredPosition += change * (Vector2.One - pivot);
        }
    }

    /// <summary>The upper right corner relative to the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + sizeDelta * (Vector2.One - pivot);
        set
        {
            var change = value - OffsetMax;
            SizeDelta += change;
            AnchoredPosition += change * pivot;
        }
    }

    public Vector2 Size
    {
        get
        {
            Measure();
            return size;
        }
    }

    /// <summary>The rectangle in own coordinates, whose origin is the pivot.</summary>
    public Rect Rect
    {
        get
        {
            Measure();
            return new Rect(-pivot * size, size);
        }
    }

    public override Vector3 LocalPosition
    {
        get
        {
            Measure();
            return new Vector3(offset + anchoredPosition, depth);
        }
        set
        {
            Measure();
            depth = value.Z;
            anchoredPosition = new Vector2(value.X, value.Y) - offset;
            MarkDirty();
        }
    }

    /// <summary>Sets the size along one axis (0 width, 1 height) whatever the anchors are.</summary>
    public void SetSize(int axis, float value)
    {
        var parentSize = (Parent as RectTransform)?.Size ?? Vector2.Zero;
        var delta = sizeDelta;
        delta[axis] = value - parentSize[axis] * (anchorMax[axis] - anchorMin[axis]);
        SizeDelta = delta;
    }

    /// <summary>Corners in the world: lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        var rect = Rect;
        var m = ToWorld;
        corners[0] = Vector3.Transform(new Vector3(rect.X, rect.Y, 0), m);
        corners[1] = Vector3.Transform(new Vector3(rect.X, rect.YMax, 0), m);
        corners[2] = Vector3.Transform(new Vector3(rect.XMax, rect.YMax, 0), m);
        corners[3] = Vector3.Transform(new Vector3(rect.XMax, rect.Y, 0), m);
    }

    internal override void OnChildrenChanged()
    {
        base.OnChildrenChanged();
        Canvas.MarkOrder(this);
    }

    private protected override void CopyRect(Transform from)
    {
        if (from is not RectTransform rect)
        {
            return;
        }
        (anchorMin, anchorMax, pivot) = (rect.anchorMin, rect.anchorMax, rect.pivot);
        (anchoredPosition, sizeDelta, depth) = (rect.anchoredPosition, rect.sizeDelta, rect.depth);
        isStale = true;
    }

    private protected override void OnParentChanged()
    {
        isStale = true;
        NotifyIfResized();
    }

    private void Change(ref Vector2 field, Vector2 value)
    {
        if (field == value)
        {
            return;
        }
        field = value;
        isStale = true;
        MarkDirty();
        NotifyIfResized();
    }

    private void NotifyIfResized()
    {
        Measure();
        if (size == announcedSize)
        {
            return;
        }
        announcedSize = size;
        SceneObject.Notify(static c => c.OnRectChanged());
        Parent?.SceneObject.Notify(static c => c.OnChildResized());
        foreach (var child in this)
        {
            if (child is RectTransform rect)
            {
                rect.MarkDirty();
                rect.NotifyIfResized();
            }
        }
    }

    /// <summary>Size and reference point follow the parent's size; measured again only when either side changed.</summary>
    private void Measure()
    {
        var outer = Parent as RectTransform;
        outer?.Measure();
        var outerLayout = outer?.layout ?? 0;
        if (!isStale && parentLayout == outerLayout)
        {
            return;
        }
        isStale = false;
        parentLayout = outerLayout;
        var outerSize = outer?.size ?? Vector2.Zero;
        var outerPivot = outer?.pivot ?? Vector2.Zero;
        size = sizeDelta + outerSize * (anchorMax - anchorMin);
        offset = outerSize * (anchorMin + (anchorMax - anchorMin) * pivot - outerPivot);
        layout = ++lastLayout;
    }
}
