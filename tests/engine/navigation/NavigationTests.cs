namespace Engine.Tests;

public class NavigationTests : IDisposable
{
    private static readonly List<Vector2> Square = [new(-10, -10), new(10, -10), new(10, 10), new(-10, 10)];

    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly List<Vector3> corners = [];

    public void Dispose() => host.Dispose();

    [Fact]
    public void WaysGoAroundHoles()
    {
        Add(0, 1);
        var wall = new SceneObject("wall").AddComponent<WalkableHole>();
        wall.Outline = [new(-1, -10), new(1, -10), new(1, 5), new(-1, 5)];

        Assert.True(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        Assert.Equal([new(-5, 1, 0), new(-1, 1, 5), new(1, 1, 5), new(5, 1, 0)], corners);

        wall.Enabled = false;
        Assert.True(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        Assert.Equal(2, corners.Count);
    }

    [Fact]
    public void PlacesAreMovedOntoTheArea()
    {
        Add(0, 0);

        Assert.True(Navigation.SamplePosition(new Vector3(13, 4, 2), 5, out var nearest));
        Assert.Equal(new Vector3(10, 0, 2), nearest);
        Assert.False(Navigation.SamplePosition(new Vector3(13, 4, 2), 4.9f, out _));
        Assert.True(Navigation.CalculatePath(new Vector3(13, 0, 2), new Vector3(0, 0, -20), corners));
        Assert.Equal([new(10, 0, 2), new(0, 0, -10)], corners);
    }

    [Fact]
    public void WhatIsNotConnectedHasNoWay()
    {
        Assert.False(Navigation.CalculatePath(Vector3.Zero, Vector3.One, corners));
        Add(0, 0);
        Add(50, 0);
        Assert.False(Navigation.CalculatePath(Vector3.Zero, new Vector3(50, 0, 0), corners));

        new SceneObject("moat").AddComponent<WalkableHole>().Outline = [new(-1, -11), new(1, -11), new(1, 11), new(-1, 11)];
        Assert.False(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        Assert.Empty(corners);
    }

    private static void Add(float x, float y)
    {
        var area = new SceneObject("area").AddComponent<WalkableArea>();
        area.Transform.Position = new Vector3(x, y, 0);
        area.Outline = Square;
    }
}
