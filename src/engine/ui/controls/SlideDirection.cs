namespace Engine;

/// <summary>Where the value grows to.</summary>
public enum SlideDirection
{
    LeftToRight = 0,
    RightToLeft = 1,
    BottomToTop = 2,
    TopToBottom = 3,
}

internal static class SlideDirections
{
    public static int Axis(this SlideDirection direction) => (int)direction / 2;

    public static bool IsReversed(this SlideDirection direction) => (int)direction % 2 == 1;

    /// <summary>Hangs a rectangle between two shares of its parent along the direction's axis.</summary>
    public static void Span(this SlideDirection direction, RectTransform rect, float from, float to)
    {
        var axis = direction.Axis();
        var (min, max) = (rect.AnchorMin, rect.AnchorMax);
        (min[axis], max[axis]) = direction.IsReversed() ? (1 - to, 1 - from) : (from, to);
        (rect.AnchorMin, rect.AnchorMax) = (min, max);
    }

    /// <summary>How far along a rectangle a pointer is, from 0 to 1 and beyond.</summary>
    public static float ShareOf(this SlideDirection direction, RectTransform area, Vector2 local)
    {
        var axis = direction.Axis();
        var rect = area.Rect;
        var share = (local[axis] - rect.Min[axis]) / MathF.Max(rect.Size[axis], 1e-6f);
        return direction.IsReversed() ? 1 - share : share;
    }
}
