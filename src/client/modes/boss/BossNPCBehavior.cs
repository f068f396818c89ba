using GameData;
using Package;

namespace Game;

/// <summary>A boss that walks about where players are, until somebody dares.</summary>
/// <param name="place">centimetres</param>
/// <param name="face">hundredths of a degree; anywhere without one</param>
public abstract class BossNPCBehavior(Pos place, List<int> face)
    : WalkingNPCBehavior(new WalkingNPCState(WalkingNPCStateType.Stand, ToMetres(place), DirectionOf(face)))
{
    /// <summary>Metres from a boss's own edge.</summary>
    private const float Distance = 1;

    /// <summary>Where it notices the player's role.</summary>
    protected abstract List<int> TouchRange { get; }

    protected abstract string Name { get; }

    /// <summary>Nobody has to wait until it stands.</summary>
    protected override bool IsMetWalking => true;

    /// <summary>Metres from its middle at which a walk to it ends: nobody can pass its body, and a role would run against it for ever.</summary>
    public static float ReachOf(int modelID) => (GameTables.Instance.Row<AvatarModel>(modelID) is { } model ? model.modelRadius * model.scale : 0) + Distance;

    public override void Init(int theID, int modelID, Transform root)
    {
        (id, Transform) = (theID, root);
        if (GameTables.Instance.Row<AvatarModel>(modelID) is not { } model)
        {
            return;
        }
        var (radius, height) = ((int)(model.modelRadius * 100), (int)(model.modelHeight * 50)); // they grow with the model
        Build([2, 0, height, 0, radius], TouchRange);
        GetAsyncModel(modelID, ShowModel);
    }

    /// <param name="state">where it walks, or what the kind of boss knows</param>
    public override void UpdateState(object state) => base.UpdateState(
        state is Pos to ? new WalkingNPCState(WalkingNPCStateType.NavToPos, ToMetres(to), Vector3.Zero) : state);

    protected virtual void ShowModel(AvatarModel model)
    {
        CastAction(DefaultIdleActionStatus);
        ShowHeadInfo(ActorType.CityMonsterBoss, model, 0);
        HeadInfoManager.Instance.SetName(id, Name);
        ShadowController.ShowShadow(id, Transform, false, model.id);
        ActorVisibleManager.Instance.Add(id, Transform, ActorType.CityMonsterBoss, 0);
    }

    private static Vector3 ToMetres(Pos place) => new Vector3(place.x, 0, place.y) * 0.01f;

    private static Vector3 DirectionOf(List<int> face) =>
        Vector3.Transform(Vector3.UnitZ, Rotations.FromEuler(face is [var x, var y, var z, ..] ? new Vector3(x, y, z) * 0.01f : new Vector3(0, Random.Shared.Next(360), 0)));
}
