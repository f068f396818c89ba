namespace Game.Tests;

public sealed class DialogTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> done = [];

    private static DialogBoxUIViewModel Box => DialogBoxUIViewModel.Instance;

    public void Dispose() => screen.Dispose();

    [Fact]
    public void QuestionShowsItsWordsAndRunsTheChosenAction()
    {
        Box.ShowAsOKCancel("", "Sell it?", () => done.Add("left"), () => done.Add("right"), nameR: "Sell");
        screen.Player.Step(2);
        Assert.Equal("提 示", screen.Player.WordsOf("titleName"));
        Assert.Equal("取 消", screen.Player.WordsOf("BtnLeft"));
        Assert.True(screen.Player.Sees("Sell it?"));
        screen.Player.ClickText("Sell", "BtnRight");
        Assert.Equal(["right"], done);
        Assert.False(screen.Shows("DialogBoxUI"));
    }
}
