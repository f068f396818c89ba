namespace Game;

/// <summary>Lists the files of a folder and of all below it, for the tables by which the game finds its resources.</summary>
public static class ResBase
{
    /// <summary>What the next scan looks for, and where.</summary>
    public static List<string> Suffixs = [];
    public static string RootPath = "";

    /// <summary>What the last scan found; of equal names the first.</summary>
    public static readonly Dictionary<string, string> Names = [];

    /// <summary>File names with the paths by which the game loads them.</summary>
    public static Dictionary<string, string> GetNamesOfPath(bool no_suffix_key, string searchPattern, bool key_tolower, string custom_suffix)
    {
        Names.Clear();
        foreach (var (suffix, file) in FindFiles(searchPattern))
        {
            var key = no_suffix_key ? WithoutEnd(Path.GetFileName(file), suffix) : Path.GetFileName(file);
            var path = PathUtil.absToU3d(PathUtil.NormalizingPath(WithoutEnd(file, suffix)));
            if (!Names.ContainsKey(key) && path?.Length > PathSystem.RootOfResources.RESOURCE_FOLDER_PREFIX.Length)
            {
                Names.TryAdd((key_tolower ? key.ToLowerInvariant() : key) + custom_suffix, path[PathSystem.RootOfResources.RESOURCE_FOLDER_PREFIX.Length..]);
            }
        }
        return Names;
    }

    /// <summary>File names with the names of their folders.</summary>
    public static Dictionary<string, string> GetNamesOfFolder(bool key_no_suffix, bool folder_name_tolower)
    {
        Names.Clear();
        foreach (var (suffix, file) in FindFiles("*"))
        {
            var folder = Path.GetFileName(Path.GetDirectoryName(file))!;
            var key = key_no_suffix ? WithoutEnd(Path.GetFileName(file), suffix) : Path.GetFileName(file);
            Names.TryAdd(key, folder_name_tolower ? folder.ToLowerInvariant() : folder);
        }
        return Names;
    }

    private static IEnumerable<(string Suffix, string File)> FindFiles(string searchPattern) =>
        from suffix in Suffixs
        where Directory.Exists(RootPath)
        from file in Directory.EnumerateFiles(RootPath, searchPattern + suffix, SearchOption.AllDirectories).Order(StringComparer.Ordinal)
        where !file.EndsWith("meta", StringComparison.Ordinal)
        select (suffix, file);

    private static string WithoutEnd(string text, string end) => text[..^end.Length];
}
