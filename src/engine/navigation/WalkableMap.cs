namespace Engine;

/// <summary>
/// One area on the plane, with its holes. A shortest way bends only at corners, so it is searched among the corners that
/// see each other. The map knows all their distances; a hole that comes or goes changes only those that it touches.
/// </summary>
internal sealed class WalkableMap
{
    /// <summary>Metres up and down within which a hole cuts an area: each storey has its own.</summary>
    private const float HoleReach = 12;

    /// <summary>Metres beside a line that count as on it.</summary>
    private const float OnLine = 2e-3f;

    private readonly float level;
    private readonly GroundCollider? ground;
    private readonly GroundOutline? land;
    private readonly List<(WalkableHole Hole, GroundOutline Outline)> holes = [];

    private Corner[] corners = new Corner[64];
    private int count;

    // Row by row, one for each corner that fits into the array above. Corners that something hides from each other are
    // infinitely far apart; no number stands where no way ever bends at both, whatever comes or goes.
    private float[] distances = new float[64 * 64];

    // Of the search that runs: metres left to the end, the next corner on the way there, and whether that is final.
    private float[] left = new float[64];
    private int[] next = new int[64];
    private bool[] isDone = new bool[64];

    public WalkableMap(WalkableArea area, List<WalkableHole> holes)
    {
        Area = area;
        level = area.Transform.Position.Y;
        ground = area.GetComponent<GroundCollider>();
        if (area.Outline.Count < 3)
        {
            return;
        }
        land = new GroundOutline(area.Transform, area.Outline);
        AddCorners(land, -1);
        holes.ForEach(Add);
    }

    /// <param name="Before">the way along the outline to the corner before it, of length 1; <paramref name="Next"/> to the one behind</param>
    private record struct Corner(Vector2 Place, Vector2 Before, Vector2 Next, GroundOutline Outline, bool IsFree);

    public WalkableArea Area { get; }

    public void Add(WalkableHole hole)
    {
        if (land is null || hole.Outline.Count < 3 || MathF.Abs(hole.Transform.Position.Y - level) > HoleReach)
        {
            return;
        }
        var outline = new GroundOutline(hole.Transform, hole.Outline);
        holes.Add((hole, outline));
        for (var i = 0; i < count; i++)
        {
            corners[i].IsFree &= !outline.Encloses(corners[i].Place);
        }
        for (var i = 0; i < count; i++)
        {
            for (var j = 0; j < i; j++)
            {
                if (float.IsFinite(Distance(i, j))
                    && (!corners[i].IsFree || !corners[j].IsFree || outline.IsCrossedBy(corners[i].Place, corners[j].Place)))
                {
                    SetDistance(i, j, float.PositiveInfinity);
                }
            }
        }
        AddCorners(outline, 1);
    }

    public void Remove(WalkableHole hole)
    {
        var index = holes.FindIndex(known => known.Hole == hole);
        if (index < 0)
        {
            return;
        }
        var outline = holes[index].Outline;
        holes.RemoveAt(index);
        for (var i = count - 1; i >= 0; i--)
        {
            if (corners[i].Outline == outline)
            {
                RemoveCorner(i);
            }
        }
        for (var i = 0; i < count; i++)
        {
            for (var j = 0; j < i; j++)
            {
                if (float.IsPositiveInfinity(Distance(i, j)) && outline.IsCrossedBy(corners[i].Place, corners[j].Place))
                {
                    Measure(i, j);
                }
            }
        }
        for (var i = 0; i < count; i++)
        {
            if (!corners[i].IsFree && outline.Contains(corners[i].Place) && IsWalkable(corners[i].Place))
            {
                corners[i].IsFree = true;
                MeasureAll(i);
            }
        }
    }

    public Vector3? FindNearest(Vector3 position)
    {
        var point = new Vector2(position.X, position.Z);
        if (land is null)
        {
            return null;
        }
        if (IsWalkable(point))
        {
            return OnGround(point);
        }
        var (nearest, distance) = (point, float.PositiveInfinity);
        FindNearestOn(land, point, ref nearest, ref distance);
        foreach (var (_, outline) in holes)
        {
            FindNearestOn(outline, point, ref nearest, ref distance);
        }
        return float.IsFinite(distance) ? OnGround(nearest) : null;
    }

    /// <summary>Both ends are walkable.</summary>
    public bool FindWay(Vector3 from, Vector3 to, List<Vector3> way)
    {
        var (start, end) = (new Vector2(from.X, from.Z), new Vector2(to.X, to.Z));
        var first = -1;
        if (!Sees(start, end))
        {
            first = FindFirstCorner(start, end);
            if (first < 0)
            {
                return false;
            }
        }
        way.Add(from);
        for (var corner = first; corner >= 0; corner = next[corner])
        {
            way.Add(OnGround(corners[corner].Place));
        }
        way.Add(to);
        return true;
    }

    /// <summary>
    /// Searches from the end back, so that the corners come out in walking order, and first where the way to the start
    /// is short. The first corner reached for good that sees the start lies on the shortest way.
    /// </summary>
    private int FindFirstCorner(Vector2 start, Vector2 end)
    {
        for (var i = 0; i < count; i++)
        {
            (next[i], isDone[i]) = (-1, false);
            left[i] = corners[i].IsFree && Bends(corners[i], end) && Sees(corners[i].Place, end)
                ? Vector2.Distance(corners[i].Place, end)
                : float.PositiveInfinity;
        }
        while (FindBest(start) is var corner and >= 0)
        {
            isDone[corner] = true;
            if (Bends(corners[corner], start) && Sees(corners[corner].Place, start))
            {
                return corner;
            }
            var row = distances.AsSpan(corner * corners.Length, count);
            for (var other = 0; other < row.Length; other++)
            {
                if (left[corner] + row[other] < left[other])
                {
                    (left[other], next[other]) = (left[corner] + row[other], corner);
                }
            }
        }
        return -1;
    }

    private int FindBest(Vector2 start)
    {
        var (best, length) = (-1, float.PositiveInfinity);
        for (var i = 0; i < count; i++)
        {
            if (!isDone[i] && left[i] < length && left[i] + Vector2.Distance(corners[i].Place, start) is var whole && whole < length)
            {
                (best, length) = (i, whole);
            }
        }
        return best;
    }

    /// <summary>A way bends around a corner only when it passes it: both sides of the corner lie on the same hand.</summary>
    private static bool Bends(in Corner corner, Vector2 from)
    {
        // How far the place lies from the lines of both sides; whoever stands on one can go along it.
        var before = GroundOutline.Cross(corner.Place - from, corner.Before);
        var next = GroundOutline.Cross(corner.Place - from, corner.Next);
        return before * next >= 0 || MathF.Abs(before) < OnLine || MathF.Abs(next) < OnLine;
    }

    private bool Sees(Vector2 a, Vector2 b)
    {
        foreach (var (_, outline) in holes)
        {
            if (outline.IsCrossedBy(a, b))
            {
                return false;
            }
        }
        return !land!.IsLeftBy(a, b);
    }

    private bool IsWalkable(Vector2 point)
    {
        foreach (var (_, outline) in holes)
        {
            if (outline.Encloses(point))
            {
                return false;
            }
        }
        return land!.Contains(point);
    }

    private void FindNearestOn(GroundOutline outline, Vector2 point, ref Vector2 nearest, ref float distance)
    {
        for (var i = 0; i < outline.Corners.Length; i++)
        {
            var onSide = outline.NearestOn(i, point);
            var length = Vector2.DistanceSquared(point, onSide);
            if (length < distance && IsWalkable(onSide))
            {
                (nearest, distance) = (onSide, length);
            }
        }
    }

    /// <param name="turn">1 for a hole, whose outer corners bend ways; -1 for the land, whose inner corners do</param>
    private void AddCorners(GroundOutline outline, int turn)
    {
        for (var i = 0; i < outline.Corners.Length; i++)
        {
            if (outline.Turn(i) * turn <= 0)
            {
                continue;
            }
            if (count == corners.Length)
            {
                Grow();
            }
            var place = outline.Corners[i];
            var before = Vector2.Normalize(outline.Corners[outline.Before(i)] - place);
            var behind = Vector2.Normalize(outline.Corners[outline.Next(i)] - place);
            corners[count] = new Corner(place, before, behind, outline, IsWalkable(place));
            MeasureAll(count++);
        }
    }

    /// <summary>The last corner takes its place.</summary>
    private void RemoveCorner(int corner)
    {
        var last = --count;
        corners[corner] = corners[last];
        for (var other = 0; other < count; other++)
        {
            SetDistance(corner, other, Distance(last, other));
        }
        SetDistance(corner, corner, float.NaN);
    }

    private void MeasureAll(int corner)
    {
        for (var other = 0; other < count; other++)
        {
            Measure(corner, other);
        }
        SetDistance(corner, corner, float.NaN);
    }

    private void Measure(int a, int b)
    {
        ref readonly var from = ref corners[a];
        ref readonly var to = ref corners[b];
        SetDistance(a, b, !Bends(from, to.Place) || !Bends(to, from.Place) ? float.NaN
            : from.IsFree && to.IsFree && Sees(from.Place, to.Place) ? Vector2.Distance(from.Place, to.Place)
            : float.PositiveInfinity);
    }

    private float Distance(int a, int b) => distances[a * corners.Length + b];

    private void SetDistance(int a, int b, float distance) =>
        distances[a * corners.Length + b] = distances[b * corners.Length + a] = distance;

    private void Grow()
    {
        var (old, side) = (distances, corners.Length);
        Array.Resize(ref corners, side * 2);
        Array.Resize(ref left, side * 2);
        Array.Resize(ref next, side * 2);
        Array.Resize(ref isDone, side * 2);
        distances = new float[old.Length * 4];
        for (var row = 0; row < side; row++)
        {
            old.AsSpan(row * side, side).CopyTo(distances.AsSpan(row * side * 2));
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
