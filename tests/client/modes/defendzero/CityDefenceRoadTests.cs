using GameData;
using Practice;

namespace Game.Tests;

/// <summary>The gate of the city has to stand until the time is up, and the city helps.</summary>
[Trait("Takes", "long")]
public sealed class CityDefenceRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 32, Map = Towns.First, Purse = { [Currency.Diamond] = 12 } })
{
    private static DefendZeroManager Manager => DefendZeroManager.Instance;

    private int Count => InFight(static fight => Foes(fight).Count);

    [Fact]
    public void TheCityThrowsWhatItHas()
    {
        Enter();
        Player.WaitFor("foes", () => Count >= 6);
        var before = Count;
        Player.Click("BattleBuffButton0", "BattleUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("fewer of them", () => Count <= before - before / 3);
        Player.WaitFor("its rest", static () => Manager.SkillCountDown.Count == 1 && !NetworkManager.IsUnderWay<Package.DefendZerocityUseSkillReq>());
        Assert.Equal(12, Ask(static role => role.Has(Currency.Diamond)));

        server.Skip(TimeSpan.FromMinutes(1));
        Manager.SendDefendZerocityUseSkillReq(Manager.SkillIds[0]);
        Player.WaitFor("the price", () => Ask(static role => role.Has(Currency.Diamond)) == 12 - Manager.SkillCost);

        InFight(static fight => Gate(fight).Attributes[AttrType.Hp] = Gate(fight).HpLimit * 6 / 10);
        InFight(fight => fight.End(true));
        Leave();
        Assert.Equal(1, Manager.DefendTimes);
        Assert.Equal(9, CountThings(33005)); // the second grade
    }

    [Fact]
    public void WithItsGateTheCityFalls()
    {
        Enter();
        Player.WaitFor("foes", () => Count > 0);
        Assert.True(InFight(static fight =>
        {
            fight.Hurt(Foes(fight)[0], Gate(fight), Gate(fight).Hp);
            return fight.IsOver;
        }));
        Player.WaitFor("the defeat", () => screen.Shows("BattleLoseUI"));
        Assert.Equal(0, CountThings(33005));
    }

    [Theory]
    [InlineData(85, 1)]
    [InlineData(80, 1)]
    [InlineData(79.9, 2)]
    [InlineData(5, 3)]
    public void WhatTheGateHasLeftIsTheGrade(float left, int grade) => Assert.Equal(grade, DefendZeroInstance.Instance.GetRankByBossHpPercentage(left));

    private static Fighter Gate(Fight fight) => fight.Fighters.First(static fighter => fighter is { Monster: not null, Camp: Fight.PlayerCamp });

    private void Enter()
    {
        LinkNavigationManager.SystemLink(SystemID.DefendZero, true, null);
        Player.Click("QuickEnterBtn", "DefendZeroUI");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.Click("GoToDungeonBtn", "TeamBasicUI");
        Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.DefendZero && screen.Shows("BattleUI"));
    }

    private void Leave()
    {
        Player.WaitFor("the result", () => screen.Shows("CommonBattlePassUI"));
        Player.Click("BtnExit", "CommonBattlePassUI");
        Player.WaitFor("the way back", () => InFight(static fight => fight is null) && screen.Shows("DefendZeroUI") && !screen.Shows("LoadingUI"));
    }
}
