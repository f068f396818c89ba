namespace Game;

public static partial class XUtility
{
    /// <summary>How far a place may lie from where one can walk.</summary>
    private const float NavMeshFixDistance = 500;

    private static readonly List<Vector3> mRoughPathPoint = new();

    /// <summary>
    /// The player's way to the ground under a place. The next call fills the same list again: copy what you keep.
    /// </summary>
    /// <param name="accuracy">From this distance on, the player's own place becomes a point of the way.</param>
    public static bool GetRoughPathPoint(float desX, float desZ, float accuracy, out List<Vector3> pathPoint)
    {
        pathPoint = mRoughPathPoint;
        pathPoint.Clear();

        var actor = EntityWorld.Instance.ActSelf;
        if (!actor
            || !GetTerrainPoint(desX, desZ, 0, out var ground)
            || !Navigation.SamplePosition(ground, NavMeshFixDistance, out var target))
        {
            return false;
        }
        var source = actor.FixTransform.Position;
        if (!Navigation.SamplePosition(source, NavMeshFixDistance, out var walkableSource)
            || !Navigation.CalculatePath(source, target, pathPoint))
        {
            return false;
        }
        if (DistanceNoY(walkableSource, pathPoint[0]) > accuracy)
        {
            pathPoint.Insert(0, walkableSource);
        }
        if (DistanceNoY(source, walkableSource) > accuracy)
        {
            pathPoint.Insert(0, source);
        }
        return true;
    }
}
