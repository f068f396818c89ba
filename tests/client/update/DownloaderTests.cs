/*
 * Checks the downloader against a host that breaks the link on demand. Each number in host.Cuts is
 * the count of bytes after which one answer is cut, and host.Asked records the position from which
 * each request starts. The private Download fetches one file and waits for the end callback; the
 * tests then compare the positions asked for, the file on disk and what is still missing.
 */
namespace Game.Tests;

public sealed class DownloaderTests : IDisposable
{
    private readonly TestPhone phone = new();
    private readonly Downloader downloader = new();
    private readonly byte[] content = new byte[1_300_000];
    private readonly FaultyHost host;
    private readonly string md5;

    public DownloaderTests()
    {
        // A fixed seed gives the same bytes in every run. They have to be filled in before the
        // host and the MD5 are made from them.
        new Random(1).NextBytes(content);
        host = new FaultyHost(content);
        md5 = MD5Util.Encrypt(content);
    }

    private string LocalPath => phone.PathOf("new/folder/file.bin");

    public void Dispose()
    {
        // Stopped first, so that no transfer is under way when the host and the phone's folder go.
        downloader.Stop();
        host.Dispose();
        phone.Dispose();
    }

    /// <summary>
    /// The cuts cover no byte, one byte, the middle and all but the last byte. In the last case the
    /// host knows no ranges, and the file must still come out whole although byte 700000 is asked
    /// for.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, true)]
    [InlineData(700_000, true)]
    [InlineData(1_299_999, true)]
    [InlineData(700_000, false)]
    public void CutLinkIsResumedWhereItBroke(int cut, bool hasRanges)
    {
        host.HasRanges = hasRanges;
        host.Cuts.Enqueue(cut);
        Assert.True(Download(md5, content.Length));

        Assert.Equal(new[] { 0, cut }, host.Asked);
        Assert.Equal(content, File.ReadAllBytes(LocalPath));
        // The MD5 file beside the download marks an unfinished part, so it is gone once the file
        // is complete.
        Assert.False(File.Exists(Downloader.GetMd5FilePath(LocalPath)));
    }

    [Fact]
    public void SecondFailureEndsTheListAndTheNextAttemptGoesOn()
    {
        // The first cut is followed by one resumed request; the second ends the attempt. Both
        // parts stay on disk, 2 * 100 bytes, so the next attempt asks from 200.
        host.Cuts.Enqueue(100);
        host.Cuts.Enqueue(100);
        Assert.False(Download(md5, content.Length));
        Assert.Equal(content.Length - 200, Downloader.GetFileDownloadAmmount(LocalPath, content.Length, md5));

        Assert.True(Download(md5, content.Length));
        Assert.Equal(200, host.Asked[^1]);
        Assert.Equal(content, File.ReadAllBytes(LocalPath));
    }

    [Fact]
    public void PartOfAnotherFileIsNotTakenForThisOne()
    {
        host.Cuts.Enqueue(100);
        host.Cuts.Enqueue(100);
        // Leaves 200 bytes on disk that belong to another MD5.
        Download("the file before", content.Length);
        host.Cuts.Enqueue(50);
        host.Cuts.Enqueue(50);
        Download(md5, content.Length);

        // The second download starts at 0 and not at 200, since the MD5 differs. Its part then
        // replaces the old one, so for the earlier file everything is missing again.
        Assert.Equal(new[] { 0, 100, 0, 50 }, host.Asked);
        Assert.Equal(content.Length, Downloader.GetFileDownloadAmmount(LocalPath, content.Length, "the file before"));
    }

    [Fact]
    public void SizeThatIsNotGivenIsAskedFor()
    {
        Assert.True(Download(null, null));
        // -1 records the request for the size, which comes before the one for the content.
        Assert.Equal(new[] { -1, 0 }, host.Asked);
        Assert.Equal(content, File.ReadAllBytes(LocalPath));
    }

    [Fact]
    public void FileOfAnotherLengthIsRefused()
    {
        // The content itself is right, but one byte less than announced is enough to refuse it,
        // and no file is left.
        Assert.False(Download(md5, content.Length + 1));
        Assert.False(File.Exists(LocalPath));
    }

    [Fact]
    public void EveryFileOfTheListIsReportedAndStoppedDownloaderStaysSilent()
    {
        var received = new Dictionary<string, int>();
        bool? isSuccessed = null;
        var urls = new List<string> { host.Url + "?/a", host.Url + "?/b" };
        var paths = new List<string> { phone.PathOf("a"), phone.PathOf("b") };
        var sizes = new List<long> { content.Length, content.Length };
        // Each report overwrites the one before under its name, so the dictionary ends with the
        // last amount of each file, which must be its full length.
        downloader.Download(urls, paths, null, sizes, (current, total, name) => received[name] = current, ok => isSuccessed = ok);
        phone.WaitFor(() => isSuccessed != null);
        Assert.True(isSuccessed);
        Assert.Equal(new Dictionary<string, int> { ["a"] = content.Length, ["b"] = content.Length }, received);

        isSuccessed = null;
        downloader.Download(urls, paths, null, sizes, null, ok => isSuccessed = ok);
        downloader.Stop();
        // Stop is final: neither the list under way nor one started afterwards calls back.
        downloader.Download(urls, paths, null, sizes, null, ok => isSuccessed = ok);
        var start = DateTime.UtcNow;
        // Nothing can signal that a callback stays away, so the test gives it 0.2 s to appear.
        phone.WaitFor(() => DateTime.UtcNow > start.AddSeconds(0.2));
        Assert.Null(isSuccessed);
    }

    private bool Download(string fileMd5, long? size)
    {
        bool? isSuccessed = null;
        // A missing MD5 or size is passed as a null list, not as a list that holds null.
        downloader.Download([host.Url], [LocalPath],
            fileMd5 == null ? null : [fileMd5], size == null ? null : [size.Value],
            null, ok => isSuccessed = ok);
        phone.WaitFor(() => isSuccessed != null);
        return isSuccessed.Value;
    }
}
