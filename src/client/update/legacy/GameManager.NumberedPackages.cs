using System.Globalization;

namespace Game;

/// <summary>
/// The older way to update, which scripts can still start: base and patch packages with numbers, one after another,
/// until the local version has the server's patch number. Every failure asks the player; none retries by itself.
/// </summary>
public partial class GameManager
{
    private const string ServerVersionFile = "server_version.txt";
    private const string InstallPackageFile = "install.apk";
    private const string PackageRoot = "assets/";
    private const int BaseField = 2;

    private readonly UpdateDialogs dialogs;

    /// <summary>The number of the downloaded package that is being installed.</summary>
    private int finishNum;
    /// <summary>Of the selected packages, in megabytes.</summary>
    private float fileSize;
    private uint t;
    private uint tm;
    private string speed = "";

    public GameManager() : this(new UpdateDialogs())
    {
    }

    /// <summary>Tests answer the dialogs themselves.</summary>
    internal GameManager(UpdateDialogs dialogs) => this.dialogs = dialogs;

    public void DownloadSeverVersion()
    {
        var url = string.Format(AppConst.ServerUrl, SerializeUtility.GetRuntimePlatformFolderName(Application.Platform));
        DownloadOne(url, ServerVersionFile, null, CheckVersion);
        ShowProgress(621301, 0.1f);
    }

    public void CheckVersion(bool isSuccess)
    {
        if (isSuccess)
        {
            DoCheckVersion();
            return;
        }
        Log.Error("DownloadServerVersions Failure！");
        AskForServerVersion();
    }

    private void DoCheckVersion()
    {
        serverVersions = GetServerVersions();
        if (Number(serverVersions, 0) < 0)
        {
            Log.Error("GetServerVersions Failure！serverVersions[0]: " + serverVersions[0]);
            AskForServerVersion();
            return;
        }
        clientVersions = GetLocalVersions();
        if (Number(clientVersions, BaseField) < 0)
        {
            Log.Error("GetLocalVersions Failure！clientVersions[0]: " + clientVersions[0]);
            dialogs.Continue(621283, 621296, 621285, DownloadSeverVersion, 621286, ClientApp.QuitApp);
            return;
        }

        if (Number(clientVersions, 0) < Number(serverVersions, 0))
        {
            dialogs.Continue(621297, 621298, 621289, DownloadInstallPackage, 621290, ClientApp.QuitApp);
        }
        else if (clientVersions[BaseField] == "0")
        {
            DownloaderManager.Instance.DowanloadUpdatePackage(1, 0, null, GetIndexFileSize, false, false);
        }
        else if (Number(clientVersions, BaseField) > Number(serverVersions, BaseField)
            || Number(clientVersions, ResourceField) >= Number(serverVersions, ResourceField))
        {
            TimerHeap.DelTimer(t);
            OnResourceInited();
        }
        else
        {
            var patch = (int)Number(serverVersions, ResourceField);
            DownloaderManager.Instance.DowanloadUpdatePackage(0, patch, null, GetIndexFileSize, false, false);
        }
    }

    private void AskForServerVersion() => dialogs.Continue(621283, 621284, 621285, DownloadSeverVersion, 621286, ClientApp.QuitApp);

    private void GetIndexFileSize(bool isSuccess)
    {
        TimerHeap.DelTimer(t);
        if (isSuccess)
        {
            DownloaderManager.Instance.GetZipFiles(AnalysisFinish);
        }
        else
        {
            dialogs.Continue(621270, 621269, 621271, DownloadSeverVersion, 621272, ClientApp.QuitApp);
        }
    }

    private void AnalysisFinish(long size)
    {
        if (size < 1)
        {
            Log.Error("the resource host lists no package for this version");
            AskAfterFailure();
            return;
        }
        fileSize = size / 1024f / 1024f;
        var question = Words.Of(621266, $"{fileSize:0.00}");
        dialogs.Continue(621270, question, 621271, CheckNetworkReachability, 621272, ClientApp.QuitApp);
    }

    private void CheckNetworkReachability() => OnWifiOrAsk(DoDown);

    private void OnWifiOrAsk(Action download)
    {
        if (IsWifi())
        {
            download();
        }
        else
        {
            dialogs.Continue(621270, 621267, 621271, download, 621272, ClientApp.QuitApp);
        }
    }

    private void DoDown()
    {
        WatchSpeed();
        DownloaderManager.Instance.DownloadPackage(ProgressCallback, FinishCallback);
    }

    private void ProgressCallback(float downloadedSize, float TotalSize)
    {
        var caption = $"{Words.Of(621268)}{downloadedSize:0.00}MB /{fileSize:0.00} MB{speed}";
        PreloadingUIView.SetProgressName(caption);
        PreloadingUIView.SetProgress(downloadedSize / fileSize);
    }

    private void FinishCallback(bool isSuccess)
    {
        TimerHeap.DelTimer(t);
        if (!isSuccess)
        {
            AskAfterFailure();
            return;
        }
        PreloadingUIView.SetProgressName(Words.Of(621311));

        var isBase = clientVersions[BaseField] == "0";
        var field = isBase ? BaseField : ResourceField;
        var installed = (int)Number(clientVersions, field) + 1;
        LocalStorage.SetInt(isBase ? FINISHED_UPDATE_BASE_ID : FINISHED_UPDATE_PATCH_ID, installed);
        var versions = Enumerable.Repeat("-1", COLUMN_COUNT).ToList();
        versions[field] = installed.ToString(CultureInfo.InvariantCulture);
        UpdateClientVersionFileCfg(versions);
        CheckUnZipFile(DownloaderManager.Instance.HasFileWaitDownload ? DoDown : DoCheckVersion);
    }

    private void AskAfterFailure()
    {
        PreloadingUIView.SetProgressName(Words.Of(530025));
        dialogs.Continue(621270, 621269, 621271, OnContinue, 621272, ClientApp.QuitApp);
    }

    private void CheckUnZipFile(Action next)
    {
        if (!TakeFinishedPackage(out string kind))
        {
            next();
            return;
        }
        var install = new StagedInstall(PathSystem.PersistentDataPath);
        install.Begin();
        UnZipFile.Instance.ThreadNum = Environment.ProcessorCount * 2;
        UnZipFile.Instance.UnZip(new ZipFileArgs
        {
            zipFile = ZipOf(kind),
            TarDir = install.StagingFolder,
            OverWrite = true,
            FilterDir = [PackageRoot],
            unZipFinish = () =>
            {
                install.Commit();
                ForgetFinishedPackage();
                next();
            },
            unZipFailed = _ => AskAfterFailure(),
        });
    }

    private void OnContinue() => CheckReplacePackage(DownloadSeverVersion);

    /// <summary>Installs what an earlier attempt has downloaded: a zip, or files that still have their temporary names.</summary>
    internal void CheckReplacePackage(Action next)
    {
        if (!TakeFinishedPackage(out string kind))
        {
            next();
        }
        else if (File.Exists(ZipOf(kind)))
        {
            CheckUnZipFile(next);
        }
        else
        {
            GoReplace(kind, next);
        }
    }

    private void GoReplace(string kind, Action next)
    {
        PreloadingUIView.SetProgressName(Words.Of(621299));
        Loom.RunAsync(() =>
        {
            try
            {
                ReplaceUpdateFiles(kind, progress => Loom.QueueOnMainThread(() => PreloadingUIView.SetProgress(progress)));
                Loom.QueueOnMainThread(() =>
                {
                    ForgetFinishedPackage();
                    next();
                });
            }
            catch (Exception e)
            {
                Log.Error("ReplaceUpdateFiles Exception has been thrown!");
                Log.Exception(e);
                Loom.QueueOnMainThread(() => dialogs.Continue(621293, 621294, 621286, ClientApp.QuitApp, 621295, DownloadInstallPackage));
            }
        });
    }

    /// <summary>Files of older packages first, so that newer ones replace them.</summary>
    private void ReplaceUpdateFiles(string kind, Action<float>? report)
    {
        for (int j = 0; j <= finishNum; j++)
        {
            var suffix = DownloaderManager.TempSuffixOf(kind, j);
            foreach (string file in Directory.GetFiles(AssetBundleBuildRoot, "*" + suffix, SearchOption.AllDirectories))
            {
                File.Move(file, file[..^suffix.Length], true);
            }

            report?.Invoke((j + 1f) / (finishNum + 1));
        }
    }

    private bool TakeFinishedPackage(out string kind)
    {
        kind = "base";
        finishNum = LocalStorage.GetInt(FINISHED_UPDATE_BASE_ID, -1);
        if (finishNum >= 0)
        {
            return true;
        }

        kind = "patch";
        finishNum = LocalStorage.GetInt(FINISHED_UPDATE_PATCH_ID, -1);
        return finishNum >= 0;
    }

    private string ZipOf(string kind) => $"{AssetBundleBuildRoot}{kind}{finishNum}.zip";

    private void ForgetFinishedPackage()
    {
        UpdateClientVersionFile();
        clientVersions = GetLocalVersions();
        LocalStorage.SetInt(FINISHED_UPDATE_BASE_ID, -1);
        LocalStorage.SetInt(FINISHED_UPDATE_PATCH_ID, -1);
    }

    /// <summary>
    /// Before anything reads the resources: completes an installation that was cut short, and takes a package into
    /// use that came down during the last game.
    /// </summary>
    internal void FinishUpdates()
    {
        new StagedInstall(PathSystem.PersistentDataPath).Recover();
        if (!TakeFinishedPackage(out string kind) || File.Exists(ZipOf(kind)))
        {
            return;
        }

        ReplaceUpdateFiles(kind, null);
        ForgetFinishedPackage();
    }

    private void DownloadInstallPackage() => OnWifiOrAsk(GoDownloadInstallPackage);

    private void GoDownloadInstallPackage() => DownloadOne(AppConst.InstallPackageUrl, InstallPackageFile, ShowState, InstallNew);

    /// <summary>The first report starts the timers that show how far the download is.</summary>
    private void ShowState(int downloadedSize, int fileSize, string tips)
    {
        if (tm != 0)
        {
            return;
        }

        WatchSpeed();
        tm = TimerHeap.AddTimer(1000, 1000, () =>
        {
            var local = new FileInfo(AssetBundleBuildRoot + tips).Length;
            var caption = $"{Words.Of(621303)}{local / 1048576f:0.00}MB /{fileSize / 1048576f:0.00} MB{speed}";
            PreloadingUIView.SetProgressName(caption);
            PreloadingUIView.SetProgress((float)local / fileSize);
        });
    }

    private void WatchSpeed()
    {
        TimerHeap.DelTimer(t);
        t = TimerHeap.AddTimer(1000, 1000, ShowSpeed);
    }

    private void ShowSpeed()
    {
        speed = $"({Downloader.Instance.Alreadyread / 1024}kb/s)";
        Downloader.Instance.Alreadyread = 0;
    }

    private void StopTimers()
    {
        TimerHeap.DelTimer(t);
        TimerHeap.DelTimer(tm);
        tm = 0;
    }

    private void InstallNew(bool isSuccess)
    {
        StopTimers();
        if (isSuccess)
        {
            dialogs.Continue(621297, 621305, 621271, () => NativeCallManager.InstallPackage(AssetBundleBuildRoot + InstallPackageFile), 621272, ClientApp.QuitApp);
        }
        else
        {
            dialogs.Continue(621297, 621304, 621285, GoDownloadInstallPackage, 621286, ClientApp.QuitApp);
        }
    }

    private void DownloadBigFile() => DownloadOne(AppConst.LanResourceHost + "Resources.tar.gz", "Bigfile.apk", ShowState, DownloadBigFileFinish);

    private void DownloadBigFileFinish(bool isSuccess)
    {
        StopTimers();
        dialogs.Continue("test", "是否进行大文件下载测试？", "", ClientApp.QuitApp, "", DownloadBigFile);
    }

    private static void DownloadOne(string url, string fileName, Action<int, int, string>? stateCallback, Action<bool> finishCallback) =>
        Downloader.Instance.Download([url], [AssetBundleBuildRoot + fileName], null, null, stateCallback, finishCallback);

    private static void ShowProgress(int textId, float progress)
    {
        PreloadingUIView.SetProgressName(Words.Of(textId));
        PreloadingUIView.SetProgress(progress);
    }

    /// <summary>A field that is missing or no number counts as -1, which no version has.</summary>
    private static long Number(List<string> versions, int field) =>
        long.TryParse(versions.ElementAtOrDefault(field), CultureInfo.InvariantCulture, out long number) ? number : -1;
}
