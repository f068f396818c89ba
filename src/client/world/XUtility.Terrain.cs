namespace Game;

public static partial class XUtility
{
    /// <summary>How far above the given height the search for the ground begins, and how far down it goes.</summary>
    private const float UpDistance = 30;
    private const float LayerHeight = 45;

    /// <summary>How far a place may lie from where one can walk.</summary>
    private const float NavMeshFixDistance = 500;

    private static readonly int terrainMask = LayerSystem.GetMask(LayerSystem.Layers.Terrian);
    private static readonly List<RaycastHit> raycastHits = new();
    private static readonly List<Vector3> mRoughPathPoint = new();

    /// <summary>The highest ground near a height; without any, false and the point at that height.</summary>
    public static bool GetTerrainPoint(float x, float z, float curHeight, out Vector3 result)
    {
        var above = new Vector3(x, curHeight + UpDistance, z);
        Physics.RaycastAll(above, -Vector3.UnitY, LayerHeight, terrainMask, raycastHits);

        result = new Vector3(x, curHeight, z);
        var isFound = false;
        foreach (var hit in raycastHits)
        {
            if (!isFound || hit.Point.Y > result.Y)
            {
                (isFound, result) = (true, hit.Point);
            }
        }
        return isFound;
    }

    public static Vector3 GetTerrainPoint(float x, float z, float curHeight)
    {
        GetTerrainPoint(x, z, curHeight, out var result);
        return result;
    }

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
