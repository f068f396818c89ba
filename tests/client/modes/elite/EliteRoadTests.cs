using Play;
using Practice;
using Role = Practice.Role;

namespace Game.Tests;

/// <summary>A team goes against an elite, as its leader plays it.</summary>
[Trait("Takes", "long")]
public sealed class EliteRoadTests() : TownGame(
    new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 20 },
    options: new ServerOptions { People = 10 })
{
    private const int Stage = 10201;

    /// <summary>One to whom not every pet may come along.</summary>
    private const int Choosy = 221;

    private static EntitySelf Self => EntityWorld.Instance.EntSelf;

    private static TeamBasicManager Teams => TeamBasicManager.Instance;

    /// <summary>His client moves everybody; the server reckons each blow once more.</summary>
    [Fact]
    public void OneWhoPlaysAloneFightsWithTheServersHitPoints()
    {
        LookAtTheChoosyOne("TownUI");
        InstanceManagerUI.OpenInstanceUI(Stage);
        Player.WaitFor("the stage", () => screen.Shows("InstanceDetailUI"));
        LookAtTheChoosyOne("InstanceDetailUI");
        Player.Click("BtnEnter", "InstanceDetailUI");
        Player.WaitFor("the team", Teams.IsTeamLeader);
        Player.Click("GoToDungeonBtn", "TeamBasicUI");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DungeonElite && screen.Shows("BattleUI"));
        Assert.Equal(CommunicationType.Mixed, InstanceManager.CurrentCommunicationType);
        CallPet();
        Player.WaitFor("the monsters", () => EntityWorld.Instance.GetEntities<EntityMonster>().Count == 4);
        for (var i = 0; i < 20; i++)
        {
            Player.Strike();
            Compare();
        }
        Assert.True(InFight(static fight => fight.Fighters.Any(static fighter => fighter.Hp < fighter.HpLimit)));
        Win();
        Assert.Equal(3, EliteDungeonManager.Instance.RestGetRewardTimes);
        Assert.True(DungeonManager.Instance.GetDungeonInfo(Stage) is { clearance: true, remainingChallengeTimes: 3, star: > 0 });
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the map", () => MySceneManager.Instance.IsSceneExist && screen.Shows("InstanceSelectUI") && !screen.Shows("LoadingUI"));
    }

    /// <summary>From the town to the fight with two of the practice people.</summary>
    [Fact]
    public void WhoHasNoTeamFindsOne()
    {
        Player.Click("FightType", "TownUI");
        Player.WaitFor("the kinds of fights", () => Player.Find("ItemMulti") is not null);
        Player.Click("ItemMulti");
        Player.WaitFor("the way in", () => Player.Find("quickEnterBtn") is not null);
        Player.Click("quickEnterBtn");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DungeonMutiPeople && screen.Shows("BattleUI"));
        Assert.Equal(2, EntityWorld.Instance.GetEntities<EntityPlayer>().Count);
        Assert.False(screen.Shows("MatchUI"));
        Player.Strike();
        InFight(static fight => fight.End(true));
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.WaitFor("where he came from", () => screen.Shows("MultiPlayerUI") && !screen.Shows("LoadingUI"));
        Assert.Equal(2, MultiPlayerManager.Instance.remainChallengeTimes);
    }

    /// <summary>His rule about pets holds nowhere else.</summary>
    private void LookAtTheChoosyOne(string from)
    {
        InstanceManagerUI.OpenEliteDungeonUI();
        Player.WaitFor("the elites", () => screen.Shows("EliteDungeonUI") && !screen.Shows(from));
        EliteInstanceDetailUI.Open(EliteDungeonManager.Instance.EliteDataList.Find(static boss => boss.cfgIDList.Contains(Choosy))!);
        Assert.NotEqual(0, InstanceManagerUI.GetInstanceLimitPetType());
        EliteInstanceDetailUI.Instance!.Close();
        Player.Click("BtnBack", "CurrenciesUI");
        Player.WaitFor("the way back", () => screen.Shows(from));
        Assert.Equal(0, InstanceManagerUI.GetInstanceLimitPetType());
    }

    /// <summary>Before somebody comes who could interrupt him. With three stars it makes its owner strike harder.</summary>
    private void CallPet()
    {
        Do(static role => role.Own<OwnedPets>().All.ForEach(static pet => pet.Star = 3));
        var before = Self.GetValue(GameData.AttrType.AtkMulAmend);
        Player.Click("BtnFuse1");
        Player.WaitFor("the pet", () => EntityWorld.Instance.EntCurPet.Count == 1 && Self.GetValue(GameData.AttrType.AtkMulAmend) == before + 30);
        Complaints.None(server.Log.Failures);
        Complaints.None(server.Log.BrokenRules);
    }

    private void Win() => Player.WaitFor("the result", () =>
    {
        Player.Strike();
        return screen.Shows("CommonBattlePassUI");
    });

    private void Compare() => Player.WaitFor("the server to have reckoned the same", () => InFight(static fight =>
        fight.Fighters.All(fighter => EntityWorld.Instance.GetEntityByID(fighter.Id) is not { } seen || seen.Hp == fighter.Hp)));
}
