namespace Game.Tests;

/// <summary>Views of a few classes over the real manager, stack and roots.</summary>
public sealed class ViewStackTests : IDisposable
{
    private readonly BundleFixture content = new();

    public ViewStackTests()
    {
        content.AddView("A").AddView("B").AddView("C").AddView("WaitingUI", "WaitingUIView", "Mask").AddCanvases().Start();
        StartScene.Build();
        CamerasMgr.InitMainCamera();
        UINodesManager.InitUICanvas();
        UIStackManager.Instance.ClearPush();
    }

    public void Dispose()
    {
        UIManagerControl.Instance.ClearAllUI();
        UIStackManager.Instance.ClearPush();
        content.Dispose();
    }

    [Fact]
    public void ClosingAViewBringsBackWhatItCovered()
    {
        var a = Open("A", UIType.FullScreen);
        var b = Open("B", UIType.Pop);
        var c = Open("C", UIType.FullScreen);
        Assert.Equal((false, false, true), (IsOpen("A"), IsOpen("B"), IsOpen("C")));

        c.Show(false);
        UIStackManager.Instance.PopUIPrevious(UIType.FullScreen);
        Assert.Equal((true, true, false), (IsOpen("A"), IsOpen("B"), IsOpen("C")));
        Assert.Same(a, UIManagerControl.Instance.GetUIIfExist("A"));

        b.Show(false);
        UIStackManager.Instance.PopUIPrevious(UIType.Pop);
        Assert.Equal((true, false, 1), (IsOpen("A"), IsOpen("B"), UIStackManager.Instance.GetStackCount()));
        Assert.Empty(content.Errors);
    }

    [Fact]
    public void AViewThatCannotOpenLiftsTheInputLock()
    {
        Assert.Null(Open("Nowhere", UIType.NonPush));
        Assert.False(IsOpen("WaitingUI"));
        Assert.Contains("加载失败 : Nowhere", content.Errors);
    }

    private static UIBase Open(string name, UIType type) => UIManagerControl.Instance.OpenUI(name, null, false, type);

    private static bool IsOpen(string name) => UIManagerControl.Instance.IsOpen(name);
}
