using Package;

namespace Game.Tests;

public sealed class OpenTimeTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Theory]
    [InlineData("", "", "每天 全天")]
    [InlineData("0", "20:00-21:00", "周日 20:00-21:00")]
    [InlineData("1,3,5", "", "周一至周五 全天")]
    [InlineData("6,7", "", "周六至周日 全天")]
    public void TheHallNamesTheFirstAndTheLastDay(string days, string hours, string shown) =>
        Assert.Equal($"开放时间\n{shown}", KuaFuActivityManager.Instance.GetFormatOpenTime(new CrossActiveCenterInfo { openDays = days, openTimes = hours }));
}
