using GameData;

namespace Game;

/// <summary>Things to gather in towns. The tasks say which of them are there.</summary>
public partial class CollectionNPCManager : BaseSubSystemManager
{
    private readonly XDict<int, ActorNPC> collectionNPCData = new();

    public static CollectionNPCManager Instance { get; } = new();

    /// <summary>Brings them in line with the tasks. One that has been gathered goes by itself.</summary>
    public void InitNPC()
    {
        var tasks = MainTaskManager.Instance;
        if (MySceneManager.Instance.CurSceneID == 0 || tasks.MainTaskId == 0)
        {
            return;
        }
        var gone = collectionNPCData.Keys.FindAll(id => !tasks.GoodsModels.ContainsKey(id) && !IsCollected(id));
        foreach (var (id, state) in tasks.GoodsModels.ToArray())
        {
            Log.Info("采集模型:" + id);
            if (collectionNPCData.ContainsKey(id))
            {
                UpdateNPC(id, (CollectionNPCStateType)state);
            }
            else
            {
                CreateNPC(id, (CollectionNPCStateType)state);
            }
        }
        gone.ForEach(RemoveNPC);
    }

    public void CreateNPC(int collectionDataID, CollectionNPCStateType state)
    {
        RemoveNPC(collectionDataID);
        if (DataReader<CaiJiPeiZhi>.Get(collectionDataID) is { } row)
        {
            collectionNPCData.Add(collectionDataID, NPCManager.Instance.CreateNPC(collectionDataID, row.model, new CollectionNPCBehavior(row, state)));
        }
    }

    public void UpdateNPC(int npcDataID, CollectionNPCStateType state)
    {
        if (collectionNPCData.TryGetValue(npcDataID, out var npc))
        {
            npc.UpdateState(state);
        }
    }

    public void RemoveNPC(int npcDataID)
    {
        if (collectionNPCData.TryGetValue(npcDataID, out var npc))
        {
            collectionNPCData.Remove(npcDataID);
            NPCManager.Instance.RemoveNPC(npc);
        }
    }

    public void ClearNPC() => collectionNPCData.Keys.ToList().ForEach(RemoveNPC);

    public override void Release() => ClearNPC();

    protected override void AddListener()
    {
        Listen(MainTaskManager.EventNames.RefreshCollect, InitNPC);
        Listen(MainTaskManager.EventNames.StartCollecting, InitNPC);
        Listen(MainTaskManager.EventNames.StopCollecting, InitNPC);
        Listen(MainTaskManager.EventNames.FinishCollecting, InitNPC);
        Listen<int>(CollectionNPCBehavior.OnNPCDieEnd, RemoveNPC);
    }

    private bool IsCollected(int id) => collectionNPCData[id].GetState() == (int)CollectionNPCStateType.Collected;
}
