#nullable enable
using Practice;

namespace Game.Tests;

/// <summary>A contest of the first days, from the town's button to the midnight that ends them all.</summary>
[Trait("Takes", "long")]
public sealed class OpeningRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 16, Map = Towns.First }, static (server, role) =>
    {
        role.Created = server.World.Opened = server.Time.Second; // the first day
    })
{
    private const int FirstGoal = 101;
    private const int ForTheFirst = 104;

    private static AcOpenServerManager Manager => AcOpenServerManager.Instance;

    [Fact]
    public void GoalsAreClaimedOnceAndPlacesWhenTheContestIsOver()
    {
        Player.Click("OpenActivityButton");
        Player.WaitFor("the goals", () => Manager.GetTargetTaskInfo(1, FirstGoal) is { status: Package.TargetTaskInfo.GetRewardStatus.Available });
        Player.Click("BtnGet", "AcOpenServerItem0");
        Player.Click("BtnGet", "RewardUI");
        Player.WaitFor("the stamp", () => Player.Find("HadGetImg", "AcOpenServerItem0") is not null);
        Assert.True(Manager.CheckCanShowAcTypeRedPoint(1)); // level 15 waits, too

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Player.Click("OpenActivityButton");
        Player.WaitFor("the same as before", () => Manager.GetTargetTaskInfo(1, FirstGoal) is { status: Package.TargetTaskInfo.GetRewardStatus.HadGet });
        Assert.Equal(5, CountThings(8));

        server.Skip(server.Ask(static server => server.Time.UntilMidnight));
        Player.WaitFor("two more days of three", () => Player.WordsOf("RemainTimeCDText", "AcOpenServerUI")?.Contains("47:59") == true);
        server.Skip(TimeSpan.FromDays(2));
        Player.WaitFor("the fourth day", () => Manager.OpenServerDay == 4);
        Player.Click("RefreshBtn", "AcOpenServerUI");
        Player.WaitFor("the first place", () => Manager.GetTargetTaskInfo(1, ForTheFirst) is { status: Package.TargetTaskInfo.GetRewardStatus.Available });

        Do(static (server, role) => Stages.Of(role, "opening days").Taken.UnionWith(server.Content.All<GameData.KaiFuPaiMing>().Select(static goal => goal.taskId).Where(static goal => goal != ForTheFirst)));
        server.Skip(TimeSpan.FromDays(9));
        Player.WaitFor("the long gone contests", () => Manager.OpenServerDay == 13);
        Player.Click("BtnGet", "AcOpenServerItem3"); // her prize has waited for her
        Player.Click("BtnGet", "RewardUI");
        Player.WaitFor("the end of it all", () => !screen.Shows("AcOpenServerUI") && Player.Find("OpenActivityButton") is null);
    }
}
