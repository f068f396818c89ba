namespace Practice.Tests;

public sealed class CalendarTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 3, 19, 59, 30, DateTimeKind.Utc) }); // a Friday
    private readonly List<string> heard = [];

    private Calendar Calendar => server.Feature<Calendar>();

    public void Dispose() => server.Dispose();

    [Fact]
    public void HoursBeginAndEndAtTheirSecond()
    {
        var hours = Calendar.Hours("20:00", "20:30", 5, 7);
        Calendar.Watch(hours, isOn => heard.Add($"{Calendar.Now:ddd HH:mm:ss} {isOn}"));
        Calendar.At("20:30", () => heard.Add($"{Calendar.Now:ddd HH:mm}"), 6);
        Assert.Equal((false, 30), (Calendar.IsOn(hours), Calendar.Left(hours)));
        server.Step(60);
        Assert.Equal((true, 1770), (Calendar.IsOn(hours), Calendar.Left(hours)));
        server.Step(3 * 86400);
        Assert.Equal(["Fri 20:00:00 True", "Fri 20:30:00 False", "Sat 20:30", "Sun 20:00:00 True", "Sun 20:30:00 False"], heard);
    }

    [Fact]
    public void WholeDaysInARowAreOneTime()
    {
        var weekend = Calendar.Hours("00:00", "24:00", 5, 6, 7);
        var (begin, end) = Calendar.Stretch(weekend);
        Assert.Equal((new DateTime(2030, 5, 3), new DateTime(2030, 5, 6)), (DateTime.UnixEpoch.AddSeconds(begin), DateTime.UnixEpoch.AddSeconds(end)));
        server.Step(2 * 86400);
        Assert.Equal((begin, end), Calendar.Stretch(weekend));
        server.Step(86400);
        Assert.Equal((0, 0), Calendar.Stretch(weekend));
    }

    [Fact]
    public void DaysCountFromTheOneWhenTheServerOpened()
    {
        var (week, feast) = (Calendar.Days(2, 3), Calendar.Dates("2030-05-04", "2030-05-05 12:00"));
        Assert.Equal((1, false, false), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((2, true, true), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((3, true, false), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((false, 0), (Calendar.IsOn(week), Calendar.Left(week)));
    }
}
