#nullable enable
using Practice;
using static Package.Task.TaskStatus;

namespace Game.Tests;

/// <summary>Quests played from the tracker, with the server's word at every step.</summary>
[Trait("Takes", "long")]
public sealed class QuestRoadTests : IDisposable
{
    private readonly PracticeServer server = new();
    private readonly Practice.Role role = new() { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First };
    private readonly GameScreen screen;
    private readonly Play.Person player;

    public QuestRoadTests()
    {
        server.World.Roles.Add(role);
        server.Start();
        screen = new GameScreen(server);
        player = screen.Player;
        screen.EnterTown("ann");
    }

    public void Dispose()
    {
        screen.Dispose();
        server.Dispose();
    }

    /// <summary>A press on the tracker, and the role walks, talks and is rewarded; the next quest follows.</summary>
    [Fact]
    public void ATalkLeadsFromTheTrackerToTheReward()
    {
        var quest = role.Own<QuestLog>().Main;
        var exp = role.Exp;
        player.WaitFor("the quest to take itself", () => MainTaskManager.Instance.GetTask(quest)?.Task.status == TaskReceived);
        player.Click(quest.ToString());
        player.WaitFor("the talk", () => screen.Shows("TalkUI"), 40);
        Assert.False(screen.Shows("TownUI"));
        ReadTalk();
        player.WaitFor("the reward", () => screen.Shows("TaskDescUI"));
        Assert.True(screen.Shows("TownUI"));
        player.Step(15); // presses that still belong to the talk don't count
        player.Click("BtnGet", "TaskDescUI");
        player.WaitFor("the next quest", () => MainTaskManager.Instance.MainTaskId > quest);
        Assert.NotEqual(exp, role.Exp);
        Assert.True(MainTaskManager.Instance.IsFinishedTask(quest));
        Assert.Empty(screen.Errors);
    }

    private void ReadTalk()
    {
        player.WaitFor("the end of the talk", () =>
        {
            if (player.Find("Next", "TalkUI") is { } next)
            {
                player.Click(next);
            }
            return !screen.Shows("TalkUI");
        });
    }
}
