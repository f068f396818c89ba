namespace Game.Tests;

public sealed class CowardCheckTests : IDisposable
{
    private readonly EngineHost host = new(HostOptions.Headless);
    private readonly CowardCheck check = new();

    public CowardCheckTests() => TimerHeap.Clear();

    public void Dispose()
    {
        TimerHeap.Clear();
        host.Dispose();
    }

    [Fact]
    public void ThreeHundredAnswersMayBeMissing()
    {
        Repeat(300, check.OnSent);
        Assert.True(check.MayFight);
        check.OnSent();
        Assert.False(check.MayFight);

        Repeat(300, check.OnAnswered);
        Assert.False(check.MayFight);
        check.OnAnswered();
        Assert.True(check.MayFight);
    }

    [Fact]
    public void WhereTimeCountsAnAnswerMayTakeASecond()
    {
        check.Type = CowardCheck.CowardCheckType.Time;
        check.OnSent();
        Pass(500);
        check.OnSent();
        Pass(450);
        Assert.True(check.MayFight);
        Pass(100);
        Assert.False(check.MayFight);

        Repeat(2, check.OnAnswered);
        Assert.True(check.MayFight);
    }

    private static void Repeat(int times, Action action)
    {
        for (var i = 0; i < times; i++)
        {
            action();
        }
    }

    private void Pass(int milliseconds)
    {
        for (; milliseconds > 0; milliseconds -= 50)
        {
            host.Step(0.05f);
        }
        TimerHeap.Tick();
    }
}
