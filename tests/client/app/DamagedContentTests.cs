namespace Game.Tests;

public sealed class DamagedContentTests : IDisposable
{
    private readonly GameFolder folder = new();
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose()
    {
        host.Dispose();
        AssetLoader.BeginAnew();
        folder.Dispose();
    }

    /// <summary>Nothing can be loaded then, not even a view that says so.</summary>
    [Fact]
    public void ThePlayerIsToldWhenTheContentIsDamaged()
    {
        Directory.CreateDirectory(Application.PackagedDataPath);
        File.WriteAllText(Path.Combine(Application.PackagedDataPath, "abmap.txt"), "{");
        AssetLoader.BeginAnew();
        new StartUpCommand().Execute(null);
        host.Step(0.1f);
        Assert.Contains(EngineObject.FindObjectsOfType<Text>(), text => text.Content.Contains("重新安装"));
    }
}
