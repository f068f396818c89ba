using GameData;
using Practice;

namespace Game.Tests;

/// <summary>A team goes into the dark, from the daily tasks to its grade.</summary>
[Trait("Takes", "long")]
public sealed class DarkTrialRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 30, Map = Towns.First })
{
    private const int Trial = 12211;
    private const int Forging = 33005;

    /// <summary>An elite to whom not every pet may come along.</summary>
    private const int Choosy = 221;

    private static DarkTrialManager Manager => DarkTrialManager.Instance;

    [Fact]
    public void AFastTeamIsPaidWell()
    {
        Do(static (server, _) => server.Answers.Grows += static (_, sum) => sum.Add(AttrType.HpLmt, 10_000_000));
        EliteInstanceDetailUI.Open(EliteDungeonManager.Instance.EliteDataList.Find(static boss => boss.cfgIDList.Contains(Choosy))!);
        Assert.NotEqual(0, InstanceManagerUI.GetInstanceLimitPetType());
        LinkNavigationManager.SystemLink(SystemID.MultiPVE, true, null);
        Assert.Equal(0, InstanceManagerUI.GetInstanceLimitPetType());
        Player.Click("DarkTrialUIStartBtn", "DarkTrialUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.Click("GoToDungeonBtn", "TeamBasicUI");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DarkTrial && screen.Shows("BattleUI"));
        foreach (var wave in new[] { 1, 2, 3 })
        {
            Player.WaitFor("wave " + wave, () => InFight(fight => fight.Wave == wave && Foes(fight).Count > 0));
            if (wave == 3)
            {
                Player.WaitFor("both", () => InFight(static fight => Foes(fight).Count) == 2);
                CheckMending();
            }
            Player.WaitFor("their end", () => InFight(fight =>
            {
                Foes(fight).ForEach(fight.Slay);
                return fight.IsOver || fight.Wave > wave;
            }));
        }
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the trials", () => screen.Shows("DarkTrialUI") && !screen.Shows("LoadingUI"));
        Assert.Equal((1, 1), (Manager.RemainTimes, Manager.GetInstanceRank(Trial)));
        Assert.True(CountThings(Forging) >= 14);
    }

    /// <summary>Once both have come to where the role stands, one of them gains health, whoever strikes him meanwhile.</summary>
    private void CheckMending()
    {
        var (twin, before) = InFight(static fight =>
        {
            // One of them may stay with the lamp, too far from the other.
            fight.Slay(fight.Fighters.Single(static fighter => fighter is { Monster: not null, Camp: Fight.PlayerCamp }));
            foreach (var friend in fight.Fighters.Where(static fighter => fighter.Camp == Fight.PlayerCamp))
            {
                friend.Attributes[AttrType.Atk] = 0; // or he falls before
            }
            var twin = Foes(fight)[0];
            return (twin.Id, twin.Attributes[AttrType.Hp] = twin.HpLimit / 2);
        });
        Player.WaitFor("his mending", () =>
        {
            var now = InFight(fight => fight.Find(twin).Hp);
            var hasRisen = now > before;
            before = now;
            return hasRisen;
        });
    }
}
