using GameData;

namespace Game;

/// <summary>Who moves the main camera.</summary>
public enum CameraType
{
    None = 0,
    Follow = 1,
    Timeline = 2,
    Revolve = 3,
}

/// <summary>What all behaviours that move the main camera share.</summary>
public static class CameraGlobal
{
    /// <summary>An area of the scene has the camera look at its point.</summary>
    public static bool isAreaPointBActive;
    public static Vector3 areaPointB;

    /// <summary>The areas of the current scene.</summary>
    private static SceneObject? cameraAreaLast;

    public static CameraType cameraType { get; set; }

    public static bool IsPlayerRole(Transform node) => node == EntityWorld.Instance.TraSelf;

    /// <summary>The camera that follows the role; one that is there starts over.</summary>
    public static void CreateCamera()
    {
        LoadCameraArea(MySceneManager.Instance.CurSceneID);
        cameraType = CameraType.Follow;
        if (CamerasMgr.MainCameraRoot is { } root && root)
        {
            XUtility.AddMissingComponent<FollowCamera>(root.SceneObject).OnResetCamera();
            EventDispatcher.Broadcast(CameraEvent.CameraInited);
            XUtility.AddMissingComponent<CameraRevolve>(root.SceneObject);
        }
    }

    public static void DestroyCamera()
    {
        EngineObject.DestroyNow(FollowCamera.instance);
        FollowCamera.instance = null;
    }

    /// <summary>All that a line from somebody's knees to a camera meets.</summary>
    public static void FindBetween(Vector3 feet, Vector3 camera, List<RaycastHit> hits)
    {
        var from = feet + Vector3.UnitY * 0.5f;
        Physics.RaycastAll(from, camera - from, Vector3.Distance(from, camera), Layers.All, hits);
    }

    /// <summary>Many scenes have none.</summary>
    public static void LoadCameraArea(int sceneId)
    {
        EngineObject.Destroy(cameraAreaLast);
        cameraAreaLast = null;
        if (GameTables.Instance.Row<Scene>(sceneId)?.CameraTrack is not { Length: > 0 } path)
        {
            return;
        }
        if (AssetManager.AssetOfNoPool.LoadAssetNowNoAB(path, typeof(SceneObject)) is SceneObject areas)
        {
            cameraAreaLast = EngineObject.Instantiate(areas, Vector3.Zero, Quaternion.Identity);
        }
        else
        {
            Log.Error("asset is null, path is " + path);
        }
    }

    /// <summary>Where the running wave has the camera look: three numbers, or null.</summary>
    public static List<float>? GetMapPointB()
    {
        var type = InstanceManager.CurrentInstanceType;
        if (type is InstanceType.Arena or InstanceType.GangFight or InstanceType.SurvivalChallenge or InstanceType.ClientTest or InstanceType.ServerTest
            || MySceneManager.IsMainScene(MySceneManager.Instance.CurSceneID) || GetWaveKey() is not (> 0 and var key))
        {
            return null;
        }
        return (GetWave(key) ?? GetWave(key - 1)) is { pointB: { Count: 3 } point } ? point : null;
    }

    public static bool IsCanSwitchToBossCameraType() => GetWave(GetWaveKey()) is { cameraType: 1 };

    /// <summary>The digits of the instance and then those of the wave; 0 outside of instances.</summary>
    private static int GetWaveKey()
    {
        if (InstanceManager.CurrentInstance.InstanceData is not { } instance)
        {
            return 0;
        }
        var (key, wave) = (instance.id, InstanceManager.CurrentInstanceBatch);
        for (var rest = wave; rest >= 10; rest /= 10)
        {
            key *= 10;
        }
        return key * 10 + wave;
    }

    private static BoCiBiao? GetWave(int key) => GameTables.Instance.Row<BoCiBiao>(key);
}
