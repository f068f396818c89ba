/*
 * Checks path finding over flat areas with holes cut in them, and agents that walk the ways found.
 * xUnit makes a new instance for each test, so a fresh headless host and an empty corner list
 * stand ready each time, and Dispose ends that host. Tests place areas through Add, cut holes with
 * WalkableHole and then query Navigation, which fills the shared corner list. Only the comparison
 * of maps and the agent test step the host; the other queries must see scene changes without a
 * frame.
 */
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
        // The area lies at height 1 while the ends are asked for at height 0, so the expected
        // corners show that the way takes its height from the area.
        Add(0, 1);
        var wall = new SceneObject("wall").AddComponent<WalkableHole>();
        // The hole runs from the edge at z -10 up to z 5, which leaves a gap from 5 to 10. The
        // shortest way therefore bends at (-1, 5) and (1, 5).
        wall.Outline = [new(-1, -10), new(1, -10), new(1, 5), new(-1, 5)];

        Assert.True(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        Assert.Equal([new(-5, 1, 0), new(-1, 1, 5), new(1, 1, 5), new(5, 1, 0)], corners);

        wall.Enabled = false;
        Assert.True(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        // Two corners are just start and end, which also shows that the list is refilled and not
        // appended to.
        Assert.Equal(2, corners.Count);
    }

    [Fact]
    public void PlacesAreMovedOntoTheArea()
    {
        Add(0, 0);

        // The nearest place is 3 away in x and 4 in height, so exactly 5: a reach of 5 still finds
        // it and 4.9 doesn't.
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
        // The second square covers x 40 to 60 and the first ends at 10, so no ground joins them.
        Add(50, 0);
        Assert.False(Navigation.CalculatePath(Vector3.Zero, new Vector3(50, 0, 0), corners));

        // The moat overshoots both edges by 1, so that no strip is left to slip past its ends.
        new SceneObject("moat").AddComponent<WalkableHole>().Outline = [new(-1, -11), new(1, -11), new(1, 11), new(-1, 11)];
        Assert.False(Navigation.CalculatePath(new Vector3(-5, 0, 0), new Vector3(5, 0, 0), corners));
        Assert.Empty(corners);
    }

    [Fact]
    public void AMapThatIsBroughtInLineIsTheSameAsANewOne()
    {
        var dice = new Random(5);
        var area = Add(0, 0);
        var gates = new List<WalkableHole>();
        for (var i = 0; i < 12; i++)
        {
            var gate = new SceneObject("gate" + i).AddComponent<WalkableHole>();
            gate.Transform.Position = new Vector3(dice.Next(-8, 9), 0, dice.Next(-8, 9));
            gate.Transform.LocalEulerAngles = new Vector3(0, dice.Next(4) * 30, 0);
            gate.Outline = [new(-3, -1), new(3, -1), new(3, 1), new(-3, 1)];
            gates.Add(gate);
        }
        for (var i = 0; i < 40; i++)
        {
            var gate = gates[dice.Next(gates.Count)];
            gate.Enabled = !gate.Enabled;
            // The way is taken right after one gate flips, and again once the area has been off
            // for a step. Both texts must agree, also where they say "none".
            var kept = Way();
            area.Enabled = false;
            host.Step(0.01f);
            area.Enabled = true;
            Assert.Equal(kept, Way());
        }

        string Way() => Navigation.CalculatePath(new Vector3(-9.5f, 0, -9), new Vector3(9.5f, 0, 9), corners) ? string.Join(' ', corners) : "none";
    }

    [Fact]
    public void AgentsWalkRoundCornersAndEachOtherAndStopBeforeTheEnd()
    {
        Add(0, 0);
        new SceneObject("wall").AddComponent<WalkableHole>().Outline = [new(-1, -10), new(1, -10), new(1, 5), new(-1, 5)];
        var standing = new SceneObject("standing").AddComponent<NavigationAgent>();
        // This is the middle of the straight line from the wall's corner (1, 5) to the goal (5,
        // 0), so the agent can't keep to its way without meeting the standing one.
        standing.Transform.Position = new Vector3(3, 0, 2.5f);
        var agent = new SceneObject("agent").AddComponent<NavigationAgent>();
        agent.Transform.Position = new Vector3(-5, 0, 0);
        (agent.Speed, agent.StoppingDistance) = (4, 0.5f);

        Assert.True(agent.SetDestination(new Vector3(5, 0, 0)));
        var nearest = 10f;
        // 200 frames are 6.7 seconds, enough for about 26 units at speed 4, while the way is about
        // 15 long.
        for (var i = 0; i < 200; i++)
        {
            host.Step(1f / 30);
            nearest = MathF.Min(nearest, Vector3.Distance(agent.Transform.Position, standing.Transform.Position));
        }

        Assert.Equal(0.5f, Vector3.Distance(agent.Transform.Position, new Vector3(5, 0, 0)), 2);
        // The lower bound proves that it stepped aside, the upper one that it still passed close
        // by.
        Assert.InRange(nearest, 0.85f, 1.1f);
        Assert.Equal(Vector3.Zero, agent.DesiredVelocity);
        Assert.False(agent.Warp(new Vector3(50, 0, 0)));
    }

    private static WalkableArea Add(float x, float y)
    {
        var area = new SceneObject("area").AddComponent<WalkableArea>();
        area.Transform.Position = new Vector3(x, y, 0);
        area.Outline = Square;
        return area;
    }
}
