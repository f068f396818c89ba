using Practice;

namespace Game.Tests;

/// <summary>A player who goes through the window of privileges, buys on each page, and finds everything there later.</summary>
[Trait("Takes", "long")]
public sealed class PrivilegeRoadTests : TownGame
{
    public PrivilegeRoadTests() : base(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
    {
    }

    private static PrivilegeUIViewModel Model => PrivilegeUIViewModel.Instance!;

    private static VIPManager Vip => VIPManager.Instance;

    [Fact]
    public void ACardIsChosenBesideTheOthersAndBought()
    {
        Player.Click("VIP");
        Player.WaitFor("the first card", () => Player.WordsOf("TextTitleStr", "PrivilegeUI") == "银月卡");
        Player.Click("CardList_Item 0", "PrivilegeUI");
        Assert.Equal("天星卡", Player.WordsOf("TextTitleStr", "PrivilegeUI"));
        Player.Click("BtnLimitCardBuy", "PrivilegeUI");
        Player.ClickText("确 定");
        Player.WaitFor("the card", static () => Vip.GetCardSecondsLeft(3) > 0 && Vip.GetCardSecondsLeft(1) <= 0);
        Player.Click("CloseBtn", "FirstPayGiftUI"); // it comes with the new VIP level
        Player.Click("BtnLimitCardBuy", "PrivilegeUI");
        Player.Step(10);
        Assert.False(Player.Sees("确 定")); // it has just begun
    }

    [Fact]
    public void WhoseCardHasRunOutHearsOfItOnceUntilHeBuysAnother()
    {
        const string over = "特权未生效";
        for (var card = 0; card < 2; card++)
        {
            Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 300, 1));
            Player.WaitFor("the card", () => Vip.IsVIPPrivilegeOn() && !Player.Sees(over));
            server.Skip(TimeSpan.FromDays(31));
            Player.WaitFor("the news of its end", () => Player.Sees(over));
        }
        Player.Click("CloseBtn", "OffLineRecommendRegion");
        Player.Click("VIP");
        Player.Click("CloseBtn", "PrivilegeUI");
        Player.Step(30);
        Assert.False(Player.Sees(over));
    }

    [Fact]
    public void TheNewsLiesInFrontOfOtherCardsAndGoesWithItsRole()
    {
        const string over = "特权未生效";
        Do((server, _) =>
        {
            server.Players[0].Give(20001, 1); // another card
            server.Feature<Practice.Vip>().Reward(server.Players[0], 300, 1);
        });
        Player.WaitFor("the card", Vip.IsVIPPrivilegeOn);
        server.Skip(TimeSpan.FromDays(31));
        Player.WaitFor("the news", () => Player.Sees(over) && Player.Find("BtnReplace", "OffLineRecommendRegion") is not null);
        Assert.Null(Player.Find("BtnReplace", "ItemUseTipListPool"));

        Do(static (_, role) => role.VipLevel = 0); // as somebody else's is
        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Player.Step(30);
        Assert.False(Player.Sees(over));
    }

    [Fact]
    public void AChestIsOpenedFromTheOverviewAndItsPageStaysWhereItWas()
    {
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 300, 0));
        Player.Click("VIP");
        Player.Click("CommonBtn2", "PrivilegeUI");
        Player.WaitFor("the second level in words", static () => Model.PrivilegePageDetails is [_, { ShowBtnOpen: true, Node2HideVisibility: true }, ..]);
        Assert.True(Model.VipBtns is [{ HasNews: true }, { HasNews: true }, { HasNews: false }, ..]);
        Player.Click("BtnBack", "PrivilegeDetailList_Item 1");
        Player.Click("PrivilegeItem", "PrivilegeList_Item 1");
        Player.Click("OpenRegion", "TreasureUI");
        Player.WaitFor("its gifts", () => screen.Shows("RewardUI"));
        RewardUI.Instance!.Close();
        Player.WaitFor("the empty chest", static () => Model.PrivilegePages is [_, { RefreshFXOfBox: false, Node2HideVisibility: true }, ..]);
        Assert.True(Model.VipBtns is [{ HasNews: true }, { HasNews: false }, ..]);
        Player.Click("PrivilegeItem", "PrivilegeList_Item 1");
        Player.WaitFor("its stamp", () => Player.Find("Taken", "PrivilegeDetailList_Item 1") is not null);
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 1, 0));
        Player.WaitFor("the new experience", () => Player.WordsOf("VIPProgress", "PrivilegeUI")?.StartsWith("301/") == true);
    }

    /// <summary>Buttons, swipes and news must agree on the page.</summary>
    [Fact]
    public void NewsLeaveThePageOfTheLevelThatIsLookedAt()
    {
        Player.Click("VIP");
        Player.Click("CommonBtn2", "PrivilegeUI");
        Player.Click("VipBtnList_Item 7", "PrivilegeUI");
        Player.WaitFor("the eighth level", () => Player.Find("Granted", "PrivilegeDetailList_Item 7") is not null);
        Player.Step(30);
        Player.Drag(Player.Find("Granted", "PrivilegeDetailList_Item 7")!, new Vector2(-400, 0));
        Player.Step(30);
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 60, 0));
        Player.WaitFor("the new level", static () => EntityWorld.Instance.EntSelf!.VipLv == 1);
        Player.Step(30);
        Assert.False(Model.VipBtns[8].ImageGreyVisibility);
        Assert.Equal(8, PrivilegeUIView.Instance!.FindComponent<ScrollRectCustom>("PrivilegeDetailSR").CurrentPageIndex);
    }
}
