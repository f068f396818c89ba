namespace Engine;

/// <param name="Distance">From the ray's origin, in metres.</param>
public readonly record struct RaycastHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

/// <summary>Questions to all colliders of the running scenes.</summary>
public static class Physics
{
    internal static readonly List<Collider> Colliders = [];

    private static readonly HashSet<(int, int)> Ignored = [];

    /// <summary>Everything a ray meets, in no order. A ray that starts inside a collider doesn't meet it.</summary>
    public static List<RaycastHit> RaycastAll(Vector3 origin, Vector3 direction, float distance, int layerMask = Layers.All)
    {
        var hits = new List<RaycastHit>();
        RaycastAll(origin, direction, distance, layerMask, hits);
        return hits;
    }

    /// <summary>As above, into a list that is emptied first.</summary>
    public static void RaycastAll(Vector3 origin, Vector3 direction, float distance, int layerMask, List<RaycastHit> hits)
    {
        hits.Clear();
        var ray = new Ray(origin, Vector3.Normalize(direction));
        foreach (var collider in Colliders)
        {
            if ((1 << collider.SceneObject.Layer & layerMask) != 0 && collider.Raycast(ray, distance, out var hit))
            {
                hits.Add(hit);
            }
        }
    }

    /// <summary>Lets two colliders pass through each other, or no longer.</summary>
    public static void IgnoreCollision(Collider a, Collider b, bool ignore = true)
    {
        if (ignore)
        {
            Ignored.Add(Pair(a, b));
        }
        else
        {
            Ignored.Remove(Pair(a, b));
        }
    }

    public static bool IsCollisionIgnored(Collider a, Collider b) => Ignored.Contains(Pair(a, b));

    private static (int, int) Pair(Collider a, Collider b) =>
        (Math.Min(a.InstanceId, b.InstanceId), Math.Max(a.InstanceId, b.InstanceId));
}
