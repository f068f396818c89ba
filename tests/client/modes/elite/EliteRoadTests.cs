using Play;
using Practice;
using Role = Practice.Role;

namespace Game.Tests;

/// <summary>A team goes against an elite, as its leader plays it.</summary>
[Trait("Takes", "long")]
public sealed class EliteRoadTests : IDisposable
{
    private const int Stage = 10201;

    private readonly PracticeServer server = new(new ServerOptions { People = 10 });
    private GameScreen screen;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    public void Dispose()
    {
        screen?.Dispose();
        server.Dispose();
    }

    /// <summary>His client moves everybody; the server reckons each blow once more.</summary>
    [Fact]
    public void OneWhoPlaysAloneFightsWithTheServersHitPoints()
    {
        Enter();
        InstanceManagerUI.OpenInstanceUI(Stage);
        screen.Player.WaitFor("the stage", () => screen.Shows("InstanceDetailUI"));
        screen.Player.Click("BtnEnter", "InstanceDetailUI");
        screen.Player.WaitFor("the team", Teams.IsTeamLeader);
        screen.Player.Click("GoToDungeonBtn", "TeamBasicUI");
        screen.Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DungeonElite && screen.Shows("BattleUI"), 40);
        Assert.Equal(CommunicationType.Mixed, InstanceManager.CurrentCommunicationType);
        CallPet();
        var fight = server.Feature<Fights>().Of(server.Players[0]);
        screen.Player.WaitFor("the monsters", () => EntityWorld.Instance.GetEntities<EntityMonster>().Count == 4);
        for (var i = 0; i < 20; i++)
        {
            screen.Player.Strike();
            Compare(fight);
        }
        Assert.Contains(fight.Fighters, fighter => fighter.Hp < fighter.HpLimit);
        Win();
        Assert.Equal(3, EliteDungeonManager.Instance.RestGetRewardTimes);
        Assert.True(DungeonManager.Instance.GetDungeonInfo(Stage) is { clearance: true, remainingChallengeTimes: 3, star: > 0 });
        screen.Player.Click("BtnExit", "CommonBattlePassUI");
        screen.Player.WaitFor("the map", () => MySceneManager.Instance.IsSceneExist && screen.Shows("InstanceSelectUI") && !screen.Shows("LoadingUI"));
    }

    /// <summary>From the town to the fight with two of the practice people.</summary>
    [Fact]
    public void WhoHasNoTeamFindsOne()
    {
        Enter();
        screen.Player.Click("FightType", "TownUI");
        screen.Player.WaitFor("the kinds of fights", () => screen.Player.Find("ItemMulti") is not null);
        screen.Player.Click("ItemMulti");
        screen.Player.WaitFor("the way in", () => screen.Player.Find("quickEnterBtn") is not null);
        screen.Player.Click("quickEnterBtn");
        screen.Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DungeonMutiPeople && screen.Shows("BattleUI"), 40);
        Assert.Equal(2, EntityWorld.Instance.GetEntities<EntityPlayer>().Count);
        Assert.False(screen.Shows("MatchUI"));
        screen.Player.Strike();
        server.Do(() => server.Feature<Fights>().Of(server.Players[0]).End(true));
        screen.Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        screen.Player.WaitFor("where he came from", () => screen.Shows("MultiPlayerUI") && !screen.Shows("LoadingUI"), 30);
        Assert.Equal(2, MultiPlayerManager.Instance.remainChallengeTimes);
    }

    /// <summary>Before somebody comes who could interrupt him. With three stars it makes its owner strike harder.</summary>
    private void CallPet()
    {
        var before = Self.GetValue(GameData.AttrType.AtkMulAmend);
        screen.Player.Click("BtnFuse1");
        screen.Player.WaitFor("the pet", () => EntityWorld.Instance.EntCurPet.Count == 1 && Self.GetValue(GameData.AttrType.AtkMulAmend) == before + 30);
        Complaints.None(server.Log.Failures);
        Complaints.None(server.Log.BrokenRules);
    }

    private void Win() => screen.Player.WaitFor("the result", () =>
    {
        screen.Player.Strike();
        return screen.Shows("CommonBattlePassUI");
    }, 90);

    private void Compare(Fight fight) => screen.Player.WaitFor("the server to have reckoned the same", () => Ask(() =>
        fight.Fighters.All(fighter => EntityWorld.Instance.GetEntityByID(fighter.Id) is not { } seen || seen.Hp == fighter.Hp)));

    private bool Ask(Func<bool> ask)
    {
        var answer = false;
        server.Do(() => answer = ask());
        return answer;
    }

    private void Enter()
    {
        server.World.Roles.Add(new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 20 });
        server.Start();
        screen = new GameScreen(server);
        screen.EnterTown("ann");
        server.Do(() => server.World.Roles[0].Own<OwnedPets>().All.ForEach(static pet => pet.Star = 3));
    }
}
