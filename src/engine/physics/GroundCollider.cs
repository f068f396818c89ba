namespace Engine;

/// <summary>Ground seen from above: a grid of heights, or a level without any. Rays meet it from above.</summary>
public sealed class GroundCollider : Collider
{
    [Saved] private Vector2 size = new(100, 100);
    [Saved] private List<float> heights = [];
    private int side;
    private Matrix4x4 toLocal;
    private Quaternion rotation;
    private float rise;

    /// <summary>Along x and z, around the object's place.</summary>
    public Vector2 Size
    {
        get => size;
        set => Change(ref size, value);
    }

    /// <summary>Row by row along x, from the lowest z on. Both sides of the grid have the same number of points.</summary>
    public List<float> Heights
    {
        get => heights;
        set => Change(ref heights, value);
    }

    /// <summary>The height above the object at a place relative to it; none beside the ground.</summary>
    public float? HeightAt(float x, float z)
    {
        Settle();
        return MathF.Abs(x) <= size.X / 2 && MathF.Abs(z) <= size.Y / 2 ? HeightNear(x, z) : null;
    }

    /// <summary>Beside the ground it is the height of the edge.</summary>
    private float HeightNear(float x, float z)
    {
        if (side < 2)
        {
            return 0;
        }
        var column = Math.Clamp(x / size.X + 0.5f, 0, 1) * (side - 1);
        var row = Math.Clamp(z / size.Y + 0.5f, 0, 1) * (side - 1);
        var (i, j) = (Math.Min((int)column, side - 2), Math.Min((int)row, side - 2));
        return float.Lerp(Along(j), Along(j + 1), row - j);

        float Along(int line) => float.Lerp(heights[line * side + i], heights[line * side + i + 1], column - i);
    }

    /// <summary>Steep ground makes it an approximation; beside the ground there is nothing.</summary>
    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        Settle();
        var local = Vector3.Transform(point, toLocal);
        if (HeightAt(local.X, local.Z) is not { } height)
        {
            outward = Vector3.UnitY;
            return float.PositiveInfinity;
        }
        var normal = NormalAt(local);
        outward = Vector3.Transform(normal, rotation);
        return (local.Y - height) * normal.Y * rise;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        // Distances stay those of the world: the direction keeps its scale.
        Settle();
        var local = new Ray(Vector3.Transform(ray.Origin, toLocal), Vector3.TransformNormal(ray.Direction, toLocal));
        if (FindEntry(local, maxDistance) is not { } distance)
        {
            hit = default;
            return false;
        }
        return Meet(ray, distance, maxDistance, Vector3.Transform(NormalAt(local.GetPoint(distance)), rotation), out hit);
    }

    internal override Bounds Place()
    {
        side = (int)MathF.Sqrt(heights.Count);
        (toLocal, rotation, rise) = (Transform.ToLocal, Transform.Rotation, Transform.WorldScale.Y);
        var (lowest, highest) = heights.Count == 0 ? (0, 0) : (heights.Min(), heights.Max());
        return new Bounds(new Vector3(-size.X / 2, lowest, -size.Y / 2), new Vector3(size.X / 2, highest, size.Y / 2)).Transform(Transform.ToWorld);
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
        var step = MathF.Min(size.X, size.Y) / Math.Max(1, side - 1) / flatSpeed;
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
        Narrow(ray.Origin.X, ray.Direction.X, size.X / 2);
        Narrow(ray.Origin.Z, ray.Direction.Z, size.Y / 2);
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
