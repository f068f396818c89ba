/*
 * Runs the update machine against a local pack host, through good runs, broken packs, lost
 * connections and a client that dies midway. The constructor lays the old version into the phone's
 * folder, and StartClient does what a new process would do. A test releases packs, resumes the
 * machine and waits with phone.WaitFor, which also updates it, until a dialog opens or a state is
 * reached. AssertInstalled then tells whether the content files belong to one version.
 */
namespace Game.Tests;

public sealed class UpdateRunTests : IDisposable
{
    private const string Old = "1801010000";
    private const string New = "1802010000";
    private const string Newest = "1803010000";

    private static readonly string[] Content = ["assets/ui/town.ab", "assets/abmap.txt", "assets/client_core_version.txt"];

    private readonly TestPhone phone = new();
    private readonly PackHost host = new();
    private TestDialogs dialogs;
    private UpdateManager machine;

    public UpdateRunTests()
    {
        LoginManager.Instance.IsAnalysisSuccess = true;
        phone.Packaged["client_version.txt"] = $"2.0.0.{Old}.0";
        phone.Write("client_core_version.txt", $"2.0.0.{Old}.0");
        phone.Write("ui/town.ab", Old);
        phone.Write("abmap.txt", Old);
        StartClient();
    }

    public void Dispose()
    {
        machine.Abort();
        host.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void UpdatesToTheServersVersionAndThenHasNothingToDo()
    {
        // The second round starts from what the first one installed, so an updated client is shown
        // to be able to update again.
        foreach (string version in new[] { New, Newest })
        {
            host.Release(version, (PatchFileType.CorePatch, Content));
            machine.Resume(false, null, false);
            phone.WaitFor(() => dialogs.IsOpen, machine);

            Assert.Equal(UpdateState.Restart, State);
            AssertInstalled(version);
            Assert.Equal(version, phone.Read("CoreVersion"));
            Assert.False(Directory.Exists(phone.PathOf("resPatch/corePatch")));
            dialogs.Press(330019);
            // The restart is a native call that the phone merely logs, so StartClient below takes
            // the place of the new process.
            Assert.Equal("restart", phone.Calls[^1]);

            StartClient();
            var hasEnded = false;
            // With the version current, the run has to call its end callback without opening a
            // dialog.
            machine.Resume(false, () => hasEnded = true, false);
            phone.WaitFor(() => hasEnded, machine);
            Assert.False(dialogs.IsOpen);
        }
    }

    [Theory]
    [InlineData(UpdateState.GetUpdateInfo)]
    [InlineData(UpdateState.ShouldDownload)]
    [InlineData(UpdateState.DownloadPatch)]
    [InlineData(UpdateState.ValidatePatch)]
    [InlineData(UpdateState.InstallPatch)]
    [InlineData(UpdateState.Restart)]
    public void ClientThatDiesInAnyStepStartsAgain(UpdateState dyingIn)
    {
        host.Release(New, (PatchFileType.CorePatch, Content));
        machine.Resume(false, null, false);
        // A short state can pass between two looks at it, so any later state counts as well. This
        // relies on the order of the UpdateState values.
        phone.WaitFor(() => State >= dyingIn, machine);
        machine.Abort();

        StartClient();
        // After recovery the files have to match the recorded version, or the old one if there is
        // no record. A mixture of both fails here.
        AssertInstalled(phone.Read("CoreVersion") ?? Old);
        machine.Resume(false, null, false);
        // If the new version was already in place before the death, the run reaches End without a
        // dialog; otherwise it stops at the restart dialog.
        phone.WaitFor(() => dialogs.IsOpen || State == UpdateState.End, machine);
        AssertInstalled(New);
    }

    [Fact]
    public void DamagedPackIsFetchedAgainAlone()
    {
        host.Release(New, (PatchFileType.Core, Content), (PatchFileType.CorePatch, Content));
        var core = $"/resPatch/core/{New}.zip";
        var sound = host.Web.Pages[core];
        // A copy, so that the sound bytes stay intact for the second attempt. Flipping one bit
        // near the end keeps the length, so the damage can't be found by size.
        var damaged = sound.ToArray();
        damaged[^30] ^= 1;
        host.Web.Pages[core] = damaged;
        machine.Resume(false, null, false);
        phone.WaitFor(() => dialogs.IsOpen, machine);

        Assert.Equal("530013", dialogs.Content);
        // The damaged pack alone is missing from the downloaded size; the good one still counts
        // and needn't be fetched again.
        Assert.Equal(machine.GetSizeAmmount() - sound.Length, machine.GetDownloadedSize());
        AssertInstalled(Old);

        host.Web.Pages[core] = sound;
        dialogs.Press(330019);
        phone.WaitFor(() => dialogs.IsOpen, machine);
        Assert.Equal(UpdateState.Restart, State);
        AssertInstalled(New);
    }

    /// <summary>
    /// The first name leaves the target folder. The second needs town.ab to be a folder, while the
    /// same pack has it as a file. Both have to stop in InstallPatch with the old files in place.
    /// </summary>
    [Theory]
    [InlineData("assets/../../outside.txt")]
    [InlineData("assets/ui/town.ab/below-a-file.txt")]
    public void PackThatCannotBeUnpackedChangesNothing(string badEntry)
    {
        host.Release(New, (PatchFileType.CorePatch, Content.Append(badEntry).ToArray()));
        machine.Resume(false, null, false);
        phone.WaitFor(() => dialogs.IsOpen, machine);

        Assert.Equal(UpdateState.InstallPatch, State);
        Assert.Equal("530003", dialogs.Content);
        AssertInstalled(Old);
        Assert.False(File.Exists(phone.PathOf("../outside.txt")));
    }

    [Fact]
    public void SilentRunFetchesExtendPackAndEndsWithoutRestart()
    {
        // The released version equals the installed one, so there is no newer core version and the
        // extend pack is what is left to fetch.
        host.Release(Old, (PatchFileType.Extend, new[] { "assets/extend/boss.ab", "assets/client_extend_version.txt" }));
        Assert.False(machine.IsExtendDownloaded());
        Assert.True(machine.TryUpdateByRoleLv(10, true));
        phone.WaitFor(() => State == UpdateState.End, machine);

        Assert.Equal(Old, phone.Read("extend/boss.ab"));
        Assert.Equal(Old, phone.Read("ExtendVersion"));
        Assert.False(Directory.Exists(phone.PathOf("resPatch/extend")));
        Assert.False(dialogs.IsOpen);
    }

    [Fact]
    public void FailedDownloadAsksThePlayerOrEndsASilentRun()
    {
        host.Release(New, (PatchFileType.CorePatch, Content));
        host.Web.Down = true;
        // The silent run has to give up in Abort without a dialog. The normal run below stays in
        // GetUpdateInfo and goes on from there once the player presses the button.
        machine.Resume(true, null, true);
        phone.WaitFor(() => State == UpdateState.Abort, machine);
        Assert.False(dialogs.IsOpen);

        machine.Resume(false, null, false);
        phone.WaitFor(() => dialogs.IsOpen, machine);
        Assert.Equal(UpdateState.GetUpdateInfo, State);
        host.Web.Down = false;
        dialogs.Press(621599);
        phone.WaitFor(() => State == UpdateState.Restart, machine);
    }

    [Fact]
    public void MobileDataAndNoNetworkAskFirst()
    {
        host.Release(New, (PatchFileType.CorePatch, Content));
        Device.Network = NetworkKind.None;
        machine.Resume(false, null, false);
        phone.WaitFor(() => dialogs.IsOpen, machine);
        Assert.Equal("530003", dialogs.Content);

        Device.Network = NetworkKind.Carrier;
        dialogs.Press(330019);
        // No frame runs between the press and this check, so the question about the size has to
        // open within the press itself.
        Assert.Equal(UpdateManager.GetUpdateSizeMsg(machine.GetSizeAmmount()), dialogs.Content);
        Assert.False(dialogs.CanTapAway);
        dialogs.Press(330019);
        phone.WaitFor(() => State == UpdateState.Restart, machine);
    }

    private UpdateState State => (UpdateState)machine.CurrentState.StateID;

    private void StartClient()
    {
        // Recovery has to come before the new machine is initialised, so that it starts from files
        // of one version even if an install was cut short.
        new StagedInstall(PathSystem.PersistentDataPath).Recover();
        dialogs = new TestDialogs();
        machine = new UpdateManager(dialogs);
        machine.Init();
    }

    private void AssertInstalled(string version)
    {
        Assert.Equal(version, phone.Read("ui/town.ab"));
        Assert.Equal(version, phone.Read("abmap.txt"));
    }
}
