/*
 * Plays through the game's dialogs as a player would: a view model's Show method opens a dialog,
 * screen.Player steps frames and clicks, and the test reads words, visibility and the done list.
 * The actions handed to the dialogs write into done, so its content shows which ran and in what
 * order. Some record whether their own dialog is still showing, which pins down if it closes
 * before or after acting.
 */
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
        // Only the right button is given a name, so the left one must show its standard words.
        Box.ShowAsOKCancel("", "Sell it?", Note("left"), Note("right"), nameR: "Sell");
        screen.Player.Step(2);
        Assert.Equal("提 示", screen.Player.WordsOf("titleName"));
        Assert.Equal("取 消", screen.Player.WordsOf("BtnLeft"));
        Assert.True(screen.Player.Sees("Sell it?"));
        screen.Player.ClickText("Sell", "BtnRight");
        Assert.Equal(["right"], done);
        Assert.False(screen.Shows("DialogBoxUI"));
    }

    [Fact]
    public void NextQuestionTakesThePlaceOfTheFirst()
    {
        Box.ShowAsOKCancel("", "First?", Note("left"), Note("right"));
        screen.Player.Step(2);
        // The second question replaces the first, none of whose actions run. Its confirm action
        // opens a third through the same view model, so closing the second must not take the third
        // down with it.
        Box.ShowAsConfirm("", "Second", () => Box.ShowAsConfirm("", "Third", Note("third")));
        screen.Player.Step(2);
        Assert.False(screen.Player.Sees("First?"));
        Assert.Null(screen.Player.Find("BtnLeft"));
        Assert.Null(screen.Player.Find("BtnClose"));

        screen.Player.Click("BtnConfirm");
        Assert.True(screen.Player.Sees("Third"));
        screen.Player.Click("BtnConfirm");
        Assert.Equal(["third"], done);
    }

    [Fact]
    public void CloseButtonActsAsTheLeftOneUnlessItHasItsOwnAction()
    {
        Box.ShowAsOKCancel("", "Once?", Note("left"), null);
        // The close action has to be set after the Show call and lasts for that showing only; the
        // next question falls back to the left action.
        Box.SetActionClose(Note("close"));
        screen.Player.Click("BtnClose");
        Box.ShowAsOKCancel("", "Twice?", Note("left"), null);
        screen.Player.Click("BtnClose");
        Assert.Equal(["close", "left"], done);

        Box.ShowAsConfirm("", "Down", null);
        // A confirm dialog has no close button of its own; setting a close action makes it appear.
        Box.SetActionClose(Note("up again"));
        screen.Player.Click("BtnClose");
        Assert.Equal("up again", done[^1]);
    }

    [Fact]
    public void RightButtonMayKeepTheDialogOpen()
    {
        // BtnRclose is read before the action runs. The first click leaves it false, the second
        // sets it to true but still keeps the dialog open, and only the third click closes it.
        Box.ShowAsOKCancel("", "More?", null, () =>
        {
            done.Add("more");
            Box.BtnRclose = done.Count > 1;
        });
        Box.BtnRclose = false;
        screen.Player.Click("BtnRight");
        Assert.True(screen.Shows("DialogBoxUI"));
        screen.Player.Click("BtnRight");
        Assert.True(screen.Shows("DialogBoxUI"));
        screen.Player.Click("BtnRight");
        Assert.False(screen.Shows("DialogBoxUI"));
        Assert.Equal(3, done.Count);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void PressBesideTheBoxClosesItWhereThatIsAllowed(bool isClickMask)
    {
        // The point (20, 20) lies beside the box. Where the press closes the dialog it also
        // switches GuideUIView.IsDownOn on, and in neither case does a button action run.
        Box.ShowAsOKCancel("", "Stay?", Note("left"), Note("right"), isClickMask: isClickMask);
        screen.Player.Step(10);
        Assert.False(GuideUIView.IsDownOn);
        screen.Player.ClickAt(new Vector2(20, 20));
        Assert.NotEqual(isClickMask, screen.Shows("DialogBoxUI"));
        Assert.Equal(isClickMask, GuideUIView.IsDownOn);
        Assert.Empty(done);
    }

    [Fact]
    public void EachLayoutShowsAloneAndTheTickIsRemembered()
    {
        // The tick flips with every click on its label and tells its new state, so three clicks
        // end with it on.
        Box.ShowAsOKCancelDontShowAgain("", "Revive?", "Not today", null, null, isOn => done.Add(isOn.ToString()));
        screen.Player.Step(2);
        screen.Player.ClickText("Not today");
        screen.Player.ClickText("Not today");
        screen.Player.ClickText("Not today");
        Assert.Equal(["True", "False", "True"], done);

        // Layouts share one view, so showing the goods has to hide both the tick and the plain
        // Content, and showing the price has to hide Content1.
        Box.ShowAsOKCancelContent("", "item_gold", 3, "You get", "for 30", null, null);
        screen.Player.Step(2);
        Assert.Equal("3", screen.Player.WordsOf("GoodNum"));
        Assert.Equal("item_gold", screen.Player.Find("Good").GetComponent<Image>().Sprite.Name);
        Assert.Null(screen.Player.Find("DontShowAgain"));
        Assert.Null(screen.Player.Find("Content"));

        Box.ShowAsOKCancelAndPrice("", "Again?", "50", null, null);
        screen.Player.Step(2);
        Assert.Equal("50", screen.Player.WordsOf("txPrice"));
        Assert.Null(screen.Player.Find("Content1"));
        // The tick set at the start survives two other layouts.
        Assert.True(Box.ToggleDontShowAgainOn);
    }

    [Fact]
    public void DialogsOfFightAndServerStandBesideTheCommonOne()
    {
        Box.ShowAsConfirm("", "Common", Note("common"));
        GlobalBattleDialogUIViewModel.Instance.ShowAsOKCancel("", "Leave the fight?", null, Note("leave"));
        // With isClick off, a press beside the boxes must not close the fight dialog; it has to be
        // there for its button afterwards.
        GlobalBattleDialogUIView.Instance.isClick = false;
        WaitUI.OpenUI(0);
        // Records whether the dialog is still up while its action runs; the expected "True" means
        // it acts first and closes after. Showing it also has to put away the WaitUI opened just
        // before.
        ServerTipDialogUIViewModel.Instance.ShowAsOKCancel("", "Maintenance", null, () => done.Add(screen.Shows("ServerTipDialogUI").ToString()));
        screen.Player.Step(2);
        Assert.False(screen.Shows("WaitUI"));

        screen.Player.ClickAt(new Vector2(20, 20));
        // The button names repeat among the open dialogs, so the second argument says whose button
        // is meant.
        screen.Player.Click("BtnRight", "ServerTipDialogUI");
        Assert.False(screen.Shows("ServerTipDialogUI"));
        screen.Player.ClickAt(new Vector2(20, 20));
        screen.Player.Click("BtnRight", "GlobalBattleDialogUI");
        screen.Player.Click("BtnConfirm", "DialogBoxUI");
        Assert.Equal(["True", "leave", "common"], done);
    }

    [Fact]
    public void QuittingAsksAboveEverythingAndActsBeforeItCloses()
    {
        // The root is set before the first use of Instance. The view must not exist yet; the
        // conditional also accepts an instance that tests as false.
        DialogExitUIViewModel.SetRoot(UINodesManager.MiddleUIRoot);
        Assert.Null(DialogExitUIView.Instance ? DialogExitUIView.Instance : null);
        DialogExitUIViewModel.Instance.ShowAsOKCancel("Quit", "Quit?", Note("quit"), () => done.Add(screen.Shows("DialogExitUI").ToString()));
        screen.Player.Click("BtnRight");
        Assert.Equal(["True"], done);
        Assert.False(screen.Shows("DialogExitUI"));
    }

    [Fact]
    public void OptionsAreReadAsThePlayerLeftThem()
    {
        MultiCheckUIViewModel.ItemData[] options =
        [
            new() { id = 1, name = "White" }, new() { id = 2, name = "Green" }, new() { id = 3, name = "Blue", isOn = true }, new() { id = 4, name = "Violet", isOn = true },
        ];
        var dialog = MultiCheckUIViewModel.Instance;
        // Starts with 3 and 4 on; the clicks switch 2 on and 3 off, giving "2 4". The range runs
        // to 5, an id without an option, which IsOn must answer with false.
        dialog.ShowAsConfirm("Sell", [.. options], () => done.Add(string.Join(' ', Enumerable.Range(1, 5).Where(dialog.IsOn))));
        screen.Player.ClickText("Green");
        screen.Player.ClickText("Blue");
        screen.Player.Click("BtnConfirm");
        Assert.Equal(["2 4"], done);
        Assert.False(screen.Shows("MultiCheckUI"));
        // The choice stays readable after the dialog has closed.
        Assert.True(dialog.IsOn(2));
    }

    [Theory]
    [InlineData(3, "5/<color=red>3</color>")]
    [InlineData(5, "5/5")]
    public void SpendingTellsWhatIsNeededAndGoesForGood(int owned, string expected)
    {
        const int WashingStone = 7;
        // Needed comes first and owned second: with 3 of 5 stones the 3 turns red, with 5 it stays
        // plain. The button runs its action in both cases, so the dialog itself doesn't refuse a
        // shortage.
        TestBag.Fill((WashingStone, owned));
        DialogConsumeBoxUI.OpenDialogConsumeUI(60, WashingStone, 5, Note("try"));
        screen.Player.Step(2);
        Assert.Equal(expected, screen.Player.WordsOf("LabelValue"));
        Assert.Equal("成功率 60%", screen.Player.WordsOf("Label4"));
        screen.Player.Click("BtnLeft");
        Assert.Equal(["try"], done);
        // The dialog is gone from the manager, not merely hidden.
        Assert.Null(UIManagerControl.Instance.GetUIIfExist("DialogConsumeBoxUI"));
        TestBag.Fill();
    }

    /// <summary>
    /// Builds the action only; the entry is written when a dialog runs it.
    /// </summary>
    private Action Note(string what) => () => done.Add(what);
}
