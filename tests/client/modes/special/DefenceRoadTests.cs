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

    private Fighter Ward => Fight.Fighters.FirstOrDefault(static fighter => fighter is { Monster: not null, Camp: Practice.Fight.PlayerCamp });

    /// <summary>A foe in sight holds it up. Each gate pays, and so does what is left of it.</summary>
    [Fact]
    public void TheOxPassesItsGatesWhenTheWayIsClear()
    {
        Enter("Escort", InstanceType.Escort);
        Player.WaitFor("foes", () => Foes().Count > 0);
        var (ox, before) = (Ward, Ward.Y);
        Player.Step(90);
        Assert.True(ox.Y - before < 800);

        ox.Attributes[AttrType.MoveSpeed] = 3000;
        Player.WaitFor("the last gate", () =>
        {
            server.Do(() => Foes().ForEach(Fight.Slay));
            return Fight.IsOver;
        }, 60);
        Player.WaitFor("all gates", static () => Manager.Carts == 5);
        Leave();
        Assert.Equal((1, 1), (Manager.GetModeInfo(Protect).todayCanChallengeTimes, Manager.GetModeInfo(Protect).todayChallengeTimes));
        Assert.True(role.Exp > 0 && server.Things.Count(role, 8) > 2);
        server.Do(() => server.Feature<Practice.Vip>().Reward(server.Players[0], 1000, 1));
        Player.WaitFor("entries that one can buy now", static () => Manager.GetModeInfo(Protect).todayCanBuyTimes == 1);
    }

    [Fact]
    public void WhoGivesUpKeepsWhatWasReached()
    {
        Enter("Escort", InstanceType.Escort);
        Player.WaitFor("the ox", () => Ward is not null);
        Ward.Attributes[AttrType.MoveSpeed] = 3000;
        Player.WaitFor("the first gate", () =>
        {
            server.Do(() => Foes().ForEach(Fight.Slay));
            return Manager.Carts > 0;
        }, 60);
        Assert.Equal(0, role.Exp);
        Player.Click("BtnQuit", "BattleUI");
        Player.Click("BtnRight", "GlobalBattleDialogUI");
        Player.WaitFor("the way out", () => Fight is null);
        Assert.True(role.Exp > 0);
    }

    [Fact]
    public void WithTheLampTheFightIsLost()
    {
        Enter("Guard", InstanceType.Defence);
        Player.WaitFor("the lamp", () => Ward is not null);
        server.Do(() => Ward.Attributes[AttrType.Hp] = 1);
        Player.WaitFor("the end", () => Fight.IsOver, 60);
        Leave();
        Assert.Equal(0, role.Exp);
    }

    [Fact]
    public void ThreeDrumsHaveToFall()
    {
        server.Answers.Grows += static (_, sum) => sum.Add(AttrType.Atk, 1_000_000);
        Enter("Attack", InstanceType.Salvation);
        BattleUI.Instance.IsPauseCheck = false;
        BattleUI.Instance.IsInAuto = true;
        Player.WaitFor("the end", () => Fight.IsOver, 100);
        Assert.True(Fight.Seconds < 100);
        Leave();
        Assert.True(role.Exp > 0);
    }

    private List<Fighter> Foes() => [.. Fight.Fighters.Where(static fighter => fighter is { IsDead: false, Camp: Practice.Fight.MonsterCamp })];

    private void Enter(string card, InstanceType type)
    {
        Player.Click("FightType", "TownUI");
        Player.Click("ItemSpecialInstance", "BattleTypeUI");
        Player.Click(card, "SpecialInstanceUI");
        Player.Click("StartBtn", "SpecialInstanceUI");
        Player.WaitFor("the fight", () => (InstanceType?)InstanceManager.CurrentInstanceData?.type == type && screen.Shows("BattleUI") && Fight?.Wave > 0, 40);
    }

    private void Leave()
    {
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"), 40);
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the page that one came from", () => screen.Shows("SpecialInstanceUI") && MySceneManager.Instance.IsSceneExist && !screen.Shows("LoadingUI"), 40);
    }
}
