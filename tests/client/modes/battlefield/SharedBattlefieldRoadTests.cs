using Practice;

namespace Game.Tests;

/// <summary>Through the hall of the shared server into a fight of many, and back.</summary>
[Trait("Takes", "long")]
public sealed class SharedBattlefieldRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Level = 36, Map = Towns.First },
    static (server, _) => server.World.Opened -= 8 * 86400,
    new ServerOptions { People = 30, Developers = ["ann"] })
{
    [Theory]
    [InlineData("JJCBtn", "PVPUI", "PVPButton", InstanceType.Arena, "CommonBattlePassUI")]
    [InlineData("RYZCBtn", "MultiPVPUI", "BtnMatch", InstanceType.MultiPVP, "MultiPVPPassUI")]
    [InlineData("GMMZBtn", "PyramidGangFightUI", "BtnStartFight", InstanceType.PyramidGangFight, "CommonBattlePassUI")]
    public void WhoFightsThereComesBackIntoTheHall(string house, string page, string begin, InstanceType fight, string result)
    {
        ClientGMManager.Instance.Obey("#skip 20:00");
        Player.WaitFor("the evening, which moves the town's buttons", static () => TimeManager.Instance.PreciseServerTime.Hour == 20);
        Do(static (server, _) => Daily.Of(server.Players[0], "arena").Used = 5); // paid at home; the shared arena has money of its own
        Player.Click("KuaFuButton");
        Player.Click(house, "KuaFuUI");
        Player.WaitFor("what the page shows", () => page != "PVPUI" || (PVPManager.Instance.PVPData is { } own && Player.WordsOf("integralValue") == $"{own.score}"));
        Player.Click(begin, page);
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == fight && screen.Shows("BattleUI"));
        Do((server, _) => server.Feature<Fights>().Of(server.Players[0]).End(fight == InstanceType.Arena));
        Player.WaitFor("the result", () => screen.Shows(result));
        Assert.Equal(fight == InstanceType.Arena ? 20 : 0, Ask(static role => role.Has(Currency.CrossCompetitiveCurrency)));
        Player.Click("BtnExit", result);
        Player.WaitFor("its page", () => screen.Shows(page) && !screen.Shows("LoadingUI") && !screen.Shows("WaitUI"));
        Player.Click("BtnBack", "CurrenciesUI");
        Player.WaitFor("the hall", () => screen.Shows("KuaFuUI"));
    }

    [Fact]
    public void TheBattlefieldKeepsItsHoursThereToo()
    {
        Player.Click("KuaFuButton");
        Player.Click("RYZCBtn", "KuaFuUI");
        Player.WaitFor("its page", () => Player.Find("BtnMatch", "MultiPVPUI") is not null);
        Assert.False(Player.Find("BtnMatch", "MultiPVPUI").GetComponent<ButtonCustom>().Enabled);
    }

    [Fact]
    public void ATeamIsAskedThereAsAtHome()
    {
        ClientGMManager.Instance.Obey("#skip 20:00");
        Player.WaitFor("the evening, which moves the town's buttons", static () => TimeManager.Instance.PreciseServerTime.Hour == 20);
        Teams.SendInvitePartnerReq(server.Ask(static server => server.World.Roles.First(static role => !role.IsPlayed).Id));
        Player.WaitFor("a mate", static () => Teams.MyTeamData?.TeamRoleList.Count == 2);
        Player.Click("KuaFuButton");
        Player.Click("RYZCBtn", "KuaFuUI");
        Player.WaitFor("the team over there", static () => Teams.MyTeamData_KuaFu?.TeamRoleList.Count == 2);
        Player.Click("BtnMatch", "MultiPVPUI");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.MultiPVP && screen.Shows("BattleUI"));
        Assert.True(InFight(static fight => fight.Find(Teams.MyTeamData.TeamRoleList[1].roleId) != null));
    }

    private static TeamBasicManager Teams => TeamBasicManager.Instance;
}
