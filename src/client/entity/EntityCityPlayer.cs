using Package;

namespace Game;

/// <summary>Another player in the town. It touches nothing of the engine before it is shown.</summary>
public partial class EntityCityPlayer : EntityRole
{
    public override bool IsEntityCityPlayerType => true;

    /// <summary>Where there is no way it simply is.</summary>
    public void WalkTo(Pos place)
    {
        var point = MySceneManager.GetTerrainPoint(place.x * 0.01f, place.y * 0.01f, CurFloorStandardHeight);
        if (!Actor || !Actor.MoveToPoint(point, 0, null))
        {
            Pos = point;
        }
    }

    protected override ActorParent GetActor()
    {
        var actor = CityPlayerPool.Instance.Get(FixModelID);
        if (actor)
        {
            actor.theEntity = this;
        }
        return actor;
    }
}
