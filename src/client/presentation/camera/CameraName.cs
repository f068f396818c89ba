namespace Game;

public static class CameraName
{
    public const string MainCameraName = "MainCamera";
    public const string UICameraName = "UICamera";
    public const string RenderTextureCameraName = "Camera2RTCommon";
    public const string BlurCullingCameraName = "Camera2MotionBlurCulling";
    public const string StoryboardCameraName = "Camera2Storyboard";
    public const string BattleFX3DCameraName = "Camera2BattleFXScreen";
    public const string BattleSpineCameraName = "Camera2BattleSpineScreen";
}
