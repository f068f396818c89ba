/*
 * Checks how paged scroll views settle, glide and share drags. Each test builds a view of 600 by
 * 600 through Make, often by way of Pages, plays drags or commands on it and steps frames, because
 * the content needs several of them to reach its page. Pages ties the view's stop callback to the
 * stops list, so tests can compare the pages reported with the places reached. Going on means a
 * falling X for content that runs across and a rising Y for content that runs down.
 */
namespace Game.Tests;

public sealed class ScrollTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<int> stops = [];

    public void Dispose()
    {
        // The guide manager is a shared instance, so a lock left on would reach the tests that run
        // later.
        GuideManager.Instance.uidrag_lock = false;
        screen.Dispose();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void DragSettlesOnAPage(bool isAcross)
    {
        // 1650 is two pages of 600 and a rest of 450, which counts as a third page. Page 2
        // therefore settles at 1200, beyond the 1050 at which the content's end meets the view's
        // edge.
        var view = Pages(isAcross, 1650);
        var next = isAcross ? new Vector2(-180, 0) : new Vector2(0, 180);
        Assert.Equal(3, view.GetPageNum());
        Drag(next);
        AssertPage(1);
        // A drag of 30 is too short to turn the page, yet the view reports its stop again: this is
        // the second 1 in the list.
        Drag(next / 6);
        AssertPage(1);
        Drag(next);
        // There is no page after 2, so this drag falls back to it and reports 2 once more.
        Drag(next);
        AssertPage(2);
        Drag(-next);
        AssertPage(1);
        Assert.Equal([1, 1, 2, 2, 1], stops);

        void Drag(Vector2 by)
        {
            screen.Player.Drag((RectTransform)view.Transform, by);
            screen.Player.Step(20);
        }

        void AssertPage(int page)
        {
            var place = view.Content.AnchoredPosition;
            Assert.Equal(600 * page, isAcross ? -place.X : place.Y, 1f);
            Assert.Equal(page, view.CurrentPageIndex);
        }
    }

    /// <summary>
    /// A small rest adds no page: 1240 leaves 40 after two pages and stays at 2, while 1260 leaves
    /// 60 and makes 3.
    /// </summary>
    [Theory]
    [InlineData(1240, 2)]
    [InlineData(1260, 3)]
    [InlineData(640, 1)]
    public void ShortRestIsNoPage(float length, int pages) => Assert.Equal(pages, Pages(true, length).GetPageNum());

    [Fact]
    public void NothingToScrollAndAForbiddingGuideIgnoreDrags()
    {
        var view = Pages(true, 640);
        // -1 is no page index, so a drag that merely begins would show up in stops as well.
        view.onBeginDrag = _ => stops.Add(-1);
        screen.Player.Drag((RectTransform)view.Transform, new Vector2(-300, 0));
        // The content is now long enough to scroll, which leaves the lock as the one reason for
        // the second drag to do nothing.
        view.Content.SizeDelta = new Vector2(1800, 600);
        GuideManager.Instance.uidrag_lock = true;
        screen.Player.Drag((RectTransform)view.Transform, new Vector2(-300, 0));
        Assert.Empty(stops);
        Assert.Equal(0, view.Content.AnchoredPosition.X);
    }

    [Fact]
    public void CommandsGlideAndArrowsFollow()
    {
        var view = Pages(true, 1800);
        view.Arrow2First = Arrow("first");
        view.Arrow2Last = Arrow("last");
        screen.Player.Step();
        Assert.Equal((false, true), Arrows());
        view.Move2Next();
        screen.Player.Step(3);
        Assert.InRange(-view.Content.AnchoredPosition.X, 100, 500);
        screen.Player.Step(10);
        Assert.Equal((true, true), Arrows());
        // Pages run from 0 to 2 here, so a request for 7 ends on 2, where the arrow to the last
        // page goes out.
        view.Move2Page(7, false);
        screen.Player.Step(10);
        Assert.Equal((true, false), Arrows());
        // With true the move is complete when the call returns, without a frame, and adds nothing
        // to stops; the 1 and 2 there come from the two glides.
        view.Move2First(true);
        Assert.Equal(0, view.Content.AnchoredPosition.X);
        view.Move2Last(true);
        Assert.Equal(-1200, view.Content.AnchoredPosition.X);
        Assert.Equal([1, 2], stops);

        Transform Arrow(string name)
        {
            var arrow = new SceneObject(name, typeof(RectTransform)).Transform;
            arrow.SetParent(view.Transform, false);
            return arrow;
        }

        (bool, bool) Arrows() => (view.Arrow2First.SceneObject.ActiveSelf, view.Arrow2Last.SceneObject.ActiveSelf);
    }

    [Fact]
    public void ShiftToALaterPageIsRepeatedWhenThePageIsThere()
    {
        var view = Pages(true, 1200);
        screen.Player.Step();
        // Page 4 does not exist yet, so the view goes to its last one, page 1 at -600. The request
        // is remembered: 1800 gives three pages and nothing moves, 3600 gives six and the view
        // goes to 4 * 600 = 2400.
        ListShifts.SetShift(view, ListShifts.GetShift(ListShifts.Move2Page, 4, true));
        Assert.Equal(-600, view.Content.AnchoredPosition.X);
        view.Content.SizeDelta = new Vector2(1800, 600);
        screen.Player.Step(2);
        Assert.Equal(-600, view.Content.AnchoredPosition.X);
        view.Content.SizeDelta = new Vector2(3600, 600);
        screen.Player.Step(2);
        Assert.Equal(-2400, view.Content.AnchoredPosition.X);
    }

    /// <summary>
    /// The longer side of the drag decides: 200 across and 60 up moves the outer view, the reverse
    /// moves the inner one, and never both.
    /// </summary>
    [Theory]
    [InlineData(200, 60, true)]
    [InlineData(60, 200, false)]
    public void InnerViewLeavesDragsAcrossItToTheOuterOne(float x, float y, bool isOuter)
    {
        var outer = Make<ScrollView>(UINodesManager.MiddleUIRoot, new Vector2(1800, 600));
        outer.Vertical = false;
        var inner = Make<ScrollRectCustom0>(outer.Content, new Vector2(600, 1800), helper =>
        {
            helper.AddComponent<ScrollRectHelper>().isVertical = true;
            helper.GetComponent<ScrollRectHelper>().parentScroll = outer;
        });
        inner.Horizontal = false;
        screen.Player.Drag((RectTransform)inner.Transform, new Vector2(-x, y));
        Assert.Equal(isOuter, outer.Content.AnchoredPosition.X < -10);
        Assert.NotEqual(isOuter, inner.Content.AnchoredPosition.Y > 10);
    }

    private static T Make<T>(Transform parent, Vector2 content, Action<SceneObject> prepare = null) where T : ScrollView
    {
        var made = new SceneObject("Scroll", typeof(RectTransform), typeof(Image));
        made.Transform.SetParent(parent, false);
        ((RectTransform)made.Transform).SizeDelta = new Vector2(600, 600);
        prepare?.Invoke(made);
        var rect = (RectTransform)new SceneObject("Content", typeof(RectTransform)).Transform;
        rect.SetParent(made.Transform, false);
        // Anchors and pivot in the top left corner make the content's resting place zero, from
        // which the tests measure.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0, 1);
        rect.SizeDelta = content;
        // The object is switched off while the view is added, so that the view already has its
        // content when it becomes active.
        made.SetActive(false);
        var view = made.AddComponent<T>();
        view.Content = rect;
        made.SetActive(true);
        return view;
    }

    private ScrollRectCustom Pages(bool isAcross, float length)
    {
        var view = Make<ScrollRectCustom>(UINodesManager.MiddleUIRoot, isAcross ? new Vector2(length, 600) : new Vector2(600, length));
        (view.Horizontal, view.Vertical, view.movePage) = (isAcross, !isAcross, true);
        view.OnMoveStopped = stops.Add;
        return view;
    }
}
