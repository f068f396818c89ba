using System.Text.Json;

namespace Game;

/// <summary>
/// Resource names by short name: code asks for "LoginUI", the loader wants the place in the resource tree.
/// </summary>
public static class FileSystem
{
    public const string key_suffix_spine = ".sp";
    public const string key_suffix_prefab = ".prefab";
    public const string key_suffix_controller = ".controller";
    public const string key_suffix_material = ".mat";
    public const string FileHeader = "";
    public const string Resources2JsonName = "resources2json";

    private static Dictionary<string, string>? mResourcePaths;

    public static Dictionary<string, string>? ResourcePaths => mResourcePaths ??= ReadTable(Resources2JsonName);

    public static void Init() => Log.Info("===>resources2json count = " + (ResourcePaths?.Count ?? 0));

    public static void Restart()
    {
        mResourcePaths = null;
        Init();
    }

    /// <summary>The resource name behind a short name and its type suffix, or "".</summary>
    public static string GetPath(string name, string suffix) => ResourcePaths?.GetValueOrDefault(name + suffix) ?? "";

    public static bool HasKey(string key) => ResourcePaths?.ContainsKey(key) ?? false;

    public static bool HasValue(string path) => ResourcePaths?.ContainsValue(path) ?? false;

    public static string GetPathOfPrefab(string name) => GetPath(name, key_suffix_prefab);

    public static string GetPathOfSpine(string name) => GetPath(name, key_suffix_spine);

    public static string GetPathOfController(string name) => GetPath(name, key_suffix_controller);

    public static void DoResetResourcePaths(Dictionary<string, string>? table)
    {
        if (table != null)
        {
            mResourcePaths = table;
        }
    }

    public static string FromUniqueNameToPath(string name) => name;

    /// <summary>Kept for the start-up sequence; the table comes with the content.</summary>
    public static void ResetResourcePaths()
    {
    }

    /// <summary>A packaged JSON object of texts; null when the text is none.</summary>
    internal static Dictionary<string, string>? ReadTable(string name)
    {
        var text = XUtility.GetConfigTxt(name);
        if (string.IsNullOrEmpty(text))
        {
            return null;
        }
        try
        {
            return JsonSerializer.Deserialize(text, TextsFormat.Default.DictionaryStringString);
        }
        catch (JsonException e)
        {
            Log.Error($"{name}.txt: {e.Message}");
            return null;
        }
    }
}
