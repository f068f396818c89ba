/*
 * Tests unpacking by way of UnZipFile, which reports through callbacks, and of ZipTool and
 * ZipHelper, whose results are checked right after the call. The UnZip helper writes pack.zip into
 * the phone's folder, starts the run and waits until finished rises or failure is set; Written
 * then lists what arrived in the out folder. The callbacks of all runs in a test share failure and
 * finished, so both carry over from one run to the next.
 */
namespace Game.Tests;

public sealed class UnZipFileTests : IDisposable
{
    private readonly TestPhone phone = new();
    private Exception failure;
    private int finished;

    public void Dispose() => phone.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(20)]
    public void WritesWhatLiesUnderThePrefix(int threads)
    {
        // Of the six entries five lie under the prefix, which gives FileCount 5. Without the
        // folder entry and the second x.txt, three distinct files remain, which gives
        // UnzipFileCount 3. The later x.txt has to win with one thread as with twenty.
        UnZip(threads, "assets/", "assets/ui/a.ab", "assets/x.txt", "other/y.txt", "assets/empty/", "assets/中文.txt", "assets/x.txt");

        Assert.Equal(1, finished);
        Assert.Equal(new[] { "empty", "ui", "ui/a.ab", "x.txt", "中文.txt" }, Written());
        Assert.Equal("1", phone.Read("out/x.txt"));
        Assert.Equal(6, UnZipFile.Instance.WaitUnZipFiles);
        Assert.Equal(5, UnZipFile.Instance.FileCount);
        Assert.Equal(3, UnZipFile.Instance.UnzipFileCount);
    }

    [Fact]
    public void WithoutPrefixOrEntriesItJustFinishes()
    {
        // A null prefix and a pack without entries both have to call unZipFinish. The count runs
        // on over both runs, hence 2.
        UnZip(4, null, "assets/x.txt");
        UnZip(4, "assets/");
        Assert.Equal(2, finished);
        Assert.Empty(Written());
    }

    /// <summary>
    /// The names climb by parent steps, by a rooted path left once the prefix is cut off, and by
    /// backslashes. The good x.txt comes first in the pack and still must not appear, so names have
    /// to be checked before anything is written.
    /// </summary>
    [Theory]
    [InlineData("assets/../../outside.txt")]
    [InlineData("assets//etc/outside.txt")]
    [InlineData("assets/..\\..\\outside.txt")]
    public void NameThatClimbsOutIsRefusedWithTheWholePack(string name)
    {
        UnZip(4, "assets/", "assets/x.txt", name);
        Assert.IsType<InvalidDataException>(failure);
        Assert.Null(phone.Read("out/x.txt"));
    }

    [Fact]
    public void FullDiskIsReported()
    {
        // Writes to this Linux device fail as if the disk were full. Where it doesn't exist, the
        // test returns without checking anything.
        if (!File.Exists("/dev/full"))
        {
            return;
        }

        // Writing any file creates the out folder, which the link below needs.
        phone.Write("out/kept", "");
        File.CreateSymbolicLink(phone.PathOf("out/x.txt"), "/dev/full");
        UnZip(4, "assets/", "assets/x.txt", "assets/y.txt");
        Assert.IsType<IOException>(failure);
        Assert.Equal(0, finished);
    }

    [Fact]
    public void MissingAndDamagedArchivesAreReported()
    {
        UnZipFile.Instance.UnZip(Args("nowhere.zip", "assets/"));
        phone.WaitFor(() => failure != null);
        Assert.IsType<FileNotFoundException>(failure);

        // The old exception would end the next wait at once.
        failure = null;
        phone.Write("pack.zip", "no zip at all");
        UnZipFile.Instance.UnZip(Args("pack.zip", "assets/"));
        phone.WaitFor(() => failure != null);
        Assert.Equal(0, finished);
    }

    [Fact]
    public void PasswordOpensAnArchive()
    {
        var zip = Convert.FromBase64String("UEsDBAoACQAAANyOll3l6KJcEgAAAAYAAAAFABwAYS50eHRVVAkAA3C5KmtwuSprdXgLAAEEAAAAAAQAAAAAywE9jw/7"
            + "HIKW9Dg+chYKV5s9UEsHCOXoolwSAAAABgAAAFBLAQIeAwoACQAAANyOll3l6KJcEgAAAAYAAAAFABgAAAAAAAEAAACkgQAAAABhLnR4dFVUBQADcLkqa3V4CwAB"
            + "BAAAAAAEAAAAAFBLBQYAAAAAAQABAEsAAABhAAAAAAA=");
        ZipTool.StartUnZipFile(zip, phone.PathOf("out"), "pass", false);
        Assert.Equal("secret", phone.Read("out/a.txt"));

        // The last argument decides about files that already exist: false leaves "mine" alone,
        // true brings "secret" back.
        phone.Write("out/a.txt", "mine");
        ZipTool.StartUnZipFile(zip, phone.PathOf("out"), "pass", false);
        Assert.Equal("mine", phone.Read("out/a.txt"));
        ZipTool.StartUnZipFile(zip, phone.PathOf("out"), "pass", true);
        Assert.Equal("secret", phone.Read("out/a.txt"));
    }

    [Fact]
    public void ZippedFolderComesBackAsItWas()
    {
        phone.Write("in/a.txt", "a");
        phone.Write("in/sub/b.txt", "b");
        Assert.Equal(2, ZipHelper.ZipFileDirectory(phone.PathOf("in"), phone.PathOf("in.zip"), null));
        ZipHelper.UnZip(phone.PathOf("in.zip"), phone.PathOf("out"), null, true);
        Assert.Equal(new[] { "a.txt", "sub", "sub/b.txt" }, Written());
    }

    private void UnZip(int threads, string prefix, params string[] entries)
    {
        // The later of two entries of the same name has the higher number.
        File.WriteAllBytes(phone.PathOf("pack.zip"), PackHost.Zip(entries, "1"));
        UnZipFile.Instance.ThreadNum = threads;
        // The count is kept because finished isn't reset between runs. A failure ends the wait
        // too, so a caller has to check which of the two happened.
        var before = finished;
        UnZipFile.Instance.UnZip(Args("pack.zip", prefix));
        phone.WaitFor(() => finished > before || failure != null);
    }

    private ZipFileArgs Args(string zip, string prefix) => new()
    {
        zipFile = phone.PathOf(zip),
        TarDir = phone.PathOf("out"),
        FilterDir = prefix == null ? null : [prefix],
        unZipFinish = () => finished++,
        unZipFailed = e => failure = e,
    };

    /// <summary>
    /// Folders are listed as well as files, and a missing out folder gives an empty list. Ordinal
    /// order puts "ui" before "ui/a.ab" and the Chinese name last, whatever the culture.
    /// </summary>
    private string[] Written() => !Directory.Exists(phone.PathOf("out"))
        ? []
        : Directory.GetFileSystemEntries(phone.PathOf("out"), "*", SearchOption.AllDirectories)
            .Select(path => Path.GetRelativePath(phone.PathOf("out"), path)).Order(StringComparer.Ordinal).ToArray();
}
