/*
 * Turns events and direct calls into effect components on the main camera. Nearly all wishes end
 * in Switch, which finds the living effect, adds it if it is missing, enables and initializes it,
 * or disables it; the overload with a quality first refuses to switch on below that level. No
 * record is kept of which effects are on: the components on the camera are asked each time. Awake
 * registers the listeners and OnDestroy removes the same ones, so the two lists must change
 * together.
 */
namespace Game;

/// <summary>
/// Switches the effects on the main camera's picture on and off, as the game and the quality level want it. Each is made
/// when it is first wanted.
/// </summary>
public partial class PostProcessManager : Behaviour
{
    /// <summary>The shader levels from which on the plainer and the dearer effects are shown.</summary>
    private const int Plain = 250;
    private const int Dear = 300;

    /// <summary>Phones of this model blur too slowly.</summary>
    private const string SlowModel = "M3";

    /// <summary>What a camera's shaking can bring with it.</summary>
    private const int HeatOfShake = 1;
    private const int PullOfShake = 2;

    /// <summary>False: changed roles see the world through one camera, not with people before it.</summary>
    public static bool IsRoleConversionUseTwoCameraOn = true;

    public static PostProcessManager? Instance { get; private set; }

    /// <summary>
    /// Null while there is no camera root; Find then finds nothing and Switch adds nothing.
    /// </summary>
    private static SceneObject? MainCamera => CamerasMgr.MainCameraRoot ? CamerasMgr.MainCameraRoot.SceneObject : null;

    public static bool IsRoleConversionOn() => InstanceManager.CurrentInstanceType != InstanceType.Experience;

    public void EnableBloom(bool isOn)
    {
        // Desktop gets bloom from level 250 on, other platforms from 300. The level is part of the
        // wish here, so a level that has fallen switches a running bloom off; the Switch that
        // takes a quality would leave it on.
        var quality = Application.Platform == Platform.Desktop ? Plain : Dear;
        Switch<BloomOptimized>(isOn && SystemConfig.PP_BloomOn && GameLevelManager.IsPostProcessReachQuality(quality));
    }

    /// <param name="fLightningRandom">seconds that may pass at most between two flashes</param>
    public void EnableLightning(bool isOn, float fLightningRandom)
    {
        var quality = Application.Platform == Platform.Android ? Dear : Plain;
        // Null comes back when the wish is off, the level too low or the camera missing, so pause
        // and type are only set on an effect that was just switched on. The pause is set before
        // the effect is initialized as lightning.
        if (Switch<MobileBloom>(isOn && GameLevelManager.IsPostProcessReachQuality(quality)) is { } lightning)
        {
            lightning.m_fLightningRandom = fLightningRandom;
            lightning.Initialization(MobileBloom.BloomType.Lightning);
        }
    }

    /// <summary>The picture is pulled towards a place of the world.</summary>
    public void EnableMotionBlurSimple(bool isOn, Vector3 pos)
    {
        if (Device.Model.Contains(SlowModel))
        {
            return;
        }
        // With the setting off, even a wish to switch on ends a pull that is still running.
        if (!isOn || !SystemConfig.PP_MotionBlurOn)
        {
            Switch<PP_RadialBlur>(false);
        }
        else if (GameLevelManager.IsPostProcessReachQuality(Plain))
        {
            // Each call sets the centre and the strength anew. The strength begins at 0.12 and
            // loses 0.5 a second, so a pull lasts about 0.24 seconds and then disables itself;
            // nobody has to switch it off.
            Switch<PP_RadialBlur>(true)?.Initialization(pos);
        }
    }

    public void EnableFullScreenGray(bool isOn) => Switch<FullScreenGray>(isOn, Plain);

    public void EnableBlurBlurry(bool isOn) => Switch<MobileBlurBlurry>(isOn, Plain);

    public void EnableBGBlurFadeIn(bool isOn) => Switch<MobileBlurBlurryFade>(isOn, Plain);

    /// <summary>The angle alone decides.</summary>
    public void EnableCameraRotateBlur(bool isOn, float angle, float disCamera2lookpoint)
    {
        // CalAngleEffect gives the angle back as it is: 0.2 degrees or more blur, 0.1 lets the
        // blur fade, and so does any negative angle.
        var effect = MobileBlurBlurryCulling.CalAngleEffect(angle, disCamera2lookpoint);
        EnableCameraRotateBlurCulling(effect >= MobileBlurBlurryCulling.AngleCameraBlurThreshold, effect);
    }

    /// <summary>Switched off it fades.</summary>
    public void EnableCameraRotateBlurCulling(bool isOn, float angleEffect)
    {
        // Switching off only looks for the effect and clears its switch; its own Update then
        // lowers the amount and disables it at zero. Switch with false would cut it off at once.
        // Below the quality level the result is null, and a running blur keeps its last state.
        var blur = isOn ? Switch<MobileBlurBlurryCulling>(true, Plain) : Find<MobileBlurBlurryCulling>();
        blur?.BlurOnOff(isOn, angleEffect);
    }

    public void EnableScreenHeatDistortion(bool isOn) => Switch<ScreenHeatDistortion>(isOn, Plain);

    public void EnableHolywood(bool isOn) => Switch<PP_Holywood>(isOn, Plain);

    public void EnableVignette(bool isOn) => Switch<PP_Vignette>(isOn, Plain);

    public void EnableHolywoodOfRT(bool isOn) => Switch<PP_HolywoodOfRT>(isOn, Plain);

    public void EnableVignetteOfRT(bool isOn) => Switch<PP_VignetteOfRT>(isOn, Plain);

    /// <param name="bDisableFirst">whatever else lies on the lens goes</param>
    public void EnableScreenFrost(bool isOn, bool bDisableFirst) => Cover<FrostEffect>(isOn, bDisableFirst);

    public void EnableScreenFog(bool isOn, bool bDisableFirst) => Cover<FogEffect>(isOn, bDisableFirst);

    public void EnableScreenWater(bool isOn, bool bDisableFirst) => Cover<WaterEffect>(isOn, bDisableFirst);

    /// <summary>A second camera has to draw where it is hot.</summary>
    public void EnableLocalHeatDistortion(bool isOn)
    {
        // Switching off passes at every level, so that the request for the second camera is also
        // taken back when the level has fallen since.
        if (!isOn || GameLevelManager.IsPostProcessReachQuality(Plain))
        {
            EventDispatcher.Broadcast(RTManager.EventNames.ENABLE_PROJECTION_TYPE, isOn, RTManager.RtType.LocalHeatDistortion);
            Switch<LocalHeatDistortion>(isOn);
        }
    }

    /// <summary>Developers see what moves, and where to.</summary>
    public void EnableRenderManager(bool bEnable)
    {
        if (MainCamera is not { } camera)
        {
            return;
        }
        if (bEnable)
        {
            XUtility.AddMissingComponent<RenderManager>(camera).Init();
        }
        else
        {
            // Nothing is added merely to be switched off.
            camera.GetComponent<RenderManager>()?.Enabled = false;
        }
    }

    /// <summary>How a role sees the world while it is one with its pet.</summary>
    public void EnableRoleConversion(bool isOn)
    {
        if (!IsRoleConversionOn())
        {
            return;
        }
        // The two ways use different pairs of effects. The flag has to keep its value between
        // switching on and switching off, or the second call reaches the other pair.
        if (IsRoleConversionUseTwoCameraOn)
        {
            CamerasMgr.SetCameraToStoryboard(isOn);
            EnableHolywood(isOn);
            EnableVignette(isOn);
            return;
        }
        EnableHolywoodOfRT(isOn);
        EnableVignetteOfRT(isOn);
    }

    /// <summary>Roles that can be chosen stand sharp before a blurred world, at every quality.</summary>
    public void EnablePostProcessToSelectRole(bool isOn)
    {
        // Without a camera the settings for choosing a role stay untouched too, so they change
        // only where the blur can.
        if (!MainCamera)
        {
            return;
        }
        Switch<MobileBlurBlurry>(isOn);
        if (isOn)
        {
            PPToSelectRoleSetting.SelectRoleSettingOn();
        }
        else
        {
            PPToSelectRoleSetting.SelectRoleSettingOff();
        }
    }

    protected override void Awake()
    {
        Instance = this;
        EventDispatcher.AddListener<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
        EventDispatcher.AddListener<int>(SceneManagerEvent.LoadSceneEnd, OnLoadSceneEnd);
        // The type argument picks the overload of ControlWeather that reads the whole list.
        EventDispatcher.AddListener<string>(LocalInstanceEvent.DirectlyRefreshBegin, ControlWeather);
        EventDispatcher.AddListener<bool>(ShaderEffectEvent.ENABLE_SCREEN_LENS, EnableRoleConversion);
        EventDispatcher.AddListener<bool>(ShaderEffectEvent.PLAYER_DEAD, EnableFullScreenGray);
        EventDispatcher.AddListener<bool, Vector3>(ShaderEffectEvent.PLAYER_ASSAULT, EnableMotionBlurSimple);
        EventDispatcher.AddListener<int, bool>(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, EnableCameraAnimationEffect);
        EventDispatcher.AddListener<bool, float, float>(ShaderEffectEvent.ENABLE_BG_BLUR, EnableBGBlur);
        EventDispatcher.AddListener<bool>(ShaderEffectEvent.ENABLE_BG_BLUR_FADEIN, EnableBGBlurFadeIn);
        EventDispatcher.AddListener<bool, float, float>(ShaderEffectEvent.ENABLE_CAMERA_ROTATE_BLUR, EnableCameraRotateBlur);
        EventDispatcher.AddListener(ShaderEffectEvent.LODChanged, ResetPostProcess);
    }

    /// <summary>
    /// Without this the dispatcher would keep the handlers of a destroyed manager.
    /// </summary>
    protected override void OnDestroy()
    {
        EventDispatcher.RemoveListener<int, int>(SceneManagerEvent.UnloadScene, OnUnloadScene);
        EventDispatcher.RemoveListener<int>(SceneManagerEvent.LoadSceneEnd, OnLoadSceneEnd);
        EventDispatcher.RemoveListener<string>(LocalInstanceEvent.DirectlyRefreshBegin, ControlWeather);
        EventDispatcher.RemoveListener<bool>(ShaderEffectEvent.ENABLE_SCREEN_LENS, EnableRoleConversion);
        EventDispatcher.RemoveListener<bool>(ShaderEffectEvent.PLAYER_DEAD, EnableFullScreenGray);
        EventDispatcher.RemoveListener<bool, Vector3>(ShaderEffectEvent.PLAYER_ASSAULT, EnableMotionBlurSimple);
        EventDispatcher.RemoveListener<int, bool>(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, EnableCameraAnimationEffect);
        EventDispatcher.RemoveListener<bool, float, float>(ShaderEffectEvent.ENABLE_BG_BLUR, EnableBGBlur);
        EventDispatcher.RemoveListener<bool>(ShaderEffectEvent.ENABLE_BG_BLUR_FADEIN, EnableBGBlurFadeIn);
        EventDispatcher.RemoveListener<bool, float, float>(ShaderEffectEvent.ENABLE_CAMERA_ROTATE_BLUR, EnableCameraRotateBlur);
        EventDispatcher.RemoveListener(ShaderEffectEvent.LODChanged, ResetPostProcess);
    }

    /// <summary>Short ways for developers.</summary>
    protected override void Update()
    {
        if (!Application.IsEditor || !Input.GetKey(Key.LeftShift))
        {
            return;
        }
        if (Input.GetKeyDown(Key.F1))
        {
            LinkNavigationManager.OpenPetTaskUI();
        }
        if (Input.GetKeyDown(Key.F5))
        {
            ClientApp.Instance.ReInit();
        }
    }

    /// <summary>The effects end by themselves.</summary>
    private void OnUnloadScene(int oldId, int newId) => DelWeatherTimerIds();

    private void OnLoadSceneEnd(int sceneId)
    {
        if (MySceneManager.IsMainScene(sceneId))
        {
            // This cuts a blur from turning off at once, where EnableCameraRotateBlurCulling would
            // let it fade.
            Switch<MobileBlurBlurryCulling>(false);
        }
        ResetPostProcess();
    }

    /// <summary>
    /// Runs after a scene has loaded and when the quality level changes. EnableBloom weighs setting
    /// and level again, so the wish for true can also switch bloom off. With a scene id of 0 or
    /// less nothing is touched.
    /// </summary>
    private void ResetPostProcess()
    {
        if (MySceneManager.Instance.CurSceneID > 0)
        {
            EnableBloom(true);
        }
    }

    /// <summary>
    /// Other ids are passed over. The pull needs a target with an actor for its place; without one
    /// even switching off is left out, and a running pull fades by itself.
    /// </summary>
    private void EnableCameraAnimationEffect(int effectId, bool bEnable)
    {
        if (effectId == HeatOfShake)
        {
            EnableScreenHeatDistortion(bEnable);
        }
        else if (effectId == PullOfShake && EntityWorld.Instance.EntSelf?.AITarget is { Actor: { } target })
        {
            EnableMotionBlurSimple(bEnable, target.FixTransform.Position);
        }
    }

    /// <summary>
    /// The event brings two distances that the blur doesn't use; they are parameters only so that
    /// the method fits the listener.
    /// </summary>
    private void EnableBGBlur(bool bEnable, float vecDistanceX, float vecDistanceY) => EnableBlurBlurry(bEnable);

    private static void Cover<T>(bool isOn, bool bDisableFirst) where T : LensCover
    {
        // All three go, T among them, before the level is looked at. Below 300 the lens therefore
        // ends up bare even if T was wanted.
        if (bDisableFirst)
        {
            Switch<FrostEffect>(false);
            Switch<FogEffect>(false);
            Switch<WaterEffect>(false);
        }
        Switch<T>(isOn, Dear);
    }

    /// <summary>Below its quality nothing changes.</summary>
    private static T? Switch<T>(bool isOn, int quality) where T : PostProcessBase =>
        isOn && !GameLevelManager.IsPostProcessReachQuality(quality) ? null : Switch<T>(isOn);

    /// <summary>The effect, as long as it is on.</summary>
    private static T? Switch<T>(bool isOn) where T : PostProcessBase
    {
        var effect = Find<T>();
        if (!isOn || MainCamera is not { } camera)
        {
            // This leads to OnDisable of the effect, which keeps the component for the next wish
            // or, where IsDestoryOnDisable is true, marks it as over and destroys it.
            effect?.Enabled = false;
            return null;
        }
        effect ??= camera.AddComponent<T>();
        // Enabling has to come first: Initialization disables an effect that can't have its
        // materials, and the other order would switch it on again. Both run at every call, so
        // MobileBlurBlurryFade starts its time anew even while it is on.
        effect.Enabled = true;
        effect.Initialization();
        return effect;
    }

    /// <summary>
    /// The exact type matters because MobileBlurBlurryCulling and MobileBlurBlurryFade are
    /// MobileBlurBlurry too, and a wish for the plain blur must not reach them. An effect that is
    /// over can still hang on the camera within this frame; passing it over lets Switch add a new
    /// one.
    /// </summary>
    private static T? Find<T>() where T : PostProcessBase =>
        MainCamera?.GetComponents<T>().Find(static effect => effect.GetType() == typeof(T) && !effect.IsOver);
}
