namespace Engine;

/// <summary>Base of the masks: what lies below the object shows only inside its rectangle.</summary>
[Require(typeof(RectTransform))]
public abstract class ClipArea : Behaviour
{
    /// <summary>The visible rectangle in canvas units, inside those of the masks above.</summary>
    internal Rect Area { get; private set; }

    internal ClipArea? Outer { get; set; }

    /// <summary>Brings the rectangle up to date; true when it changed.</summary>
    internal bool Measure(in Matrix4x4 worldToCanvas)
    {
        Span<Vector3> corners = stackalloc Vector3[4];
        ((RectTransform)Transform).GetWorldCorners(corners);
        var min = new Vector2(float.MaxValue);
        var max = new Vector2(float.MinValue);
        foreach (var corner in corners)
        {
            var p = Vector3.Transform(corner, worldToCanvas);
            min = Vector2.Min(min, new Vector2(p.X, p.Y));
            max = Vector2.Max(max, new Vector2(p.X, p.Y));
        }
        var next = new Rect(min, max - min);
        if (Outer is not null)
        {
            next = next.Intersect(Outer.Area);
        }
        if (Vector2.Distance(next.Min, Area.Min) + Vector2.Distance(next.Max, Area.Max) < 0.02f)
        {
            return false;
        }
        Area = next;
        return true;
    }

    protected override void OnEnable() => Canvas.MarkOrder(Transform);

    protected override void OnDisable() => Canvas.MarkOrder(Transform);
}
