/*
 * Runs two screen-filling effects, one for battle and one for changing the scene, each remembered
 * by its number so that a new play ends the old. PrepareScreen switches on the effect camera,
 * which becomes the host, and PlaceOnScreen sets layer and place once the effect is loaded. The
 * battle effect keeps the camera on until ScreenBattleDelete, while the scene change cleans up
 * through its finish callback.
 */
namespace Game;

/// <summary>Effects that fill the screen, drawn over the world by a camera of their own.</summary>
public partial class FXManager
{
    private const int ScreenBattleFX = 9999;
    private const int ChangeSceneFX = 1107;

    // Before the camera.
    private static readonly Vector3 PlaceOfBattle = new(0, -3.12f, 7.25f);
    private static readonly Vector3 PlaceOfChange = new(0, -5, 7.25f);

    private int mScreenBattleUID;
    private int mChangeSceneUID;

    /// <summary>One that runs is over.</summary>
    public int ScreenBattlePlay()
    {
        DeleteFX(mScreenBattleUID);
        return mScreenBattleUID = PrepareScreen() is { } camera
            ? PlayFX(ScreenBattleFX, camera, Vector3.Zero, Quaternion.Identity, loadCallback: static effect => PlaceOnScreen(effect, PlaceOfBattle))
            : 0;
    }

    /// <summary>What the main camera draws is the caller's.</summary>
    public void ScreenBattleDelete()
    {
        DeleteFX(mScreenBattleUID);
        mScreenBattleUID = 0;
        SwitchScreenOff();
    }

    /// <summary>The world is blurred more and more behind it.</summary>
    public int ChangeScenePlay()
    {
        // Must come before PrepareScreen: the end of a running effect calls ChangeSceneDelete,
        // which switches the camera and the blur off.
        DeleteFX(mChangeSceneUID);
        if (PrepareScreen() is not { } camera)
        {
            return mChangeSceneUID = 0;
        }
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_BG_BLUR_FADEIN, true);
        mChangeSceneUID = PlayFXOfDisplay(
            ChangeSceneFX,
            camera,
            Vector3.Zero,
            Quaternion.Identity,
            finishCallback: ChangeSceneDelete,
            loadCallback: static effect => PlaceOnScreen(effect, PlaceOfChange));
        // Without a number, for instance with effects turned off, the finish callback never comes,
        // so camera and blur are undone here.
        if (mChangeSceneUID == 0)
        {
            ChangeSceneDelete();
        }
        return mChangeSceneUID;
    }

    public void ChangeSceneDelete()
    {
        var uid = mChangeSceneUID;
        mChangeSceneUID = 0; // its end leads here again
        DeleteFX(uid);
        SwitchScreenOff();
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_BG_BLUR_FADEIN, false);
    }

    /// <summary>Null without a main camera.</summary>
    private static Transform? PrepareScreen()
    {
        if (!CamerasMgr.MainCameraRoot)
        {
            return null;
        }
        Utils.SetCameraCullingMask(CamerasMgr.CameraMain, Utils.CullingMaskType.NoCameraRange);
        var camera = CamerasMgr.Camera2BattleFX;
        camera.SceneObject.SetActive(true);
        return camera.Transform;
    }

    /// <summary>
    /// Runs after the effect was placed under the camera and started, and so replaces the zero
    /// position given to the play call.
    /// </summary>
    private static void PlaceOnScreen(ActorFX effect, Vector3 place)
    {
        effect.ChangeLayer(LayerSystem.Layers.CameraRange);
        (effect.Transform.LocalPosition, effect.Transform.LocalRotation) = (place, Quaternion.Identity);
    }

    /// <summary>
    /// Both effects hang on this one camera, so ending either also hides the other.
    /// </summary>
    private static void SwitchScreenOff()
    {
        if (CamerasMgr.MainCameraRoot)
        {
            CamerasMgr.Camera2BattleFX.SceneObject.SetActive(false);
        }
    }
}
