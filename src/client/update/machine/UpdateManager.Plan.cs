/*
 * Turns the outcome of the version check into a list of files to download. The GetUpdateInfo state
 * fetches one JSON description for each kind of update that is due, application or resources, and
 * success moves the machine on to ShouldDownload. That state reads the saved descriptions, and
 * each half adds its files to UpdateInfo before it raises RecordCount. The application half
 * finishes later, because it waits for the package's MD5, so the state's update handler polls the
 * counter before it chooses between downloading and validating.
 */
using System.Text.Json;
using FSM;

namespace Game;

/// <summary>Fetches the patch information and works out which packs this client needs.</summary>
public partial class UpdateManager
{
    /// <summary>Finished halves of the plan: application and resources.</summary>
    public int RecordCount;

    /// <summary>
    /// A half that is not needed counts as finished at once, so two is reached whichever kinds of
    /// update are due.
    /// </summary>
    public bool IsRecordEnd => RecordCount >= 2;

    /// <summary>
    /// The same relative path serves the server address and the local file, so a change here moves
    /// both. Patches lie in a folder per server version: with ResVersion 1804251833 a core patch of
    /// that version is corePatch/1804251833/1804251833.zip, while a full pack is
    /// core/1804251833.zip. The config path ignores the version argument.
    /// </summary>
    public static string GetResPatchRelPath(ResPathDir type, string version) => type switch
    {
        ResPathDir.corePatch or ResPathDir.extendPatch => $"{type}/{GameManager.Instance.ResVersion}/{version}.zip",
        ResPathDir.extend or ResPathDir.core => $"{type}/{version}.zip",
        ResPathDir.config => $"config/{GameManager.Instance.ResVersion}.json",
        _ => "",
    };

    public static string GetResPatchPath(ResPathDir type, string version) =>
        PathSystem.GetPath(PathType.ResPatch, GetResPatchRelPath(type, version));

    public static string GetResPatchUrl(ResPathDir type, string version) =>
        GameManager.Instance.GetResPatchUrl(GetResPatchRelPath(type, version));

    public static string GetResPatchConfigPath() => GetResPatchPath(ResPathDir.config, "");

    /// <summary>
    /// This is the first segment of the relative paths above, so deleting the folder removes the
    /// files of every version of that type.
    /// </summary>
    public static string GetResPatchDir(ResPathDir type) => PathSystem.GetPath(PathType.ResPatch, type.ToString());

    public static string GetApkPatchInfoPath() => PathSystem.GetPath(PathType.ApkPatchPath, PathSystem.ApkPatchInfoFileName);

    public static string GetNewApkName() => $"new_{GameManager.Instance.ServerVersionCode}.apk";

    public static string GetNewApkPath() => PathSystem.GetPath(PathType.ApkPath, GetNewApkName());

    /// <summary>
    /// The MD5 ties the patch to one exact installed package. Code 12, server code 15 and MD5 abc
    /// give 12_15_abc.patch, used both for the address and for the local file.
    /// </summary>
    public static string GetNewPatchName()
    {
        Debuger.Info("GetNewPatchName");
        var currentCode = NativeCallManager.GetVersionCode();
        Debuger.Info("currentCode :{0}", currentCode);
        return $"{currentCode}_{GameManager.Instance.ServerVersionCode}_{NativeCallManager.GetApkMd5()}.patch";
    }

    public static string GetNewPatchPath() => PathSystem.GetPath(PathType.ApkPatchPath, GetNewPatchName());

    /// <summary>
    /// An address from the server list wins; only without one is the package taken from the patch
    /// host under its new_ name.
    /// </summary>
    public static string GetFullApkUrl() => string.IsNullOrEmpty(GameManager.Instance.AppUrl)
        ? GameManager.Instance.GetApkPatchUrl(GetNewApkName())
        : GameManager.Instance.AppUrl;

    public static string GetDownloadPatchRelPath() =>
        $"{NativeCallManager.GetVersionCode()}_{GameManager.Instance.ServerVersionCode}.patch";

    public void AddResPatchDownload(PatchFileType fileType, ResPathDir dir, string version, FileBaseInfo fbi) =>
        UpdateInfo.AddDownloadFile(new DownloadFileInfo
        {
            FileType = fileType,
            Url = GetResPatchUrl(dir, version),
            LocalPath = GetResPatchPath(dir, version),
            TargetBaseInfo = fbi,
        });

    public void ShowVersionError(string version, bool isExtendPatch)
    {
        var kind = isExtendPatch ? "Extend" : "Core";
        dialogs.VersionError($"{Words.Of(530002)}({kind}：{version})", ClientApp.QuitApp);
    }

    private void OnGetUpdateInfoEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        // A silent run, or one that nobody asked for by role level or missing core, opens no view
        // here.
        var isAskedFor = !IsDownloadBackground && (ShouldExtendDownload || ShouldCoreDownload);
        if (isAskedFor && !PreloadingUIView.IsShowing)
        {
            OpenPreloadingView(ShouldCoreDownload);
        }

        DoGetUpdateInfo();
    }

    /// <summary>
    /// Also serves as the retry action after a failed download, which is why opening the view stays
    /// in the state's enter handler.
    /// </summary>
    private void DoGetUpdateInfo()
    {
        PreloadingUIView.SetProgressName(Words.Of(530009));
        Updating = true;

        // The two lists are matched by position, so every address needs its local path added in
        // the same branch.
        var urls = new List<string>();
        var localPaths = new List<string>();
        if (UpdateInfo.IsResUpdate())
        {
            urls.Add(GetResPatchUrl(ResPathDir.config, ""));
            localPaths.Add(GetResPatchConfigPath());
        }
        if (UpdateInfo.IsAppUpdate())
        {
            urls.Add(GameManager.Instance.GetApkPatchUrl(PathSystem.ApkPatchInfoFileName));
            localPaths.Add(GetApkPatchInfoPath());
        }
        urls.ForEach(Debuger.Info);
        CurrentDownloader.Download(urls, localPaths, null, null, null, OnPatchInfoDownloaded);
    }

    private void OnPatchInfoDownloaded(bool successed)
    {
        if (successed)
        {
            Debuger.Info("更新信息下载成功");
            ReactSync(UpdateEvent.Next);
            return;
        }
        Log.Error("ShowDownloadFailed :OnPatchInfoDownloaded");
        ShowDownloadFailed(DoGetUpdateInfo);
    }

    private void OnShouldDownloadEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        // The state is entered again after a failed validation, so the counter and the file list
        // must start empty; otherwise the old count would end the wait early and files would be
        // listed twice.
        RecordCount = 0;
        UpdateInfo.ClearDownloadFiles();
        Plan(() =>
        {
            if (UpdateInfo.IsAppUpdate())
            {
                UpdateInfo.CurrentApkInfo = ReadJson<ApkPatchInfo>(GetApkPatchInfoPath());
                RecordApkInfo();
            }
            else
            {
                // Nothing to plan for the application, but the half still has to be counted or the
                // update handler would wait forever.
                RecordCount++;
            }

            if (UpdateInfo.IsResUpdate())
            {
                UpdateInfo.CurrentResInfo = ReadJson<ResPatchInfo>(GetResPatchConfigPath());
                RecordResInfo();
            }
            else
            {
                RecordCount++;
            }
        });
    }

    /// <summary>Patch information that cannot be read or names no file is fetched again.</summary>
    private void Plan(Action step)
    {
        // Only unreadable or missing data is caught; other exceptions pass through. After a
        // failure RecordCount stays below two, so the state keeps waiting until the retry resumes
        // GetUpdateInfo.
        try
        {
            step();
        }
        catch (Exception e) when (e is JsonException or InvalidDataException or IOException)
        {
            Log.Exception(e);
            ShowDownloadFailed(() => Resume(UpdateState.GetUpdateInfo));
        }
    }

    private void OnShouldDownloadUpdate(FSMState currentState)
    {
        if (!IsRecordEnd)
        {
            return;
        }

        // Equal sizes mean that the planned files are already there, so False skips the download
        // and goes straight to ValidatePatch.
        var isComplete = UpdateInfo.GetCurrentFilesSize() == UpdateInfo.DownloadAmmount;
        React(isComplete ? UpdateEvent.False : UpdateEvent.True);
    }

    private void RecordResInfo()
    {
        Debuger.Info("查询资源下载信息");
        var offered = UpdateInfo.CurrentResInfo;
        var resVersion = GameManager.Instance.ResVersion;
        var server = StringToDateTime(resVersion);
        var core = GetClientCoreVersionFromApp();
        var extend = GetClienExtendVersionFromApp();
        Debuger.Info("core:{0} extend:{1}", core, extend);

        // Full pack and patch are decided separately, and both may be added. With core 1804010000
        // installed, a pack of 1804200000 and server version 1804251833, both are; with 1804220000
        // installed, only the patch is. An offered version that cannot be parsed is the smallest
        // date and adds no pack.
        if (UpdateInfo.IsDownloadCore && IsNewThan(StringToDateTime(offered.CoreVersion), core))
        {
            Debuger.Info("下载Core");
            AddResPatchDownload(PatchFileType.Core, ResPathDir.core, offered.CoreVersion, offered.CoreFileInfo);
        }
        // The patch is looked up by the server version, and a missing entry simply adds nothing.
        if (IsPatchable(core, server) && offered.TryGetCorePatch(resVersion) is { } corePatch)
        {
            AddResPatchDownload(PatchFileType.CorePatch, ResPathDir.corePatch, resVersion, corePatch);
        }

        if (UpdateInfo.IsDownloadExtend && IsNewThan(StringToDateTime(offered.ExtendVersion), extend))
        {
            Debuger.Info("更新extend");
            AddResPatchDownload(PatchFileType.Extend, ResPathDir.extend, offered.ExtendVersion, offered.ExtendFileInfo);
        }
        if (IsPatchable(extend, server) && offered.TryGetExtendPatch(resVersion) is { } extendPatch)
        {
            AddResPatchDownload(PatchFileType.ExtendPatch, ResPathDir.extendPatch, resVersion, extendPatch);
        }

        // Comes last, so an exception on the way leaves this half unfinished.
        RecordCount++;
    }

    /// <summary>Without installed resources there is nothing to patch: only the full pack helps.</summary>
    private bool IsPatchable(DateTime installed, DateTime server) => installed != DateTime.MinValue && IsNewThan(server, installed);

    private void RecordApkInfo()
    {
        Debuger.Info("查询apk更新方式（整包or补丁包）");
        // The callback runs after the caller's Plan has returned, so it needs its own Plan to have
        // its exceptions handled. Queueing on the main thread keeps UpdateInfo and RecordCount
        // from being changed on another one.
        NativeCallManager.GetApkMd5Async(apkMd5 => Loom.QueueOnMainThread(() => Plan(() => DoRecordApkInfo(apkMd5))));
    }

    private void DoRecordApkInfo(string apkMd5)
    {
        Debuger.Info("获取apk下载信息");
        var offered = UpdateInfo.CurrentApkInfo;
        DownloadFileInfo info;
        // A patch fits only the package it was made from, so an MD5 that the server does not list
        // gets the full package.
        if (offered.PatchFileInfo.TryGetValue(apkMd5, out var patch))
        {
            Debuger.Info("下载apkpatch");
            info = new DownloadFileInfo
            {
                FileType = PatchFileType.ApkPatch,
                Url = GameManager.Instance.GetApkPatchUrl(GetNewPatchName()),
                LocalPath = GetNewPatchPath(),
                TargetBaseInfo = patch,
            };
        }
        else
        {
            Debuger.Info("下载apk整包");
            info = new DownloadFileInfo
            {
                FileType = PatchFileType.Apk,
                Url = GetFullApkUrl(),
                LocalPath = GetNewApkPath(),
                TargetBaseInfo = offered.ApkFileInfo,
            };
        }
        UpdateInfo.AddDownloadFile(info);
        RecordCount++;
    }

    /// <summary>The view comes with the beginner's award when the core resources are on their way.</summary>
    private static void OpenPreloadingView(bool isDownloadCore = false)
    {
        if (isDownloadCore)
        {
            GameManager.Instance.OpenPreloadingUI(true);
        }
        else
        {
            GameManager.Instance.OpenPreloadingUI();
        }

        PreloadingUIView.ResetProgress();
        PreloadingUIView.PlayProgressFX();
    }

    /// <summary>
    /// The JSON literal null deserializes to null and is turned into an InvalidDataException. An
    /// empty file raises a JsonException and a missing one an IOException, so Plan handles all
    /// three.
    /// </summary>
    private static T ReadJson<T>(string path) =>
        JsonSerializer.Deserialize<T>(File.ReadAllText(path)) ?? throw new InvalidDataException($"{path} is empty");
}
