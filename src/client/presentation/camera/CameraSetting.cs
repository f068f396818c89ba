using System.Globalization;

namespace Game;

/// <summary>Sets the main camera up for each scene.</summary>
public class CameraSetting
{
    /// <summary>What stands in squares and streets.</summary>
    private const int MiddlingLayer = 29;

    /// <summary>The scene that sways.</summary>
    private const int MovingScene = 10125;

    public CameraSetting() => EventDispatcher.AddListener<int>(SceneManagerEvent.LoadSceneEnd, OnLoadSceneEnd);

    public static void InitManagers()
    {
        var app = ClientApp.Instance.SceneObject;
        app.AddComponent<PostProcessManager>();
        app.AddComponent<RTManager>();
        app.AddComponent<RTManagerOfPostProcess>();
        InitOcclusionComponent();
    }

    private static void OnLoadSceneEnd(int sceneId)
    {
        if (!CamerasMgr.CameraMain)
        {
            return;
        }
        ResetCameraComponent(sceneId);
        if (DataReader<Scene>.Get(sceneId) is { } row)
        {
            SettingCamera(CamerasMgr.CameraMain, row);
            GameLevelManager.SetSceneFX(GameLevelManager.GameLevelVariable.GetRealLODLEVEL(), true);
        }
    }

    private static void SettingCamera(Camera camera, Scene row)
    {
        camera.ClearMode = ClearMode.Sky;
        camera.FieldOfView = row.CameraWideAngle;
        if (row.clip.Split(';') is [var near, var far, ..])
        {
            camera.NearClip = float.Parse(near, CultureInfo.InvariantCulture);
            camera.FarClip = float.Parse(far, CultureInfo.InvariantCulture);
        }
        SetCameraLayerCullDistances(row);
    }

    private static void ResetCameraComponent(int sceneId)
    {
        var camera = CamerasMgr.CameraMain.SceneObject;
        XUtility.AddMissingComponent<CameraRange>(camera);
        if (sceneId == MovingScene)
        {
            XUtility.AddMissingComponent<CameraMove>(camera);
        }
        else
        {
            EngineObject.Destroy(camera.GetComponent<CameraMove>());
        }
    }

    private static void InitOcclusionComponent()
    {
        if (SystemConfig.IsFindOcclusionByCameraOn)
        {
            CamerasMgr.MainCameraRoot.SceneObject.AddComponent<FindOcclusionByCamera>();
        }
    }

    private static void SetCameraLayerCullDistances(Scene dataScene)
    {
        var isPlain = GameLevelManager.GameLevelVariable.GetRealLODLEVEL() is GameLevelManager.LODLevel.Normal or GameLevelManager.LODLevel.Better;
        var distances = CamerasMgr.CameraMain.LayerCullDistances;
        Array.Fill(distances, dataScene.visualField);
        (distances[LayerSystem.NameToLayer(LayerSystem.Layers.SmallThings)], distances[MiddlingLayer]) = isPlain ? (40, 80) : (60, 100);
    }
}
