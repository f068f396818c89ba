namespace Game;

/// <summary>While a role is chosen a second camera draws the models sharp before the blurred world.</summary>
public static class PPToSelectRoleSetting
{
    private static Camera? focusCamera;

    public static void SelectRoleSettingOn()
    {
        if (!focusCamera)
        {
            focusCamera = MakeCamera(CamerasMgr.CameraMain);
        }
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.NoCameraRange);
    }

    public static void SelectRoleSettingOff()
    {
        if (focusCamera)
        {
            EngineObject.Destroy(focusCamera.SceneObject);
            focusCamera = null;
        }
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.Everything);
    }

    private static Camera MakeCamera(Camera main)
    {
        var node = new SceneObject("FocusCamera");
        node.Transform.SetParent(CamerasMgr.MainCameraRoot, false);
        var camera = node.AddComponent<Camera>();
        camera.ClearMode = ClearMode.Depth;
        camera.CullingMask = LayerSystem.GetMask(Utils.no_camerarange_layers);
        (camera.NearClip, camera.FarClip, camera.FieldOfView, camera.Depth) = (main.NearClip, main.FarClip, main.FieldOfView, main.Depth + 1);
        return camera;
    }
}
