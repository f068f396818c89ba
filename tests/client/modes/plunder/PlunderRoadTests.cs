using Practice;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class PlunderRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First }, options: new ServerOptions { People = 30 })
{
    [Fact]
    public void OneIsRobbedAndTheOthersStay()
    {
        Player.Click("PlunderButton", "TownUI");
        Player.Click("PlunderBtn", "PlunderContentItem0");
        Player.Click("CloseBtn", "PlunderUI");
        Player.WaitFor("the list again", () => Player.Find("PlunderBtn", "PlunderContentItem0") is not null);
        Player.Click("PlunderBtn", "PlunderContentItem0");
        Player.Click("PlunderBtn", "PlunderSubUI");
        Player.WaitFor("the end", () => Player.Sees("4/5") && screen.Shows("RewardUI"));
        Assert.True(PlunderManager.Instance.PlunderInfoList[0].grabFlag);
        Assert.True(screen.Shows("PlunderUI"));
    }
}
