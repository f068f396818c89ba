/*
 * Checks NewContinueUI, which asks or informs through one shared view, both when a hidden view is
 * kept and when it is released.
 */
namespace Game.Tests;

public sealed class NewContinueTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> done = [];

    public void Dispose()
    {
        // The flag is static and would carry over into other tests, so it is set back here.
        SystemConfig.IsReleaseResourceOn = false;
        screen.Dispose();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void QuestionClosesBeforeItsAnswerRuns(bool isReleasedWhenHidden)
    {
        SystemConfig.IsReleaseResourceOn = isReleasedWhenHidden;
        // The answer opens the same UI again. It must therefore close before the answer runs, or
        // it would hide the new message; with release on, the view has to be built anew as well.
        NewContinueUI.OpenAsNormal("Update", "Download now?", () => NewContinueUI.OpenAsOnlyConfilrm("", "Done", () => done.Add("ok"), "Play"), null);
        screen.Player.Step(2);
        Assert.True(screen.Player.Sees("取 消"));
        screen.Player.ClickText("确 定");
        Assert.False(screen.Player.Sees("Download now?"));
        screen.Player.ClickText("Play");
        Assert.Equal(["ok"], done);
        Assert.False(screen.Shows("NewContinueUI"));
        Assert.Equal(isReleasedWhenHidden, UIManagerControl.Instance.GetUIIfExist("NewContinueUI") == null);
    }

    [Fact]
    public void PromptHasNoWayOut()
    {
        NewContinueUI.OpenAsOnlyPrompt("Update", "Please wait");
        screen.Player.Step(2);
        screen.Player.ClickAt(new Vector2(20, 20));
        Assert.True(screen.Player.Sees("Please wait"));
        // The chain is null only if all three buttons are missing.
        Assert.Null(screen.Player.Find("BtnOK") ?? screen.Player.Find("BtnOKMid") ?? screen.Player.Find("BtnCancel"));
    }
}
