/*
 * Plays the scene where a role is created, on a headless engine host: taps move the camera between
 * its far place and a figure, and a chosen career dims the other figure. The constructor builds
 * two figures, the camera and the points it travels between, then steps one frame. The tests act
 * through pointer events and broadcasts, step the host to let movement and colour changes run, and
 * then read positions and colours.
 */
namespace Game.Tests;

/// <summary>Two figures around the middle of a scene, a camera ten metres away.</summary>
public sealed class CreationSceneTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly RoleMouse boy;
    private readonly RoleMouse girl;
    private readonly Transform camera;

    public CreationSceneTests()
    {
        boy = Figure(true);
        girl = Figure(false);
        At(0, 0, 0).SceneObject.AddComponent<RoleRotate>();
        camera = At(0, 3, -10);
        var rate = camera.SceneObject.AddComponent<CameraRate>();
        (rate.boyPoint, rate.boyLock, rate.girlPoint, rate.girlLock) = (At(-2, 1.5f, -4), At(-2, 1, 0), At(2, 1.5f, -4), At(2, 1, 0));
        rate.rolePoint = At(0, 0, 0);
        // One short frame lets the new components start before a test touches them.
        host.Step(0.02f);
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ATapBringsTheCameraCloseAndTheNextOneBack()
    {
        // A finger that moves 12 between down and up has dragged, so the camera stays 10 metres
        // off. The 11.9 further down still counts as a tap.
        Tap(boy, 12);
        host.StepSeconds(1);
        Assert.Equal(10, XUtility.DistanceNoY(camera.Position, Vector3.Zero), 1);

        Tap(boy, 11.9f);
        Assert.True(LoginManager.Instance.IsCreatAnimationing);
        Tap(girl, 0); // on its way the camera takes no other
        host.StepSeconds(3);
        Assert.True(Vector3.Distance(camera.Position, new Vector3(-2, 1.5f, -4)) < 0.1f);

        // Close to one figure, the broadcast with false carries the camera over to the girl's
        // point without a way back in between.
        EventDispatcher.Broadcast(CreateRotate.UpdateSwitchMove, false);
        host.StepSeconds(1);
        Assert.True(Vector3.Distance(camera.Position, new Vector3(2, 1.5f, -4)) < 0.1f);

        Tap(girl, 0);
        host.StepSeconds(1);
        Assert.Equal((10f, 3f), (MathF.Round(XUtility.DistanceNoY(camera.Position, Vector3.Zero)), MathF.Round(camera.Position.Y)));
    }

    [Fact]
    public void OnlyTheChosenFigureIsLit()
    {
        Choose(PlayerCareerType.Saber);
        Assert.Equal((Color.White, new Color(0.2f, 0.2f, 0.2f)), (ColorOf(boy), ColorOf(girl)));
        // The girl is lit once in between, so the next check proves that she is dimmed again and
        // didn't just stay dark from the first choice.
        Choose(PlayerCareerType.Samurai);
        Choose(PlayerCareerType.Saber);
        Assert.Equal(new Color(0.2f, 0.2f, 0.2f), ColorOf(girl));
        // None lights both figures again.
        Choose(PlayerCareerType.None);
        Assert.Equal((Color.White, Color.White), (ColorOf(boy), ColorOf(girl)));
    }

    private static Transform At(float x, float y, float z)
    {
        var point = new SceneObject("Point").Transform;
        point.Position = new Vector3(x, y, z);
        return point;
    }

    private static RoleMouse Figure(bool isMen)
    {
        var part = new SceneObject("Part").AddComponent<MeshRenderer>();
        part.SharedMaterial = new Material(ShaderManager.Find("Lit"));
        var figure = new SceneObject("Figure").AddComponent<RoleMouse>();
        (figure.isMen, figure.obj1) = (isMen, part.Transform);
        return figure;
    }

    private static void Tap(RoleMouse figure, float move)
    {
        figure.OnPointerDown(new PointerEvent { Position = System.Numerics.Vector2.Zero });
        figure.OnPointerUp(new PointerEvent { Position = new(move, 0) });
    }

    private static Color ColorOf(RoleMouse figure) => figure.obj1.GetComponent<Renderer>().Material.Color;

    private void Choose(PlayerCareerType career)
    {
        // The colour is read only after half a second of frames, which gives the change of light
        // time to end.
        EventDispatcher.Broadcast(CreateRotate.UpdateSwitchLightDim, career);
        host.StepSeconds(0.5f);
    }
}
