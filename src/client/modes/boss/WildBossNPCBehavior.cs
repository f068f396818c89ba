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
public class WildBossNPCBehavior(WildBossInfo info, Monster monster, YeWaiBOSSXinXi row)
    : WalkingNPCBehavior(new WalkingNPCState(WalkingNPCStateType.Stand, new Vector3(info.pos.x, 0, info.pos.y) * 0.01f, DirectionOf(row)))
{
    // With the boss's number; the first and the last with its kind, too.

    public const string OnEnterNPC = "WildBossNPCBehavior.OnEnterNPC";
    public const string OnExitNPC = "WildBossNPCBehavior.OnExitNPC";
    public const string OnSeleteNPC = "WildBossNPCBehavior.OnSeleteNPC";

    private const int InChallengeIconID = 6001;
    private const int GoneFX = 1109;
    private const int SingleName = 505163;
    private const int MultiName = 505164;

    private BossNPCState monsterState = (BossNPCState)info.status;

    /// <summary>Centimetres a second.</summary>
    protected override float Pace => row.Speed;

    /// <summary>Nobody has to wait until it stands.</summary>
    protected override bool IsMetWalking => true;

    public override void Init(int theID, int modelID, Transform root)
    {
        (id, Transform) = (theID, root);
        var model = GameTables.Instance.Row<AvatarModel>(modelID)!;
        var (radius, height) = ((int)(model.modelRadius * model.scale * 100), (int)(model.modelHeight * 50));
        Build([2, 0, height, 0, radius], [.. (GameTables.Instance.Row<YeWaiBOSS>("touch_range")?.value ?? "").Split(';').Select(static part => int.TryParse(part, out var number) ? number : 0)]);
        GetAsyncModel(modelID, ShowModel);
    }

    public override int GetState() => (int)monsterState;

    /// <param name="state">what it does now, or where it walks</param>
    public override void UpdateState(object state)
    {
        if (state is Pos place)
        {
            base.UpdateState(new WalkingNPCState(WalkingNPCStateType.NavToPos, new Vector3(place.x, 0, place.y) * 0.01f, Vector3.Zero));
        }
        else if (state is int next && (BossNPCState)next != monsterState)
        {
            monsterState = (BossNPCState)next;
            AppState();
        }
        else
        {
            base.UpdateState(state);
        }
    }

    public override void OnEnter() => EventDispatcher.Broadcast(OnEnterNPC, id, info.bossCode);

    public override void OnExit() => EventDispatcher.Broadcast(OnExitNPC, id);

    public override void OnSeleted() => EventDispatcher.Broadcast(OnSeleteNPC, id, info.bossCode);

    /// <summary>Anywhere, where the row has none.</summary>
    private static Vector3 DirectionOf(YeWaiBOSSXinXi row) =>
        Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(row.face is [var x, var y, var z, ..] ? new Vector3(x, y, z) * 0.01f : new Vector3(0, Random.Shared.Next(360), 0)));

    private void ShowModel(AvatarModel model)
    {
        CastAction(DefaultIdleActionStatus);
        ShowHeadInfo(ActorType.CityMonsterBoss, model, 0);
        var grade = GameTables.Instance.Row<YeWaiBOSSJieJi>(info.bossLv);
        var name = string.Format(
            GameDataUtils.GetChineseContent(info.isGroupBoss ? MultiName : SingleName),
            info.bossLv,
            GameDataUtils.GetChineseContent(monster.name),
            info.isGroupBoss ? grade?.ManyRank : grade?.SingleRank);
        HeadInfoManager.Instance.SetName(id, TextColorMgr.GetColorByID(name, info.isGroupBoss ? TextColorMgr.RGB.Orange : TextColorMgr.RGB.Red));
        ShadowController.ShowShadow(id, Transform, false, model.id);
        ActorVisibleManager.Instance.Add(id, Transform, ActorType.CityMonsterBoss, 0);
        AppState();
    }

    private void AppState()
    {
        HeadInfoManager.Instance.SetCommonIcon(id, monsterState == BossNPCState.InChallenge ? InChallengeIconID : 0);
        if (monsterState == BossNPCState.Die)
        {
            FXManager.Instance.PlayFXOfDisplay(GoneFX, null, Transform.Position, Quaternion.Identity, 1);
            WildBossManager.Instance.RemoveBossNPC(id);
        }
    }
}
