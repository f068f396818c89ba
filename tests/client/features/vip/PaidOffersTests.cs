using Package;
using Practice;

namespace Game.Tests;

/// <summary>A player who pays: for diamonds, chests, cards and funds, each with real presses, and takes what comes of it.</summary>
[Trait("Takes", "long")]
public sealed class PaidOffersTests : TownGame
{
    public PaidOffersTests() : base(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
    {
    }

    private static long Diamonds => MoneyType.GetNum(MoneyType.Diamond);

    private static PrivilegeUIViewModel Model => PrivilegeUIViewModel.Instance!;

    [Fact]
    public void GoodsArePaidForOnceAndTheirPageKnowsIt()
    {
        var before = Diamonds;
        OpenPage("CommonBtn3");
        Player.WaitFor("the goods", static () => Model.RechargeUnitItems.Count > 9);
        server.Do(_ => // which answers nothing meanwhile
        {
            Buy(1, "DiamondBuyUI");
            Player.Step(5);
            Assert.True(screen.Shows("WaitUI")); // another press would pay again
        });
        Player.WaitFor("twice the diamonds of the first pack", () => Diamonds == before + 120);
        Player.Click("BtnConfirm", "DialogBoxUI");
        Player.Click("CloseBtn", "FirstPayGiftUI");
        Assert.Equal("", Model.RechargeUnitItems[1].ExtraNum);

        var chests = Model.RechargeUnitItems[7].ExtraNum;
        Buy(7, "BoxBuyUI");
        Player.Click("BtnConfirm", "DialogBoxUI");
        Assert.NotEqual(chests, Model.RechargeUnitItems[7].ExtraNum);

        Buy(0, "DiamondBuyUI");
        Player.Click("BtnConfirm", "DialogBoxUI");
        Player.WaitFor("a card that runs", static () => !Model.RechargeUnitItems[0].RefreshFXOfMonthCard);
        Assert.Equal(before + 120 + 250, Diamonds);
    }

    [Fact]
    public void AFundPaysBackDayByDay()
    {
        OpenPage("CommonBtn4");
        Player.Click("BtnInvest", "InvestUI");
        Player.Click("BtnOK", "DiamondBuyUI");
        Player.Click("CloseBtn", "FirstPayGiftUI");
        var before = Diamonds;
        Player.Click("BtnGet", "InvestItem0");
        Player.Click("BtnGet", "InvestItem1");
        Player.WaitFor("what comes at once and on the first day", () => Diamonds == before + 360);
        Assert.Null(Player.Find("Taken", "InvestItem2"));

        server.Skip(TimeSpan.FromDays(1));
        Player.WaitFor("the second day", static () => InvestFundManager.Instance.IsShowTipsOfCanGet);
        Player.Click("BtnGet", "InvestItem2");
        Player.WaitFor("its diamonds", () => Diamonds == before + 420);

        Do((server, _) => server.Players[0].Tell(new PushFundInfo { hasBuy = true, hasGet = true, items = { new RewardInfo { Id = 1, canGet = true, overdue = true } } }));
        Player.WaitFor("a day that went by", () => Player.WordsOf("Text", "InvestItem1") == "已过期");
    }

    /// <summary>While they are looked at, too.</summary>
    [Fact]
    public void GiftsForPaymentsFollowEachPayment()
    {
        LinkNavigationManager.OpenFirstPayUI(null);
        Player.WaitFor("the gifts", () => Player.FindText("累计充值\n0/1280") is not null);
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 1280, 0));
        Do((server, _) => Recharges.Count(server.Players[0], 0));
        Player.WaitFor("the sum", () => Player.FindText("累计充值\n1280/1280") is not null);
        Player.Click("BtnGet", "FirstPayItem2");
        Player.WaitFor("what was in the last one alone", () => screen.Shows("RewardUI") && !screen.Shows("FirstPayGiftUI"));
    }

    [Fact]
    public void AWayToPayHoldsUntilTheCounterIsLeft()
    {
        UIManagerControl.Instance.OpenUI("ChoosePurchageChannelUI");
        Player.Click("btnMOL");
        Player.WaitFor("the counter", () => screen.Shows("PrivilegeUI") && Model.RechargeVisibility);
        Assert.Equal(3, RechargeManager.Instance.m_RechargeChannel);
        Player.Click("CloseBtn", "PrivilegeUI");
        Player.WaitFor("the usual way", static () => RechargeManager.Instance.m_RechargeChannel == RechargeManager.StoreRoute);
    }

    private void OpenPage(string tab)
    {
        Player.Click("VIP");
        Player.Click(tab, "PrivilegeUI");
    }

    private void Buy(int place, string question)
    {
        Player.Click($"RechargeList_Item {place}", "PrivilegeUI");
        Player.Click("BtnOK", question);
    }
}
