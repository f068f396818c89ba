using GameData;

namespace Game;

/// <summary>Things to gather in towns. The tasks say which of them are there.</summary>
public partial class CollectionNPCManager : BaseSubSystemManager
{
    private readonly NPCGroup things = new();

    public static CollectionNPCManager Instance { get; } = new();

    /// <summary>Brings them in line with the tasks. One that has been gathered goes by itself.</summary>
    public void InitNPC()
    {
        var tasks = MainTaskManager.Instance;
        if (!MySceneManager.Instance.IsSceneExist || tasks.MainTaskId == 0)
        {
            return;
        }
        foreach (var gone in things.Ids.Where(id => !tasks.GoodsModels.ContainsKey(id) && !IsCollected(id)).ToArray())
        {
            things.Remove(gone);
        }
        foreach (var (id, state) in tasks.GoodsModels.ToArray())
        {
            if (things.Find(id) is { } thing)
            {
                thing.UpdateState((CollectionNPCStateType)state);
            }
            else if (DataReader<CaiJiPeiZhi>.Get(id) is { } row)
            {
                Log.Info("采集模型:" + id);
                things.Create(id, row.model, new CollectionNPCBehavior(row, (CollectionNPCStateType)state));
            }
        }
    }

    public void ClearNPC() => things.Clear();

    public override void Release() => ClearNPC();

    protected override void AddListener()
    {
        Listen(EventNames.RefreshCollect, InitNPC);
        Listen(EventNames.StartCollecting, InitNPC);
        Listen(EventNames.StopCollecting, InitNPC);
        Listen(EventNames.FinishCollecting, InitNPC);
        Listen<int>(CollectionNPCBehavior.OnNPCDieEnd, OnGone);
        Listen<int, int>(SceneManagerEvent.LoadSceneStart, (_, _) => ClearNPC()); // who was broken off in gathering has put them back
    }

    /// <summary>Another task may want the same.</summary>
    private void OnGone(int id)
    {
        things.Remove(id);
        MainTaskManager.Instance.AddWantedGoods(MySceneManager.Instance.CurSceneID);
        InitNPC();
    }

    private bool IsCollected(int id) => things.Find(id)?.GetState() == (int)CollectionNPCStateType.Collected;
}
