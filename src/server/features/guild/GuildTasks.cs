using static Package.Task.TaskType;

namespace Practice;

/// <summary>Errands for a guild. A member takes a turn of some, and the guild gains by the last of them.</summary>
public sealed class GuildTasks(PracticeServer server) : IFeature
{
    private Guilds Guilds => server.Feature<Guilds>();

    public void Register(Answers on) => on.Did += (player, deed) =>
    {
        if (deed.Kind == DeedKind.SideTaskDone && IsOfGuild(deed.Id) && IsBusy(player.Role))
        {
            GoOn(player);
        }
    };

    public static bool IsBusy(Role role) => role.Own<GuildTurn>().Left > 0;

    internal static OtherData Counter(Player player) => new() { taskType = (int)GuildTask, taskTimes = player.Role.Own<GuildTurn>().Left };

    /// <summary>Throws the `Refusal` where nobody has anything to do.</summary>
    internal void Begin(Player player)
    {
        if (IsBusy(player.Role))
        {
            throw new Refusal(Status.GUILD_TASK_HAS_ACCEPT);
        }
        if (Choose(player.Role) is not { } quest)
        {
            throw new Refusal(Status.GUILD_REACH_MAX_TASK_COUNT);
        }

        player.Role.Own<GuildTurn>().Left = Math.Max(1, Guilds.Setting("TaskNum"));
        Tell(player);
        server.Feature<Quests>().Hand(player, quest);
    }

    /// <summary>Whoever leaves his guild has nothing more to do for it.</summary>
    internal void Stop(Role role)
    {
        role.Own<GuildTurn>().Left = 0;
        foreach (int quest in role.Own<QuestLog>().Open.Keys.Where(IsOfGuild).ToList())
        {
            if (server.Playing(role.Id) is { } player)
            {
                server.Feature<Quests>().Keep(player, quest); // gone from the tracker, too
                Tell(player);
            }
            Quests.Drop(role, quest);
        }
    }

    private bool IsOfGuild(int quest) => server.Content.Row<RenWuPeiZhi>(quest)?.taskType == (int)GuildTask;

    private void GoOn(Player player)
    {
        var turn = player.Role.Own<GuildTurn>();
        turn.Left--;
        Tell(player);
        if (turn.Left > 0 && Choose(player.Role) is { } next)
        {
            server.Feature<Quests>().Open(player, next);
            return;
        }

        turn.Left = 0;
        player.Did(DeedKind.SystemUsed, SystemID.Guild);
        if (Guilds.Of(player.Role) is { } guild)
        {
            Guilds.Reward(guild, player.Role, "TaskReward");
        }
    }

    /// <summary>Not the same twice running; null where none is within reach.</summary>
    private int? Choose(Role role)
    {
        var turn = role.Own<GuildTurn>();
        var quests = server.Content.All<RenWuPeiZhi>()
            .Where(row => row.taskType == (int)GuildTask && row.id != turn.Last && QuestWork.IsWithinReach(server, role, row)).Select(static row => row.id).ToList();
        return quests.Count == 0 ? null : turn.Last = server.Random.Pick(quests);
    }

    private static void Tell(Player player) => QuestRounds.Tell(player, Counter(player));
}

public sealed class GuildTurn
{
    /// <summary>Errands, with the one at hand.</summary>
    public int Left { get; set; }
    public int Last { get; set; }
}
