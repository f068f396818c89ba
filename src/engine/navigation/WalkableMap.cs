namespace Engine;

/// <summary>
/// One area on the plane, with its holes. A shortest way bends only at corners, so it is searched among the corners
/// that see each other.
/// </summary>
internal sealed class WalkableMap
{
    /// <summary>Metres that count as nothing: points on an edge are walkable from both sides.</summary>
    private const float Tolerance = 1e-3f;

    // The area's own first, then the holes.
    private readonly List<Vector2[]> outlines = [];
    private readonly Vector2[] corners;
    private readonly float level;
    private readonly GroundCollider? ground;

    // Distances between corners that see each other; others are infinite. Made when the first way is asked for.
    private float[,]? distances;

    public WalkableMap(WalkableArea area, List<WalkableHole> holes)
    {
        level = area.Transform.Position.Y;
        ground = area.GetComponent<GroundCollider>();
        if (area.Outline.Count >= 3)
        {
            outlines.Add(Place(area.Transform, area.Outline));
            outlines.AddRange(holes.Where(static hole => hole.Outline.Count >= 3).Select(static hole => Place(hole.Transform, hole.Outline)));
        }
        corners = outlines.SelectMany(static outline => outline).Where(IsWalkable).ToArray();
    }

    public Vector3? FindNearest(Vector3 position)
    {
        var point = new Vector2(position.X, position.Z);
        if (IsWalkable(point))
        {
            return OnGround(point);
        }
        Vector2? nearest = null;
        foreach (var (a, b) in Edges())
        {
            var onEdge = Nearest(point, a, b);
            if ((nearest is null || Vector2.DistanceSquared(point, onEdge) < Vector2.DistanceSquared(point, nearest.Value)) && IsWalkable(onEdge))
            {
                nearest = onEdge;
            }
        }
        return nearest is { } found ? OnGround(found) : null;
    }

    public bool FindWay(Vector3 from, Vector3 to, List<Vector3> way)
    {
        var (start, end) = (new Vector2(from.X, from.Z), new Vector2(to.X, to.Z));
        if (Sees(start, end))
        {
            way.Add(from);
            way.Add(to);
            return true;
        }
        distances ??= MeasureCorners();

        // From the end back to the start, so that the steps come out in walking order.
        var left = Array.ConvertAll(corners, corner => Distance(corner, end));
        var next = new int[corners.Length];
        Array.Fill(next, -1);
        var isDone = new bool[corners.Length];
        while (Closest(left, isDone) is var corner and >= 0)
        {
            isDone[corner] = true;
            for (var other = 0; other < corners.Length; other++)
            {
                if (left[corner] + distances[corner, other] < left[other])
                {
                    left[other] = left[corner] + distances[corner, other];
                    next[other] = corner;
                }
            }
        }
        for (var i = 0; i < corners.Length; i++)
        {
            left[i] += float.IsFinite(left[i]) ? Distance(start, corners[i]) : 0;
        }
        var first = Closest(left, new bool[corners.Length]);
        if (first < 0)
        {
            return false;
        }
        way.Add(from);
        for (var corner = first; corner >= 0; corner = next[corner])
        {
            way.Add(OnGround(corners[corner]));
        }
        way.Add(to);
        return true;
    }

    private static int Closest(float[] distances, bool[] isDone)
    {
        var closest = -1;
        for (var i = 0; i < distances.Length; i++)
        {
            if (!isDone[i] && float.IsFinite(distances[i]) && (closest < 0 || distances[i] < distances[closest]))
            {
                closest = i;
            }
        }
        return closest;
    }

    private float[,] MeasureCorners()
    {
        var measured = new float[corners.Length, corners.Length];
        for (var i = 0; i < corners.Length; i++)
        {
            for (var j = 0; j < i; j++)
            {
                measured[i, j] = measured[j, i] = Distance(corners[i], corners[j]);
            }
        }
        return measured;
    }

    private float Distance(Vector2 a, Vector2 b) => Sees(a, b) ? Vector2.Distance(a, b) : float.PositiveInfinity;

    /// <summary>
    /// Whether the straight line is walkable. The edges that it meets cut it into pieces, each wholly inside or outside.
    /// </summary>
    private bool Sees(Vector2 a, Vector2 b)
    {
        var length = Vector2.Distance(a, b);
        if (length < Tolerance)
        {
            return true;
        }
        var cuts = new List<float> { 0, 1 };
        foreach (var (c, d) in Edges())
        {
            if (Cut(a, b, c, d) is { } cut)
            {
                cuts.Add(cut);
            }
        }
        cuts.Sort();
        for (var i = 1; i < cuts.Count; i++)
        {
            var isPiece = (cuts[i] - cuts[i - 1]) * length > Tolerance;
            if (isPiece && !IsWalkable(Vector2.Lerp(a, b, (cuts[i] + cuts[i - 1]) / 2)))
            {
                return false;
            }
        }
        return true;
    }

    private bool IsWalkable(Vector2 point)
    {
        for (var i = 0; i < outlines.Count; i++)
        {
            if (Encloses(outlines[i], point) != (i == 0) && !IsOnEdge(outlines[i], point))
            {
                return false;
            }
        }
        return outlines.Count > 0;
    }

    private static bool Encloses(Vector2[] outline, Vector2 point)
    {
        var isInside = false;
        var b = outline[^1];
        foreach (var a in outline)
        {
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X)
            {
                isInside = !isInside;
            }
            b = a;
        }
        return isInside;
    }

    private static bool IsOnEdge(Vector2[] outline, Vector2 point)
    {
        var b = outline[^1];
        foreach (var a in outline)
        {
            if (Vector2.DistanceSquared(point, Nearest(point, a, b)) < Tolerance * Tolerance)
            {
                return true;
            }
            b = a;
        }
        return false;
    }

    private static Vector2 Nearest(Vector2 point, Vector2 a, Vector2 b)
    {
        var edge = b - a;
        var length = edge.LengthSquared();
        return length == 0 ? a : a + edge * Math.Clamp(Vector2.Dot(point - a, edge) / length, 0, 1);
    }

    /// <summary>Where the line from a to b, as a fraction of it, meets the one from c to d. Parallel lines don't meet.</summary>
    private static float? Cut(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        var (line, edge, between) = (b - a, d - c, c - a);
        var turn = Cross(line, edge);
        if (MathF.Abs(turn) < 1e-9f)
        {
            return null;
        }
        var (onLine, onEdge) = (Cross(between, edge) / turn, Cross(between, line) / turn);
        return onLine is > 0 and < 1 && onEdge is >= -1e-4f and <= 1.0001f ? onLine : null;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;

    private static Vector2[] Place(Transform transform, List<Vector2> outline) => outline
        .Select(corner => transform.TransformPoint(new Vector3(corner.X, 0, corner.Y)))
        .Select(static corner => new Vector2(corner.X, corner.Z))
        .ToArray();

    private IEnumerable<(Vector2 A, Vector2 B)> Edges()
    {
        foreach (var outline in outlines)
        {
            for (var i = 0; i < outline.Length; i++)
            {
                yield return (outline[i], outline[(i + 1) % outline.Length]);
            }
        }
    }

    private Vector3 OnGround(Vector2 point)
    {
        var height = 0f;
        if (ground)
        {
            var local = ground.Transform.InverseTransformPoint(new Vector3(point.X, level, point.Y));
            height = ground.HeightAt(local.X, local.Z) ?? 0;
        }
        return new Vector3(point.X, level + height, point.Y);
    }
}
