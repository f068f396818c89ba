namespace Engine;

/// <summary>Petals, leaves, snow or embers that fall around the camera wherever it is.</summary>
public sealed class Drift : Swarm
{
    private static readonly Vector3[] Leaf = [new(-1, 0, 0), new(0, 0.6f, 0), new(1, 0, 0), new(0, -0.6f, 0)];

    public Color Color = Color.White;

    /// <summary>Metres a second downwards; below 0 they rise.</summary>
    public float Speed = 0.6f;

    protected override ReadOnlySpan<Vector3> Corners => Leaf;

    /// <summary>Spread over the whole land, so that the box around them is never out of sight. Time and speed are their own.</summary>
    protected override (Vector3, Vector2, Color) Next(Random random) => (
        new Vector3(random.NextSingle() * 200 - 100, random.NextSingle() * 40, random.NextSingle() * 200 - 100),
        new Vector2(random.NextSingle(), Speed * (0.7f + 0.6f * random.NextSingle())),
        Color.Lerp(Color, Color.White, random.NextSingle() * 0.5f));
}
