namespace Game;

/// <summary>The light maps of a scene, in the order in which its renderers number them.</summary>
public class PrefabLightmap : Behaviour
{
    public List<Texture> lightmap_far = [];
}
