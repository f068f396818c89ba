namespace Engine.Tests;

public class ScrollViewTests : InterfaceFixture
{
    private readonly ScrollView view;
    private readonly RectTransform content;

    public ScrollViewTests()
    {
        view = AddTarget<ScrollView>(0, 0, 300, 300);
        content = Add<RectTransform>(0, 0, 300, 1000, view.Transform);
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new Vector2(0, 1), new Vector2(0, 1), new Vector2(0, 1));
        content.AnchoredPosition = Vector2.Zero;
        (view.Content, view.Horizontal) = (content, false);
        Host.Step(0.01f);
    }

    [Fact]
    public void TheContentFollowsADragAndRunsOn()
    {
        Press(150, 100);
        for (var y = 120; y <= 200; y += 20)
        {
            Move(170, y);
        }
        Assert.Equal(new Vector2(0, 80), content.AnchoredPosition);
        Release();
        Host.StepSeconds(0.3f);
        Assert.InRange(content.AnchoredPosition.Y, 100, 700);
        Press(150, 100);
        var stopped = content.AnchoredPosition;
        Release();
        Host.StepSeconds(0.3f);
        Assert.Equal(stopped, content.AnchoredPosition);
    }

    [Theory]
    [InlineData(MovementType.Elastic, -120, -5)]
    [InlineData(MovementType.Clamped, 0, 0)]
    [InlineData(MovementType.Unrestricted, -180, -180)]
    public void TheEdgeHoldsItsOwnWay(MovementType type, float lowest, float highest)
    {
        (view.MovementType, view.Inertia) = (type, false);
        Press(150, 250);
        Move(150, 235);
        Move(150, 55);
        Assert.InRange(content.AnchoredPosition.Y, lowest, highest);
        Release();
        Host.StepSeconds(1);
        Assert.Equal(type == MovementType.Unrestricted ? -180 : 0, content.AnchoredPosition.Y, 0.01f);
    }

    [Fact]
    public void WheelScrollbarAndPositionMoveTheSameContent()
    {
        var bar = AddTarget<Scrollbar>(310, 0, 20, 300);
        bar.Direction = SlideDirection.BottomToTop;
        bar.HandleRect = Add<RectTransform>(0, 0, 20, 20, bar.Transform);
        view.VerticalScrollbar = bar;
        Assert.Equal((1, 0.3f), (bar.Value, bar.Size));
        Move(150, 150);
        Input.Scroll(new Vector2(0, -1));
        Host.Step(0.01f);
        Assert.Equal(40, content.AnchoredPosition.Y);
        view.VerticalNormalizedPosition = 0;
        Host.Step(0.01f);
        Assert.Equal((700, 0), (content.AnchoredPosition.Y, bar.Value));
        Press(320, 45);
        Move(320, 150);
        Release();
        Assert.Equal(350, content.AnchoredPosition.Y, 0.5f);
        content.SizeDelta = new Vector2(300, 200);
        Host.StepSeconds(1);
        Assert.False(bar.SceneObject.ActiveSelf);
        Assert.Equal(0, content.AnchoredPosition.Y, 0.01f);
    }
}
