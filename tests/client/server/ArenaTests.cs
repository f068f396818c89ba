/*
 * Tests the arena with two players, ann and ben, who both join at level 20 in the constructor.
 * Meet leads them through the queue, the match and the loading of the map into a running fight,
 * and the tests then end it by surrender, departure, time or decree. After that they compare the
 * results sent to the clients with the records, the ranking and the titles. Server time is moved
 * by Step and Skip, so what is sent before and after them matters.
 */
using Package;
using BR = Package.ArenaChallengeBattleResult.BattleResult;

namespace Practice.Tests;

public sealed class ArenaTests : ServerTest
{
    private readonly WireClient ann;
    private readonly WireClient ben;

    public ArenaTests() => (ann, ben) = (Come("ann", 20), Come("ben", 20));

    /// <summary>
    /// Between equals a win brings 25, and a streak of 9 adds 10 to it. The streak does not soften
    /// a defeat, which costs 20, and a draw changes nothing. Beating somebody 400 points above
    /// brings 45, somebody 1000 below just 5. With 10 points one loses 10 and not 20, so the score
    /// stops at zero.
    /// </summary>
    [Theory]
    [InlineData(1000, 1000, 1, 0, 25)]
    [InlineData(1000, 1000, 1, 9, 35)]
    [InlineData(1000, 1000, 0, 9, -20)]
    [InlineData(1000, 1000, 0.5, 0, 0)]
    [InlineData(1000, 1400, 1, 0, 45)]
    [InlineData(2000, 1000, 1, 0, 5)]
    [InlineData(10, 10, 0, 0, -10)]
    public void TheStrongerTheOtherTheMore(long own, long other, double outcome, int streak, int gain) =>
        Assert.Equal(gain, ArenaScore.Gain(own, other, outcome, streak));

    /// <summary>The new level is known before the player leaves the place, or the client would show it twice.</summary>
    [Fact]
    public void WhoGivesUpLoses()
    {
        Meet();
        ann.Send(new ExitAreaBattleReq());
        var (lost, won) = (ann.Expect<ArenaChallengeBattleResult>(), ben.Expect<ArenaChallengeBattleResult>());
        ann.Expect<ExitAreaBattleRes>();
        Assert.Equal((BR.Fail, BR.Win, 1, 20), (lost.status, won.status, won.combatWinCount, won.competitiveCurrency));
        var record = ben.Expect<ArenaInfo>();
        // The record sent after the fight must agree with the result screen, in score, wins and
        // currency alike.
        Assert.Equal((won.newScore, 1, 1, 20), (record.score, record.totalWinCount, record.combatWinCount, record.rewardNum));
        // The end of the fight does not bring the winner back. He counts as away until he asks for
        // the room to be closed.
        Assert.True(Find("ben").Role.IsAway);
        ben.Send(new ArenaRoomDestoryReq());
        ben.Expect<ArenaRoomDestoryRes>();
        Assert.False(Find("ben").Role.IsAway);
        ben.Send(new QueryRankingsInfoReq());
        Assert.Equal(["ben", "ann"], ben.Expect<RankingsInfo>().items.Select(static item => item.name));
    }

    [Theory]
    [InlineData("ann")]
    [InlineData("ben")]
    public void WhoLeavesTheGameLoses(string leaver)
    {
        Meet();
        // Taken before the dismissal, because the books are read from it when the player has
        // already gone.
        var role = Find(leaver).Role;
        Server.Dismiss(Find(leaver), AbnormalDisconnectNty.AbnormalType.BackendMaintain);
        Assert.Equal(BR.Win, (leaver == "ann" ? ben : ann).Expect<ArenaChallengeBattleResult>().status);
        // The defeat has to be written into the leaver's own books, once, although he is no longer
        // there to be told.
        Assert.Equal((BR.Fail, 1), (role.Own<ArenaBooks>().All["arena"].Records[0].winnerId == role.Id ? BR.Win : BR.Fail, role.Own<ArenaBooks>().All["arena"].Records.Count));
    }

    [Fact]
    public void WhenTheTimeIsUpTheHealthierWins()
    {
        Meet();
        var fight = FightOf("ann");
        // Ann is unhurt, so half of ben's health decides the fight when the 100 seconds below have
        // run out.
        Server.Do(() => fight.Find(Find("ben").Role.Id).Attributes[GameData.AttrType.Hp] /= 2);
        Server.Step(100);
        Assert.Equal((BR.Win, BR.Fail), (ann.Expect<ArenaChallengeBattleResult>().status, ben.Expect<ArenaChallengeBattleResult>().status));
    }

    /// <summary>Else the client would take his first place in the ladder for a rise, after whatever fight.</summary>
    [Fact]
    public void WhoGrowsIntoTheArenaHearsHisScoreAtOnce()
    {
        using var cid = Come("cid", 1);
        Server.Do(() =>
        {
            // Gives in small portions until level 20 is reached. All of it happens while he is
            // online, so the score must arrive without a new login.
            while (Find("cid").Role.Level < 20)
            {
                Find("cid").Give(1, 50);
            }
        });
        Assert.True(cid.Expect<ArenaInfo>().score > 0);
    }

    /// <summary>On Sunday evening. Who was first has his title although he was away, and all begin again with a part of their score.</summary>
    [Fact]
    public void ASeasonEndsWithAChampion()
    {
        Meet();
        // Ends the fight at once in ann's favour, which makes her score the highest of the two.
        Server.Do(() => FightOf("ann").End(true));
        int score = ann.Expect<ArenaChallengeBattleResult>().newScore;
        Server.Dismiss(Find("ann"), AbnormalDisconnectNty.AbnormalType.BackendMaintain);
        // Stops shortly before the season ends, and the ranking must still show the old score
        // although ann is away. The two minutes skipped next carry the clock past the end, at
        // about 4 days and 10 hours.
        Server.Skip(new TimeSpan(4, 9, 59, 0));
        ben.Send(new QueryRankingsInfoReq());
        Assert.Equal(score, ben.Expect<RankingsInfo>().items[0].score);

        Server.Skip(TimeSpan.FromMinutes(2));
        // The step gives the server a turn after the jump, in which it can close the season.
        Server.Step(1);
        Assert.True(ben.Expect<ArenaInfo>().score < score);
        using var again = WireClient.InGame(Server, "ann");
        // Two thirds in whole numbers, rounded down: a score of 1025 would become 683.
        Assert.Equal(score * 2 / 3, again.Expect<ArenaInfo>().score);
        // The title went to her while she was away, so it has to be there at her next login. Ben,
        // who was second, must not have it.
        Assert.Contains(Find("ann").Role.Own<OwnedTitles>().All, static title => title.Id == 14);
        Assert.DoesNotContain(Find("ben").Role.Own<OwnedTitles>().All, static title => title.Id == 14);
    }

    /// <summary>
    /// The steps follow the server's own course: after 2 seconds both hear whom they meet, after 3
    /// more they can report the map as loaded, and 4 more pass before a test uses the fight. Both
    /// must be in the queue before the first step, or there would be nobody to match.
    /// </summary>
    private void Meet()
    {
        ann.Send(new StartChallengingReq());
        ann.Expect<StartChallengingRes>();
        ben.Send(new StartChallengingReq());
        ben.Expect<StartChallengingRes>();
        Server.Step(2);
        Assert.Equal("ben", ann.Expect<MatchRoleInfo>().name);
        Assert.Equal("ann", ben.Expect<MatchRoleInfo>().name);
        Server.Step(3);
        ann.Send(new MapLoadDoneReport());
        ben.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        var fight = Server.Feature<Fights>().Of(Find("ann"));
        Assert.Equal(-fight.Find(Find("ann").Role.Id).Facing.Y, fight.Find(Find("ben").Role.Id).Facing.Y); // they look at each other
        Server.Step(4);
    }

}
