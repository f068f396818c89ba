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
}
