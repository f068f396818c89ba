namespace Engine;

/// <summary>Petals, leaves, snow or embers that fall around the camera wherever it is, in one draw.</summary>
public sealed class Drift : Behaviour
{
    public int Count = 300;
    public Color Color = Color.White;

    /// <summary>Metres a second downwards; below 0 they rise.</summary>
    public float Speed = 0.6f;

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

    /// <summary>Four vertices each in one place: the normal is the corner, the texture point its own time and speed.</summary>
    private Mesh Scatter()
    {
        ReadOnlySpan<Vector3> corners = [new(-1, 0, 0), new(0, 0.6f, 0), new(1, 0, 0), new(0, -0.6f, 0)];
        var random = new Random(3);
        var count = Math.Clamp(Count, 1, ushort.MaxValue / 4);
        var (positions, normals, uvs, colours) = (new Vector3[count * 4], new Vector3[count * 4], new Vector2[count * 4], new uint[count * 4]);
        for (var i = 0; i < count; i++)
        {
            // Spread over the whole land, so that the box around them is never out of sight.
            var place = new Vector3(random.NextSingle() * 200 - 100, random.NextSingle() * 40, random.NextSingle() * 200 - 100);
            var own = new Vector2(random.NextSingle(), Speed * (0.7f + 0.6f * random.NextSingle()));
            var colour = Color.Lerp(Color, Color.White, random.NextSingle() * 0.5f).ToRgba32();
            for (var corner = 0; corner < 4; corner++)
            {
                var vertex = i * 4 + corner;
                (positions[vertex], normals[vertex], uvs[vertex], colours[vertex]) = (place, corners[corner], own, colour);
            }
        }
        return Mesh.OfQuads("Drift", positions, normals, uvs, colours);
    }
}
