/*
 * Download takes up a stored note if it fits, asks the server for the size if it is unknown, then
 * starts a request for each unfinished range. Each range appends to its own block file, and the
 * shared counters tell when the last one has ended. The blocks are then merged, checked and moved
 * to the destination, or failure is reported. An instance holds the state of one download, so let
 * it call back before starting another.
 */
using System.Text.Json;

namespace Game;

/// <summary>
/// Downloads one large file over several connections, each fetching a range into a block file beside the destination.
/// What has arrived is kept, with a note of the split, so that a later download of the same file goes on from there.
/// </summary>
public sealed class MultiDownloader
{
    public const int TIME_OUT = 100000;
    public const int BUFFER_SIZE = 512 * 1024;
    /// <summary>
    /// Further attempts after the first, so the size request and each range are tried at most
    /// twice.
    /// </summary>
    public const int RetryMax = 1;

    public delegate void DownloadFinished(bool isSuccessed);

    public class DownloadParam
    {
        public string Url { get; set; }
        public string LocalPath { get; set; }
        public string Md5 { get; set; } = "";
        /// <summary>In bytes; 0 asks the server.</summary>
        public long FileSize { get; set; }
        public int ThreadAmmount { get; set; } = 1;
    }

    /// <summary>A range of the destination, both ends included, and the file its bytes gather in.</summary>
    public class DownloaderInfo
    {
        public string LocalPath { get; set; }
        public int StartPos { get; set; }
        public int EndPos { get; set; }

        public int GetLength() => EndPos - StartPos + 1;

        public long GetSize() => File.Exists(LocalPath) ? new FileInfo(LocalPath).Length : 0;
    }

    public class MultiDownloaderInfo
    {
        public DownloadParam Param { get; set; }
        public List<DownloaderInfo> DownloadInfoList { get; set; } = [];
    }

    private DownloadFinished OnDownloadFinished;
    private int waitingFor;
    private int FailedCount;

    public MultiDownloaderInfo CurrentInfo { get; private set; } = new();

    private DownloadParam Param => CurrentInfo.Param;

    private string InfoPath => Param.LocalPath + ".di";

    /// <summary>The callback runs on the main thread.</summary>
    public void Download(DownloadParam param, DownloadFinished onFinished)
    {
        if (param.ThreadAmmount < 1)
        {
            throw new ArgumentException("线程数必须大于0");
        }

        OnDownloadFinished = onFinished;
        CurrentInfo = new MultiDownloaderInfo { Param = param };
        if (ReadStoredInfo() is { } stored)
        {
            CurrentInfo = stored;
        }

        if (Param.FileSize != 0)
        {
            BeginDownload();
        }
        else
        {
            AskForSize(RetryMax);
        }
    }

    public void CallFinished(bool isSuccessed) => Loom.QueueOnMainThread(() => OnDownloadFinished?.Invoke(isSuccessed));

    internal static List<DownloaderInfo> CreateDownloadInfoList(DownloadParam param)
    {
        // There are never more ranges than bytes. For 10 bytes and 3 connections the length is 3
        // and the ranges are 0-2, 3-5 and 6-9, the last taking the remainder.
        var count = (int)Math.Min(param.FileSize, param.ThreadAmmount);
        var length = (int)(param.FileSize / count);
        return Enumerable.Range(0, count).Select(i => new DownloaderInfo
        {
            LocalPath = $"{param.LocalPath}.dt{i}",
            StartPos = i * length,
            EndPos = (i == count - 1 ? (int)param.FileSize : (i + 1) * length) - 1,
        }).ToList();
    }

    private MultiDownloaderInfo? ReadStoredInfo()
    {
        var path = InfoPath;
        if (!File.Exists(path))
        {
            return null;
        }

        try
        {
            var stored = JsonSerializer.Deserialize<MultiDownloaderInfo>(File.ReadAllText(path))!;
            // Without an MD5 nothing identifies the content, so the download starts over. Thread
            // count and path must match as well, since they fix the ranges and the block names.
            var isSameFile = Param.Md5.Length > 0 && stored.Param.Md5 == Param.Md5
                && stored.Param.ThreadAmmount == Param.ThreadAmmount && stored.Param.LocalPath == Param.LocalPath;
            stored.Param.Url = Param.Url;
            return isSameFile ? stored : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private void AskForSize(int retries) => new DownloadRequest(Param.Url).BeginGetResponse(response =>
    {
        using (response)
        {
            Param.FileSize = response.Content.Headers.ContentLength ?? throw new InvalidDataException($"{Param.Url} tells no size");
        }

        BeginDownload();
    }, (_, _) =>
    {
        if (retries > 0)
        {
            AskForSize(retries - 1);
        }
        else
        {
            CallFinished(false);
        }
    }, TIME_OUT);

    private void BeginDownload()
    {
        if (CurrentInfo.DownloadInfoList.Count == 0)
        {
            CurrentInfo.DownloadInfoList = CreateDownloadInfoList(Param);
            // Leftover blocks must go before any range starts, as their length would be taken for
            // progress in the new split.
            CurrentInfo.DownloadInfoList.ForEach(range => File.Delete(range.LocalPath));
            DirectoryUtil.CreateIfNotExist(Path.GetDirectoryName(Path.GetFullPath(Param.LocalPath))!);
            File.WriteAllText(InfoPath, JsonSerializer.Serialize(CurrentInfo));
        }
        FailedCount = 0;
        // Set to the full count before any request starts; a range that is already complete ends
        // at once and would otherwise bring the counter to zero too early.
        waitingFor = CurrentInfo.DownloadInfoList.Count;
        CurrentInfo.DownloadInfoList.ForEach(range => BeginRange(range, RetryMax));
    }

    private void BeginRange(DownloaderInfo range, int retries)
    {
        // Goes on behind what the block holds: a range from 100 with 40 bytes stored asks from
        // 140. A full block puts the start past EndPos and needs no request.
        var start = range.StartPos + range.GetSize();
        if (start > range.EndPos)
        {
            OnSingleDownloadFinished(true);
            return;
        }
        new DownloadRequest(Param.Url, start, range.EndPos).BeginGetResponse(response =>
        {
            using (response)
            {
                ReceiveRange(response, range, start);
            }

            OnSingleDownloadFinished(true);
        }, (_, _) =>
        {
            if (retries > 0)
            {
                BeginRange(range, retries - 1);
            }
            else
            {
                OnSingleDownloadFinished(false);
            }
        }, TIME_OUT);
    }

    private static void ReceiveRange(HttpResponseMessage response, DownloaderInfo range, long start)
    {
        // A server that ignores ranges sends the file from its beginning, and appending that would
        // spoil the block, so a missing or different start is refused.
        if (response.Content.Headers.ContentRange?.From != start)
        {
            throw new InvalidDataException("the server does not send ranges");
        }

        using var body = response.Content.ReadAsStream();
        // Buffer size 0 turns off the stream's own buffering, so each copied chunk goes straight
        // to the file and counts as progress if the transfer breaks.
        using (var block = new FileStream(range.LocalPath, FileMode.Append, FileAccess.Write, FileShare.Read, 0))
        {
            body.CopyTo(block, BUFFER_SIZE);
        }

        var size = range.GetSize();
        if (size == range.GetLength())
        {
            return;
        }

        // A block of the wrong length is no base to go on from; once it is deleted, a further
        // attempt begins at StartPos.
        File.Delete(range.LocalPath);
        throw new InvalidDataException($"{range.LocalPath} had {size} bytes instead of {range.GetLength()}");
    }

    private void OnSingleDownloadFinished(bool isSuccessed)
    {
        if (!isSuccessed)
        {
            Interlocked.Increment(ref FailedCount);
        }

        // Only the call that brings the count to zero goes on, so the end is handled once, after
        // each failure has been counted.
        if (Interlocked.Decrement(ref waitingFor) > 0)
        {
            return;
        }

        // Blocks and note stay in place here, so a later download can resume.
        if (FailedCount > 0)
        {
            CallFinished(false);
        }
        else
        {
            Loom.RunAsync(() => CallFinished(Merge()));
        }
    }

    /// <summary>The destination appears when it is whole and has its MD5.</summary>
    private bool Merge()
    {
        var merged = Param.LocalPath + ".merging";
        try
        {
            // List order is file order, so copying the blocks in turn rebuilds the file. The inner
            // scope closes it before it is hashed and moved.
            using (FileStream result = File.Create(merged))
            {
                foreach (DownloaderInfo range in CurrentInfo.DownloadInfoList)
                {
                    using var block = File.OpenRead(range.LocalPath);
                    block.CopyTo(result, BUFFER_SIZE);
                }
            }
            var isValid = Param.Md5.Length == 0 || MD5Util.EncryptFile(merged) == Param.Md5;
            if (isValid)
            {
                File.Move(merged, Param.LocalPath, true);
            }

            // Reached with a wrong MD5 too: everything gathered is then dropped and the next
            // download starts afresh. After a successful move there is nothing left to delete
            // here, which File.Delete accepts.
            File.Delete(merged);
            File.Delete(InfoPath);
            CurrentInfo.DownloadInfoList.ForEach(range => File.Delete(range.LocalPath));
            return isValid;
        }
        catch (IOException e)
        {
            Log.Exception(e);
            return false;
        }
    }
}
