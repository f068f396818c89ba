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
        foreach (var task in mTaskMap.Values.OfType<CollectTask>().Where(task => task.IsActive))
        {
            AddGoods(task, sceneId);
        }
        return GoodsModels;
    }

    private void AddGoods(CollectTask task, int sceneId)
    {
        if (task is TameTask)
        {
            if (task.Task.status == TaskReceived && task.GetGoodsData() is { model: > 0 } animal && animal.scene == sceneId)
            {
                GoodsModels[animal.id] = 0;
            }
            return;
        }
        foreach (var (index, row) in task.GetGoodsDataList().Index().Where(each => each.Item is { model: > 0 } && each.Item.scene == sceneId))
        {
            if (task.Task.status == TaskReceived && index >= task.Task.count)
            {
                GoodsModels[row.id] = 0;
            }
            else if (task.Task.status > TaskReceived || index < task.Task.count)
            {
                GoodsModels.Remove(row.id);
            }
        }
    }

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
