namespace Engine;

/// <summary>The sun: shines along its own z axis on everything. The last one enabled counts.</summary>
public sealed class Light : Behaviour
{
    public Color Color = new(1, 0.96f, 0.88f);
    public float Intensity = 0.75f;

    private static readonly List<Light> Shining = [];

    public static Light? Sun => Shining.Count == 0 ? null : Shining[^1];

    protected override void OnEnable() => Shining.Add(this);

    protected override void OnDisable() => Shining.Remove(this);
}
