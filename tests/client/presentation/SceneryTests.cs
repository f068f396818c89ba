/*
 * Steps a headless engine by hand and checks scenery that moves without the player: rain that a
 * timer opens and closes, a mesh shaped by waves, and the shadow plane under a figure. xUnit
 * builds a new instance for each test, so each one has an engine host of its own. The shadow test
 * also fills the tables and restores them itself.
 */
using GameData;

namespace Game.Tests;

/// <summary>What moves by itself in scenes.</summary>
public sealed class SceneryTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void ShowersComeAndGoWhileItRains()
    {
        var sky = new SceneObject("Rain");
        // The parent is inactive while the components are added, so they come to life with their
        // times already set. Minimum equals maximum in both pairs, which takes chance out of the
        // durations.
        sky.SetActive(false);
        var root = new SceneObject("Root");
        root.Transform.SetParent(sky.Transform);
        var shower = root.AddComponent<MeshRenderer>();
        var timer = root.AddComponent<RainTimer>();
        var rain = sky.AddComponent<RainEffectManager>();
        rain.MinRainOpenTime = rain.MaxRainOpenTime = 10;
        rain.MinRainCloseTime = rain.MaxRainCloseTime = 4;
        sky.SetActive(true);
        Assert.False(root.ActiveSelf);

        rain.AddRainTimer(timer);
        rain.EnableRain(true);
        Assert.True(root.ActiveSelf);
        List<bool> seen = [];
        // Samples fall at the end of seconds 1 to 16. Open for 10 and closed for 4, the rain is
        // seen at 1 to 9, gone at 10 to 13 and back at 14 to 16.
        for (var second = 0; second < 16; second++)
        {
            for (var frame = 0; frame < 4; frame++)
            {
                host.Step(0.25f);
            }
            seen.Add(shower.Enabled);
        }
        Assert.Equal([.. Enumerable.Repeat(true, 9), .. Enumerable.Repeat(false, 4), .. Enumerable.Repeat(true, 3)], seen);
        rain.EnableRain(false);
        Assert.False(root.ActiveSelf);
    }

    [Fact]
    public void WavesMoveOnlyTheirOwnMesh()
    {
        // The normals start at zero, so an upward one at the end must have been recalculated. The
        // order 0, 2, 1 makes it point up: Z cross X is Y.
        var still = new Mesh([Vector3.Zero, Vector3.UnitX, Vector3.UnitZ], new Vector3[3], new System.Numerics.Vector2[3], [0, 2, 1]);
        var water = new SceneObject("Water").AddComponent<MeshRenderer>();
        water.Mesh = still;
        var waves = water.SceneObject.AddComponent<FastWaveMesh>();
        (waves._waveHeight, waves._wave2Height, waves._reCalNormal) = (1, 0, true);
        host.Step(0.1f);
        host.Step(0.1f);
        Assert.Equal(MathF.Sin(FrameClock.Time + 0.2f), water.Mesh.Positions[1].Y, 3);
        // The mesh given in must stay flat, since other renderers could share it.
        Assert.Equal(Vector3.UnitX, still.Positions[1]);
        Assert.True(water.Mesh.Normals[0].Y > 0.9f);
    }

    [Fact]
    public void AShadowKeepsItsSizeAndGoesWithItsFigure()
    {
        Tables.Fill(new AvatarModel { id = 1, projectorScaleX = 2, projectorScaleZ = 3 });
        var figure = new SceneObject("Figure").Transform;
        ShadowController.ShowShadow(0, figure, true, 1);
        Assert.Null(figure.Find("SP"));
        ShadowController.ShowShadow(0, figure, false, 1);
        // The last argument changes from 1 to 0, yet the plane must keep the scale of row 1.
        ShadowController.ShowShadow(0, figure, false, 0);
        var plane = figure.Find("SP")!;
        Assert.Equal(new Vector3(2, 1, 3), plane.LocalScale);
        plane.GetComponent<ShadowSlicePlane>()!.IsActorVisibleOn = false;
        host.Step(0.1f);
        Assert.False(plane.GetComponent<MeshRenderer>()!.Enabled);
        ShadowController.ShowShadow(0, figure, true, 1);
        Assert.False(plane.SceneObject.ActiveSelf);
        Tables.Restore();
    }
}
