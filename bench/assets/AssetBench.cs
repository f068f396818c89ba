/*
 * Times the login view and a town in a host without a window, once through the game's loader and
 * once from the bundles themselves. Run sets up paths, bundles and files, then Measure takes both
 * ways in turn and keeps the best time of each. Every way of loading returns an action that undoes
 * it, which Measure calls before the next load begins.
 */
using System.Diagnostics;
using Engine;
using Game;
using Application = Engine.Application;

/// <summary>
/// Loads the login view and the town through the game's loader, and the same assets straight from their files. The
/// second is what reading, decompressing and decoding take; the rest of the first is the loader and the making of objects.
/// </summary>
internal static class AssetBench
{
    private const int Rounds = 9;

    public static void Run()
    {
        using var host = new EngineHost(HostOptions.Headless);
        Log.ShowsInfo = false;
        Application.DataPath = Path.GetFullPath("out/content");
        Application.PersistentDataPath = Directory.CreateTempSubdirectory("bench").FullName;
        PathSystem.Init();
        new SceneObject("GameManager").AddComponent<GameManager>();
        AssetBundleLoader.Instance.Initialize(null);
        FileSystem.Init();
        PreloadUIBaseSystem.Init();
        Measure(host, "first screen", () => LoadView("LoginUI"), ResourcesOf("LoginUI"));
        Measure(host, "town", () => LoadScene(host, "Scenes/s10001"), ["Scenes/s10001"]);
        Directory.Delete(Application.PersistentDataPath, true);
    }

    private static void Measure(EngineHost host, string what, Func<Action> load, string[] resources)
    {
        // The largest value lets the first round set both. The fastest round is the one least
        // disturbed by other work on the machine.
        var (total, direct) = (double.MaxValue, double.MaxValue);
        var memory = 0L;
        for (var round = 0; round < Rounds; round++)
        {
            var (seconds, release) = Time(() => LoadDirectly(resources));
            direct = Math.Min(direct, seconds);
            // Let go before the game's loader has its turn, so that it doesn't start with these
            // bundles still open.
            release();
            // The forced collection here and the one after the load leave only what the load keeps
            // alive. The second reading must therefore come before the release. The last round's
            // figure is the one printed.
            var before = GC.GetTotalMemory(true);
            (seconds, release) = Time(load);
            total = Math.Min(total, seconds);
            memory = GC.GetTotalMemory(true) - before;
            release();
            host.StepSeconds(0.2f);
        }
        // With 30 ms direct and 40 ms in total, 1 - 30 / 40 gives 25%. Should the direct way be
        // the slower one, the share is held at 0.
        Console.WriteLine($"{what}: {total * 1000:0.0} ms, {memory / 1048576.0:0.0} MB; {Math.Max(0, 1 - direct / total):0%} outside reading, decompression and decoding");
    }

    /// <summary>
    /// The release is handed back uncalled, so its time isn't counted.
    /// </summary>
    private static (double Seconds, Action Release) Time(Func<Action> load)
    {
        var start = Stopwatch.GetTimestamp();
        var release = load();
        return (Stopwatch.GetElapsedTime(start).TotalSeconds, release);
    }

    /// <summary>
    /// Lists the atlases that LoadView loads, and then the prefab, so that both ways cover the same
    /// assets.
    /// </summary>
    private static string[] ResourcesOf(string view) =>
        [.. PreloadUIBaseSystem.GetPreloads(view).Select(atlas => FileSystem.GetPath(atlas + "_pb", "")), FileSystem.GetPathOfPrefab(view)];

    private static Action LoadView(string name)
    {
        foreach (var atlas in PreloadUIBaseSystem.GetPreloads(name))
        {
            AssetManager.AssetOfTPManager.Instance.LoadAtlasNow(atlas);
        }
        // Making the copy belongs to the measured time; it is part of what the direct way leaves
        // out.
        var view = AssetManager.LoadAssetNowOfUI(name) is SceneObject template ? EngineObject.Instantiate(template) : null;
        return () =>
        {
            EngineObject.DestroyNow(view);
            AssetManager.AssetOfTPManager.Instance.ReleaseAll();
            AssetManager.ReleaseAll();
        };
    }

    private static Action LoadScene(EngineHost host, string name)
    {
        var isThere = false;
        AssetLoader.LoadScene(name, _ => isThere = true, true, null);
        // The loader answers through a callback, so the host is stepped until it has come. These
        // frames count as loading time.
        while (!isThere)
        {
            host.Step(0.001f);
        }
        return () => AssetLoader.UnloadScene(name, null, true, null);
    }

    private static Action LoadDirectly(string[] resources)
    {
        // Resources can share bundles, so each file is opened once. The list forces all of them
        // open before the first lookup and keeps them for the release.
        var bundles = resources.SelectMany(r => AssetBundleLoader.Instance.GetDependencies(AssetBundleLoader.Instance.ResToABName(r))).Distinct()
            .Select(file => AssetBundle.LoadFile(Path.Combine(Application.DataPath, "assets", "windows", file))).ToList();
        foreach (var resource in resources)
        {
            // The result is dropped, since the lookup itself is the work to be timed.
            AssetBundle.Find(resource, typeof(EngineObject));
        }
        return () => bundles.ForEach(static bundle => bundle.Unload(true));
    }
}
