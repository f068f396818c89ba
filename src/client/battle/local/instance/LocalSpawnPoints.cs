namespace Game;

/// <summary>Where monsters appear. All places of a group are taken once before one is taken again.</summary>
internal sealed class LocalSpawnPoints
{
    private readonly Dictionary<int, List<Place>> groups = [];

    public LocalSpawnPoints(List<MapDataManager.MapPoint> points)
    {
        foreach (var group in points)
        {
            groups.TryAdd(
                (int)group.point, [.. (group.child_point ?? []).Select(point => new Place(new Vector3((float)point.x, 0, (float)point.y) * 0.01f))]);
        }
    }

    /// <summary>On the ground plane; the middle of the scene where there is no such place.</summary>
    public Vector3 Take(params List<int> groupIDs)
    {
        var places = groupIDs.SelectMany(id => groups.GetValueOrDefault(id) ?? []).ToList();
        if (places.Count == 0)
        {
            Log.Error("no places to appear in the groups " + string.Join(", ", groupIDs));
            return Vector3.Zero;
        }
        var leastUsed = places.Min(place => place.Uses);
        var free = places.FindAll(place => place.Uses == leastUsed);
        var taken = free[Random.Shared.Next(free.Count)];
        taken.Uses++;
        return taken.Position;
    }

    private sealed class Place(Vector3 position)
    {
        public Vector3 Position { get; } = position;

        public int Uses { get; set; }
    }
}
