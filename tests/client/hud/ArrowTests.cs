namespace Game.Tests;

public sealed class ArrowTests
{
    /// <summary>The role stands in the middle of a screen of 1280 × 720.</summary>
    [Theory]
    [InlineData(1400, 360, 10, 1280, 360, 90)]
    [InlineData(640, 800, 10, 640, 720, 180)]
    [InlineData(-100, 800, 10, 34.55f, 720, 180)]
    // Behind the camera everything is mirrored.
    [InlineData(640, 800, -10, 640, 0, 0)]
    [InlineData(700, 400, -5, 100, 0, 0)]
    [InlineData(1400, 360, -10, 0, 360, -90)]
    [InlineData(640, 360, -10, 640, 0, 0)]
    public void AnArrowLiesWhereTheWayLeavesTheScreen(float x, float y, float depth, float atX, float atY, int turn)
    {
        var edge = EnemyInScreenUnit.FindEdge(new Vector3(640, 360, 9), new Vector3(x, y, depth), new Vector2(1280, 720)).Value;
        Assert.Equal((atX, atY, turn), (edge.Point.X, edge.Point.Y, edge.Turn), Near);
    }

    [Fact]
    public void WhoCanBeSeenNeedsNone() =>
        Assert.Null(EnemyInScreenUnit.FindEdge(new Vector3(640, 360, 9), new Vector3(1280, 0, 3), new Vector2(1280, 720)));

    private static bool Near((float X, float Y, int Turn) a, (float X, float Y, int Turn) b) =>
        MathF.Abs(a.X - b.X) < 0.1f && MathF.Abs(a.Y - b.Y) < 0.1f && a.Turn == b.Turn;
}
