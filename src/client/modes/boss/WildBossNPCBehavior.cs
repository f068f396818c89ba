using GameData;
using Package;

namespace Game;

public enum BossNPCState
{
    Born = 1,

    /// <summary>Somebody fights it.</summary>
    InChallenge = 2,
    Die = 3,
}

/// <summary>A boss that walks in a field until somebody dares.</summary>
public class WildBossNPCBehavior(WildBossInfo info, Monster monster, YeWaiBOSSXinXi row) : BossNPCBehavior(info.pos, row.face)
{
    // With the boss's number; the first and the last with its kind, too.

    public const string OnEnterNPC = "WildBossNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "WildBossNPCBehavior.OnExitNPC";
    public const string OnSeleteNPC = "WildBossNPCBehavior.OnSeleteNPC";

    private const int InChallengeIconID = 6001;
    private const int SingleName = 505163;
    private const int MultiName = 505164;

    private BossNPCState monsterState = (BossNPCState)info.status;

    /// <summary>Centimetres a second.</summary>
    protected override float Pace => row.Speed;

    protected override List<int> TouchRange =>
        [.. (GameTables.Instance.Row<YeWaiBOSS>("touch_range")?.value ?? "").Split(';').Select(static part => int.TryParse(part, out var number) ? number : 0)];

    protected override string Name
    {
        get
        {
            var grade = GameTables.Instance.Row<YeWaiBOSSJieJi>(info.bossLv);
            var name = Words.Of(info.isGroupBoss ? MultiName : SingleName, info.bossLv, Words.Of(monster.name), (info.isGroupBoss ? grade?.ManyRank : grade?.SingleRank) ?? 0);
            return TextColorMgr.GetColorByID(name, info.isGroupBoss ? TextColorMgr.RGB.Orange : TextColorMgr.RGB.Red);
        }
    }

    public override int GetState() => (int)monsterState;

    /// <param name="state">what it does now, or where it walks</param>
    public override void UpdateState(object state)
    {
        if (state is int next)
        {
            if ((BossNPCState)next != monsterState)
            {
                monsterState = (BossNPCState)next;
                AppState();
            }
            return;
        }
        base.UpdateState(state);
    }

    public override void OnEnter() => EventDispatcher.Broadcast(OnEnterNPC, id, info.bossCode);

    public override void OnExit() => EventDispatcher.Broadcast(OnExitNPC, id);

    public override void OnSeleted() => EventDispatcher.Broadcast(OnSeleteNPC, id, info.bossCode);

    protected override void ShowModel(AvatarModel model)
    {
        base.ShowModel(model);
        AppState();
    }

    private void AppState()
    {
        HeadInfoManager.Instance.SetCommonIcon(id, monsterState == BossNPCState.InChallenge ? InChallengeIconID : 0);
        if (monsterState == BossNPCState.Die)
        {
            FXManager.Instance.PlayFXOfDisplay(SpecialConstFXID.WildBossDie, null, Transform.Position, Quaternion.Identity, 1);
            WildBossManager.Instance.RemoveBossNPC(id);
        }
    }
}
