using GameData;

namespace Game.Tests;

public class EffectAreaTests
{
    /// <summary>Stands at 10,0,10 and looks along x.</summary>
    private static readonly XPoint Point = new()
    {
        position = new Vector3(10, 0, 10),
        rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2),
    };

    [Theory]
    // Three metres to each side of the way ahead, within 90°.
    [InlineData(new[] { 1, 300, 90 }, null, 12.9f, 10, true)]
    [InlineData(new[] { 1, 300, 90 }, null, 12, 11.9f, true)]
    [InlineData(new[] { 1, 300, 90 }, null, 12, 12.2f, false)]
    [InlineData(new[] { 1, 300, 90 }, null, 13.6f, 10, false)]
    [InlineData(new[] { 1, 300, 360 }, null, 7.2f, 10, true)]
    // One metre wide, four long.
    [InlineData(new[] { 2, 100, 400 }, null, 13.9f, 10.9f, true)]
    [InlineData(new[] { 2, 100, 400 }, null, 13.9f, 11.1f, false)]
    [InlineData(new[] { 2, 100, 400 }, null, 9.4f, 10, false)]
    // A ring, and a cross of two lanes.
    [InlineData(new[] { 1, 500, 360 }, new[] { -1, 200, 360 }, 11, 10, false)]
    [InlineData(new[] { 1, 500, 360 }, new[] { -1, 200, 360 }, 14, 10, true)]
    [InlineData(new[] { 2, 100, 200 }, new[] { 1, 100, 360 }, 9.2f, 10, true)]
    [InlineData(new[] { 3, 100, 200 }, null, 10, 10, false)]
    public void AnEffectCoversItsShapes(int[] range, int[] range2, float x, float z, bool isCovered)
    {
        var effect = new Effect();
        effect.range.AddRange(range);
        effect.range2.AddRange(range2 ?? []);

        Assert.Equal(isCovered, new EffectArea(effect, Point).Covers(new Vector3(x, 8, z), 0.5f));
    }

    /// <summary>It reaches as far as the area to each side.</summary>
    [Theory]
    [InlineData(new[] { 1, 300, 360 }, 7, 13, 7, 13)]
    [InlineData(new[] { 1, 300, 180 }, 10, 13, 7, 13)]
    [InlineData(new[] { 2, 100, 400 }, 10, 14, 9.5f, 10.5f)]
    public void AnOutlineGoesRoundItsArea(int[] range, float left, float right, float near, float far)
    {
        var corners = GraghMessage.Of(Point, range)!.GetOutline();
        var edges = new[] { corners.Min(corner => corner.X), corners.Max(corner => corner.X), corners.Min(corner => corner.Z), corners.Max(corner => corner.Z) };
        Assert.Equal([left, right, near, far], edges.Select(edge => MathF.Round(edge, 2)));
    }

    [Fact]
    public void TheAreaIsShiftedAndTurned()
    {
        var effect = new Effect { forwardFixAngle = 90, range = { 1, 100, 90 }, offset = { 0, 200 } };

        // Ahead, then to the right, where the effect looks now.
        Assert.True(new EffectArea(effect, Point).Covers(new Vector3(12, 0, 9.2f), 0));
        Assert.False(new EffectArea(effect, Point).Covers(new Vector3(12.8f, 0, 10), 0));
    }
}
