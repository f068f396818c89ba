#nullable enable
using Practice;
using static Package.Task.TaskStatus;

namespace Game.Tests;

/// <summary>Quests played from the tracker, with the server's word at every step.</summary>
[Trait("Takes", "long")]
public sealed class QuestRoadTests : IDisposable
{
    private const int Shoe = 37001;

    private readonly RunningServer server = new();
    private GameScreen screen = null!;

    private Play.Person Player => screen.Player;

    private static MainTaskManager Quests => MainTaskManager.Instance;

    private static BaseTask Quest => Quests.GetTask(Quests.MainTaskId)!;

    public void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    /// <summary>A press on the tracker, or on whom it names, and the role walks, talks and is rewarded; the next quest follows.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ATalkLeadsToTheReward(bool isByTracker)
    {
        Enter();
        var (quest, exp) = Ask(static role => (role.Own<QuestLog>().Main, role.Exp));
        Player.WaitFor("the quest to take itself", () => Quest.Task.status == TaskReceived);
        if (isByTracker)
        {
            Player.Click(quest.ToString());
        }
        else
        {
            EventDispatcher.Broadcast(TaskNPCBehavior.OnSeleteNPC, Quest.Targets![0]);
        }
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        Assert.False(screen.Shows("TownUI"));
        ReadOn();
        Player.WaitFor("the reward and the next quest", () => Quests.MainTaskId > quest);
        Assert.True(screen.Shows("TownUI"));
        Assert.NotEqual(exp, Ask(static role => role.Exp));
        Assert.True(Quests.IsFinishedTask(quest));
    }

    /// <summary>Whom the role comes to meanwhile waits until it is closed.</summary>
    [Theory]
    [InlineData("FightType", "BattleTypeUI", "BtnBack")]
    [InlineData("SystemOpenProgressUIBG", "SystemOpenDescUI", "CloseBtn")]
    public void AWindowOpenedOnTheWayIsLeftToThePlayer(string button, string window, string closer)
    {
        Enter();
        Player.WaitFor("the quest to take itself", () => Quest.Task.status == TaskReceived);
        Player.Click(Quests.MainTaskId.ToString());
        Player.Click(button);
        Player.WaitFor("the end of the way", () => EntityWorld.Instance.EntSelf is { IsNavigating: false });
        Player.Step(90);
        Assert.Equal((true, false), (screen.Shows(window), screen.Shows("TalkUI")));
        Player.Click(closer);
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        ReadOn();
    }

    /// <summary>Also while its pictures are still being loaded.</summary>
    [Fact]
    public void AWindowOpenedOnArrivalIsLeftToThePlayer()
    {
        Enter();
        Player.WaitFor("the quest to take itself", () => Quest.Task.status == TaskReceived);
        UIManagerControl.Instance.OpenUI_Async("EquipDetailedUI");
        Assert.False(screen.Shows("EquipDetailedUI"));
        EventDispatcher.Broadcast(TaskNPCBehavior.OnEnterNPC, Quest.Targets![0]);
        Player.WaitFor("the window", () => screen.Shows("EquipDetailedUI"));
        Player.Step(90);
        Assert.False(screen.Shows("TalkUI"));
        Player.Press(Key.Escape);
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        ReadOn();
    }

    /// <summary>What has been gathered before a new login needn't be gathered again.</summary>
    [Fact]
    public void AShoeSavesTheWayAndNothingGatheredIsLost()
    {
        var herbs = Find(AreHerbs).id;
        Enter(herbs, static (server, role) => server.Things.Give(role, Shoe));
        Player.Click("btnFlyShoe");
        Player.WaitFor("hands at the herb", () => EntityWorld.Instance.ActSelf is { CurActionStatus: ActionStatusName.COLLECT_CITY });
        Player.WaitFor("the first herb", () => Quest.Task.count == 1);
        Assert.Equal(0, BackpackManager.Instance.OnGetGoodCount(Shoe));
        Player.WaitFor("the way to the next", () => EntityWorld.Instance.EntSelf is { IsNavigating: true });

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Assert.Equal((TaskReceived, 1), (Quest.Task.status, Quest.Task.count));
        Player.Click(herbs.ToString());
        Player.WaitFor("the last herb", () => Quest.Task.status == WaitingToClaimPrize);
    }

    [Fact]
    public void AHerbGrowsAgainForAnotherQuestThatWantsIt()
    {
        var herbs = Find(AreHerbs);
        var other = Find(row => row is { taskType: 2, type: 2 } && row.target.SequenceEqual(herbs.target));
        Enter(herbs.id, (_, role) => role.Own<QuestLog>().Open[other.id] = new QuestState { Status = TaskReceived });
        Player.Click(herbs.id.ToString());
        Player.WaitFor("the first herb", () => Quest.Task.count == 1);
        Player.Step(120);
        var herb = NPCManager.Instance.NPCLogicList.Find(npc => npc.Name == herbs.target[0].ToString());
        Assert.Equal((int)CollectionNPCStateType.Normal, herb?.GetState());
    }

    /// <summary>Who goes for something else leaves the herb where it is.</summary>
    [Fact]
    public void AnotherQuestEndsTheGathering()
    {
        var tale = Find(static row => row is { taskType: 2, type: 1 });
        Enter(Find(AreHerbs).id, (_, role) => role.Own<QuestLog>().Open[tale.id] = new QuestState { Status = TaskReceived });
        Player.Click(Quests.MainTaskId.ToString());
        Player.WaitFor("the first herb", () => Quest is CollectTask { IsCollecting: true });
        Player.Click(tale.id.ToString());
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        Assert.Equal(0, Quest.Task.count);
        ReadOn();
    }

    [Fact]
    public void TheLastBlowOfAFightAndWhatItHasBroughtAreSeen()
    {
        var fight = Find(static row => row is { taskType: 1, type: 4 });
        var count = fight.target[2];
        Enter(fight.id, static (_, role) => role.Level = 20);
        Player.Click(fight.id.ToString());
        Player.WaitFor("the fight", () => Player.Find("BtnAuto", "BattleUI") is not null);
        Player.Click("BtnAuto", "BattleUI");
        Player.WaitFor("the last blow", () => Quest.Task.count == count);
        Player.Step(30);
        Assert.NotNull(Player.Find("Progress", "TaskProgressUI"));
        Player.WaitFor("the town", () => screen.Shows("TownUI"));
    }

    [Fact]
    public void AShoeLeadsIntoTheFightThatAnotherTownAsksFor()
    {
        var fight = Find(row => row is { taskType: 1, type: 4 } && SceneOf(row.instanceNpc) != Towns.First);
        Enter(fight.id, static (server, role) =>
        {
            role.Level = 40;
            server.Things.Give(role, Shoe);
        });
        Player.Click("btnFlyShoe");
        Player.WaitFor("the fight", () =>
        {
            ReadOnAboutTown();
            return screen.Shows("BattleUI");
        });
        var (who, place) = (server.Ask(server => server.Content.Row<GameData.NPC>(fight.instanceNpc)!.position), Ask(static role => new Vector2(role.X, role.Y)));
        Assert.True(Vector2.Distance(place, new Vector2(who[0], who[2])) > 50, $"{place}"); // not inside him
    }

    /// <summary>The key goes down before the role lands.</summary>
    [Fact]
    public void WhoSteersOnAfterAFlightCanFlyAgain()
    {
        Enter(Find(static row => row is { taskType: 1, type: 1 }).id, static (server, role) => server.Things.Give(role, Shoe, 2));
        Player.Click("btnFlyShoe");
        Player.Press(Key.S, 150);
        Assert.False(screen.Shows("TalkUI"));
        Player.Click("btnFlyShoe");
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        ReadOn();
    }

    /// <summary>Neither the way to another town nor what a quest was about to do by itself takes him from whom he has chosen.</summary>
    [Fact]
    public void WhoChoosesSomebodyOnTheWayToAnotherTownStays()
    {
        var far = Find(row => row.type == 1 && SceneOf(row.target[0]) != Towns.First);
        Enter(far.id);
        Player.Click(far.id.ToString());
        Player.WaitFor("the bar", () => screen.Shows("TownCountdownUI"));
        EventDispatcher.Broadcast(TaskNPCBehavior.OnSeleteNPC, DataReader<GameData.NPC>.DataList.First(static row => row.scene == Towns.First && row.word.Count > 0).id);
        Player.WaitFor("his words", () => screen.Shows("TalkUI"));
        Assert.False(screen.Shows("TownCountdownUI"));
        ReadOn();
    }

    /// <summary>He has a word in the talk, and is back at his place after it.</summary>
    [Fact]
    public void WhoIsLedSomewhereIsStillThereWhenTheyTalk()
    {
        var escort = Find(static row => row is { taskType: 1, type: 3 });
        var led = escort.target[0];
        Enter(escort.id, (_, role) => role.Map = SceneOf(led));
        Player.WaitFor("the town behind its introduction", () =>
        {
            ReadOnAboutTown();
            return Player.Find(escort.id.ToString()) is { } line && Play.Person.IsWithinReach(line);
        });
        Player.Click(escort.id.ToString());
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        Assert.True(TaskNPCManager.Instance.TaskNPCData.Contains(led));
        ReadOn();
        Player.Click("BtnGet", "TaskDescUI");
        Player.WaitFor("the next quest", () => Quests.MainTaskId > escort.id);
        Assert.NotEqual((int)WalkingNPCStateType.Follow, TaskNPCManager.Instance.TaskNPCData.Find(led)?.GetState());
    }

    /// <summary>A guide that waits behind one of the town's cards doesn't keep the reward from coming.</summary>
    [Fact]
    public void TheRewardComesBeforeWhatTheTownProposes()
    {
        var fight = Find(static row => row is { taskType: 1, type: 4, quickComplete: not 1 }).id;
        Enter(fight, (_, role) => (role.Level, role.Own<QuestLog>().Open[fight].Status) = (5, WaitingToClaimPrize));
        EventDispatcher.Broadcast(EventNames.OpenGrowUpPlanRecommendTip);
        Player.WaitFor("the card", () => Player.Find("BtnReplace", "GrowupPlanRecommendRegion") is not null);
        Player.Click(fight.ToString());
        Player.WaitFor("the talk", () => screen.Shows("TalkUI"));
        ReadOn();
        Player.Click("BtnGet", "TaskDescUI");
        Player.WaitFor("the next quest", () => Quests.MainTaskId > fight);
    }

    private static bool AreHerbs(GameData.RenWuPeiZhi row) => row is { taskType: 1, type: 2 };

    private GameData.RenWuPeiZhi Find(Func<GameData.RenWuPeiZhi, bool> fits) => server.Ask(server => server.Content.All<GameData.RenWuPeiZhi>().First(fits));

    private int SceneOf(int person) => server.Ask(server => server.Content.Row<GameData.NPC>(person)!.scene);

    private T Ask<T>(Func<Practice.Role, T> ask) => server.Ask(server => ask(server.Players[0].Role));

    private void ReadOn() => Player.WaitFor("the end of the talk", () =>
    {
        if (Player.Find("Next", "TalkUI") is { } next)
        {
            Player.Click(next);
        }
        return !screen.Shows("TalkUI");
    });

    /// <summary>Who comes for the first time is told about it.</summary>
    private void ReadOnAboutTown()
    {
        if (Player.Find("btnClose", "SubtitlesUI") is { } next)
        {
            Player.Click(next);
        }
    }

    /// <param name="quest">the one that the role has; 0 for the story's first</param>
    private void Enter(int quest = 0, Action<PracticeServer, Practice.Role>? prepare = null)
    {
        server.Do(server =>
        {
            var role = new Practice.Role { Id = 90001, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First };
            if (quest > 0)
            {
                role.Own<QuestLog>().Main = quest;
                role.Own<QuestLog>().Open[quest] = new QuestState { Status = TaskReceived };
            }
            prepare?.Invoke(server, role);
            server.World.Roles.Add(role);
        });
        server.Start();
        screen = new GameScreen(server);
        screen.EnterTown("ann");
        Player.WaitFor("the town behind the chapter's card", () => screen.Shows("TownUI") && !screen.Shows("ChapterUI"));
        Player.Step(5);
    }
}
