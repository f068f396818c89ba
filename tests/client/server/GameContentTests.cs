using GameData;

namespace Practice.Tests;

/// <summary>What the server reads of the game's own places.</summary>
public sealed class GameContentTests : ServerTest
{
    [Fact]
    public void APlaceAtAnotherHourHasPointsOfItsOwnBesidesTheFirstOnes()
    {
        const int Town = 10001, InTheEvening = 10129, OfDogs = 31, OfArrival = 1;
        Assert.Equal(4, Server.Content.Points(InTheEvening, OfDogs).Count);
        Assert.Equal(Server.Content.Point(Town, OfArrival), Server.Content.Point(InTheEvening, OfArrival));
    }

    /// <summary>They have it from the lower ones, but a player reads the list of his own.</summary>
    [Fact]
    public void AVipLevelListsAllThatItHas()
    {
        var listed = Server.Content.All<VipDengJi>().OrderBy(static row => row.level).Select(row => row.effect.Select(effect => Server.Content.Row<VipXiaoGuo>(effect)!.type).ToHashSet()).ToList();
        Assert.All(listed.Zip(listed.Skip(1)), static levels => Assert.Subset(levels.Second, levels.First));
    }
}
