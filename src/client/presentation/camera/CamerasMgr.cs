namespace Game;

/// <summary>The cameras that belong to no single scene.</summary>
public static partial class CamerasMgr
{
    private static Camera m_cameraUI;

    /// <summary>The start-up scene's "MainCamera"; what hangs below it outlives scenes as well.</summary>
    public static Transform MainCameraRoot;

    public static Camera CameraMain;

    /// <summary>None before the UI exists.</summary>
    public static Camera CameraUI
    {
        get
        {
            if (!m_cameraUI)
            {
                var found = SceneObject.Find("UICamera");
                m_cameraUI = found ? found.GetComponent<Camera>()! : null!;
            }
            return m_cameraUI;
        }
    }

    /// <summary>Takes over the main camera once; without one it can be tried again.</summary>
    public static void InitMainCamera()
    {
        if (MainCameraRoot || SceneObject.Find("MainCamera") is not { } root)
        {
            return;
        }
        MainCameraRoot = root.Transform;
        EngineObject.KeepOnLoad(root);
        CameraMain = root.GetComponent<Camera>()!;
        CameraMain.BackgroundColor = Color.Black;
        root.AddComponent<ShakeCamera>();
    }

    public static void EnableCamera2Main(bool bEnable)
    {
        if (CameraMain)
        {
            CameraMain.Enabled = bEnable;
        }
    }

    /// <summary>Somebody wakes up: the world becomes clear little by little.</summary>
    public static void OpenEye()
    {
        if (CameraMain)
        {
            XUtility.AddMissingComponent<HeightDepthofField>(CameraMain.SceneObject);
        }
    }
}
