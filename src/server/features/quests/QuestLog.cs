namespace Practice;

/// <summary>The quests of a role.</summary>
public sealed class QuestLog
{
    /// <summary>The current quest of the story; those before it are done. 0 before the first.</summary>
    public int Main { get; set; }

    /// <summary>By number. The last quest of the story stays when it is done.</summary>
    public Dictionary<int, QuestState> Open { get; set; } = [];

    /// <summary>Quests beside the story that were handed in.</summary>
    public HashSet<int> Done { get; set; } = [];

    /// <summary>The quest that was handed in last, by its kind.</summary>
    public Dictionary<Package.Task.TaskType, int> Last { get; set; } = [];
}

public sealed class QuestState
{
    public Package.Task.TaskStatus Status { get; set; } = Package.Task.TaskStatus.TaskNotOpen;

    /// <summary>How much of it is done, where the server counts.</summary>
    public int Count { get; set; }

    /// <summary>What the quest belongs to, for quests that stand for more than themselves; none for others.</summary>
    public List<int> Params { get; set; } = [];
}
