namespace Game;

public static partial class XUtility
{
    /// <summary>A packaged text file by name, lower case; a downloaded copy wins, a missing file is "".</summary>
    public static string GetConfigTxt(string fileName, string suffix = ".txt")
    {
        var name = fileName.ToLowerInvariant() + suffix;
        var downloaded = Path.Combine(AppConst.ResourcePath, name);
        if (File.Exists(downloaded))
        {
            return File.ReadAllText(downloaded);
        }
        var packaged = Path.Combine(PathSystem.StreamingAssetsPath, name);
        return File.Exists(packaged) ? File.ReadAllText(packaged) : "";
    }
}
