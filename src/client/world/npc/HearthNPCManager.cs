using GameData;

namespace Game;

/// <summary>The gates that lead out of a town. Some open with the main task.</summary>
public partial class HearthNPCManager : BaseSubSystemManager
{
    private readonly XDict<int, ActorNPC> hearthNPCData = new();

    public static HearthNPCManager Instance { get; } = new();

    /// <summary>Brings the gates in line with the scene and the main task. Those that stay are left alone.</summary>
    public void InitNPC()
    {
        if (MySceneManager.Instance.CurSceneID == 0 || MainTaskManager.Instance.MainTaskId == 0)
        {
            return;
        }
        var open = DataReader<ChuanSongMenNPC>.DataList.Where(IsOpen).Select(row => row.id).ToList();
        var closed = hearthNPCData.Keys.Except(open).ToList();
        open.Where(id => !hearthNPCData.ContainsKey(id)).ToList().ForEach(CreateNPC);
        closed.ForEach(RemoveNPC);
    }

    public void CreateNPC(int hearthDataID)
    {
        RemoveNPC(hearthDataID);
        if (DataReader<ChuanSongMenNPC>.Get(hearthDataID) is { } row)
        {
            hearthNPCData.Add(hearthDataID, NPCManager.Instance.CreateNPC(hearthDataID, row.model, new HearthNPCBehavior(row)));
        }
    }

    public void RemoveNPC(int hearthDataID)
    {
        if (hearthNPCData.TryGetValue(hearthDataID, out var npc))
        {
            hearthNPCData.Remove(hearthDataID);
            NPCManager.Instance.RemoveNPC(npc);
        }
    }

    public void ClearNPC() => hearthNPCData.Keys.ToList().ForEach(RemoveNPC);

    /// <summary>Zero for a gate that isn't there.</summary>
    public Vector3 GetPosition(int hearthDataID) =>
        hearthNPCData.TryGetValue(hearthDataID, out var npc) && npc ? npc.Transform.Position : Vector3.Zero;

    public override void Release() => ClearNPC();

    protected override void AddListener() => Listen<int>(MainTaskManager.EventNames.UpdateTaskId, _ => InitNPC());

    private static bool IsOpen(ChuanSongMenNPC gate) =>
        gate.scene == MySceneManager.Instance.CurSceneID
        && (gate.frontMainTask == 0 || gate.frontMainTask < MainTaskManager.Instance.MainTaskId)
        && gate.position.Count == 3;
}
