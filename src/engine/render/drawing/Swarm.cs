namespace Engine;

/// <summary>
/// Many small things in one draw, spread when the scene loads. Each has four vertices in one place: their normals are its
/// corners, their texture point is what sets it apart from the others.
/// </summary>
public abstract class Swarm : Behaviour
{
    public int Count = 300;

    private Mesh? mesh;

    protected abstract ReadOnlySpan<Vector3> Corners { get; }

    protected override void Awake()
    {
        if (GetComponent<MeshRenderer>() is { } renderer)
        {
            renderer.Mesh = mesh = Scatter();
        }
    }

    protected override void OnDestroy()
    {
        if (mesh is not null)
        {
            DestroyNow(mesh);
        }
    }

    protected abstract (Vector3 Place, Vector2 Own, Color Color) Next(Random random);

    private Mesh Scatter()
    {
        var random = new Random(3);
        var count = Math.Clamp(Count, 1, ushort.MaxValue / 4);
        var (positions, normals, uvs, colours) = (new Vector3[count * 4], new Vector3[count * 4], new Vector2[count * 4], new uint[count * 4]);
        for (var i = 0; i < count; i++)
        {
            var (place, own, color) = Next(random);
            for (var corner = 0; corner < 4; corner++)
            {
                var vertex = i * 4 + corner;
                (positions[vertex], normals[vertex], uvs[vertex], colours[vertex]) = (place, Corners[corner], own, color.ToRgba32());
            }
        }
        return Mesh.OfQuads(GetType().Name, positions, normals, uvs, colours);
    }
}
