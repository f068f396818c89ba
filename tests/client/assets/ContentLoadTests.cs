/*
 * Loads and releases all the game's packaged assets a hundred times and checks that neither
 * references nor memory grow. The names come from abmap.txt, less those that ReadNames filters
 * out. After each round every reference count must be back at its value from before the first.
 */
using System.Text.Json;

namespace Game.Tests;

[Trait("Takes", "long")]
public sealed class ContentLoadTests
{
    /// <summary>Bundles that stay once they are loaded, as shaders do: the first material that wants one loads it.</summary>
    private static readonly string[] Kept = ["Data/cc_camera", "UGUI/UIAnimation/ButtonScale"];

    /// <summary>Half of the rounds load at once, half through the queue.</summary>
    [Fact]
    public void AHundredRoundsOverAllContentLeaveNothingBehind()
    {
        using var screen = new GameScreen();
        var loader = AssetBundleLoader.Instance;
        var assets = ReadNames();
        // The screen itself already holds some assets, so the counts are compared with these and
        // not with zero.
        var used = assets.ToDictionary(static name => name, loader.GetLoadedReferenceCount);
        var memory = 0L;
        for (var round = 0; round < 100; round++)
        {
            // Counts down once for each asset that arrives. A null leaves it above zero, and the
            // wait below then fails.
            var missing = assets.Count;
            foreach (var name in assets)
            {
                if (round % 2 == 0)
                {
                    missing -= AssetLoader.LoadAssetNow(name, typeof(EngineObject)) == null ? 0 : 1;
                }
                else
                {
                    AssetLoader.LoadAsset(name, typeof(EngineObject), asset => missing -= asset == null ? 0 : 1);
                }
            }
            screen.Player.WaitFor("every asset", () => missing == 0, 200);
            assets.ForEach(static name => AssetLoader.UnloadAsset(name, null));
            screen.Player.Step(3);
            Assert.Equal([], assets.Where(name => loader.GetLoadedReferenceCount(name) != used[name]));
            // The memory is first measured after ten rounds, when caches have filled. The other 90
            // may add 1 MiB together, about 11,650 bytes each; shrinking is allowed.
            if (round == 9)
            {
                memory = GC.GetTotalMemory(true);
            }
        }
        Assert.InRange(GC.GetTotalMemory(true) - memory, long.MinValue, 1 << 20);
    }

    private static List<string> ReadNames()
    {
        using var map = JsonDocument.Parse(File.ReadAllText(Path.Combine(Application.PackagedDataPath, "abmap.txt")));
        // ToList reads everything before the document is disposed; a lazy query would reach into
        // it afterwards.
        return map.RootElement.GetProperty("Keys").EnumerateArray()
            .Select(static key => key.GetString()[AssetBundleLoader.ResourceHeader.Length..])
            .Where(static name => !AssetLoader.IsScene(name) && !Kept.Contains(name) && !name.StartsWith("Shader/")).ToList();
    }
}
