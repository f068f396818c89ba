using GameData;
using Package;

namespace Game;

/// <summary>A boss of the whole server. It stands where the server says, and goes when its fight is over.</summary>
/// <param name="worldBossDataID">its row</param>
public class WorldBossNPCBehavior(int worldBossDataID, Pos pos, int state, ShiJieBOSSXinXi row) : BossNPCBehavior(pos, row.face)
{
    public const int Alive = 1;
    public const int Dead = 2;

    // With the boss's row.

    public const string OnEnterNPC = "WorldBossNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "WorldBossNPCBehavior.OnExitNPC";
    public const string OnSeleteNPC = "WorldBossNPCBehavior.OnSeleteNPC";

    private const int NameText = 7000037;

    private int bossState = state;

    /// <summary>Centimetres a second.</summary>
    protected override float Pace => row.Speed;

    protected override List<int> TouchRange => row.TouchRange;

    protected override string Name => Words.Of(NameText, row.BossLv, Words.Of(row.nameId));

    public override int GetState() => bossState;

    /// <param name="state">alive or dead, or where it walks</param>
    public override void UpdateState(object state)
    {
        if (state is int next)
        {
            if (next != bossState)
            {
                bossState = next;
                AppState();
            }
            return;
        }
        base.UpdateState(state);
    }

    public override void OnEnter() => EventDispatcher.Broadcast(OnEnterNPC, worldBossDataID);

    public override void OnExit() => EventDispatcher.Broadcast(OnExitNPC, worldBossDataID);

    public override void OnSeleted() => EventDispatcher.Broadcast(OnSeleteNPC, worldBossDataID);

    protected override void ShowModel(AvatarModel model)
    {
        base.ShowModel(model);
        AppState();
    }

    private void AppState()
    {
        if (bossState == Dead)
        {
            WorldBossManager.Instance.RemoveBossNPC(worldBossDataID);
        }
    }
}
