namespace Engine.Tests;

public sealed class CameraPathTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void AFlightPassesItsPointsAndWaitsWhileSomethingHappens()
    {
        var camera = new SceneObject("camera").Transform;
        var path = new SceneObject("path").AddComponent<CameraPath>();
        path.Points = [new("0,0,0,0,0,0,5"), new("1,4,0,0,4,0,5"), new("2,4,2,0,4,2,5")];
        (path.EventTimes, path.EventNames, path.AnimatedObject) = ([0, 1, 1], ["begin", "talk", "go"], camera);
        new SceneObject("unheard").AddComponent<CameraPath>().Points = path.Points;
        List<string> calls = [];
        path.EventReached += name =>
        {
            calls.Add(name);
            if (name == "talk")
            {
                path.Pause();
            }
        };
        path.PointReached += point => calls.Add($"point {point}");
        path.Finished += () => calls.Add("end");

        Step(2);
        Assert.Equal(["begin", "point 0", "talk", "point 1"], calls);
        Assert.True(Vector3.Distance(new Vector3(4, 0, 0), camera.Position) < 0.3f);
        Assert.True(Vector3.Dot(camera.Forward, Vector3.UnitZ) > 0.999f);
        path.Play();
        Step(2);
        Assert.Equal(["go", "point 2", "end"], calls[4..]);
        Assert.Equal(new Vector3(4, 2, 0), camera.Position);
    }

    private void Step(float seconds)
    {
        for (var time = 0f; time < seconds; time += 0.05f)
        {
            host.Step(0.05f);
        }
    }
}
