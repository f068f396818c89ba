using GameData;
using static Package.Task.TaskStatus;

namespace Game;

/// <summary>What there is to gather, as far as the main line, the weapons of the gods and the tasks for it have come.</summary>
public partial class MainTaskManager
{
    private const int FirstMainTask = 100000;
    private const int FirstGodWeaponTask = 700000;
    private const int NumbersOfALine = 100000;

    /// <summary>In the current scene, each with its state (<see cref="CollectionNPCStateType"/>).</summary>
    public Dictionary<int, int> GoodsModels { get; } = [];

    private IEnumerable<CollectTask> Gatherings => mTaskMap.Values.OfType<CollectTask>().Where(static task => task.IsActive);

    public void RemoveGoodsById(int id) => GoodsModels.Remove(id);

    public Dictionary<int, int> SelectShowGoods(int sceneId)
    {
        GoodsModels.Clear();
        if (!GetTask(MainTaskId, out var main))
        {
            return GoodsModels;
        }
        var godState = GetTask(GodWeaponTaskId)?.Task.status ?? TaskNotOpen;
        foreach (var row in DataReader<CaiJiPeiZhi>.DataList.Where(row => SelectCollectNPC(sceneId, row, main.Task.status, godState)))
        {
            GoodsModels[row.id] = 0;
        }
        foreach (var row in Gatherings.Where(static task => task is not TameTask).SelectMany(Taken))
        {
            RemoveGoodsById(row.id);
        }
        AddWantedGoods(sceneId);
        return GoodsModels;
    }

    /// <summary>What one task has taken is still there for another one that wants the same.</summary>
    public void AddWantedGoods(int sceneId)
    {
        foreach (var row in Gatherings.SelectMany(task => task.WantedIn(sceneId)))
        {
            GoodsModels.TryAdd(row.id, 0);
        }
    }

    private static IEnumerable<CaiJiPeiZhi> Taken(CollectTask task) =>
        task.Task.status > TaskReceived ? task.GetGoodsDataList() : task.GetGoodsDataList().Take(task.Task.count);

    private bool SelectCollectNPC(int sceneId, CaiJiPeiZhi row, Package.Task.TaskStatus mainState, Package.Task.TaskStatus godState) =>
        row is { model: > 0, type: 1 }
        && row.scene == sceneId
        && (IsInWindow(row, FirstMainTask, MainTaskId, mainState) || IsInWindow(row, FirstGodWeaponTask, GodWeaponTaskId, godState));

    /// <param name="line">the number from which its tasks count</param>
    private static bool IsInWindow(CaiJiPeiZhi row, int line, int current, Package.Task.TaskStatus state)
    {
        if (current < 1 || row.behindMainTask is not [_, var last] || last < line || last >= line + NumbersOfALine || last < current)
        {
            return false;
        }
        return row.frontMainTask is not [var from, var first]
            || first < current
            || (first == current && ((from == 1 && state >= TaskReceived) || (from == 2 && state >= WaitingToClaimPrize)));
    }
}
