namespace Engine;

/// <summary>A set of root objects that come and go together, with the light they stand in.</summary>
public sealed class Scene(string name)
{
    internal readonly List<Transform> RootList = [];

    public string Name { get; } = name;

    public bool IsLoaded { get; internal set; } = true;

    public SceneSettings Settings { get; internal set; } = new();

    public IEnumerable<SceneObject> Roots => RootList.ConvertAll(static t => t.SceneObject);

    /// <summary>Makes the object a root of this scene, with all below it.</summary>
    public void Adopt(SceneObject sceneObject)
    {
        if (ReferenceEquals(sceneObject.Scene, this))
        {
            return;
        }
        if (sceneObject.Transform.Parent is not null)
        {
            sceneObject.Transform.SetParent(null);
        }
        sceneObject.Scene?.RootList.Remove(sceneObject.Transform);
        RootList.Add(sceneObject.Transform);
        sceneObject.EnterScene(this);
        sceneObject.RefreshActivity();
    }
}

/// <summary>Surroundings that a scene brings: ambient light, fog, background.</summary>
[Saved]
public sealed class SceneSettings
{
    public Color Ambient = new(0.45f, 0.48f, 0.55f);
    public Color SkyTop = new(0.35f, 0.55f, 0.85f);
    public Color SkyHorizon = new(0.78f, 0.86f, 0.92f);

    /// <summary>Mountains and clouds around the scene, or none. Half a turn long: it is seen twice.</summary>
    public Texture? Panorama;
    public bool Fog;
    public Color FogColor = new(0.78f, 0.86f, 0.92f);
    public float FogStart = 40;
    public float FogEnd = 160;
}
