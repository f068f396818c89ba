using Practice;

namespace Game.Tests;

/// <summary>The ways of the first town, walked past its real walls.</summary>
[Trait("Takes", "long")]
public sealed class TownWalkTests() : TownGame(new Practice.Role { Id = 1, Account = "ann", Name = "Ann", Career = 4, Map = Towns.First })
{
    private static Vector3 Place => EntityWorld.Instance.TraSelf!.Position;

    [Fact]
    public void WaysLeadPastTheWallsThatStopWhoRunsIntoThem()
    {
        foreach (var goal in new Vector2[] { new(27, -24), new(-30, 0), new(0, 13) })
        {
            Walk(goal);
        }
        for (var i = 0; i < 20; i++)
        {
            screen.Player.Press(i < 10 ? Key.W : Key.D, 15);
            Assert.True(Navigation.SamplePosition(Place, 0.15f, out _), Place.ToString());
        }
    }

    /// <summary>From the gate to the treasure at the western wall a merchant stands in the way.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(20001)]
    public void AWayLeadsPastWhoeverStandsOnIt(int mount)
    {
        Do((server, _) => server.Players[0].Role.Own<OwnedMounts>().Ridden = mount);
        Walk(new(3, -30));
        Walk(new(-23, 1));
    }

    [Fact]
    public void AWayLeadsPastTheLargestBoss()
    {
        const int Bell = 121001;
        Walk(new(0, -34));
        WorldBossNPCManager.Instance.CreateNPC(Bell, 39020, new Package.Pos { x = 0, y = -2600 }, WorldBossNPCBehavior.Alive);
        Walk(new(0, -18));
        Walk(new(0, -34));
    }

    private void Walk(Vector2 goal)
    {
        var hasArrived = false;
        EntityWorld.Instance.EntSelf!.NavToSameScenePoint(goal.X, goal.Y, 0, () => hasArrived = true);
        screen.Player.WaitFor($"the arrival at {goal}", () => hasArrived);
    }
}
