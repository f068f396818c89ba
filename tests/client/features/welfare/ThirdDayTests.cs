using Practice;

namespace Game.Tests;

/// <summary>What the town tells a player who comes back, and what it tells him while he is there.</summary>
[Trait("Takes", "long")]
public sealed class ThirdDayTests() : TownGame(
    new Practice.Role { Id = 1_700_000_000, Account = "ann", Name = "Ann", Career = 4, Level = 15, Map = Towns.First },
    static (server, role) =>
    {
        role.Created = server.Time.Second - 2 * 86400;
        role.Own<LoginDays>().Count = 2;
        Stages.Of(role, "seven days").Taken.Add(1); // for level 8
    })
{
    private const string Dot = "ButtonTipsTownUiOperateActivity";

    [Fact]
    public void TheBoardLeadsPastTheOffersToTheSheetAndIsThereAgainBehindIt()
    {
        LinkNavigationManager.OpenFirstPayUI(null);
        Player.ClickText("本月签到");
        Player.Click("LinkBtn", "ActivityBoardUI");
        Player.Click("MonthSignInChildItem0", "SignInUI");
        Player.Click("BtnGet", "RewardUI");
        Player.Step(30);
        Assert.False(screen.Shows("TownUI")); // its cards would cover the sheet
        Player.Click("CloseBtn", "SignInUI");
        Player.WaitFor("the notice again", () => screen.Shows("TownUI") && Player.Find("LinkBtn", "ActivityBoardUI") is not null && !screen.Shows("FirstPayGiftUI"));
        Assert.Equal("本月签到", UIManagerControl.Instance.GetUIIfExist("ActivityBoardUI")!.FindComponent<Text>("EntryName").Content);
        Player.Click("CloseBtn", "ActivityBoardUI");
        Player.WaitFor("the town alone", () => screen.Shows("TownUI") && !screen.Shows("ActivityBoardUI"));
    }

    [Fact]
    public void ANewLevelShowsWhatItHasBrought()
    {
        Player.Click("CloseBtn", "ActivityBoardUI");
        Assert.Null(Player.Find(Dot));
        Do((server, role) =>
        {
            role.Level = 16;
            server.Players[0].Did(DeedKind.LevelReached, amount: 16);
        });
        Player.WaitFor("a dot for the goal of the third day", () => Player.Find(Dot) is not null);
        Player.WaitFor("the card of the growth plan", () => Player.Find("BtnReplace", "GrowupPlanRecommendRegion") is not null);
    }
}
