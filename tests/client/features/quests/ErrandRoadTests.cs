#nullable enable
using Practice;
using static Package.Task.TaskStatus;

namespace Game.Tests;

/// <summary>Errands that come one after another, and groups of small tasks, from the board to their prize.</summary>
[Trait("Takes", "long")]
public sealed class ErrandRoadTests() : TownGame(
    new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 34, Map = Towns.First }, static (server, role) =>
    {
        role.Own<QuestLog>().Main = server.Content.All<GameData.RenWuPeiZhi>().Where(static row => row.taskType == 1).Max(static row => row.id); // all towns are open
    })
{
    private const int Soup = 49011;

    private static MainTaskManager Quests => MainTaskManager.Instance;

    /// <summary>The last of the ten brings more.</summary>
    [Fact]
    public void TheRingGoesRound()
    {
        Assert.Equal((10, 10), (Quests.RingTaskTimes, Quests.RingMaxTimes));
        var exp = Ask(static role => role.Exp);
        for (var left = 10; left > 0; left--)
        {
            Player.WaitFor("an errand", () => Quests.RingTaskTimes == left && Quests.GetTask(Quests.RingTaskId) is { Task.status: TaskReceived });
            Finish(Quests.RingTaskId);
            Player.WaitFor("its reward", () => Quests.RingTaskTimes < left || screen.Shows("TaskDescUI"));
            if (screen.Shows("TaskDescUI")) // it could be paid twice, for diamonds
            {
                Player.Click("BtnGet", "TaskDescUI");
            }
            Player.WaitFor("the next", () => Quests.RingTaskTimes == left - 1);
        }
        Player.WaitFor("what all of them bring", () => CountThings(9) == 1);
        Assert.Equal(0, Quests.RingTaskId);
        Assert.Equal(10, CountThings(Soup));
        Assert.True(Ask(static role => role.Exp) > exp);
        LinkNavigationManager.SystemLink(SystemID.RingTask, true, null);
        Player.WaitFor("the word that they are done", () => Player.Sees(Words.Of(530585)));

        server.Skip(TimeSpan.FromDays(1));
        Player.WaitFor("tomorrow's", () => Quests is { RingTaskTimes: 10, RingTaskId: > 0 });
    }

    [Fact]
    public void AGroupIsTakenDoneAndRewardedAsOne()
    {
        LinkNavigationManager.OpenZeroTaskUI();
        Player.WaitFor("the board", () => screen.Shows("ZeroTaskUI") && !screen.Shows("WaitUI"));
        var before = Quests.ZeroTaskId.ToArray();
        Player.Click("BtnRefresh", "ZeroTaskUI");
        Player.WaitFor("others", () => Quests.ZeroTaskFreeTimes == 2 && !before.SequenceEqual(Quests.ZeroTaskId));
        Player.Click("BtnGet", "ZeroTaskItem2");
        Player.WaitFor("the group", () => State(2) == TaskReceived);
        Player.Step(30);
        Player.Click("BtnGet", "ZeroTaskItem2");
        Player.Click("BtnRight", "DialogBoxUI");
        Player.WaitFor("it to be given up", () => State(2) == TaskCanAccept);
        Player.Step(30);
        Player.Click("BtnGet", "ZeroTaskItem2");
        Player.WaitFor("the group again", () => State(2) == TaskReceived);
        Player.Click("CloseBtn", "ZeroTaskUI");

        var first = Quests.ZeroTaskId[2];
        Player.WaitFor("its first quest", () => Quests.GetTask(first)?.Task.status == TaskReceived);
        Finish(first);
        Player.WaitFor("its second quest", () => Quests.ZeroTaskId[2] != first && Quests.GetTask(Quests.ZeroTaskId[2])?.Task.status == TaskReceived);

        ClientApp.Instance.ReInit();
        screen.EnterTown("ann");
        Assert.True(Quests.RingTaskId > 0); // the errand under way isn't forgotten
        Assert.Equal((TaskReceived, 1), (State(2), Quests.GetTask(Quests.ZeroTaskId[2])!.Task.extParams[5]));
        Finish(Quests.ZeroTaskId[2]);
        Player.WaitFor("the prize", () => State(2) == TaskFinished && Quests.ZeroTaskTimes == 2);
        LinkNavigationManager.OpenZeroTaskUI();
        Player.WaitFor("the stamp", () => Player.Find("imgFinish", "ZeroTaskItem2") is not null);
    }

    private static Package.Task.TaskStatus? State(int slot) => ZeroTaskItem.StateOf(Quests.GetTask(Quests.ZeroTaskId[slot]));

    /// <summary>As if its work had been done.</summary>
    private void Finish(int quest)
    {
        Do((server, _) =>
        {
            if (server.Content.Row<GameData.RenWuPeiZhi>(quest) is { type: 4 or 5 } row)
            {
                server.Players[0].Did(DeedKind.StageWon, row.target[0]);
            }
        });
        if (Quests.GetTask(quest) is { Task.status: TaskReceived } task)
        {
            task.SendFinish();
        }
    }
}
