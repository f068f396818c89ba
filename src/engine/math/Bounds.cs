namespace Engine;

/// <summary>A box along the axes.</summary>
public record struct Bounds(Vector3 Min, Vector3 Max)
{
    public readonly Vector3 Center => (Min + Max) / 2;

    public readonly Vector3 Size => Max - Min;

    public static Bounds Around(ReadOnlySpan<Vector3> points)
    {
        if (points.IsEmpty)
        {
            return default;
        }
        var bounds = new Bounds(points[0], points[0]);
        foreach (var point in points)
        {
            bounds.Min = Vector3.Min(bounds.Min, point);
            bounds.Max = Vector3.Max(bounds.Max, point);
        }
        return bounds;
    }

    public readonly bool Intersects(Bounds other) =>
        Min.X <= other.Max.X && Min.Y <= other.Max.Y && Min.Z <= other.Max.Z && Max.X >= other.Min.X && Max.Y >= other.Min.Y && Max.Z >= other.Min.Z;

    /// <summary>The box around this one after a transformation.</summary>
    public readonly Bounds Transform(in Matrix4x4 by)
    {
        var center = Vector3.Transform(Center, by);
        var half = Size / 2;
        var reach = new Vector3(
            MathF.Abs(by.M11) * half.X + MathF.Abs(by.M21) * half.Y + MathF.Abs(by.M31) * half.Z,
            MathF.Abs(by.M12) * half.X + MathF.Abs(by.M22) * half.Y + MathF.Abs(by.M32) * half.Z,
            MathF.Abs(by.M13) * half.X + MathF.Abs(by.M23) * half.Y + MathF.Abs(by.M33) * half.Z);
        return new Bounds(center - reach, center + reach);
    }
}
