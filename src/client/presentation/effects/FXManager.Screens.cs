namespace Game;

/// <summary>Effects that fill the screen, drawn over the world by a camera of their own.</summary>
public partial class FXManager
{
    private const int ScreenBattleFX = 9999;

    private static readonly Vector3 PlaceBeforeCamera = new(0, -3.12f, 7.25f);

    private int mScreenBattleUID;

    /// <summary>One that runs is over.</summary>
    public int ScreenBattlePlay()
    {
        DeleteFX(mScreenBattleUID);
        if (!CamerasMgr.MainCameraRoot)
        {
            return mScreenBattleUID = 0;
        }
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.NoCameraRange);
        var camera = CamerasMgr.Camera2BattleFX;
        camera.SceneObject.SetActive(true);
        return mScreenBattleUID = PlayFX(ScreenBattleFX, camera.Transform, Vector3.Zero, Quaternion.Identity, loadCallback: static effect =>
        {
            effect.ChangeLayer(LayerSystem.Layers.CameraRange);
            (effect.Transform.LocalPosition, effect.Transform.LocalRotation) = (PlaceBeforeCamera, Quaternion.Identity);
        });
    }

    /// <summary>What the main camera draws is the caller's.</summary>
    public void ScreenBattleDelete()
    {
        DeleteFX(mScreenBattleUID);
        mScreenBattleUID = 0;
        if (CamerasMgr.MainCameraRoot)
        {
            CamerasMgr.Camera2BattleFX.SceneObject.SetActive(false);
        }
    }
}
