using Package;

namespace Game.Tests;

public sealed class SweepResultTests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    [Fact]
    public void ClearsComeOneAfterAnotherAndThenItCanBeFinished()
    {
        var view = screen.Open<InstanceCleanFinishUI>("InstanceCleanFinishUI");
        view.AddInstanceCleanFinishItems([Clear(30), Clear(20, 20001, 21001)]);
        screen.Player.WaitFor("the first", () => screen.Player.Sees("第1次扫荡"));
        screen.Player.Step(5);
        Assert.True(screen.Player.Sees("+20"));
        Assert.Equal(2, view.GetComponentsInChildren<RewardItem>().Count);
        Assert.False(screen.Player.Sees("第2次扫荡"));
        Assert.Null(screen.Player.Find("BtnFinish"));

        screen.Player.WaitFor("the last", () => screen.Player.Sees("+30"));
        screen.Player.WaitFor("the end", () => screen.Player.Find("BtnFinish") != null);
        UIManagerControl.Instance.GoBack(); // presses it
        Assert.False(screen.Shows("InstanceCleanFinishUI"));
    }

    private static List<DropItem> Clear(long gold, params int[] things) =>
        [new() { typeId = 2, count = gold }, .. things.Select(static thing => new DropItem { typeId = thing, count = 1 })];
}
