/*
 * Checks the curves that Ease.FromType returns: each has to run from about 0 to about 1, and
 * chosen ones have to pass through known points.
 */
namespace Game.Tests;

public class EaseTests
{
    [Fact]
    public void EveryCurveRunsFromZeroToOne()
    {
        foreach (var type in Enum.GetValues<EaseType>())
        {
            var curve = Ease.FromType(type);

            Assert.InRange(curve(0), -0.001f, 0.001f);
            Assert.InRange(curve(1), 0.999f, 1.001f);
            // Curves that ease at both ends are symmetric and cross the middle at one half.
            if (type.ToString().EndsWith("InOut"))
            {
                Assert.Equal(0.5f, curve(0.5f), 1e-6f);
            }
        }
    }

    /// <summary>
    /// QuadIn gives 0.5² = 0.25 and CubeOut 1 − 0.5³ = 0.875, while the Back and Elastic samples
    /// may leave the range 0 to 1. The numbers cast to EaseType must give t back unchanged.
    /// </summary>
    [Theory]
    [InlineData(EaseType.QuadIn, 0.5f, 0.25f)]
    [InlineData(EaseType.CubeOut, 0.5f, 0.875f)]
    [InlineData(EaseType.BackIn, 0.3f, -0.0802f)]
    [InlineData(EaseType.BackOut, 0.7f, 1.0802f)]
    [InlineData(EaseType.ExpoIn, 0.9f, 0.5f)]
    [InlineData(EaseType.SineOut, 0.5f, 0.7071f)]
    [InlineData(EaseType.ElasticOut, 0.15f, 1.3536f)]
    [InlineData((EaseType)19, 0.3f, 0.3f)]
    [InlineData((EaseType)(-1), 0.3f, 0.3f)]
    public void CurvesHaveTheirShape(EaseType type, float t, float expected)
    {
        Assert.Equal(expected, Ease.FromType(type)(t), 1e-4f);
    }
}
