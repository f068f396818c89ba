/*
 * Checks the smaller widgets and views: icons, cooldowns, counting numbers, fades, page dots,
 * panel motions, tabs, menu entries and a tree. A test adds its widget through Add, opens a view
 * by name, or binds a model to a prefab, then steps frames or clicks as the player would.
 * Callbacks write to the told list, which shows both that they came and in which order.
 */
namespace Game.Tests;

public sealed class WidgetTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> told = [];

    public void Dispose() => screen.Dispose();

    [Fact]
    public void ARowWithoutAPictureDoesNotKeepTheLastOnes()
    {
        var icon = Add<ImageBinder>(typeof(Image));
        icon.UpdateSprite(ResourceManager.GetIconSprite("icon_paiming_1"));
        Assert.Equal("icon_paiming_1", icon.Target.Sprite.Name);
        // Null stands for a row without a picture: the placeholder replaces the earlier sprite,
        // which would otherwise remain.
        icon.UpdateSprite(null);
        Assert.Equal(ResourceManagerBase.NullIconName, icon.Target.Sprite.Name);
        // An unknown name is reported as an error, and just this one: the null above must not
        // cause another.
        ResourceManager.GetIconSprite("icon_paimin");
        Assert.Equal(["there is no picture 'icon_paimin'"], screen.TakeErrors());
    }

    [Fact]
    public void LongerCooldownGoesOn()
    {
        var button = Add<CDControl>(typeof(Image));
        var fill = button.GetComponent<Image>();
        // Of 10 s a share of 0.7 is left, so 7 s. The second call has 5 s left and is ignored
        // because the running one lasts longer.
        button.SetCD(10, 0.7f, () => told.Add("first"));
        button.SetCD(10, 0.5f, () => told.Add("second"));
        screen.Player.Step(121);
        // 121 frames take about 4 s, leaving 3 of 10. Had the second call won, about 0.1 would be
        // left.
        Assert.InRange(fill.FillAmount, 0.28f, 0.31f);
        // Now 5 s is more than the 3 s that remain, so this call takes over at once. The first
        // callback is dropped with its cooldown and is never told.
        button.SetCD(10, 0.5f, () => told.Add("third"));
        Assert.Equal(0.5f, fill.FillAmount);
        screen.Player.Step(155);
        Assert.Equal(["third"], told);
        Assert.False(button.SceneObject.ActiveSelf);
    }

    /// <summary>
    /// The frames are the steps until the end callback. Counting from 30 to 20 takes none: a
    /// falling number is shown as its final value within the call.
    /// </summary>
    [Theory]
    [InlineData(ChangeNumAnim.AnimType.Normal, 0, 20, 42, "20")]
    [InlineData(ChangeNumAnim.AnimType.Exp, 0, 700, 37, "+700")]
    [InlineData(ChangeNumAnim.AnimType.Time, 5, 120, 41, "120")]
    [InlineData(ChangeNumAnim.AnimType.Normal, 30, 20, 0, "20")]
    public void NumberCountsUpInAboutAsManyFrames(ChangeNumAnim.AnimType type, long from, long to, int frames, string last)
    {
        var count = Add<ChangeNumAnim>(typeof(Text));
        count.ShowChangeNumAnim(type, count.GetComponent<Text>(), from, to, () => told.Add("begin"), null, () => told.Add("end"));
        // A time starts with its first value in three digits, before any frame. For the other
        // types both sides are null, so nothing is compared.
        Assert.Equal(type == ChangeNumAnim.AnimType.Time ? "005" : null, type == ChangeNumAnim.AnimType.Time ? count.GetComponent<Text>().Content : null);
        var passed = 0;
        for (; !told.Contains("end"); passed++)
        {
            screen.Player.Step();
        }
        Assert.Equal(frames, passed);
        Assert.Equal(last, count.GetComponent<Text>().Content);
    }

    [Fact]
    public void ScreenIsCoveredWhileItChanges()
    {
        var fade = screen.Open<FadeUI>("FadeUI", UINodesManager.T4RootOfSpecial);
        var cover = fade.GetComponentInChildren<Image>();
        // The text is built when the callback runs, so "covered 1" proves that the screen was
        // fully opaque at that moment.
        fade.Init(() => told.Add($"covered {cover.Color.A}"), () => told.Add("clear"), 1);
        screen.Player.Step(8);
        // Eight frames into the fade the cover is about half opaque; the next 24 finish covering,
        // uncovering and closing the view.
        Assert.InRange(cover.Color.A, 0.4f, 0.6f);
        screen.Player.Step(24);
        Assert.Equal(["covered 1", "clear"], told);
        Assert.False(screen.Shows("FadeUI"));
    }

    [Fact]
    public void CountdownShowsItsSecondsAndGoes()
    {
        var view = screen.Open<TimeCountBackUI>("TimeCountBackUI", UINodesManager.TopUIRoot);
        view.StartTimeCountBack(2);
        // With about thirty frames to a second, the looks at 15, 45 and 75 frames fall in the
        // middle of the first, second and third second, away from the changes.
        screen.Player.Step(15);
        Assert.NotNull(screen.Player.Find("209"));
        screen.Player.Step(30);
        Assert.NotNull(screen.Player.Find("210"));
        screen.Player.Step(30);
        Assert.Null(UIManagerControl.Instance.GetUIIfExist("TimeCountBackUI"));
    }

    [Fact]
    public void DotsMarkThePage()
    {
        screen.Open<PageUIView>("PageUI", UINodesManager.MiddleUIRoot);
        PageUIView.Instance.SetPage(3, 2);
        // Going from three pages to two must remove a dot, and -2 is below the first page, so it
        // marks the first.
        PageUIView.Instance.SetPage(2, -2);
        screen.Player.Step(2);
        var dots = PageUIView.Instance.GetComponentsInChildren<Toggle>();
        Assert.Equal([true, false], dots.Select(dot => dot.IsOn));
        // The BG child is the mark of a dot that is not chosen, hence the reverse of IsOn.
        Assert.Equal([false, true], dots.Select(dot => dot.Transform.Find("BG").SceneObject.ActiveSelf));
    }

    [Fact]
    public void PanelsOpenWithTheMotionAskedFor()
    {
        var panel = Add<Image>();
        for (var motion = 0; motion <= 9; motion++)
        {
            // The variable of a for loop is shared by all lambdas made in it; the copy keeps the
            // number each callback belongs to.
            var number = motion;
            PanelSwitcher.DoAnim(panel.Transform, motion, () => told.Add(number.ToString()));
            screen.Player.Step(12);
        }
        // Motions 1 to 8 call back, in turn and within their 12 frames; 0 and 9 do not.
        Assert.Equal("12345678", string.Concat(told));
        UIUtils.animToFadeOut(panel.SceneObject);
        screen.Player.Step(12);
        Assert.Equal(0, panel.GetComponent<CanvasGroup>().Alpha);
        Assert.False(panel.GetComponent<Animator>().Enabled);
    }

    [Fact]
    public void TabsTellTheChoiceOfThePlayerOnly()
    {
        var row = Add<ToggleGroup>();
        // ToList matters: without it each pass would create new models, and the last check would
        // not see the ones bound to the buttons.
        var tabs = Enumerable.Range(0, 2).Select(index => new OOButtonToggle2SubUI { Name = $"Tab {index}", ToggleIndex = index, Action2CallBack = i => told.Add(i.ToString()) }).ToList();
        foreach (var tab in tabs)
        {
            var made = ResourceManager.GetInstantiate2Prefab("ButtonToggle2SubUI");
            ViewTools.SetParent(row.Transform, made, true);
            // Side by side, so that a click on one tab does not land on the other.
            made.Transform.LocalPosition = new Vector3(tab.ToggleIndex * 200, 0, 0);
            made.GetComponent<BindingContext>().DataInstance = tab;
        }
        // A choice made by code switches the tab but does not call back; the click below does, and
        // the group switches the first tab off.
        tabs[0].SetIsToggleOn(true);
        screen.Player.Step(2);
        Assert.Empty(told);
        screen.Player.ClickText("Tab 1");
        Assert.Equal(["1"], told);
        Assert.Equal([false, true], tabs.Select(tab => tab.IsToggleOn));
    }

    [Fact]
    public void MenuEntriesCallBack()
    {
        var entry = new OOButtonInfo2MVVM { ButtonName = "Chat", ButtonBg = ButtonColorMgr.GetButton(new ButtonInfoData().color) };
        var made = ResourceManager.GetInstantiate2Prefab("ButtonInfo2MVVM");
        ViewTools.SetParent(UINodesManager.MiddleUIRoot, made, true);
        made.GetComponent<BindingContext>().DataInstance = entry;
        // The entry has no callback yet, and a click must do no harm. The callback set afterwards
        // is used by the second click without binding the entry again.
        screen.Player.ClickText("Chat");
        entry.OnCallback = () => told.Add("chat");
        screen.Player.ClickText("Chat");
        Assert.Equal(["chat"], told);
        Assert.Null(screen.Player.Find("RedPoint"));
    }

    [Fact]
    public void TreeOpensBelowTheItemThatWasPressed()
    {
        var tree = Add<ScrollView>(typeof(Image)).SceneObject.AddComponent<TreeViewControl>();
        tree.GetComponent<ScrollView>().Content = Child("Items", tree.Transform);
        tree.TreeItems = tree.GetComponent<ScrollView>().Content;
        tree.Template = tree.SecondTemplate = ItemTemplate(tree.Transform);
        tree.ItemHeight = 60;
        tree.ClickItemEvent += button => told.Add((string)button.GetComponent<ButtonCustom>().CustomerData);
        // ParentID is the position of the parent in this list and -1 marks the root, so A and B
        // hang below the root and A1 below A.
        tree.Data =
        [
            new() { Name = "root", ParentID = -1 }, new() { Name = "A", ParentID = 0, strPara = "a" }, new() { Name = "B", ParentID = 0 }, new() { Name = "A1", ParentID = 1 },
        ];
        tree.GenerateTreeView();
        tree.RefreshTreeView();
        // Before any click all items but the root stand in list order. The content is 186 high:
        // three items of 60 and 6 more.
        Assert.Equal("A B A1", Order());
        Assert.Equal(186, tree.GetComponent<ScrollView>().Content.SizeDelta.Y);

        // The first press moves A1 directly below A and pushes B down; the second hides A1 again.
        // Both hand over A's strPara.
        screen.Player.ClickText("A");
        Assert.Equal("A A1 B", Order());
        screen.Player.ClickText("A");
        Assert.Equal("A B", Order());
        Assert.Equal(["a", "a"], told);

        // Reads the tree as the eye does: items that are switched off are left out and the rest
        // are sorted from top to bottom.
        string Order() => string.Join(' ', tree.TreeItems.Where(item => item.SceneObject.ActiveSelf)
            .OrderByDescending(item => item.LocalPosition.Y).Select(item => item.Find("ContextButton/Text").GetComponent<Text>().Content));
    }

    private static SceneObject ItemTemplate(Transform parent)
    {
        var item = Child("Item", parent);
        var button = Child("ContextButton", item);
        button.SizeDelta = new Vector2(200, 50);
        button.SceneObject.AddComponent<Image>();
        button.SceneObject.AddComponent<ButtonCustom>();
        Child("Text", button).SceneObject.AddComponent<Text>();
        Child("unselectText", button).SceneObject.AddComponent<Text>();
        // The template is a model for the items and must not be visible or clickable itself.
        item.SceneObject.SetActive(false);
        return item.SceneObject;
    }

    private static RectTransform Child(string name, Transform parent)
    {
        var child = new SceneObject(name, typeof(RectTransform)).Transform;
        child.SetParent(parent, false);
        return (RectTransform)child;
    }

    private static T Add<T>(params Type[] others) where T : Component
    {
        // The other components are created with the object, so T finds those it works on when it
        // is added.
        var made = new SceneObject(typeof(T).Name, [typeof(RectTransform), .. others]);
        made.Transform.SetParent(UINodesManager.MiddleUIRoot, false);
        return made.AddComponent<T>();
    }
}
