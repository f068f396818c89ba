namespace Game.Tests;

public sealed class DebugViewTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly bool showsInfo = Log.ShowsInfo;

    public DebugViewTests()
    {
        (SystemConfig.IsDebugInfoOn, Log.ShowsInfo) = (true, true);
        new SceneObject("Developer").AddComponent<DebugInfoUIViewManager>();
        screen.Player.ClickText("SWITCH");
    }

    public void Dispose()
    {
        (SystemConfig.IsDebugInfoOn, SystemConfig.IsDebugPing, Log.ShowsInfo) = (false, false, showsInfo);
        screen.Dispose();
    }

    [Fact]
    public void TheLogStandsStillWhileItIsLocked()
    {
        screen.Player.Click("BtnOutputOn");
        Log.Warning("careful");
        screen.Player.Step(2);
        Assert.Matches("<color=#FFE200>.*careful</color>", screen.Player.WordsOf("OutputContent"));
        screen.Player.Click("BtnOutputLock");
        Log.Info("later");
        screen.Player.Step(2);
        Assert.DoesNotContain("later", screen.Player.WordsOf("OutputContent"));
        screen.Player.Click("BtnOutputLock");
        Assert.EndsWith("later", screen.Player.WordsOf("OutputContent"));
    }

    [Theory]
    [InlineData("BtnFunOn", "Fun_UISystem")]
    [InlineData("BtnFun2On", "Fun_UICamera")]
    public void AHiddenInterfaceComesBack(string group, string switchOff)
    {
        screen.Player.Click("BtnButtonsOn");
        screen.Player.Click(group);
        screen.Player.Click(switchOff);
        screen.Player.ClickText("界面打开");
        screen.Player.ClickText("SWITCH");
        screen.Player.Click("BtnButtonsOn");
    }

    [Fact]
    public void MemoryIsReportedToAFile()
    {
        screen.Player.Click("BtnButtonsOn");
        screen.Player.Click("BtnProfileOn");
        screen.Player.Click("Profile_Memory");
        var report = File.ReadAllText(Assert.Single(Directory.GetFiles(AppConst.GetPath("MemoryInfo"))));
        Assert.Matches(@"-+Engine\.Texture size: \d+\.\d\dMB  percent: ", report);
        Assert.Contains("---group UI begin---", report);
    }
}
