namespace Engine;

/// <summary>
/// Shows on the ground where a blow will land: tinted as a whole, with a bright rim, and filled up to the rim by the time
/// that it lands. A sector opens forwards from its object; a lane lies around it.
/// </summary>
public sealed class AreaMark : EffectPart
{
    /// <summary>Metres above the ground, so that unevenness doesn't show through.</summary>
    private const float Height = 0.08f;

    private static readonly int AreaId = Shader.PropertyToId("_Area");
    private static readonly int FillId = Shader.PropertyToId("_Fill");

    private static Mesh? plane;

    /// <summary>The radius of a sector and the degrees that it opens; 360 is a circle.</summary>
    public float Range = 3;
    public float Angle = 360;

    /// <summary>Width and length of a lane; without a width it is a sector.</summary>
    public Vector2 Lane;

    public override bool IsAlive => Loops || Age < Duration;

    public override Bounds Bounds
    {
        get
        {
            var reach = new Vector3(Lane.X > 0 ? Lane.Length() / 2 : Range);
            return new Bounds(Transform.Position - reach, Transform.Position + reach);
        }
    }

    /// <summary>In one square, two metres wide: the shader cuts the shape out.</summary>
    private static Mesh Plane => plane ? plane : plane = Mesh.OfQuads(
        "Area",
        [new(-1, 0, -1), new(-1, 0, 1), new(1, 0, 1), new(1, 0, -1)],
        [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        [new(-1, -1), new(-1, 1), new(1, 1), new(1, -1)],
        []);

    /// <param name="seconds">until the blow lands</param>
    public void ShowSector(float range, float angle, float seconds) => (Range, Angle, Lane, Duration) = (range, angle, Vector2.Zero, seconds);

    /// <param name="seconds">until the blow lands</param>
    public void ShowLane(float width, float length, float seconds) => (Lane, Duration) = (new Vector2(width, length), seconds);

    internal override int PartCount => Age > 0 && IsAlive ? 1 : 0;

    internal override void Draw(int part, Material material, int pass)
    {
        var isLane = Lane.X > 0;
        var half = isLane ? Lane / 2 : new Vector2(Range);
        var own = Material!;
        own.Color = Color;
        own.SetVector(AreaId, new Vector4(half, isLane ? -1 : float.DegreesToRadians(Math.Clamp(Angle, 0, 360)) / 2, 0));
        own.SetFloat(FillId, Math.Clamp(Age / Duration, 0, 1));
        if (Gpu.Use(own, pass))
        {
            var turned = Matrix4x4.CreateFromQuaternion(Transform.Rotation) * Matrix4x4.CreateTranslation(Transform.Position + Vector3.UnitY * Height);
            Gpu.SetObject(Matrix4x4.CreateScale(half.X, 1, half.Y) * turned);
            Plane.Buffers.Draw(Plane.SubMeshes[0]);
        }
    }
}
