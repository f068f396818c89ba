using Package;

namespace Game.Tests;

public sealed class PreloadingViewTests : IDisposable
{
    private readonly BundleFixture content = new BundleFixture().AddViews("login/loading").AddViews("items/RewardUI");

    public PreloadingViewTests() => content.Start();

    public void Dispose() => content.Dispose();

    [Fact]
    public void WithoutTheViewReportsGoNowhere()
    {
        PreloadingUIView.SetProgressName("x");
        PreloadingUIView.SetProgress(0.5f);
        PreloadingUIView.SetProgressInSmooth(0.5f);
        PreloadingUIView.ResetProgress();
        PreloadingUIView.PlayProgressFX();
        PreloadingUIView.Close();
        Assert.False(PreloadingUIView.IsShowing);
    }

    [Fact]
    public void BarOnlyMovesForwardUntilItIsReset()
    {
        var view = Open();
        var bar = view.FindComponent<Slider>("Slider");
        using var log = new LogRecorder();
        PreloadingUIView.SetProgress(0.4f);
        PreloadingUIView.SetProgress(0.2f);
        Assert.Equal(0.4f, bar.Value);
        Assert.Equal(["DoSetProgress, percent illegal"], log.Errors);

        PreloadingUIView.SetProgressInSmooth(0.6f);
        content.Host.Step(0.02f);
        Assert.Equal(0.42f, bar.Value, 3);
        PreloadingUIView.SetProgressInSmooth(1);
        Assert.Equal(1, bar.Value);
        PreloadingUIView.ResetProgress();
        PreloadingUIView.SetProgressInSmooth(0.1f);
        content.Host.Step(0.02f);
        Assert.Equal(0.01f, bar.Value, 3);
        Assert.Single(log.Errors);
    }

    [Fact]
    public void BannersTurnInBothDirections()
    {
        var view = Open();
        view.ShowBeginnerAward();
        Assert.Equal("Image", Banner(view));
        content.Host.StepSeconds(5.1f);
        Assert.Equal("Image1", Banner(view));
        Click(view, "BannerBtnLeft");
        Click(view, "BannerBtnLeft");
        Assert.Equal("Image2", Banner(view));
        Click(view, "BannerBtnRight");
        Assert.Equal("Image", Banner(view));
    }

    [Fact]
    public void ChestShowsWhatTheServerGives()
    {
        var view = Open();
        view.ShowBeginnerAward();
        var push = new PushDownLoadReward { itemId = 1 };
        push.ItemInfo.Add(new DownLoadItemInfo { itemID = 1, itemNum = 20 });
        PreloadingManager.Instance.UpdateData(push);
        Click(view, "BeginnerBox");

        var rewards = UIManagerControl.Instance.GetUIIfExist("RewardUI");
        Assert.True(rewards.SceneObject.ActiveInHierarchy);
        content.Host.Step(0.02f);
        Assert.Equal("20", rewards.GetComponentInChildren<ItemCell>().count.Content);
        Click(rewards, "BtnGet");
        Assert.False(rewards.SceneObject.ActiveInHierarchy);
        PreloadingManager.Instance.UpdateData(null);
    }

    private static PreloadingUIView Open()
    {
        GameManager.Instance.OpenPreloadingUI();
        Assert.True(PreloadingUIView.IsShowing);
        return PreloadingUIView.Instance;
    }

    private static string Banner(PreloadingUIView view) =>
        new[] { "Image", "Image1", "Image2" }.Single(name => view.FindTransform(name).SceneObject.ActiveSelf);

    private static void Click(UIBase view, string button)
    {
        var control = view.FindComponent<ButtonCustom>(button);
        control.onClickCustom(control.SceneObject);
    }
}
