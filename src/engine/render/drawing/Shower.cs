namespace Engine;

/// <summary>Rain over a square of land, in one draw. Its object stands on the ground in the middle.</summary>
public sealed class Shower : Behaviour
{
    public int Count = 300;

    /// <summary>Metres from side to side.</summary>
    public float Size = 20;

    private Mesh? mesh;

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

    /// <summary>Four vertices a drop in one place: the normal is the corner, the texture point its own speed.</summary>
    private Mesh Scatter()
    {
        const float Height = 12;
        ReadOnlySpan<Vector3> corners = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)];
        var random = new Random(7);
        var count = Math.Clamp(Count, 1, ushort.MaxValue / 4);
        var (positions, normals, uvs) = (new Vector3[count * 4], new Vector3[count * 4], new Vector2[count * 4]);
        for (var i = 0; i < count; i++)
        {
            var place = new Vector3((random.NextSingle() - 0.5f) * Size, random.NextSingle() * Height, (random.NextSingle() - 0.5f) * Size);
            var own = new Vector2(11 + 5 * random.NextSingle(), 0.25f + 0.3f * random.NextSingle());
            for (var corner = 0; corner < 4; corner++)
            {
                (positions[i * 4 + corner], normals[i * 4 + corner], uvs[i * 4 + corner]) = (place, corners[corner], own);
            }
        }
        return Mesh.OfQuads("Shower", positions, normals, uvs, []);
    }
}
