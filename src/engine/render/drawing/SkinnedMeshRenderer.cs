using System.Diagnostics.CodeAnalysis;

namespace Engine;

/// <summary>Shows a mesh that follows the nodes of a skeleton below its object.</summary>
public sealed class SkinnedMeshRenderer : Renderer
{
    /// <summary>Metres up to which the camera sees every fold.</summary>
    private const float NearEnough = 8.5f;

    public Mesh? Mesh;

    [Saved] private Skeleton? skeleton;
    [Saved] private Transform? root;
    private readonly Vector4[] palette = new Vector4[Skeleton.MostBones * 3];
    private Transform[] nodes = [];
    private int pictured = -1;

    public Skeleton? Skeleton
    {
        get => skeleton;
        set
        {
            skeleton = value;
            Bind();
        }
    }

    /// <summary>Where the bones' nodes hang; the own object unless set, so that clothes can follow their wearer.</summary>
    [AllowNull]
    public Transform Root
    {
        get => root ? root : Transform;
        set
        {
            root = value;
            Bind();
        }
    }

    /// <summary>The nodes of the bones in their order.</summary>
    public IReadOnlyList<Transform> Bones => nodes;

    /// <summary>Generous, for limbs reach beyond the mesh at rest.</summary>
    public override Bounds Bounds
    {
        get
        {
            var model = Root.ToWorld;
            if (!Mesh)
            {
                return new Bounds(model.Translation, model.Translation);
            }
            var reach = new Vector3(Mesh.Bounds.Size.Length() * 0.25f);
            return new Bounds(Mesh.Bounds.Min - reach, Mesh.Bounds.Max + reach).Transform(model);
        }
    }

    internal override int PartCount => Mesh && nodes.Length > 0 ? Mesh.SubMeshes.Length : 0;

    internal override void Draw(int part, Material material, int pass)
    {
        FillPalette();
        if (Gpu.Use(material, pass, isSkinned: true))
        {
            Gpu.SetBones(palette.AsSpan(0, nodes.Length * 3));
            var mesh = Distance > (RenderQuality.Detail == 0 ? 0 : NearEnough) ? Mesh!.Far ?? Mesh : Mesh!;
            mesh.Buffers.Draw(mesh.SubMeshes[part]);
        }
    }

    protected override void Awake() => Bind();

    /// <summary>Nodes that are missing are made at once, so that an animator finds them.</summary>
    private void Bind() => nodes = skeleton ? skeleton.FindOrCreateNodes(Root) : [];

    /// <summary>From the mesh as it was made straight into the world: three columns a bone.</summary>
    private void FillPalette()
    {
        if (pictured == Picture.Number)
        {
            return;
        }
        pictured = Picture.Number;
        var toBone = skeleton!.ToBone;
        for (var i = 0; i < nodes.Length; i++)
        {
            var m = toBone[i] * nodes[i].ToWorld;
            palette[i * 3] = new Vector4(m.M11, m.M21, m.M31, m.M41);
            palette[i * 3 + 1] = new Vector4(m.M12, m.M22, m.M32, m.M42);
            palette[i * 3 + 2] = new Vector4(m.M13, m.M23, m.M33, m.M43);
        }
    }
}
