namespace Engine;

public sealed class SphereCollider : Collider
{
    public Vector3 Center;
    public float Radius = 0.5f;

    internal float WorldRadius
    {
        get
        {
            var scale = Transform.WorldScale;
            return Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        }
    }

    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        var way = point - Transform.TransformPoint(Center);
        var distance = way.Length();
        outward = distance > 1e-6f ? way / distance : Vector3.UnitY;
        return distance - WorldRadius;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        var center = Transform.TransformPoint(Center);
        var distance = Distance(ray, center, WorldRadius);
        return Meet(ray, distance, maxDistance, Vector3.Normalize(ray.GetPoint(distance) - center), out hit);
    }

    /// <summary>To where the ray enters the sphere; negative when it doesn't.</summary>
    internal static float Distance(Ray ray, Vector3 center, float radius)
    {
        var toOrigin = ray.Origin - center;
        var along = -Vector3.Dot(toOrigin, ray.Direction);
        var besides = toOrigin + ray.Direction * along;
        var root = radius * radius - besides.LengthSquared();
        return root < 0 ? -1 : along - MathF.Sqrt(root);
    }
}
