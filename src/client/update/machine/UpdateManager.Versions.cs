/*
 * Reads, compares and records date versions, and decides from them whether a run has anything to
 * fetch. Versions come from record files in the persistent data folder and from version files read
 * through the application. Both kinds of text end in ParseDateVersion, where unreadable text
 * becomes the smallest date and so counts as outdated. The CheckVersion state compares the
 * installed dates with the server's and sets flags in UpdateInfo that the planning states rely on.
 * When nothing is due, the CleanPatch state deletes leftover downloads on a worker and lets the
 * run end.
 */
using System.Globalization;
using System.Text;
using FSM;

namespace Game;

/// <summary>Date versions, where they are read from, and the check whether a run has anything to do.</summary>
public partial class UpdateManager
{
    /// <summary>
    /// Ten digits without separators: 1804251833 is 25 April 2018, 18:33.
    /// </summary>
    private const string DateVersionFormat = "yyMMddHHmm";
    /// <summary>
    /// Counted from zero, so it is the fourth field between dots: 1.2.0.1804251833 yields
    /// 1804251833.
    /// </summary>
    private const int DateVersionField = 3;

    /// <summary>
    /// Names relative to the persistent data folder. The lists include the version records
    /// themselves, so after a clean-up the readers fall back to what the package brings.
    /// </summary>
    private static readonly string[] OldDirs = ["resources", "android", "ios", "version"];
    private static readonly string[] OldFiles =
    [
        "word.txt", "resources2json.txt", "preload_uibase2json.txt", "abmap.txt", "image.bin", "image2.bin",
        PathSystem.ClientCoreVersion, PathSystem.ClientExtendVersion, PathSystem.ClientVersion, KeyExtendVersion, KeyCoreVersion,
    ];

    /// <summary>The next <see cref="GetExtendVersion"/> reads the files again.</summary>
    public bool IsFirst = true;
    /// <summary>
    /// Holds a read version only while IsFirst is false; go through GetExtendVersion to be sure of
    /// that.
    /// </summary>
    public DateTime ExtendVersion;

    /// <summary>Anything that is not a date version is no version: the smallest date, earlier than every real one.</summary>
    public DateTime StringToDateTime(string strTime) => ParseDateVersion(strTime, DefaultCulture);

    /// <summary>
    /// Parses like StringToDateTime but needs no instance, at the price of building a culture on
    /// each call.
    /// </summary>
    public static DateTime SetStringToDateTime(string strTime) => ParseDateVersion(strTime, DateVersionCulture());

    /// <summary>
    /// Reverses StringToDateTime for the years 2000 to 2099; seconds are dropped.
    /// </summary>
    public string DateToString(DateTime date) => date.ToString(DateVersionFormat, DefaultCulture);

    /// <summary>
    /// Strictly newer: equal versions, including two missing ones, call for no update.
    /// </summary>
    public static bool GetIsNewThan(DateTime newTarget, DateTime oldTarget) => newTarget > oldTarget;

    public bool IsNewThan(DateTime newTarget, DateTime oldTarget) => GetIsNewThan(newTarget, oldTarget);

    /// <summary>
    /// A missing record gives empty text, which parses to the smallest date.
    /// </summary>
    public static string GetVersionFileText(string key)
    {
        var path = VersionFilePath(PathSystem.PersistentDataPath, key);
        return File.Exists(path) ? File.ReadAllText(path) : "";
    }

    /// <summary>
    /// The value must be the bare ten-digit date, because readers of the records neither trim it
    /// nor split it at dots. Writing does not refresh the cached extend version; that takes IsFirst
    /// set to true.
    /// </summary>
    public static void SetVersionFileText(string key, string value) => WriteVersionFile(PathSystem.PersistentDataPath, key, value);

    public DateTime GetKeyCoreVersion()
    {
        var version = StringToDateTime(GetVersionFileText(KeyCoreVersion));
        Debuger.Info("KeyCoreVersion:{0}", version);
        return version;
    }

    /// <summary>
    /// Looks only into the package, never into the persistent data folder. That lets
    /// ClearLocalOldFiles compare what the package brings with what earlier updates recorded.
    /// </summary>
    public static string GetCoreVersionFromApp()
    {
        if (!NativeCallManager.ContainsInAssets("", PathSystem.ClientVersion))
        {
            return "";
        }

        var text = Encoding.UTF8.GetString(NativeCallManager.getFromAssets(PathSystem.ClientVersion));
        Debuger.Info("{0}:{1}", PathSystem.ClientVersion, text);
        return DateFieldOf(text);
    }

    /// <summary>
    /// Platforms other than the two phones have no version file here and get empty text, hence the
    /// smallest date.
    /// </summary>
    public string ReadAppVersionFile(string key)
    {
        string text;
        switch (CurrentPlatform)
        {
            case Platform.Android:
                text = NativeCallManager.GetAndroidFileData(key) ?? "";
                break;
            case Platform.IPhone:
                text = ReadInstalledOrPackaged(key);
                break;
            default:
                return "";
        }
        Debuger.Info("{0}:{1}", key, text);
        return DateFieldOf(text);
    }

    /// <summary>
    /// Despite the name, on an iPhone a file that an update left in the persistent data folder wins
    /// over the packaged one.
    /// </summary>
    public DateTime GetClientCoreVersionFromApp() => StringToDateTime(ReadAppVersionFile(PathSystem.ClientCoreVersion));

    public DateTime GetClienExtendVersionFromApp() => StringToDateTime(ReadAppVersionFile(PathSystem.ClientExtendVersion));

    public bool IsExtendDownloaded()
    {
        // Where updates are switched off or the platform is no phone, the resources count as
        // present, so nobody is asked to download them.
        var isDownloaded = !IsResourcesUpdateEnable() || !IsPhone || GetClienExtendVersionFromApp() != DateTime.MinValue;
        Debuger.Info("IsExtendDownloaded :{0}", isDownloaded);
        return isDownloaded;
    }

    /// <summary>
    /// A package that brings its core resources along never writes the record, so only a client
    /// that has neither record nor core version file is without them.
    /// </summary>
    public bool IsCoreDownloaded()
    {
        // The tests stop at the first that holds, so the version file is read only when the record
        // is missing or unreadable.
        var isDownloaded = !IsResourcesUpdateEnable() || !IsPhone
            || GetKeyCoreVersion() != DateTime.MinValue || GetClientCoreVersionFromApp() != DateTime.MinValue;
        Debuger.Info("IsCoreDownloaded :{0}", isDownloaded);
        return isDownloaded;
    }

    public DateTime GetCoreVersion()
    {
        var text = GetVersionFileText(KeyCoreVersion);
        // Only an empty record falls back. A record with unparseable text is kept and yields the
        // smallest date.
        if (text.Length == 0)
        {
            text = IsPhone ? GameManager.Instance.GetLocalVersions().ElementAtOrDefault(DateVersionField) ?? "" : TestVersion;
        }

        Debuger.Info("CoreVersion:{0}", text);
        return StringToDateTime(text);
    }

    public DateTime GetExtendVersion()
    {
        if (!IsFirst)
        {
            return ExtendVersion;
        }

        var text = GetVersionFileText(KeyExtendVersion);
        if (text.Length == 0)
        {
            text = IsPhone ? DateFieldOf(Encoding.UTF8.GetString(NativeCallManager.getFromAssets(PathSystem.ClientExtendVersion))) : TestVersion;
        }

        Debuger.Info("GetExtendVersion :{0}", text);
        ExtendVersion = StringToDateTime(text);
        IsFirst = false;
        return ExtendVersion;
    }

    /// <summary>
    /// These methods go through Clear, which logs a failure and goes on, so one locked folder does
    /// not keep the next from being cleared.
    /// </summary>
    public void ClearApk() => Clear("清理所有apk", PathSystem.ApkDir);

    public void ClearApkPatch() => Clear("清理所有apk补丁", PathSystem.ApkPatchDir);

    public void ClearCorePatch() => Clear("清理所有core补丁", GetResPatchDir(ResPathDir.corePatch));

    public void ClearExtendPatch() => Clear("清理所有extend补丁", GetResPatchDir(ResPathDir.extendPatch));

    public void ClearExtend() => Clear("清理所有ExtendZip", GetResPatchDir(ResPathDir.extend));

    public void ClearCore() => Clear("清理所有CoreZip", GetResPatchDir(ResPathDir.core));

    /// <summary>
    /// A newer application package brings newer resources than those that earlier updates left in the
    /// persistent data folder; these would hide the package's own.
    /// </summary>
    public bool ClearLocalOldFiles()
    {
        try
        {
            if (!IsPhone || string.IsNullOrEmpty(CoreVersionInApp))
            {
                return false;
            }

            var record = GetVersionFileText(KeyCoreVersion);
            Debuger.Info("ClearLocalOldFiles app:{0} core:{1}", CoreVersionInApp, record);
            // With 1805010900 in the package and 1804251833 on record the old files go; with equal
            // versions they stay. No record means that there is no earlier update to compare with.
            if (record.Length == 0 || !IsNewThan(StringToDateTime(CoreVersionInApp), StringToDateTime(record)))
            {
                return false;
            }

            Debuger.Info("ClearLocalOldFiles delete app:{0} core:{1}", CoreVersionInApp, record);
            return DeleteOldFiles();
        }
        catch (Exception e)
        {
            Log.Exception(e);
            return false;
        }
    }

    public bool DeleteOldFiles()
    {
        var hasDeleted = false;
        // Folders go first and the core record is last in the file list. If a deletion throws, the
        // record survives, and the next check finds the same difference and tries again.
        foreach (string dir in OldDirs.Select(name => PathUtil.Combine(PathSystem.PersistentDataPath, name)).Where(Directory.Exists))
        {
            Debuger.Info("DeleteOldDirs:{0}", dir);
            Directory.Delete(dir, true);
            hasDeleted = true;
        }
        foreach (string file in OldFiles.Select(name => PathUtil.Combine(PathSystem.PersistentDataPath, name)).Where(File.Exists))
        {
            Debuger.Info("DeleteOldFiles:{0}", file);
            File.Delete(file);
            hasDeleted = true;
        }
        return hasDeleted;
    }

    private void OnCheckVersionEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("进入 检查版本号 函数");
        // False leads to CleanPatch and the end of the run, so the switch file skips the whole
        // update.
        if (SwitchFile.Instance.IsFileExist(SwitchFile.FileName.NoUpdate) || !IsPhone)
        {
            React(UpdateEvent.False);
            return;
        }

        var server = StringToDateTime(GameManager.Instance.ResVersion);
        var core = GetClientCoreVersionFromApp();
        var extend = GetClienExtendVersionFromApp();
        Debuger.Info("server:{0} core:{1} extend:{2}", server, core, extend);
        // The flags are only ever raised here; they start out lowered because Init creates a new
        // UpdateInfo. An empty server version parses to the smallest date and raises neither.
        if (IsNewThan(server, core))
        {
            Debuger.Info(" 核心资源版本低 ");
            UpdateInfo.IsDownloadCore = true;
        }
        // Outdated extend resources count only when the run asked for them, whereas outdated core
        // resources always do.
        if (ShouldExtendDownload && IsNewThan(server, extend))
        {
            Debuger.Info(" 扩展资源版本低 ");
            UpdateInfo.IsDownloadExtend = true;
        }

        // An application update takes precedence over resources. No event is sent, so the machine
        // stays in this state while the dialog leads to the store address and quits.
        if (UpdateInfo.IsAppUpdate())
        {
            Debuger.Info("更新APK");
            ShowApplicationUpdate();
            return;
        }
        if (!UpdateInfo.IsResUpdate())
        {
            React(UpdateEvent.False);
            return;
        }
        Debuger.Info("需要更新资源");
        React(UpdateEvent.True);
    }

    private void OnCleanPatchEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("清理已下载的文件");
        PreloadingUIView.SetProgressName(Words.Of(530007));
        // Success and failure both send Next, since a clean-up that fails must not keep the player
        // from going on. RunOnWorker drops the answer if the run was aborted meanwhile.
        RunOnWorker(() =>
        {
            ClearApk();
            ClearApkPatch();
            ClearCorePatch();
            Debuger.Info("begin ClearLocalOldFiles");
            // Android skips this step, and ClearLocalOldFiles itself declines off the phones,
            // which leaves the iPhone.
            return CurrentPlatform != Platform.Android && ClearLocalOldFiles();
        }, _ => React(UpdateEvent.Next), () => React(UpdateEvent.Next));
    }

    private void OnReInstallEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        Debuger.Info("提示玩家去Google商店重新安装");
        if (CurrentPlatform == Platform.Android)
        {
            ShowApplicationUpdate();
        }
    }

    private void ShowApplicationUpdate() => dialogs.ApplicationUpdate(() =>
    {
        Application.OpenUrl(GameManager.Instance.AppUrl);
        ClientApp.QuitApp();
    });

    private static string ReadInstalledOrPackaged(string key)
    {
        var packaged = PathUtil.Combine(PathSystem.AppContentPath(), key);
        var installed = PathUtil.Combine(PathSystem.PersistentDataPath, key);
        Debuger.Info("读取 版本号文件地址filePath ： {0}", packaged);
        Debuger.Info("读取 版本号文件地址filePath_2 ： {0}", installed);
        // The installed file is tried first because it describes the resources that an update has
        // put over the packaged ones.
        if (File.Exists(installed))
        {
            return File.ReadAllText(installed);
        }

        if (File.Exists(packaged))
        {
            return File.ReadAllText(packaged);
        }

        Debuger.Info("找不到版本号文件: {0}", packaged);
        return "";
    }

    /// <summary>
    /// Trimming removes a trailing line break that would make the exact parse fail. A list with
    /// fewer than four fields, such as 1.2.0, gives empty text.
    /// </summary>
    private static string DateFieldOf(string versionList) => versionList.Trim().Split('.').ElementAtOrDefault(DateVersionField) ?? "";

    private static string VersionFilePath(string folder, string key) => PathUtil.Combine(folder, key);

    private static void WriteVersionFile(string folder, string key, string value)
    {
        // File.WriteAllText creates the file but not its folder.
        DirectoryUtil.CreateIfNotExist(folder);
        File.WriteAllText(VersionFilePath(folder, key), value);
    }

    private static void Clear(string message, string folder)
    {
        Debuger.Info(message);
        try
        {
            DirectoryUtil.DeleteIfExist(folder);
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
    }

    /// <summary>
    /// The whole text must match the format: null, surrounding spaces, a missing digit or a month
    /// 13 all give the smallest date instead of an exception.
    /// </summary>
    private static DateTime ParseDateVersion(string text, CultureInfo culture) =>
        DateTime.TryParseExact(text, DateVersionFormat, culture, DateTimeStyles.None, out DateTime date) ? date : DateTime.MinValue;

    /// <summary>Versions are of this century; a calendar by itself would put the later years into the last one.</summary>
    private static CultureInfo DateVersionCulture()
    {
        // The constructor returns a culture that can be changed, unlike the read-only ones from
        // CultureInfo.GetCultureInfo. With the limit at 2099, the years 00 to 99 become 2000 to
        // 2099.
        var culture = new CultureInfo("fr-FR");
        culture.DateTimeFormat.Calendar.TwoDigitYearMax = 2099;
        return culture;
    }
}
