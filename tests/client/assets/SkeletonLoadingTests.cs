namespace Game.Tests;

public sealed class SkeletonLoadingTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly LogRecorder log = new();
    private readonly SkeletonDataAsset asset = new() { Name = "bird" };
    private SkeletalEffect answer;

    public void Dispose()
    {
        host.Dispose();
        log.Dispose();
    }

    [Fact]
    public void ASkeletonIsReadOverEightFramesAndThenKept()
    {
        asset.SkeletonFile = new TextAsset(File());
        Ask();
        host.StepSeconds(0);
        for (var frame = 1; frame < 8; frame++)
        {
            host.Step(0.01f);
            Assert.Null(answer);
        }
        host.Step(0.01f);
        Assert.Equal("wing", Assert.Single(answer.Bones).Name);

        answer = null;
        Ask();
        Assert.Same(asset.SkeletonData, answer);
    }

    [Fact]
    public void WithoutAFileOrWithABrokenOneThereIsAnErrorAndNoAnswer()
    {
        Ask();
        Assert.Equal(["Skeleton JSON file not set for SkeletonData asset: bird"], log.TakeErrors());

        asset.SkeletonFile = new TextAsset(File()[..^9]);
        Ask();
        host.StepSeconds(0.5f);
        Assert.StartsWith("Error reading skeleton JSON file for SkeletonData asset: bird\n", Assert.Single(log.TakeErrors()));
        Assert.Null(answer);
    }

    private void Ask() => new SceneObject("user").AddComponent<UIBase>().StartRoutine(asset.GetSkeletonDataAsync(false, data => answer = data));

    private static byte[] File()
    {
        var bytes = new MemoryStream();
        new SkeletalEffect
        {
            Texture = new Texture(1, 1),
            Bones = [new EffectBone("wing", -1, default, 0, Vector2.One)],
            Slots = [],
            Skins = [],
            Animations = [],
        }.Write(new BinaryWriter(bytes));
        return bytes.ToArray();
    }
}
