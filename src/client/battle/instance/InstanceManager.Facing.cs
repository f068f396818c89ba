namespace Game;

/// <summary>Where monsters look that the server makes and the client moves.</summary>
public static partial class InstanceManager
{
    /// <summary>As the rows of the monsters number it.</summary>
    private enum BornDirection
    {
        ToSelf = 1,
        ToInstancePoint = 2,
        Anywhere = 3,
        ToScenePoint = 4,
        ToOwner = 5,
    }

    /// <returns>a way on the ground, of any length</returns>
    public static Vector3 GetMonsterFixBornDirection(int fixType, int sceneID, Vector3 position, long ownerID, int scenePoint) => (BornDirection)fixType switch
    {
        BornDirection.ToSelf => WayTo(EntityWorld.Instance.EntSelf, position),
        BornDirection.ToInstancePoint when CurrentInstance.InstanceData is { } row => WayTo(MySceneManager.Instance.CurSceneID, row.pointId, position),
        BornDirection.Anywhere => Vector3.Transform(Vector3.UnitZ, Rotations.AxisAngle(Vector3.UnitY, Random.Shared.Next(360))),
        BornDirection.ToScenePoint => WayTo(sceneID, scenePoint, position),
        BornDirection.ToOwner => WayTo(EntityWorld.Instance.GetEntityByID(ownerID), position),
        _ => Vector3.UnitZ,
    };

    private static Vector3 WayTo(EntityParent? entity, Vector3 position) =>
        entity?.Actor is { } actor ? (actor.FixTransform.Position - position) with { Y = 0 } : Vector3.UnitZ;

    private static Vector3 WayTo(int sceneID, int point, Vector3 position)
    {
        var place = MapDataManager.Instance.GetPoint(sceneID, point) * 0.01f;
        return new Vector3(place.X - position.X, 0, place.Y - position.Z);
    }
}
