using Package;

namespace Practice;

/// <summary>How far a role is in the story.</summary>
public sealed class MainLine
{
    public const int First = 100001;

    /// <summary>The one to be done now.</summary>
    public int Task { get; set; } = First;
}

/// <summary>The main line of tasks. What opens in the towns goes by it.</summary>
public sealed class MainTasks : IFeature
{
    public void Register(Answers on) =>
        on.Entered += player => player.Send(new LoginPushTaskInfo { taskInfo = { Current(player.Role) } });

    /// <summary>The current task is done, and the next begins.</summary>
    public static void Advance(Player player, int next)
    {
        var line = player.Role.Own<MainLine>();
        int done = line.Task;
        line.Task = next;
        player.Send(Current(player.Role));
        player.Did(DeedKind.MainTaskDone, done);
    }

    private static Package.Task Current(Role role) => new()
    {
        taskId = role.Own<MainLine>().Task,
        taskType = Package.Task.TaskType.MainTask,
        status = Package.Task.TaskStatus.TaskReceived,
    };
}
