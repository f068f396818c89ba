using Game;
using Package;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Practice.Tests;

public sealed class PyramidTests : IDisposable
{
    private const int Blow = 4101;

    private readonly PracticeServer server = new(new ServerOptions { SteppedFrom = new DateTime(2030, 5, 1, 18, 0, 0, DateTimeKind.Utc), People = 60 });
    private readonly WireClient ann;
    private int reports;

    public PyramidTests()
    {
        server.Start();
        server.Step();
        ann = Come("ann");
    }

    private Fight Fight => server.Feature<Fights>().Of(Find("ann"));

    public void Dispose()
    {
        ann.Dispose();
        server.Dispose();
        Assert.Empty(server.Log.BrokenRules.Concat(server.Log.Failures));
    }

    [Fact]
    public void StagesFollowEachOtherWithinTheHour()
    {
        var heard = new List<(int, STEP)>();
        for (int minute = 0; minute < 120; minute++)
        {
            server.Skip(TimeSpan.FromMinutes(1));
            heard.AddRange(ann.ReadAll().Where(static frame => frame.OpCode == PyramidPvpStepNty.OP).Select(frame => (minute + 1, ((PyramidPvpStepNty)frame.Decode(typeof(PyramidPvpStepNty))).step)));
        }
        Assert.Equal(
            [(16, STEP.FirstEnd), (20, STEP.SecondBegin), (36, STEP.SecondEnd), (40, STEP.ThirdBegin), (56, STEP.ThirdEnd), (60, STEP.FirstBegin)],
            heard.Take(6));
    }

    /// <summary>Everybody for himself; points open the next stage, and the hour's first find a letter and a title.</summary>
    [Fact]
    public void PointsOpenTheNextStage()
    {
        Begin();
        var people = Fight.Fighters.Where(static fighter => fighter.Role != null).ToList();
        Assert.Equal((8, 8), (people.Count, people.Select(static fighter => fighter.Camp).Distinct().Count()));
        for (int i = 0; i < 20; i++)
        {
            Beat(people.First(fighter => fighter is { IsDead: false, Player: null }));
            server.Step(2);
        }
        for (int minute = 0; minute < 4; minute++)
        {
            ann.Send(new GetPyramidPvpRankReq()); // or its link would be given up
            ann.Expect<GetPyramidPvpRankRes>();
            server.Step(60);
        }
        Assert.NotEmpty(ann.Expect<SettlementAwardsNty>().awards);
        Leave();
        ann.Send(new GetPyramidPvpRankReq());
        var ranking = ann.Expect<GetPyramidPvpRankRes>();
        Assert.Equal((1, 100), (ranking.ownerRank.rank, ranking.ownerRank.score));
        Assert.Equal(PyramidPvpScoreAwardInfo.Enum.CanGet, ranking.scoreAward[0].Status);
        ann.Send(new OpenPyramidPvpScoreAwardReq { idx = ranking.scoreAward[0].idx });
        Assert.NotEmpty(ann.Expect<OpenPyramidPvpScoreAwardRes>().reward);
        ann.Send(new OpenPyramidPvpScoreAwardReq { idx = ranking.scoreAward[0].idx });
        ann.Expect<OpenPyramidPvpScoreAwardRes>(Status.PYRAMID_PVP_AWARD_HAS_GET);

        server.Skip(TimeSpan.FromMinutes(16));
        Begin();
        server.Skip(TimeSpan.FromMinutes(40));
        Assert.Contains(Find("ann").Role.Own<LetterBox>().Letters, static letter => letter.Title == "塔上的名次");
        Assert.Contains(Find("ann").Role.Own<OwnedTitles>().All, static title => title.Id == 29);
    }

    [Fact]
    public void WhoLeavesInTheMiddleLosesThePointsOfTheFight()
    {
        Begin();
        Beat(Fight.Fighters.First(static fighter => fighter is { Role: not null, Player: null }));
        Leave();
        ann.Send(new GetPyramidPvpRankReq());
        Assert.Equal(0, ann.Expect<GetPyramidPvpRankRes>().ownerRank.score);
        server.Skip(TimeSpan.FromMinutes(20));
        ann.Send(new EnterPyramidPvpBattleReq());
        ann.Expect<EnterPyramidPvpBattleRes>(Status.CAN_NOT_ENTER_PYRAMID_PVP);
    }

    /// <summary>Whoever comes later comes into the same fight.</summary>
    [Fact]
    public void TwoPlayersMeet()
    {
        using var ben = Come("ben");
        Begin();
        ben.Send(new EnterPyramidPvpBattleReq());
        ben.Expect<EnterPyramidPvpBattleRes>();
        Assert.Same(Fight, server.Feature<Fights>().Of(Find("ben")));
        Assert.True(Rules.Camps.AreFoes(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp));
    }

    private WireClient Come(string account)
    {
        var client = WireClient.InGame(server, account);
        server.Do(() => Find(account).Role.Level = 36);
        client.ReadAll();
        return client;
    }

    private Player Find(string account) => server.Players.First(player => player.Account == account);

    private void Begin()
    {
        ann.Send(new EnterPyramidPvpBattleReq());
        ann.Expect<EnterPyramidPvpBattleRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        server.Step(1);
    }

    private void Leave()
    {
        ann.Send(new LeavePyramidPvpBattleReq());
        ann.Expect<LeavePyramidPvpBattleRes>();
    }

    /// <summary>Her client moves everybody, and reports her blows.</summary>
    private void Beat(Fighter foe)
    {
        server.Do(() => foe.Attributes[GameData.AttrType.Hp] = 1);
        ann.Send(new ClientDrvBattleEffectDmgReportReq { fromId = Find("ann").Role.Id, toId = foe.Id, skillId = Blow, effectId = Blow }, --reports);
        ann.Expect<ClientDrvBattleEffectDmgReportRes>();
        Assert.True(foe.IsDead);
    }
}
