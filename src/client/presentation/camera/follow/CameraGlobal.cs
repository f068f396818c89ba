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
public static partial class CameraGlobal
{
    /// <summary>An area of the scene has the camera look at its point.</summary>
    public static bool isAreaPointBActive;
    public static Vector3 areaPointB;

    public static CameraType cameraType { get; set; }

    /// <summary>The camera that follows the role; one that is there starts over.</summary>
    public static void CreateCamera()
    {
        cameraType = CameraType.Follow;
        var root = CamerasMgr.MainCameraRoot;
        if (root)
        {
            (root.GetComponent<FollowCamera>() ?? root.SceneObject.AddComponent<FollowCamera>()).OnResetCamera();
            EventDispatcher.Broadcast(CameraEvent.CameraInited);
        }
    }

    public static void DestroyCamera()
    {
        if (FollowCamera.instance)
        {
            EngineObject.Destroy(FollowCamera.instance);
            FollowCamera.instance = null;
        }
    }
}
