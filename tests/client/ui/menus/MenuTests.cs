/*
 * Checks the pop-up button menus, the tab row and a bound ListView by opening them on a
 * GameScreen, stepping frames and clicking as a player. Buttons makes entries that write their own
 * name into done, so a test sees which action ran. Opening a menu comes before SetButtonInfos, and
 * words are read after a few frames.
 */
namespace Game.Tests;

public sealed class MenuTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> done = [];

    public void Dispose() => screen.Dispose();

    [Fact]
    public void AMenuFitsItsButtonsAndTheScreen()
    {
        PopButtonsAdjustUIViewModel.Open(UINodesManager.MiddleUIRoot);
        var menu = (RectTransform)PopButtonsAdjustUIView.Instance.Transform;
        menu.AnchoredPosition = new Vector2(600, -340);
        PopButtonsAdjustUIViewModel.Instance.SetButtonInfos(Buttons("查看", "私聊", "拉黑"));
        screen.Player.Step(2);
        Assert.Equal(225, screen.Player.Find("PrivatesScrollBg").Size.Y);
        // The wanted place is too close to the corner at (640, -360), so the menu is moved in by
        // its width of 260 and its height of 225.
        Assert.Equal(new Vector2(640 - 260, -360 + 225), menu.AnchoredPosition);

        EventDispatcher.Broadcast(UIManagerControl.EventNames.HidePopButtonsAdjustUI);
        Assert.False(screen.Player.Sees("私聊"));
    }

    [Fact]
    public void AButtonClosesItsMenuBeforeItActs()
    {
        Open("甲", "乙");
        var next = Buttons("丙");
        next[0].isShowRedPoint = true;
        // This action opens the same menu again with new buttons. If the menu closed after acting,
        // it would take the new buttons away too.
        PopButtonsUIViewModel.Instance.SetButtonInfos([new ButtonInfoData { buttonName = "更多", onCall = () =>
        {
            PopButtonsUIViewModel.Open(UINodesManager.MiddleUIRoot);
            PopButtonsUIViewModel.Instance.SetButtonInfos(next);
        } }]);
        screen.Player.Step(2);
        Assert.False(screen.Player.Sees("甲"));
        screen.Player.ClickText("更多");
        Assert.NotNull(screen.Player.Find("RedPoint"));
        screen.Player.ClickText("丙");
        Assert.Equal(["丙"], done);
        Assert.False(screen.Player.Sees("丙"));
    }

    [Fact]
    public void TabsStandSideBySide()
    {
        PopButtonTabsView.Instance.ShowPopButtonTabs(Buttons("一", "二", "三", "四", "五"));
        PopButtonTabsView.Instance.Show(true);
        // Going from five tabs to three has to switch the two left over off. Names of different
        // length give different widths, so each place must be the sum of the widths before it; the
        // background adds 30.
        PopButtonTabsView.Instance.ShowPopButtonTabs(Buttons("甲", "乙乙", "丙"));
        screen.Player.Step(2);
        var tabs = PopButtonTabsView.Instance.FindTransform("ButtonTabs").Where(tab => tab.SceneObject.ActiveSelf).ToList();
        var widths = tabs.ConvertAll(tab => ((RectTransform)tab).Size.X);
        Assert.Equal([0, widths[0], widths[0] + widths[1]], tabs.ConvertAll(tab => tab.LocalPosition.X));
        Assert.Equal(widths.Sum() + 30, screen.Player.Find("ButtonTabsBackground").Size.X, 0.01f);

        screen.Player.ClickText("乙乙");
        Assert.Equal(["乙乙"], done);
        Assert.False(screen.Player.Sees("丙"));
    }

    /// <summary>A thousand rows, of which only those in sight exist; changes in quick succession are shown together.</summary>
    [Fact]
    public void ALongListIsBoundToo()
    {
        var place = new SceneObject("Long", typeof(RectTransform), typeof(BindingContext), typeof(ListView));
        place.Transform.SetParent(UINodesManager.MiddleUIRoot, false);
        ((RectTransform)place.Transform).SizeDelta = new Vector2(200, 300);
        var binder = place.AddComponent<ListViewBinder>();
        (binder.PrefabName, binder.m_spacing) = ("ButtonInfo2MVVM", 60);
        var rows = new ObservableCollection<OOButtonInfo2MVVM>(Enumerable.Range(0, 1000).Select(i => new OOButtonInfo2MVVM { ButtonName = $"第{i}行" }));
        binder.UpdateSource(rows);
        screen.Player.Step(5);
        Assert.True(screen.Player.Sees("第4行"));
        Assert.InRange(place.GetComponentsInChildren<ButtonInfo2MVVM>(true).Count, 5, 12);

        rows.Remove(rows[0]);
        // After the removal, index 1 is the row that was made third.
        rows[1].ButtonName = "改名";
        // Changes wait for a later frame, so the removed row is still on screen here and gone
        // after the steps.
        Assert.True(screen.Player.Sees("第0行"));
        screen.Player.Step(5);
        Assert.False(screen.Player.Sees("第0行"));
        Assert.True(screen.Player.Sees("改名"));
        // Zero is the lower end of the list, which brings the last of the rows into sight.
        place.GetComponent<ListView>().VerticalNormalizedPosition = 0;
        screen.Player.Step(2);
        Assert.True(screen.Player.Sees("第999行"));
    }

    private void Open(params string[] names)
    {
        PopButtonsUIViewModel.Open(UINodesManager.MiddleUIRoot);
        PopButtonsUIViewModel.Instance.SetButtonInfos(Buttons(names));
        screen.Player.Step(2);
        // Makes sure that the menu was really up, so a later check that a name is missing means
        // something.
        Assert.True(screen.Player.Sees(names[^1]));
    }

    private List<ButtonInfoData> Buttons(params string[] names) =>
        [.. names.Select(name => new ButtonInfoData { buttonName = name, onCall = () => done.Add(name) })];
}
