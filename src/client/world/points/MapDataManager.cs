using System.Text.Json;

namespace Game;

/// <summary>The numbered points of the scenes: where people arrive, stand in fights or walk about. In centimetres on the ground plane.</summary>
public class MapDataManager
{
    /// <summary>Where the role and its pet stand in fights that the client runs itself.</summary>
    private const int ActorPoint = 6;
    private const int PetPoint = 7;

    private readonly Dictionary<int, List<MapPoint>> m_sceneBornPointData = new();

    public static MapDataManager Instance { get; } = new();

    /// <summary>Empty for a scene without points.</summary>
    public List<MapPoint> GetPointDataBySceneID(int sceneID)
    {
        if (!m_sceneBornPointData.TryGetValue(sceneID, out var points))
        {
            m_sceneBornPointData[sceneID] = points = Read(sceneID);
        }
        return points;
    }

    /// <summary>The members of a group; null when there is no such group.</summary>
    public List<MapPoint>? GetPointDataByGroupKey(int sceneID, int bornPoint) => Find(sceneID, bornPoint)?.child_point;

    /// <summary>In metres.</summary>
    public bool GetPathPointByBornPoint(int sceneID, int bornPoint, out Vector2 position)
    {
        var point = Find(sceneID, bornPoint);
        position = point == null ? Vector2.Zero : new Vector2((float)(point.x * 0.01), (float)(point.y * 0.01));
        return point != null;
    }

    public Vector2 GetPoint(int sceneID, int point)
    {
        GetPoint(sceneID, point, out var result);
        return result;
    }

    public bool GetPoint(int sceneID, int point, out Vector2 result)
    {
        var found = Find(sceneID, point);
        result = found == null ? Vector2.Zero : new Vector2((float)found.x, (float)found.y);
        return found != null;
    }

    public Vector2 GetActorPoint(int sceneID) => GetPoint(sceneID, ActorPoint);

    public Vector2 GetPetPoint(int sceneID) => GetPoint(sceneID, PetPoint);

    private static List<MapPoint> Read(int sceneID)
    {
        var path = $"MapPointData/pointdata_{sceneID}";
        if (AssetManager.AssetOfNoPool.LoadAssetNowNoAB(path, typeof(TextAsset)) is not TextAsset asset)
        {
            Log.Error($"no points for the scene {sceneID}");
            return [];
        }
        try
        {
            return JsonSerializer.Deserialize<List<MapPoint>>(asset.Bytes) ?? [];
        }
        catch (JsonException e)
        {
            Log.Error($"the points of the scene {sceneID} can't be read: {e.Message}");
            return [];
        }
    }

    /// <summary>Asked in every frame of a fight.</summary>
    private MapPoint? Find(int sceneID, int number)
    {
        foreach (var point in GetPointDataBySceneID(sceneID))
        {
            if ((int)point.point == number)
            {
                return point;
            }
        }
        return null;
    }

    public class MapPoint
    {
        public double point { get; set; }

        public double x { get; set; }

        public double y { get; set; }

        public List<MapPoint>? child_point { get; set; }
    }
}
