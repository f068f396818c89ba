/*
 * Times the engine's drawing of a crowd of animated figures against a direct renderer given
 * meshes, skeletons and controllers from the same factories. `BuildScene` fills the running host,
 * and `Place` serves both sides, so the figures stand in the same spots in each picture. Each pass
 * adds one sample to each list, and the two medians make the printed ratio.
 */
using System.Diagnostics;
using System.Numerics;
using Engine;
using Camera = Engine.Camera;
using Color = Engine.Color;
using Material = Engine.Material;
using Shader = Engine.Shader;

/// <summary>30 running people with outlines on a meadow, against the same picture through the drawing library's own calls.</summary>
internal static class FigureBench
{
    private const int Figures = 30;
    private const int Frames = 300;

    public static void Run()
    {
        using var host = new EngineHost(new HostOptions { Title = "Bench" });
        BuildScene();
        var direct = new DirectFigures(Figure.CreateMesh(), Figure.CreateSkeleton(), Figure.CreateController(), Place);
        // Turns, so that whatever else the machine does weighs on both.
        var (own, library) = (new List<double>(), new List<double>());
        for (var frame = 0; frame < Frames; frame++)
        {
            own.Add(Time(() => host.Step(1f / 60)));
            library.Add(Time(() => direct.Draw(frame)));
            Gpu.Forget();
        }
        host.Step(1f / 60);
        var (ours, theirs) = (Median(own), Median(library));
        Console.WriteLine($"figures: {ours:0.00} ms a frame, {ours / theirs:0.00} of the direct calls ({theirs:0.00} ms)");
    }

    /// <summary>
    /// Six figures to a row, 1.2 apart and centred on x, with rows 1.3 apart. The integer division
    /// picks the row: figure 0 stands at (-3, 0, -2.6) and figure 29 at (3, 0, 2.6).
    /// </summary>
    private static Matrix4x4 Place(int figure) =>
        Matrix4x4.CreateTranslation((figure % 6 - 2.5f) * 1.2f, 0, (figure / 6 - 2) * 1.3f);

    private static void BuildScene()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.ClearMode = ClearMode.Color;
        camera.FieldOfView = 45;
        camera.Transform.Position = new Vector3(0, 3.5f, -8);
        camera.Transform.LookAt(new Vector3(0, 1.6f, 0));
        // Created once and shared by all figures, so the figures differ only in place and
        // animation offset.
        var (mesh, skeleton, controller) = (Figure.CreateMesh(), Figure.CreateSkeleton(), Figure.CreateController());
        var material = new Material(Shader.FindBuiltIn("Toon"));
        for (var i = 0; i < Figures; i++)
        {
            var figure = new SceneObject("figure");
            figure.Transform.Position = Place(i).Translation;
            var renderer = figure.AddComponent<SkinnedMeshRenderer>();
            (renderer.Mesh, renderer.Skeleton, renderer.SharedMaterial) = (mesh, skeleton, material);
            var animator = figure.AddComponent<Animator>();
            animator.Controller = controller;
            // The second argument runs from 0 to 3.77, so no two figures are started with the same
            // one.
            animator.Play("run", i * 0.13f);
        }
        var ground = new SceneObject("ground").AddComponent<MeshRenderer>();
        ground.Mesh = Figure.CreateGround();
        ground.SharedMaterial = new Material(Shader.FindBuiltIn("Lit")) { Color = new Color(0.5f, 0.7f, 0.4f) };
    }

    private static double Time(Action frame)
    {
        var start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>
    /// Sorts the caller's list in place and needs at least one entry. With 300 samples it takes
    /// index 150, the upper of the two middle ones.
    /// </summary>
    private static double Median(List<double> times)
    {
        times.Sort();
        return times[times.Count / 2];
    }
}
