namespace Game.Tests;

/// <summary>Elements of views that move by themselves.</summary>
public sealed class MovingElementTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly SceneObject element = new("Element", typeof(RectTransform));

    public void Dispose()
    {
        TimerHeap.Clear();
        host.Dispose();
    }

    [Fact]
    public void ASwingTurnsBackAtItsEndsAndTellsFromTheWantedTurnOn()
    {
        var turns = 0;
        var swing = element.AddComponent<AutoShake>();
        swing.playTimes = 2;
        swing.SetShake(true, () => turns++);
        var angles = Enumerable.Range(0, 40).Select(_ => AngleAfterATick()).ToArray();
        Assert.Equal((-30, 30, 2), (angles.Min(), angles.Max(), turns));

        element.SetActive(false);
        Assert.Equal(AngleAfterATick(), AngleAfterATick());
        element.SetActive(true);
        Assert.Equal(5, AngleAfterATick());
    }

    [Fact]
    public void TexturesThatReachTheirEndBeginAgain()
    {
        var image = element.AddComponent<RawImage>();
        image.Material = new Engine.Material(InterfaceShaders.Create("moving"));
        element.SetActive(false);
        element.AddComponent<AutoScrollUv>()._uvScrolls = [new UVScrollCfg { uvOffset = new Vector2(0.5f, -0.5f) }];
        element.SetActive(true);
        host.StepSeconds(1);
        Assert.Equal(0.5f, Offset.X, 0.05f);
        host.StepSeconds(1.5f);
        Assert.Equal(0.25f, Offset.X, 0.05f);
        Assert.Equal(-1.25f, Offset.Y, 0.05f);
    }

    private Vector4 Offset => element.GetComponent<RawImage>().Material.GetVector(Shader.OffsetToId("_MainTex"));

    private float AngleAfterATick()
    {
        host.Step(0.02f);
        TimerHeap.Tick();
        return MathF.Round((element.Transform.LocalEulerAngles.Z + 180) % 360 - 180);
    }
}
