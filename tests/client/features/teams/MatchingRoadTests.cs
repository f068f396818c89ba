using Package;
using Practice;

namespace Game.Tests;

/// <summary>Who has no team has the server put one together.</summary>
[Trait("Takes", "long")]
public sealed class MatchingRoadTests : TownGame
{
    private static readonly TeamManager manager = TeamManager.Instance;

    public MatchingRoadTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First }, options: new ServerOptions { People = 10 })
    {
    }

    [Fact]
    public void ASearchIsCalledOffAndBegunAnew()
    {
        Search(AutoMatchType.ENUM.Rule2);
        manager.OpenMatchUI();
        screen.Player.Click("Canle", "MatchUI");
        screen.Player.WaitFor("the end of the search", () => !manager.isMatching);
        Assert.False(screen.Shows("MatchUI"));

        Search(AutoMatchType.ENUM.Rule2);
        manager.OpenQuickMatchUI();
        screen.Player.Click("OkBtn", "MatchUI");
        screen.Player.WaitFor("a team", TeamBasicManager.Instance.IsHaveTeam);
        screen.Player.WaitFor("the window to go", () => !screen.Shows("MatchUI") && !manager.isMatching);
        Assert.Equal(TeamBasicManager.TeamMemberFullNum, TeamBasicManager.Instance.MyTeamData.TeamRoleList.Count);
        Assert.Null(manager.OpenMatchUI());
    }

    private void Search(AutoMatchType.ENUM type)
    {
        manager.SendPveAutoMatchReq((int)type);
        screen.Player.WaitFor("the search", () => manager.isMatching);
    }
}
