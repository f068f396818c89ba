using System.IO.Compression;
using System.Text;

namespace Game;

/// <summary>
/// Extracts one archive at a time with several workers, each with a reader of its own.
/// The caller polls <see cref="UnzipFileCount"/> for the progress.
/// </summary>
public sealed partial class UnZipFile
{
    private Extraction running;

    public static UnZipFile Instance { get; } = new();

    public int ThreadNum { get; set; } = Environment.ProcessorCount;

    /// <summary>Entries in the archive.</summary>
    public int WaitUnZipFiles => running?.WaitUnZipFiles ?? 0;

    /// <summary>Entries whose name has an extension.</summary>
    public int FileCount => running?.FileCount ?? 0;

    /// <summary>Files written so far.</summary>
    public int UnzipFileCount => running?.UnzipFileCount ?? 0;

    /// <summary>From 0 to 1.</summary>
    public float UnZipProgress => FileCount == 0 ? 0 : Math.Min(1, (float)UnzipFileCount / FileCount);

    /// <summary>Starts and returns at once; an extraction that still runs is stopped first.</summary>
    public void UnZip(ZipFileArgs args)
    {
        Stop();
        if (string.IsNullOrEmpty(args.zipFile) || !File.Exists(args.zipFile))
        {
            var message = string.IsNullOrEmpty(args.zipFile) ? "ZipFileName is null: " : "Cannot find file:";
            Log.Error(message + args.zipFile);
            Loom.QueueOnMainThread(() => args.unZipFailed?.Invoke(new FileNotFoundException(message, args.zipFile)));
            return;
        }
        Debuger.Info("UnZip File: {0} fileSize:{1}", args.zipFile, new FileInfo(args.zipFile).Length);
        running = new Extraction(args, ThreadNum);
        running.Start();
    }

    /// <summary>Returns when nothing is written any more. Neither callback of the stopped extraction runs.</summary>
    public void Stop() => running?.Stop();

    /// <summary>The path below the first prefix that the entry lies under; empty when it lies under none and is left out.</summary>
    public static string GetRelPath(string path, List<string>? filterDir)
    {
        path = PathUtil.NormalizingPath(path);
        var prefix = filterDir?.Find(dir => path.StartsWith(dir, StringComparison.Ordinal));
        if (string.IsNullOrEmpty(prefix))
        {
            return "";
        }

        var start = (prefix[^1] is '/' or '\\' ? prefix.Length - 1 : prefix.Length) + 1;
        return start < path.Length ? path[start..] : "";
    }

    private static ZipArchive OpenArchive(string path) => new(File.OpenRead(path), ZipArchiveMode.Read, false, Encoding.UTF8);

    private sealed class Extraction
    {
        private const int BufferSize = 128 * 1024;

        private readonly ZipFileArgs args;
        private readonly int threadNum;
        /// <summary>Where each entry goes; null for those that are left out.</summary>
        private string?[] targets;
        private int nowUnZipFile = -1;
        private int unzipFileCount;
        private volatile bool isStopped;
        private Task work;

        public Extraction(ZipFileArgs args, int threadNum)
        {
            this.args = args;
            this.threadNum = Math.Max(1, threadNum);
        }

        public int WaitUnZipFiles { get; private set; }
        public int FileCount { get; private set; }
        public int UnzipFileCount => Volatile.Read(ref unzipFileCount);

        public void Start() => work = Task.Run(Run);

        public void Stop()
        {
            isStopped = true;
            work.Wait();
        }

        private void Run()
        {
            Action answer = args.unZipFinish;
            try
            {
                PrepareTargets();
                Parallel.For(0, threadNum, new ParallelOptions { MaxDegreeOfParallelism = threadNum }, _ => WriteEntries());
            }
            catch (Exception e)
            {
                var cause = (e as AggregateException)?.InnerException ?? e;
                Log.Exception(cause);
                answer = () => args.unZipFailed?.Invoke(cause);
            }
            Loom.QueueOnMainThread(() =>
            {
                if (!isStopped)
                {
                    answer?.Invoke();
                }
            });
        }

        /// <summary>All folders are made here, so that the workers need not care who comes first.</summary>
        private void PrepareTargets()
        {
            using var archive = OpenArchive(args.zipFile);
            targets = new string[archive.Entries.Count];
            WaitUnZipFiles = targets.Length;
            FileCount = archive.Entries.Count(entry => Path.HasExtension(entry.FullName));

            var entryOfPath = new Dictionary<string, int>();
            for (int i = 0; i < targets.Length; i++)
            {
                var relPath = GetRelPath(archive.Entries[i].FullName, args.FilterDir);
                if (relPath.Length == 0)
                {
                    continue;
                }

                var target = FolderGuard.PathBelow(args.TarDir, relPath);
                var isFolder = relPath[^1] == '/';
                Directory.CreateDirectory(isFolder ? target : Path.GetDirectoryName(target)!);
                if (isFolder)
                {
                    continue;
                }

                // Of two entries for one file the later one counts.
                if (entryOfPath.TryGetValue(target, out int earlier))
                {
                    targets[earlier] = null;
                }

                entryOfPath[target] = i;
                targets[i] = target;
            }
        }

        private void WriteEntries()
        {
            using var archive = OpenArchive(args.zipFile);
            int i;
            while (!isStopped && (i = Interlocked.Increment(ref nowUnZipFile)) < targets.Length)
            {
                if (targets[i] == null)
                {
                    continue;
                }

                using (Stream entry = archive.Entries[i].Open())
                using (var file = new FileStream(targets[i]!, FileMode.Create, FileAccess.Write, FileShare.None, 0))
                {
                    entry.CopyTo(file, BufferSize);
                }

                Interlocked.Increment(ref unzipFileCount);
            }
        }
    }
}
