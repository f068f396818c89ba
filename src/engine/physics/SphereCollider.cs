/*
 * Answers ray and distance questions for a sphere from its middle and reach in the world, which
 * Place derives from the saved local values. The setters only report a change, and readers of the
 * derived pair call Settle first to bring it up to date.
 */
namespace Engine;

public sealed class SphereCollider : Collider
{
    [Saved] private Vector3 center;
    [Saved] private float radius = 0.5f;
    private Vector3 middle;
    private float reach;

    public Vector3 Center
    {
        get => center;
        set => Change(ref center, value);
    }

    public float Radius
    {
        get => radius;
        set => Change(ref radius, value);
    }

    /// <summary>In the world.</summary>
    internal (Vector3 Middle, float Radius) Placed
    {
        get
        {
            Settle();
            return (middle, reach);
        }
    }

    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        Settle();
        var way = point - middle;
        var distance = way.Length();
        // At the very middle there is no direction to normalize, so up is chosen and the distance
        // is -reach.
        outward = distance > 1e-6f ? way / distance : Vector3.UnitY;
        return distance - reach;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        Settle();
        var distance = Distance(ray, middle, reach);
        return Meet(ray, distance, maxDistance, Vector3.Normalize(ray.GetPoint(distance) - middle), out hit);
    }

    /// <summary>To where the ray enters the sphere; negative when it doesn't.</summary>
    internal static float Distance(Ray ray, Vector3 center, float radius)
    {
        // The direction must have length 1. From z = -5 along +z towards radius 1 around zero,
        // along is 5, besides is zero and root is 1, which gives 4. From inside the result is
        // negative, and Meet rejects it.
        var toOrigin = ray.Origin - center;
        var along = -Vector3.Dot(toOrigin, ray.Direction);
        var besides = toOrigin + ray.Direction * along;
        var root = radius * radius - besides.LengthSquared();
        return root < 0 ? -1 : along - MathF.Sqrt(root);
    }

    internal override Bounds Place()
    {
        var scale = Vector3.Abs(Transform.WorldScale);
        middle = Transform.TransformPoint(center);
        // The shape stays round, so the largest scale counts: radius 0.5 under (1, -3, 2) reaches
        // 1.5.
        reach = radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        return new Bounds(middle - new Vector3(reach), middle + new Vector3(reach));
    }
}
