using GameData;

namespace Game;

/// <summary>A task of the role: how it stands, and what the tables say of it.</summary>
public class BaseTask(Package.Task task)
{
    public Package.Task Task { get; set; } = task;

    /// <summary>Null for a task that the tables don't know.</summary>
    public RenWuPeiZhi? Data { get; } = DataReader<RenWuPeiZhi>.Contains(task.taskId) ? DataReader<RenWuPeiZhi>.Get(task.taskId) : null;
}
