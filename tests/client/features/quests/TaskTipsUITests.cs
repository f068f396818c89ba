#nullable enable
using GameData;

namespace Game.Tests;

public sealed class TaskTipsUITests : IDisposable
{
    private readonly GameScreen screen = new();

    public void Dispose() => screen.Dispose();

    /// <summary>Some tasks come later than the way to their feature, and some features have their hours.</summary>
    [Theory]
    [InlineData(10170, "等级　14")]
    [InlineData(10140, "每天 08:00-23:59")]
    public void ATaskTellsWhenItCanBeDone(int task, string said)
    {
        screen.Open<TaskTipsUI>("TaskTipsUI").OnOpen(DataReader<MeiRiMuBiao>.Get(task)!);
        Assert.True(screen.Player.Sees(said));
    }
}
