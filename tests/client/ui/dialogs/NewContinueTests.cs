namespace Game.Tests;

public sealed class NewContinueTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> done = [];

    public void Dispose() => screen.Dispose();

    [Fact]
    public void QuestionClosesBeforeItsAnswerRuns()
    {
        NewContinueUI.OpenAsNormal("Update", "Download now?", () => NewContinueUI.OpenAsOnlyConfilrm("", "Done", () => done.Add("ok")), null);
        screen.Player.Step(2);
        Assert.True(screen.Player.Sees("Download now?"));
        screen.Player.ClickText("确 定");
        Assert.False(screen.Player.Sees("Download now?"));
        screen.Player.ClickText("确 定");
        Assert.Equal(["ok"], done);
        Assert.False(screen.Shows("NewContinueUI"));
    }
}
