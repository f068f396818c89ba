using Practice;

namespace Game.Tests;

/// <summary>A player goes through the survival challenge: home with the reward, on with the wounds, down in the next stage.</summary>
[Trait("Takes", "long")]
public sealed class SurvivalRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 20, VipLevel = 2, Purse = { [Currency.Diamond] = 100 } },
    static (_, role) => role.Own<VipState>().CardUntil = int.MaxValue)
{
    private static SurvivalManager Manager => SurvivalManager.Instance;

    [Fact]
    public void BossesPayAndTheDaySeesEachStageOnce()
    {
        Enter();
        Assert.Equal((1, 1), (InFight(static fight => fight.Wave), Manager.BattleCurrentStage));
        BeatStage();
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("the next stage", () => Manager.BattleCurrentStage == 2 && InFight(static fight => fight.Wave) == 6);
        screen.Player.Step(2);
        Assert.True(BattleBlackboard.Instance.HasSetBoss && screen.Player.Find("Boss", "BattleUI") is null);
        BeatStage();
        screen.Player.Click("BtnLeft", "DialogBoxUI");
        Leave("CommonBattlePassUI");
        Assert.Equal((3, 1), (Manager.StageCurr, Manager.ScInfo.challengeTime));

        Enter();
        Assert.Equal(11, InFight(static fight => fight.Wave));
        InFight(fight => fight.End(false));
        Leave("BattleLoseUI");
        Assert.Equal((3, 0), (Manager.StageCurr, Manager.ScInfo.challengeTime));
        screen.Player.Drag(screen.Player.Find("DifficultyList", "SurvivalChallengeUI")!, new(0, -110));
        screen.Player.WaitFor("another stage", () => screen.Player.WordsOf("Text", "SelectRoot") != "3");
        var looked = screen.Player.WordsOf("Text", "SelectRoot");
        screen.Player.Click("ButtonBuyTimes", "SurvivalChallengeUI");
        screen.Player.Click("BtnRight", "DialogBoxUI");
        screen.Player.WaitFor("another entry", () => Manager.ScInfo.challengeTime == 1);
        Assert.Equal(looked, screen.Player.WordsOf("Text", "SelectRoot"));
        screen.Player.Click("ButtonRank", "SurvivalChallengeUI");
        screen.Player.WaitFor("the ranking", () => screen.Player.FindText("Ann", "SCRankingListUI") is not null);
    }

    private void Enter()
    {
        if (!screen.Shows("SurvivalChallengeUI"))
        {
            screen.Player.Click("FightType", "TownUI");
            screen.Player.Click("ItemSC", "BattleTypeUI");
        }
        screen.Player.Click("SCButton", "SurvivalChallengeUI");
        screen.Player.WaitFor("the fight", () => InstanceManager.CurrentInstanceType == InstanceType.SurvivalChallenge && screen.Shows("BattleUI") && InFight(static fight => fight?.Wave > 0));
    }

    private void BeatStage() => screen.Player.WaitFor("the question", () =>
    {
        InFight(fight => fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(fight.Slay));
        return screen.Shows("DialogBoxUI");
    });

    private void Leave(string result)
    {
        screen.Player.WaitFor("the result", () => screen.Shows(result));
        screen.Player.Step(30);
        screen.Player.Click("BtnExit", result);
        screen.Player.WaitFor("the town", () => MySceneManager.Instance.IsSceneExist && !InstanceManager.IsCurrentInBattle && !screen.Shows("LoadingUI"));
    }
}
