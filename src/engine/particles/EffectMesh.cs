namespace Engine;

/// <summary>A blade's trail, a ring, a shell of light: one shape that grows, turns and fades while its picture runs along it.</summary>
public sealed class EffectMesh : EffectPart
{
    private static readonly int SlideId = Shader.PropertyToId("_MainTex_Offset");

    public Mesh? Mesh;

    /// <summary>How far the picture has moved along the shape, at the start and at the end; 1 is its whole length.</summary>
    public Vector2 Slide;

    /// <summary>Degrees a second around the axes of the object.</summary>
    public Vector3 Spin;

    public override bool IsAlive => Loops || Age < Duration;

    public override Bounds Bounds =>
        Mesh ? Mesh.Bounds.Transform(Placed) : new Bounds(Transform.Position, Transform.Position);

    private float Share => Loops ? Age / Duration % 1 : Math.Clamp(Age / Duration, 0, 1);

    private Matrix4x4 Placed =>
        Matrix4x4.CreateScale(Growth.Evaluate(Share)) * Matrix4x4.CreateFromQuaternion(Rotations.FromEuler(Spin * Age)) * Transform.ToWorld;

    internal override int PartCount => Mesh && Age > 0 && IsAlive ? 1 : 0;

    internal override void Draw(int part, Material material, int pass)
    {
        var own = Material!;
        own.Color = ColorAt(Share);
        own.SetVector(SlideId, new Vector4(-float.Lerp(Slide.X, Slide.Y, Share), 0, 0, 0));
        if (Gpu.Use(own, pass))
        {
            Gpu.SetObject(Placed);
            Mesh!.Buffers.Draw(Mesh.SubMeshes[0]);
        }
    }
}
