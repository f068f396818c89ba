namespace Game;

/// <summary>Loads atlas templates and takes the sprites out of them.</summary>
public static class TPAtlasLoader
{
    public static Dictionary<string, SpriteRenderer>? LoadAtlasNow(string atlas_no_suffix)
    {
        var key = KeyOf(atlas_no_suffix);
        if (!FileSystem.HasKey(key))
        {
            return null;
        }
        if (AssetManager.LoadAssetNowWithPoolNoAB(FileSystem.GetPath(key, "")) is SceneObject template)
        {
            return ExtractSprites(template);
        }
        Log.Error("atlas prefab is null :" + key);
        return null;
    }

    public static void LoadAtlasToSprites(string? name, Action<Dictionary<string, SpriteRenderer>?> callback) =>
        LoadAtlas(name?.ToLowerInvariant(), template => callback(template == null ? null : ExtractSprites(template)));

    public static void LoadAtlas(string? name, Action<SceneObject?> callback)
    {
        if (string.IsNullOrEmpty(name) || !FileSystem.HasKey(KeyOf(name)))
        {
            callback(null);
            return;
        }
        var path = FileSystem.GetPath(KeyOf(name), "");
        AssetManager.LoadAssetWithPoolNoAB(path, isLoaded =>
            callback(isLoaded ? AssetManager.LoadAssetNowWithPoolNoAB(path) as SceneObject : null));
    }

    public static bool IsInPool(string name) => AssetManager.IsInPool(FileSystem.GetPath(KeyOf(name), ""));

    /// <summary>Among children with sprites of one name the last one counts.</summary>
    public static Dictionary<string, SpriteRenderer> ExtractSprites(SceneObject template)
    {
        var sprites = new Dictionary<string, SpriteRenderer>();
        foreach (var child in template.Transform)
        {
            var carrier = child.GetComponent<SpriteRenderer>();
            if (carrier != null && carrier.Sprite != null)
            {
                sprites[carrier.Sprite.Name] = carrier;
            }
        }
        return sprites;
    }

    private static string KeyOf(string name) => name.ToLowerInvariant() + ConstTP.suffix_prefab;
}
