namespace Engine;

/// <summary>
/// Grows leaves and grass when the scene loads, for their seeds take a quarter of the room. A seed is a vertex: what its
/// colour lacks in opacity is half the size in metres, its texture point the lower left corner of its picture.
/// </summary>
public sealed class Foliage : Behaviour
{
    /// <summary>A painting has so many pictures along each side.</summary>
    public const int Pictures = 4;

    public Mesh? Seeds;

    private Mesh? grown;

    protected override void Awake()
    {
        if (Seeds is not null && GetComponent<MeshRenderer>() is { } renderer)
        {
            renderer.Mesh = grown = Grow(Seeds);
        }
    }

    protected override void OnDestroy()
    {
        if (grown is not null)
        {
            DestroyNow(grown);
        }
    }

    /// <summary>Four vertices a seed, all in its place: the shader spreads them towards the camera.</summary>
    public static Mesh Grow(Mesh seeds)
    {
        const float Inset = 0.004f; // keeps neighbours out
        ReadOnlySpan<Vector2> corners = [new(Inset, Inset), new(Inset, 1f / Pictures - Inset), new(1f / Pictures - Inset), new(1f / Pictures - Inset, Inset)];
        var count = Math.Min(seeds.Positions.Length, ushort.MaxValue / 4);
        var (positions, normals, uvs, colours) = (new Vector3[count * 4], new Vector3[count * 4], new Vector2[count * 4], new uint[count * 4]);
        for (var i = 0; i < count; i++)
        {
            for (var corner = 0; corner < 4; corner++)
            {
                var vertex = i * 4 + corner;
                (positions[vertex], normals[vertex], colours[vertex]) = (seeds.Positions[i], seeds.Normals[i], seeds.Colors[i]);
                uvs[vertex] = seeds.Uvs[i] + corners[corner];
            }
        }
        return Mesh.OfQuads(seeds.Name, positions, normals, uvs, colours);
    }
}
