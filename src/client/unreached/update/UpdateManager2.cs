/*
 * Runs an update as a state machine: DoInit registers a handler for each state and the
 * transitions, and the handlers move it on by raising True, False or Next. An outdated client
 * loads the patch info, then circles through validation, download or merge until the new package
 * passes ValidateApk and goes to the installer; a current one only cleans up and ends. File work
 * is handed to a worker by RunAndReact, whose answer comes back through ReactSync.
 * CurrentPatchInfo is shared by the states, so GetPatchInfo has to come before the validating
 * ones.
 */
using System.Text.Json;
using FSM;

namespace Unuse;

public enum UpdateState2
{
    Init = 0,
    CheckVersionCode = 1,
    CleanApkAndPatch = 2,
    GetPatchInfo = 3,
    ValidateApk = 4,
    CheckUpdateWay = 5,
    InstallApk = 6,
    DownloadApk = 7,
    ValidatePatch = 8,
    DownloadPatch = 9,
    MergePatch = 10,
    End = 11,
}

/// <summary>
/// The meaning depends on the state that raises it: True is "new enough" in CheckVersionCode,
/// "valid" in the two validations and "fetch the whole package" in CheckUpdateWay.
/// </summary>
public enum UpdateEvent2
{
    True = 0,
    False = 1,
    Next = 2,
}

/// <summary>Replaces the application package by a newer one, fetched whole or as a patch of the installed package.</summary>
public class UpdateManager2 : FSMSystem<UpdateEvent2, UpdateState2>
{
    private readonly UpdateDialogs dialogs;
    /// <summary>
    /// Set before the merge is queued and cleared by the worker when it ends; volatile lets
    /// ShowMerging see that change.
    /// </summary>
    private volatile bool ApkMerging;

    public UpdateManager2() : this(new UpdateDialogs())
    {
    }

    internal UpdateManager2(UpdateDialogs dialogs) => this.dialogs = dialogs;

    /// <summary>
    /// True from GetPatchInfo until End or a new Resume, so a check that finds nothing newer leaves
    /// it false.
    /// </summary>
    public bool Updating { get; private set; }

    /// <summary>There from the validation of what was downloaded on.</summary>
    public ApkPatchInfo CurrentPatchInfo { get; private set; }

    private static string NewApkPath => UpdateManager.GetNewApkPath();

    private static string PatchName => UpdateManager.GetDownloadPatchRelPath();

    private static string PatchPath => PathSystem.GetPath(PathType.ApkPatchPath, PatchName);

    /// <summary>
    /// Looked up by the MD5 of the installed package; an unknown key throws, so use it only after
    /// CheckUpdateWay has answered False.
    /// </summary>
    private FileBaseInfo PatchFile => CurrentPatchInfo.PatchFileInfo[NativeCallManager.GetApkMd5()];

    public void Resume()
    {
        Updating = false;
        Debuger.Info("UpdateManager Resume");
        if (CurrentState != null && (UpdateState2)CurrentState.StateID is not (UpdateState2.Init or UpdateState2.End))
        {
            Log.Error("当前状态不为停止状态");
        }

        Resume(UpdateState2.Init);
    }

    public void DownloadServerListAndUpdate()
    {
        LoginManager.Instance.GetServerListFile(LoginManager.AddressType.DOMAIN);
        Resume();
    }

    protected override void DoInit()
    {
        InitState(UpdateState2.Init, (_, _, state) => OnInitUpdate(state), OnInitUpdate, null);
        InitState(UpdateState2.CheckVersionCode, (_, _, _) => CheckVersionCode(), null, null);
        InitState(UpdateState2.CleanApkAndPatch, (_, _, _) => CleanApkAndPatch(), null, null);
        InitState(UpdateState2.GetPatchInfo, (_, _, _) => GetPatchInfo(), null, null);
        InitState(UpdateState2.ValidateApk, (_, _, _) => ValidateApk(), null, null);
        InitState(UpdateState2.CheckUpdateWay, (_, _, _) => CheckUpdateWay(), null, null);
        InitState(UpdateState2.InstallApk, (_, _, _) => InstallApk(), null, null);
        InitState(UpdateState2.DownloadApk, (_, _, _) => DownloadApk(), null, null);
        InitState(UpdateState2.ValidatePatch, (_, _, _) => ValidatePatch(), null, null);
        InitState(UpdateState2.DownloadPatch, (_, _, _) => DownloadPatch(), null, null);
        InitState(UpdateState2.MergePatch, (_, _, _) => MergePatch(), _ => ShowMerging(), null);
        InitState(UpdateState2.End, (_, _, _) => End(), null, null);

        InitTransition(UpdateState2.Init, UpdateEvent2.Next, UpdateState2.CheckVersionCode);
        InitTransition(UpdateState2.CheckVersionCode, UpdateEvent2.True, UpdateState2.CleanApkAndPatch);
        InitTransition(UpdateState2.CheckVersionCode, UpdateEvent2.False, UpdateState2.GetPatchInfo);
        InitTransition(UpdateState2.CleanApkAndPatch, UpdateEvent2.Next, UpdateState2.End);
        InitTransition(UpdateState2.GetPatchInfo, UpdateEvent2.Next, UpdateState2.ValidateApk);
        InitTransition(UpdateState2.ValidateApk, UpdateEvent2.True, UpdateState2.InstallApk);
        InitTransition(UpdateState2.ValidateApk, UpdateEvent2.False, UpdateState2.CheckUpdateWay);
        InitTransition(UpdateState2.InstallApk, UpdateEvent2.Next, UpdateState2.CheckVersionCode);
        InitTransition(UpdateState2.CheckUpdateWay, UpdateEvent2.True, UpdateState2.DownloadApk);
        InitTransition(UpdateState2.CheckUpdateWay, UpdateEvent2.False, UpdateState2.ValidatePatch);
        // Downloads lead back to a validation, because the downloader itself compares only
        // lengths; the MD5 is checked there.
        InitTransition(UpdateState2.DownloadApk, UpdateEvent2.Next, UpdateState2.ValidateApk);
        InitTransition(UpdateState2.ValidatePatch, UpdateEvent2.True, UpdateState2.MergePatch);
        InitTransition(UpdateState2.ValidatePatch, UpdateEvent2.False, UpdateState2.DownloadPatch);
        InitTransition(UpdateState2.DownloadPatch, UpdateEvent2.Next, UpdateState2.ValidatePatch);
        InitTransition(UpdateState2.MergePatch, UpdateEvent2.Next, UpdateState2.ValidateApk);
    }

    /// <summary>
    /// Without an analysed server list no event is raised, and the machine stays in Init until a
    /// later call finds one.
    /// </summary>
    private void OnInitUpdate(FSMState state)
    {
        if (LoginManager.Instance.IsAnalysisSuccess)
        {
            React(UpdateEvent2.Next);
        }
    }

    private void CheckVersionCode()
    {
        if (Application.Platform == Platform.Desktop)
        {
            Debuger.Info("非移动平台，跳过更新");
            React(UpdateEvent2.True);
            return;
        }
        var installed = NativeCallManager.GetVersionCode();
        Debuger.Info("服务器vc:{0}    客户端vc:{1}", GameManager.Instance.ServerVersionCode, installed);
        // With 12 installed and 13 on the server the answer is False and the update goes on; 13 or
        // 14 installed gives True.
        React(installed < GameManager.Instance.ServerVersionCode ? UpdateEvent2.False : UpdateEvent2.True);
    }

    /// <summary>
    /// Reached only when the installed version is current. A folder that can't be deleted is
    /// logged, and End still follows.
    /// </summary>
    private void CleanApkAndPatch()
    {
        Debuger.Info("清理已下载的文件");
        ShowProgressName(530007);
        RunAndReact(() =>
        {
            DirectoryUtil.DeleteIfExist(PathSystem.ApkDir);
            DirectoryUtil.DeleteIfExist(PathSystem.ApkPatchDir);
            return UpdateEvent2.Next;
        }, UpdateEvent2.Next);
    }

    private void GetPatchInfo()
    {
        Debuger.Info("开始获取补丁信息...");
        Updating = true;
        CurrentPatchInfo = null!;
        ShowProgressName(530009);
        var url = GameManager.Instance.GetApkPatchUrl(PathSystem.ApkPatchInfoFileName);
        // No MD5 and no size are given, so the downloader starts the file afresh and asks the
        // server for its length.
        Downloader.Instance.Download([url], [UpdateManager.GetApkPatchInfoPath()], null, null, null, OnPatchInfoDownloaded);
    }

    private void OnPatchInfoDownloaded(bool isSuccessed)
    {
        // The file is read only after a successful transfer; malformed JSON leads to the same
        // dialog as a failed one.
        if (isSuccessed && ReadPatchInfo())
        {
            Debuger.Info("补丁信息下载成功");
            React(UpdateEvent2.Next);
            return;
        }
        Log.Error("补丁下载失败");
        dialogs.DownloadFailed(GetPatchInfo);
    }

    private bool ReadPatchInfo()
    {
        try
        {
            CurrentPatchInfo = JsonSerializer.Deserialize<ApkPatchInfo>(File.ReadAllText(UpdateManager.GetApkPatchInfoPath()))!;
            // A file holding just the JSON literal null deserialises to null, and one without
            // ApkFileInfo leaves nothing to validate against; both count as failed.
            return CurrentPatchInfo?.ApkFileInfo != null;
        }
        catch (JsonException e)
        {
            Log.Exception(e);
            return false;
        }
    }

    private void ValidateApk()
    {
        ShowProgressName(530018);
        Debuger.Info("正在校验apk");
        Validate(NewApkPath, CurrentPatchInfo.ApkFileInfo);
    }

    private void CheckUpdateWay()
    {
        Debuger.Info("查询更新方式（整包or补丁包）");
        // Patches are listed by the MD5 of the package they apply to: a listed one answers False
        // and takes the patch route, an unlisted one True and the whole package.
        NativeCallManager.GetApkMd5Async(md5 =>
            ReactSync(CurrentPatchInfo.PatchFileInfo.ContainsKey(md5) ? UpdateEvent2.False : UpdateEvent2.True));
    }

    private void InstallApk()
    {
        Debuger.Info("开始安装apk");
        NativeCallManager.InstallPackage(NewApkPath);
    }

    private void DownloadApk()
    {
        Debuger.Info("整包更新下载");
        DoDownloadPackage(GameManager.Instance.GetApkPatchUrl(UpdateManager.GetNewApkName()), NewApkPath, CurrentPatchInfo.ApkFileInfo);
    }

    private void ValidatePatch()
    {
        ShowProgressName(530018);
        Debuger.Info("校验补丁包");
        Validate(PatchPath, PatchFile);
    }

    private void DownloadPatch()
    {
        var url = GameManager.Instance.GetApkPatchUrl(PatchName);
        Debuger.Info("正在下载补丁包 :{0}", url);
        DoDownloadPackage(url, PatchPath, PatchFile);
    }

    private void MergePatch()
    {
        ShowProgressName(530019);
        PreloadingUIView.ResetProgress();
        Debuger.Info("正在合并apk包");
        var patch = PatchPath;
        // Has to be set before the worker starts, or its finally could clear the flag first and
        // leave it true after the merge.
        ApkMerging = true;
        // Success and failure both answer Next, since ValidateApk judges whatever file resulted.
        RunAndReact(() =>
        {
            DirectoryUtil.CreateIfNotExist(PathSystem.ApkDir);
            try
            {
                BinaryPatch.Apply(NativeCallManager.GetApkPath(), patch, NewApkPath, CurrentPatchInfo.ApkFileInfo.Md5);
            }
            finally
            {
                ApkMerging = false;
            }
            return UpdateEvent2.Next;
        }, UpdateEvent2.Next);
    }

    private void ShowMerging()
    {
        var merged = new FileInfo(NewApkPath + BinaryPatch.UnfinishedSuffix);
        if (ApkMerging && merged.Exists)
        {
            // 30 MB written of 120 MB gives 0.25; the cast prevents an integer division.
            PreloadingUIView.SetProgress((float)merged.Length / CurrentPatchInfo.ApkFileInfo.FileSize);
        }
    }

    private void End()
    {
        Updating = false;
        Debuger.Info("更新结束");
        PreloadingUIView.Close();
    }

    private void DoDownloadPackage(string url, string localPath, FileBaseInfo fileInfo)
    {
        ShowProgressName(530017);
        // Only a file whose side file holds the same MD5 counts as partly here: 400 of 1000 bytes
        // then leave 600, otherwise the full 1000 are missing.
        var missing = Downloader.GetFileDownloadAmmount(localPath, fileInfo.FileSize, fileInfo.Md5);
        if (missing <= 0)
        {
            React(UpdateEvent2.Next);
            return;
        }
        switch (Device.Network)
        {
            case NetworkKind.LocalArea:
                StartDownload(url, localPath, fileInfo);
                break;
            case NetworkKind.Carrier:
                dialogs.MobileData(UpdateManager.GetUpdateSizeMsg(missing), ClientApp.QuitApp, () => StartDownload(url, localPath, fileInfo));
                break;
            default:
                // Starts over from the size check, so both the missing amount and the network are
                // looked at again.
                dialogs.NoNetwork(() => DoDownloadPackage(url, localPath, fileInfo));
                break;
        }
    }

    private void StartDownload(string url, string localPath, FileBaseInfo fileInfo)
    {
        GameManager.Instance.OpenPreloadingUI();
        var caption = Words.Of(530011);
        PreloadingUIView.SetProgressName(caption + "...");
        PreloadingUIView.ResetProgress();
        // MD5 and size let the downloader resume and spare it the size request. Its callbacks run
        // on the main thread, so they use React directly.
        Downloader.Instance.Download(
            [url], [localPath], [fileInfo.Md5], [fileInfo.FileSize],
            (current, total, _) =>
            {
                // Keeps the fraction at 1 or below. Resumed bytes count in current, so with 400 of
                // 1000 already here the first report is 0.4.
                if (current > total)
                {
                    return;
                }

                PreloadingUIView.SetProgressName($"{caption} :{UpdateManager.GetSizeString(current)}/{UpdateManager.GetSizeString(total)}MB");
                PreloadingUIView.SetProgressInSmooth((float)current / total);
            },
            isSuccessed =>
            {
                if (isSuccessed)
                {
                    React(UpdateEvent2.Next);
                }
                else
                {
                    // No event is raised, so the state holds until the dialog's callback starts
                    // the same download again.
                    dialogs.PackageFailed(() => StartDownload(url, localPath, fileInfo));
                }
            });
    }

    /// <summary>A file of the full size that is damaged is deleted; a shorter one can be resumed.</summary>
    private void Validate(string path, FileBaseInfo expected) => RunAndReact(() =>
    {
        if (!File.Exists(path))
        {
            return UpdateEvent2.False;
        }

        if (MD5Util.EncryptFile(path) == expected.Md5)
        {
            return UpdateEvent2.True;
        }

        // If its side file were still there, such a file would leave nothing missing, and
        // DoDownloadPackage would send it back here unchanged, time after time.
        if (new FileInfo(path).Length == expected.FileSize)
        {
            File.Delete(path);
        }

        return UpdateEvent2.False;
    }, UpdateEvent2.False);

    /// <summary>
    /// Raises one event however the work ends: an exception is logged and afterFailure is the
    /// answer. Without that the machine would be stuck in its state after a failed file operation.
    /// </summary>
    private void RunAndReact(Func<UpdateEvent2> work, UpdateEvent2 afterFailure) => Loom.RunAsync(() =>
    {
        var answer = afterFailure;
        try
        {
            answer = work();
        }
        catch (Exception e)
        {
            Log.Exception(e);
        }
        ReactSync(answer);
    });

    private static void ShowProgressName(int textId) => PreloadingUIView.SetProgressName(Words.Of(textId));
}
