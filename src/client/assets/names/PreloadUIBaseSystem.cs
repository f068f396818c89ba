namespace Game;

/// <summary>The atlases that the images of each view use, so that they can be loaded before the view opens.</summary>
public static class PreloadUIBaseSystem
{
    private const string TableName = "preload_uibase2json";

    private static readonly Dictionary<string, string[]> preload_uibase_map = new();
    private static Dictionary<string, string>? mResourcePaths;

    /// <summary>Empty once <see cref="Init"/> has sorted it into the map.</summary>
    public static Dictionary<string, string> ResourcePaths => mResourcePaths ??= FileSystem.ReadTable(TableName) ?? new();

    public static void Init()
    {
        if (mResourcePaths != null)
        {
            return;
        }
        preload_uibase_map.Clear();
        Log.Info("===>preloaduibse2json count = " + ResourcePaths.Count);
        foreach (var (name, atlases) in ResourcePaths)
        {
            preload_uibase_map[name] = atlases.Split(ResPath.CutResourcesOfSymbol);
        }
        ResourcePaths.Clear();
    }

    public static string[]? GetPreloads(string name) => preload_uibase_map.GetValueOrDefault(name);

    public static void Restart()
    {
        mResourcePaths = null;
        Init();
    }
}
