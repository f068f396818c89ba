/*
 * Works through InstallOrder one pack at a time. Resource packs are unzipped into the staging
 * folder together with their version record; application packages go to the system installer,
 * after a merge if only a patch was fetched. A pack that succeeds calls InstallNext, which queues
 * the next on the main thread. After the last one PutInPlace commits the staging folder and then
 * clears the downloads, so that an earlier failure can be retried from them. InstallUpdate holds
 * the progress routine of the pack at work.
 */
using FSM;

namespace Game;

/// <summary>
/// Installs the downloaded packs in the order the patch information gives. Resource packs are unzipped beside the
/// installed files and put in place together at the end, so that the client always has either its old resources or
/// all of the new ones.
/// </summary>
public partial class UpdateManager
{
    private const string PackRoot = "assets/";

    public readonly List<PatchFileType> InstallOrder = [];
    /// <summary>
    /// Starts at -1 because DoInstallNext raises it before use.
    /// </summary>
    public int CurrentInstallIndex = -1;
    /// <summary>
    /// Counts only packs that were really downloaded, whereas the index also passes over the
    /// others.
    /// </summary>
    public int InstallCount;
    /// <summary>
    /// Called on every update of the install state; null while there is no progress to draw.
    /// </summary>
    public Action? InstallUpdate;
    /// <summary>The new application package while it is being merged.</summary>
    public FileInfo MergeFile;

    private StagedInstall stagedInstall;

    private void OnInstallPatchEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        InitInstallOrder();
        CurrentInstallIndex = -1;
        InstallCount = 0;
        // The first pack waits until Begin is through, since packs are unzipped into the staging
        // folder.
        RunOnWorker(() =>
        {
            stagedInstall.Begin();
            return true;
        }, _ => InstallNext(), InstallFailed);
    }

    private void OnInstallPatchUpdate(FSMState currentState) => InstallUpdate?.Invoke();

    private void InitInstallOrder()
    {
        InstallOrder.Clear();
        // Without resource information no order is given, so all types between None and Max are
        // taken in the order of the enum.
        if (UpdateInfo.CurrentResInfo == null)
        {
            for (PatchFileType type = PatchFileType.None + 1; type < PatchFileType.Max; type++)
            {
                InstallOrder.Add(type);
            }

            return;
        }
        // A name that is not a known type is logged and left out; the others keep their order.
        foreach (string name in UpdateInfo.CurrentResInfo.InstallOrder.Split(','))
        {
            if (Enum.TryParse(name, out PatchFileType type))
            {
                InstallOrder.Add(type);
            }
            else
            {
                Log.Error($"{nameof(PatchFileType)}类型解析错误:{name}");
            }
        }
    }

    private void InstallNext()
    {
        // Remembered now and compared when the queued call runs. If run has changed in between,
        // the call belongs to an install that is over and does nothing.
        var startedIn = run;
        Loom.QueueOnMainThread(() =>
        {
            if (startedIn == run)
            {
                DoInstallNext();
            }
        });
    }

    private void DoInstallNext()
    {
        // Cleared first, so that the progress routine of the finished pack is not called again.
        InstallUpdate = null;
        CurrentInstallIndex++;
        // This also covers an empty order: the first call gives 0 >= 0 and goes straight to the
        // commit.
        if (CurrentInstallIndex >= InstallOrder.Count)
        {
            PutInPlace();
            return;
        }

        var type = InstallOrder[CurrentInstallIndex];
        // Types without a download are passed over uncounted. With the order Apk, Extend, Core and
        // only Core fetched, Core has index 2 but is shown as 1/1.
        if (UpdateInfo.GetDownloadInfo(type) == null)
        {
            InstallNext();
            return;
        }
        InstallCount++;
        UpdateInstallInfo();
        PreloadingUIView.ResetProgress();
        InstallByType(type);
    }

    private void UpdateInstallInfo() =>
        PreloadingUIView.SetProgressName($"{Words.Of(530014)}({InstallCount}/{UpdateInfo.DownloadFiles.Count})");

    private void InstallByType(PatchFileType type)
    {
        switch (type)
        {
            case PatchFileType.Apk:
                InstallByApk();
                break;
            case PatchFileType.ApkPatch:
                InstallByApkPatch();
                break;
            default:
                // Not null: DoInstallNext has already passed over types without a download.
                UnzipPatch(UpdateInfo.GetDownloadInfo(type)!);
                break;
        }
    }

    /// <summary>
    /// With 8 processors the unzip gets 6 threads in the background and 16 otherwise; with 2 the
    /// background still gets 1, because Math.Max keeps the count above 0.
    /// </summary>
    private void UnzipPatch(DownloadFileInfo info)
    {
        Debuger.Info("解压文件 :{0}", info.LocalPath);
        // In the background the game goes on and needs processors of its own.
        UnZipFile.Instance.ThreadNum = IsDownloadBackground ? Math.Max(1, Environment.ProcessorCount - 2) : Environment.ProcessorCount * 2;
        InstallUpdate = UnZipUpdate;
        UnZipFile.Instance.UnZip(new ZipFileArgs
        {
            zipFile = info.LocalPath,
            TarDir = stagedInstall.StagingFolder,
            OverWrite = true,
            FilterDir = [PackRoot],
            unZipFinish = () => UnZipFileFinish(info),
            unZipFailed = _ => InstallFailed(),
        });
    }

    private void UnZipUpdate()
    {
        UpdateInstallInfo();
        PreloadingUIView.SetProgressInSmooth(UnZipFile.Instance.UnZipProgress);
    }

    /// <summary>The version record is staged too: it comes into force with the files it speaks of.</summary>
    private void UnZipFileFinish(DownloadFileInfo info)
    {
        // Full packs record the version offered for them, patches the resource version the game
        // manager holds. The offer is therefore read only for full packs.
        var offered = UpdateInfo.CurrentResInfo;
        (string key, string version) = info.FileType switch
        {
            PatchFileType.Extend => (KeyExtendVersion, offered.ExtendVersion),
            PatchFileType.ExtendPatch => (KeyExtendVersion, GameManager.Instance.ResVersion),
            PatchFileType.Core => (KeyCoreVersion, offered.CoreVersion),
            _ => (KeyCoreVersion, GameManager.Instance.ResVersion),
        };
        WriteVersionFile(stagedInstall.StagingFolder, key, version);
        PreloadingUIView.SetProgress(1f);
        InstallNext();
    }

    private void PutInPlace()
    {
        // Only types in the order were unzipped, so only their downloads may be cleared.
        var installed = UpdateInfo.DownloadFiles.Keys.Where(InstallOrder.Contains).ToList();
        RunOnWorker(() =>
        {
            // Must come before the clearing: if the commit throws, the packs are still there for
            // another try.
            stagedInstall.Commit();
            installed.ForEach(ClearDownloaded);
            return true;
        }, _ => OnInstalled(), InstallFailed);
    }

    private void ClearDownloaded(PatchFileType type)
    {
        // Application packages have no case here, so a file whose path went to the installer stays
        // where it is.
        switch (type)
        {
            case PatchFileType.Extend:
                ClearExtend();
                break;
            case PatchFileType.ExtendPatch:
                ClearExtendPatch();
                break;
            case PatchFileType.CorePatch:
                ClearCorePatch();
                break;
            case PatchFileType.Core:
                ClearCore();
                break;
        }
    }

    private void OnInstalled()
    {
        IsFirst = true;
        var isCoreChanged = UpdateInfo.GetDownloadInfo(PatchFileType.CorePatch) != null || UpdateInfo.GetDownloadInfo(PatchFileType.Core) != null;
        // InstallEnd needs both a background run and an unchanged core. An ExtendPatch fetched in
        // the background goes on without a restart; a Core pack, or any pack in the foreground,
        // asks for one.
        React(isCoreChanged || !IsDownloadBackground ? UpdateEvent.InstallRestart : UpdateEvent.InstallEnd);
    }

    /// <summary>Nothing has changed but the staging folder; the downloaded packs are still there to try again.</summary>
    private void InstallFailed()
    {
        InstallUpdate = null;
        // The retry goes back to the install state as a whole, not to the pack that failed.
        ShowDownloadFailed(() => Resume(UpdateState.InstallPatch));
    }

    private void InstallByApk()
    {
        Debuger.Info("InstallByApk");
        NativeCallManager.InstallPackage(UpdateInfo.GetDownloadInfo(PatchFileType.Apk)!.LocalPath);
        // Goes on as soon as the installer has been called, without waiting for its outcome.
        InstallNext();
    }

    private void InstallByApkPatch()
    {
        Debuger.Info("InstallByApkPatch");
        InstallUpdate = InstallByApkPatchUpdate;
        var expected = UpdateInfo.CurrentApkInfo.ApkFileInfo;
        var newApk = GetNewApkPath();
        var currentApk = NativeCallManager.GetApkPath();
        var patch = GetNewPatchPath();
        // The merge is watched under its unfinished name; InstallByApkPatchUpdate reads the
        // growing length of this file.
        MergeFile = new FileInfo(newApk + BinaryPatch.UnfinishedSuffix);

        RunOnWorker(() =>
        {
            // A package merged earlier is used again if its MD5 is the expected one, which spares
            // a second merge.
            var isMerged = File.Exists(newApk) && MD5Util.EncryptFile(newApk) == expected.Md5;
            if (!isMerged)
            {
                DirectoryUtil.CreateIfNotExist(Path.GetDirectoryName(newApk)!);
                BinaryPatch.Apply(currentApk, patch, newApk, expected.Md5);
            }
            return newApk;
        }, package =>
        {
            NativeCallManager.InstallPackage(package);
            InstallNext();
        }, RefusePackage);
    }

    private void RefusePackage()
    {
        // Package and patch both go, so nothing is left to retry from; that is why the button
        // quits instead of starting the install again.
        ClearApk();
        ClearApkPatch();
        Log.Error("ShowDownloadFailed :下载了错误的包");
        ShowDownloadFailed(ClientApp.QuitApp);
    }

    private void InstallByApkPatchUpdate()
    {
        // FileInfo keeps the values it read first; without Refresh the bar would stand still.
        MergeFile?.Refresh();
        if (MergeFile is { Exists: true })
        {
            PreloadingUIView.SetProgressInSmooth((float)MergeFile.Length / UpdateInfo.CurrentApkInfo.ApkFileInfo.FileSize);
        }
    }

    private void OnRestartEnter(int eventID, FSMState? preState, FSMState currentState)
    {
        // && binds tighter than ||: the desktop can always try to reload, an iPhone only if
        // IsHotRestart says so.
        var canReload = CurrentPlatform == Platform.Desktop
            || CurrentPlatform == Platform.IPhone && NativeCallManager.IsHotRestart();
        // ReLoad is tried only where it is possible. If it returns false, the restart dialog
        // follows as on other platforms.
        if (canReload && GameManager.Instance.ReLoad())
        {
            ReactSync(UpdateEvent.InstallEnd);
            return;
        }
        var isRestartedByHand = canReload || CurrentPlatform == Platform.IPhone;
        dialogs.Restart(isRestartedByHand ? 530015 : 530016, NativeCallManager.Restart);
    }

    private void OnQuitAppEnter(int eventID, FSMState? preState, FSMState currentState) => dialogs.Quit(ClientApp.QuitApp);
}
