using GameData;

namespace Game.Tests;

public sealed class PVPManagerTests : IDisposable
{
    public PVPManagerTests()
    {
        Tables.Fill(
            new JingJiChangXiShu { field = "seasonStart", num = 7 },
            new JingJiChangXiShu { field = "seasonStopTime", value = "22:00" });
        Tables.Fill(new ChineseData { id = 530093, content = "{0}/{1} {2}" });
    }

    public void Dispose() => Tables.Restore();

    [Theory]
    [InlineData("2030-05-04 23:00", "5/5 22:00")]
    [InlineData("2030-05-05 21:59", "5/5 22:00")]
    [InlineData("2030-05-05 21:59:59", "5/12 22:00")] // the server says that the season is over
    [InlineData("2030-05-05 22:01", "5/12 22:00")]
    public void ASeasonEndsOnSundayEvening(string now, string end)
    {
        TimeManager.Instance.UnscaleServerTime = DateTime.Parse(now);
        Assert.Equal(end, PVPManager.Instance.GetSeasonTimeText());
    }
}
