using GameData;

namespace Game.Tests;

/// <summary>What all modes do when the player's role falls, and when the player leaves.</summary>
public sealed class BattleModeTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly Mode mode = new() { InstanceDataID = 1 };

    public BattleModeTests()
    {
        Tables.Fill(new FuBenJiChuPeiZhi { id = 1 });
        InstanceManager.ChangeInstanceManager(mode, true);
    }

    public void Dispose()
    {
        InstanceManager.Release();
        screen.Dispose();
        Tables.Restore();
    }

    [Theory]
    [InlineData(0, "", false, false, 1)]
    [InlineData(1, "", false, false, 0)]
    [InlineData(2, "3,50", true, true, 0)]
    [InlineData(2, "3", false, false, 1)]
    [InlineData(3, "3,50", true, false, 0)]
    [InlineData(3, "", false, false, 0)]
    [InlineData(4, "3,50", false, false, 0)]
    public void TheFallenMayWaitPayOrLeave(int revive, string price, bool canPay, bool canLeave, int givenUp)
    {
        Fall(revive, price);
        Assert.Equal(givenUp, mode.GivenUp);
        Assert.Equal(givenUp == 0, screen.Shows("GlobalReliveUI"));
        Assert.Equal((canPay, canLeave), (Shows("GlobalReliveUIBuyBtn"), Shows("GlobalReliveUIExitBtn")));
    }

    [Fact]
    public void WhoDoesNotPayInTimeLeavesOrIsAsked()
    {
        Fall(2, "3,50");
        PassSeconds(2);
        Assert.Equal((1, false), (mode.GivenUp, screen.Shows("GlobalReliveUI")));

        Fall(4, "3,50");
        PassSeconds(2);
        Assert.Equal((1, true), (mode.GivenUp, Shows("GlobalReliveUIBuyBtn")));
        screen.Player.Click("GlobalReliveUIExitBtn");
        Assert.Equal((2, false), (mode.GivenUp, screen.Shows("GlobalReliveUI")));
    }

    /// <summary>Only who has quit needs no word about the defeat.</summary>
    [Fact]
    public void AsksBeforeThePlayerQuits()
    {
        mode.ShowBattleUI();
        screen.Player.Step(20);
        screen.Player.Click("BtnQuit");
        screen.Player.Step(20);
        screen.Player.ClickText("再想想");
        Assert.Equal((0, true), (mode.Left, mode.ShouldSetEndingCamera()));
        screen.Player.Click("BtnQuit");
        screen.Player.Step(20);
        screen.Player.ClickText("确 定");
        Assert.Equal((1, false), (mode.Left, mode.ShouldSetEndingCamera()));
        mode.ReleaseData();
        Assert.True(mode.ShouldSetEndingCamera());
    }

    [Fact]
    public void AResultLeavesOnceByItselfOrByItsButton()
    {
        mode.ShowResult(2);
        screen.Player.Step(2);
        PassSeconds(3);
        Assert.Equal((1, false), (mode.Left, screen.Shows("CommonBattlePassUI")));
        mode.ShowResult(2);
        screen.Player.Step(20);
        screen.Player.Click("BtnExit");
        PassSeconds(3);
        Assert.Equal(2, mode.Left);
    }

    [Fact]
    public void AResultWaitsForWhoReadsTheStatistics()
    {
        mode.ShowResult(2);
        ((CommonBattlePassUI)UIManagerControl.Instance.GetUIIfExist("CommonBattlePassUI")).BtnStatictisVisibity = true;
        screen.Player.Step(20);
        screen.Player.Click("BtnStatistics");
        PassSeconds(3);
        Assert.Equal((0, true), (mode.Left, screen.Shows("InstanceDamageCal")));
    }

    [Fact]
    public void ADefeatIsExplainedUnlessThePlayerHasLeftMeanwhile()
    {
        mode.ShowDefeat();
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
        InstanceManager.ChangeInstanceManager(mode, false);
        screen.Player.Step(70);
        Assert.False(screen.Shows("BattleLoseUI"));

        mode.ShowDefeat();
        screen.Player.WaitFor("the window", () => screen.Shows("BattleLoseUI"));
        screen.Player.Step(60);
        screen.Player.Click("UpBtn_1");
        Assert.Equal((1, SceneLoadedUISetting.SHOW_EQUIP), (mode.Left, SceneLoadedUISetting.CurrentType));
        SceneLoadedUISetting.CurrentType = SceneLoadedUISetting.SHOW_TOWN_UI;
    }

    private void Fall(int revive, string price)
    {
        var row = new FuBenJiChuPeiZhi { id = 1, revive = revive, reviveTime = 2500 };
        row.reviveExpend.AddRange(price.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(int.Parse));
        Tables.Fill(row);
        mode.SelfDie();
        screen.Player.Step(2);
    }

    private bool Shows(string name) => screen.Player.Find(name) is { SceneObject.ActiveInHierarchy: true };

    private static void PassSeconds(int count)
    {
        for (var i = 0; i < count; i++)
        {
            EventDispatcher.Broadcast(TimeManagerEvent.UnscaleSecondPast);
        }
    }

    private sealed class Mode : BattleInstanceParent<object>
    {
        public int GivenUp { get; private set; }

        public int Left { get; private set; }

        protected override Action QuitAction => () => Left++;

        public override void GiveUpRelive() => GivenUp++;

        public void ShowDefeat() => OpenLoseUI(() => Left++);

        public void ShowResult(int seconds) => OpenPassUI(InstanceResultType.Win, () => Left++, seconds);
    }
}
