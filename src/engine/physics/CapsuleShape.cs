/*
 * Treats a capsule as all points within a radius of a line, so distance and ray queries come down
 * to finding the nearest point on that line. Place works out the line's ends and the radius in the
 * world from the saved values and the object's scale; the queries and Core call Settle before they
 * read them. If the line shrinks to a point, the same code handles a sphere.
 */
namespace Engine;

/// <summary>A capsule that stands along the object's y axis.</summary>
public abstract class CapsuleShape : Collider
{
    [Saved] private Vector3 center;
    [Saved] private float radius = 0.5f;
    [Saved] private float height = 2;
    private Vector3 low;
    private Vector3 high;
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

    /// <summary>From end to end, the round ends included.</summary>
    public float Height
    {
        get => height;
        set => Change(ref height, value);
    }

    /// <summary>In the world: the line between the centres of both round ends, and how far the surface lies around it.</summary>
    internal (Vector3 Low, Vector3 High, float Radius) Core
    {
        get
        {
            Settle();
            return (low, high, reach);
        }
    }

    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        Settle();
        var axis = high - low;
        var length = axis.LengthSquared();
        // The share of the way from low to high, held to the ends. A line without length gives 0
        // instead of dividing 0 by 0.
        var along = length > 0 ? Math.Clamp(Vector3.Dot(point - low, axis) / length, 0, 1) : 0;
        var way = point - low - axis * along;
        var distance = way.Length();
        // On the line itself no direction stands out, so a fixed one keeps the result a unit
        // vector.
        outward = distance > 1e-6f ? way / distance : Vector3.UnitX;
        return distance - reach;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        Settle();
        var middle = (low + high) / 2;
        var half = Vector3.Distance(low, high) / 2;
        var up = half > 0 ? (high - middle) / half : Vector3.UnitY;

        // The side first: a sphere's distance, seen along the axis.
        var toOrigin = ray.Origin - middle;
        var (rise, start) = (Vector3.Dot(ray.Direction, up), Vector3.Dot(toOrigin, up));
        var flatDirection = ray.Direction - up * rise;
        var flatOrigin = toOrigin - up * start;
        var a = flatDirection.LengthSquared();
        var b = Vector3.Dot(flatOrigin, flatDirection);
        // A quarter of the usual discriminant, since b is half the linear factor. Below 0 the ray
        // misses the endless cylinder and with it the round ends, which lie inside.
        var root = b * b - a * (flatOrigin.LengthSquared() - reach * reach);
        if (root < 0)
        {
            hit = default;
            return false;
        }
        var distance = a > 1e-9f ? (-b - MathF.Sqrt(root)) / a : 0;
        var along = a > 1e-9f ? start + rise * distance : start;
        // Along the axis there is no side to hit, and beyond half the cylinder has ended. Either
        // way the round end nearest to that height decides: with half 1, an entry at 1.3 tests the
        // sphere at 1.
        if (a <= 1e-9f || MathF.Abs(along) > half)
        {
            along = Math.Clamp(along, -half, half);
            distance = SphereCollider.Distance(ray, middle + up * along, reach);
        }
        return Meet(ray, distance, maxDistance, Vector3.Normalize(ray.GetPoint(distance) - middle - up * along), out hit);
    }

    internal override Bounds Place()
    {
        var scale = Vector3.Abs(Transform.WorldScale);
        // The larger of both scales, so that the cross-section stays round under uneven scaling.
        reach = radius * MathF.Max(scale.X, scale.Z);
        var middle = Transform.TransformPoint(center);
        // Height includes the round ends: height 2 and radius 0.5 leave 0.5 to each side. If the
        // radius takes up the whole height, the floor of 0 leaves a sphere.
        var axis = Transform.Up * MathF.Max(0, height * scale.Y / 2 - reach);
        (low, high) = (middle - axis, middle + axis);
        return new Bounds(Vector3.Min(low, high) - new Vector3(reach), Vector3.Max(low, high) + new Vector3(reach));
    }
}

public sealed class CapsuleCollider : CapsuleShape;
