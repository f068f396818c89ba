namespace Game;

/// <summary>Lines over the ground for developers, who have the debug information on. They stay for two seconds.</summary>
public static class DebugLines
{
    private const float Seconds = 2;

    /// <summary>Metres above the ground.</summary>
    private const float Height = 0.1f;

    private static Mesh? strip;

    /// <summary>Nobody sees them otherwise: what they show needn't be reckoned.</summary>
    public static bool IsOn => SystemConfig.IsOpenEffectDrawLine && SystemConfig.IsDebugInfoOn;

    /// <summary>A metre long and as wide as a finger.</summary>
    private static Mesh Strip => strip ? strip : strip = new Mesh(
        [new(-0.02f, 0, 0), new(-0.02f, 0, 1), new(0.02f, 0, 1), new(0.02f, 0, 0)],
        [Vector3.UnitY, Vector3.UnitY, Vector3.UnitY, Vector3.UnitY],
        new Vector2[4],
        [0, 1, 2, 0, 2, 3]);

    public static void Draw(Vector3 from, Vector3 to, Color color)
    {
        if (!IsOn || from == to)
        {
            return;
        }
        var line = new SceneObject("DebugLine");
        line.Transform.Position = from + Vector3.UnitY * Height;
        line.Transform.LookAt(to + Vector3.UnitY * Height);
        line.Transform.LocalScale = new Vector3(1, 1, Vector3.Distance(from, to));
        var renderer = line.AddComponent<MeshRenderer>();
        renderer.Mesh = Strip;
        renderer.SharedMaterial = new Material(Shader.FindBuiltIn("Unlit")) { Color = color };
        EngineObject.Destroy(line, Seconds);
    }
}
