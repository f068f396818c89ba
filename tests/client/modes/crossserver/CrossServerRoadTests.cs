namespace Game.Tests;

/// <summary>Through the hall to a boss on the shared server, back into the hall, and home.</summary>
[Trait("Takes", "long")]
public sealed class CrossServerRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 28, Map = Practice.Towns.First },
    static (server, _) => server.World.Opened -= 8 * 86400)
{
    [Fact]
    public void WhoFightsABossThereComesBackIntoTheHall()
    {
        Player.Click("KuaFuButton");
        Player.Click("BossBtn", "KuaFuUI");
        Player.WaitFor("the bosses there", () => screen.Shows("WorldBossUI") && !screen.Shows("KuaFuUI") && !screen.Shows("WaitUI"));
        Assert.True(KuaFuActivityManager.Instance.IsInKuaFu);
        Assert.Equal("个人", Player.WordsOf("DamageRanking3UITab0"));

        Player.Click("WorldBossUIChallengeBtn");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.WorldBoss && screen.Shows("BattleUI"));
        Do((server, _) => server.Feature<Practice.WorldBosses>().All[0].Fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the bosses again", () => screen.Shows("WorldBossUI") && !screen.Shows("LoadingUI") && !screen.Shows("WaitUI"));
        Assert.False(Ask(static role => role.IsAway));

        Player.Click("BtnBack", "CurrenciesUI");
        Player.Click("BtnClose", "KuaFuUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the end of the link", () => !NetworkManager.Instance.IsKuaFuServerConnected);
        Assert.Equal((false, false), (screen.Shows("KuaFuUI"), KuaFuActivityManager.Instance.IsInKuaFu));
    }

    [Fact]
    public void ATeamIsTheSameThere()
    {
        Player.Click("ButtonOpenTeam", "TownUI");
        Player.Click("CreateTeamBtn", "TownUI");
        Player.WaitFor("the team", () => screen.Shows("TeamBasicUI"));
        UIManagerControl.Instance.HideUI("TeamBasicUI");
        Player.Click("KuaFuButton");
        Player.Click("BossBtn", "KuaFuUI");
        Player.WaitFor("it over there", static () => Teams.MyTeamData_KuaFu != null);
        Assert.Equal(Teams.MyTeamData.TeamID, Teams.MyTeamData_KuaFu.TeamID);

        Teams.SendPartnerLeaveTeamReq();
        Player.WaitFor("its end on both links", static () => (Teams.MyTeamData ?? Teams.MyTeamData_KuaFu) == null);
        Player.Step(10);
        Complaints.None(screen.TakeErrors());
    }

    private static TeamBasicManager Teams => TeamBasicManager.Instance;
}
