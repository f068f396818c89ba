using GameData;

namespace Game;

/// <summary>The gates that lead out of a town. Some open with the main task.</summary>
public partial class HearthNPCManager : BaseSubSystemManager
{
    private readonly NPCGroup gates = new();

    public static HearthNPCManager Instance { get; } = new();

    /// <summary>Brings the gates in line with the scene and the main task. Those that stay are left alone.</summary>
    public void InitNPC()
    {
        if (!MySceneManager.Instance.IsSceneExist || MainTaskManager.Instance.MainTaskId == 0)
        {
            return;
        }
        var open = DataReader<ChuanSongMenNPC>.DataList.FindAll(IsOpen);
        foreach (var closed in gates.Ids.Except(open.Select(row => row.id)).ToArray())
        {
            gates.Remove(closed);
        }
        foreach (var row in open.Where(row => !gates.Contains(row.id)))
        {
            gates.Create(row.id, row.model, new HearthNPCBehavior(row));
        }
    }

    public void ClearNPC() => gates.Clear();

    /// <summary>Zero for a gate that isn't there.</summary>
    public Vector3 GetPosition(int hearthDataID) => gates.Find(hearthDataID)?.Transform.Position ?? Vector3.Zero;

    public override void Release() => ClearNPC();

    protected override void AddListener() => Listen<int>(EventNames.UpdateTaskId, _ => InitNPC());

    private static bool IsOpen(ChuanSongMenNPC gate) =>
        gate.scene == MySceneManager.Instance.CurSceneID
        && (gate.frontMainTask == 0 || gate.frontMainTask < MainTaskManager.Instance.MainTaskId)
        && gate.position.Count == 3;
}
