/*
 * Plays battlefield matches from the client's side: requests go over the wire, the server's clock
 * is stepped by hand, and the notices that come back are checked. Begin takes ann from the search
 * into a running fight, and Beat strikes down one foe and checks the kill notice. The fight is
 * looked up on the server, so tests can compare its fighters and camps with what the client was
 * told. Searching, stepping and reporting the loaded map must happen in that order.
 */
using Game;
using Package;

namespace Practice.Tests;

public sealed class BattlefieldTests : ServerTest
{
    private readonly WireClient ann;

    public BattlefieldTests()
        : base(people: 60) => ann = Come("ann", 30);

    /// <summary>
    /// Looked up at each use, so it only makes sense once ann's match has been formed, as after
    /// Begin.
    /// </summary>
    private Fight Fight => FightOf("ann");

    /// <summary>The others come to life again, so one can beat them over and over.</summary>
    [Fact]
    public void TheCampThatBeatsMoreWins()
    {
        Begin();
        Assert.Equal((5, 5), (CountOf(1), CountOf(2)));
        // Only a fighter with a role will do, because Beat compares the role's name with the one
        // in the kill notice.
        var foe = Fight.Fighters.First(static fighter => fighter is { Role: not null, Camp: 2 });
        Beat(foe);
        // Eleven seconds are enough for the foe to stand up again, so the same one gives the
        // second kill and a combo of 2.
        Server.Step(11);
        Assert.False(foe.IsDead);
        Beat(foe);
        Assert.Equal(2, ann.Expect<MultiPvpBattleComboNty>().combo);

        var heard = new List<Frame>();
        // Goes on in steps of five seconds until the settlement arrives, at most 60 times. The
        // frames are kept because the reward notice is looked for among them afterwards.
        for (int seconds = 0; seconds < 300 && !heard.Exists(static frame => frame.OpCode == MultiPvpSettleNty.OP); seconds += 5)
        {
            Server.Step(5);
            heard.AddRange(ann.ReadAll());
        }
        var result = Last<MultiPvpSettleNty>(MultiPvpSettleNty.OP);
        Assert.True(result.isWin);
        // Five fighters with roles in each camp make the ten entries; the first shows the two
        // kills in a row.
        Assert.Equal((10, 2, 2), (result.infoList.Count, result.infoList[0].killCount, result.infoList[0].maxCombo));
        Assert.Equal([1, 1, 2], Last<MultiPvpDailyRewardInfoNty>(MultiPvpDailyRewardInfoNty.OP).dailyReward.Select(static reward => reward.process));
        // The second reward can be taken once: the same request is then refused as already taken,
        // and the third reward isn't open yet.
        ann.Send(new MultiPvpGetDailyRewardReq { rewardType = 2 });
        Assert.NotEmpty(ann.Expect<MultiPvpGetDailyRewardRes>().rewardList);
        ann.Send(new MultiPvpGetDailyRewardReq { rewardType = 2 });
        ann.Expect<MultiPvpGetDailyRewardRes>(Status.MULTI_PVP_DAILY_REWARD_GET_ALREADY);
        ann.Send(new MultiPvpGetDailyRewardReq { rewardType = 3 });
        ann.Expect<MultiPvpGetDailyRewardRes>(Status.MULTI_PVP_REWARD_CANT_GET);

        T Last<T>(short code) => (T)heard.FindLast(frame => frame.OpCode == code).Decode(typeof(T));
    }

    [Fact]
    public void WhoLeavesInTheMiddleHasLostAndGetsNothing()
    {
        Begin();
        var role = Find("ann").Role;
        // Read before leaving, since the test must show that leaving brings no experience.
        long exp = role.Exp;
        ann.Send(new LeaveMultiPvpReq());
        ann.Expect<LeaveMultiPvpRes>();
        Assert.Equal((-1, exp), (role.Own<BattlefieldBook>().Form, role.Exp));
    }

    /// <summary>Who searches while the other does meets him, on the other side.</summary>
    [Fact]
    public void TwoPlayersWhoSearchMeet()
    {
        // Both searches must be running before the clock moves on, or the two would not be matched
        // with each other.
        var ben = Come("ben", 30);
        ben.Send(new MultiPvpBeginMatchReq());
        ben.Expect<MultiPvpBeginMatchRes>();
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>();
        Server.Step(8);
        Assert.Same(Fight, FightOf("ben"));
        Assert.NotEqual(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp);
    }

    /// <summary>He has searched by himself before she does it for both.</summary>
    [Fact]
    public void ATeamFightsInOneCamp()
    {
        var ben = Come("ben", 30);
        ben.Send(new MultiPvpBeginMatchReq());
        ben.Expect<MultiPvpBeginMatchRes>();
        ann.Send(new OrganizeTeamReq());
        int team = ann.Expect<OrganizeTeamRes>().teamId;
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        ben.Send(new AppointJoinTeamInfoReq { teamId = team });
        ben.Expect<JoinTeamNty>();
        // Ben is asked before the team's search goes on, and ann hears that all agree only after
        // his answer. The clock is stepped after that.
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<TeamStartFightAnswerNty>(); // she sees whom she waits for
        ann.Expect<MultiPvpBeginMatchRes>();
        ben.Expect<TeamStartFightAnswerNty>();
        ben.Send(new TeamStartFightAnswerReq { agree = true });
        Assert.True(ann.Expect<TeamMemFightReqConfirmNty>().allAgree);
        Server.Step(8);
        Assert.Equal(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp);
    }

    [Fact]
    public void OutsideOfItsHoursNobodyFights()
    {
        Server.Skip(TimeSpan.FromHours(4));
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>(Status.PVP_NOT_OPEN);
    }

    private int CountOf(int camp) => Fight.Fighters.Count(fighter => fighter.Role != null && fighter.Camp == camp);

    /// <summary>
    /// Searches, waits eight seconds for the match and reports the map as loaded before it expects
    /// the battle's time. The last second lets the fight get under way.
    /// </summary>
    private void Begin()
    {
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>();
        Server.Step(8);
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        Server.Step(1);
    }

    private void Beat(Fighter foe)
    {
        Slay(ann, "ann", foe);
        Assert.Equal(foe.Role.Name, ann.Expect<MultiPvpBattleKillNty>().deadName);
    }
}
