using Game;
using Package;

namespace Practice.Tests;

public sealed class BattlefieldTests : IDisposable
{
    private const int Blow = 4101;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 12, 0, 0, DateTimeKind.Utc), People = 60 });
    private readonly WireClient ann;
    private int reports;

    public BattlefieldTests()
    {
        server.Start();
        ann = Come("ann");
    }

    private Fight Fight => server.Feature<Fights>().Of(Find("ann"));

    public void Dispose()
    {
        ann.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    /// <summary>The others come to life again, so one can beat them over and over.</summary>
    [Fact]
    public void TheCampThatBeatsMoreWins()
    {
        Begin();
        Assert.Equal((5, 5), (CountOf(1), CountOf(2)));
        var foe = Fight.Fighters.First(static fighter => fighter is { Role: not null, Camp: 2 });
        Beat(foe);
        server.Step(11);
        Assert.False(foe.IsDead);
        Beat(foe);
        Assert.Equal(2, ann.Expect<MultiPvpBattleComboNty>().combo);

        var heard = new List<Frame>();
        for (int seconds = 0; seconds < 300 && !heard.Exists(static frame => frame.OpCode == MultiPvpSettleNty.OP); seconds += 5)
        {
            server.Step(5);
            heard.AddRange(ann.ReadAll());
        }
        var result = Last<MultiPvpSettleNty>(MultiPvpSettleNty.OP);
        Assert.True(result.isWin);
        Assert.Equal((10, 2, 2), (result.infoList.Count, result.infoList[0].killCount, result.infoList[0].maxCombo));
        Assert.Equal([1, 1, 2], Last<MultiPvpDailyRewardInfoNty>(MultiPvpDailyRewardInfoNty.OP).dailyReward.Select(static reward => reward.process));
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
        long exp = role.Exp;
        ann.Send(new LeaveMultiPvpReq());
        ann.Expect<LeaveMultiPvpRes>();
        Assert.Equal((-1, exp), (role.Own<BattlefieldBook>().Form, role.Exp));
    }

    /// <summary>Who searches while the other does meets him, on the other side.</summary>
    [Fact]
    public void TwoPlayersWhoSearchMeet()
    {
        using var ben = Come("ben");
        ben.Send(new MultiPvpBeginMatchReq());
        ben.Expect<MultiPvpBeginMatchRes>();
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>();
        server.Step(8);
        Assert.Same(Fight, server.Feature<Fights>().Of(Find("ben")));
        Assert.NotEqual(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp);
    }

    [Fact]
    public void ATeamFightsInOneCamp()
    {
        using var ben = Come("ben");
        ann.Send(new OrganizeTeamReq());
        int team = ann.Expect<OrganizeTeamRes>().teamId;
        ann.Send(new AutoAgreedSettingReq { autoAgreed = true });
        ann.Expect<AutoAgreedSettingRes>();
        ben.Send(new AppointJoinTeamInfoReq { teamId = team });
        ben.Expect<JoinTeamNty>();
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>();
        ben.Expect<TeamStartFightAnswerNty>();
        ben.Send(new TeamStartFightAnswerReq { agree = true });
        Assert.True(ann.Expect<TeamMemFightReqConfirmNty>().allAgree);
        server.Step(8);
        Assert.Equal(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp);
    }

    [Fact]
    public void OutsideOfItsHoursNobodyFights()
    {
        server.Skip(TimeSpan.FromHours(4));
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>(Status.PVP_NOT_OPEN);
    }

    private WireClient Come(string account)
    {
        var client = WireClient.InGame(server, account);
        server.Do(() => Find(account).Role.Level = 30);
        client.ReadAll();
        return client;
    }

    private Player Find(string account) => server.Players.First(player => player.Account == account);

    private int CountOf(int camp) => Fight.Fighters.Count(fighter => fighter.Role != null && fighter.Camp == camp);

    private void Begin()
    {
        ann.Send(new MultiPvpBeginMatchReq());
        ann.Expect<MultiPvpBeginMatchRes>();
        server.Step(8);
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        server.Step(1);
    }

    /// <summary>Her client moves everybody, and reports her blows.</summary>
    private void Beat(Fighter foe)
    {
        server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 1);
        ann.Send(new ClientDrvBattleEffectDmgReportReq { fromId = Find("ann").Role.Id, toId = foe.Id, skillId = Blow, effectId = Blow }, --reports);
        Assert.Equal(foe.Role.Name, ann.Expect<MultiPvpBattleKillNty>().deadName);
        Assert.True(foe.IsDead);
    }
}
