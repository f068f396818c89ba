using Practice;

namespace Game.Tests;

/// <summary>Two players call the boss of their guild and beat it side by side.</summary>
[Trait("Takes", "long")]
public sealed class GuildBossRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "ann", Career = 4, Map = Towns.First, Level = 20 },
    (server, _) => server.World.Roles.Add(new Practice.Role { Id = 2, Account = "bea", Name = "bea", Career = 7, Map = Towns.First, Level = 20 }))
{
    [Fact]
    public void CalledAndBeatenTogether()
    {
        using var bea = new OtherPlayer(screen, server.Address, "bea");
        Do(static (server, role) =>
        {
            var guilds = server.Feature<Guilds>();
            var ours = guilds.Found(role, "ours", "");
            guilds.Enrol(ours, server.World.Find(2)!);
            ours.Fund = 500;
        });
        Player.WaitFor("the guild", GuildManager.Instance.IsJoinInGuild);
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.3); // also on a slow server
        Player.ClickInMenu("ButtonGuild");
        Player.Click("BtnGuildBoss", "GuildUI");
        Player.Click("JoinBtn", "GuildBossUI");
        Player.Click("CallBtn", "GuildBossCallUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the boss", () => Player.WordsOf("BossNameText", "GuildBossUI") == "吞山");
        Player.WaitFor("what is left of the fund", () => Player.WordsOf("CurrentCoinNum", "GuildBossUI") == "200");

        bea.Do("click btnSwitchBottom TownUI");
        bea.Do("click ButtonGuild TownUI");
        bea.Do("click BtnGuildBoss GuildUI");
        server.Do(static server => Boss(server).Hp /= 100);
        Player.Click("JoinBtn", "GuildBossUI");
        bea.Do("click JoinBtn GuildBossUI");
        bea.WaitFor("BattleUI");
        Player.WaitFor("both in the fight", () => screen.Shows("BattleUI") && EntityWorld.Instance.AllEntities.Values.Any(static entity => entity.Name == "bea"));
        Player.Click("BtnAuto", "BattleUI");
        Player.WaitFor("its fall", () => screen.Shows("CommonBattlePassUI"));
        bea.WaitFor("CommonBattlePassUI");
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the guild's houses", () => screen.Shows("GuildUI") && !screen.Shows("LoadingUI"));
        Assert.False(GuildBossManager.Instance.IsCallGuildBoss);
        Assert.False(server.Ask(static server => Boss(server).IsThere));
    }

    private static CalledBoss Boss(PracticeServer server) => server.Feature<Guilds>().All.Single().Own<CalledBoss>();
}
