/*
 * Compares two ways to check and unpack a zip of about 200 MB: the game's own MD5Util and
 * UnZipFile, and the md5sum and unzip programs, which have to be installed. Run writes the package
 * into a temporary folder, times both ways in turn for five rounds and prints the medians. Time
 * gives each run the same output path and deletes it afterwards, so no run finds files of the one
 * before. The temporary folder is removed even when a run throws.
 */
using System.Diagnostics;
using System.IO.Compression;
using Engine;
using Game;

/// <summary>Checks and unzips an update package as the client does, and with the system's md5sum and unzip.</summary>
internal static class UnzipPackage
{
    private const int PackageMegabytes = 200;
    private const int FileSize = 512 * 1024;
    private const int Rounds = 5;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("unzip").FullName;
        try
        {
            var package = Path.Combine(folder, "package.zip");
            Write(package);
            var client = new List<double>();
            var system = new List<double>();
            using var host = new EngineHost(HostOptions.Headless);
            for (int round = 0; round < Rounds; round++)
            {
                client.Add(Time(folder, target => WithClient(host, package, target)));
                system.Add(Time(folder, target => WithSystem(package, target)));
            }
            Console.WriteLine($"{new FileInfo(package).Length >> 20} MB, medians of {Rounds}: client {Median(client):0} ms, md5sum and unzip {Median(system):0} ms");
        }
        finally
        {
            Directory.Delete(folder, true);
        }
    }

    /// <summary>Half of each file can be compressed, as in bundles of pictures and tables.</summary>
    private static void Write(string package)
    {
        // The fixed seed gives each run of the benchmark the same contents.
        var random = new Random(1);
        var content = new byte[FileSize];
        using var zip = new ZipArchive(File.Create(package), ZipArchiveMode.Create);
        // Counts what a file should take once packed, not its full size: a random half stays whole
        // and the other half shrinks to about half, which makes 3/4. At 384 kB each, 534 files are
        // needed to reach 200 MB.
        for (int written = 0, i = 0; written < PackageMegabytes << 20; written += FileSize * 3 / 4, i++)
        {
            random.NextBytes(content);
            for (int k = 0; k < FileSize / 2; k++)
            {
                // Leaves values from 0 to 15, so 4 of 8 bits carry information and deflate can
                // halve these bytes.
                content[k] &= 15;
            }

            // Disposed at the end of each turn, as an archive in Create mode allows only one open
            // entry at a time. File 234 goes to assets/android/2/234.ab.
            using var entry = zip.CreateEntry($"assets/android/{i / 100}/{i}.ab").Open();
            entry.Write(content);
        }
    }

    private static void WithClient(EngineHost host, string package, string target)
    {
        // Only the time matters here; the hash is dropped, as is the output of md5sum on the other
        // side.
        MD5Util.EncryptFile(package);
        var isFinished = false;
        UnZipFile.Instance.ThreadNum = Environment.ProcessorCount * 2;
        UnZipFile.Instance.UnZip(new ZipFileArgs
        {
            zipFile = package,
            TarDir = target,
            FilterDir = new List<string> { "assets/" },
            unZipFinish = () => isFinished = true,
        });
        // The host is stepped while the unzipping runs, until the callback sets the flag. The
        // sleeps count towards the client's time.
        while (!isFinished)
        {
            host.Step(0.001f);
            Thread.Sleep(1);
        }
    }

    private static void WithSystem(string package, string target)
    {
        Process.Start(new ProcessStartInfo("md5sum", new[] { package }) { RedirectStandardOutput = true })!.WaitForExit();
        Process.Start("unzip", new[] { "-q", package, "-d", target })!.WaitForExit();
    }

    /// <summary>
    /// The work must create the target folder, because it is deleted right after. The clock is read
    /// before that, so deleting costs the result nothing.
    /// </summary>
    private static double Time(string folder, Action<string> work)
    {
        var target = Path.Combine(folder, "out");
        var clock = Stopwatch.StartNew();
        work(target);
        var time = clock.Elapsed.TotalMilliseconds;
        Directory.Delete(target, true);
        return time;
    }

    /// <summary>
    /// With five rounds this takes index 2 of the sorted times, so one or two slow rounds don't
    /// move it.
    /// </summary>
    private static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
