/*
 * Checks where rays meet boxes, spheres, capsules and ground, and what limits them. Add places a
 * shape on the x axis, and Down drops a ray from height 50 and returns the first hit in the list
 * or null. Tests keep shapes far enough apart that such a ray meets one at most. No step is needed
 * between placing a shape and casting.
 */
namespace Engine.Tests;

public class RaycastTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);

    public void Dispose() => host.Dispose();

    [Fact]
    public void RaysMeetEveryShapeWhereItsSurfaceIs()
    {
        Add<BoxCollider>(0).Size = new Vector3(2, 1, 2);
        Add<SphereCollider>(10).Radius = 2;
        Add<CapsuleCollider>(20).Height = 3;
        Add<GroundCollider>(500).Size = new Vector2(20, 20);

        Assert.Equal(0.5f, Down(0.9f)!.Value.Point.Y, 4);
        // One unit off the centre of a sphere of radius 2 the surface is at the root of 4 - 1.
        Assert.Equal(MathF.Sqrt(3), Down(11)!.Value.Point.Y, 4);
        Assert.Equal(1.5f, Down(20)!.Value.Point.Y, 4);
        // The upper cap is centred at height 1 with radius 0.5, so 0.3 off the axis it rises by
        // the root of 0.25 - 0.09.
        Assert.Equal(1 + MathF.Sqrt(0.16f), Down(20.3f)!.Value.Point.Y, 4);
        Assert.Equal(0, Down(509)!.Value.Point.Y, 4);
        // Each ray falls just past an edge: 1, 12, 20.5 and 510. The chain is null only if all
        // four miss.
        Assert.Null(Down(1.1f) ?? Down(12.1f) ?? Down(20.6f) ?? Down(511));

        var along = Physics.RaycastAll(new Vector3(-5, 0.2f, 0), Vector3.UnitX, 100).OrderBy(hit => hit.Distance).ToList();
        // From x -5 the box begins at -1, the sphere at 10 less the root of 4 - 0.04, and the
        // capsule at 19.5. The flat ground runs parallel to the ray and adds no hit.
        Assert.Equal([4, 5 + 10 - MathF.Sqrt(3.96f), 24.5f], along.Select(hit => hit.Distance), (a, b) => MathF.Abs(a - b) < 1e-3f);
        Assert.Equal(-Vector3.UnitX, along[0].Normal);
        Assert.Equal(-Vector3.UnitX, along[2].Normal);
    }

    [Fact]
    public void ShapesMoveWithTheirObjects()
    {
        var box = Add<BoxCollider>(0).Transform;
        box.LocalScale = new Vector3(4, 1, 1);
        box.LocalEulerAngles = new Vector3(0, 90, 0);

        // Scaled to 4 and then turned by 90 degrees, the box reaches 2 along z but 0.5 along x.
        Assert.NotNull(Down(0, 1.9f));
        Assert.Null(Down(1.9f));
    }

    [Fact]
    public void LayersAndLengthsLimitARay()
    {
        Add<BoxCollider>(0).SceneObject.Layer = 3;

        // The box's top is 9.5 below the start, so 9.6 reaches it and 9.4 doesn't. The mask has
        // one bit for each layer.
        Assert.Single(Physics.RaycastAll(new Vector3(0, 10, 0), -Vector3.UnitY, 9.6f, 1 << 3));
        Assert.Empty(Physics.RaycastAll(new Vector3(0, 10, 0), -Vector3.UnitY, 9.4f, 1 << 3));
        Assert.Empty(Physics.RaycastAll(new Vector3(0, 10, 0), -Vector3.UnitY, 100, 1 << 4));
        // This ray begins inside the box and reports no hit on it.
        Assert.Empty(Physics.RaycastAll(Vector3.Zero, -Vector3.UnitY, 100));
    }

    [Fact]
    public void GroundRisesBetweenItsPoints()
    {
        var ground = Add<GroundCollider>(0);
        ground.Size = new Vector2(4, 4);
        // Nine heights make a grid of 3 by 3 points, 2 apart, with a peak of 2 in the middle.
        // Halfway down, at x 1, the height is 1; a level ray at that height enters at x -1, 4 from
        // its start.
        ground.Heights = [0, 0, 0, 0, 2, 0, 0, 0, 0];

        Assert.Equal(1, Down(1)!.Value.Point.Y, 4);
        Assert.True(Down(1)!.Value.Normal.X > 0.5f);
        var slanted = Assert.Single(Physics.RaycastAll(new Vector3(-5, 1, 0), Vector3.UnitX, 100));
        Assert.Equal(4, slanted.Distance, 3);
    }

    private static T Add<T>(float x) where T : Collider
    {
        var collider = new SceneObject("shape").AddComponent<T>();
        collider.Transform.Position = new Vector3(x, 0, 0);
        return collider;
    }

    private static RaycastHit? Down(float x, float z = 0)
    {
        var hits = Physics.RaycastAll(new Vector3(x, 50, z), -Vector3.UnitY, 100);
        return hits.Count == 0 ? null : hits[0];
    }
}
