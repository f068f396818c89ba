using Package;

namespace Practice.Tests;

public sealed class OpponentSearchTests : IDisposable
{
    private const int People = 8;
    private const int AnyFight = 11701;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly List<WireClient> clients = [];
    private readonly List<Opponents> found = [];
    private readonly OpponentSearch search;

    public OpponentSearchTests()
    {
        server.Start();
        search = new OpponentSearch(server.Answers) { System = Game.SystemID.Equip, ScoreOf = static role => role.Level, Found = found.Add };
        server.World.Roles.AddRange(Enumerable.Range(1, People).Select(static level => new Role { Id = level, Name = $"{level}", Level = level }));
    }

    public void Dispose()
    {
        clients.ForEach(static client => client.Dispose());
        server.Dispose();
    }

    [Fact]
    public void PlayersFindTheNearestOfEachOther()
    {
        var (ann, bea, cai) = (Come("ann", 1), Come("bea", 30), Come("cai", 20));
        search.Begin(ann);
        search.Begin(bea);
        search.Begin(cai);
        server.Step(1.5);
        var opponents = Assert.Single(found);
        Assert.Equal([ann, cai], opponents.Players);
        Assert.Empty(opponents.People);
        server.Step(10);
        Assert.Equal((bea, null), (found[1].Player, found[1].OtherPlayer));
    }

    [Fact]
    public void OneAloneWaitsForPracticePeopleWhoTakeTurns()
    {
        var ann = Come("ann", 2);
        for (int i = 0; i < 6; i++)
        {
            search.Begin(ann);
            server.Step(2.9);
            Assert.Equal(i, found.Count);
            server.Step(5.1);
            Assert.Equal(i + 1, found.Count);
        }
        Assert.All(found, static opponents => Assert.InRange(opponents.Other.Level, 1, 6));
        Assert.All(found.Zip(found.Skip(1)), static pair => Assert.NotEqual(pair.First.Other, pair.Second.Other));
    }

    public static TheoryData<string, Action<OpponentSearchTests, Player>> Ends => new()
    {
        { "cancelled", static (test, player) => Assert.True(test.search.Cancel(player)) },
        { "left", static (test, player) => test.server.Dismiss(player, AbnormalDisconnectNty.AbnormalType.BackendMaintain) },
        { "fights elsewhere", static (test, player) => test.server.Feature<Fights>().Begin(new FightPlan(AnyFight) { Ended = static (_, _) => { } }, [player]) },
    };

    [Theory]
    [MemberData(nameof(Ends))]
    public void ItEnds(string how, Action<OpponentSearchTests, Player> end)
    {
        var ann = Come("ann", 2);
        search.Begin(ann);
        server.Step(1.5);
        end(this, ann);
        server.Step(30);
        Assert.True(found.Count == 0, how);
    }

    /// <summary>The client has given up by itself.</summary>
    [Fact]
    public void WhoFindsNobodySearchesForHalfAMinute()
    {
        server.World.Roles.RemoveAll(static role => !role.IsPlayed);
        search.Begin(Come("ann", 2));
        server.Step(30);
        search.Begin(Come("bea", 2));
        server.Step(2);
        Assert.Empty(found);
    }

    private Player Come(string account, int level)
    {
        clients.Add(WireClient.InGame(server, account));
        var player = server.Players[^1];
        player.Role.Level = level;
        return player;
    }
}
