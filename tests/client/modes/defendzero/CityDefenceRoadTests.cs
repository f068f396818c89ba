using GameData;
using Practice;

namespace Game.Tests;

/// <summary>The gate of the city has to stand until the time is up, and the city helps.</summary>
[Trait("Takes", "long")]
public sealed class CityDefenceRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 32, Map = Towns.First, Purse = { [Currency.Diamond] = 12 } })
{
    private static DefendZeroManager Manager => DefendZeroManager.Instance;

    private Fighter Gate => Fight.Fighters.FirstOrDefault(static fighter => fighter is { Monster: not null, Camp: Practice.Fight.PlayerCamp });

    [Fact]
    public void TheCityThrowsWhatItHas()
    {
        Enter();
        Player.WaitFor("foes", () => Foes >= 6);
        var before = Foes;
        Player.Click("BattleBuffButton0", "BattleUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("fewer of them", () => Foes <= before - before / 3);
        Player.WaitFor("its rest", () => Manager.SkillCountDown.Count == 1);
        Assert.Equal(12, role.Has(Currency.Diamond));

        server.Skip(TimeSpan.FromMinutes(1));
        Manager.SendDefendZerocityUseSkillReq(Manager.SkillIds[0]);
        Player.WaitFor("the price", () => role.Has(Currency.Diamond) == 12 - Manager.SkillCost);

        server.Do(() => Gate.Attributes[AttrType.Hp] = Gate.HpLimit * 6 / 10);
        server.Do(() => Fight.End(true));
        Leave();
        Assert.Equal(1, Manager.DefendTimes);
        Assert.Equal(9, server.Things.Count(role, 33005)); // the second grade
    }

    [Fact]
    public void WithItsGateTheCityFalls()
    {
        Enter();
        Player.WaitFor("foes", () => Foes > 0);
        server.Do(() => Fight.Hurt(Fight.Fighters.First(static fighter => fighter.Camp == Practice.Fight.MonsterCamp), Gate, Gate.Hp));
        Assert.True(Fight.IsOver);
        Player.WaitFor("the defeat", () => screen.Shows("BattleLoseUI"), 40);
        Assert.Equal(0, server.Things.Count(role, 33005));
    }

    [Theory]
    [InlineData(85, 1)]
    [InlineData(80, 1)]
    [InlineData(79.9, 2)]
    [InlineData(5, 3)]
    public void WhatTheGateHasLeftIsTheGrade(float left, int grade) => Assert.Equal(grade, DefendZeroInstance.Instance.GetRankByBossHpPercentage(left));

    private int Foes => Fight.Fighters.Count(static fighter => fighter is { IsDead: false, Camp: Practice.Fight.MonsterCamp });

    private void Enter()
    {
        LinkNavigationManager.SystemLink(SystemID.DefendZero, true, null);
        Player.Click("QuickEnterBtn", "DefendZeroUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.Click("GoToDungeonBtn", "TeamBasicUI");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DefendZero && screen.Shows("BattleUI"), 60);
    }

    private void Leave()
    {
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"), 40);
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the way back", () => Fight is null && screen.Shows("DefendZeroUI") && !screen.Shows("LoadingUI"), 40);
    }
}
