namespace Engine;

/// <summary>Whether two shapes share room.</summary>
internal static class Overlap
{
    public static bool Test(Collider a, Collider b)
    {
        if (a is GroundCollider || b is GroundCollider)
        {
            return false;
        }
        if (a is BoxCollider boxA && b is BoxCollider boxB)
        {
            return TestBoxes(boxA, boxB);
        }
        var (round, other) = a is BoxCollider ? (b, a) : (a, b);
        var (low, high, radius) = Core(round);
        return Nearest(other, low, high, out _, out _) < radius;
    }

    /// <summary>A sphere is a capsule without length.</summary>
    public static (Vector3 Low, Vector3 High, float Radius) Core(Collider round)
    {
        if (round is CapsuleShape capsule)
        {
            return capsule.Core;
        }
        var (middle, radius) = ((SphereCollider)round).Placed;
        return (middle, middle, radius);
    }

    /// <summary>The least distance from a line to a shape. Along a line it falls and rises only once, so halving finds it.</summary>
    /// <param name="point">The place on the line that is nearest.</param>
    public static float Nearest(Collider shape, Vector3 low, Vector3 high, out Vector3 outward, out Vector3 point)
    {
        var axis = high - low;
        point = low;
        if (shape is GroundCollider || axis == Vector3.Zero)
        {
            return shape.DistanceTo(low, out outward);
        }
        // Most shapes stand upright, and one of the ends is as near as any place.
        var distance = shape.DistanceTo(low, out outward);
        if (Vector3.Dot(outward, axis) >= -1e-4f)
        {
            return distance;
        }
        point = high;
        distance = shape.DistanceTo(high, out outward);
        if (Vector3.Dot(outward, axis) <= 1e-4f)
        {
            return distance;
        }
        var (from, to) = (0f, 1f);
        for (var i = 0; i < 12; i++)
        {
            point = low + axis * (from + to) / 2;
            distance = shape.DistanceTo(point, out outward);
            (from, to) = Vector3.Dot(outward, axis) > 0 ? (from, (from + to) / 2) : ((from + to) / 2, to);
        }
        return distance;
    }

    /// <summary>Two boxes are apart when one of these directions shows a gap: their sides and what stands square on two edges.</summary>
    private static bool TestBoxes(BoxCollider a, BoxCollider b)
    {
        Span<Vector3> sidesA = stackalloc Vector3[3];
        Span<Vector3> sidesB = stackalloc Vector3[3];
        (var middleA, sidesA[0], sidesA[1], sidesA[2]) = a.Sides;
        (var middleB, sidesB[0], sidesB[1], sidesB[2]) = b.Sides;
        var between = middleB - middleA;
        for (var i = 0; i < 3; i++)
        {
            if (IsGap(sidesA[i], between, sidesA, sidesB) || IsGap(sidesB[i], between, sidesA, sidesB))
            {
                return false;
            }
            for (var j = 0; j < 3; j++)
            {
                if (IsGap(Vector3.Cross(sidesA[i], sidesB[j]), between, sidesA, sidesB))
                {
                    return false;
                }
            }
        }
        return true;
    }

    private static bool IsGap(Vector3 direction, Vector3 between, Span<Vector3> a, Span<Vector3> b)
    {
        // Parallel edges give no direction.
        if (direction.LengthSquared() < 1e-9f)
        {
            return false;
        }
        var reach = 0f;
        for (var i = 0; i < 3; i++)
        {
            reach += MathF.Abs(Vector3.Dot(a[i], direction)) + MathF.Abs(Vector3.Dot(b[i], direction));
        }
        return MathF.Abs(Vector3.Dot(between, direction)) > reach;
    }
}
