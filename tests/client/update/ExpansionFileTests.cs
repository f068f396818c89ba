namespace Game.Tests;

public sealed class ExpansionFileTests : IDisposable
{
    private readonly TestPhone phone = new() { VersionCode = 23 };
    private readonly TestDialogs dialogs = new();
    private readonly UpdateManager machine;

    public ExpansionFileTests()
    {
        LoginManager.Instance.IsAnalysisSuccess = true;
        GameManager.Instance.ResVersion = "1801010000";
        phone.Packaged["client_version.txt"] = "2.0.0.1801010000.0";
        phone.Packaged["client_core_version.txt"] = "2.0.0.1801010000.0";
        phone.Answers["getSDKType"] = 802;
        phone.Answers["getIsUsingOBB"] = true;
        machine = new UpdateManager(dialogs);
        machine.Init();
    }

    public void Dispose() => phone.Dispose();

    [Fact]
    public void MissingFileIsFetchedAndUnzippedOnce()
    {
        phone.Answers["obbIsOBBExist"] = false;
        machine.Resume(false, null, false);
        Reach(UpdateState.CheckOBB);
        Report("obbAccessPermissionSDCard", -2);
        machine.Update();
        Reach(UpdateState.CheckOBB);

        Report("obbAccessPermissionSDCard", 0);
        Reach(UpdateState.DownloadOBB);
        Assert.Equal(new[] { "Checking OBB Failed" }, dialogs.Toasts);
        phone.Answers["obbIsOBBExist"] = true;
        Report("obbDownloadProgress", 0);
        Reach(UpdateState.CheckOBB);
        machine.Update();
        Reach(UpdateState.CheckOBB);

        Report("obbAccessPermissionSDCard", 0);
        Reach(UpdateState.UnzipOBB);
        Report("obbUnzipProgress", -802, "{\"DownloadPercent\": 100.0}");
        Reach(UpdateState.End);
        Assert.Equal("1801010000", phone.Read("CoreVersion"));

        machine.Resume(false, null, false);
        Reach(UpdateState.End);
        Assert.Equal(1, phone.Calls.Count(call => call == "obbUnzipObbFile"));
    }

    [Fact]
    public void FailedDownloadEndsTheGame()
    {
        Device.Network = NetworkKind.Carrier;
        phone.Answers["obbIsOBBExist"] = false;
        machine.Resume(false, null, false);
        Report("obbAccessPermissionSDCard", 0);
        Reach(UpdateState.DownloadOBB);
        Assert.DoesNotContain("obbDownloadOBB", phone.Calls);
        dialogs.Press(621599);
        Assert.Contains("obbDownloadOBB", phone.Calls);

        Report("obbDownloadProgress", -2, "no space");
        Reach(UpdateState.QuitGame);
        Assert.Equal("no space", dialogs.Toasts[^1]);
        dialogs.Press(330019);
        Assert.True(Application.IsQuitting);
    }

    private void Reach(UpdateState state) => phone.WaitFor(() => machine.CurrentState.StateID == (int)state, machine);

    private static void Report(string tag, int code, string data = "") => SDKManager.Instance.OnSDKCallback(
        System.Text.Json.JsonSerializer.Serialize(new { callbackType = tag, code, data }));
}
