namespace Game;

/// <summary>Questions about scenes by their ids, and about the ground.</summary>
public partial class MySceneManager
{
    public bool IsCurrentGuildFieldScene => IsGuildFieldScene(CurSceneID);

    public bool IsCurrentGuildWarCityScene => IsGuildWarCityScene(CurSceneID);

    /// <summary>A town, or the field of a guild.</summary>
    public static bool IsMainScene(int sceneID) => CityManager.Instance.IsCityScene(sceneID);

    public static bool IsCityWildScene(int sceneID) =>
        sceneID != 0 && DataReader<Scene>.Get(sceneID)?.sceneType == (int)SceneMarkType.CityWild;

    public static bool IsGuildFieldScene(int sceneID) => CityManager.Instance.IsGuildFieldScene(sceneID);

    public static bool IsGuildWarCityScene(int sceneID) => CityManager.Instance.IsGuildWarCityScene(sceneID);

    /// <summary>Some scenes come with a later download.</summary>
    public static bool IsSceneResourceAvailable(int sceneID) =>
        DataReader<Scene>.Get(sceneID) is { } row && !string.IsNullOrEmpty(AssetBundleLoader.Instance.ResToABName(row.path));

    public static Vector3 GetTerrainPoint(float x, float z, float curHeight) => XUtility.GetTerrainPoint(x, z, curHeight);

    /// <summary>False without ground there, and while no scene is loaded.</summary>
    public static bool GetTerrainPoint(float x, float z, float curHeight, out Vector3 result)
    {
        if (Instance.IsSceneExist)
        {
            return XUtility.GetTerrainPoint(x, z, curHeight, out result);
        }
        result = new Vector3(x, curHeight, z);
        return false;
    }

    public static Vector3 GetTerrainBornPoint(float curHeight)
    {
        GetTerrainBornPoint(curHeight, out var result);
        return result;
    }

    /// <summary>Where people arrive in this scene.</summary>
    public static bool GetTerrainBornPoint(float curHeight, out Vector3 result)
    {
        var scene = Instance.CurSceneID;
        if (DataReader<Scene>.Get(scene) is not { } row)
        {
            result = Vector3.Zero;
            return false;
        }
        var point = MapDataManager.Instance.GetPoint(scene, row.pointId) * 0.01f;
        return GetTerrainPoint(point.X, point.Y, curHeight, out result);
    }

    public void PlayBGM()
    {
        if (CurSceneID != 0 && DataReader<Scene>.Get(CurSceneID) is { } row)
        {
            SoundManager.Instance?.PlayBGMByID(row.music);
        }
    }
}
