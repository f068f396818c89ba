namespace Engine;

/// <summary>Shows a mesh at its object's place.</summary>
public sealed class MeshRenderer : Renderer
{
    public Mesh? Mesh;

    /// <summary>Scenery that never moves: the sun throws its shadow.</summary>
    public bool IsStatic;

    /// <summary>Which light map of the scene lies over it, and where; -1 for none.</summary>
    public int LightmapIndex = -1;
    public Vector4 LightmapScaleOffset;

    private Bounds bounds;
    private (Mesh? Mesh, int Version) measured;

    public override Bounds Bounds
    {
        get
        {
            var now = (Mesh, Transform.Version);
            if (measured != now)
            {
                bounds = Mesh ? Mesh.Bounds.Transform(Transform.ToWorld) : new Bounds(Transform.Position, Transform.Position);
                measured = now;
            }
            return bounds;
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SunShadow.SceneryVersion += IsStatic ? 1 : 0;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SunShadow.SceneryVersion += IsStatic ? 1 : 0;
    }

    internal override int PartCount => Mesh ? Mesh.SubMeshes.Length : 0;

    internal override void Draw(int part, Material material, int pass)
    {
        LightMaps.Use(LightmapIndex, LightmapScaleOffset);
        if (Gpu.Use(material, pass))
        {
            Gpu.SetObject(Transform.ToWorld);
            Mesh!.Buffers.Draw(Mesh.SubMeshes[part]);
        }
    }
}
