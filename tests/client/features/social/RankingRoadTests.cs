using Practice;

namespace Game.Tests;

/// <summary>From the town to the rankings and on to somebody who stands there; and who leads stands in the town.</summary>
[Trait("Takes", "long")]
public sealed class RankingRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 7, Map = Towns.First, Level = 20 },
    static (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Name = "bea", Career = 8, Map = Towns.First, Level = 40 }))
{
    private const int Statue = 999001;

    [Fact]
    public void WhoLeadsCanBeLookedAt()
    {
        Assert.Equal(8, ActivityScoreRankManager.Instance.TopScoreInfo!.roleType);
        Player.WaitFor("her statue", () => TaskNPCManager.Instance.TaskNPCData.Contains(Statue));
        Do((server, _) =>
        {
            for (var times = 0; times < 100; times++)
            {
                server.Players[0].Did(DeedKind.SystemUsed, SystemID.PVP);
            }
        });
        Player.WaitFor("her own", () => ActivityScoreRankManager.Instance.TopScoreInfo.roleType == 7);

        Player.Click("btnSwitch", "TownUI");
        Player.Click("Achievement", "TownUI");
        Player.WaitFor("the other above her", () => Player.WordsOf("Name", "RankingUI") == "bea" && Player.WordsOf("Rankvalue", "RankingUI") == "2");
        Player.Click("Tab_2", "RankingUI");
        Player.WaitFor("a power", () => Player.WordsOf("Allname", "RankingUI") == Words.Of(530426));
        Player.Click("Row", "RankingUI");
        Player.WaitFor("what she looks like", () => Player.WordsOf("TextName", "RoleShowUI") == "bea");
        Player.Click("BtnBack", "CurrenciesUI");
        Player.WaitFor("the powers again", () => Player.WordsOf("Allname", "RankingUI") == Words.Of(530426));
        Player.Click("BtnBack", "CurrenciesUI");
        Player.Click("Achievement", "TownUI");
        Player.WaitFor("the levels", () => Player.WordsOf("Allname", "RankingUI") == Words.Of(530425));
    }
}
