/*
 * Loads content bundles, opens a scene from them and prints the median frame time under several
 * settings. The shader levels are tried first with one figure in view; the highest level and the
 * effects are then restored before the crowd is added. `Show` places a running model, and
 * `Measure` times whatever the scene holds at that moment.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;

/// <summary>A frame of the first town as a player sees it on arrival, for each quality level, then with a crowd. Wants built content.</summary>
internal static class TownBench
{
    private const int Frames = 120;
    private const string Models = "Actor/Prefabs/";

    private static readonly string[] People = ["role_saber", "role_lancer", "role_spirit", "npc_guard", "npc_elder"];

    public static void Run()
    {
        using var host = new EngineHost(new HostOptions { Title = "Bench" });
        foreach (var bundle in Directory.EnumerateFiles(Path.Combine("out", "content", "assets"), "*.vbnd", SearchOption.AllDirectories))
        {
            AssetBundle.LoadFile(bundle);
        }
        // Scenes are looked up in the loaded bundles, so both the bundles and this source must be
        // in place before `Load`.
        Scenes.Source = static name => AssetBundle.Find<SceneAsset>("Scenes/" + name);
        Scenes.Load("s10001");
        var camera = new SceneObject("camera").AddComponent<Camera>();
        (camera.FieldOfView, camera.FarClip) = (42, 220);
        camera.Transform.Position = new Vector3(0, 2.75f, -15.4f);
        camera.Transform.EulerAngles = new Vector3(10, 0, 0);
        Show(People[1], new Vector3(0, 0, -9), 0);

        var effects = SceneObject.Find("SceneFX")!;
        foreach (var level in new[] { 300, 250, 200 })
        {
            RenderQuality.MaximumShaderLevel = level;
            // Effects are shown at 300 only, so the lower levels differ by the hidden effects as
            // well as by the shader limit.
            effects.SetActive(level == 300);
            Console.WriteLine($"town at level {level}: {Measure(host):0.0} ms a frame");
        }
        RenderQuality.MaximumShaderLevel = 300;
        effects.SetActive(true);
        for (var i = 0; i < 45; i++)
        {
            // Nine to a row, five rows: x runs from -7 to 6.6 and z from -6 to 3.6. The angle
            // grows by 50 degrees a person, so neighbours face different ways.
            Show(People[i % People.Length], new Vector3(i % 9 * 1.7f - 7, 0, i / 9 * 2.4f - 6), i * 50);
        }
        Console.WriteLine($"with 45 people running: {Measure(host):0.0} ms a frame");
    }

    /// <summary>
    /// `facing` is used twice, as the turn about y in degrees and as the second argument of `Play`,
    /// so people who face differently also get different animation arguments.
    /// </summary>
    private static void Show(string name, Vector3 place, float facing)
    {
        var model = EngineObject.Instantiate(AssetBundle.Find<SceneObject>(Models + name)!);
        model.Transform.Position = place;
        model.Transform.EulerAngles = new Vector3(0, facing, 0);
        model.GetComponentInChildren<Animator>()!.Play("run", facing);
    }

    private static double Measure(EngineHost host)
    {
        // These untimed steps absorb the first frames after a change, such as newly added models.
        host.StepSeconds(0.2f);
        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var start = Stopwatch.GetTimestamp();
            host.Step(1f / 60);
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[Frames / 2];
    }
}
