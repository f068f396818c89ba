using System.Text.Json;
using GameData;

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
    private static int CapCount(int taskId, int count)
    {
        var most = GameTables.Instance.Row<RenWuPeiZhi>(taskId) switch
        {
            { type: 4 or 5, target: [.., var amount] and { Count: 2 or 3 } } => amount,
            { type: 2, target: [.., var amount] } => amount,
            _ => 0,
        };
        return Math.Min(count, Math.Max(most - 1, 0));
    }
}
