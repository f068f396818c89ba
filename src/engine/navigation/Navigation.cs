namespace Engine;

/// <summary>
/// Ways over the walkable areas of the running scenes. Areas and holes count with the place that they had when they were
/// switched on; the map is ready at the end of that frame.
/// </summary>
public static class Navigation
{
    private static readonly List<WalkableArea> Areas = [];
    private static readonly List<WalkableHole> Holes = [];
    private static readonly List<WalkableMap> Maps = [];

    // Since the maps were last brought in line.
    private static readonly List<WalkableHole> Came = [];
    private static readonly List<WalkableHole> Gone = [];
    private static bool hasChanged;

    /// <summary>The walkable point next to a place, if there is one within the distance.</summary>
    public static bool SamplePosition(Vector3 position, float maxDistance, out Vector3 nearest)
    {
        var map = FindNearest(position, out nearest);
        return map is not null && Vector3.Distance(position, nearest) <= maxDistance;
    }

    /// <summary>Fills in the corners of the shortest way, both ends included, between the walkable points next to two places.</summary>
    public static bool CalculatePath(Vector3 from, Vector3 to, List<Vector3> corners)
    {
        corners.Clear();
        var map = FindNearest(from, out var start);
        return map is not null && map == FindNearest(to, out var end) && map.FindWay(start, end, corners);
    }

    internal static void Add(WalkableArea area)
    {
        Areas.Add(area);
        hasChanged = true;
    }

    internal static void Remove(WalkableArea area)
    {
        Areas.Remove(area);
        hasChanged = true;
    }

    internal static void Add(WalkableHole hole)
    {
        Holes.Add(hole);
        Came.Add(hole);
        hasChanged = true;
    }

    internal static void Remove(WalkableHole hole)
    {
        Holes.Remove(hole);
        if (!Came.Remove(hole))
        {
            Gone.Add(hole);
        }
        hasChanged = true;
    }

    /// <summary>Brings the maps in line, so that nobody waits for them later.</summary>
    internal static void Settle()
    {
        if (!hasChanged)
        {
            return;
        }
        hasChanged = false;
        Maps.RemoveAll(static map => !Areas.Contains(map.Area));
        foreach (var map in Maps)
        {
            Gone.ForEach(map.Remove);
            Came.ForEach(map.Add);
        }
        foreach (var area in Areas)
        {
            if (!Maps.Exists(map => map.Area == area))
            {
                Maps.Add(new WalkableMap(area, Holes));
            }
        }
        Came.Clear();
        Gone.Clear();
    }

    private static WalkableMap? FindNearest(Vector3 position, out Vector3 nearest)
    {
        Settle();
        WalkableMap? found = null;
        nearest = position;
        foreach (var map in Maps)
        {
            if (map.FindNearest(position) is { } point
                && (found is null || Vector3.DistanceSquared(position, point) < Vector3.DistanceSquared(position, nearest)))
            {
                (found, nearest) = (map, point);
            }
        }
        return found;
    }
}
