using GameData;
using Practice;
using static Package.DefendFightMode.DFMD;

namespace Game.Tests;

/// <summary>The lamp, the ox and the drums, from the hall of battles to their pay.</summary>
[Trait("Takes", "long")]
public sealed class DefenceRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 20, Map = Towns.First })
{
    private static DefendFightManager Manager => DefendFightManager.Instance;

    /// <summary>A foe in sight holds it up. Each gate pays, and so does what is left of it.</summary>
    [Fact]
    public void TheOxPassesItsGatesWhenTheWayIsClear()
    {
        Enter("Escort", InstanceType.Escort);
        Player.WaitFor("foes", () => InFight(static fight => Foes(fight).Count > 0));
        var before = InFight(static fight => Ward(fight).Y);
        Player.Step(90);
        Assert.True(InFight(static fight => Ward(fight).Y) - before < 800);

        InFight(static fight => Ward(fight).Attributes[AttrType.MoveSpeed] = 3000);
        Player.WaitFor("the last gate", () => InFight(static fight =>
        {
            Foes(fight).ForEach(fight.Slay);
            return fight.IsOver;
        }));
        Player.WaitFor("all gates", static () => Manager.Carts == 5);
        Manager.SelectDetailMode = Hold; // as with a new client
        Player.WaitFor("the word of them", () => screen.Shows("CommonBattlePassUI") && Player.Sees(Words.Of(513537, 5)));
        Leave();
        Assert.Equal((1, 1), (Manager.GetModeInfo(Protect).todayCanChallengeTimes, Manager.GetModeInfo(Protect).todayChallengeTimes));
        Assert.True(Ask(static role => role.Exp) > 0 && CountThings(8) > 2);
        Do((server, _) => server.Feature<Practice.Vip>().Reward(server.Players[0], 1000, 1));
        Player.WaitFor("entries that one can buy now", static () => Manager.GetModeInfo(Protect).todayCanBuyTimes == 1);
    }

    [Fact]
    public void WhoGivesUpKeepsWhatWasReached()
    {
        Enter("Escort", InstanceType.Escort);
        Player.WaitFor("the ox", () => InFight(static fight => Ward(fight) is not null));
        InFight(static fight => Ward(fight).Attributes[AttrType.MoveSpeed] = 3000);
        Player.WaitFor("the first gate", () =>
        {
            InFight(static fight => Foes(fight).ForEach(fight.Slay));
            return Manager.Carts > 0;
        });
        Assert.Equal(0, Ask(static role => role.Exp));
        Player.Click("BtnQuit", "BattleUI");
        Player.Click("BtnRight", "GlobalBattleDialogUI");
        Player.WaitFor("the way out", () => InFight(static fight => fight is null));
        Assert.True(Ask(static role => role.Exp) > 0);
    }

    [Fact]
    public void WithTheLampTheFightIsLost()
    {
        Enter("Guard", InstanceType.Defence);
        Player.WaitFor("the lamp", () => InFight(static fight => Ward(fight) is not null));
        InFight(static fight => Ward(fight).Attributes[AttrType.Hp] = 1);
        Player.WaitFor("the end", () => InFight(static fight => fight.IsOver));
        Leave();
        Assert.Equal(0, Ask(static role => role.Exp));
        Assert.False(Manager.IsShowTip); // the page has been looked at
        server.Skip(TimeSpan.FromDays(1));
        Player.WaitFor("the dot for the new entries", static () => Manager.IsShowTip);
    }

    [Fact]
    public void ThreeDrumsHaveToFall()
    {
        Do(static (server, _) => server.Answers.Grows += static (_, sum) => sum.Add(AttrType.Atk, 1_000_000));
        Enter("Attack", InstanceType.Salvation);
        BattleUI.Instance.IsPauseCheck = false;
        BattleUI.Instance.IsInAuto = true;
        Player.WaitFor("the end", () => InFight(static fight => fight.IsOver));
        Assert.True(InFight(static fight => fight.Seconds) < 100);
        Leave();
        Assert.True(Ask(static role => role.Exp) > 0);
    }

    /// <summary>What the player defends.</summary>
    private static Fighter Ward(Fight fight) => fight.Fighters.FirstOrDefault(static fighter => fighter is { Monster: not null, Camp: Fight.PlayerCamp });

    private void Enter(string card, InstanceType type)
    {
        Player.Click("FightType", "TownUI");
        Player.Click("ItemSpecialInstance", "BattleTypeUI");
        Player.Click(card, "SpecialInstanceUI");
        Player.Click("StartBtn", "SpecialInstanceUI");
        Player.WaitFor("the fight", () => (InstanceType?)InstanceManager.CurrentInstanceData?.type == type && screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
    }

    private void Leave()
    {
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the page that one came from", () => screen.Shows("SpecialInstanceUI") && MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI"));
    }
}
