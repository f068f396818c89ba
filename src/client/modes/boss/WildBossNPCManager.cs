using GameData;
using Package;

namespace Game;

/// <summary>The bosses of the fields as they walk about there, by the server's numbers.</summary>
public class WildBossNPCManager : BaseSubSystemManager
{
    private readonly NPCGroup bosses = new();

    public static WildBossNPCManager Instance { get; } = new();

    public void CreateNPC(WildBossInfo info, Monster monster, YeWaiBOSSXinXi row)
    {
        if (!bosses.Contains(info.idx))
        {
            bosses.Create(info.idx, monster.model, new WildBossNPCBehavior(info, monster, row));
        }
    }

    public void RemoveNPC(int id) => bosses.Remove(id);

    public void ClearNPC() => bosses.Clear();

    /// <param name="state">a <see cref="BossNPCState"/></param>
    public void UpdateNPC(int id, int state) => bosses.Find(id)?.UpdateState(state);

    /// <summary>It walks there.</summary>
    public void UpdateNPC(int id, Pos pos) => bosses.Find(id)?.UpdateState(pos);

    /// <summary>-1 without one.</summary>
    public int GetNPCState(int id) => bosses.Find(id)?.GetState() ?? -1;

    /// <summary>None without one.</summary>
    public Vector3? PlaceOf(int id) => bosses.Find(id)?.Transform.Position;

    public override void Release() => ClearNPC();

    protected override void AddListener()
    {
    }
}
