namespace Engine;

/// <param name="Distance">From the origin, in metres.</param>
public readonly record struct RaycastHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

/// <summary>Questions to all colliders of the running scenes. Lists that are handed in are emptied first.</summary>
public static class Physics
{
    /// <summary>Metres by the second, squared.</summary>
    public static readonly Vector3 Gravity = new(0, -9.81f, 0);

    private static readonly List<Collider> Near = [];
    private static readonly HashSet<(int, int)> Ignored = [];

    // For each layer the layers that it passes through. It stays for the program's life, as the layers' names do.
    private static readonly int[] Passing = new int[32];

    /// <summary>Everything a ray meets, in no order. A ray that starts inside a collider doesn't meet it.</summary>
    public static List<RaycastHit> RaycastAll(
        Vector3 origin, Vector3 direction, float distance, int layerMask = Layers.All, bool hitsTriggers = true)
    {
        var hits = new List<RaycastHit>();
        RaycastAll(origin, direction, distance, layerMask, hits, hitsTriggers);
        return hits;
    }

    public static void RaycastAll(
        Vector3 origin, Vector3 direction, float distance, int layerMask, List<RaycastHit> hits, bool hitsTriggers = true)
    {
        hits.Clear();
        var ray = new Ray(origin, Vector3.Normalize(direction));
        FindAlong(ray, 0, distance);
        foreach (var collider in Near)
        {
            if (Counts(collider, layerMask, hitsTriggers) && collider.Raycast(ray, distance, out var hit))
            {
                hits.Add(hit);
            }
        }
    }

    /// <summary>The first thing that a ray meets.</summary>
    public static bool Raycast(
        Vector3 origin, Vector3 direction, float distance, out RaycastHit nearest, int layerMask = Layers.All, bool hitsTriggers = true)
    {
        nearest = new RaycastHit(null!, default, default, float.PositiveInfinity);
        var ray = new Ray(origin, Vector3.Normalize(direction));
        FindAlong(ray, 0, distance);
        foreach (var collider in Near)
        {
            if (Counts(collider, layerMask, hitsTriggers) && collider.Raycast(ray, distance, out var hit) && hit.Distance < nearest.Distance)
            {
                nearest = hit;
            }
        }
        return nearest.Collider is not null;
    }

    /// <summary>Everything that a moving sphere meets, in no order. What it touches at its start counts with distance 0.</summary>
    public static void SphereCastAll(
        Vector3 origin, float radius, Vector3 direction, float distance, int layerMask, List<RaycastHit> hits, bool hitsTriggers = true)
    {
        hits.Clear();
        var sweep = new Sweep(origin, origin, radius, Vector3.Normalize(direction), distance);
        FindAlong(new Ray(origin, sweep.Direction), radius, distance);
        foreach (var collider in Near)
        {
            if (Counts(collider, layerMask, hitsTriggers) && sweep.Meets(collider, out var hit))
            {
                hits.Add(hit);
            }
        }
    }

    /// <summary>Everything that reaches into a sphere.</summary>
    public static void OverlapSphere(Vector3 center, float radius, int layerMask, List<Collider> found, bool hitsTriggers = true)
    {
        found.Clear();
        Colliders.Find(new Bounds(center - new Vector3(radius), center + new Vector3(radius)), Near);
        foreach (var collider in Near)
        {
            if (Counts(collider, layerMask, hitsTriggers) && collider.DistanceTo(center, out _) < radius)
            {
                found.Add(collider);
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

    public static bool IsCollisionIgnored(Collider a, Collider b) => Ignored.Count > 0 && Ignored.Contains(Pair(a, b));

    /// <summary>Lets everything on two layers pass through each other, or no longer. Triggers still notice it.</summary>
    public static void IgnoreLayerCollision(int a, int b, bool ignore = true)
    {
        Passing[a] = ignore ? Passing[a] | 1 << b : Passing[a] & ~(1 << b);
        Passing[b] = ignore ? Passing[b] | 1 << a : Passing[b] & ~(1 << a);
    }

    /// <summary>Whether one stops the other. Nobody is stopped by parts of their own body.</summary>
    internal static bool Stops(Collider collider, CharacterController character) =>
        collider != character && !collider.IsTrigger && collider is not CharacterController { DetectCollisions: false }
        && (1 << collider.SceneObject.Layer & Passing[character.SceneObject.Layer]) == 0
        && !IsCollisionIgnored(collider, character) && !collider.Transform.IsChildOf(character.Transform);

    internal static void Reset() => Ignored.Clear();

    private static void FindAlong(Ray ray, float radius, float distance)
    {
        // Endless rays are as long as any world.
        var end = ray.GetPoint(MathF.Min(distance, 1e5f));
        Colliders.Find(new Bounds(Vector3.Min(ray.Origin, end) - new Vector3(radius), Vector3.Max(ray.Origin, end) + new Vector3(radius)), Near);
    }

    private static bool Counts(Collider collider, int layerMask, bool hitsTriggers) =>
        (1 << collider.SceneObject.Layer & layerMask) != 0 && (hitsTriggers || !collider.IsTrigger);

    private static (int, int) Pair(Collider a, Collider b) =>
        (Math.Min(a.InstanceId, b.InstanceId), Math.Max(a.InstanceId, b.InstanceId));
}
