namespace Engine;

public sealed class BoxCollider : Collider
{
    public Vector3 Center;
    public Vector3 Size = Vector3.One;

    /// <summary>In the world's measure, along the own axes.</summary>
    internal Vector3 HalfSize => Size * Transform.WorldScale / 2;

    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        var rotation = Transform.Rotation;
        var local = Vector3.Transform(point - Transform.TransformPoint(Center), Quaternion.Conjugate(rotation));
        var beyond = Vector3.Abs(local) - HalfSize;
        if (beyond.X <= 0 && beyond.Y <= 0 && beyond.Z <= 0)
        {
            var side = beyond.X > beyond.Y ? (beyond.X > beyond.Z ? 0 : 2) : (beyond.Y > beyond.Z ? 1 : 2);
            outward = Vector3.Zero;
            outward[side] = local[side] < 0 ? -1 : 1;
            outward = Vector3.Transform(outward, rotation);
            return beyond[side];
        }
        var way = Vector3.CopySign(Vector3.Max(beyond, Vector3.Zero), local);
        var distance = way.Length();
        outward = Vector3.Transform(way / distance, rotation);
        return distance;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        // In the object's space the box is square to the axes. The direction keeps its scale, so distances stay those of the world.
        var toLocal = Transform.ToLocal;
        var origin = Vector3.Transform(ray.Origin, toLocal) - Center;
        var direction = Vector3.TransformNormal(ray.Direction, toLocal);
        var (enter, leave, side) = (float.NegativeInfinity, float.PositiveInfinity, 0);
        for (var axis = 0; axis < 3; axis++)
        {
            var half = Size[axis] / 2;
            if (direction[axis] == 0)
            {
                if (MathF.Abs(origin[axis]) > half)
                {
                    leave = float.NegativeInfinity;
                }
                continue;
            }
            var middle = -origin[axis] / direction[axis];
            var reach = MathF.Abs(half / direction[axis]);
            if (middle - reach > enter)
            {
                (enter, side) = (middle - reach, axis);
            }
            leave = MathF.Min(leave, middle + reach);
        }
        if (enter > leave)
        {
            hit = default;
            return false;
        }
        var normal = Vector3.Zero;
        normal[side] = -MathF.Sign(direction[side]);
        return Meet(ray, enter, maxDistance, Transform.TransformDirection(normal), out hit);
    }
}
