using GameData;

namespace Game.Tests;

public sealed class HelperTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose()
    {
        Screen.SetResolution(1280, 720, false);
        UIUtils.HardwareResolutionOfWidth = 0;
        screen.Dispose();
    }

    [Fact]
    public void NumbersAreDrawnWithAPictureForEachDigit()
    {
        var parent = Node("Power", UINodesManager.MiddleUIRoot);
        UIUtils.ShowImageText(parent, 305, "new_z_zln_");
        Assert.Equal("305", Digits());
        UIUtils.ShowImageText(parent, 7, "new_z_zln_");
        Assert.Equal("7", Digits());

        var button = Node("StrongerUIBtn", parent);
        UIUtils.ShowImageText(parent, 12345678901, "new_z_zln_", "StrongerUIBtn");
        Assert.Equal("12345678901", Digits());
        Assert.Equal(button, parent.GetChild(parent.ChildCount - 1));

        string Digits() => string.Concat(parent.Select(child => child.GetComponent<Image>())
            .Where(image => image is { SceneObject.ActiveSelf: true }).Select(image => image.Sprite.Name[^1]));
    }

    [Theory]
    [InlineData(700, 0, 0.5f, 650)]
    [InlineData(-760, 0, 0.5f, -650)]
    [InlineData(700, 0, 0, 500)]
    [InlineData(-760, 0, 1, -500)]
    [InlineData(0, 0, 0.5f, 0)]
    public void PanelsStayInsideTheScreen(float x, float y, float pivot, float expected)
    {
        Screen.SetResolution(1600, 720, false);
        UIUtils.GetBound(ref x, ref y, 300, 100, new Vector2(pivot));
        Assert.Equal(expected, x);
    }

    [Theory]
    [InlineData(1280, 1280, 576)]
    [InlineData(3000, 2400, 1080)]
    public void PhonesDrawFewerPixelsInTheSameShape(int wanted, int width, int height)
    {
        Screen.SetResolution(2400, 1080, true);
        UIUtils.HardwareResolutionOfWidth = 0;
        UIUtils.SetHardwareResolution(wanted);
        Assert.Equal((width, height), (Screen.Width, Screen.Height));

        Tables.Fill(new DeviceModel { id = 1, name = Device.Model });
        UIUtils.SetHardwareResolution(960);
        Assert.Equal(width, Screen.Width);
    }

    [Fact]
    public void ButtonsTurnGreyWithTheirPictureAndWhatIsMissingIsNamed()
    {
        var button = Node("Buy", UINodesManager.MiddleUIRoot);
        button.SceneObject.AddComponent<ButtonCustom>();
        var picture = Node("Picture", button).SceneObject.AddComponent<Image>();
        UIHelper.SetButtonGray(button, "Picture", true);
        Assert.Equal((0, false), (picture.Color.B, button.GetComponent<ButtonCustom>().Enabled));
        UIHelper.SetButtonGray(button, "Picture", false);
        Assert.Equal((1, true), (picture.Color.B, button.GetComponent<ButtonCustom>().Enabled));
        Assert.Equal(picture, UIHelper.GetImage(button, "Picture"));
        Assert.Equal(picture, UIHelper.GetComponent(button.SceneObject, "Picture", "Image"));
        Complaints.None(screen.Errors);
    }

    [Fact]
    public void TipStandsAboveTheFingerUntilItIsLifted()
    {
        var icon = Node("Icon", UINodesManager.MiddleUIRoot);
        icon.LocalPosition = new Vector3(-600, 100, 0);
        TipsUI.Instance.ShowTip("Strength", "Attack +5", icon.Position);
        screen.Player.Step();
        Assert.Equal(new Vector2(-490, 210), ((RectTransform)TipsUI.Instance.Transform).AnchoredPosition);
        Assert.True(screen.Player.Sees("Attack +5"));
        EventDispatcher.Broadcast(UIManagerControl.EventNames.HideTipsUI);
        EventDispatcher.Broadcast(UIManagerControl.EventNames.HideTipsUI);
        Assert.False(screen.Shows("TipsUI"));
    }

    [Fact]
    public void FinishedBannerGoesByItself()
    {
        screen.Open<FinishTipsUI>("FinishTipsUI", UINodesManager.MiddleUIRoot);
        screen.Player.Step(20);
        Assert.NotNull(screen.Player.Find("206"));
        screen.Player.Step(40);
        Assert.Null(UIManagerControl.Instance.GetUIIfExist("FinishTipsUI"));
    }

    [Theory]
    [InlineData(0, "正在重新连接...")]
    [InlineData(3, "正在重新连接3...")]
    public void ReconnectCountsItsTries(int times, string expected)
    {
        screen.Open<WaitingConnectUI>("WaitingConnect", UINodesManager.T3RootOfSpecial).SetLineName(times);
        Assert.Equal(expected, screen.Player.WordsOf("LinName"));
    }

    private static RectTransform Node(string name, Transform parent)
    {
        var node = new SceneObject(name, typeof(RectTransform)).Transform;
        node.SetParent(parent, false);
        return (RectTransform)node;
    }
}
