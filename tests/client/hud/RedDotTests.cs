namespace Game.Tests;

public sealed class RedDotTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly SceneObject module = MakeDot(TipsEvents.ButtonTipsModuleDailyTask);
    private readonly SceneObject icon = MakeDot(TipsEvents.ButtonTipsTownUiTask);

    public RedDotTests() => TipsManager.Instance.Init();

    public void Dispose()
    {
        TipsManager.Instance.Release();
        screen.Dispose();
    }

    [Fact]
    public void AModulesDotIsAlsoOnItsIcon()
    {
        Report(true);
        Assert.Equal((true, true), (module.ActiveSelf, icon.ActiveSelf));
        Report(false);
        Assert.Equal((false, false), (module.ActiveSelf, icon.ActiveSelf));
    }

    /// <summary>The next role has none of them.</summary>
    [Fact]
    public void AViewThatOpensGetsItsDots()
    {
        const string Dot = "txContent";
        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, Dot, false);
        var view = screen.Open<UIBase>("FindTipsUI");
        Assert.True(view.FindTransform(Dot).SceneObject.ActiveSelf);
        EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, view);
        Assert.False(view.FindTransform(Dot).SceneObject.ActiveSelf);

        EventDispatcher.Broadcast(EventNames.OnTipsStateChange, Dot, true);
        Assert.True(view.FindTransform(Dot).SceneObject.ActiveSelf);
        TipsManager.Instance.Release();
        EventDispatcher.Broadcast(EventNames.RefreshTipsButtonStateInUIBase, view);
        Assert.False(view.FindTransform(Dot).SceneObject.ActiveSelf);
    }

    private static void Report(bool isOn) => EventDispatcher.Broadcast(EventNames.OnTipsStateChange, TipsEvents.ButtonTipsModuleDailyTask, isOn);

    private static SceneObject MakeDot(string name)
    {
        var dot = new SceneObject(name, typeof(RectTransform));
        dot.Transform.SetParent(UINodesManager.NormalUIRoot, false);
        dot.SetActive(false);
        return dot;
    }
}
