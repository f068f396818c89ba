using Practice;

namespace Game.Tests;

/// <summary>A player who spends diamonds in one shop after the other, with a nervous finger.</summary>
[Trait("Takes", "long")]
public sealed class ShopRoadTests : TownGame
{
    private const int Much = 10_000;

    public ShopRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First },
        static (_, role) => (role.Purse[Currency.Diamond], role.Purse[Currency.Gold]) = (Much, 100 * Much))
    {
    }

    private static long Diamonds => MoneyType.GetNum(MoneyType.Diamond);

    [Fact]
    public void EachPressBuysOneThing()
    {
        Player.Click("XMarket");
        Player.ClickText("百宝匣", "XShopUI");
        Player.Click("BtnOK", "BuyUI");
        Player.WaitFor("the chest from the store", static () => Diamonds == Much - 10);
        Player.Click("BtnBack");

        Player.Click("FleaMarket");
        Player.Click("ItemList_Item 0", "ShoppingUI");
        Player.Click("BtnOK", "BuyUI");
        Player.WaitFor("the lot from the market", static () => MarketManager.Instance.GetShop(MarketShopID.FleaShop)!.commodities.Exists(static lot => lot.sell));
        Player.Click("CloseBtn", "ShoppingUI");

        var before = Diamonds;
        Player.Click("OperateActivity");
        Player.ClickText("超值礼包", "OperateActivityUI");
        Player.Click("BtnGet", "ChaoZhiLiBaoPageItemUI0");
        Player.Click("BtnGet", "ChaoZhiLiBaoPageItemUI0"); // where the next pack is by now
        Player.Step(30);
        Assert.Equal(before - 20, Diamonds);
    }

    [Fact]
    public void RestockingCostsTheFirstPriceAgainAfterMidnight()
    {
        server.Skip(TimeSpan.FromHours(16)); // the last new goods of the day are there
        Player.Click("FleaMarket");
        Player.Click("BtnRefresh", "ShoppingUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the second price", () => Player.FindText("20)", "BtnRefresh") is not null);
        Player.Click("BtnRefresh", "ShoppingUI");
        server.Skip(TimeSpan.FromHours(3));
        Player.WaitFor("the first one", () => Player.FindText("10)", "BtnRefresh") is not null);
        var before = Diamonds;
        Player.Click("BtnRight", "DialogBoxUI"); // which was about the goods of yesterday
        Player.Step(30);
        Assert.Equal(before, Diamonds);
    }

    /// <summary>Links lead from one shop into another, and back.</summary>
    [Fact]
    public void EachShopSellsItsOwnGoodsWhenItComesBack()
    {
        Player.Click("FleaMarket");
        Player.Click("ItemList_Item 0", "ShoppingUI");
        var price = Player.WordsOf("CostNum", "BuyUI");
        BuyUIView.Instance!.Show(false);
        LinkNavigationManager.OpenXMarketUI();
        Player.ClickText("百宝匣", "XShopUI");
        Assert.Equal("10", Player.WordsOf("CostNum", "BuyUI"));
        BuyUIView.Instance.Show(false);
        Player.Click("BtnBack");
        Player.Click("ItemList_Item 0", "ShoppingUI");
        Assert.Equal(price, Player.WordsOf("CostNum", "BuyUI"));
        Player.Click("BtnOK", "BuyUI");
        Player.WaitFor("the lot from the market", static () => MarketManager.Instance.GetShop(MarketShopID.FleaShop)!.commodities.Exists(static lot => lot.sell));
    }

    [Fact]
    public void NewGoodsOfTheMarketAreAnnouncedToWhoLooksAtAnotherShop()
    {
        Player.Click("FleaMarket");
        Player.Click("CloseBtn", "ShoppingUI");
        LinkNavigationManager.OpenPVPShopUI(true);
        Player.WaitFor("the arena's shop", () => screen.Shows("ShoppingUI"));
        Assert.False(MarketManager.Instance.IsFleaShopBadgeTip);
        Play.News.Hear(new Package.ShopRefreshPush { shopInfos = { new() { shopId = MarketShopID.FleaShop, sysRefreshFlag = true } } });
        Assert.True(MarketManager.Instance.IsFleaShopBadgeTip);
    }

    [Fact]
    public void AShelfIsEmptyUntilItsGoodsAreKnownAndFilledAgainForAHigherVip()
    {
        Player.Click("XMarket");
        Player.WaitFor("the first shelf", static () => XShopUIViewModel.Instance.ItemList.Count > 0);
        server.Do(_ => // which answers nothing meanwhile
        {
            Player.ClickText("养 成", "XShopUI");
            Player.Step(5);
            Assert.Empty(XShopUIViewModel.Instance.ItemList);
        });
        Player.WaitFor("the second shelf", static () => XShopUIViewModel.Instance.ItemList.Count > 0);

        Player.ClickText("特 权", "XShopUI");
        Player.WaitFor("the shelf of the VIP levels", static () => XShopUIViewModel.Instance.ItemList2.Count > 0);
        Assert.False(XShopUIViewModel.Instance.CanRefill);
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 300, 0));
        Player.WaitFor("the shelf of the second level", static () => XShopUIViewModel.Instance.CanRefill);
    }

    /// <summary>One a day is everybody's, and not of his VIP level.</summary>
    [Fact]
    public void APurseCostsWhatItsWindowSays()
    {
        const int card = 3;
        Do(static (server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 1000, card));
        Player.WaitFor("the purses of the third level", static () => GoldBuyManager.Instance is { remainingFreeTimes: 1, remainingBuyTimes: 4 });
        Player.WaitFor("the card's diamonds", static () => Diamonds > Much);
        LinkNavigationManager.OpenGoldBuyUI();
        for (var left = 4; left >= 0; left--)
        {
            var (before, price) = (Diamonds, int.Parse(Player.WordsOf("txDiamond", "GoldBuyUI")!));
            Player.Click("BtnBuy", "GoldBuyUI");
            Player.WaitFor("the purse", () => GoldBuyManager.Instance.remainingFreeTimes + GoldBuyManager.Instance.remainingBuyTimes == left);
            Player.WaitFor("its price", () => Diamonds == before - price);
            Player.Step(30); // or the next press counts as a double one
        }
    }

    [Fact]
    public void WhoLacksTheArenasMoneyIsToldWhereItIsWon()
    {
        LinkNavigationManager.OpenPVPShopUI(true);
        Player.Click("BtnLocalServer", "ShoppingUI");
        Player.Click("ItemList_Item 0", "ShoppingUI");
        Player.Click("BtnOK", "BuyUI");
        Player.ClickText("竞技场", "SourceReferenceUI");
        Player.WaitFor("the arena", () => screen.Shows("PVPUI"));
    }

    [Fact]
    public void AReducedPriceEndsWithTheChoiceAlsoWhereThePlayerIsAsked()
    {
        LinkNavigationManager.OpenActivityTossDiscountUI();
        Player.Click("ButtonSelectAlert", "ActivityTossDiscountUI");
        Player.WaitFor("the choice", static () => ActivityTossDiscountManager.Instance.HasChosen);
        Player.Click("ButtonBuy", "ActivityTossDiscountUI");
        Player.WaitFor("the question", () => screen.Shows("BuyUI"));
        server.Skip(TimeSpan.FromHours(1));
        Player.WaitFor("its end", () => !screen.Shows("BuyUI"));
    }

    [Fact]
    public void ATraderStaysInHisTown()
    {
        const int nextTown = 10002;
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], Towns.First, (700, -1980)));
        Player.WaitFor("the trader", static () => TransactionNPCManager.Instance.IsWaitForUI);
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], nextTown, (0, 0)));
        Player.WaitFor("the next town", static () => MySceneManager.Instance is { CurSceneID: nextTown, IsSceneExist: true });
        Assert.False(TransactionNPCManager.Instance.IsWaitForUI);
    }
}
