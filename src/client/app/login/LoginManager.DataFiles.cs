namespace Game;

/// <summary>Keeps data files in step with a server's index, one "name;md5" on each line.</summary>
public partial class LoginManager
{
    private static string DataFolder =>
        PathUtil.Combine(Application.PersistentDataPath, ABUtility.GetPlatformFolderForAssetBundles().ToLowerInvariant(), "resources/data");

    /// <summary>Fetches the files whose lines are new in the index. Without an index there is nothing to do.</summary>
    public void SyncServerDir(string serverUrl, string fileName, Action<bool> done)
    {
        if (string.IsNullOrEmpty(serverUrl))
        {
            done(true);
            return;
        }
        var root = serverUrl + AppConst.ClientVersion;
        var index = FolderGuard.PathBelow(DataFolder, fileName);
        var known = ReadIndex(index);
        new Downloader().Download([PathUtil.Combine(root, fileName)], [index], null, null, null, isHere =>
        {
            var changed = isHere ? ReadIndex(index).Except(known).Select(line => line.Split(';')).Where(line => line.Length == 2).ToList() : [];
            if (changed.Count == 0)
            {
                done(true);
                return;
            }
            new Downloader().Download(
                changed.ConvertAll(line => PathUtil.Combine(root, line[0])),
                changed.ConvertAll(line => FolderGuard.PathBelow(DataFolder, line[0])),
                changed.ConvertAll(line => line[1]),
                null,
                null,
                done);
        });
    }

    private static string[] ReadIndex(string path) => File.Exists(path) ? File.ReadAllText(path).Split('\n') : [];
}
