using GameData;

namespace Game.Tests;

public sealed class DarkTrialTests : IDisposable
{
    private const int Trial = 7;

    private readonly EntityStage stage = new();

    public DarkTrialTests() => Tables.Fill(
        new DarkLevel { key = 1, Id = Trial, Lv = 2, Time = 90 },
        new DarkLevel { key = 2, Id = Trial, Lv = 1, Time = 60 },
        new DarkLevel { key = 3, Id = 8, Lv = 1, Time = 200 });

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(Trial, 59, 1)]
    [InlineData(Trial, 60, 2)]
    [InlineData(Trial, 500, 2)]
    [InlineData(9, 10, InstanceParent.NoRank)]
    public void AGradeTakesLessThanItsTime(int trial, int seconds, int rank) =>
        Assert.Equal(rank, DarkTrialManager.GetRankByPassTime(DarkTrialManager.GetRanks(trial), seconds));

    [Fact]
    public void LootLiesInTheBagInStacksTheFinestFirst()
    {
        Tables.Fill(new Items { id = 7, overlay = 10, color = 2 }, new Items { id = 8, overlay = 5, color = 3 });
        Assert.Equal([(8, 5), (7, 10), (7, 10), (7, 5)], LootStacks.Of(new() { [1] = 300, [7] = 25, [8] = 5 }));
    }
}
