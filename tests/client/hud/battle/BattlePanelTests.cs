namespace Game.Tests;

/// <summary>What only some modes show over a fight.</summary>
public sealed class BattlePanelTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly EntitySelf self = new() { ID = 5, IsInBattle = true };
    private readonly BattleUI view;

    public BattlePanelTests()
    {
        BattleBlackboard.Instance.ResetData();
        EntityWorld.Instance.EntSelf = self;
        view = screen.Open<BattleUI>("BattleUI");
        view.ResetAllInstancePart();
    }

    public void Dispose()
    {
        view.ResetAllInstancePart();
        InstanceManager.ChangeInstanceManager(CityInstance.Instance, false);
        BattleBlackboard.Instance.ResetData();
        EntityWorld.Instance.EntSelf = null;
        screen.Dispose();
    }

    [Fact]
    public void TheGradeFallsWithWhatTheBossHasLost()
    {
        InstanceManager.ChangeInstanceManager(new GradedMode(), false);
        BattleBlackboard.Instance.SetBossProperty(0, "山魈", 9, 900, 1000, 30, 60);
        view.ShowGlobalRank(true, BattleUI.BattleRankType.BossHp);
        Assert.Equal(("1: 40", "prize 1"), (screen.Player.WordsOf("GlobalRankInfoText"), screen.Player.WordsOf("GlobalRankRewardText")));
        screen.Player.Step(60);
        Assert.Equal(new Vector2(10, 10), ((RectTransform)view.FindTransform("GlobalRankInfoIcon")).AnchoredPosition);
        view.UpdateBossHpChangeUI(300, 1000);
        Assert.Equal(("2: 30", "bvrt_quality_4"), (screen.Player.WordsOf("GlobalRankInfoText"), view.FindComponent<Image>("GlobalRankInfoIconFG").Sprite.Name));
        view.ShowGlobalRank(false);
        view.UpdateBossHpChangeUI(900, 1000);
        Assert.Equal("2: 30", view.FindComponent<Text>("GlobalRankInfoText").Content);
    }

    [Fact]
    public void TheReportOfOneFightIsGoneInTheNext()
    {
        UIManagerControl.Instance.OpenUI("PyramidBattleReportUI", view.FindTransform("PyramidBattleReportUISlot"));
        Assert.True(screen.Shows("PyramidBattleReportUI"));
        view.ResetAllInstancePart();
        Assert.False(screen.Shows("PyramidBattleReportUI"));
    }

    [Fact]
    public void WhoLeavesTheFightMakesRoomForTheOthers()
    {
        view.ShowTeamMember(true);
        BattleBlackboard.Instance.SetTeamMateProperty(6, 0, "白露", 9, 0, 10, 10);
        BattleBlackboard.Instance.SetTeamMateProperty(7, 0, "沈青崖", 9, 0, 10, 10);
        BattleBlackboard.Instance.RemoveTeamMate(6);
        Assert.False(screen.Player.Sees("白露"));
        BattleBlackboard.Instance.SetTeamMateProperty(8, 0, "苏老", 9, 0, 10, 10);
        Assert.True(screen.Player.Sees("沈青崖") && screen.Player.Sees("苏老"));
    }

    /// <summary>A part of the room is for patrons; without that, lines are filled up.</summary>
    [Theory]
    [InlineData(0, 10, "VIP3开启")]
    [InlineData(3, 15, "VIP5开启")]
    public void TheBagOfAFightHasRoomByVipLevel(int level, int open, string firstLock)
    {
        self.VipLv = level;
        var bag = screen.Open<BattleBackpackUI>("BattleBackpackUI");
        bag.SetItem([(2, 30)], new XDict<int, int> { [0] = 10, [3] = 15, [5] = 20 }, "");
        screen.Player.Step(3);
        var cells = bag.GetComponentsInChildren<BattleBackpackItemUnit>();
        Assert.Equal((20, open), (cells.Count, cells.FindIndex(static cell => cell.FindTransform("BattleBackpackNullDetail").SceneObject.ActiveSelf)));
        Assert.Equal(firstLock, cells[open].FindComponent<Text>("BattleBackpackNullDetailText").Content);
        bag.SetItem(new XDict<int, long>(), "nothing yet");
        Assert.True(screen.Player.Sees("nothing yet"));
    }

    [Fact]
    public void WhoHasChangedTheModeWaitsBeforeTheNextChange()
    {
        var asked = new List<bool>();
        view.ChangeModeAction = asked.Add;
        view.ShowBattleMode(true);
        view.ShowPKModeCD(true);
        view.SetPKModeCD(1, 0.5f);
        Assert.Null(screen.Player.Find("BtnPeaceMode"));
        screen.Player.WaitFor("the button", () => screen.Player.Find("BtnPeaceMode") != null);
        screen.Player.Click("BtnPeaceMode");
        Assert.Equal([true], asked);
    }

    [Fact]
    public void ABlessingAtItsLastStepIsNotForSale()
    {
        var heard = new List<string>();
        view.ShowBuffUI(true, offer: new BuffOffer("", 0, 3, 15, () => heard.Add("bought")));
        screen.Player.Click("GlobalBuffUIIcon");
        screen.Player.Click("BattleGlobalBuyBuffUIBuyBtn");
        UIManagerControl.Instance.HideUI("BattleGlobalBuyBuffUI");
        view.ShowBuffUI(true, refuse: () => heard.Add("refused"));
        screen.Player.Click("GlobalBuffUIIcon");
        Assert.Equal(["bought", "refused"], heard);
        Assert.False(screen.Shows("BattleGlobalBuyBuffUI"));
    }

    [Theory]
    [InlineData(InstanceType.Escort, "CarNumTex", "WaveText")]
    [InlineData(InstanceType.Defence, "WaveText", "CarNumTex")]
    [InlineData(InstanceType.Arena, null, "WaveText")]
    public void SpecialFightsCountWavesOrCarts(InstanceType mode, string shown, string hidden)
    {
        Tables.Fill(new GameData.FuBenJiChuPeiZhi { id = 1, type = (int)mode });
        InstanceManager.ChangeInstanceManager(new InstanceParent { Type = mode, InstanceDataID = 1 }, false);
        view.ShowSpecialInstanceBattleUI(true);
        view.InitSpecialInstanceBattleUI();
        EventDispatcher.Broadcast(EventNames.DefendFightMonsterTipsNty, 3);
        EventDispatcher.Broadcast(EventNames.DefendFightCarReachTipsNty, 3);
        Assert.Null(screen.Player.Find(hidden));
        Assert.True(shown == null || screen.Player.WordsOf(shown) == "3");
    }

    private sealed class GradedMode : InstanceParent
    {
        public override int GetRankByBossHpPercentage(float bossHpPercentage) => bossHpPercentage > 50 ? 1 : 2;

        public override float GetStandardBossHpPercentageByRank(int rank) => rank == 1 ? 50 : 0;

        public override string GetRankInfoTextByRemainBossHpPercentage(int lastRank, float remainBossHpPercentage) => $"{lastRank}: {remainBossHpPercentage:0}";

        public override string GetRankRewardText(int rank) => "prize " + rank;
    }
}
