namespace Engine;

/// <summary>Ground seen from above: a grid of heights, or a level without any. Rays meet it from above.</summary>
public sealed class GroundCollider : Collider
{
    /// <summary>Along x and z, around the object's place.</summary>
    public Vector2 Size = new(100, 100);

    /// <summary>Row by row along x, from the lowest z on. Both sides of the grid have the same number of points.</summary>
    public List<float> Heights = [];

    private int Side => (int)MathF.Sqrt(Heights.Count);

    /// <summary>The height above the object at a place relative to it; none beside the ground.</summary>
    public float? HeightAt(float x, float z) =>
        MathF.Abs(x) <= Size.X / 2 && MathF.Abs(z) <= Size.Y / 2 ? HeightNear(x, z) : null;

    /// <summary>Beside the ground it is the height of the edge.</summary>
    private float HeightNear(float x, float z)
    {
        var side = Side;
        if (side < 2)
        {
            return 0;
        }
        var column = Math.Clamp(x / Size.X + 0.5f, 0, 1) * (side - 1);
        var row = Math.Clamp(z / Size.Y + 0.5f, 0, 1) * (side - 1);
        var (i, j) = (Math.Min((int)column, side - 2), Math.Min((int)row, side - 2));
        return float.Lerp(Along(j), Along(j + 1), row - j);

        float Along(int line) => float.Lerp(Heights[line * side + i], Heights[line * side + i + 1], column - i);
    }

    /// <summary>Steep ground makes it an approximation; beside the ground there is nothing.</summary>
    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        var local = Transform.InverseTransformPoint(point);
        if (HeightAt(local.X, local.Z) is not { } height)
        {
            outward = Vector3.UnitY;
            return float.PositiveInfinity;
        }
        var normal = NormalAt(local);
        outward = Transform.TransformDirection(normal);
        return (local.Y - height) * normal.Y * Transform.WorldScale.Y;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        // Distances stay those of the world: the direction keeps its scale.
        var toLocal = Transform.ToLocal;
        var local = new Ray(Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
        if (FindEntry(local, maxDistance) is not { } distance)
        {
            hit = default;
            return false;
        }
        return Meet(ray, distance, maxDistance, Transform.TransformDirection(NormalAt(local.GetPoint(distance))), out hit);
    }

    /// <summary>Walks along the ray by the size of a cell until it is below the ground, then closes in on where it went under.</summary>
    private float? FindEntry(Ray ray, float maxDistance)
    {
        var flatSpeed = new Vector2(ray.Direction.X, ray.Direction.Z).Length();
        if (flatSpeed < 1e-6f)
        {
            return ray.Direction.Y < 0 && HeightAt(ray.Origin.X, ray.Origin.Z) is { } height ? (height - ray.Origin.Y) / ray.Direction.Y : null;
        }
        var (from, to) = RangeOver(ray, maxDistance);
        var step = MathF.Min(Size.X, Size.Y) / Math.Max(1, Side - 1) / flatSpeed;
        if (from > to || Above(ray, from) < 0)
        {
            return null;
        }
        while (from < to)
        {
            var next = MathF.Min(from + step, to);
            if (Above(ray, next) < 0)
            {
                return CloseIn(ray, from, next);
            }
            from = next;
        }
        return null;
    }

    private float CloseIn(Ray ray, float above, float below)
    {
        for (var i = 0; i < 24; i++)
        {
            var middle = (above + below) / 2;
            if (Above(ray, middle) < 0)
            {
                below = middle;
            }
            else
            {
                above = middle;
            }
        }
        return above;
    }

    /// <summary>The part of the ray that runs above or below the ground's rectangle.</summary>
    private (float From, float To) RangeOver(Ray ray, float maxDistance)
    {
        var (from, to) = (0f, maxDistance);
        Narrow(ray.Origin.X, ray.Direction.X, Size.X / 2);
        Narrow(ray.Origin.Z, ray.Direction.Z, Size.Y / 2);
        return (from, to);

        void Narrow(float origin, float speed, float half)
        {
            if (speed == 0)
            {
                to = MathF.Abs(origin) > half ? -1 : to;
                return;
            }
            var reach = MathF.Abs(half / speed);
            from = MathF.Max(from, -origin / speed - reach);
            to = MathF.Min(to, -origin / speed + reach);
        }
    }

    private float Above(Ray ray, float distance)
    {
        var point = ray.GetPoint(distance);
        return point.Y - HeightNear(point.X, point.Z);
    }

    private Vector3 NormalAt(Vector3 point)
    {
        const float Reach = 0.05f;
        var slopeX = HeightNear(point.X - Reach, point.Z) - HeightNear(point.X + Reach, point.Z);
        var slopeZ = HeightNear(point.X, point.Z - Reach) - HeightNear(point.X, point.Z + Reach);
        return Vector3.Normalize(new Vector3(slopeX, 2 * Reach, slopeZ));
    }
}
