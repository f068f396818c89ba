namespace Game.Tests;

/// <summary>How long a stage of a rank takes, in the two greatest units of it.</summary>
public sealed class ResearchTimeTests : IDisposable
{
    public ResearchTimeTests() => Tables.Fill<GameData.ChineseData>(
        new() { id = 621594, content = "{0}h" }, new() { id = 621595, content = "{0}m" }, new() { id = 621596, content = "{0}s" });

    public void Dispose() => Tables.Restore();

    [Theory]
    [InlineData(5400, "1h30m")]
    [InlineData(3600, "1h")]
    [InlineData(3661, "1h01m")]
    [InlineData(61, "1m01s")]
    [InlineData(60, "1m")]
    [InlineData(0, "0s")]
    public void IsShort(int seconds, string shown) => Assert.Equal(shown, RankUpChangeUIStageUnit.GetResearchTime(seconds));
}
