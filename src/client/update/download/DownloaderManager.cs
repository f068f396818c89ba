using System.Text.RegularExpressions;

namespace Game;

/// <summary>
/// Downloads a package, the files that an index on the resource host lists, and leaves every one of them with the
/// MD5 it should have. The update gift fetches extra resources with it in the background, under temporary names;
/// the numbered packages of old are picked out of the same index one by one.
/// </summary>
public sealed partial class DownloaderManager
{
    /// <summary>A server whose files never match their MD5 is not asked for ever.</summary>
    private const int MaxRounds = 3;

    private int baseId;
    private int patchId;
    private bool AnalysisFile = true;
    private string dataPath;
    private string packageIndexUrl = "";
    private int rounds;

    private readonly List<PackageDownload> downloadFiles = [];
    private readonly Queue<PackageDownload> waitingZips = new();
    private long thisTimeDownloadFilesTotalSize;
    /// <summary>Bytes of the files that are here and checked.</summary>
    private long downloadedFilesTotalSize;

    private Action<float, float, string?>? PercentCallback;
    private Action<float, float>? ProgressCallback;
    private Action<bool>? FinishCallback;

    public static DownloaderManager Instance { get; } = new();

    public bool HasFileWaitDownload { get; private set; }

    private string tempNum => patchId != 0 ? TempSuffixOf("patch", patchId) : TempSuffixOf("base", baseId);

    /// <summary>What the files carry behind their name until their package is taken into use.</summary>
    public static string TempSuffixOf(string kind, int id) => (kind == "base" ? ".TEMP" : ".temp") + id;

    /// <summary>percentCallback gets kilobytes done and in all; without analysis only the index is fetched.</summary>
    public void DowanloadUpdatePackage(int baseId, int patchId, Action<float, float, string?>? percentCallback,
        Action<bool>? finishCallback, bool isTemp, bool analysisFile)
    {
        this.baseId = baseId;
        this.patchId = patchId;
        AnalysisFile = analysisFile;
        PercentCallback = percentCallback;
        ProgressCallback = null;
        FinishCallback = finishCallback;
        packageIndexUrl = GetPackageIndexUrl(baseId, patchId);
        DownloadIndexFile();
    }

    /// <summary>Picks the zips of the numbered packages that this client lacks and reports their size in bytes; 0 when there is none.</summary>
    public void GetZipFiles(Action<long> analysisCallback, bool isTemp = false)
    {
        ResetAll();
        try
        {
            foreach (PackageFile file in PackageIndex.Read(dataPath + PackageIndex.FileName).Where(IsWantedZip))
            {
                waitingZips.Enqueue(ToDownload(file));
                thisTimeDownloadFilesTotalSize += file.Size;
            }
        }
        catch (InvalidDataException e)
        {
            Log.Exception(e);
            ResetAll();
        }
        Log.Info($"Zip Analysis Finish:{waitingZips.Count}TotalSize: {thisTimeDownloadFilesTotalSize}");
        analysisCallback?.Invoke(thisTimeDownloadFilesTotalSize);
    }

    /// <summary>Downloads the next zip that waits, or else what is on the list. progressCallback gets megabytes done and in all.</summary>
    public void DownloadPackage(Action<float, float>? progressCallback, Action<bool>? finishCallback)
    {
        ProgressCallback = progressCallback ?? ProgressCallback;
        FinishCallback = finishCallback ?? FinishCallback;
        if (waitingZips.TryDequeue(out PackageDownload zip))
        {
            downloadFiles.Add(zip);
        }

        HasFileWaitDownload = waitingZips.Count > 0;
        rounds = 0;
        DownloadList();
    }

    public void ResetAll()
    {
        downloadFiles.Clear();
        waitingZips.Clear();
        thisTimeDownloadFilesTotalSize = 0;
        downloadedFilesTotalSize = 0;
    }

    public void ResetCallback()
    {
        ProgressCallback = null;
        PercentCallback = null;
        FinishCallback = null;
    }

    private static string GetPackageIndexUrl(int baseId, int patchId)
    {
        var kind = baseId != 0 ? "base" : patchId != 0 ? "patch" : "";
        if (kind.Length == 0)
        {
            Log.Error($"Unmatched download pack, _baseId :{baseId}, _patchId:{patchId}");
        }

        return string.Format(AppConst.ZipUrl, SerializeUtility.GetRuntimePlatformFolderName(Application.Platform), kind);
    }

    private void DownloadIndexFile()
    {
        ResetAll();
        dataPath = GameManager.AssetBundleBuildRoot;
        var url = packageIndexUrl + PackageIndex.FileName;
        Log.Warning("LoadUpdate---->>>" + url);
        Downloader.Instance.Download([url], [dataPath + PackageIndex.FileName], null, null,
            (_, _, fileName) => PercentCallback?.Invoke(0, 1000, fileName), OnIndexDownloaded);
    }

    private void OnIndexDownloaded(bool isSuccessed)
    {
        if (!isSuccessed)
        {
            Log.Error("下载索引文件时发生错误，请检查");
            FinishCallback?.Invoke(false);
        }
        else if (AnalysisFile)
        {
            ToAnalysis();
        }
        else
        {
            FinishCallback?.Invoke(true);
        }
    }

    private void ToAnalysis()
    {
        ShowProgressName(621302);
        RunOnWorker(AnalysisIndexFile, missing =>
        {
            downloadFiles.AddRange(missing);
            thisTimeDownloadFilesTotalSize = missing.Sum(file => file.Size);
            Log.Info($"解析完毕,待下载文件数：{missing.Count}TotalSize: {thisTimeDownloadFilesTotalSize}");
            if (missing.Count == 0)
            {
                PercentCallback?.Invoke(0, -1, null);
                FinishCallback?.Invoke(true);
            }
            else
            {
                DownloadPackage(null, null);
            }
        });
    }

    /// <summary>
    /// A file is here when it has the listed MD5, under its own name or under its temporary one. A temporary file
    /// of another length stays: it may be the first part of the right one.
    /// </summary>
    private List<PackageDownload> AnalysisIndexFile()
    {
        var files = PackageIndex.Read(dataPath + PackageIndex.FileName);
        var missing = new List<PackageDownload>();
        for (int i = 0; i < files.Count; i++)
        {
            var download = ToDownload(files[i]);
            if (!IsHere(download))
            {
                download = download with { Path = download.Path + tempNum };
                if (!IsHere(download))
                {
                    missing.Add(download);
                }
            }
            ShowProgress((i + 1f) / files.Count);
        }
        File.WriteAllLines(dataPath + "AnalysisFinish.txt", missing.Select(file => file.Listed.ToString()));
        return missing;
    }

    /// <summary>Deletes a file of the right length with wrong content.</summary>
    private static bool IsHere(PackageDownload file)
    {
        if (!File.Exists(file.Path) || new FileInfo(file.Path).Length != file.Size)
        {
            return false;
        }

        if (MD5Util.EncryptFile(file.Path) == file.Md5)
        {
            return true;
        }

        File.Delete(file.Path);
        return false;
    }

    private void DownloadList() => Downloader.Instance.Download(
        downloadFiles.ConvertAll(file => file.Url),
        downloadFiles.ConvertAll(file => file.Path),
        downloadFiles.ConvertAll(file => file.Md5),
        downloadFiles.ConvertAll(file => file.Size),
        OnProgress, DownloadFileFinishCallback);

    private void OnProgress(int received, int expected, string fileName)
    {
        var done = downloadedFilesTotalSize + received + downloadFiles.Take(Downloader.Instance.DownloadFileIndex).Sum(file => file.Size);
        ProgressCallback?.Invoke(done / 1048576f, thisTimeDownloadFilesTotalSize / 1048576f);
        PercentCallback?.Invoke(done / 1024f, thisTimeDownloadFilesTotalSize / 1024f, fileName);
    }

    private void DownloadFileFinishCallback(bool isSuccessed)
    {
        if (!isSuccessed)
        {
            Log.Error("下载时发生错误，请检查");
            FinishCallback?.Invoke(false);
            return;
        }
        ShowProgressName(621312);
        var downloaded = downloadFiles.ToList();
        RunOnWorker(() => downloaded.FindAll(file => !IsHere(file)), CheckFinish);
    }

    private void CheckFinish(List<PackageDownload> damaged)
    {
        downloadedFilesTotalSize += downloadFiles.Except(damaged).Sum(file => file.Size);
        downloadFiles.Clear();
        if (damaged.Count == 0)
        {
            FinishCallback?.Invoke(true);
            return;
        }
        if (++rounds >= MaxRounds)
        {
            Log.Error($"{damaged[0].Url} does not match its MD5");
            FinishCallback?.Invoke(false);
            return;
        }
        downloadFiles.AddRange(damaged);
        Log.Info("start download package,downloadFilePaths.Count = " + damaged.Count);
        DownloadList();
    }

    /// <summary>"base{id}.zip", or every "patch{n}.zip" between the installed patch and the wanted one.</summary>
    private bool IsWantedZip(PackageFile file)
    {
        if (baseId >= 1)
        {
            return file.Name == $"base{baseId}.zip";
        }

        var patch = PatchZip().Match(file.Name);
        if (!patch.Success)
        {
            return false;
        }

        var number = long.Parse(patch.Groups[1].Value);
        return number <= patchId && number > long.Parse(GameManager.Instance.clientVersions[3]);
    }

    [GeneratedRegex(@"^patch(\d{1,9})\.zip$")]
    private static partial Regex PatchZip();

    private PackageDownload ToDownload(PackageFile file) =>
        new(file, FolderGuard.PathBelow(dataPath, file.Name), packageIndexUrl + file.Name);

    /// <summary>A package that cannot be read or checked counts as not downloaded.</summary>
    private void RunOnWorker<T>(Func<T> work, Action<T> onDone) => Loom.RunAsync(() =>
    {
        try
        {
            T result = work();
            Loom.QueueOnMainThread(() => onDone(result));
        }
        catch (Exception e)
        {
            Log.Exception(e);
            Loom.QueueOnMainThread(() => FinishCallback?.Invoke(false));
        }
    });

    private static void ShowProgressName(int textId) => Show(() => PreloadingUIView.SetProgressName(Words.Of(textId)));

    private static void ShowProgress(float progress) => Show(() => PreloadingUIView.SetProgress(progress));

    /// <summary>During the game packages come down unseen.</summary>
    private static void Show(Action report) => Loom.QueueOnMainThread(() =>
    {
        if (PreloadingUIView.IsShowing)
        {
            report();
        }
    });

    private readonly record struct PackageDownload(PackageFile Listed, string Path, string Url)
    {
        public string Md5 => Listed.Md5;
        public long Size => Listed.Size;
    }
}
