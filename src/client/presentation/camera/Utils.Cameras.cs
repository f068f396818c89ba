namespace Game;

public static partial class Utils
{
    public static readonly string[] background_layers = [LayerSystem.Layers.Default];

    public static readonly string[] win_layers =
        [LayerSystem.Layers.Default, LayerSystem.Layers.CameraRange, LayerSystem.Layers.Terrian, LayerSystem.Layers.FX];

    public static readonly string[] timeline_layers =
    [
        LayerSystem.Layers.Default, LayerSystem.Layers.CameraRange, LayerSystem.Layers.FX, LayerSystem.Layers.FX_Distortion,
        LayerSystem.Layers.Terrian,
    ];

    public static readonly string[] camerarange_layers = [LayerSystem.Layers.CameraRange];
    public static readonly string[] pet_ultra_skill_no_layers = [LayerSystem.Layers.UI];
    public static readonly string[] no_camerarange_layers = [LayerSystem.Layers.CameraRange];

    /// <summary>What a camera draws.</summary>
    public static class CullingMaskType
    {
        public const int Everything = 1;
        public const int Nothing = 2;
        public const int LayersToBack = 3;
        public const int LayersToFront = 4;
        public const int Win = 5;
        public const int Timeline = 6;
        public const int PetUltraSkill = 7;
        public const int NoCameraRange = 8;
        public const int CameraRange = 9;
    }

    public static class CullingMaskValue
    {
        public const int Mask_Everything = -1;
        public const int Mask_Nothing = 0;
    }

    /// <summary>The layer mask of a <see cref="CullingMaskType"/>; an unknown one draws nothing.</summary>
    public static int GetCullingMask(int classify) => classify switch
    {
        CullingMaskType.Everything => CullingMaskValue.Mask_Everything,
        CullingMaskType.LayersToBack => LayerSystem.GetMask(background_layers),
        CullingMaskType.LayersToFront => ~LayerSystem.GetMask(background_layers),
        CullingMaskType.Win => LayerSystem.GetMask(win_layers),
        CullingMaskType.Timeline => LayerSystem.GetMask(timeline_layers),
        CullingMaskType.PetUltraSkill => ~LayerSystem.GetMask(pet_ultra_skill_no_layers),
        CullingMaskType.NoCameraRange => ~LayerSystem.GetMask(no_camerarange_layers),
        CullingMaskType.CameraRange => LayerSystem.GetMask(camerarange_layers),
        _ => CullingMaskValue.Mask_Nothing,
    };

    public static void SetCameraCullingMask(Camera camera, int classify)
    {
        if (camera)
        {
            camera.CullingMask = GetCullingMask(classify);
        }
    }

    /// <summary>From the scene to the interface: through the main camera to the screen, and back through the interface's.</summary>
    public static Vector3 WorldToUIPos(Vector3 point) =>
        CamerasMgr.CameraUI.ScreenToWorldPoint(CamerasMgr.CameraMain.WorldToScreenPoint(point));

    /// <summary>As <see cref="WorldToUIPos"/>, but zero for what lies behind the main camera.</summary>
    public static Vector3 WorldToUIPos_NoZ(Vector3 point) =>
        CamerasMgr.CameraMain.WorldToScreenPoint(point).Z > 0 ? WorldToUIPos(point) : Vector3.Zero;
}
