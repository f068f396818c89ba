using Game;
using Package;
using STEP = Package.PyramidPvpStepNty.STEP;

namespace Practice.Tests;

public sealed class PyramidTests : ServerTest
{
    private const int Experience = 1;
    private const int Honour = 5;

    private readonly WireClient ann;

    public PyramidTests()
        : base(hour: 18, people: 60) => ann = Come("ann", 36);

    private Fight Fight => FightOf("ann");

    [Fact]
    public void StagesFollowEachOtherWithinTheHour()
    {
        var heard = new List<(int, STEP)>();
        for (int minute = 0; minute < 120; minute++)
        {
            Server.Skip(TimeSpan.FromMinutes(1));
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
            Slay(ann, "ann", people.First(fighter => fighter is { IsDead: false, Player: null }));
            Server.Step(2);
        }
        for (int minute = 0; minute < 4; minute++)
        {
            ann.Send(new GetPyramidPvpRankReq()); // or its link would be given up
            ann.Expect<GetPyramidPvpRankRes>();
            Server.Step(60);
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

        Server.Skip(TimeSpan.FromMinutes(16));
        Begin();
        Server.Skip(TimeSpan.FromMinutes(40));
        Assert.Contains(Find("ann").Role.Own<LetterBox>().Letters, static letter => letter.Title == "塔上的名次");
        Assert.Contains(Find("ann").Role.Own<OwnedTitles>().All, static title => title.Id == 29);
    }

    [Fact]
    public void WhoLeavesInTheMiddleLosesThePointsOfTheFight()
    {
        Begin();
        Slay(ann, "ann", Fight.Fighters.First(static fighter => fighter is { Role: not null, Player: null }));
        Leave();
        ann.Send(new GetPyramidPvpRankReq());
        Assert.Equal(0, ann.Expect<GetPyramidPvpRankRes>().ownerRank.score);
        Server.Skip(TimeSpan.FromMinutes(20));
        ann.Send(new EnterPyramidPvpBattleReq());
        ann.Expect<EnterPyramidPvpBattleRes>(Status.CAN_NOT_ENTER_PYRAMID_PVP);
    }

    /// <summary>Whoever comes later comes into the same fight, and who does nothing there isn't paid.</summary>
    [Fact]
    public void TwoPlayersMeet()
    {
        var ben = Come("ben", 36);
        Begin();
        ben.Send(new EnterPyramidPvpBattleReq());
        ben.Expect<EnterPyramidPvpBattleRes>();
        Assert.Same(Fight, FightOf("ben"));
        Assert.True(Rules.Camps.AreFoes(Fight.Find(Find("ann").Role.Id).Camp, Fight.Find(Find("ben").Role.Id).Camp));
        Server.Do(() => Fight.End(false));
        Assert.Empty(ben.Expect<SettlementAwardsNty>().awards);
    }

    /// <summary>The toad comes again and again, and each time is worth experience to who was there.</summary>
    [Fact]
    public void EveryClientHearsOfItsOwnWaves()
    {
        var ben = Come("ben", 36);
        Begin();
        for (int wave = 2; wave < 4; wave++)
        {
            Server.Step(20);
            Server.Do(() => Fight.Fighters.Where(static fighter => fighter is { Monster: not null, IsDead: false }).ToList().ForEach(Fight.Slay));
            Server.Step(1);
            Assert.Equal(wave, Fight.Wave);
        }
        ben.Send(new EnterPyramidPvpBattleReq());
        Assert.Equal([1], WavesHeardBy(ben));
        using var again = WireClient.InGame(Server, "ann");
        Assert.Equal([1, 2, 3], WavesHeardBy(again));
    }

    /// <summary>A result has room for experience and gold. The honour that comes with them is found in the bag that it opens.</summary>
    [Fact]
    public void EverythingButExperienceLiesInTheBag()
    {
        Begin();
        Slay(ann, "ann", Fight.Fighters.First(static fighter => fighter is { Role: not null, Player: null }));
        Server.Do(() => Fight.End(false));
        var bag = ann.Expect<BattleDropItemInfoNty>().dropItemInfo.Select(static info => (info.dropItems.typeId, info.dropItems.count));
        var won = ann.Expect<SettlementAwardsNty>().awards.Select(static award => (award.cfgId, award.count)).ToList();
        Assert.Contains(won, static award => award.cfgId == Honour);
        Assert.Equal(won.Where(static award => award.cfgId != Experience), bag);
    }

    /// <summary>A client that still loads the place waits for the beginning, and finds the result behind it.</summary>
    [Fact]
    public void WhoComesAtTheLastMomentIsLetIn()
    {
        ann.Send(new EnterPyramidPvpBattleReq());
        ann.Expect<EnterPyramidPvpBattleRes>();
        Server.Do(() => Fight.End(false));
        ann.Expect<BattleTimeInfoNty>();
        ann.Expect<SettlementAwardsNty>();
    }

    /// <summary>The toad's chest lies there for the first who has stood at it.</summary>
    [Fact]
    public void TheToadsChestIsForWhoeverIsFirst()
    {
        var ben = Come("ben", 36);
        Begin();
        ben.Send(new EnterPyramidPvpBattleReq());
        ben.Send(new MapLoadDoneReport());
        ben.Expect<BattleTimeInfoNty>();
        Server.Step(8);
        Server.Do(() => Fight.Hurt(Fight.Find(Find("ann").Role.Id), Fight.Fighters.First(static fighter => fighter.IsBoss), 10_000_000));
        var chest = ben.Expect<BattleCollectItemAddNty>().infoList.Single();
        ann.Send(new BattlePickCollectionReq { pickIdx = chest.idx });
        ann.Expect<BattlePickCollectionRes>(Status.ILLEGAL_ACTION);
        foreach (var finder in (WireClient[])[ben, ann])
        {
            finder.Send(new RoleMoveReq { toPos = chest.pos });
            finder.Send(new BattlePickCollectionReq { pickIdx = chest.idx });
            finder.Expect<BattlePickCollectionRes>();
        }
        Server.Do(() => Fight.End(false));
        Assert.Contains(ben.Expect<SettlementAwardsNty>().awards, won => won.cfgId == chest.dropItems.typeId);
        Assert.DoesNotContain(ann.Expect<SettlementAwardsNty>().awards, won => won.cfgId == chest.dropItems.typeId);
    }

    private void Begin()
    {
        ann.Send(new EnterPyramidPvpBattleReq());
        ann.Expect<EnterPyramidPvpBattleRes>();
        ann.Send(new MapLoadDoneReport());
        ann.Expect<BattleTimeInfoNty>();
        Server.Step(1);
    }

    private void Leave()
    {
        ann.Send(new LeavePyramidPvpBattleReq());
        ann.Expect<LeavePyramidPvpBattleRes>();
    }

    private static IEnumerable<int> WavesHeardBy(WireClient late)
    {
        late.Send(new MapLoadDoneReport());
        return late.ReadAll().Where(static frame => frame.OpCode == BattleNty.OP)
            .SelectMany(static frame => ((BattleNty)frame.Decode(typeof(BattleNty))).actions)
            .Where(static action => action.actType == (int)BattleActionType.ENUM.NewBatchNty)
            .Select(static action => Records.RecordCodec.Decode<BattleAction_NewBatchNty>(action.argBuf.AsMemory(4)).batch);
    }
}
