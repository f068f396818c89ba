namespace Engine;

/// <summary>A capsule that stands along the object's y axis.</summary>
public abstract class CapsuleShape : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    /// <summary>From end to end, the round ends included.</summary>
    public float Height = 2;

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        var scale = Transform.WorldScale;
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        var up = Transform.Up;
        var half = MathF.Max(0, Height * scale.Y / 2 - radius);
        var center = Transform.TransformPoint(Center);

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

/// <summary>The room that a character fills.</summary>
public sealed class CharacterController : CapsuleShape;
