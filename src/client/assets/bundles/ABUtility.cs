namespace Game;

public static class ABUtility
{
    public static string GetPlatformFolderForAssetBundles() => Application.Platform switch
    {
        Platform.IPhone => "iOS",
        Platform.Android => "Android",
        _ => "Windows",
    };

    public static string GetRelativePath() =>
        Application.IsEditor ? PathUtil.NormalizingPath(Directory.GetCurrentDirectory()) : Application.PackagedDataPath;
}
