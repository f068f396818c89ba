/*
 * Tests the update window together with an UpdateManager that fetches an extend pack from a local
 * host. The constructor packages the same version that the host releases, makes the machine the
 * current one and initialises it. The test then presses the window's buttons and compares what it
 * shows with the machine's state.
 */
namespace Game.Tests;

public sealed class UpdateDialogViewTests : IDisposable
{
    private const string Version = "1801010000";

    /// <summary>
    /// Field initialisers run from top to bottom, so the phone's global state is set before the
    /// bundles, the host and the machine are made.
    /// </summary>
    private readonly TestPhone phone = new();
    private readonly BundleFixture content = new BundleFixture().AddViews("common/questions");
    private readonly PackHost host = new();
    private readonly UpdateManager machine = new(new TestDialogs());

    public UpdateDialogViewTests()
    {
        content.Start();
        Loom.Initialize();
        phone.Packaged["client_core_version.txt"] = $"2.0.0.{Version}.0";
        host.Release(Version, (PatchFileType.Extend, ["assets/boss.ab", "assets/client_extend_version.txt"]));
        LoginManager.Instance.IsAnalysisSuccess = true;
        EntityWorld.Instance.EntSelf = new EntitySelf { Lv = 10 };
        GameManager.Instance.CurrentUpdateManager = machine;
        machine.Init();
    }

    public void Dispose()
    {
        EntityWorld.Instance.EntSelf = null;
        host.Dispose();
        content.Dispose();
        phone.Dispose();
    }

    [Fact]
    public void PlayerStopsTheDownloadAndStartsItAgain()
    {
        // Without a network the download can't get ahead, so the run stays in DownloadPatch with
        // an empty bar while it is looked at.
        Device.Network = NetworkKind.None;
        machine.TryUpdateByRoleLv(10, true);
        DialogUpdateUIViewModel.Instance.ShowAsOKCancel();
        phone.WaitFor(() => State == UpdateState.DownloadPatch);
        content.Host.Step(0.02f);
        Assert.Equal("0.00MB/0.00MB", View.FindComponent<Text>("UpdateBarNum").Content);
        Assert.Equal(0, View.FindComponent<Image>("UpdateBarFg").FillAmount);

        // Stopping locks the left button for a while; 3.1 seconds of frames are enough to free it
        // again.
        Click("BtnLeft");
        Assert.Equal(UpdateState.Abort, State);
        Assert.False(View.FindComponent<ButtonCustom>("BtnLeft").Enabled);
        content.Host.StepSeconds(3.1f);
        Assert.True(View.FindComponent<ButtonCustom>("BtnLeft").Enabled);

        // The network has to be back before the right button starts the run again, or it couldn't
        // reach End and hide the window.
        Device.Network = NetworkKind.LocalArea;
        Click("BtnRight");
        phone.WaitFor(() => !View.SceneObject.ActiveSelf);
        Assert.Equal(UpdateState.End, State);
        Assert.Equal(Version, phone.Read("boss.ab"));
    }

    private static DialogUpdateUIView View => DialogUpdateUIView.Instance;

    private UpdateState State => (UpdateState)machine.CurrentState.StateID;

    private static void Click(string button) => View.FindComponent<ButtonCustom>(button).OnPointerClick(new PointerEvent());
}
