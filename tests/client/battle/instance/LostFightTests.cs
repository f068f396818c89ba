using GameData;
using Package;
using Practice;
using Role = Practice.Role;

namespace Game.Tests;

/// <summary>Nobody is left before a view that never closes.</summary>
[Trait("Takes", "long")]
public sealed class LostFightTests() : TownGame(
    new Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First, Level = 20 })
{
    private const int Stage = 10201;

    [Fact]
    public void AModeThatThereIsNotLeadsToTheLogin()
    {
        var row = DataReader<FuBenJiChuPeiZhi>.Get(Stage);
        row.type = 0;
        Begin();
        BackToLogin();
        row.type = (int)InstanceType.DungeonElite;
        Assert.Single(screen.TakeErrors());
    }

    [Fact]
    public void AResultThatCanNotBeLeftLeadsToTheLogin()
    {
        Begin();
        screen.Player.WaitFor("the fight", () => screen.Shows("BattleUI"));
        Do((server, _) => server.Players[0].Tell(new EliteBattleResultNty { result = new ChallengeResult { winnerId = 1 } }));
        server.Data.Faults.Deaf = true;
        screen.Player.Click("BtnExit", "CommonBattlePassUI");
        server.Data.Faults.Deaf = false;
        Do((server, _) => server.Players[0].Refuse<EliteExitRes>(Status.BATTLE_FIELD_NOT_FOUND));
        BackToLogin();
        Assert.Single(screen.TakeErrors());
    }

    [Fact]
    public void AWindowOfTheTownThatComesLateDoesNotLieOverTheFight()
    {
        var hasCome = false;
        EventDispatcher.AddListener(SceneManagerEvent.ClearSceneDependentLogic, Ask);
        Begin();
        screen.Player.WaitFor("the fight", () => hasCome && screen.Shows("BattleUI"));
        Assert.False(screen.Shows("PrivilegeUI"));

        void Ask()
        {
            EventDispatcher.RemoveListener(SceneManagerEvent.ClearSceneDependentLogic, Ask);
            UIManagerControl.Instance.OpenUI_Async("PrivilegeUI", _ => hasCome = true);
        }
    }

    [Fact]
    public void TheFightOfAQuestThatIsTakenBackMeanwhileLeadsToTown()
    {
        const int Quest = 234503; // of a guild, which can send its member away
        Do(static (server, _) => server.Feature<Quests>().Hand(server.Players[0], Quest));
        screen.Player.WaitFor("the quest", () => MainTaskManager.Instance.GetTask(Quest) is not null);
        MainTaskManager.Instance.ExecuteTask(MainTaskManager.Instance.GetTask(Quest), false, true);
        screen.Player.WaitFor("the fight", () => screen.Shows("BattleUI"), 60);
        Do(static (server, _) => server.Feature<Quests>().Keep(server.Players[0], Quest));
        screen.Player.WaitFor("the word of it", () => !MainTaskManager.Instance.GetTask(Quest)!.IsActive);
        LocalInstanceHandler.Instance.Finish(true);
        screen.Player.WaitFor("the town", () => screen.Shows("TownUI"));
    }

    private void Begin() => Do((server, _) => server.Feature<Fights>().Begin(new FightPlan(Stage) { Ended = (_, _) => { } }, [.. server.Players]));

    private void BackToLogin()
    {
        screen.Player.WaitFor("the reason", () => screen.Player.Find("BtnConfirm", "DialogBoxUI") is not null);
        screen.Player.Click("BtnConfirm", "DialogBoxUI");
        screen.Player.WaitFor("the login", () => screen.Shows("LoginUI") && !screen.Shows("LoadingUI"));
    }
}
