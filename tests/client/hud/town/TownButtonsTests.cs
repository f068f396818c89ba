using Play;
using Practice;

namespace Game.Tests;

/// <summary>A role that has unlocked everything finds each button leading somewhere.</summary>
[Trait("Takes", "long")]
public sealed class TownButtonsTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Level = 40, Map = Towns.First })
{
    [Fact]
    public void EveryButtonOpensSomething()
    {
        Assert.NotEqual(0, screen.Player.OpenEach());
        Complaints.None(screen.Errors);
    }
}
