namespace Game.Tests;

/// <summary>The bar that fills while the role waits.</summary>
public sealed class TownCountdownTests : IDisposable
{
    private readonly GameScreen screen = new();
    private readonly List<string> heard = [];
    private readonly TownCountdownUI view;

    public TownCountdownTests() => view = screen.Open<TownCountdownUI>("TownCountdownUI");

    public void Dispose() => screen.Dispose();

    [Fact]
    public void TheSameTaskGoesOnAndAnotherBeginsAnew()
    {
        Start(1, "first");
        screen.Player.Step(9);
        Start(1, "again");
        screen.Player.Step(9);
        Assert.Equal(["first stopped True", "first finished"], heard); // half a second in all
        Start(2, "second");
        screen.Player.Step(9);
        Start(3, "third");
        screen.Player.Step(9);
        Assert.Equal(2, heard.Count);
        EventDispatcher.Broadcast(EventNames.EndNav);
        Assert.Equal("third stopped False", heard[^1]);
        Assert.False(screen.Shows("TownCountdownUI"));
    }

    private void Start(int task, string name)
    {
        UIManagerControl.Instance.OpenUI("TownCountdownUI");
        view.StartCountdown(0.5f, name, task, () => heard.Add(name + " finished"), isAuto => heard.Add($"{name} stopped {isAuto}"));
    }
}
