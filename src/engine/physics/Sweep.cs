namespace Engine;

/// <summary>Moves an upright capsule, or a sphere as a capsule without length, until it touches.</summary>
internal readonly record struct Sweep(Vector3 Low, Vector3 High, float Radius, Vector3 Direction, float Distance)
{
    /// <summary>Metres that count as touching.</summary>
    public const float Touch = 1e-3f;

    /// <summary>Who moves almost along a surface doesn't run into it.</summary>
    private const float Grazing = 1e-2f;

    public bool Meets(Collider collider, out RaycastHit hit)
    {
        hit = default;
        var travelled = 0f;
        for (var i = 0; i < 64 && travelled <= Distance; i++)
        {
            var way = Direction * travelled;
            var gap = Overlap.Nearest(collider, Low + way, High + way, out var outward, out var center) - Radius;
            var approach = -Vector3.Dot(outward, Direction);
            if (approach < Grazing || float.IsInfinity(gap))
            {
                return false;
            }
            if (gap <= Touch)
            {
                hit = new RaycastHit(collider, center - outward * (gap + Radius), outward, travelled);
                return true;
            }
            // The distance to a shape without dents never shrinks faster than now, so this step can't go too far.
            travelled += collider is GroundCollider ? gap : MathF.Max(gap / approach, Touch / 2);
        }
        return false;
    }
}
