/*
 * Loads the templates under the UI prefab folder, collects their atlas names through UIResStats
 * and exports them as JSON keyed by template name. The dictionary is static and shared: each call
 * clears and refills it, so a result returned earlier changes too.
 */
namespace Game;

/// <summary>Writes which atlases the images of each view use.</summary>
public static class PreloadUIBase2File
{
    /// <summary>Names with this in them are textures that no atlas stands for.</summary>
    private const string TextureMark = "_atlas";

    private static readonly Dictionary<string, string> _AllResources = [];

    public static Dictionary<string, string> ExportJSON_PreloadUIBase(string path)
    {
        ExportJsonTools.ExportJSON(path, GetAllResources());
        return _AllResources;
    }

    public static Dictionary<string, string> GetAllResources()
    {
        _AllResources.Clear();
        var views = FileSystem.ResourcePaths!.Values.Where(static path => path.StartsWith(PathSystem.RootOfResources.UIPrefabPath + "/", StringComparison.Ordinal));
        // Sorting fixes the order of loading, which also decides which of two templates with the
        // same name keeps its entry: the later path.
        foreach (var path in views.Distinct().Order(StringComparer.Ordinal))
        {
            if (AssetManager.AssetOfNoPool.LoadAssetNowNoAB(path, typeof(SceneObject)) is SceneObject template
                && UIResStats.DoCheckResourceStats(template, false) is { Count: > 0 } atlases)
            {
                // A template whose names are all rejected still gets an entry, an empty string.
                _AllResources[template.Name] = string.Join(ResPath.CutResourcesOfSymbol, atlases.Where(name => IsAtlas(name, template)));
            }
        }
        return _AllResources;
    }

    private static bool IsAtlas(string name, SceneObject template)
    {
        if (!name.Contains(TextureMark))
        {
            return true;
        }
        Log.Error($"{name}, gameobject = {template.Name}");
        return false;
    }
}
