namespace Game.Tests;

/// <summary>The older update by numbered packages, from the server's version file to the installed patch.</summary>
public sealed class NumberedPackageTests : IDisposable
{
    private readonly TestPhone phone = new();
    private readonly RunningServer server = new();
    private readonly string hostBefore = AppConst.LanResourceHost;
    private readonly TestDialogs dialogs = new();

    public NumberedPackageTests()
    {
        server.Start();
        AppConst.LanResourceHost = server.Address;
        GameManager.Instance = new GameManager(dialogs);
    }

    public void Dispose()
    {
        AppConst.LanResourceHost = hostBefore;
        server.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void PatchesAreInstalledOneAfterAnother()
    {
        phone.Packaged["client_version.txt"] = "2.7.1.5.0";
        server.Web.Pages["/Resources/android/server_version.txt"] = "2.0.1.7"u8.ToArray();
        byte[][] patches = [PackHost.Zip(["assets/a.ab"], "6"), PackHost.Zip(["assets/a.ab"], "7")];
        var index = "";
        for (int i = 0; i < patches.Length; i++)
        {
            index += $"patch{i + 6}.zip|{MD5Util.Encrypt(patches[i])};{patches[i].Length}\n";
            server.Web.Pages[$"/Resources/android/patch/patch{i + 6}.zip"] = patches[i];
        }
        server.Web.Pages["/Resources/android/patch/files.txt"] = System.Text.Encoding.UTF8.GetBytes(index);

        GameManager.Instance.DownloadSeverVersion();
        phone.WaitFor(() => dialogs.IsOpen);
        Assert.Equal("621270", dialogs.Title);
        dialogs.Press(621271);
        phone.WaitFor(() => GameManager.Instance.GetLocalVerStr() == "2.7.1.7.0");
        Assert.Equal("7", phone.Read("a.ab"));
        Assert.Equal(-1, LocalStorage.GetInt(GameManager.FINISHED_UPDATE_PATCH_ID));
    }

    [Theory]
    [InlineData("1.7.1.5.0", "2.0.1.6", "621297")]
    [InlineData("2.7.-1.5.0", "2.0.1.6", "621283")]
    [InlineData("2.7.1.5.0", "<html>", "621283")]
    [InlineData("2.7.2.5.0", "2.0.1.6", null)]
    [InlineData("2.7.1.6.0", "2.0.1.6", null)]
    public void VersionsDecideWhatIsAsked(string local, string remote, string title)
    {
        phone.Packaged["client_version.txt"] = local;
        phone.Write("server_version.txt", remote);
        GameManager.Instance.CheckVersion(true);
        Assert.Equal(title, dialogs.Title);
        if (title == "621283")
        {
            dialogs.Press(621285);
            phone.WaitFor(() => dialogs.IsOpen); // nothing is better yet
        }
    }

    [Fact]
    public void FilesUnderTemporaryNamesAreTakenIntoUseAfterAFailure()
    {
        phone.Write("ui/a.ab", "old");
        phone.Write("ui/a.ab.temp1", "new");
        phone.Write("b.ab.temp2", "new");
        phone.Write("c.ab.temp3", "later");
        LocalStorage.SetInt(GameManager.FINISHED_UPDATE_PATCH_ID, 2);
        GameManager.Instance.CheckReplacePackage(() => dialogs.Toast("done"));
        phone.WaitFor(() => dialogs.Toasts.Count > 0);

        Assert.Equal("new", phone.Read("ui/a.ab"));
        Assert.Equal("new", phone.Read("b.ab"));
        Assert.Null(phone.Read("c.ab"));
    }
}
