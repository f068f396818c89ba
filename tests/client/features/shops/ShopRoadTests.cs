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

    private Play.Person Player => screen.Player;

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
}
