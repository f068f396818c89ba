/*
 * Checks the calendar and the server's clock: hours that open and close, days counted from the
 * opening, midnight, summer time, and when clients are told the time. Most tests start at a known
 * moment, register watchers or read how long is left, then step or skip the server and compare
 * what was heard. Some use a second server with its own zone or people. The numbers expected
 * follow from the starting moment, so changing that moment means working them out again.
 */
using Package;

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
        // Days are numbered from Monday as 1, so these hours are on Friday and Sunday.
        var hours = Calendar.Hours("20:00", "20:30", 5, 7);
        Calendar.Watch(hours, isOn => heard.Add($"{Calendar.Now:ddd HH:mm:ss} {isOn}"));
        Calendar.At("20:30", () => heard.Add($"{Calendar.Now:ddd HH:mm}"), 6);
        // Before the hours begin, Left counts to their beginning, here 30 seconds. Once they are
        // on it counts to their end: a minute later 30 of the 1800 seconds are gone, which leaves
        // 1770.
        Assert.Equal((false, 30), (Calendar.IsOn(hours), Calendar.Left(hours)));
        server.Step(60);
        Assert.Equal((true, 1770), (Calendar.IsOn(hours), Calendar.Left(hours)));
        // Three days end on Monday evening, so Saturday's single call and Sunday's hours have
        // passed as well.
        server.Step(3 * 86400);
        Assert.Equal(["Fri 20:00:00 True", "Fri 20:30:00 False", "Sat 20:30", "Sun 20:00:00 True", "Sun 20:30:00 False"], heard);
    }

    [Fact]
    public void WholeDaysInARowAreOneTime()
    {
        // An end at 24:00 touches the next day's 00:00, so the three days join into one stretch
        // from Friday to Monday at midnight. It keeps the same bounds on Sunday and is gone, as
        // zeros, on Monday.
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
        // Friday is day 1, so days 2 and 3 are Saturday and Sunday. The feast ends at noon on
        // Sunday and is over by 19:59 that evening, though day 3 still counts.
        var (week, feast) = (Calendar.Days(2, 3), Calendar.Dates("2030-05-04", "2030-05-05 12:00"));
        Assert.Equal((1, false, false), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((2, true, true), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((3, true, false), (Calendar.Day, Calendar.IsOn(week), Calendar.IsOn(feast)));
        server.Step(86400);
        Assert.Equal((false, 0), (Calendar.IsOn(week), Calendar.Left(week)));
    }

    /// <summary>On Sunday the 31st of March the clocks go from 2 to 3, and what comes later that day is an hour nearer.</summary>
    [Fact]
    public void ANightCanBeShorter()
    {
        using var summer = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 3, 30, 20, 0, 0, DateTimeKind.Utc), Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin") });
        var (calendar, time) = (summer.Feature<Calendar>(), summer.Time);
        var hours = calendar.Hours("20:00", "20:30", 7);
        calendar.Watch(hours, isOn => heard.Add($"{calendar.Now:ddd HH:mm} {isOn}"));
        calendar.At("12:00", () => heard.Add($"{calendar.Now:ddd HH:mm}"));
        // It is 21:00 in Berlin. By the clock, 20:00 tomorrow is 23 hours away and 09:00 is 12,
        // but the lost hour makes them 22 and 11. Midnight comes before the change and stays three
        // hours off.
        Assert.Equal((22 * 3600, TimeSpan.FromHours(3), time.Second + (11 * 3600)), (calendar.Left(hours), time.UntilMidnight, time.Next(["09:00"])));
        int day = time.Day;
        summer.Step(86400);
        Assert.Equal(["Sun 12:00", "Sun 20:00 True", "Sun 20:30 False"], heard);
        // After 24 real hours it is 22:00 there, so 09:00 was 13 hours ago.
        Assert.Equal((day + 1, day, time.Second - (13 * 3600)), (time.Day, time.DayOf(time.Second - 86400), time.Last(["09:00"])));
    }

    [Fact]
    public void AtMidnightTheOldDayIsSettledThenPeopleLiveOnAndThenTheNewOneBegins()
    {
        using var running = new PracticeServer(new ServerOptions { Date = new DateTime(2030, 5, 3, 20, 0, 0, DateTimeKind.Utc), Zone = TimeZoneInfo.Utc, People = 8 });
        running.Start();
        using var client = WireClient.InGame(running, "ann");
        var learned = new List<(string, long)>();
        running.Do(() =>
        {
            // Both events note the total experience at their moment, so the test can tell whether
            // people went on living between them.
            running.Answers.DayEnded += () => learned.Add(("ended", Learned()));
            running.Answers.NewDay += (_, _) => learned.Add(("new", Learned()));
        });
        running.Skip(TimeSpan.FromDays(9));
        Assert.Equal(Enumerable.Repeat(new[] { "ended", "new" }, 9).SelectMany(static day => day), learned.Select(static one => one.Item1));
        // Each pair is one midnight, and the sum must have grown between the old day's end and the
        // new one's beginning.
        Assert.All(learned.Chunk(2), static day => Assert.True(day[0].Item2 < day[1].Item2));

        // A level weighs a billion, so it counts for far more than points. Roles that somebody
        // plays are left out, which leaves those that the server moves by itself.
        long Learned() => running.World.Roles.Where(static role => !role.IsPlayed).Sum(static role => role.Level * 1_000_000_000L + role.Exp);
    }

    [Fact]
    public void WhoAsksAMachineThatHasSleptHearsTheRightTime()
    {
        using var running = new PracticeServer();
        running.Start();
        using var client = WireClient.InGame(running, "ann");
        int before = running.Time.Second;
        running.Sleep(TimeSpan.FromHours(1));
        client.Send(new ClientCheckTimeReq());
        // The hour slept must show in the answer, with some room for the time the exchange itself
        // takes.
        Assert.InRange(TimeIn(client.ReadAll().Last(IsTime)) - before, 3600, 3600 + (int)Patience.Span.TotalSeconds);
    }

    /// <summary>News say how long something takes yet, and clients count from their own time. The day begins there behind its news.</summary>
    [Fact]
    public void WhoHearsLateOfANewDayHearsItsTimeFirst()
    {
        server.Start();
        using var client = WireClient.InGame(server, "ann");
        client.ReadAll();
        server.Skip(TimeSpan.FromHours(10));
        var heard = client.ReadAll();
        int news = heard.FindIndex(static frame => frame.OpCode == PveTodayChallengeCountNty.OP);
        // The last time heard before the day's news must be one second short of the day's
        // beginning, not the time from before the ten hours were skipped.
        Assert.Equal(server.Time.BeginOf(server.Time.Day) - 1, TimeIn(heard.Take(news).Last(IsTime)));
    }

    /// <summary>Clients take smaller steps for a clock that drifts, and their countdowns don't follow.</summary>
    [Fact]
    public void ClocksAreSetInStepsThatCountdownsFollow()
    {
        server.Start();
        using var client = WireClient.InGame(server, "ann");
        client.ReadAll();
        // Twenty messages, three seconds apart, give the server reasons to send the time along.
        for (int second = 0; second < 60; second += 3)
        {
            server.Time.After(TimeSpan.FromSeconds(second), () => server.Players[0].Tell(new HookMiscPush()));
        }
        server.Skip(TimeSpan.FromMinutes(1));
        var heard = client.ReadAll().Where(IsTime).Select(TimeIn).SkipLast(1).ToList(); // the last is the end of the jump
        // Far fewer times than messages: the clock isn't sent with each of them.
        Assert.InRange(heard.Count, 5, 10);
        // Zip pairs each time with the one before it, and every step must be larger than the
        // allowed lag.
        Assert.All(heard.Skip(1).Zip(heard), static step => Assert.True(step.First - step.Second > Game.TimeManager.Lag.TotalSeconds));
    }

    [Fact]
    public void WhoPlaysOnHearsOfSummerTime()
    {
        using var summer = new PracticeServer(new ServerOptions { SteppedFrom = new DateTime(2030, 3, 30, 22, 0, 0, DateTimeKind.Utc), Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin") });
        summer.Start();
        using var client = WireClient.InGame(summer, "ann");
        summer.Skip(TimeSpan.FromHours(4));
        // The skip starts at 23:00 in Berlin. Four hours would lead to 03:00, but the clocks go
        // forward on the way, so clients must hear 04:00.
        Assert.Equal("2030-03-31 04:00:00", client.Expect<KorrinTimeRes>().str_time);
    }

    private static bool IsTime(Frame frame) => frame.OpCode == ClientCheckTimeRes.OP;

    private static int TimeIn(Frame frame) => ((ClientCheckTimeRes)frame.Decode(typeof(ClientCheckTimeRes))).serverTime;
}
