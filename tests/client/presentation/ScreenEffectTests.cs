/*
 * Turns effects of the main camera on and off, by broadcast events or by calls to the post process
 * manager, and then looks for their components on the camera's root. The constructor adds the
 * managers to a new screen and raises the shader level, without which effects such as the grey
 * picture do not appear. Find tells whether a component exists and IsOn whether it is enabled too;
 * the tests need both, because some effects are removed at their end and others are just disabled.
 * Time passes through Wait or through a single step of the player.
 */
namespace Game.Tests;

/// <summary>What the game makes of the main camera's picture.</summary>
public sealed class ScreenEffectTests : IDisposable
{
    private readonly GameScreen screen = new();
    /// <summary>
    /// Field initializers run before the constructor body, so this holds the level from before the
    /// constructor raises it.
    /// </summary>
    private readonly int levelBefore = RenderQuality.MaximumShaderLevel;

    public ScreenEffectTests()
    {
        _ = new SceneObject("managers", typeof(PostProcessManager), typeof(RTManager), typeof(RTManagerOfPostProcess));
        RenderQuality.MaximumShaderLevel = GameLevelManager.LODLevel.Excellent;
        SystemConfig.IsPostProcessOn = true;
    }

    private static PostProcessManager Manager => PostProcessManager.Instance;

    /// <summary>
    /// The quality level, the settings, the scene id and the tables are static and would reach into
    /// the next test. The screen goes last, after everything that is reset while it still stands.
    /// </summary>
    public void Dispose()
    {
        (RenderQuality.MaximumShaderLevel, SystemConfig.PP_MotionBlurOn, SystemConfig.PP_BloomOn) = (levelBefore, false, false);
        MySceneManager.Instance.CurSceneID = 0;
        Tables.Restore();
        screen.Dispose();
    }

    [Fact]
    public void TheWorldIsGreyWhileTheRoleLiesDeadButNotOnWeakDevices()
    {
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, true);
        Assert.True(IsOn<FullScreenGray>());
        // Struck down again in the frame of the revival.
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, false);
        // No step lies between the two broadcasts, so the step after them must not carry out the
        // removal that the revival asked for. Further down, the same revival without a new death
        // does remove the component within one step.
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, true);
        screen.Player.Step();
        Assert.True(IsOn<FullScreenGray>());
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, false);
        screen.Player.Step();
        Assert.Null(Find<FullScreenGray>());

        // On this level the component is not even created, so Find is asked here and not IsOn.
        RenderQuality.MaximumShaderLevel = GameLevelManager.LODLevel.Normal;
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_DEAD, true);
        Assert.Null(Find<FullScreenGray>());
    }

    [Fact]
    public void EffectsEndWithTheSceneAndComeBack()
    {
        Manager.EnableLocalHeatDistortion(true);
        Manager.EnableLightning(true, 10);
        EventDispatcher.Broadcast(SceneManagerEvent.UnloadScene, 1, 2);
        screen.Player.Step();
        Assert.False(IsOn<LocalHeatDistortion>());
        Assert.Null(Find<MobileBloom>());

        // The distortion was disabled by the unloading and not removed, unlike the bloom of the
        // lightning. Its reference is kept to prove that switching it on again uses the same
        // component and adds no second one.
        var waiting = Find<LocalHeatDistortion>();
        Manager.EnableLocalHeatDistortion(true);
        Assert.True(IsOn<LocalHeatDistortion>());
        Assert.Same(waiting, Find<LocalHeatDistortion>());

        EventDispatcher.Broadcast(ShaderEffectEvent.PostProcessOff);
        Assert.False(IsOn<LocalHeatDistortion>());
        Manager.EnableLocalHeatDistortion(false);
    }

    [Fact]
    public void ADashPullsThePictureForAMomentAndTheNextBeginsAnew()
    {
        SystemConfig.PP_MotionBlurOn = true;
        // The visible picture runs from 0 to 1, so -0.5 lies beyond its left edge. The centre of
        // the blur must then be held at 0.01, just inside.
        var left = CamerasMgr.CameraMain.ViewportToWorldPoint(new Vector3(-0.5f, 0.5f, 10));
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_ASSAULT, true, left);
        Assert.Equal(0.01f, Find<PP_RadialBlur>().Center.X);
        // The second dash begins at 0.15 seconds. The blur is still on at 0.35, which is 0.2 after
        // it, and off at 0.45, which is 0.3 after it, so the time is counted from the later dash.
        Wait(0.15f);
        EventDispatcher.Broadcast(ShaderEffectEvent.PLAYER_ASSAULT, true, left);
        Wait(0.2f);
        Assert.True(IsOn<PP_RadialBlur>());
        Wait(0.1f);
        Assert.False(IsOn<PP_RadialBlur>());
    }

    [Fact]
    public void ScenesThatSayHowTheyGlowGlowSo()
    {
        SystemConfig.PP_BloomOn = true;
        // Scene 8 lists two numbers where three are needed. Its 1 and 1 must not be taken over,
        // not even in part, so the same three values are expected for both scenes.
        Tables.Fill(new GameData.Scene { id = 7, bloomParams = { 0.3f, 1.2f, 0.6f } }, new GameData.Scene { id = 8, bloomParams = { 1, 1 } });
        foreach (var scene in (int[])[7, 8])
        {
            MySceneManager.Instance.CurSceneID = scene;
            EventDispatcher.Broadcast(ShaderEffectEvent.LODChanged);
            var bloom = Find<BloomOptimized>();
            Assert.Equal((0.3f, 1.2f, 0.6f), (bloom.threshold, bloom.intensity, bloom.blurSize));
        }
    }

    [Fact]
    public void MonstersBringTheirWeatherInTime()
    {
        var tree = new SceneObject("YingHua");
        var blossom = new SceneObject("yinghua");
        blossom.Transform.SetParent(tree.Transform);
        blossom.SetActive(false);

        // Entries are parted by semicolons and their fields by colons. The blossom shows at once,
        // while the lightning comes after a delay and takes the final 4 as its random value.
        EventDispatcher.Broadcast(LocalInstanceEvent.DirectlyRefreshBegin, "3:0;2:1:4");
        Assert.True(blossom.ActiveSelf);
        Assert.Null(Find<MobileBloom>());
        Wait(1.2f);
        Assert.Equal(4, Find<MobileBloom>().m_fLightningRandom);

        EventDispatcher.Broadcast(SceneManagerEvent.UnloadScene, 1, 2);
        Manager.ControlWeather("2:1");
        // The scene ends while the lightning is still waiting for its delay. Waiting past that
        // delay afterwards proves that the pending start was dropped with the scene.
        EventDispatcher.Broadcast(SceneManagerEvent.UnloadScene, 1, 2);
        Wait(1.2f);
        Assert.Null(Find<MobileBloom>());

        // The entry without a second field costs one logged error, and the list as a whole brings
        // no bloom.
        Manager.ControlWeather("3;2:0");
        Assert.Null(Find<MobileBloom>());
        Assert.Single(screen.TakeErrors());
    }

    /// <summary>People stay sharp before it, which takes a second camera as long as it lasts.</summary>
    [Fact]
    public void TheBlurOfATurningCameraFadesByItself()
    {
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_CAMERA_ROTATE_BLUR, false, 0.2f, 5f);
        Wait(0.5f);
        var camera = CamerasMgr.MainCameraRoot.Find(CameraName.BlurCullingCameraName).GetComponent<Camera>();
        Assert.True(camera.Enabled);
        // Otherwise the sharp people would stand beside the blurred ones.
        Screen.SetResolution(800, 720, false);
        // The width comes from one texture and the height from the other, so the ratio fits the
        // camera only if both followed the change of resolution.
        Assert.Equal(CamerasMgr.CameraMain.Aspect, (float)RTManagerOfPostProcess.Instance.RTPostProcess.Width / camera.TargetTexture.Height, 0.01f);
        // After this broadcast the blur is still on at 0.1 seconds. By 0.5 it must have ended and
        // switched off its second camera, with no further call.
        EventDispatcher.Broadcast(ShaderEffectEvent.ENABLE_CAMERA_ROTATE_BLUR, true, 0.1f, 5f);
        Wait(0.1f);
        Assert.True(IsOn<MobileBlurBlurryCulling>());
        Wait(0.4f);
        Assert.Equal((false, false), (IsOn<MobileBlurBlurryCulling>(), camera.Enabled));
    }

    [Fact]
    public void WhoWakesUpSeesClearlyInTheEnd()
    {
        var effects = new SceneObject("FXSystem");
        CamerasMgr.OpenEye();
        // A repeated call must not stack a second depth of field on the camera, which the count of
        // one below checks.
        CamerasMgr.OpenEye();
        Wait(1);
        Assert.Single(CamerasMgr.MainCameraRoot.SceneObject.GetComponents<HeightDepthofField>());
        Assert.Equal((true, false), (CamerasMgr.MainCameraRoot.Find("EyeAnimation") != null, effects.ActiveSelf));
        // Nine seconds in all are enough for the whole awakening. The depth texture must be given
        // up too, and the effects object hidden meanwhile must be active again.
        Wait(8);
        Assert.Null(Find<HeightDepthofField>());
        Assert.Equal((true, false), (CamerasMgr.MainCameraRoot.Find("EyeAnimation") == null, CamerasMgr.CameraMain.HasDepthTexture));
        Assert.True(effects.ActiveSelf);
    }

    private static void Wait(float seconds) => EngineHost.Current.StepSeconds(seconds);

    private static T Find<T>() where T : Component => CamerasMgr.MainCameraRoot.GetComponent<T>();

    /// <summary>
    /// A missing component does not match the pattern, so it counts as off and the caller needs no
    /// null check.
    /// </summary>
    private static bool IsOn<T>() where T : Behaviour => Find<T>() is { Enabled: true };
}
