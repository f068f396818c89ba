using System.Globalization;

namespace Game;

/// <summary>Sets the main camera up for each scene.</summary>
public class CameraSetting
{
    public CameraSetting() => EventDispatcher.AddListener<int>(SceneManagerEvent.LoadSceneEnd, OnLoadSceneEnd);

    public static void InitManagers() => ClientApp.Instance.SceneObject.AddComponent<RTManager>();

    private static void OnLoadSceneEnd(int sceneId)
    {
        if (DataReader<Scene>.Get(sceneId) is not { } row || !CamerasMgr.CameraMain)
        {
            return;
        }
        var camera = CamerasMgr.CameraMain;
        camera.ClearMode = ClearMode.Sky;
        camera.FieldOfView = row.CameraWideAngle;
        if (row.clip.Split(';') is [var near, var far, ..])
        {
            camera.NearClip = float.Parse(near, CultureInfo.InvariantCulture);
            camera.FarClip = float.Parse(far, CultureInfo.InvariantCulture);
        }
    }
}
