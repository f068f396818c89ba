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
}
