namespace Game.Tests;

/// <summary>The tabs that a mode puts into the corner, and the panel that slides away with them.</summary>
public sealed class TownTabsTests : IDisposable
{
    private const string Markup = """
        item Corner Corner size=800x400
          box TopLeftTabs hidden at=topleft size=300x44
            box TopLeftTab0 at=left size=120x42
              +TopLeftTab
              button TopLeftTabImage fill
              image TopLeftTabImageFG through hidden fill
              text TopLeftTabImageName fill
            box TopLeftTab1 at=left:124,0 size=120x42
              +TopLeftTab
              button TopLeftTabImage fill
              image TopLeftTabImageFG through hidden fill
              text TopLeftTabImageName fill
            button TopLeftTabsBtn at=left:250,0 size=36x42
              image TopLeftTabsBtnLeftImage through size=18x22
              image TopLeftTabsBtnRightImage through hidden size=18x22
          box Panel at=left:20,0 size=200x100
        """;

    private readonly ViewStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void TabsAndTheirPanelSlideAwayAndBack()
    {
        var corner = stage.Open<Corner>(Markup);
        var panel = corner.FindTransform("Panel");
        var rest = panel.LocalPosition;
        var shown = new List<string>();
        corner.Tabs.ShowTopLeftTabs(true, Tab("a"), Tab("b"), Tab("c"));
        stage.Player.Step();
        Assert.Equal(["a True", "b False"], shown);
        stage.Click(corner.FindTransform("TopLeftTab1").Find("TopLeftTabImage"));
        Assert.Equal(["a True", "b False", "a False", "b True"], shown);

        stage.Click(corner.FindTransform("TopLeftTabsBtn"));
        stage.Player.Step(60);
        Assert.Equal(rest + new Vector3(-270, 0, 0), panel.LocalPosition);
        corner.Tabs.ShowTopLeftTabs(true, Tab("d"));
        Assert.Equal(rest, panel.LocalPosition);
        Assert.False(corner.FindTransform("TopLeftTab1").SceneObject.ActiveSelf);

        TopLeftTabData Tab(string name) => new(name, isChosen => shown.Add($"{name} {isChosen}"), panel.SceneObject);
    }

    private sealed class Corner : BaseUIBehaviour
    {
        public TopLeftTabs Tabs { get; private set; }

        protected override void InitUI() => Tabs = new TopLeftTabs(this);
    }
}
