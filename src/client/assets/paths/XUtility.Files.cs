using System.Text;
using Records;

namespace Game;

public static partial class XUtility
{
    public static string AssetCachesDir => Application.PersistentDataPath + "/";

    public static string GetPath() => Application.PackagedDataPath + "/data/";

    /// <summary>
    /// The text of a packaged file, whose name is in lower case; a downloaded copy goes first.
    /// Empty when there is neither.
    /// </summary>
    public static string GetConfigTxt(string fileName, string suffix = ".txt")
    {
        var file = fileName.ToLowerInvariant() + suffix;
        var downloaded = FolderGuard.PathBelow(AppConst.ResourcePath, file);
        return File.Exists(downloaded) ? File.ReadAllText(downloaded) : Encoding.UTF8.GetString(NativeCallManager.getFromAssets(file));
    }

    /// <summary>Appends a line to a marker file. Features leave marks in them for their next start.</summary>
    public static void WriteFileByLine(string file_name, string str_info)
    {
        Directory.CreateDirectory(AssetCachesDir);
        File.AppendAllText(MarkerFile(file_name), str_info + Environment.NewLine);
    }

    public static bool CheckFileExsist(string filename) => File.Exists(MarkerFile(filename));

    public static void DelFileByFileName(string file_name) => FileHelper.DeleteIfExist(MarkerFile(file_name));

    /// <summary>The absolute path of an asset that is named from the project's folder.</summary>
    public static string projectToAbs(string assetPath) =>
        Path.GetFullPath(Path.Combine(Application.DataPath, "..", assetPath)).Replace('\\', '/');

    public static string? TranslatePath(string assetPath) => PathUtil.absToU3d(projectToAbs(assetPath));

    /// <summary>Writes rows in the form of a table file.</summary>
    public static bool ToProtoData<T>(List<T> list)
    {
        Directory.CreateDirectory(GetPath());
        using var file = File.Create($"{GetPath()}{typeof(T).Name}.data");
        RecordCodec.Encode(file, list);
        return true;
    }

    private static string MarkerFile(string name) => FolderGuard.PathBelow(AssetCachesDir, name);
}
