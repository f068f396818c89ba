namespace Game;

/// <summary>Path texts with forward slashes only, whatever the system writes.</summary>
public static class PathUtil
{
    private const string AssetsFolder = "Assets";

    public static string Combine(params string[] parts) => NormalizingPath(Path.Combine(parts));

    public static string NormalizingPath(string path) => path.Replace('\\', '/');

    /// <summary>Without one trailing separator.</summary>
    public static string NormalizingDir(string dir) =>
        NormalizingPath(dir.Length > 0 && dir[^1] is '/' or '\\' ? dir[..^1] : dir);

    /// <summary>The caller knows that the path lies below the root.</summary>
    public static string GetRelativePath(string absPath, string root) =>
        NormalizingPath(absPath)[(NormalizingDir(root).Length + 1)..];

    public static string? absToU3d(string absPath)
    {
        var start = absPath.IndexOf(AssetsFolder, StringComparison.Ordinal);
        return start < 0 ? null : absPath[start..];
    }

    public static string? absToAssetPath(string absPath) => absToU3d(absPath)?[(AssetsFolder.Length + 1)..];

    public static string GetPathWithoutExtension(string path) =>
        NormalizingPath(Path.GetDirectoryName(path) + "/" + Path.GetFileNameWithoutExtension(path));

    /// <summary>The name by which the game loads an asset of the resources folder.</summary>
    public static string AssetPathToResourcesName(string assetPath) =>
        GetPathWithoutExtension(absToAssetPath(assetPath)!["Resources/".Length..]);
}
