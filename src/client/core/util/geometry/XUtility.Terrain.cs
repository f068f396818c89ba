namespace Game;

public static partial class XUtility
{
    /// <summary>How far above the given height the search for the ground begins, and how far down it goes.</summary>
    private const float UpDistance = 30;
    private const float LayerHeight = 45;

    private static readonly int terrainMask = LayerSystem.GetMask(LayerSystem.Layers.Terrian);
    private static readonly List<RaycastHit> raycastHits = new();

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
}
