namespace Engine;

/// <summary>Rain over a square of land. Its object stands on the ground in the middle.</summary>
public sealed class Shower : Swarm
{
    private const float Height = 12;

    private static readonly Vector3[] Streak = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)];

    /// <summary>Metres from side to side.</summary>
    public float Size = 20;

    protected override ReadOnlySpan<Vector3> Corners => Streak;

    /// <summary>Speed and length are their own.</summary>
    protected override (Vector3, Vector2, Color) Next(Random random) => (
        new Vector3((random.NextSingle() - 0.5f) * Size, random.NextSingle() * Height, (random.NextSingle() - 0.5f) * Size),
        new Vector2(11 + 5 * random.NextSingle(), 0.25f + 0.3f * random.NextSingle()),
        Color.White);
}
