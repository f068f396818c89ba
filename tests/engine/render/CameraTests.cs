/*
 * Checks that a camera turns places into screen points and back. CreateCamera sets up a moved and
 * tilted camera, and AssertNear compares with a small tolerance. The headless host supplies the
 * screen size until a camera is given a target texture; no frame is stepped, so the camera must
 * answer from its current settings.
 */
namespace Engine.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(false, 0, 0, 1, 1)]
    [InlineData(false, 0.5f, 0.25f, 0.5f, 0.5f)]
    [InlineData(true, 0, 0, 1, 1)]
    public void ScreenPointsLeadBackToTheirPlaces(bool isOrthographic, float x, float y, float width, float height)
    {
        var camera = CreateCamera();
        camera.IsOrthographic = isOrthographic;
        camera.ViewportRect = new Rect(x, y, width, height);
        var place = new Vector3(1, 2, 6);
        // X and Y are pixels and Z is the distance along the view. ScreenToWorldPoint needs all
        // three to find the place again.
        var point = camera.WorldToScreenPoint(place);

        AssertNear(place, camera.ScreenToWorldPoint(point));
        var ray = camera.ScreenPointToRay(new Vector2(point.X, point.Y));
        // A ray keeps no depth, so the place is projected onto it, and it must lie where it lands.
        // This takes a direction of length 1.
        AssertNear(place, ray.GetPoint(Vector3.Dot(place - ray.Origin, ray.Direction)));
        var area = camera.PixelRect;
        // A point straight ahead falls in the middle of the camera's own part of the screen, not
        // of the whole screen.
        AssertNear(new Vector3(area.Center, 5), camera.WorldToScreenPoint(camera.Transform.Position + camera.Transform.Forward * 5));
    }

    [Fact]
    public void WhatStandsToTheRightAndHigherAppearsThere()
    {
        var camera = CreateCamera();
        var middle = camera.WorldToScreenPoint(camera.Transform.Position + camera.Transform.Forward * 5);
        var other = camera.WorldToScreenPoint(camera.Transform.Position + camera.Transform.Forward * 5 + camera.Transform.Right + camera.Transform.Up);
        // Y grows upwards on the screen, so the higher point has the larger Y.
        Assert.True(other.X > middle.X && other.Y > middle.Y);
        // Places behind the camera are told by a negative depth.
        Assert.True(camera.WorldToScreenPoint(camera.Transform.Position - camera.Transform.Forward).Z < 0);
    }

    [Fact]
    public void ATargetTextureGivesTheSize()
    {
        var camera = CreateCamera();
        // This is the headless screen's size; a target texture replaces it, and the aspect follows
        // as 300 / 100.
        Assert.Equal((1280, 720), (camera.PixelWidth, camera.PixelHeight));
        camera.TargetTexture = new RenderTexture(300, 100);
        Assert.Equal((300, 100), (camera.PixelWidth, camera.PixelHeight));
        Assert.Equal(3, camera.Aspect);
    }

    private static Camera CreateCamera()
    {
        var camera = new SceneObject("camera").AddComponent<Camera>();
        camera.Transform.Position = new Vector3(0.5f, 1, -3);
        // Turning about two axes makes mistakes in order or sign show up, which a straight camera
        // would hide.
        camera.Transform.EulerAngles = new Vector3(10, 20, 0);
        return camera;
    }

    private static void AssertNear(Vector3 expected, Vector3 actual) =>
        Assert.True(Vector3.Distance(expected, actual) < 0.01f, $"{actual} instead of {expected}");
}
