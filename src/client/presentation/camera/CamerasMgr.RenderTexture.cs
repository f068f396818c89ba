namespace Game;

/// <summary>The camera whose picture views show: models, and for a while the world itself.</summary>
public static partial class CamerasMgr
{
    private static Camera _Camera2RTCommon;

    /// <summary>0 takes what the main camera has.</summary>
    private static float RT_fieldOfView;
    private static float RT_ClippingPlanesFar;

    /// <summary>Made at the first call; none before there is a main camera.</summary>
    public static Camera Camera2RTCommon
    {
        get
        {
            if (!_Camera2RTCommon && MainCameraRoot)
            {
                _Camera2RTCommon = AddCamera(CameraName.RenderTextureCameraName);
                _Camera2RTCommon.CullingMask = 0;
                _Camera2RTCommon.Enabled = false;
            }
            return _Camera2RTCommon;
        }
    }

    public static bool IsCamera2RTCommonTargetNull => _Camera2RTCommon && !_Camera2RTCommon.TargetTexture;

    public static void EnableRTC(bool bEnable)
    {
        if (Camera2RTCommon is not { } camera)
        {
            return;
        }
        camera.Enabled = bEnable;
        if (bEnable)
        {
            ResetRTC();
        }
    }

    public static void SetRTCCullingMask(int mask)
    {
        if (Camera2RTCommon is { } camera)
        {
            camera.CullingMask = mask;
        }
    }

    public static void SetRTCFieldOfView(float fieldOfView)
    {
        RT_fieldOfView = fieldOfView;
        ResetRTC();
    }

    public static void SetRTCClippingPlanes(float far)
    {
        RT_ClippingPlanesFar = far;
        ResetRTC();
    }

    private static void ResetRTC()
    {
        if (!_Camera2RTCommon || !CameraMain)
        {
            return;
        }
        _Camera2RTCommon.ClearMode = ClearMode.Color;
        _Camera2RTCommon.BackgroundColor = Color.Clear;
        _Camera2RTCommon.NearClip = CameraMain.NearClip;
        _Camera2RTCommon.FarClip = RT_ClippingPlanesFar > 0 ? RT_ClippingPlanesFar : CameraMain.FarClip;
        _Camera2RTCommon.FieldOfView = RT_fieldOfView > 0 ? RT_fieldOfView : CameraMain.FieldOfView;
        _Camera2RTCommon.Depth = CameraMain.Depth - 1;
    }
}
