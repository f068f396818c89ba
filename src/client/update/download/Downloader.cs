using System.Net;
using System.Net.Http.Headers;

namespace Game;

/// <summary>
/// Fetches a list of files over HTTP, one after another. A file with an MD5 resumes where an earlier attempt
/// stopped; a failed one is started once more before the list is given up. Callbacks run on the main thread.
/// </summary>
public sealed class Downloader
{
    public const int BUFFER_SIZE = 512 * 1024;
    public const int ReconnectTimes = 1;

    /// <summary>Milliseconds for an answer, and for each block after it.</summary>
    private const int RequestTimeout = 8000;
    private const int SizeWatchInterval = 8000;
    private const int StallWatchInterval = 10000;
    private const int UnknownSize = -1;

    private static readonly HttpClient Http = new() { Timeout = Timeout.InfiniteTimeSpan };
    private static Downloader? instance;

    private readonly object fileLock = new();
    private List<string> urls;
    private List<string> localPaths;
    private List<string>? md5s;
    private List<long>? filesSizes;
    private Action<int, int, string>? PercentCallback;
    private Action<bool>? FinishCallback;

    private string URL;
    private string LocalPath;
    private string fileName;
    private FileStream? fs;
    /// <summary>Where in the current file its transfer starts.</summary>
    private long from;
    private long localFileSize;
    private long downloadFileSize;
    private int retryTime;
    private volatile bool pause;
    private bool isSpent;
    /// <summary>The exchange in hand. What an earlier one still answers is ignored.</summary>
    private RequestState? myRequestState;
    private uint timeOutTimer;

    /// <summary>Shared by all who need no transfer of their own; a stopped one is replaced.</summary>
    public static Downloader Instance => instance is { isSpent: false } ? instance : instance = new Downloader();

    /// <summary>Bytes received since the list was started, or since a caller last set it back.</summary>
    public long Alreadyread { get; set; }

    /// <summary>Kept for its callers; transfers run as fast as the link allows.</summary>
    public int MaxDownloadSpeed { get; set; } = 10240;

    /// <summary>The file being fetched, counted from 0; the number of files once all are here.</summary>
    public int DownloadFileIndex { get; private set; }

    public static string GetMd5FilePath(string path) => path + ".md5";

    /// <summary>Bytes still to fetch of a file that may be here in part.</summary>
    public static long GetFileDownloadAmmount(string filePath, long size, string? md5) =>
        IsResumable(filePath, md5) ? size - new FileInfo(filePath).Length : size;

    /// <summary>md5s, filesSizes and stateCallback may be null; a size that is not given is asked of the server.</summary>
    public void Download(List<string> urls, List<string> localPaths, List<string>? md5s, List<long>? filesSizes,
        Action<int, int, string>? stateCallback, Action<bool>? finishCallback)
    {
        if (urls == null || isSpent)
        {
            return;
        }

        Release();
        this.urls = urls;
        this.localPaths = localPaths;
        this.md5s = md5s;
        this.filesSizes = filesSizes;
        PercentCallback = stateCallback;
        FinishCallback = finishCallback;
        pause = false;
        Alreadyread = 0;
        DownloadFileIndex = 0;
        retryTime = 0;
        StartFile();
    }

    /// <summary>The transfer stops after the block in progress; only a new list goes on.</summary>
    public void OnPauseClick() => pause = true;

    /// <summary>Ends the transfer for good: take a new instance to download again.</summary>
    public void Stop()
    {
        isSpent = true;
        Release();
    }

    /// <summary>For callers that wait for the request on a handle of their own.</summary>
    public void TimeoutCallback(object? state, bool timedOut)
    {
        if (timedOut)
        {
            Loom.QueueOnMainThread(Retry);
        }
    }

    /// <summary>Whether the current file is what its MD5 says; true without one.</summary>
    public bool CheckMd5()
    {
        CloseFile();
        var md5 = md5s?[DownloadFileIndex];
        return string.IsNullOrEmpty(md5) || MD5Util.EncryptFile(LocalPath) == md5;
    }

    private static bool IsResumable(string path, string? md5)
    {
        var sideFile = GetMd5FilePath(path);
        return !string.IsNullOrEmpty(md5) && File.Exists(path) && File.Exists(sideFile) && File.ReadAllText(sideFile) == md5;
    }

    private void StartFile()
    {
        URL = urls[DownloadFileIndex];
        LocalPath = localPaths[DownloadFileIndex];
        Debuger.Info("Download  URL: " + URL);
        try
        {
            OpenFile(md5s?[DownloadFileIndex]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log.Error("InitDownloader Exception has been thrown!");
            Log.Exception(e);
            Finish(false);
            return;
        }

        if (filesSizes != null && DownloadFileIndex < filesSizes.Count)
        {
            downloadFileSize = filesSizes[DownloadFileIndex];
            GoDownload();
        }
        else
        {
            GetDownloadFileSize();
        }
    }

    private void OpenFile(string? md5)
    {
        fileName = URL[(URL.LastIndexOf('/') + 1)..];
        var isResumed = IsResumable(LocalPath, md5);
        Debuger.Info("InitDownloader  fileName {0} fileFullName {1} newMd5 {2} resumed {3}", fileName, LocalPath, md5, isResumed);

        DirectoryUtil.CreateIfNotExist(Path.GetDirectoryName(Path.GetFullPath(LocalPath))!);
        fs = new FileStream(LocalPath, isResumed ? FileMode.Open : FileMode.Create, FileAccess.Write, FileShare.Read, 0);
        localFileSize = from = fs.Seek(0, SeekOrigin.End);
        // Only now that the old content is gone does the file belong to the new MD5.
        if (!isResumed && !string.IsNullOrEmpty(md5))
        {
            File.WriteAllText(GetMd5FilePath(LocalPath), md5);
        }
    }

    private void GetDownloadFileSize() => Run(SizeWatchInterval, async state =>
    {
        using var response = await state.Send(URL, null);
        response.EnsureSuccessStatusCode();
        var size = response.Content.Headers.ContentLength ?? UnknownSize;
        Answer(state, () =>
        {
            Debuger.Info("GetDownloadFileSize : " + size + "  _URL  : " + URL);
            TimerHeap.DelTimer(timeOutTimer);
            downloadFileSize = size;
            GoDownload();
        });
    });

    private void GoDownload()
    {
        ReportProgress();
        if (downloadFileSize != UnknownSize && from >= downloadFileSize)
        {
            NextFile();
            return;
        }
        Debuger.Info("GoDownload:{0} from:{1}", URL, from);
        Run(StallWatchInterval, ReceiveBody);
    }

    private async Task ReceiveBody(RequestState state)
    {
        using var response = await state.Send(URL, new RangeHeaderValue(from, null));
        // Without ranges the whole file comes; and a server whose file is shorter than ours has another one.
        var isWhole = response.StatusCode is HttpStatusCode.OK or HttpStatusCode.RequestedRangeNotSatisfiable;
        if (isWhole && from > 0)
        {
            EmptyFile(state);
        }

        response.EnsureSuccessStatusCode();

        await using Stream body = await response.Content.ReadAsStreamAsync();
        int read;
        while ((read = await state.Read(body)) > 0)
        {
            Write(state, read);
            Answer(state, ReportProgress);
            if (pause)
            {
                return;
            }
        }
        Answer(state, OnBodyEnd);
    }

    private void OnBodyEnd()
    {
        CloseFile();
        TimerHeap.DelTimer(timeOutTimer);
        File.Delete(GetMd5FilePath(LocalPath));
        var localFileLen = new FileInfo(LocalPath).Length;
        Debuger.Info("localFileLen: {0} localFileSize: {1} downloadFileSize: {2}", localFileLen, localFileSize, downloadFileSize);
        if (downloadFileSize == UnknownSize || localFileLen == downloadFileSize)
        {
            NextFile();
            return;
        }
        Log.Error($"{URL} has {localFileLen} bytes instead of {downloadFileSize}");
        File.Delete(LocalPath);
        Retry();
    }

    private void NextFile()
    {
        Release();
        retryTime = 0;
        DownloadFileIndex++;
        if (DownloadFileIndex == urls.Count)
        {
            Finish(true);
        }
        else
        {
            Answer(myRequestState = new RequestState(), StartFile);
        }
    }

    /// <summary>A file's first failure starts it again, the second ends the list.</summary>
    private void Retry()
    {
        if (isSpent)
        {
            return;
        }

        Release();
        if (retryTime >= ReconnectTimes)
        {
            Finish(false);
            return;
        }
        retryTime++;
        Debuger.Info("正在重试: " + retryTime);
        StartFile();
    }

    private void Finish(bool isSuccessed)
    {
        Release();
        FinishCallback?.Invoke(isSuccessed);
    }

    private void ReportProgress() => PercentCallback?.Invoke((int)localFileSize, (int)downloadFileSize, fileName);

    /// <summary>Starts an exchange on the pool, and a watch that gives it up when a whole interval brings nothing.</summary>
    private void Run(int watchInterval, Func<RequestState, Task> exchange)
    {
        var state = myRequestState = new RequestState();
        var sizeTag = localFileSize;
        timeOutTimer = TimerHeap.AddTimer((uint)watchInterval, watchInterval, () =>
        {
            if (sizeTag == localFileSize)
            {
                Log.Error("timeTimeOutListener_ timeOut:" + DateTime.Now);
                Retry();
            }
            sizeTag = localFileSize;
        });
        Task.Run(async () =>
        {
            try
            {
                await exchange(state);
            }
            catch (Exception e)
            {
                Answer(state, () =>
                {
                    Log.Error($"{URL}: {e.Message}");
                    Retry();
                });
            }
        });
    }

    private void Answer(RequestState state, Action action) => Loom.QueueOnMainThread(() =>
    {
        if (state == myRequestState)
        {
            action();
        }
    });

    private void Write(RequestState state, int count)
    {
        lock (fileLock)
        {
            if (state.IsAbort)
            {
                return;
            }

            fs!.Write(state.BufferRead, 0, count);
            localFileSize += count;
            Alreadyread += count;
        }
    }

    private void EmptyFile(RequestState state)
    {
        lock (fileLock)
        {
            if (state.IsAbort)
            {
                return;
            }

            fs!.SetLength(0);
            localFileSize = from = 0;
        }
    }

    private void Release()
    {
        TimerHeap.DelTimer(timeOutTimer);
        lock (fileLock)
        {
            myRequestState?.Abort();
            myRequestState = null;
            CloseFile();
        }
    }

    private void CloseFile()
    {
        lock (fileLock)
        {
            fs?.Dispose();
            fs = null;
        }
    }

    /// <summary>One exchange with the server. Aborted, it writes nothing more.</summary>
    private sealed class RequestState
    {
        private readonly CancellationTokenSource cancel = new();
        private byte[]? bufferRead;

        public byte[] BufferRead => bufferRead ??= new byte[BUFFER_SIZE];
        public bool IsAbort { get; private set; }

        public void Abort()
        {
            IsAbort = true;
            cancel.Cancel();
        }

        public Task<HttpResponseMessage> Send(string url, RangeHeaderValue? range)
        {
            var request = new HttpRequestMessage(HttpMethod.Get, url);
            request.Headers.ConnectionClose = true;
            request.Headers.Range = range;
            cancel.CancelAfter(RequestTimeout);
            return Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel.Token);
        }

        public ValueTask<int> Read(Stream body)
        {
            cancel.CancelAfter(RequestTimeout);
            return body.ReadAsync(BufferRead, cancel.Token);
        }
    }
}
