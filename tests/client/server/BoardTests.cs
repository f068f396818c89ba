/*
 * Checks a scoreboard for three roles: the order of scores, ties, and what a change of season
 * leaves behind. Scores are added through a Board, which takes a role's usual score from its level
 * and the season from a field that the test moves on.
 */
namespace Practice.Tests;

public sealed class BoardTests : IDisposable
{
    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc) });
    private readonly Role ann;
    private readonly Role ben;
    private readonly Role cai;
    private int season = 7;

    public BoardTests()
    {
        (ann, ben, cai) = (new Role { Id = 1, Account = "ann" }, new Role { Id = 2, Account = "ben" }, new Role { Id = 3, Level = 12 });
        server.World.Roles.AddRange([ann, ben, cai]);
    }

    /// <summary>
    /// Makes a new Board at each use, so the scores these tests rely on have to outlive the object
    /// they were added through.
    /// </summary>
    private Board Board => new(server, "duels") { Usual = static (role, _) => role.Level * 10, Season = () => season };

    public void Dispose() => server.Dispose();

    [Fact]
    public void TheHighestScoreIsFirstAndOfEqualOnesTheOlder()
    {
        Assert.Equal((0, 0, 1), (Board.PlaceOf(ann), Board.PlaceOf(ben), Board.PlaceOf(cai)));
        Board.Add(ben, 90);
        server.Step(5);
        Board.Add(ann, 60);
        // Ann reaches 60 + 30 = 90 five seconds after ben, so he stays ahead. Raising her to 80
        // then changes nothing, while 150 takes her past cai's usual 12 × 10 = 120.
        Board.Add(ann, 30);
        Assert.Equal([cai, ben, ann], Board.First(5));
        Board.Raise(ann, 80);
        Assert.Equal(90, Board.ScoreOf(ann));
        Board.Raise(ann, 150);
        Assert.Equal([ann, cai], Board.First(2));
    }

    /// <summary>Whoever has played since, and whoever hasn't.</summary>
    [Fact]
    public void ANewSeasonKeepsThePlacesOfTheLast()
    {
        Board.Add(ann, 500);
        Board.Add(ben, 300);
        // Cai's usual 120 leads the empty new season until ben scores 130. Asked for the season
        // before, the board still has ann first with 500.
        season++;
        Assert.Equal([cai], Board.First(5));
        Board.Add(ben, 130);
        Assert.Equal([ben, cai], Board.First(5));
        Assert.Equal((1, 2), (Board.PlaceOf(ann, season - 1), Board.PlaceOf(ben, season - 1)));
    }
}
