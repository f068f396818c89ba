using System.Text.Json;

namespace Game;

/// <summary>What only the client counts, kills and things gathered, is kept on the device until the task is done.</summary>
public partial class MainTaskManager
{
    /// <summary>Whose tasks these are: at their release the role itself may be gone.</summary>
    private long mPlayerID;

    /// <summary>Also when the game goes to the background, where it may end.</summary>
    public void SaveTaskCounts()
    {
        if (mPlayerID != 0)
        {
            var counts = mTaskMap.Values.Where(task => task.Data?.type is 2 or 4 or 5).SelectMany(task => new[] { task.Task.taskId, task.Task.count });
            LocalStorage.SetString(mPlayerID + "TaskCounts", JsonSerializer.Serialize(counts));
        }
    }

    /// <returns>by task; null when nothing was kept that can be read</returns>
    private Dictionary<int, int>? ReadTaskCounts()
    {
        mPlayerID = EntityWorld.Instance.EntSelf?.ID ?? 0;
        try
        {
            var numbers = JsonSerializer.Deserialize<int[]>(LocalStorage.GetString(mPlayerID + "TaskCounts", "[]")) ?? [];
            return numbers.Chunk(2).Where(pair => pair.Length == 2).DistinctBy(pair => pair[0]).ToDictionary(pair => pair[0], pair => pair[1]);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>The last one is always done anew: only that tells the server.</summary>
    private void CapCount(Package.Task record)
    {
        var most = GetTask(record.taskId)?.Data is { } row ? row.type switch
        {
            4 or 5 when row.target.Count is 2 or 3 => row.target[^1],
            2 => row.target.LastOrDefault(),
            _ => 0,
        } : 0;
        if (record.count >= most)
        {
            record.count = Math.Max(most - 1, 0);
        }
    }
}
