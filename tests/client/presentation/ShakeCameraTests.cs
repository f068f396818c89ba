/*
 * Covers two ways to shake a view. ShakeCamera follows rows of the CameraAnimation table and moves
 * the camera's transform, or broadcasts the begin and end of a screen effect; CameraShake shifts
 * the picture through ViewOffset and leaves the transform alone. In both cases the tests check
 * that everything is back at rest afterwards.
 */
using GameData;

namespace Game.Tests;

public sealed class ShakeCameraTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void AShakeIsSeenAndLeavesTheCameraWhereItWas()
    {
        Tables.Fill(new CameraAnimation { id = 1, aniType = 1, type = 3, swing = 10, time = 200 }, new CameraAnimation { id = 2, aniType = 1, type = 1, swing = 90, time = 900 });
        var camera = new SceneObject("camera").AddComponent<ShakeCamera>();
        var places = new List<float>();

        camera.HandleCameraEffect(1);
        // This request comes while the first shake runs and must not take over. Row 2 lasts 0.9
        // seconds, yet the camera is at rest after 20 frames, about 0.67 seconds, and the peak of
        // 0.1 belongs to the swing of 10 in row 1.
        camera.HandleCameraEffect(2);
        for (var i = 0; i < 20; i++)
        {
            host.Step(1 / 30f);
            places.Add(camera.Transform.Position.Z);
        }

        Assert.Equal(0.1f, places.Max(), 3);
        Assert.Equal(Vector3.Zero, camera.Transform.Position);
        Assert.False(camera.IsShake);
    }

    [Fact]
    public void AShakenPictureLeavesTheCameraWhereItIsAndComesToRest()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.SceneObject.AddComponent<CameraShake>().mainCamera = camera;
        CameraShake.Shake(0.36f, Vector3.One, 0.2f, 60, 0.2f, false);
        var offsets = new List<float>();
        for (var i = 0; i < 30; i++)
        {
            offsets.Add(camera.ViewOffset.Length());
            host.Step(1 / 60f);
        }
        Assert.InRange(offsets.Max(), 0.15f, 0.3f);
        Assert.Equal((Vector3.Zero, false), (camera.ViewOffset, CameraShake.isShaking));
        Assert.Equal(Vector3.Zero, camera.Transform.Position);

        CameraShake.Shake(5, Vector3.One, 0.2f, 60, 0, false);
        host.Step(1 / 60f);
        // Cancelling takes time: the flag is set at once, and the offset has to be back at zero
        // within the 0.55 seconds stepped below.
        CameraShake.CancelShake(0.5f);
        Assert.True(CameraShake.isCancelling);
        Step(0.55f);
        Assert.Equal((Vector3.Zero, false), (camera.ViewOffset, CameraShake.isShaking));
    }

    /// <summary>Asked for again, a screen effect stays as long as the second request says, and ends once.</summary>
    [Fact]
    public void AScreenEffectEndsAfterItsLastRequest()
    {
        Tables.Fill(new CameraAnimation { id = 3, aniType = 3, time = 1000, shader = { 8 } });
        var camera = new SceneObject("camera").AddComponent<ShakeCamera>();
        var heard = new List<bool>();
        // Held in a variable because the same delegate must be handed to RemoveListener; the
        // dispatcher is static and would keep it beyond the test.
        Callback<int, bool> listen = (_, isOn) => heard.Add(isOn);
        EventDispatcher.AddListener(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, listen);
        camera.HandleCameraEffect(3);
        Step(0.3f);
        camera.HandleCameraEffect(3);
        // Now 1.2 seconds after the first request but 0.9 after the second, so an effect of 1
        // second must still be on. The next 0.3 seconds take it past its end.
        Step(0.9f);
        Assert.Equal([true, true], heard);
        Step(0.3f);
        EventDispatcher.RemoveListener(ShaderEffectEvent.CAMERA_ANIMATION_EFFECT, listen);
        Assert.Equal([true, true, false], heard);
    }

    private void Step(float seconds)
    {
        // A remainder shorter than a frame still gets a whole one, so the time stepped is never
        // less than asked for.
        for (; seconds > 0; seconds -= 1 / 60f)
        {
            host.Step(1 / 60f);
            TimerHeap.Tick();
        }
    }
}
