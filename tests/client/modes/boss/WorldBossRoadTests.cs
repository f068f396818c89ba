namespace Game.Tests;

/// <summary>Over to the boss of the whole server, stronger by a step, and home again.</summary>
[Trait("Takes", "long")]
public sealed class WorldBossRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 28, Map = Practice.Towns.First })
{
    private const int Ferry = 10003;

    [Fact]
    public void WhoWalksToItFightsIt()
    {
        PrefsExt.SetBool($"FirstArrival{Id}_{Ferry}", true); // or a film would show it around first
        Do((server, role) =>
        {
            role.Purse[Practice.Currency.Gold] = 5000;
            server.Feature<Practice.Towns>().Move(server.Players[0], Ferry);
        });
        Player.WaitFor("the ferry", () => CityManager.Instance.CurrentCityID == Ferry && screen.Shows("TownUI") && !screen.Shows("LoadingUI"));
        LinkNavigationManager.OpenWorldBossUI();
        MainTaskManager.Instance.IsOpenAgainOnEnable = true; // he was on an errand
        Player.Click("WorldBossUIChallengeBtn");
        Player.WaitFor("the boss near by", () => Player.Find("WorldBossBubble") is not null);

        Player.WaitFor("the end of the walk", static () => !EntityWorld.Instance.EntSelf.IsNavigating);
        Player.Step(80);
        Assert.False(screen.Shows("TownCountdownUI"));
        Player.Click("WorldBossBubble");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.WorldBoss && screen.Shows("BattleUI"));
        Player.Click("GlobalBuffUIIcon", "BattleUI");
        Player.Click("BattleGlobalBuyBuffUIBuyBtn");
        Player.WaitFor("the second step", () => Player.Sees("x4000"));
        Do((server, _) => server.Feature<Practice.WorldBosses>().All[0].Fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI") && Player.Sees("伤害排行"));
        Assert.False(screen.Shows("BattleGlobalBuyBuffUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the ferry", () => screen.Shows("TownUI") && MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI"));
    }
}
