namespace Engine;

/// <summary>Ways over the walkable areas of the running scenes. An area counts with the place it had when it was first asked for a way.</summary>
public static class Navigation
{
    internal static readonly List<WalkableArea> Areas = [];
    internal static readonly List<WalkableHole> Holes = [];

    private static List<WalkableMap>? maps;

    private static List<WalkableMap> Maps => maps ??= Areas.ConvertAll(static area => new WalkableMap(area, Holes));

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

    /// <summary>After an area or a hole came or went.</summary>
    internal static void Forget() => maps = null;

    private static WalkableMap? FindNearest(Vector3 position, out Vector3 nearest)
    {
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
