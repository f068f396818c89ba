using Package;
using Practice;
using Practice.Tests;

namespace Game.Tests;

/// <summary>From a boss in the forest into its fight and back, and what happens while somebody else fights it.</summary>
[Trait("Takes", "long")]
public sealed class WildBossRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First })
{
    private const int Forest = 10002;
    private const int VictoryBanner = 1901;

    /// <summary>On the role's level.</summary>
    private const int GoldOfOne = 43;

    [Fact]
    public void WhoComesNearCanFightIt()
    {
        Challenge(Meet());
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.WildBossSingle && screen.Shows("BattleUI"));
        Player.WaitFor("the boss", static () => EntityWorld.Instance.GetEntities<EntityMonster>().Count > 0);
        LinkNavigationManager.OpenFriendUI(); // the result doesn't wait for its end
        InFight(static fight => Foes(fight).ForEach(fight.Slay));
        Player.WaitFor("the banner", static () => EngineObject.FindObjectsOfType<ActorFXSpine>().Count(static effect => effect._dataSpine?.id == VictoryBanner) == 1);
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the forest", () => screen.Shows("TownUI") && MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI"));
        Assert.Equal(2, WildBossManager.Instance.BossRemainRewardTimes);
        Assert.DoesNotContain(WildBossManager.Instance.BossData.Values, static boss => !boss.isBoss);
        Player.WaitFor("what it has left", static () => EngineObject.FindObjectsOfType<CityFakeDrop>().Count(static drop => drop.CurrentState == DropState.Wait) == 4);
        var gold = Ask(static role => role.Purse[Currency.Gold]);
        server.Data.Faults.Delay = TimeSpan.FromSeconds(0.5); // or the first would have its answer before the next
        while (EngineObject.FindObjectsOfType<CityFakeDrop>() is [var drop, ..] left) // the role may reach two at once
        {
            EntityWorld.Instance.EntSelf.Teleport(drop.Transform.Position);
            Player.WaitFor("the role to pick it up", () => EngineObject.FindObjectsOfType<CityFakeDrop>().Count < left.Count);
        }
        Player.WaitFor("all of it", () => Ask(static role => role.Purse[Currency.Gold]) == gold + 4 * GoldOfOne);
    }

    /// <summary>Whoever wants to go elsewhere is asked to leave the queue, and goes on from there.</summary>
    [Fact]
    public void WhileAnotherFightsItOneWaits()
    {
        var boss = Meet();
        using var other = new Neighbour(server, boss.Number);
        Challenge(boss);
        Player.WaitFor("the queue", () => screen.Shows("WildBossWaitingUI") && Player.Sees("ben"));
        Player.Click("WildBossWaitingUICloseBtn");
        Player.WaitFor("the button of the queue", () => Player.Find("WildBossQueueInfoBtn") is not null);

        SpecialFightManager.Instance.ChallengeExperienceReq();
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("the other fight", static () => InstanceManager.CurrentInstanceType == InstanceType.ExperienceCopy);
        Assert.Equal(-1, WildBossManager.Instance.SingleBossWaitingNum);
    }

    private (int Number, int Kind) Meet()
    {
        PrefsExt.SetBool($"FirstArrival{Id}_{Forest}", true); // or a film would show it around first
        Do((server, _) => server.Feature<Towns>().Move(server.Players[0], Forest, (3900, 400)));
        Player.WaitFor("a boss near by", () => WildBossManager.Instance.IsWaitForUI && Player.Find("WildBossBubble") is not null);
        return (WildBossManager.Instance.BossEnterID, WildBossManager.Instance.BossEnterMonsterDataID);
    }

    /// <summary>As by a tap on it: it may have walked on.</summary>
    private void Challenge((int Number, int Kind) boss)
    {
        EventDispatcher.Broadcast(WildBossNPCBehavior.OnSeleteNPC, boss.Number, boss.Kind);
        Player.Click("BtnRight", "DialogBoxUI");
    }

    /// <summary>Ben, who is there already.</summary>
    private sealed class Neighbour : IDisposable
    {
        private readonly WireClient client;

        public Neighbour(RunningServer server, int boss)
        {
            client = WireClient.InGame(server, "ben");
            server.Do(static server =>
            {
                var ben = server.Players.First(static player => player.Account == "ben");
                ben.Role.Level = 20;
                server.Feature<Towns>().Move(ben, Forest);
            });
            client.Send(new ChallengeWildBossReq { idx = boss });
            client.Expect<ChallengeWildBossRes>();
        }

        public void Dispose() => client.Dispose();
    }
}
