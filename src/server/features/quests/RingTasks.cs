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
        on.Entered += player => Give(player, false);
        on.NewDay += (player, _) => GoOn(player, false);
        on.Did += (player, deed) =>
        {
            if (deed.Kind == DeedKind.LevelReached)
            {
                GoOn(player, false);
            }
            else if (deed.Kind == DeedKind.SideTaskDone && IsOfRing(deed.Id))
            {
                Rounds.Count(player, RingTask);
                player.Did(DeedKind.SystemUsed, SystemID.RingTask);
                GoOn(player, true);
            }
        };
    }

    /// <summary>Null until they open.</summary>
    internal OtherData? Counter(Player player) =>
        server.IsOpen(player.Role, SystemID.RingTask) ? new OtherData { taskType = (int)RingTask, taskTimes = Rounds.Left(player, RingTask) } : null;

    private bool IsOfRing(int quest) => server.Content.Row<RenWuPeiZhi>(quest)?.taskType == (int)RingTask;

    private void GoOn(Player player, bool isOnTheWay)
    {
        if (Counter(player) is { } counter)
        {
            QuestRounds.Tell(player, counter);
            Give(player, isOnTheWay);
        }
    }

    /// <param name="isOnTheWay">the player has just done one: the role goes on to the next by itself</param>
    private void Give(Player player, bool isOnTheWay)
    {
        if (Counter(player) is not { taskTimes: > 0 } || player.Role.Own<QuestLog>().Open.Keys.Any(IsOfRing))
        {
            return;
        }

        var quests = server.Content.All<RenWuPeiZhi>()
            .Where(row => row.taskType == (int)RingTask && QuestWork.IsWithinReach(server, player.Role, row)).Select(static row => row.id).ToList();
        if (quests.Count > 0 && isOnTheWay)
        {
            server.Feature<Quests>().Open(player, Choose(player.Role, quests));
        }
        else if (quests.Count > 0)
        {
            server.Feature<Quests>().Hand(player, Choose(player.Role, quests));
        }
    }

    /// <summary>Who knows few towns gets what he did longest ago.</summary>
    private int Choose(Role role, List<int> quests)
    {
        var recent = role.Own<RecentErrands>().Quests;
        var others = quests.Except(recent).ToList();
        int quest = others.Count > 0 ? others[server.Random.Next(others.Count)] : quests.MinBy(recent.IndexOf);
        recent.Remove(quest);
        recent.Add(quest);
        recent.RemoveRange(0, Math.Max(0, recent.Count - Memory));
        return quest;
    }
}

public sealed class RecentErrands
{
    public List<int> Quests { get; set; } = [];
}
