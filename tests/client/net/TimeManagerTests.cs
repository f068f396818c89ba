using Package;

namespace Game.Tests;

public sealed class TimeManagerTests : IDisposable
{
    private const int Day = ToSeconds.DAY_2_SECOND;

    private readonly NetworkRig rig = new();
    private readonly TimeManager clock = TimeManager.Instance;
    private readonly LogRecorder log = new();
    private readonly List<string> heard = new();

    public TimeManagerTests()
    {
        clock.IsOpenDebug = true;
        clock.Release();
        clock.Init();
    }

    private int Requests => log.Infos.Count(line => line.StartsWith("SendSyncServerTimeReq: "));

    public void Dispose()
    {
        clock.IsOpenDebug = false;
        clock.SetServerSecondOffset(0);
        clock.Release();
        log.Dispose();
        rig.Dispose();
    }

    [Fact]
    public void ItAsksTheServerEveryThirtySeconds()
    {
        clock.Init();
        Assert.Equal(1, Requests);

        foreach (var (time, requests) in new[] { (1000f, 2), (1029.9f, 2), (1030f, 3), (1059.9f, 3), (1060f, 4) })
        {
            clock.TimeUpdate(time);
            Assert.Equal(requests, Requests);
        }
        clock.Release();
        clock.TimeUpdate(2000);
        Assert.Equal(4, Requests);
    }

    [Fact]
    public void ItAsksAtOnceWhenTheDeviceHasSlept()
    {
        clock.TimeUpdate(1000);
        var before = Requests;
        clock.TimeUpdate(990); // the device's clock has gone on, its stopwatch hasn't
        clock.TimeUpdate(990);
        Assert.Equal(before + 1, Requests);
    }

    [Fact]
    public void TheServersAnswerSetsIt()
    {
        rig.LogIn("ann");
        clock.ForceSyncTime(0);

        Assert.InRange(rig.Expect<ClientCheckTimeRes>(clock.ForceSendSyncServerTime).serverTime, 1, int.MaxValue);
        Assert.NotEqual(0, clock.PreciseServerSecond);
    }

    [Fact]
    public void TheServersWallClockTellsOfSummerTime()
    {
        rig.LogIn("ann");
        clock.ForceSyncTime(0);
        rig.Server.Do(static server => server.Players[0].Send(new KorrinTimeRes { str_time = "1970-01-01 02:00:04" }));
        rig.Until(() => clock.ServerSecondOffset == 7200, "the offset");
        Assert.Equal(2, clock.PreciseServerTime.Hour);
    }

    [Fact]
    public void SecondsPassOnBothClocks()
    {
        clock.SetServerSecondOffset(28800);
        clock.ServerSyncTime(0);
        Assert.Equal(new DateTime(1970, 1, 1, 8, 0, 0), clock.PreciseServerTime);

        using var unscaled = Hear(TimeManagerEvent.UnscaleSecondPast);
        using var scaled = Hear(TimeManagerEvent.ScaleSecondPast);
        EventDispatcher.Broadcast(TimeManagerProtectedEvent.UnscaleSecondUpdate);
        EventDispatcher.Broadcast(TimeManagerProtectedEvent.UnscaleSecondUpdate);
        EventDispatcher.Broadcast(TimeManagerProtectedEvent.ScaleSecondUpdate);

        Assert.Equal((2, 1), (clock.UnscaleServerSecond, clock.ScaleServerSecond));
        Assert.Equal(2, clock.PreciseServerTime.Second);
        Assert.Equal([TimeManagerEvent.UnscaleSecondPast, TimeManagerEvent.UnscaleSecondPast, TimeManagerEvent.ScaleSecondPast], heard);
    }

    [Theory]
    [InlineData(10 * Day - 60, 10 * Day, 0, 1)]
    [InlineData(10 * Day, 10 * Day + 60, 0, 0)]
    [InlineData(10 * Day - 60, 10 * Day, 3600, 0)]
    [InlineData(0, 31 * Day, 0, 1)]
    public void ANewDayBeginsAtTheServersMidnight(int before, int after, int offset, int days)
    {
        clock.SetServerSecondOffset(offset);
        clock.ServerSyncTime(before);
        using var trigger = Hear(TimeManagerEvent.ZeroPointTrigger);
        clock.ServerSyncTime(after);

        Assert.Equal(days, heard.Count);
    }

    [Fact]
    public void ADayBeginsOnceAlsoForThoseWhoFailOverIt()
    {
        clock.ServerSyncTime(10 * Day - 60);
        using var trigger = new Listener(TimeManagerEvent.ZeroPointTrigger, () => throw new InvalidOperationException());
        Assert.Throws<InvalidOperationException>(() => clock.ServerSyncTime(10 * Day));
        clock.ServerSyncTime(10 * Day + 30);
    }

    [Fact]
    public void CountdownsKnowHowLongTheDeviceHasSlept()
    {
        clock.ServerSyncTime(10 * Day - 60);
        using var before = CountDown(Day);
        TimeCountDown after = null;
        using var trigger = new Listener(TimeManagerEvent.ZeroPointTrigger, () => after = CountDown(100));
        clock.ServerSyncTime(10 * Day + 3540);
        Assert.Equal((Day - 3600, 100), (before.Seconds, after.Seconds));
        after.Dispose();

        static TimeCountDown CountDown(int seconds) => new(seconds, TimeFormat.SECOND, null, null, true);
    }

    [Theory]
    [InlineData(1500, 1)]
    [InlineData(999, 0)]
    [InlineData(0, 0)]
    [InlineData(-5000, 0)]
    [InlineData(100L * Day * 1000, 100 * Day)]
    public void WhatRemainsIsWholeSeconds(long milliseconds, int expected) =>
        Assert.Equal(expected, clock.GetRemainSecond(clock.PreciseServerTime.AddMilliseconds(milliseconds)));

    private IDisposable Hear(string name) => new Listener(name, () => heard.Add(name));

    private sealed class Listener : IDisposable
    {
        private readonly string name;
        private readonly Callback callback;

        public Listener(string name, Callback callback)
        {
            (this.name, this.callback) = (name, callback);
            EventDispatcher.AddListener(name, callback);
        }

        public void Dispose() => EventDispatcher.RemoveListener(name, callback);
    }
}
