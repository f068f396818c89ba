/*
 * Tests how version texts are read, merged and compared, and what the update run does with the
 * result. A full version has five parts separated by dots; files in the phone's folder replace
 * parts of the packaged one. The tests set up those files and the values announced by the server,
 * then ask GameManager for the merged text or start an UpdateManager with StartRun.
 */
namespace Game.Tests;

public sealed class VersionTests : IDisposable
{
    private readonly TestPhone phone = new();
    private readonly TestDialogs dialogs = new();

    public void Dispose() => phone.Dispose();

    /// <summary>
    /// Ten digits hold year, month, day, hour and minute, and 55 means 2055, not 1955. A short
    /// text, month 13, an empty text and null all give DateTime.MinValue. Valid dates are also
    /// turned back into the same text.
    /// </summary>
    [Theory]
    [InlineData("1804251833", "2018-04-25T18:33:00")]
    [InlineData("5512312359", "2055-12-31T23:59:00")]
    [InlineData("18042518", null)]
    [InlineData("1813251833", null)]
    [InlineData("", null)]
    [InlineData(null, null)]
    public void DateVersionsAreOfThisCenturyOrNone(string text, string date)
    {
        var expected = date == null ? DateTime.MinValue : DateTime.Parse(date);
        Assert.Equal(expected, UpdateManager.SetStringToDateTime(text));
        if (date != null)
        {
            Assert.Equal(text, new UpdateManager(dialogs).DateToString(expected));
        }
    }

    [Fact]
    public void LocalVersionIsThePackagedOneWithWhatUpdatesChanged()
    {
        var game = GameManager.Instance;
        Assert.Equal("1.7.0.0.0", game.GetLocalVerStr());

        phone.Packaged["client_version.txt"] = " 2.0.4.1.0\n";
        Assert.Equal("2.0.4.1.0", game.GetLocalVerStr());
        // The recorded core version takes the fourth place: 2.0.4.1.0 becomes 2.0.4.1804251833.0.
        phone.Write("CoreVersion", "1804251833");
        Assert.Equal("2.0.4.1804251833.0", game.GetLocalVerStr());
        Assert.Equal("1", game.GetClientVersionString());
        // This file takes over from the core version, but the first part stays the packaged one:
        // 3.2.1.0.0 reads as 2.2.1.0.0.
        phone.Write("local_version.txt", "3.2.1.0.0");
        Assert.Equal("2.2.1.0.0", game.GetLocalVerStr());
    }

    [Fact]
    public void AnnouncedVersionComesIntoForceWhenItIsFoldedIn()
    {
        var game = GameManager.Instance;
        // A part of -1 keeps the present value, so 1.7.0.0.0 becomes 1.7.7.0.0. Until
        // UpdateClientVersionFile runs, the result waits in its own file and the local version
        // doesn't change.
        game.UpdateClientVersionFileCfg(["-1", "-1", "7", "0"]);
        Assert.Equal("1.7.7.0.0" + Environment.NewLine, phone.Read("local_versioncfg.txt"));
        Assert.Equal("1.7.0.0.0", game.GetLocalVerStr());

        game.UpdateClientVersionFile();
        Assert.Equal("1.7.7.0.0", game.GetLocalVerStr());
        Assert.Equal(new[] { "-1", "0", "0", "-1" }, game.GetServerVersions());
    }

    [Fact]
    public void ShortPackagedVersionIsKeptAsItIs()
    {
        phone.Packaged["client_version.txt"] = "2.0.4";
        // Three parts leave no fourth place to fill, so the recorded core version has no effect.
        phone.Write("CoreVersion", "1804251833");
        Assert.Equal("2.0.4", GameManager.Instance.GetLocalVerStr());
    }

    [Fact]
    public void PackagePatchAddressKeepsItsFirstPrefix()
    {
        var game = GameManager.Instance;
        game.PatchUrlRoot = "http://host";
        game.ServerVersionCode = 3;
        Assert.Equal("http://host/apkPatch/org.example.game/3/a", game.GetApkPatchUrl("a"));
        // The address for package patches is fixed at its first use: the 3 stays although the code
        // is now 4, while the file name still follows the argument.
        game.ServerVersionCode = 4;
        Assert.Equal("http://host/apkPatch/org.example.game/3/b", game.GetApkPatchUrl("b"));
        Assert.Equal("http://host/resPatch/c", game.GetResPatchUrl("c"));
    }

    [Fact]
    public void NewerApplicationPackageStopsTheRun()
    {
        // The phone's own package has version code 1, so 2 is newer. No frame is waited for: the
        // run has to stop at CheckVersion within Resume.
        GameManager.Instance.ServerVersionCode = 2;
        var machine = StartRun();
        Assert.Equal((int)UpdateState.CheckVersion, machine.CurrentState.StateID);
        Assert.Equal("530006", dialogs.Content);
    }

    [Fact]
    public void ExtendResourcesAreAskedForFromTheirLevelOn()
    {
        var machine = StartRun();
        phone.WaitFor(() => machine.CurrentState.StateID == (int)UpdateState.End, machine);
        Assert.False(machine.TryUpdateByRoleLv(30, false));

        // Once a resource version is known, level 29 is refused and level 30 gets the question.
        // When the extend file names that same version, a silent request is refused too.
        GameManager.Instance.ResVersion = "1801010000";
        Assert.False(machine.TryUpdateByRoleLv(29, false));
        Assert.False(dialogs.IsOpen);
        Assert.True(machine.TryUpdateByRoleLv(30, false));
        Assert.Equal("530008", dialogs.Content);
        Assert.True(dialogs.CanTapAway);
        phone.Write("client_extend_version.txt", "2.0.0.1801010000");
        Assert.False(machine.TryUpdateByRoleLv(30, true));
    }

    /// <summary>
    /// Old files go when the packaged version is newer than the recorded one. An equal record keeps
    /// them, and so does an empty one, which gives nothing to compare with.
    /// </summary>
    [Theory]
    [InlineData("1802010000", "1801010000", true)]
    [InlineData("1801010000", "1801010000", false)]
    [InlineData("1802010000", "", false)]
    public void NewerPackageDropsWhatOlderUpdatesLeft(string packaged, string record, bool isDropped)
    {
        phone.Write("abmap.txt", "left");
        phone.Write("CoreVersion", record);
        var machine = new UpdateManager(dialogs) { CurrentPlatform = Platform.IPhone, CoreVersionInApp = packaged };
        Assert.Equal(isDropped, machine.ClearLocalOldFiles());
        Assert.Equal(!isDropped, File.Exists(phone.PathOf("abmap.txt")));
    }

    private UpdateManager StartRun()
    {
        LoginManager.Instance.IsAnalysisSuccess = true;
        var machine = new UpdateManager(dialogs);
        machine.Init();
        machine.Resume(false, null, false);
        return machine;
    }
}
