namespace Game;

/// <summary>Lays the light over a scene that was reckoned for it. Scenes can share their land and differ in their light.</summary>
public static class LightmapManager
{
    private static string? shown;

    public static void UpdateLightmap(int sceneId)
    {
        var last = shown;
        shown = DataReader<Scene>.Get(sceneId) is { } row ? FileSystem.GetPathOfPrefab(GetName(row)) : null;
        LightMaps.Current = shown is { Length: > 0 }
            && AssetManager.AssetOfNoPool.LoadAssetNow(shown, typeof(SceneObject)) is SceneObject template
            && template.GetComponent<PrefabLightmap>() is { } maps
                ? maps.lightmap_far
                : [];
        if (last is { Length: > 0 })
        {
            AssetLoader.UnloadAsset(last, null);
        }
    }

    /// <summary>Unless the table names one, it is called as the scene's own file.</summary>
    private static string GetName(Scene row) => row.lightmap.Length > 0 ? row.lightmap : row.path[(row.path.LastIndexOf('/') + 1)..];
}
