namespace Game.Tests;

/// <summary>Packages that come as single files by an index, and files that come in ranges.</summary>
public sealed class PackageDownloadTests : IDisposable
{
    private const string Folder = "/Resources/android/base/";

    private readonly TestPhone phone = new();
    private readonly RunningServer server = new();
    private readonly string hostBefore = AppConst.LanResourceHost;
    private readonly Dictionary<string, byte[]> files = new()
    {
        ["a.ab"] = "first"u8.ToArray(),
        ["ui/b.ab"] = "second"u8.ToArray(),
    };

    private bool? isSuccessed;

    public PackageDownloadTests()
    {
        server.Start();
        AppConst.LanResourceHost = server.Address;
        foreach ((string name, byte[] content) in files)
        {
            server.Web.Pages[Folder + name] = content;
        }

        Publish(files.Select(file => $"{file.Key}|{MD5Util.Encrypt(file.Value)};{file.Value.Length}"));
    }

    public void Dispose()
    {
        AppConst.LanResourceHost = hostBefore;
        server.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void FetchesWhatIsMissingUnderTemporaryNames()
    {
        phone.Write("a.ab", "first");
        phone.Write("ui/b.ab", "SECOND");
        Assert.True(Download());
        Assert.Equal("second", phone.Read("ui/b.ab.TEMP1"));
        Assert.Null(phone.Read("ui/b.ab"));
        Assert.Null(phone.Read("a.ab.TEMP1"));

        server.Web.Pages.TryRemove(Folder + "ui/b.ab", out _);
        Assert.True(Download());
    }

    [Fact]
    public void FileThatNeverMatchesEndsInFailure()
    {
        server.Web.Pages[Folder + "a.ab"] = "FIRST"u8.ToArray();
        Assert.False(Download());
        Assert.Null(phone.Read("a.ab.TEMP1"));
    }

    [Theory]
    [InlineData("../outside|00;1")]
    [InlineData("/tmp/outside|00;1")]
    [InlineData("no md5")]
    [InlineData("a|b;many")]
    public void BadIndexIsRefused(string line)
    {
        Publish(new[] { line });
        Assert.False(Download());
    }

    [Fact]
    public void NumberedPatchesBetweenClientAndServerAreChosen()
    {
        GameManager.Instance.clientVersions = ["2", "7", "1", "1", "0"];
        Publish(new[] { "patch1.zip|x;1", "patch2.zip|x;20", "patch3.zip|x;300", "patch4.zip|x;4000", "patch12.zip|x;50000", "base1.zip|x;600000" });
        DownloaderManager.Instance.DowanloadUpdatePackage(0, 3, null, ok => isSuccessed = ok, false, false);
        server.Web.Pages["/Resources/android/patch/files.txt"] = server.Web.Pages[Folder + "files.txt"];
        phone.WaitFor(() => isSuccessed != null);

        long size = 0;
        DownloaderManager.Instance.GetZipFiles(bytes => size = bytes);
        Assert.Equal(320, size);
    }

    [Fact]
    public void RangesAreJoinedAndAnInterruptedDownloadGoesOn()
    {
        var content = new byte[100_001];
        new Random(2).NextBytes(content);
        using var host = new FaultyHost(content);
        var param = new MultiDownloader.DownloadParam
        {
            Url = host.Url,
            LocalPath = phone.PathOf("large.bin"),
            Md5 = MD5Util.Encrypt(content),
            FileSize = content.Length,
            ThreadAmmount = 2,
        };
        for (int i = 0; i < 4; i++)
        {
            host.Cuts.Enqueue(1000);
        }

        Assert.False(DownloadRanges(param));
        Assert.True(DownloadRanges(param));

        Assert.Equal(content, File.ReadAllBytes(param.LocalPath));
        Assert.Equal(new[] { 0, 1000, 2000, 50_000, 51_000, 52_000 }, host.Asked.Order());
        Assert.Single(Directory.GetFiles(phone.PathOf("")));
    }

    [Fact]
    public void LastRangeTakesTheRemainder()
    {
        var param = new MultiDownloader.DownloadParam { LocalPath = "x", FileSize = 10, ThreadAmmount = 3 };
        Assert.Equal(new[] { (0, 2), (3, 5), (6, 9) }, MultiDownloader.CreateDownloadInfoList(param).Select(range => (range.StartPos, range.EndPos)));
        param.ThreadAmmount = 20;
        Assert.Equal(10, MultiDownloader.CreateDownloadInfoList(param).Count);
        param.ThreadAmmount = 0;
        Assert.Throws<ArgumentException>(() => new MultiDownloader().Download(param, null));
    }

    private void Publish(IEnumerable<string> lines) =>
        server.Web.Pages[Folder + "files.txt"] = System.Text.Encoding.UTF8.GetBytes(string.Join("\r\n", lines));

    private bool Download()
    {
        isSuccessed = null;
        DownloaderManager.Instance.DowanloadUpdatePackage(1, 0, null, ok => isSuccessed = ok, true, true);
        phone.WaitFor(() => isSuccessed != null);
        return isSuccessed.Value;
    }

    private bool DownloadRanges(MultiDownloader.DownloadParam param)
    {
        isSuccessed = null;
        new MultiDownloader().Download(param, ok => isSuccessed = ok);
        phone.WaitFor(() => isSuccessed != null);
        return isSuccessed.Value;
    }
}
