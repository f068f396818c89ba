using Package;
using Practice;

namespace Game.Tests;

/// <summary>From the town to a team with others, and what its leader does with it.</summary>
[Trait("Takes", "long")]
public sealed class TeamHallTests : TownGame
{
    private const int Friend = 2;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public TeamHallTests() : base(
        new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First },
        static (server, role) =>
        {
            server.World.Roles.Add(new Practice.Role { Id = Friend, Account = "bea", Name = "Bea", Career = 7, Level = 20, Map = Towns.First });
            role.Own<Acquaintances>().All[Friend] = BuddyRelation.BR.Buddy;
        },
        new ServerOptions { People = 12 })
    {
    }

    [Fact]
    public void WhoJoinsATeamLeadsItWhereHeLikes()
    {
        Player.Click("ButtonOpenTeam", "TownUI");
        Player.Click("FindTeamBtn", "TownUI");
        Player.WaitFor("the teams", () => Player.Find("BtnJoin", "TeamJoinUI") is not null);
        Player.Click("TeamFirstBtn", "TeamJoinUI"); // the first kind: elites
        Player.Click("TeamSecondTypeBtn3", "TeamJoinUI");
        Player.WaitFor("teams for the second grade", () => Teams.QueryTeamList is { Count: > 0 });
        Player.Click("BtnJoin", "TeamJoinUI");
        Player.WaitFor("the team", () => Teams.IsTeamLeader() && !screen.Shows("TeamJoinUI"));
        Assert.Equal([202], Teams.MyTeamData.ChallengeIDParams);

        LinkNavigationManager.OpenTeamBasicUI();
        Player.Click("BtnManager", "TeamBasicUI");
        Player.ClickText(Words.Of(709103), "TeamSettingUI");
        Player.Click("SureBtn", "TeamSettingUI");
        Player.WaitFor("the other grade", () => Teams.MyTeamData.ChallengeIDParams is [203]);
        Assert.Equal(20, Teams.MyTeamData.MinLV);
    }

    [Fact]
    public void AFriendWhoIsAwayHelps()
    {
        Player.Click("ButtonOpenTeam", "TownUI");
        Player.Click("CreateTeamBtn", "TownUI");
        Player.Click("NoMember", "TeamBasicUI");
        Player.Click("OffLineBtn", "InviteUI");
        Player.WaitFor("the friend", () => Player.FindText("Bea", "InviteUI") is not null);
        Player.Click("InviteButton", "InviteUI");
        Player.WaitFor("the help", () => Teams.IsOffLine(Friend));
    }
}
