using System.Text;

namespace Game;

/// <summary>
/// The client's version as a dotted list: application, -, installed base package, resources, -.
/// "-1" in a field means that it has no value.
/// </summary>
public partial class GameManager
{
    public const int COLUMN_COUNT = 5;
    /// <summary>Local-storage keys: the number of a package that is downloaded but not yet installed; -1 means none.</summary>
    public const string FINISHED_UPDATE_BASE_ID = "FinishedUpdateBaseId";
    public const string FINISHED_UPDATE_PATCH_ID = "FinishedUpdatePatchId";

    private const int ResourceField = 3;

    /// <summary>The lists the version check read last.</summary>
    public List<string> clientVersions;
    public List<string> serverVersions;

    /// <summary>What the server list says of versions and of where updates are found.</summary>
    public string serverVersion = "";
    public string auditVersion = "";
    public string update_url = "";
    public string PatchUrlRoot = AppConst.LanResourceHost + "patch";
    public string AppUrl = "";
    public int ServerVersionCode;
    public string CurrentApkMd5 = "";
    public string ResVersion = "";

    private string ApkPatchRoot = "";

    /// <summary>The local data folder, with its last slash: downloaded lists and packages and the local version files.</summary>
    public static string AssetBundleBuildRoot => PathSystem.PersistentDataPath + "/";

    public static string LocalVersionFileName() => AssetBundleBuildRoot + "local_version.txt";

    public static string LocalVersionFileCfg() => AssetBundleBuildRoot + "local_versioncfg.txt";

    public static bool IsWifiEnviron() => Device.Network == NetworkKind.LocalArea;

    public bool IsWifi() => IsWifiEnviron();

    /// <summary>The packaged version, with what updates have changed since.</summary>
    public List<string> GetClientVersion()
    {
        var versions = GetPackagedVersion();
        try
        {
            var coreRecord = PathUtil.Combine(PathSystem.PersistentDataPath, UpdateManager.KeyCoreVersion);
            if (!File.Exists(coreRecord))
            {
                Debuger.Info("Client Version(package):{0}", versions[ResourceField]);
                return versions;
            }
            versions = ReadVersions(PathUtil.Combine(PathSystem.PersistentDataPath, PathSystem.ClientVersion), versions);
            versions[ResourceField] = File.ReadAllText(coreRecord);
            Debuger.Info("Client Version(core):{0}", versions[ResourceField]);
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
        return versions;
    }

    /// <summary>The resource version that the application package came with.</summary>
    public string GetClientVersionString()
    {
        var version = GetPackagedVersion().ElementAtOrDefault(ResourceField) ?? "";
        Debuger.Info("Client Version:{0}", version);
        return version;
    }

    /// <summary>What this client is: the local list where an update has written one, else the client version.</summary>
    public List<string> GetLocalVersions()
    {
        var client = GetClientVersion();
        var versions = ReadVersions(LocalVersionFileName(), client);
        versions[0] = client[0];
        Debuger.Info(string.Join(",", versions));
        return versions;
    }

    public string GetLocalVerStr() => string.Join(".", GetLocalVersions());

    public string GetLocalVersionsString() => GetLocalVerStr();

    public List<string> GetCfgVersions() => ReadVersions(LocalVersionFileCfg(), ["-1", "-1", "-1", "-1", "-1"]);

    public List<string> GetServerVersions() =>
        ReadVersions(AssetBundleBuildRoot + ServerVersionFile, ["-1", "0", "0", "-1"]);

    /// <summary>Takes what the configuration file announces into the local version.</summary>
    public void UpdateClientVersionFile() => WriteVersions(LocalVersionFileName(), Overlay(GetLocalVersions(), GetCfgVersions()));

    /// <summary>Announces a version that comes into force once its package is installed.</summary>
    public void UpdateClientVersionFileCfg(List<string> versions) => WriteVersions(LocalVersionFileCfg(), Overlay(GetLocalVersions(), versions));

    /// <summary>Below the folder of this application package and of the newest version code.</summary>
    public string GetApkPatchUrl(string relToPkgName)
    {
        if (ApkPatchRoot.Length == 0)
        {
            var packageName = NativeCallManager.GetAndroidPackageName();
            Debuger.Info("GetApkPatchUrl package name :{0}", packageName);
            ApkPatchRoot = $"{PatchUrlRoot}/apkPatch/{packageName}/{ServerVersionCode}";
        }
        return $"{ApkPatchRoot}/{relToPkgName}";
    }

    public string GetResPatchUrl(string rel) => $"{PatchUrlRoot}/resPatch/{rel}";

    private static List<string> GetPackagedVersion()
    {
        var text = "";
        try
        {
            text = Encoding.UTF8.GetString(NativeCallManager.getFromAssets(PathSystem.ClientVersion));
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
        return text.Length > 0 ? SplitVersions(text) : ["1", "7", "0", "0", "0"];
    }

    private static List<string> ReadVersions(string path, List<string> missing) =>
        File.Exists(path) ? SplitVersions(File.ReadAllText(path)) : missing;

    private static List<string> SplitVersions(string text) => text.Trim().Split('.').ToList();

    private static List<string> Overlay(List<string> versions, List<string> changes) =>
        versions.Select((version, i) => i < changes.Count && changes[i] != "-1" ? changes[i] : version).ToList();

    private static void WriteVersions(string path, List<string> versions)
    {
        DirectoryUtil.CreateIfNotExist(Path.GetDirectoryName(path)!);
        File.WriteAllText(path + ".new", string.Join(".", versions) + Environment.NewLine);
        File.Move(path + ".new", path, true);
    }
}
