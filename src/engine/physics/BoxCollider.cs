/*
 * Answers distance and ray queries against a turned box by bringing the point or ray into the
 * box's own axes, where each side is a plain comparison, and turning the result back. Place
 * derives the world-space middle, half extents and rotations from the saved centre and size, and
 * the queries read only these. Each query therefore calls Settle before touching them, and that
 * call has to stay first.
 */
namespace Engine;

public sealed class BoxCollider : Collider
{
    [Saved] private Vector3 center;
    [Saved] private Vector3 size = Vector3.One;
    private Vector3 middle;
    private Vector3 half;
    private Quaternion rotation;
    private Quaternion back;

    public Vector3 Center
    {
        get => center;
        set => Change(ref center, value);
    }

    public Vector3 Size
    {
        get => size;
        set => Change(ref size, value);
    }

    /// <summary>
    /// Negative inside, where it is the depth below the nearest side; outward is a unit vector in
    /// the world.
    /// </summary>
    public override float DistanceTo(Vector3 point, out Vector3 outward)
    {
        Settle();
        var local = Vector3.Transform(point - middle, back);
        var beyond = Vector3.Abs(local) - half;
        if (beyond.X <= 0 && beyond.Y <= 0 && beyond.Z <= 0)
        {
            // The largest of three negative values is the nearest side: (-0.2, -1, -1) picks x and
            // returns -0.2. Ties go to the later axis, so the exact middle of a cube gives z.
            var side = beyond.X > beyond.Y ? (beyond.X > beyond.Z ? 0 : 2) : (beyond.Y > beyond.Z ? 1 : 2);
            outward = Vector3.Zero;
            outward[side] = local[side] < 0 ? -1 : 1;
            outward = Vector3.Transform(outward, rotation);
            return beyond[side];
        }
        // Axes within the box count 0, the others keep their side: half extents of 1 and local
        // (-4, 5, 0) give (-3, 4, 0), distance 5. At least one is above 0 here, so the division
        // holds.
        var way = Vector3.CopySign(Vector3.Max(beyond, Vector3.Zero), local);
        var distance = way.Length();
        outward = Vector3.Transform(way / distance, rotation);
        return distance;
    }

    public override bool Raycast(Ray ray, float maxDistance, out RaycastHit hit)
    {
        // Seen from the box its sides are square to the axes.
        Settle();
        var origin = Vector3.Transform(ray.Origin - middle, back);
        var direction = Vector3.Transform(ray.Direction, back);
        var (enter, leave, side) = (float.NegativeInfinity, float.PositiveInfinity, 0);
        for (var axis = 0; axis < 3; axis++)
        {
            // Parallel to this pair of sides: dividing would fail, so the ray either stays between
            // them throughout or misses the box.
            if (direction[axis] == 0)
            {
                if (MathF.Abs(origin[axis]) > half[axis])
                {
                    leave = float.NegativeInfinity;
                }
                continue;
            }
            var center = -origin[axis] / direction[axis];
            var reach = MathF.Abs(half[axis] / direction[axis]);
            // The ray is inside only once it has passed into all three pairs, so the latest entry
            // and the earliest exit count. From x = -5 along +x with half 1, that is 4 and 6.
            if (center - reach > enter)
            {
                (enter, side) = (center - reach, axis);
            }
            leave = MathF.Min(leave, center + reach);
        }
        if (enter > leave)
        {
            hit = default;
            return false;
        }
        var normal = Vector3.Zero;
        normal[side] = -MathF.Sign(direction[side]);
        // The entry distance is negative if the ray starts inside or the box lies behind; it is
        // handed on unchanged.
        return Meet(ray, enter, maxDistance, Vector3.Transform(normal, rotation), out hit);
    }

    /// <summary>From the middle to three sides that meet in a corner.</summary>
    internal (Vector3 Middle, Vector3 X, Vector3 Y, Vector3 Z) Sides
    {
        get
        {
            Settle();
            return (middle, Side(half with { Y = 0, Z = 0 }), Side(half with { X = 0, Z = 0 }), Side(half with { X = 0, Y = 0 }));
        }
    }

    internal override Bounds Place()
    {
        rotation = Transform.Rotation;
        back = Quaternion.Conjugate(rotation);
        middle = Transform.TransformPoint(center);
        // Absolute, so that a mirrored scale still gives extents that the comparisons can use.
        half = Vector3.Abs(size * Transform.WorldScale) / 2;
        // Adds up how far each half edge reaches along the world axes: a cube of half 1 turned 45
        // degrees about y reaches 0.71 + 0.71 = 1.41 in x. Side needs rotation set beforehand.
        var reach = Vector3.Abs(Side(half with { Y = 0, Z = 0 })) + Vector3.Abs(Side(half with { X = 0, Z = 0 })) + Vector3.Abs(Side(half with { X = 0, Y = 0 }));
        return new Bounds(middle - reach, middle + reach);
    }

    private Vector3 Side(Vector3 local) => Vector3.Transform(local, rotation);
}
