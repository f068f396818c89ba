namespace Engine;

/// <summary>A capsule that stands along the object's y axis.</summary>
public abstract class CapsuleShape : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    /// <summary>From end to end, the round ends included.</summary>
    public float Height = 2;

    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        var (low, high, radius) = Core;
        var axis = high - low;
        var length = axis.LengthSquared();
        var along = length > 0 ? Math.Clamp(Vector3.Dot(point - low, axis) / length, 0, 1) : 0;
        var way = point - low - axis * along;
        var distance = way.Length();
        outward = distance > 1e-6f ? way / distance : Transform.Right;
        return distance - radius;
    }

    /// <summary>The line that runs between the centres of both round ends, and how far the surface lies around it.</summary>
    internal (Vector3 Low, Vector3 High, float Radius) Core
    {
        get
        {
            var (center, half, radius) = Placed;
            var reach = Transform.Up * half;
            return (center - reach, center + reach, radius);
        }
    }

    private (Vector3 Center, float Half, float Radius) Placed
    {
        get
        {
            var scale = Transform.WorldScale;
            var radius = Radius * MathF.Max(scale.X, scale.Z);
            return (Transform.TransformPoint(Center), MathF.Max(0, Height * scale.Y / 2 - radius), radius);
        }
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        var up = Transform.Up;
        var (center, half, radius) = Placed;

        // The side first: a sphere's distance, seen along the axis.
        var toOrigin = ray.Origin - center;
        var (rise, start) = (Vector3.Dot(ray.Direction, up), Vector3.Dot(toOrigin, up));
        var flatDirection = ray.Direction - up * rise;
        var flatOrigin = toOrigin - up * start;
        var a = flatDirection.LengthSquared();
        var b = Vector3.Dot(flatOrigin, flatDirection);
        var root = b * b - a * (flatOrigin.LengthSquared() - radius * radius);
        if (root < 0)
        {
            hit = default;
            return false;
        }
        var distance = a > 1e-9f ? (-b - MathF.Sqrt(root)) / a : 0;
        var height = a > 1e-9f ? start + rise * distance : start;
        if (a <= 1e-9f || MathF.Abs(height) > half)
        {
            height = Math.Clamp(height, -half, half);
            distance = SphereCollider.Distance(ray, center + up * height, radius);
        }
        return Meet(ray, distance, maxDistance, Vector3.Normalize(ray.GetPoint(distance) - center - up * height), out hit);
    }
}

public sealed class CapsuleCollider : CapsuleShape;
