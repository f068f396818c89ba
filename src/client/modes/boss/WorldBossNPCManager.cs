using Package;

namespace Game;

/// <summary>The bosses of the whole server that walk in the scene, by their rows.</summary>
public class WorldBossNPCManager : BaseSubSystemManager
{
    private readonly NPCGroup worldBossNPCData = new();

    public static WorldBossNPCManager Instance { get; } = new();

    public bool ContainsNPC(int id) => worldBossNPCData.Contains(id);

    public void CreateNPC(int dataID, int modelID, Pos pos, int worldBossState)
    {
        if (!ContainsNPC(dataID) && WorldBossManager.GetShiJieBossXinXiByID(dataID) is { } row)
        {
            worldBossNPCData.Create(dataID, modelID, new WorldBossNPCBehavior(dataID, pos, worldBossState, row));
        }
    }

    /// <param name="state">alive or dead</param>
    public void UpdateNPC(int id, int state) => worldBossNPCData.Find(id)?.UpdateState(state);

    /// <summary>It walks there.</summary>
    public void UpdateNPC(int id, Pos pos) => worldBossNPCData.Find(id)?.UpdateState(pos);

    public void RemoveNPC(int id) => worldBossNPCData.Remove(id);

    public void ClearNPC() => worldBossNPCData.Clear();

    public override void Release() => ClearNPC();

    protected override void AddListener()
    {
    }
}
