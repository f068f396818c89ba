using Practice;

namespace Game.Tests;

/// <summary>Through the hall of the shared server into the war of the guilds, down into a mine, and back.</summary>
[Trait("Takes", "long")]
public sealed class SharedGuildWarRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Level = 36, Map = Towns.First },
    static (server, role) =>
    {
        server.World.Opened -= 8 * 86400;
        server.Feature<Guilds>().Found(role, "ours");
    },
    new ServerOptions { People = 60, Developers = ["ann"] })
{
    [Fact]
    public void WhoFightsThereComesBackIntoTheHall()
    {
        ClientGMManager.Instance.Obey("#war");
        Player.WaitFor("that day, which moves the town's buttons", () => ActivityCenterManager.Instance.IsRunning((int)ActivityType.GuildWar));
        Player.Click("KuaFuButton");
        Player.Click("GuildWarBtn", "KuaFuUI");
        Player.ClickText("进入战场", "GuildWarVSInfoUI");
        Player.WaitFor("the city", () => MySceneManager.Instance.IsCurrentGuildWarCityScene && screen.Shows("MineAndReportUI"));
        GuildWarManager.Instance.SendEnterGuildBattleReq(1);
        Player.WaitFor("the mine", () => InstanceManager.CurrentInstanceType == InstanceType.GuildWar && screen.Shows("BattleUI"));
        Player.Click("BtnQuit", "BattleUI");
        Player.WaitFor("the city again", () => MySceneManager.Instance.IsCurrentGuildWarCityScene && screen.Shows("MineAndReportUI"));
        Player.Click("BtnQuit", "TownUI");
        Player.WaitFor("the war's page in the hall", () => MySceneManager.Instance.CurSceneID == Towns.First && screen.Shows("GuildWarVSInfoUI"));
    }
}
