using Game;
using Play;

namespace Drive;

/// <summary>
/// The road of the tracker. With the first herb in the hand, the client and the server start anew; the quests must be as they
/// were, and lead on to the end.
/// </summary>
/// <param name="memory">the file in which the first half leaves how far the quests are</param>
internal sealed class QuestsRoad(Person player, DesktopHand hand, Road road, RunningServer server, string memory)
{
    private readonly TrackerRoad tracker = MakeTracker(player, hand, road, server);

    private static bool HasFirstHerb => MainTaskManager.Instance.GetTask(MainTaskManager.Instance.MainTaskId) is CollectTask { Task.count: 1 };

    /// <param name="last">so many quests, without an interruption</param>
    public void Play(int? last)
    {
        road.Launch();
        road.LogIn();
        road.MakeRole();
        if (last is { } count)
        {
            tracker.Play(count);
            return;
        }
        tracker.Play(isFar: () => HasFirstHerb);
        File.WriteAllText(memory, Describe());
    }

    public void ComeBack()
    {
        road.EnterAgain("driver");
        Road.Compare(memory, Describe());
        tracker.Play();
    }

    /// <param name="chosen">the quest to go on with, where it isn't the story</param>
    public static TrackerRoad MakeTracker(Person player, DesktopHand hand, Road road, RunningServer server, Func<int>? chosen = null)
    {
        var fighter = new KeyFighter(player, hand);
        return new TrackerRoad(player, Tell, Learn, isFighting =>
        {
            if (isFighting)
            {
                fighter.Fight(1);
            }
            else
            {
                fighter.Stop();
            }
        })
        {
            Chosen = chosen,
        };

        // Who earns a level beside the story grows as strong as others of it on the way.
        void Learn() => server.Do(server =>
        {
            var (player, level) = (server.Players[0], server.Players[0].Role.Level);
            player.Give(Commands.Experience, 100);
            if (player.Role.Level > level)
            {
                Commands.Strengthen(player);
            }
        });

        void Tell(string quest)
        {
            Console.WriteLine(quest);
            road.Take("quest");
        }
    }

    private static string Describe() => string.Join('\n', MainTaskManager.Instance.TaskMap.Values.Where(task => task.IsActive)
        .Select(task => task.Task).OrderBy(task => task.taskId).Select(task => $"{task.taskId}: {task.status}, {task.count}"));
}
