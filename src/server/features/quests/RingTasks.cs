using Game;
using GameData;
using static Package.Task.TaskType;

namespace Practice;

/// <summary>Errands, one after another, as many as a day has.</summary>
public sealed class RingTasks(PracticeServer server) : IFeature
{
    /// <summary>So many others come before the same one comes again.</summary>
    private const int Memory = 8;

    private QuestRounds Rounds => server.Feature<QuestRounds>();

    public void Register(Answers on)
    {
        on.Entered += GoOn;
        on.NewDay += (player, _) => GoOn(player);
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                GoOn(player);
            }
            else if (deed.Kind == DeedKind.SideTaskDone && IsOfRing(deed.Id))
            {
                Rounds.Count(player, RingTask);
                player.Did(DeedKind.SystemUsed, SystemID.RingTask);
                GoOn(player);
            }
        };
    }

    private bool IsOfRing(int quest) => server.Content.Row<RenWuPeiZhi>(quest)?.taskType == (int)RingTask;

    private void GoOn(Player player)
    {
        if (!server.IsOpen(player.Role, SystemID.RingTask))
        {
            return;
        }

        Rounds.Tell(player, RingTask);
        if (Rounds.Left(player, RingTask) > 0 && !player.Role.Own<QuestLog>().Open.Keys.Any(IsOfRing))
        {
            var recent = player.Role.Own<RecentErrands>().Quests;
            var quests = server.Content.All<RenWuPeiZhi>().Where(row => row.taskType == (int)RingTask && !recent.Contains(row.id)).ToList();
            int quest = quests[server.Random.Next(quests.Count)].id;
            recent.Add(quest);
            recent.RemoveRange(0, Math.Max(0, recent.Count - Memory));
            server.Feature<Quests>().Open(player, quest);
        }
    }
}

public sealed class RecentErrands
{
    public List<int> Quests { get; set; } = [];
}
