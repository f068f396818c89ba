/*
 * Walks an object's images, inactive ones included, and gathers distinct names: those of atlases
 * are returned, those of raw textures go only to the log. Each image offers the name of the
 * texture it shows and the one its UIImageRef binds, and AddOneOf picks between them.
 */
namespace Game;

/// <summary>Lists the atlases and textures that a template's images use.</summary>
public class UIResStats : Behaviour
{
    public void CheckResourceStats() => DoCheckResourceStats(SceneObject, true);

    /// <summary>The names of the atlases; null without an object.</summary>
    public static List<string>? DoCheckResourceStats(SceneObject go, bool output_log)
    {
        if (go == null)
        {
            return null;
        }
        var atlases = new List<string>();
        foreach (var image in go.GetComponentsInChildren<Image>(true))
        {
            var texture = image.Sprite != null && image.Sprite.Texture != null ? image.Sprite.Texture.Name : null;
            AddOneOf(atlases, texture, BoundName(image) is { } sprite ? FileSystem.GetPath(sprite, "") : null);
        }
        var textures = new List<string>();
        foreach (var rawImage in go.GetComponentsInChildren<RawImage>(true))
        {
            AddOneOf(textures, rawImage.Texture != null ? rawImage.Texture.Name : null, BoundName(rawImage));
        }
        if (output_log)
        {
            atlases.ForEach(name => Log.Error("m_list_atlas : " + name));
            textures.ForEach(name => Log.Error("m_list_texture : " + name));
        }
        return atlases;
    }

    public void CheckNodeCount() => Log.Error("Node Count = " + SceneObject.GetComponentsInChildren<Transform>(true).Count);

    private static string? BoundName(Component image) =>
        image.GetComponent<UIImageRef>() is { } reference && reference.IsBinding() ? reference.sprite_name : null;

    private static void AddOneOf(List<string> names, string? shown, string? bound)
    {
        // The shown name is preferred, but if it is empty or already listed the bound one gets its
        // turn. With A listed, shown A and bound B adds B, while shown A without a bound name adds
        // nothing.
        var name = string.IsNullOrEmpty(shown) || names.Contains(shown) ? bound : shown;
        if (!string.IsNullOrEmpty(name) && !names.Contains(name))
        {
            names.Add(name);
        }
    }
}
