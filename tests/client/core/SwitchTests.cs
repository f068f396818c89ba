/*
 * Exercises the Utils switches for culling masks, the instance lock, the pause, the victory view
 * and shared materials. Much of what they change is static (InstanceManager, FrameClock,
 * CamerasMgr, EntityWorld), so it outlives a test and has to be put back. Each test gets its own
 * headless engine host, and Dispose undoes the lock and the pause before that host goes.
 */
namespace Game.Tests;

public sealed class SwitchTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose()
    {
        Utils.SetInstanceLock(false);
        Utils.PauseGame(false);
        host.Dispose();
        Tables.Restore();
    }

    [Fact]
    public void CamerasDrawGroupsOfLayers()
    {
        // A mask has one bit per layer: -1 sets all 32, and ~1 leaves out layer 0 alone.
        Assert.Equal(-1, Utils.GetCullingMask(Utils.CullingMaskType.Everything));
        Assert.Equal(~1, Utils.GetCullingMask(Utils.CullingMaskType.LayersToFront));
        Assert.Equal(5, int.PopCount(Utils.GetCullingMask(Utils.CullingMaskType.Timeline)));
        Assert.Equal(0, Utils.GetCullingMask(Utils.CullingMaskType.NoCameraRange) & Utils.GetCullingMask(Utils.CullingMaskType.CameraRange));
        Assert.Equal((0, 0, 0), (Utils.GetCullingMask(0), Utils.GetCullingMask(2), Utils.GetCullingMask(10)));

        var camera = new SceneObject("camera").AddComponent<Camera>();
        Utils.SetCameraCullingMask(camera, Utils.CullingMaskType.LayersToBack);
        // A missing camera is passed over without an exception.
        Utils.SetCameraCullingMask(null, Utils.CullingMaskType.LayersToBack);
        // LayersToBack is layer 0 alone, the exact complement of LayersToFront.
        Assert.Equal(1, camera.CullingMask);
    }

    [Fact]
    public void AnInstanceIsLockedAndFreed()
    {
        var interrupts = 0;
        Callback count = () => interrupts++;
        EventDispatcher.AddListener("ControlStick.InterruptStick", count);
        Utils.SetInstanceLock(true);
        // Locking again still interrupts the stick, hence 2 below. Freeing adds no third
        // interrupt.
        Utils.SetInstanceLock(true);
        Assert.Equal((2, false, false, false), (interrupts, InstanceManager.IsClientWeakOn, InstanceManager.IsActorAnimatorOn, InstanceManager.IsAIThinking));

        Utils.SetInstanceLock(false);
        Assert.Equal((2, true, true, true), (interrupts, InstanceManager.IsClientWeakOn, InstanceManager.IsActorAnimatorOn, InstanceManager.IsAIThinking));
        EventDispatcher.RemoveListener("ControlStick.InterruptStick", count);
    }

    [Fact]
    public void APausedGameGoesOnAtItsNormalSpeed()
    {
        // The speed before the pause is not remembered: 3 becomes 0 and then
        // AppConst.GlobalTimeScale.
        FrameClock.TimeScale = 3;
        Utils.PauseGame(true);
        Assert.Equal(0, FrameClock.TimeScale);
        Utils.PauseGame(false);
        Assert.Equal(AppConst.GlobalTimeScale, FrameClock.TimeScale);
    }

    [Fact]
    public void AVictoryShowsThePlayerAlone()
    {
        // The root is static and may still belong to an earlier test's host, so it is cleared
        // before InitMainCamera runs.
        CamerasMgr.MainCameraRoot = null;
        new SceneObject("MainCamera").AddComponent<Camera>();
        CamerasMgr.InitMainCamera();
        Tables.Fill(new GameData.Action { action = "idle" });
        Tables.Fill<GameData.ZhenYingZu>();
        var self = new SceneObject("self").AddComponent<ActorSelf>();
        self.theEntity = new EntitySelf();
        EntityWorld.Instance.ActSelf = self;

        Utils.WinSetting(true);
        Assert.Equal("CameraRange", LayerSystem.LayerToName(self.SceneObject.Layer));
        Assert.Equal(Utils.GetCullingMask(Utils.CullingMaskType.Win), CamerasMgr.CameraMain.CullingMask);

        Utils.WinSetting(false);
        // Ending the victory view puts the role back on the Default layer and lets the camera draw
        // every layer again.
        Assert.Equal(("Default", -1), (LayerSystem.LayerToName(self.SceneObject.Layer), CamerasMgr.CameraMain.CullingMask));
        EntityWorld.Instance.ActSelf = null;
    }

    [Fact]
    public void ARenderersPartsTakeOneMaterial()
    {
        var renderer = new SceneObject("model").AddComponent<MeshRenderer>();
        renderer.SharedMaterials = new Material[3];
        var common = new Material((Shader)null);
        Utils.SetShareMaterials(renderer, common);

        Assert.Equal([common, common, common], renderer.SharedMaterials);
        // Without a renderer there is no material, and no exception either.
        Assert.Null(Utils.GetShareMaterial(null));
    }
}
