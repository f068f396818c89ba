using Package;

namespace Practice.Tests;

public sealed class OpponentSearchTests : ServerTest
{
    private const int People = 8;
    private const int AnyFight = 11701;

    private readonly List<Opponents> found = [];
    private readonly OpponentSearch search;

    public OpponentSearchTests()
    {
        search = new OpponentSearch(Server, Server.Answers) { System = Game.SystemID.Equip, Distance = static (one, other) => Math.Abs(one.Level - other.Level), Found = found.Add };
        Server.World.Roles.AddRange(Enumerable.Range(1, People).Select(static level => new Role { Id = level, Name = $"{level}", Level = level }));
    }

    [Fact]
    public void PlayersFindTheNearestOfEachOther()
    {
        var (ann, bea, cai) = (Come("ann", 1), Come("bea", 30), Come("cai", 20));
        search.Begin(ann);
        search.Begin(bea);
        search.Begin(cai);
        Server.Step(1.5);
        var opponents = Assert.Single(found);
        Assert.Equal([ann, cai], opponents.Players);
        Assert.Empty(opponents.People);
        Server.Step(10);
        Assert.Equal((bea, null), (found[1].Player, found[1].OtherPlayer));
    }

    [Fact]
    public void OneAloneWaitsForPracticePeopleWhoTakeTurns()
    {
        var ann = Come("ann", 2);
        for (int i = 0; i < 6; i++)
        {
            search.Begin(ann);
            Server.Step(2.9);
            Assert.Equal(i, found.Count);
            Server.Step(5.1);
            Assert.Equal(i + 1, found.Count);
        }
        Assert.All(found, static opponents => Assert.InRange(opponents.Other.Level, 1, 6));
        Assert.All(found.Zip(found.Skip(1)), static pair => Assert.NotEqual(pair.First.Other, pair.Second.Other));
    }

    public static TheoryData<string, Action<OpponentSearchTests, Player>> Ends => new()
    {
        { "cancelled", static (test, player) => Assert.True(test.search.Cancel(player)) },
        { "left", static (test, player) => test.Server.Dismiss(player, AbnormalDisconnectNty.AbnormalType.BackendMaintain) },
        { "fights elsewhere", static (test, player) => test.Server.Feature<Fights>().Begin(new FightPlan(AnyFight) { Ended = static (_, _) => { } }, [player]) },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void ItEnds(string how, Action<OpponentSearchTests, Player> end)
    {
        var ann = Come("ann", 2);
        search.Begin(ann);
        Server.Step(1.5);
        end(this, ann);
        Server.Step(30);
        Assert.True(found.Count == 0, how);
    }

    /// <summary>The client has given up by itself.</summary>
    [Fact]
    public void WhoFindsNobodySearchesForHalfAMinute()
    {
        Server.World.Roles.RemoveAll(static role => !role.IsPlayed);
        search.Begin(Come("ann", 2));
        Server.Step(30);
        search.Begin(Come("bea", 2));
        Server.Step(2);
        Assert.Empty(found);
    }

    private Player Come(string account, int level)
    {
        base.Come(account, level);
        return Find(account);
    }
}
