using Practice;

namespace Game.Tests;

/// <summary>What a player finds on the first evening and on the day after.</summary>
[Trait("Takes", "long")]
public sealed class GiftRoadTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 16, Map = Towns.First },
    static (server, role) =>
    {
        (role.Created, role.VipLevel) = (server.Time.Second, 1);
        role.Purse[Currency.Diamond] = 500;
    })
{
    [Fact]
    public void EachGiftIsFoundClaimedAndGone()
    {
        Player.Click("BenefitsButton");
        Player.ClickText("每日签到");
        Player.Click("MonthSignInChildItem0", "SignInUI");
        Take();
        Assert.NotNull(Player.Find("ServerBadge"));
        Player.Click("Tab_2", "SignInUI");
        Player.Click("BtnGet", "SignInUI");
        Player.WaitFor("the end of its dot", () => !SignInManager.Instance.ChckeBadage() && Player.Find("ServerBadge") is null);
        Player.Click("CloseBtn", "SignInUI");

        Player.Click("BenefitsButton");
        Player.ClickText("七日登录");
        Player.Click("BtnGet", "SevenDayUI");
        Take();
        Player.Click("BtnGet", "SevenDayUI");
        Player.WaitFor("a word about tomorrow", () => Player.Sees("第2天再来领取吧"));
        Player.Click("CloseBtn", "SevenDayUI");

        Player.Click("BenefitsButton");
        Player.ClickText("成就");
        Assert.True(AchievementManager.Instance.CanClaimAny);
        Player.Click("RewardBtn", "AchievementUI");
        Player.WaitFor("the next goal of the chain", static () => !AchievementManager.Instance.CanClaimAny);
        Player.Click("CloseBtn", "AchievementUI");

        Player.Click("TouchRegionBtn", "LoginGiftProgressUI");
        Player.Click("ButtonBuyPro", "LoginGiftUI");
        Take();
        Player.Click("CloseBtn", "LoginGiftUI");
        Player.WaitFor("the next gift", () => LoginGiftManager.Instance.GetCurrentShowBagID() == 4);

        Player.Click("NewPeoperGiftButton");
        Player.Click("ButtonBuyPro", "NewPeoperGiftPackage");
        Take();
        Player.WaitFor("the second pack", () => Player.WordsOf("Count", "NewPeoperGiftPackage") == "X60");
        Player.Click("CloseBtn", "NewPeoperGiftPackage");

        Player.Click("OperateActivity");
        Player.Click("BtnGet", "Activity7Day");
        Player.WaitFor("a stamp on the goal", () => Player.Find("Taken", "Activity7Day") is not null);
        Player.ClickText("成长计划");
        Player.Click("BtnBuy", "GrowUpPlanUI");
        Player.ClickText("确 定");
        Player.WaitFor("a plan that is bought", () => Player.Find("TextHaveBuy", "GrowUpPlanUI") is not null);
        Player.Click("BtnGet", "GrowUpPlanUI");
        Take();
        Player.Click("BtnBack");

        LinkNavigationManager.OpenGiftExchangeUI();
        Player.TypeInto("Input", "yunqi");
        Player.Click("BtnConfirm", "GiftExchangeUI");
        Take();
    }

    private void Take()
    {
        Player.Click("BtnGet", "RewardUI");
        Player.WaitFor("the end of the reward", () => !screen.Shows("RewardUI"));
    }
}
