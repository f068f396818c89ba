namespace Engine;

/// <summary>A closed line on the ground plane, with a millimetre on both sides that counts as the line itself.</summary>
internal sealed class GroundOutline
{
    private const float Tolerance = 1e-3f;

    // Counterclockwise, so that the normals of the sides lead inwards. A side runs from its corner to the next one.
    private readonly Vector2[] corners;
    private readonly Vector2[] inwards;
    private readonly float[] offsets;
    private readonly Vector2 low;
    private readonly Vector2 high;
    private readonly bool isConvex;

    public GroundOutline(Transform transform, List<Vector2> line)
    {
        corners = new Vector2[line.Count];
        for (var i = 0; i < corners.Length; i++)
        {
            var placed = transform.TransformPoint(new Vector3(line[i].X, 0, line[i].Y));
            corners[i] = new Vector2(placed.X, placed.Z);
        }
        if (Area() < 0)
        {
            Array.Reverse(corners);
        }
        inwards = new Vector2[corners.Length];
        offsets = new float[corners.Length];
        (low, high, isConvex) = (corners[0], corners[0], true);
        for (var i = 0; i < corners.Length; i++)
        {
            var side = Vector2.Normalize(corners[Next(i)] - corners[i]);
            inwards[i] = new Vector2(-side.Y, side.X);
            offsets[i] = Vector2.Dot(inwards[i], corners[i]);
            (low, high) = (Vector2.Min(low, corners[i]), Vector2.Max(high, corners[i]));
            isConvex &= Turn(i) > -1e-6f;
        }
    }

    public ReadOnlySpan<Vector2> Corners => corners;

    public int Next(int corner) => corner + 1 == corners.Length ? 0 : corner + 1;

    public int Before(int corner) => (corner == 0 ? corners.Length : corner) - 1;

    /// <summary>Positive where the line bends to the left, as at every corner of a convex one.</summary>
    public float Turn(int corner) => Cross(corners[corner] - corners[Before(corner)], corners[Next(corner)] - corners[corner]);

    /// <summary>Within the line, not on it.</summary>
    public bool Encloses(Vector2 point) => IsInBox(point) && (isConvex ? IsWithin(point, Tolerance) : IsInside(point) && !IsOnLine(point));

    /// <summary>Within the line or on it.</summary>
    public bool Contains(Vector2 point) => IsInBox(point) && (isConvex ? IsWithin(point, -Tolerance) : IsInside(point) || IsOnLine(point));

    /// <summary>Whether a straight way leads through what lies within.</summary>
    public bool IsCrossedBy(Vector2 a, Vector2 b)
    {
        if (MathF.Max(a.X, b.X) <= low.X || MathF.Min(a.X, b.X) >= high.X || MathF.Max(a.Y, b.Y) <= low.Y || MathF.Min(a.Y, b.Y) >= high.Y)
        {
            return false;
        }
        if (!isConvex)
        {
            return HasPiece(a, b, static (outline, middle) => outline.Encloses(middle));
        }
        // What each side leaves of the way.
        var (from, to) = (0f, 1f);
        for (var i = 0; i < corners.Length; i++)
        {
            var start = Vector2.Dot(inwards[i], a) - offsets[i] - Tolerance;
            var end = Vector2.Dot(inwards[i], b) - offsets[i] - Tolerance;
            if (start <= 0 && end <= 0)
            {
                return false;
            }
            if (start < 0)
            {
                from = MathF.Max(from, start / (start - end));
            }
            else if (end < 0)
            {
                to = MathF.Min(to, start / (start - end));
            }
        }
        return from < to;
    }

    /// <summary>Whether a straight way between two places within leads out.</summary>
    public bool IsLeftBy(Vector2 a, Vector2 b) => !isConvex && HasPiece(a, b, static (outline, middle) => !outline.Contains(middle));

    /// <summary>The place on a side that is nearest to a point.</summary>
    public Vector2 NearestOn(int side, Vector2 point)
    {
        var (a, edge) = (corners[side], corners[Next(side)] - corners[side]);
        return a + edge * Math.Clamp(Vector2.Dot(point - a, edge) / edge.LengthSquared(), 0, 1);
    }

    public static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    /// <summary>The sides that a way meets cut it into pieces, each wholly inside or outside: its middle tells which.</summary>
    private bool HasPiece(Vector2 a, Vector2 b, Func<GroundOutline, Vector2, bool> isWanted)
    {
        Span<float> cuts = stackalloc float[corners.Length + 2];
        (cuts[0], cuts[1]) = (0, 1);
        var count = 2;
        var way = b - a;
        for (var i = 0; i < corners.Length; i++)
        {
            var (edge, between) = (corners[Next(i)] - corners[i], corners[i] - a);
            var turn = Cross(way, edge);
            if (MathF.Abs(turn) < 1e-9f)
            {
                continue;
            }
            var (onWay, onEdge) = (Cross(between, edge) / turn, Cross(between, way) / turn);
            if (onWay is > 0 and < 1 && onEdge is >= -1e-4f and <= 1.0001f)
            {
                cuts[count++] = onWay;
            }
        }
        cuts = cuts[..count];
        cuts.Sort();
        var length = way.Length();
        for (var i = 1; i < count; i++)
        {
            if ((cuts[i] - cuts[i - 1]) * length > Tolerance && isWanted(this, a + way * (cuts[i] + cuts[i - 1]) / 2))
            {
                return true;
            }
        }
        return false;
    }

    private float Area()
    {
        var area = 0f;
        for (var i = 0; i < corners.Length; i++)
        {
            area += Cross(corners[i] - corners[0], corners[Next(i)] - corners[0]);
        }
        return area;
    }

    private bool IsInBox(Vector2 point) =>
        point.X >= low.X - Tolerance && point.X <= high.X + Tolerance && point.Y >= low.Y - Tolerance && point.Y <= high.Y + Tolerance;

    private bool IsWithin(Vector2 point, float margin)
    {
        for (var i = 0; i < inwards.Length; i++)
        {
            if (Vector2.Dot(inwards[i], point) - offsets[i] < margin)
            {
                return false;
            }
        }
        return true;
    }

    private bool IsInside(Vector2 point)
    {
        var isInside = false;
        var b = corners[^1];
        foreach (var a in corners)
        {
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
            {
                isInside = !isInside;
            }
            b = a;
        }
        return isInside;
    }

    private bool IsOnLine(Vector2 point)
    {
        for (var i = 0; i < corners.Length; i++)
        {
            if (Vector2.DistanceSquared(point, NearestOn(i, point)) < Tolerance * Tolerance)
            {
                return true;
            }
        }
        return false;
    }
}
