using Package;

namespace Game.Tests;

public sealed class RewardUITests : IDisposable
{
    private const int Box = 20001;

    private readonly GameScreen screen = new();

    private Play.Person Player => screen.Player;

    public void Dispose()
    {
        GlobalManager.Instance.Release();
        screen.Dispose();
    }

    /// <summary>What one use of a thing brings is shown; later gifts have their own places.</summary>
    [Fact]
    public void ShowsTheGiftsOfOneUse()
    {
        GlobalManager.Instance.PromptWay = GlobalManager.REWARD_UI_WAY;
        Receive(5);
        Assert.Equal(5, Cells("GridList"));
        Player.Click("BtnGet");
        Player.WaitFor("the window to close", () => !screen.Shows("RewardUI"));
        Receive(2);
        Assert.False(screen.Shows("RewardUI"));
        Assert.Null(RewardUI.OpenRewardUI(new List<DropItem>(), UINodesManager.TopUIRoot));
    }

    [Fact]
    public void PaysOnceAndKeepsNothingOfTheLastShowing()
    {
        var taken = new List<string>();
        var view = screen.Open<RewardUI>("RewardUI");
        view.SetDoubleReward("twice", 30, [Box], [1], isPaid => taken.Add("double " + isPaid), "pay", "take");
        Player.Step(20);
        Assert.Equal((1, "x30"), (Cells("Grid1"), Player.WordsOf("txPrice")));
        Player.Click("BtnGetDouble");
        Player.WaitFor("the window to close", () => !screen.Shows("RewardUI"));

        view = screen.Open<RewardUI>("RewardUI");
        view.SetRewardItem("once", [(Box, 1)], true, true, () => taken.Add("once"));
        Player.Step(20);
        Assert.Null(Player.Find("BtnGetDouble"));
        Player.ClickAt(new System.Numerics.Vector2(20, 20));
        Assert.Equal(["double True", "once"], taken);

        view = screen.Open<RewardUI>("RewardUI");
        view.SetRewardItem("first", [(Box, 1)], true, false, () => RewardUI.OpenRewardUI([new DropItem { typeId = Box, count = 1 }], UINodesManager.NormalUIRoot, "second"));
        Player.Step(20);
        Player.Click("BtnGet");
        Player.Step(60);
        Assert.Equal("second", Player.WordsOf("TitleName"));
    }

    [Fact]
    public void TakesByItselfWhereNobodyNeedsToPress()
    {
        RewardUI.OpenRewardUI([new ItemBriefInfo { cfgId = Box, count = 1 }], UINodesManager.TopUIRoot, "", true);
        Player.WaitFor("the countdown", () => Player.WordsOf("BtnGetName")?.Contains("(2)") == true, 5);
        Player.WaitFor("the end", () => !screen.Shows("RewardUI"), 5);

        RewardUI.OpenRewardUI([new ItemBriefInfo { cfgId = Box, count = 1 }], UINodesManager.TopUIRoot, "", true);
        RewardUI.OpenRewardUI([new DropItem { typeId = Box, count = 1 }], UINodesManager.TopUIRoot);
        Player.Step(20);
        var caption = Player.WordsOf("BtnGetName");
        Assert.Throws<TimeoutException>(() => Player.WaitFor("another countdown", () => Player.WordsOf("BtnGetName") != caption, 2));
    }

    private int Cells(string list) => Player.Find(list)!.SceneObject.GetComponentsInChildren<RewardItem>().Count;

    private void Receive(int count)
    {
        GlobalManager.Instance.ShowBackpackUseGoodRewards(
            [.. Enumerable.Repeat(new ItemBriefInfo { cfgId = Box, count = 1 }, count)], UINodesManager.TopUIRoot);
        Player.Step(20);
    }
}
