/*
 * Builds one dictionary by scanning resource folders kind by kind, and ExportJSON_ResourceMap
 * writes it out as JSON. Each scan sets the static Suffixs and RootPath of ResBase, lets it refill
 * its shared Names, and merges those into AllResources. The merge keeps entries that already
 * exist, so the order of the scans decides which resource owns a name.
 */
namespace Game;

/// <summary>Writes the table from the names that the game asks for to the paths of its resources, out of the asset folders.</summary>
public static class ResourceMap2File
{
    private const string Template = FileSystem.key_suffix_prefab;
    private const string AtlasEnding = "_pb";

    private static Dictionary<string, string> _AllResources;

    public static Dictionary<string, string> AllResources => _AllResources ??= [];

    private static string Reserved => PathSystem.GetReservedPrefabRoot(PathType.absPath);

    public static Dictionary<string, string> ExportJSON_ResourceMap(string path)
    {
        Log.Info("ExportJSON_ResourceMap");
        ExportJsonTools.ExportJSON(path, GetAllResources());
        return AllResources;
    }

    /// <summary>A name belongs to the first kind that has it.</summary>
    public static Dictionary<string, string> GetAllResources()
    {
        // The same dictionary is emptied and refilled on each call, so a result from an earlier
        // call changes too.
        AllResources.Clear();
        AddViews();
        AddTextures();
        AddAtlases();
        // The key is the prefab's bare name with ".shader" added: a prefab named Glow is found as
        // "Glow.shader".
        AddPaths([Template], PathSystem.GetShaderRoot(PathType.absPath), true, ending: ".shader");
        AddPaths([Template], PathSystem.GetShaderEffectRoot(PathType.absPath));
        // The pattern goes in front of the suffix, so only prefabs whose names start with "s" are
        // taken.
        AddPaths([Template], PathSystem.GetSceneRoot(PathType.absPath), pattern: "s*");
        AddPaths([".wav", ".mp3"], PathSystem.GetAudioRoot(PathType.absPath));
        AddPaths([Template], PathSystem.GetActorPrefabRoot(PathType.absPath));
        AddPaths([FileSystem.key_suffix_controller], PathSystem.GetActorAnimationRoot(PathType.absPath));
        AddPaths([Template], PathSystem.GetGameEffectPrefabRoot(PathType.absPath));
        return AllResources;
    }

    public static void Add2AllResources(Dictionary<string, string> names)
    {
        foreach (var (name, value) in names)
        {
            AllResources.TryAdd(name, value);
        }
    }

    private static void AddViews()
    {
        AddPaths([Template], Reserved);
        AddPaths([Template], PathSystem.GetUIPrefabRoot(PathType.absPath));
        AddPaths([Template], PathSystem.GetUI3DPrefabRoot(PathType.absPath));
        AddPaths([FileSystem.key_suffix_material], PathSystem.GetUI3DPrefabRoot(PathType.absPath), true);
        AddPaths([FileSystem.key_suffix_controller], PathSystem.GetUIAnimRoot(PathType.absPath));
        AddPaths([Template], PathSystem.GetSpineRoot(PathType.absPath), true, ending: FileSystem.key_suffix_spine);
    }

    private static void AddTextures()
    {
        List<string> pictures = [".png", ".jpg", ".tga", ".psd"];
        AddPaths(pictures, PathSystem.GetTextureRGBARoot(PathType.absPath), true);
        AddPaths(pictures, PathSystem.GetTextureRGBRoot(PathType.absPath), true);
        AddPaths(pictures, PathSystem.GetTextureShaderRoot(PathType.absPath), true);
        AddPaths(pictures, Reserved, true);
    }

    /// <summary>A sprite leads to the folder of its picture, which names its atlas.</summary>
    private static void AddAtlases()
    {
        foreach (var root in new[] { PathSystem.GetSrcSpriteRoot(PathType.absPath), PathSystem.GetSrcSpriteRGBRoot(PathType.absPath) })
        {
            (ResBase.Suffixs, ResBase.RootPath) = ([".png", ".jpg", ".PNG", ".JPG"], root);
            // A picture Icons/Sword.png gives the key "Sword" with the value "icons": only the
            // folder is put in lower case.
            Add2AllResources(ResBase.GetNamesOfFolder(true, true));
        }
        AddPaths([Template], PathSystem.GetTPAtlasRoot(PathType.absPath), true, toLower: true);
        // Reads the Names left by the atlas scan just above, so no other scan may come between.
        // "icons_pb" becomes "icons" plus the separator, and all are joined into one string. Every
        // name must be at least as long as AtlasEnding, or the cut throws. The assignment replaces
        // an entry that already has this key.
        AllResources[ResPath.UiAtlas_KEY] = string.Concat(ResBase.Names.Keys.Select(static name => name[..^AtlasEnding.Length] + ResPath.CutResourcesOfSymbol));
        // AddViews has listed these prefabs with their suffix; here they are added again under
        // lower-case names without it.
        AddPaths([Template], Reserved, true, toLower: true);
    }

    private static void AddPaths(
        List<string> endings, string root, bool isBareName = false, bool toLower = false, string ending = "", string pattern = "*")
    {
        (ResBase.Suffixs, ResBase.RootPath) = (endings, root);
        // Lower case applies to the file name only, since the ending is added afterwards. The
        // names are copied at once because the next scan clears them.
        Add2AllResources(ResBase.GetNamesOfPath(isBareName, pattern, toLower, ending));
    }
}
